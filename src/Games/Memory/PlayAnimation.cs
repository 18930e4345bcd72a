/*
 * Start fills audio from its own object, replacing what was set before; without a source there,
 * the state plays silently.
 */
namespace Pao.Games.Memory;

/// <summary>Plays one state of its animator, with its sound.</summary>
[Requires(typeof(Animator))]
public sealed class PlayAnimation : Component
{
    public string animName = "";
    public bool PlayOnStart;
    public AudioSource? audio;

    public void PlayAnim()
    {
        Need<Animator>().Play(animName);
        if (audio != null) audio.Play();
    }

    protected override void Start()
    {
        audio = Get<AudioSource>();
        if (PlayOnStart) PlayAnim();
    }
}
