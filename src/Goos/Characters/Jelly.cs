namespace Pao.Goos;

/// <summary>How a blob goes on trembling after a push.</summary>
/// <param name="Frequency">Swings a second.</param>
/// <param name="Calm">0 trembles on and on, 1 not at all.</param>
/// <param name="Softness">How far it gives way.</param>
public readonly record struct Jelly(float Frequency, float Calm, float Softness);

/// <summary>A number on a spring: overshoots, swings back and comes to rest at <see cref="Aim"/>.</summary>
public struct Swing
{
    public Vector2 Value, Speed, Aim;

    public void Move(Jelly jelly, float seconds)
    {
        // In small steps: a slow frame must not make it swing ever wider.
        const float step = 1 / 120f;
        float stiffness = MathF.Tau * jelly.Frequency;
        for (; seconds > 0; seconds -= step)
        {
            Speed += (stiffness * stiffness * (Aim - Value) - 2 * jelly.Calm * stiffness * Speed) * step;
            Value += Speed * step;
        }
    }
}
