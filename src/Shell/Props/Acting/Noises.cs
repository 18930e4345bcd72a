namespace Pao.Shell;

/// <summary>Plays the sounds that an object's animations ask for: see <see cref="PropAnimations.Sound"/>.</summary>
[Requires(typeof(AudioSource))]
public sealed class Noises : Component
{
    AudioSource source = null!;
    SoundShelf? shelf;

    public bool IsPlaying => source.IsPlaying;

    public void Stop() => source.Stop();

    public void Play(string name) => source.PlayOneShot(shelf?.Find(name));

    protected override void Awake()
    {
        source = Need<AudioSource>();
        shelf = GameObject.GetInParents<SoundShelf>();
    }
}
