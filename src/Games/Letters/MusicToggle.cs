namespace Pao.Games.Letters;

/// <summary>Silences the tune under the blanket, on every page, until it is wanted again.</summary>
public sealed class MusicToggle : Component
{
    static bool isMuted;

    /// <summary>Shown while it is silent. Pages without the button only obey.</summary>
    public GameObject? musicOff;

    AudioSource music = null!;

    public void ToggleMusic()
    {
        isMuted = !isMuted;
        Obey();
    }

    protected override void Start()
    {
        music = World.Scenes.Find("under-the-blanket")!.Need<AudioSource>();
        Obey();
    }

    void Obey()
    {
        music.Mute = isMuted;
        if (musicOff is not null) musicOff.IsActive = isMuted;
    }
}
