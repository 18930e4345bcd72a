namespace Pao.Shell;

/// <summary>A sound with a way of its own to be played on a source.</summary>
public abstract class AudioEvent : Asset
{
    public abstract void Play(AudioSource source);
}
