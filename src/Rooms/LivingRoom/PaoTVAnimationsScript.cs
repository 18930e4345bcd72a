namespace Pao.Rooms.LivingRoom;

/// <summary>The television feels what happens to its shoes.</summary>
[Requires(typeof(Animator))]
public sealed class PaoTVAnimationsScript : Component
{
    public required AudioSource ohOhSound, happySound;

    bool isAnimating;

    Animator Animator => field ??= Need<Animator>();

    public void TvGoesOhOh() => React("OhOh");

    public void TvHappy() => React("DoHappy");

    public void ResetTvAnimationState() => isAnimating = false;

    public void PlayHappySound() => happySound.Play();

    public void PlayOhOhSound() => ohOhSound.Play();

    protected override void OnDisable() => isAnimating = false;

    void React(string trigger)
    {
        if (isAnimating) return;
        isAnimating = true;
        Animator.Trigger(trigger);
    }
}
