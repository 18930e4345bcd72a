namespace Pao.Racing;

/// <summary>Pushes the vehicle along as long as it is in there, or holds it up.</summary>
public sealed class WindForceAreaBehaviour : Component
{
    /// <summary>How much faster it gets in a second.</summary>
    public Vector2 force = new(9, 1);

    /// <summary>Brakes whoever comes against it, and never drives anybody back.</summary>
    public bool SlowOnly;

    /// <summary>Who isn't faster is braked no more, and gets through.</summary>
    public float slowest;

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (other.IsTrigger || !other.IsPlayer() || other.Body is not { } body) return;
        Vector2 push = force * Time.FixedStep, speed = body.Velocity;
        if (SlowOnly) push = new Vector2(Slowing(speed.X, push.X), Slowing(speed.Y, push.Y));
        body.Velocity = speed + push;
    }

    float Slowing(float speed, float push) => MathF.Abs(speed) > slowest && MathF.Abs(speed + push) < MathF.Abs(speed) ? push : 0;
}
