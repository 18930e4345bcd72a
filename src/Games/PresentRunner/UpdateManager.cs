namespace Pao.Games.PresentRunner;

/// <summary>Tells what the run is about, counts down, and then keeps the runner going.</summary>
public sealed class UpdateManager : Component
{
    /// <summary>Only there between a restart and the next start, which then does without the introduction.</summary>
    public const string FirstStart = "XmasPlatformerFirstStart";

    const float BeforeIntro = 1.5f, Beat = 1;

    const int Beats = 3;

    public required List<GameObject> _countdownNumbers;
    public required AudioSource _introVO, _countdownAudio;
    public required PlayerController _playerController;
    public required PlayerAnimationController _playerAnimationController;
    public required GameObject _skipIntroButton;

    /// <summary>The run has begun. Before that nobody runs, and no tap counts.</summary>
    public static bool Started { get; private set; }

    public void SkipIntro()
    {
        StopAllRoutines();
        _introVO.Stop();
        foreach (GameObject number in _countdownNumbers) number.IsActive = false;
        StartRoutine(CountDown());
    }

    protected override void OnEnable()
    {
        // One step for each picture: the runner would tremble otherwise.
        Time.FixedStep = 1 / 60f;
        if (!Preferences.Has(FirstStart))
        {
            _skipIntroButton.IsActive = true;
            StartRoutine(Introduce());
            return;
        }
        Preferences.Delete(FirstStart);
        StartRoutine(CountDown());
    }

    protected override void OnDisable() => Started = false;

    protected override void FixedUpdate()
    {
        if (Started) _playerController.Fixed();
    }

    IEnumerator<Wait> Introduce()
    {
        yield return Wait.Seconds(BeforeIntro);
        _introVO.Play();
        _playerController.Speak(_introVO);
        yield return Wait.Seconds(_introVO.Clip!.Length);
        yield return Wait.For(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        _skipIntroButton.IsActive = false;
        _countdownAudio.Play();
        foreach (GameObject number in _countdownNumbers.Take(Beats))
        {
            number.IsActive = true;
            yield return Wait.Seconds(Beat);
            number.IsActive = false;
        }
        Started = true;
        _playerAnimationController.ToggleIdleAnimation(false);
    }
}
