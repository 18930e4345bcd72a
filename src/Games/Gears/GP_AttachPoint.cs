namespace Pao.Games.Gears;

/// <summary>A peg that one wheel can be put on.</summary>
public sealed class GP_AttachPoint : Component
{
    public required GearTrain train;
    public GP_Dragable? gearAttached;

    /// <summary>Of the wheel that makes the machine run; 0 when the peg is better left free.</summary>
    public int teeth;

    /// <summary>Whether a wheel with this forbidden area would keep clear of all others.</summary>
    public bool CheckSurroundingCollisions(float radius, GP_Dragable gear) =>
        train.Placed.All(other =>
            other == gear.Wheel || Vector3.Distance(Position, other.Position) >= radius + GP_Dragable.IllegalZone(other));
}
