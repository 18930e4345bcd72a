namespace Pao.Goos;

/// <summary>A revolving door that roots jam: while somebody lies on its button it only rattles, until they wither.</summary>
public sealed class FreeTurningRevolverRoots : FreeTurningRevolverScript
{
    const float Rattle = 0.1f;

    public FlameRootsRevolvingDoor roots = null!;
    public Clip? rattleSound;

    Routine? jam;

    /// <summary>It turns for good.</summary>
    public bool IsFree { get; private set; }

    public void Activate()
    {
        if (IsFree) return;
        if (roots.purged) SetFree();
        else jam = StartRoutine(JammDoor());
    }

    public void Deactivate()
    {
        if (!IsFree) ShutDoor();
    }

    public void SetFree()
    {
        ShutDoor();
        IsFree = true;
        roots.look.FadeTo(0, 0.3f);
        Turn(1);
    }

    void ShutDoor()
    {
        if (jam is not null) StopRoutine(jam);
        Turn(0);
        GameObject.LocalAngle = 0;
    }

    IEnumerator<Wait> JammDoor()
    {
        Sound.Play(rattleSound);
        for (int way = 1; ; way = -way)
        {
            Turn(way);
            roots.look.PunchScale(0.06f, Rattle);
            yield return Wait.Seconds(Rattle);
        }
    }
}

public static class RootDoorBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>A revolving door that turns once sticky singes its roots while somebody lies on its button.</summary>
        /// <param name="mark">A circle in the middle of an upright doorway, nearly as large.</param>
        /// <param name="heldBy">Whom a thinking child puts on the button; null is anybody.</param>
        public FreeTurningRevolverRoots RootDoor(string mark, string button, string? heldBy = null)
        {
            string doorway = mark + " doorway", free = mark + " is free";
            Vector2 middle = level.Plan.Spot(mark), up = new(0, level.Plan.Reach(mark));
            level.Plan.AddLine(doorway, middle - up, middle + up);
            level.Riddle.OpenFromSides(doorway, free, "StickyGoo", (now, _) =>
                now.IsDone(FireBuilding.Candle) && (heldBy is null ? now.IsPressed(button) : now.Has(button, heldBy)));

            var door = level.PaddleWheel<FreeTurningRevolverRoots>(mark, 90, 270);
            GameObject roots = level.Scene.Add("roots", door.GameObject);
            level.AddPoint(roots, new Vector2(3, 3));
            level.Light(door.GameObject, 6);
            (door.strength, door.rattleSound) = (12, level.Sound("rattle"));
            TriggerScript2 trigger = level.PlainButton(button, door.GameObject);
            door.roots = roots.Add<FlameRootsRevolvingDoor>(r =>
                (r.revolvingDoor, r.button, r.look, r.crackle) = (door, trigger, level.Look("roots", roots), level.Sound("crackle")));
            level.Riddle.Sign(free, () => door.IsFree);
            return door;
        }
    }
}
