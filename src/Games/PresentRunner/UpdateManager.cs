namespace Pao.Games.PresentRunner;

/// <summary>Tells what the run is about, counts down, and then keeps the runner going.</summary>
public sealed class UpdateManager : Component
{
    /// <summary>Only there between a restart and the next start, which then does without the introduction.</summary>
    public const string FirstStart = "XmasPlatformerFirstStart";

    const float BeforeIntro = 1.5f, Beat = 1;

    const int Beats = 3;

    public List<GameObject> countdownNumbers = [];
    public AudioSource introVO = null!, countdownAudio = null!;
    public PlayerController playerController = null!;
    public PlayerAnimationController playerAnimationController = null!;
    public GameObject skipIntroButton = null!;

    /// <summary>The run has begun. Before that nobody runs, and no tap counts.</summary>
    public static bool Started { get; private set; }

    public void SkipIntro()
    {
        StopAllRoutines();
        introVO.Stop();
        foreach (GameObject number in countdownNumbers) number.IsActive = false;
        StartRoutine(CountDown());
    }

    protected override void OnEnable()
    {
        // One step for each picture: the runner would tremble otherwise.
        Time.FixedStep = 1 / 60f;
        if (!Preferences.Has(FirstStart))
        {
            skipIntroButton.IsActive = true;
            StartRoutine(Introduce());
            return;
        }
        Preferences.Delete(FirstStart);
        StartRoutine(CountDown());
    }

    protected override void OnDisable() => Started = false;

    protected override void FixedUpdate()
    {
        if (Started) playerController.Fixed();
    }

    IEnumerator<Wait> Introduce()
    {
        yield return Wait.Seconds(BeforeIntro);
        introVO.Play();
        yield return Wait.Seconds(introVO.Clip!.Length);
        yield return Wait.For(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        skipIntroButton.IsActive = false;
        countdownAudio.Play();
        foreach (GameObject number in countdownNumbers.Take(Beats))
        {
            number.IsActive = true;
            yield return Wait.Seconds(Beat);
            number.IsActive = false;
        }
        Started = true;
        playerAnimationController.ToggleIdleAnimation(false);
    }
}
