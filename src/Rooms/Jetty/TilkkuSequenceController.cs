namespace Pao.Rooms.Jetty;

/// <summary>Somebody with five things to do, one after the other. The animator's states are called "0" to "4".</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class TilkkuSequenceController : Component
{
    const int States = 5;

    Animator animator = null!;
    AudioSource audioSource = null!;
    int index;

    public void PlayAnimation()
    {
        audioSource.Stop();
        animator.Play($"{index}", Sequences.Fade);
        index = (index + 1) % States;
    }

    /// <summary>Called by the animations.</summary>
    public void PlayAudio(Clip audio) => audioSource.PlayOneShot(audio);

    protected override void Awake() => (animator, audioSource) = (Need<Animator>(), Need<AudioSource>());
}
