namespace Pao.Shell.Media;

/// <summary>
/// While the television stands in front, everything else is quiet, the back key turns it off, and who wipes over it doesn't push the room
/// away behind it.
/// </summary>
public sealed class Audience : Component, IDragHandler
{
    const float Hush = 0.05f;

    public required VideoPlayer film;
    public required VistraLatestEpisode television;

    /// <summary>Asks for the back key before the app takes it for itself.</summary>
    public Audience() => Order = -1;

    protected override void Update()
    {
        Sound.Mixer.Master.Volume = film.IsPlaying ? Hush : 1;
        if (Input.TakeBack()) television.TurnOff();
    }

    protected override void OnDisable() => Sound.Mixer.Master.Volume = 1;
}
