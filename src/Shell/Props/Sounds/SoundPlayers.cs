namespace Pao.Shell;

/// <summary>Lets a binding start the sound of its object.</summary>
[Requires(typeof(AudioSource))]
public sealed class PlayAttachedAudio : Component
{
    public void PlayAudio() => Need<AudioSource>().Play();
}

/// <summary>
/// Plays any of its clips each time, over those that still ring:
/// <c>frog.AddOnTap(new PlayRandomSound { audioClips = croaks }, p => p.PlayClip())</c>
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class PlayRandomSound : Component
{
    public required Clip[] audioClips;

    public void PlayClip()
    {
        if (audioClips.Length > 0) Need<AudioSource>().PlayOneShot(audioClips.GetRandomElement());
    }
}

/// <summary>Plays a sound once, some time after its object has appeared.</summary>
public sealed class DelayedSound : Component
{
    public float delayTime = 1;

    public AudioSource? audioSource;

    protected override void Start() => StartRoutine(nameof(PlayDelayedSound));

    IEnumerator<Wait> PlayDelayedSound()
    {
        if (audioSource == null)
        {
            Log.Error("No AudioSource to play", this);
            yield break;
        }
        yield return Wait.Seconds(delayTime);
        audioSource.Play();
    }
}

/// <summary>Sounds higher the further something is stretched.</summary>
public sealed class ChangePitchOnDrag : Component
{
    public required AudioSource audioSource;

    /// <summary>The ends of what is stretched.</summary>
    public required GameObject baseTransform, movingTransform;

    /// <summary>The distance, in world units, that raises the sound by an octave.</summary>
    public int pitchDampFactor = 15;

    public void StretchAudio() =>
        audioSource.Pitch = Vector3.Distance(baseTransform.Position, movingTransform.Position) / pitchDampFactor + 1;

    public void ResetAudio() => audioSource.Pitch = 1;
}
