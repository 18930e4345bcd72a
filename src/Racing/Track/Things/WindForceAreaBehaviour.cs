namespace Pao.Racing;

/// <summary>Pushes the vehicle along as long as it is in there.</summary>
public sealed class WindForceAreaBehaviour : Component
{
    /// <summary>How much faster it gets in a second.</summary>
    public Vector2 force = new(9, 1);

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (!other.IsTrigger && other.IsPlayer() && other.Body is { } body) body.Velocity += force * Time.FixedStep;
    }
}
