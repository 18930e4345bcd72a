namespace Pao.Goos;

/// <summary>Its voice goes on all the time, and is heard while this is switched on.</summary>
[Requires(typeof(AudioSource))]
public sealed class MuteScript : Component
{
    AudioSource voice = null!;

    public void Activate()
    {
        JoinIn();
        voice.Mute = false;
    }

    public void Deactivate() => voice.Mute = true;

    protected override void Start()
    {
        voice = Need<AudioSource>();
        voice.Mute = true;
        JoinIn();
    }

    /// <summary>Falls in with the level's song, which may have begun after the level.</summary>
    void JoinIn()
    {
        if (MusicControl.Instance is { primaryAud.IsPlaying: true } music) voice.PlayInStepWith(music.primaryAud);
        else if (!voice.IsPlaying) voice.Play();
    }
}
