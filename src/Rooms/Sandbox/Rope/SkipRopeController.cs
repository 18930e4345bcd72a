namespace Pao.Rooms.Sandbox;

/// <summary>A tap turns the rope, each further tap is a jump. Who forgets to jump trips, and may try again.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class SkipRopeController : Component
{
    const float restartDelay = 0.2f;

    public required Animator ropeAnimator;
    public required Clip jumpSound, fallingSound;

    Animator Animator => field ??= Need<Animator>();

    public bool isStarting { get; private set; } = true;
    public bool isJumping { get; private set; }
    public bool isTripping { get; private set; }

    public void OnTouchStart()
    {
        if (isStarting)
        {
            CallLater(nameof(ResetRestart), restartDelay);
            ropeAnimator.Trigger("Turn");
            if (isTripping) Animator.Trigger("Begin");
            isTripping = false;
        }
        else if (!isJumping && !isTripping)
        {
            isJumping = true;
            Animator.Trigger("Jump");
        }
    }

    /// <summary>The rope has come to the feet.</summary>
    public void Trip()
    {
        if (isJumping || isStarting || isTripping) return;
        isTripping = true;
        Animator.Set("Jump", false);
        Animator.Trigger("Trip");
        // A second tap at the start left one, which would turn the rope on.
        ropeAnimator.Set("Turn", false);
        ropeAnimator.Trigger("Stop");
    }

    // Called by the animations.
    public void ResetJump() => isJumping = false;
    public void SetRestart() => isStarting = true;
    public void ResetTrip() => isTripping = false;
    public void PlayJumpSound() => Need<AudioSource>().PlayOneShot(jumpSound);
    public void PlayFallSound() => Need<AudioSource>().PlayOneShot(fallingSound);

    void ResetRestart() => isStarting = false;

    /// <summary>The animators have begun anew too.</summary>
    protected override void OnEnable()
    {
        CancelCalls();
        (isStarting, isJumping, isTripping) = (true, false, false);
    }
}
