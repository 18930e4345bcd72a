namespace Pao.Rooms.Jetty;

/// <summary>What animators look like that play numbered states in turn.</summary>
static class Sequences
{
    /// <summary>How long they take to forget what they were doing.</summary>
    public const float Fade = 0.12f;

    const string Rest = "rest";

    /// <summary>Teaches a prop to rest, and to return to rest from each act.</summary>
    public static void Teach(this Animator animator, Animation? rest, params Animation[] acts)
    {
        animator.State(Rest, rest);
        for (int i = 0; i < acts.Length; i++) animator.State($"{i}", acts[i]).To(Rest).Fade(0.25f);
    }

    /// <summary>Lets the object's sequence play a sound.</summary>
    public static Animation Play(this Animation animation, float time, Clip? sound) =>
        animation.At(time, nameof(SequenceInteractable.PlayAudio), sound);

    public static SequenceInteractable Sequence(this Artwork room, string piece, Animation? rest, params Animation[] acts)
    {
        GameObject thing = room.Piece(piece);
        var animator = thing.GetOrAdd<Animator>();
        animator.Teach(rest, acts);
        return thing.AddOnTap(new SequenceInteractable
        {
            interactableAnimator = animator,
            audioSource = thing.GetOrAdd<AudioSource>(),
            animationClipAmount = acts.Length - 1,
        }, s => s.PlayAnimationByIndex());
    }
}
