namespace Pao.Rooms.Jetty;

/// <summary>Plays one state of its animator after the other, called "0", "1" and so on.</summary>
public sealed class SequenceInteractable : Component
{
    public required Animator interactableAnimator;
    public required AudioSource audioSource;

    /// <summary>The number of the last state, so there is one more than this.</summary>
    public int animationClipAmount;

    int index;

    public void PlayAnimationByIndex()
    {
        PlayAnimation($"{index}");
        index = index < animationClipAmount ? index + 1 : 0;
    }

    public void PlayAnimation(string animName) => interactableAnimator.Play(animName, Sequences.Fade);

    /// <summary>Called by the animations.</summary>
    public void PlayAudio(Clip audioClip) => audioSource.PlayOneShot(audioClip);
}
