namespace Pao.Games.Disco;

/// <summary>The dancer, and the disco that grows around him: each hit adds a move, a lamp or something to wear.</summary>
[Requires(typeof(Character))]
public sealed partial class DiscoController : Component
{
    const float BallDown = 5, LightDown = 7.4f, Up = 10, StroboIn = -11.4f, StroboOut = 4, Slide = 0.7f, BlinkTime = 0.8f;

    const float LaughAfter = 2;

    /// <summary>From this hit on only chance knows what he does.</summary>
    const int FreeDance = 22;

    static readonly Color colorA = new(131, 209, 220), colorB = new(83, 188, 207);

    public static DiscoController? instance;

    public required List<GameObject> accessories, discoBalls, vinyls;
    public required List<Clip> audioRavav;
    public required Clip audioRavavFalls, audioRavavBoogie, audioRavavHehe, audioParticles;
    public required AudioSource audioSourceMusic, audioSourceParticles;
    public required GameObject floor, floor2, light, ghettoBlaster, stroboLight;
    public required ParticleSystem particles, particles2, particles3;
    public float danceSpeed = 0.4f, danceSpeedX = 0.5f;
    public int clickCount;
    public bool isJumping, isGreen, isBlinking;

    /// <summary>The spots that the first mirror ball throws on the walls.</summary>
    public required GameObject reflections;

    /// <summary>Melts from so much dancing.</summary>
    public required Igloo igloo;

    Animator Animator => field ??= Need<Animator>();
    Character Self => field ??= Need<Character>();

    public void Welcome() => Self.Say(audioRavavBoogie);

    public void StartGame() => ShowGhettoBlaster(true);

    /// <summary>How much of the dance is seen over his bare standing; a jump needs his legs.</summary>
    public void AnimLayers(float speed, bool isJumping)
    {
        const int legs = 4;
        for (int i = 1; i < Animator.Layers.Length; i++) Animator.Layers[i].Weight = i == legs && isJumping ? 0 : speed;
    }

    public void AnimLayersWeightToZero() => AnimLayers(0, isJumping: false);

    public void NewGame()
    {
        danceSpeed = 1;
        danceSpeedX = 0.5f;
        clickCount = 0;
        Animator.Speed = 1;
        Animator.Trigger("newGame");
        light.Need<Animator>().Set("lightOn", false);
        Welcome();
        MouthHappy(false);
        foreach (ParticleSystem system in (ParticleSystem[])[particles, particles2, particles3]) system.Stop();
        foreach (GameObject accessory in accessories) accessory.IsActive = accessory == accessories[0];
        foreach (GameObject ball in discoBalls) ShowDiscoBall(ball, false);
        foreach (GameObject vinyl in vinyls) vinyl.IsActive = false;
        ShowStrobo(stroboLight, false);
        igloo.Freeze();
    }

    /// <summary>What he does at each hit.</summary>
    public void CountClicks(int clicks)
    {
        clickCount = clicks;
        igloo.Melt(clicks);
        switch (clicks)
        {
            case 4 or 10 or 20:
                DoTrick("headstand");
                MouthHappy(true);
                break;
            case 2 or 12 or 21:
                DoTrick("jump");
                MouthOpen(true);
                break;
            case 6 or 19:
                DoTrick("spagaatti");
                MouthHappy(true);
                break;
            default:
                RavavDancing(clicks);
                break;
        }
    }

    public void RavavFalls()
    {
        Animator.Trigger("fall");
        CancelCalls();
        isBlinking = false;
        audioSourceMusic.Stop();
        audioSourceMusic.Pitch = 1;
        ShowGhettoBlaster(false);
        ShowLight(light, false);
        foreach (ParticleSystem system in (ParticleSystem[])[particles, particles2, particles3])
        {
            if (system.IsPlaying) system.Stop();
            else system.Play();
        }
        Self.Say(audioRavavFalls);
        StartRoutine(PlayParticleAudio());
        StartRoutine(PlayHehe());
    }

    public void ShowGhettoBlaster(bool show)
    {
        ghettoBlaster.Need<Animator>().Set("show", show);
        if (show) Animator.Trigger("dance");
    }

    public void MouthOpen(bool playAudio) => ShowMouth("mouthOpen", playAudio);

    public void MouthHappy(bool playAudio) => ShowMouth("mouthHappy", playAudio);

    public void ChangeFloorColor() => PaintFloor(green: true);

    /// <summary>Goes on until he falls.</summary>
    public void BlinkingFloorColor()
    {
        isBlinking = true;
        Log.Info("Floor is blinking");
        PaintFloor(!isGreen);
        CallLater(nameof(BlinkingFloorColor), BlinkTime);
    }

    /// <summary>Music and dancer get faster together.</summary>
    public void IncreaseSpeed()
    {
        if (!audioSourceMusic.IsPlaying) audioSourceMusic.Play();
        int clicks = DiscoBtnColorController.instance!.clickCount;
        if (clicks <= 20)
        {
            audioSourceMusic.Pitch += clicks * 0.01f;
            danceSpeed += clicks * 0.1f * danceSpeedX;
        }
        danceSpeed = Math.Clamp(danceSpeed, 1, 4);
        Animator.Speed = danceSpeed;
    }

    public void ShowDiscoBall(GameObject discoBall, bool show)
    {
        discoBall.MoveTo(Axis.Y, show ? BallDown : Up, Slide, space: Space.Local);
        if (discoBall == discoBalls[0]) reflections.FadeTo(show ? 1 : 0, Slide);
    }

    public void ShowLight(GameObject light, bool show) => light.MoveTo(Axis.Y, show ? LightDown : Up, Slide, space: Space.Local);

    public void ShowStrobo(GameObject stroboLight, bool show) =>
        stroboLight.MoveTo(Axis.X, show ? StroboIn : StroboOut, Slide, space: Space.Local);

    protected override void Awake()
    {
        if (instance == null) instance = this;
    }

    protected override void Start() => PaintFloor(green: false);

    void DoTrick(string trigger)
    {
        Animator.Trigger(trigger);
        isJumping = true;
    }

    void ShowMouth(string trigger, bool playAudio)
    {
        Animator.Trigger(trigger);
        if (playAudio && !Self.IsTalking && !igloo.jockey.IsTalking) Self.Say(Chance.Pick(audioRavav));
    }

    void PaintFloor(bool green)
    {
        isGreen = green;
        floor.Need<SpriteRenderer>().Color = green ? colorB : colorA;
        floor2.Need<SpriteRenderer>().Color = green ? colorA : colorB;
    }

    IEnumerator<Wait> PlayParticleAudio()
    {
        yield return Wait.RealSeconds(LaughAfter);
        audioSourceParticles.PlayOneShot(audioParticles);
    }

    IEnumerator<Wait> PlayHehe()
    {
        yield return Wait.Seconds(LaughAfter);
        MouthHappy(false);
        Self.Say(audioRavavHehe);
    }
}
