namespace Pao.Shell;

/// <summary>
/// Is where its target is, on the chosen axes:
/// <c>shadow.Add(new FollowTarget { target = ball, axis = Axis.X })</c>
/// </summary>
public sealed class FollowTarget : Component
{
    public required GameObject target;
    public Axis axis = Axis.All;

    public Vector3 GetNewVector()
    {
        Vector3 own = Position, its = target.Position;
        return new Vector3(
            axis.HasFlag(Axis.X) ? its.X : own.X,
            axis.HasFlag(Axis.Y) ? its.Y : own.Y,
            axis.HasFlag(Axis.Z) ? its.Z : own.Z);
    }

    /// <summary>After all that may have moved the target.</summary>
    protected override void LateUpdate() => Position = GetNewVector();
}
