namespace Pao.Games.SpringToy;

/// <summary>However far it is flung, it bounces back from an edge that nobody sees, and stays in the picture.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class Fence : Component
{
    const float Bounce = -0.5f;

    public RectF area;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    protected override void FixedUpdate()
    {
        Vector2 speed = Body.Velocity;
        if (IsLeaving(Position.X, speed.X, area.X, area.Right)) speed.X *= Bounce;
        if (IsLeaving(Position.Y, speed.Y, area.Y, area.Far)) speed.Y *= Bounce;
        if (speed != Body.Velocity) Body.Velocity = speed;
    }

    static bool IsLeaving(float place, float speed, float from, float to) => place < from && speed < 0 || place > to && speed > 0;
}
