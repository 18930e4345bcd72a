namespace Pao.Platformer;

/// <summary>
/// A revolving door that roots jam: while somebody lies on its button it only rattles. They shrink back from fire, and let it go if it is
/// pulling just then. Otherwise they soon grow again.
/// </summary>
public sealed class FreeTurningRevolverRoots : FreeTurningRevolverScript
{
    const float Rattle = 0.1f, Withering = 0.8f, waitTime = 3;

    public TriggerScript2 button = null!;
    public GameObject knot = null!;
    public Clip? crackle, rattleSound;

    Routine? jam;
    bool purged;

    /// <summary>It turns for good.</summary>
    public bool IsFree { get; private set; }

    public void Activate()
    {
        if (IsFree) return;
        if (purged) SetFree();
        else jam = StartRoutine(JammDoor());
    }

    public void Deactivate()
    {
        if (!IsFree) ShutDoor();
    }

    /// <summary>The roots tell of fire.</summary>
    public IEnumerator<Wait> EnteredFire()
    {
        if (purged) yield break;
        purged = true;
        Sound.Play(crackle);
        knot.ShakeRotation(8, Withering);
        knot.FadeTo(0, Withering);
        if (button.IsActivated) SetFree();
        yield return Wait.Seconds(Withering + waitTime);
        if (IsFree) yield break;
        Sound.Play(crackle);
        knot.FadeTo(1, Withering);
        yield return Wait.Seconds(Withering);
        purged = IsFree;
    }

    void SetFree()
    {
        ShutDoor();
        IsFree = true;
        knot.FadeTo(0, 0.3f);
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
            knot.PunchScale(0.06f, Rattle);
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
            level.Riddle.Open(doorway, now => now.IsDone(free));
            foreach (string side in level.Plan.AddSides(doorway))
                level.Riddle.When(side, "StickyGoo", (now, _) =>
                    now.IsDone(FireBuilding.Candle) && (heldBy is null ? now.IsPressed(button) : now.Has(button, heldBy)) ? now.Do(free) : now);

            var door = level.PaddleWheel<FreeTurningRevolverRoots>(mark, 90, 270);
            GameObject knot = level.Look("roots", door.GameObject);
            level.AddPoint(door.GameObject, new Vector2(3, 3));
            level.Light(door.GameObject, 6);
            door.strength = 12;
            (door.knot, door.crackle, door.rattleSound) = (knot, level.Sound("crackle"), level.Sound("rattle"));
            door.button = level.PlainButton(button, door.GameObject);
            level.Riddle.Sign(free, () => door.IsFree);
            return door;
        }
    }
}
