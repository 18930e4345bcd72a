namespace Pao.Shell.Media;

/// <summary>Hushes everything but the film while one runs.</summary>
public sealed class QuietRoom : Component
{
    const float Hush = 0.05f;

    public VideoPlayer film = null!;

    protected override void Update() => Sound.Mixer.Master.Volume = film.IsPlaying ? Hush : 1;

    protected override void OnDisable() => Sound.Mixer.Master.Volume = 1;
}
