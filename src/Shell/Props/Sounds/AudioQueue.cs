namespace Pao.Shell;

/// <summary>
/// Plays clips one after the other, once: <c>StartRoutine(new AudioQueue([one, apple], [0.2f]).PlayQueue(voice))</c>. Stopping the
/// routine stops the queue.
/// </summary>
public sealed class AudioQueue
{
    readonly Queue<Clip> queue = [];
    readonly float[] gaps;
    AudioSource? source;

    /// <summary>Told of each clip as it begins: whose lips move with it?</summary>
    public Action<Clip>? Begins { get; init; }

    /// <param name="gapsBetweenClips">Seconds of silence after each clip; none after those that have no entry.</param>
    public AudioQueue(IEnumerable<Clip?> audioClips, float[]? gapsBetweenClips = null)
    {
        gaps = gapsBetweenClips ?? [];
        foreach (Clip? clip in audioClips)
            if (clip is null) Log.Info("AudioQueue: Skipping null audioclip.");
            else queue.Enqueue(clip);
    }

    public IEnumerator<Wait> PlayQueue(AudioSource audioSource)
    {
        source = audioSource;
        for (int i = 0; queue.TryDequeue(out Clip? clip); i++)
        {
            source.Clip = clip;
            source.Play();
            Begins?.Invoke(clip);
            yield return Wait.Seconds(clip.Length + (i < gaps.Length ? gaps[i] : 0));
        }
    }

    /// <summary>Silences the clip that plays. The routine is its owner's to stop.</summary>
    public void StopPlaying()
    {
        if (source != null) source.Stop();
    }
}
