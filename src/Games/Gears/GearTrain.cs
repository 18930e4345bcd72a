namespace Pao.Games.Gears;

/// <summary>All wheels of a level: who meshes with whom, and what to do next.</summary>
public sealed class GearTrain : Component
{
    public required Wheel driver, goal;
    public GP_Dragable[] loose = [];
    public GP_AttachPoint[] points = [];

    public IEnumerable<Wheel> All => loose.Select(gear => gear.Wheel).Append(goal).Append(driver);

    public IEnumerable<Wheel> Placed => All.Where(wheel => wheel.IsPlaced);

    /// <summary>Fits all teeth into one another, outwards from the goal, and from the driver where no way leads to the goal yet.</summary>
    public void Mesh()
    {
        var waiting = Placed.Except([goal, driver]).Prepend(driver).Prepend(goal).ToList();
        while (waiting.Count > 0)
        {
            var reached = new Queue<Wheel>([waiting[0]]);
            waiting.RemoveAt(0);
            while (reached.TryDequeue(out Wheel? wheel))
                foreach (Wheel next in waiting.Where(wheel.Meshes).ToList())
                {
                    next.FitInto(wheel);
                    waiting.Remove(next);
                    reached.Enqueue(next);
                }
        }
    }

    /// <summary>First takes away what is in the way, then fills the pegs from the driver on.</summary>
    public Hint? NextMove()
    {
        if (points.FirstOrDefault(point => point.gearAttached is { } gear && gear.Wheel.teeth != point.teeth) is { } wrong)
            return new Hint(wrong.gearAttached!.GameObject, wrong.gearAttached.tray) { IsAnswer = true };
        if (points.FirstOrDefault(point => point.teeth > 0 && point.gearAttached is null) is not { } free) return null;
        GP_Dragable? fitting = loose.FirstOrDefault(gear => IsOfNoUse(gear) && gear.Wheel.teeth == free.teeth);
        return fitting is null ? null : new Hint(fitting.GameObject, free.GameObject) { IsAnswer = true };
    }

    /// <summary>Any wheel to any peg that has room for it. Where there is none, a wheel is taken off again.</summary>
    public Hint? ShowHow()
    {
        List<Hint> moves = [.. points.Where(point => point.gearAttached is null).SelectMany(point => loose.Where(IsOfNoUse)
            .Where(gear => point.CheckSurroundingCollisions(GP_Dragable.IllegalZone(gear.Wheel), gear))
            .Select(gear => new Hint(gear.GameObject, point.GameObject)))];
        return moves.Count > 0 ? Chance.Pick(moves) : NextMove();
    }

    /// <summary>Without pegs a wheel may well turn, but not the goal. One that joins the two has only just come.</summary>
    bool IsOfNoUse(GP_Dragable gear) =>
        !gear.isActive || !gear.useAttachPoints && !goal.IsTurning && !(gear.Wheel.Meshes(driver) && gear.Wheel.Meshes(goal));
}
