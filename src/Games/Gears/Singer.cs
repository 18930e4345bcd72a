namespace Pao.Games.Gears;

/// <summary>A wheel of any kind.</summary>
public interface ITurns
{
    bool IsTurning { get; }
}

/// <summary>The face of a wheel: it stays upright, sleeps in the tray and sings while it turns.</summary>
public sealed class Singer : Component
{
    const float Sway = 8, Beat = 7;

    public required ITurns wheel;
    public required GameObject asleep, singing;

    protected override void Update()
    {
        bool sings = wheel.IsTurning;
        asleep.IsActive = !sings;
        singing.IsActive = sings;
        GameObject.Angle = sings ? Sway * MathF.Sin((float)Time.Now * Beat) : 0;
    }
}
