namespace Pao.Racing;

/// <summary>Pushes the vehicle along as long as it is in there, or holds it up.</summary>
public sealed class WindForceAreaBehaviour : Component
{
    /// <summary>How much faster it gets in a second.</summary>
    public Vector2 force = new(9, 1);

    /// <summary>If set, it only brakes, down to this speed, so that everybody gets through.</summary>
    public float? slowest;

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (other.IsTrigger || !other.IsPlayer() || other.Body is not { } body) return;
        Vector2 push = force * Time.FixedStep, speed = body.Velocity;
        if (slowest is { } least) push = new Vector2(Slowing(speed.X, push.X, least), Slowing(speed.Y, push.Y, least));
        body.Velocity = speed + push;
    }

    static float Slowing(float speed, float push, float slowest) =>
        MathF.Abs(speed) > slowest && MathF.Abs(speed + push) < MathF.Abs(speed) ? push : 0;
}
