namespace Pao.Engine;

public sealed partial class GameObject
{
    /// <summary>A source of its own for one sound, which waits to be played.</summary>
    public AudioSource AddSound(Clip? clip) => Add(new AudioSource { Clip = clip });
}
