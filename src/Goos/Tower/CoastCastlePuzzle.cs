namespace Pao.Goos.Tower;

/// <summary>A chalk ship lacks sail, flag, anchor and wheel. Sticky tows each to its outline, and off it sails.</summary>
sealed class CoastCastlePuzzle : Level
{
    static readonly string[] parts = ["sail", "flag", "anchor", "wheel"];

    public override void Build(LevelBuilder level)
    {
        GameObject door = level.Door("door", staysOpen: true);
        var ship = level.Scene.Add(new ChalkShip
        {
            chalk = level.Stage.Piece("chalk"),
            painted = level.Stage.Piece("painted"),
            door = door,
            fits = level.Sound("fits"),
            horn = level.Sound("horn"),
        });
        foreach (string part in parts)
        {
            GameObject towed = level.TowedStone(part, level.Stage.Piece(part + "-toy"));
            ship.missing.Add(towed);
            ship.tracks.Add(level.Things.Find(part)!);
            towed.Need<StoneScript>().OnArrival.Add(ship, s => s.Check());
        }
        ship.painted.SetParent(level.Things); // over the tracks
        level.Riddle.Open("door", now => parts.All(part => now.IsDone(StoneBuilding.StoneIsThere(part))));
    }
}

/// <summary>Comes alive once nothing is missing, and sails out through the drawing's edge.</summary>
sealed class ChalkShip : Component
{
    const float Pride = 1.6f, Voyage = 5;

    public List<GameObject> missing = [], tracks = [];
    public required GameObject chalk, painted, door;
    public required Clip fits, horn;

    public void Check()
    {
        Sound.Play(fits);
        chalk.PunchScale(0.04f, 0.6f);
        foreach (GameObject part in missing.Where(part => part.Need<StoneScript>().HasArrived))
            part.Need<CircleCollider2D>().IsTrigger = true; // goos walk over the picture
        if (missing.TrueForAll(part => part.Need<StoneScript>().HasArrived)) StartRoutine(SetSail());
    }

    IEnumerator<Wait> SetSail()
    {
        yield return Wait.Seconds(0.6f);
        foreach (GameObject part in missing) part.IsActive = false;
        foreach (SpriteRenderer track in tracks.SelectMany(track => track.GetAllInChildren<SpriteRenderer>()))
            track.GameObject.FadeTo(0, 0.5f);
        (chalk.IsActive, painted.IsActive) = (false, true);
        painted.PunchScale(0.12f, 0.9f);
        Sound.Play(horn);
        door.Send(Messages.Activate);
        yield return Wait.Seconds(Pride);
        Sound.Play(horn);
        painted.MoveBy(new Vector3(-LevelPlan.Width, 0, 0), Voyage, Ease.InSine);
    }
}
