namespace Pao.Rooms.LivingRoom;

/// <summary>A leg whose shoelaces a finger unties and ties.</summary>
[Requires(typeof(Animator))]
public sealed class TvLegController : Component
{
    public required PaoTVAnimationsScript TvAnimatorMain;

    public required AudioSource untieSound, tieSound;

    bool isAnimating, lacesTied = true;

    Animator Animator => field ??= Need<Animator>();

    public void OnLegTapped()
    {
        if (isAnimating) return;
        isAnimating = true;
        Animator.Trigger(lacesTied ? "Untie" : "Tie");
        lacesTied = !lacesTied;
    }

    public void TvOhOh() => TvAnimatorMain.TvGoesOhOh();

    public void TvHappy() => TvAnimatorMain.TvHappy();

    public void ResetAnimationState() => isAnimating = false;

    public void PlayUntieSound() => untieSound.Play();

    public void PlayTieSound() => tieSound.Play();

    protected override void OnDisable() => (isAnimating, lacesTied) = (false, true);
}
