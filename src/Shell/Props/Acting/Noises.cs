namespace Pao.Shell;

/// <summary>Plays the sounds that an object's animations ask for: see <see cref="PropAnimations.Sound"/>.</summary>
[Requires(typeof(AudioSource))]
public sealed class Noises : Component
{
    SoundShelf? shelf;

    AudioSource Audio => field ??= Need<AudioSource>();

    public bool IsPlaying => Audio.IsPlaying;

    public void Stop() => Audio.Stop();

    public void Play(string name) => Audio.PlayOneShot(shelf?.Find(name));

    protected override void Awake() => shelf = GameObject.GetInParents<SoundShelf>();
}
