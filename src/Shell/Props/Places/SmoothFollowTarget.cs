namespace Pao.Shell;

/// <summary>Comes after its target like on a soft spring, without swinging beyond it.</summary>
public sealed class SmoothFollowTarget : Component
{
    public required GameObject target;

    /// <summary>About how long it takes to arrive.</summary>
    public float smoothTime;

    Vector3 vel;

    protected override void FixedUpdate() => Position = Damping.Towards(target.Position, Position, ref vel, smoothTime, Time.FixedStep);
}
