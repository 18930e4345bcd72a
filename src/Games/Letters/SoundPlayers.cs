namespace Pao.Games.Letters;

/// <summary>
/// Lets an animation or a button play clips by name: <c>act.At(0.5f, nameof(PlayMeSound.Ruvo_PlayOneShot), "thud")</c>. The first two
/// have operations of their own.
/// </summary>
public sealed class PlayMeSound : Component
{
    public required Clip[] Clips;

    static AudioSources Channels => AudioSources.instance;

    /// <summary>Over whatever sounds already.</summary>
    public void Ruvo_PlayOneShot(string clipName) => AudioSources.PlayOneShotClipAt(Find(clipName));

    /// <summary>In the place of what was played so last.</summary>
    public void Ruvo_Play(string clipName) => Channels.PlayClipOn2(Find(clipName));

    public void Ruvo_Stop(string clipName) => Channels.StopClip(Find(clipName));

    public void Ruvo_PlayFirst() => Channels.PlayClipOn2(Clips.ElementAtOrDefault(0));

    public void Ruvo_PlayFirstNoOverlap()
    {
        if (!Channels.IsPlayingOn2()) Ruvo_PlayFirst();
    }

    public void Ruvo_StopFirst() => Channels.StopClip(Clips.ElementAtOrDefault(0));

    public void Ruvo_PlaySecond() => Channels.PlayClipOn2(Clips.ElementAtOrDefault(1));

    public void Ruvo_PlaySecondNoOverlap()
    {
        if (!Channels.IsPlayingOn2()) Ruvo_PlaySecond();
    }

    public void Ruvo_StopSecond() => Channels.StopClip(Clips.ElementAtOrDefault(1));

    Clip? Find(string name)
    {
        Clip? found = Array.Find(Clips, clip => clip.Name == name);
        if (found is null) Log.Error($"{this} has no sound '{name}'.", this);
        return found;
    }
}

/// <summary>The same for any clip of one of two sets.</summary>
public sealed class PlayMeRandomSound : Component
{
    public Clip[] ClipsSet1 = [], ClipsSet2 = [];

    public void Ruvo_Sound_Random_PlayFirstOneShot() => AudioSources.PlayOneShotClipAt(Any(ClipsSet1));

    public void Ruvo_Sound_Random_PlaySecondOneShot() => AudioSources.PlayOneShotClipAt(Any(ClipsSet2));

    public void Ruvo_Sound_Random_PlayFirst() => AudioSources.instance.PlayClipOn2(Any(ClipsSet1));

    public void Ruvo_Sound_Random_PlaySecond() => AudioSources.instance.PlayClipOn2(Any(ClipsSet2));

    public void Ruvo_Sound_Random_PlayFirstNoOverlap()
    {
        if (!AudioSources.instance.IsPlayingOn2()) Ruvo_Sound_Random_PlayFirst();
    }

    public void Ruvo_Sound_Random_PlaySecondNoOverlap()
    {
        if (!AudioSources.instance.IsPlayingOn2()) Ruvo_Sound_Random_PlaySecond();
    }

    public void Ruvo_Sound_Random_Stop()
    {
        foreach (Clip clip in (Clip[])[.. ClipsSet1, .. ClipsSet2]) AudioSources.instance.StopClip(clip);
    }

    static Clip? Any(Clip[] clips) => clips.Length == 0 ? null : Chance.Pick(clips);
}

/// <summary>Its object comes without a sound from before.</summary>
public sealed class StopAllSounds : Component
{
    protected override void Awake() => AudioSources.instance.StopAll();
}
