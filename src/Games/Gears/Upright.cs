namespace Pao.Games.Gears;

/// <summary>Runs inside a wheel and never gets anywhere.</summary>
public sealed class Upright : Component
{
    const float Steps = 16, Height = 0.07f;

    public Wheel wheel = null!;

    protected override void Update()
    {
        GameObject.Angle = wheel.IsTurning ? 8 : 0;
        Position = wheel.Position + new Vector3(0, wheel.IsTurning ? Height * MathF.Abs(MathF.Sin((float)Time.Now * Steps)) : 0, 0);
    }
}
