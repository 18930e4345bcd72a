namespace Pao.Games.Letters;

/// <summary>Silences the tune under the blanket, on every page, until it is wanted again.</summary>
public sealed class MusicToggle : Component
{
    /// <summary>Shown while it is silent.</summary>
    public required GameObject musicOff;

    public void ToggleMusic()
    {
        AudioSources.instance.IsTuneMuted ^= true;
        Show();
    }

    protected override void Start() => Show();

    void Show() => musicOff.IsActive = AudioSources.instance.IsTuneMuted;
}
