using Mox.Kaprio.Analytics;

namespace Pao.Games.PresentRunner;

/// <summary>Appears after the run and counts what was caught, colour by colour.</summary>
[Requires(typeof(CanvasGroup)), Requires(typeof(Animator))]
public sealed class TrophyController : Component
{
    public enum FadeState { ToVisible, Visible, ToInvisible, Invisible }

    const float Beat = 0.5f, Fireworks = 2, BeforeWords = 0.2f;

    public Ease lerpCurve = Ease.InOutSine;
    public float lerpTime;
    public AudioSource fireworkSound = null!, trophySound = null!, subTrophySound = null!, voiceOver = null!;
    public Clip tryagainVO = null!, outroVO = null!;
    public LenghtCounter lenghtCounter = null!;
    public PresentManager presentManager = null!;
    public Label greenPresentText = null!, redPresentText = null!, yellowPresentText = null!;
    public ParticleSystem greenParticleSystem = null!, redParticleSystem = null!, yellowParticleSystem = null!;
    public ParticleSystem totalParticleSystem = null!, fireworksParticleSystem = null!;
    public GameKit kit = null!;

    FadeState fadeState = FadeState.Invisible;
    CanvasGroup canvasGroup = null!;
    Animator endAnimator = null!;
    float lerpTimer;
    bool playerAtEnd;

    /// <param name="ending">The runner reached the goal.</param>
    public void ToVisible(bool ending)
    {
        if (fadeState != FadeState.Invisible) return;
        playerAtEnd = ending;
        GameObject.IsActive = true;
        (fadeState, lerpTimer) = (FadeState.ToVisible, lerpTime);
    }

    protected override void Start()
    {
        (canvasGroup, endAnimator) = (Need<CanvasGroup>(), Need<Animator>());
        canvasGroup.Alpha = 0;
        foreach (Label text in (ReadOnlySpan<Label>)[greenPresentText, redPresentText, yellowPresentText]) text.GameObject.IsActive = false;
        GameObject.IsActive = false;
    }

    protected override void Update()
    {
        if (fadeState != FadeState.ToVisible) return;
        canvasGroup.Alpha = lerpCurve.At(1 - lerpTimer / lerpTime);
        lerpTimer -= Time.Delta;
        if (lerpTimer >= 0) return;
        fadeState = FadeState.Visible;
        StartRoutine(Display());
    }

    IEnumerator<Wait> Display()
    {
        Analytics.Event($"{World.Scenes.Active.Name}_Completed",
            ("distance", lenghtCounter.TravelLength),
            ("completedToTheEnd", playerAtEnd),
            ("presentsCollected", presentManager.RedAmount + presentManager.YellowAmount + presentManager.GreenAmount));
        yield return Wait.Seconds(Beat);
        fireworkSound.Play();
        Count(greenPresentText, presentManager.GreenAmount, greenParticleSystem);
        yield return Wait.Seconds(Beat);
        Count(redPresentText, presentManager.RedAmount, redParticleSystem);
        yield return Wait.Seconds(Beat);
        Count(yellowPresentText, presentManager.YellowAmount, yellowParticleSystem);
        yield return Wait.Seconds(Beat);
        trophySound.Play();
        Burst(totalParticleSystem);
        Burst(fireworksParticleSystem);
        yield return Wait.Seconds(Fireworks);
        fireworksParticleSystem.Stop();
        fireworkSound.Stop();
        yield return Wait.Seconds(BeforeWords);
        endAnimator.Set(playerAtEnd ? "ToSide" : "ToMiddle", true);
        voiceOver.Clip = playerAtEnd ? outroVO : tryagainVO;
        voiceOver.Play();
        if (!playerAtEnd)
        {
            kit.Offer(kit.again);
            yield break;
        }
        GameFlow.NoteFinished();
        kit.Finish(kit.again);
    }

    void Count(Label text, int amount, ParticleSystem particles)
    {
        text.GameObject.IsActive = true;
        text.Text = $"{amount}";
        Burst(particles);
        subTrophySound.Play();
    }

    static void Burst(ParticleSystem particles)
    {
        particles.Clear();
        particles.Play();
    }
}
