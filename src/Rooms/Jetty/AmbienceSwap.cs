namespace Pao.Rooms.Jetty;

/// <summary>One sound by day, another by night.</summary>
[Requires(typeof(AudioSource))]
public sealed class AmbienceSwap : DayNightToggler
{
    public Clip? dayAmbience, nightAmbience;

    public override void ToggleDayNightState(string time)
    {
        AudioSource source = Need<AudioSource>();
        source.Stop();
        source.Clip = time == DayNightEventManager.Night ? nightAmbience : dayAmbience;
        source.Play();
    }
}
