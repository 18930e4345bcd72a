namespace Pao.Racing;

/// <summary>
/// Makes a drawing soft: it is squashed by a landing, leans back when the vehicle pulls away, hops in its seat. It feels how its body's
/// speed changes, and adds to animations and tweens of the same piece.
/// </summary>
public sealed class Wobble : Component
{
    const float MostSquash = 0.3f, MostLean = 22, MostHop = 0.5f;

    /// <summary>How often it swings in a second, and how soon it rests; 1 is without a swing.</summary>
    public float frequency = 3, damping = 0.25f;

    /// <summary>What a change of speed of 1 a second does: to its height, its angle in degrees, and its place in the seat.</summary>
    public float squash, lean, hop;

    Rigidbody2D? body;
    Vector2 lastVelocity, place, speed;

    /// <summary>Shakes it as if the vehicle had been hit by this change of speed.</summary>
    public void Push(Vector2 change) => speed -= change * Swing;

    float Swing => MathF.Tau * frequency;

    protected override void OnEnable()
    {
        body = GameObject.GetInParents<Rigidbody2D>();
        lastVelocity = body?.Velocity ?? Vector2.Zero;
    }

    protected override void LateUpdate()
    {
        if (body == null || Time.Delta == 0) return;
        Push(body.Velocity - lastVelocity);
        lastVelocity = body.Velocity;
        // In short steps, so that a slow frame can't throw it about.
        int steps = (int)MathF.Ceiling(Time.Delta * 120);
        for (int i = 0; i < steps; i++)
        {
            float seconds = Time.Delta / steps;
            speed -= (place * Swing * Swing + speed * (2 * damping * Swing)) * seconds;
            place += speed * seconds;
        }
        Apply();
    }

    void Apply()
    {
        if (squash != 0)
        {
            float taller = Math.Clamp(place.Y * squash, -MostSquash, MostSquash);
            GameObject.LocalScale = new Vector3(1 - taller * 0.6f, 1 + taller, 1);
        }
        if (lean != 0) GameObject.LocalAngle = Math.Clamp(-place.X * lean, -MostLean, MostLean);
        if (hop != 0) GameObject.LocalPosition = new Vector3(0, Math.Clamp(place.Y * hop, -MostHop / 4, MostHop), 0);
    }
}
