namespace Pao.Shell;

/// <summary>Comes after its target like on a soft spring, without swinging beyond it.</summary>
public sealed class SmoothFollowTarget : Component
{
    public GameObject target = null!;

    /// <summary>About how long it takes to arrive.</summary>
    public float smoothTime;

    Vector3 vel;

    protected override void FixedUpdate()
    {
        // A critically damped spring, solved exactly, so that no step is too long for it.
        float stiffness = 2 / Math.Max(smoothTime, 0.0001f), fading = MathF.Exp(-stiffness * Time.FixedStep);
        Vector3 way = Position - target.Position, pull = (vel + stiffness * way) * Time.FixedStep;
        vel = (vel - stiffness * pull) * fading;
        Position = target.Position + (way + pull) * fading;
    }
}
