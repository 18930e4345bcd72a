namespace Pao.Games.Counting;

/// <summary>Counts what Sirra has eaten, until it is enough.</summary>
[Requires(typeof(AudioSource))]
public sealed class MathShootingController : Component
{
    const float BeforeIntro = 1.2f, BeforeCompletion = 1.2f;

    public int projectileCount = 5;
    public required Label counterText;

    /// <summary>One for each projectile: they light up.</summary>
    public required Image[] trashCounterObjects;

    public required Animator charAnimator;

    /// <summary>Explains the game, and counts aloud.</summary>
    public required Character gunner;

    /// <summary>The first clip is never heard; then one for each number from 1.</summary>
    public required SimpleAudio eatSound;

    public required SimpleAudio fanfareSound;
    public required Clip introVO, fanfareVO;
    public int eatenCounter;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>More may still be fired.</summary>
    public bool running { get; private set; }

    public static MathShootingController? Instance { get; private set; }

    public void IntroVO() => gunner.Say(introVO);

    public void EatProjectile()
    {
        if (eatenCounter < trashCounterObjects.Length) trashCounterObjects[eatenCounter].Color = Color.White;
        eatenCounter++;
        counterText.Text = $"{eatenCounter}";
        charAnimator.Trigger("Eat");
        gunner.Say(eatSound.audioClips[eatenCounter]);
    }

    public void CharacterTapAnim()
    {
        if (charAnimator.CurrentState != Guests.Tickled) charAnimator.Trigger("Tap");
    }

    public void Completion()
    {
        MathChain.ReportFinished(GameObject);
        charAnimator.Trigger("Completion");
        Audio.Play(fanfareSound);
        gunner.Say(fanfareVO);
    }

    protected override void OnEnable()
    {
        if (Instance == null) Instance = this;
    }

    protected override void OnDisable()
    {
        if (Instance == this) Instance = null;
    }

    protected override void Start()
    {
        foreach (Image icon in trashCounterObjects) icon.GameObject.LocalAngle = Chance.Next(360);
        running = true;
        CallLater(nameof(IntroVO), BeforeIntro);
    }

    protected override void Update()
    {
        if (!running || eatenCounter < projectileCount) return;
        running = false;
        CallLater(nameof(Completion), BeforeCompletion);
    }
}
