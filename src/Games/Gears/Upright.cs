/*
 * Sets its angle and place anew each frame from the parent's position, so the wheel's turning
 * can't carry it round, and hops while that turns.
 */
namespace Pao.Games.Gears;

/// <summary>Runs inside a wheel and never gets anywhere.</summary>
public sealed class Upright : Component
{
    const float Steps = 16, Height = 0.07f;

    public required ITurns wheel;

    protected override void Update()
    {
        GameObject.Angle = wheel.IsTurning ? 8 : 0;
        float height = wheel.IsTurning ? Height * MathF.Abs(MathF.Sin((float)Time.Now * Steps)) : 0;
        Position = GameObject.Parent!.Position + new Vector3(0, height, 0);
    }
}
