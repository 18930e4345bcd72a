namespace Pao.Goos;

/// <summary>Its voice goes on all the time, and is heard while this is switched on.</summary>
[Requires(typeof(AudioSource))]
public sealed class MuteScript : Component
{
    AudioSource voice = null!;

    public void Activate() => voice.Mute = false;

    public void Deactivate() => voice.Mute = true;

    /// <summary>Joins in with the level's music.</summary>
    protected override void Start()
    {
        voice = Need<AudioSource>();
        voice.Mute = true;
        if (World.Scenes.Find<MusicControl>() is { } music) voice.PlayInStepWith(music.Need<AudioSource>());
        else voice.Play();
    }
}
