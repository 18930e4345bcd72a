namespace Pao.Rooms.Jetty;

/// <summary>Somebody with five things to do, one after the other. The animator's states are called "0" to "4".</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class TilkkuSequenceController : Component
{
    const int States = 5;

    int index;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void PlayAnimation()
    {
        Audio.Stop();
        Animator.Play($"{index}", Sequences.Fade);
        index = (index + 1) % States;
    }

    /// <summary>Called by the animations.</summary>
    public void PlayAudio(Clip audio) => Audio.PlayOneShot(audio);
}
