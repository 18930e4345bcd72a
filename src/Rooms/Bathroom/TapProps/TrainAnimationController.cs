/*
 * A touch or a call from another component starts a round unless one is under way: the train's own
 * animator gets a trigger, the collected ones a flag that stays set. ResetTrain ends the round,
 * clears the flag and fades the sound, while being disabled ends it without a fade.
 */
namespace Pao.Rooms.Bathroom;

/// <summary>A toy train that drives its round. Everything on it that has an animator moves along.</summary>
[Requires(typeof(Animator))]
public sealed class TrainAnimationController : Component
{
    const string Animate = "Animate";

    const float FadeSeconds = 1;

    public required AudioSource trainSound;

    List<Animator> subAnimators = [];
    bool isDriving;

    public void TouchStart() => StartTrainAnimation();

    public void StartTrainAnimation()
    {
        if (isDriving) return;
        isDriving = true;
        Need<Animator>().Trigger(Animate);
        SetAnimating(true);
    }

    protected override void Start() => subAnimators = GameObject.GetAllInChildren<Animator>(includeInactive: true);

    protected override void OnDisable()
    {
        isDriving = false;
        SetAnimating(false);
    }

    internal void StartTrainSound()
    {
        // A fade left from the last round would go on turning the new sound down.
        StopAllRoutines();
        trainSound.Volume = 1;
        trainSound.Play();
    }

    internal void StopTrainSound() => StartRoutine(AudioFade.FadeOut(trainSound, FadeSeconds));

    /// <summary>Called when it is back.</summary>
    internal void ResetTrain()
    {
        isDriving = false;
        StopTrainSound();
        SetAnimating(false);
    }

    void SetAnimating(bool animating)
    {
        foreach (Animator animator in subAnimators) animator.Set(Animate, animating);
    }
}
