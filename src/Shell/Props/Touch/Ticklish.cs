namespace Pao.Shell;

/// <summary>Has nothing else to do at a tap, but wriggles and giggles: <c>room.Piece("moon").Tickles(scene.Sound("yawn"))</c></summary>
public sealed class Ticklish : Component
{
    /// <summary>Longer than the finger that tapped hides it.</summary>
    const float Seconds = 1;

    public required Clip giggle;

    /// <summary>How far it turns, in degrees.</summary>
    public float wriggle = 25;

    /// <summary>How much larger it gets, for what turns already.</summary>
    public float swelling;

    public void Giggle()
    {
        Sound.Play(giggle);
        if (wriggle != 0) this.PunchRotation(wriggle, Seconds);
        if (swelling != 0) this.PunchScale(swelling, Seconds);
    }
}
