namespace Pao.Games.PresentRunner;

/// <summary>Tells the runner's drawing what he is doing.</summary>
public sealed class PlayerAnimationController : Component
{
    public Animator playerAnimator = null!;

    bool doubleJump;

    public void ToggleJumpAnimation(bool isOn) => playerAnimator.Set("Jump", isOn);

    public void ToggleIdleAnimation(bool isOn) => playerAnimator.Set("Idle", isOn);

    public void ToggleDoubleJumpAnimation(bool isOn)
    {
        playerAnimator.Set("Jump", isOn);
        playerAnimator.Set("DoubleJump", isOn);
        doubleJump = isOn;
    }

    public void IncreaseRunSpeed(float amount) => playerAnimator.Set("SpeedMultiplier", playerAnimator.Get("SpeedMultiplier") + amount);

    public void SetFall(float speed) => playerAnimator.Set("FallSpeed", doubleJump ? 2 : speed);

    public void SetRunSpeed(float speed) => playerAnimator.Set("RunSpeed", speed);

    public void SetEndTrigger()
    {
        playerAnimator.Set("Jump", false);
        playerAnimator.Set("Idle", true);
    }
}
