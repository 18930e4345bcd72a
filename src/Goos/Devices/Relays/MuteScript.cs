namespace Pao.Goos;

/// <summary>Its voice goes on all the time, and is heard while this is switched on.</summary>
[Requires(typeof(AudioSource))]
public sealed class MuteScript : Component
{
    AudioSource Audio => field ??= Need<AudioSource>();

    public void Activate()
    {
        JoinIn();
        Audio.Mute = false;
    }

    public void Deactivate() => Audio.Mute = true;

    protected override void Start()
    {
        Audio.Mute = true;
        JoinIn();
    }

    /// <summary>Falls in with the level's song, which may have begun after the level.</summary>
    void JoinIn()
    {
        if (MusicControl.Instance is { primaryAud.IsPlaying: true } music) Audio.PlayInStepWith(music.primaryAud);
        else if (!Audio.IsPlaying) Audio.Play();
    }
}
