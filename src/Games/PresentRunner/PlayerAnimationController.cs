namespace Pao.Games.PresentRunner;

/// <summary>Tells the runner's drawing what he is doing.</summary>
public sealed class PlayerAnimationController : Component
{
    public required Animator _playerAnimator;

    bool _doubleJump;

    public void ToggleJumpAnimation(bool isOn) => _playerAnimator.Set("Jump", isOn);

    public void ToggleIdleAnimation(bool isOn) => _playerAnimator.Set("Idle", isOn);

    public void ToggleDoubleJumpAnimation(bool isOn)
    {
        _playerAnimator.Set("Jump", isOn);
        _playerAnimator.Set("DoubleJump", isOn);
        _doubleJump = isOn;
    }

    public void IncreaseRunSpeed(float amount) => _playerAnimator.Set("SpeedMultiplier", _playerAnimator.Get("SpeedMultiplier") + amount);

    public void SetFall(float speed) => _playerAnimator.Set("FallSpeed", _doubleJump ? 2 : speed);

    public void SetRunSpeed(float speed) => _playerAnimator.Set("RunSpeed", speed);

    public void SetEndTrigger()
    {
        _playerAnimator.Set("Jump", false);
        _playerAnimator.Set("Idle", true);
    }
}
