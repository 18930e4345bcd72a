namespace Pao.Games.Gears;

/// <summary>Has nothing to do at a tap, but giggles and swells.</summary>
public sealed class Ticklish : Component
{
    const float Seconds = 0.5f;

    public required Clip giggle;
    public float swelling = 0.15f;

    public void Giggle()
    {
        Sound.Play(giggle);
        GameObject.PunchScale(new Vector3(swelling), Seconds);
    }
}
