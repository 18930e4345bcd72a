namespace Pao.Goos;

/// <summary>Which eyes a goo makes: it blinks, gets bored, smiles when it is taken, and is frightened of webs.</summary>
[Requires(typeof(AnimationPlayer))]
public sealed class EmotionController : Component
{
    const float Patience = 3, NearWeb = 2;

    /// <summary>In so many hops it calls the others into the bath.</summary>
    const int CallsOutOnce = 5;

    public required GameObject defaultEyes, happyEyes, blinkEyes, spiderEyes, boredEyes, fireEyes;

    GameObject currentlyActive = null!;
    Routine? fright, goalJump;
    double lastEvent;
    bool horrorOverride;

    AnimationPlayer Player => field ??= Need<AnimationPlayer>();
    GooScript Goo => field ??= Need<GooScript>();
    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public bool IsFrightened => spiderEyes.IsActive;

    public bool IsBored => currentlyActive == boredEyes;

    /// <summary>It is in the bath, or has won.</summary>
    public bool IsJumping => goalJump is { IsDone: false };

    /// <summary>Something worth looking at: whoever was bored is so no longer.</summary>
    public void Notice()
    {
        lastEvent = Time.Now;
        if (!IsBored) return;
        currentlyActive = defaultEyes;
        if (!IsFrightened) Show(defaultEyes);
    }

    public void PlayAnimation(string feeling)
    {
        if (horrorOverride && feeling != "happy_jump") return;
        lastEvent = Time.Now;
        switch (feeling)
        {
            case "spider":
                if (GameObject.Name == GooKind.Sturdy) Body.AddForce(Random2D() * 600);
                Player.Play("spider");
                StartRoutine(Fear());
                break;
            case "selection": StartRoutine(Smile()); break;
            case "happy_jump":
                goalJump?.Stop();
                goalJump = StartRoutine(JumpForJoy());
                break;
            case "fire": Stay(fireEyes); break;
            case "steam" when GameObject.Name == GooKind.Sticky: Stay(blinkEyes); break;
        }
    }

    /// <summary>What loops ends with its round.</summary>
    public void StopAnimation() => Player.EndAfterRound();

    public void StopGoalJump() => goalJump?.Stop();

    /// <summary>It can't take its eyes off the web until it is away from it.</summary>
    public void ReactToWeb(GameObject web)
    {
        PlayAnimation("spider");
        fright?.Stop();
        fright = StartRoutine(WatchWeb(web));
    }

    protected override void Awake() => (currentlyActive, lastEvent) = (defaultEyes, Time.Now);

    protected override void Update()
    {
        if (!animate || Time.Scale < 0.001f || horrorOverride) return;
        if (Goo.isIdle && !IsFrightened && !Player.IsPlaying && Time.Now - lastEvent > Patience && !IsJumping) GetBored();
        if (Chance.Float() > 0.998f) StartRoutine(Blink());
    }

    void GetBored()
    {
        Stay(boredEyes);
        lastEvent = Time.Now;
        Player.Queue("idle_eyes");
        Player.Queue("idle");
    }

    void Stay(GameObject eyes)
    {
        currentlyActive = eyes;
        Show(eyes);
    }

    void Show(GameObject? eyes)
    {
        foreach (GameObject? set in (ReadOnlySpan<GameObject?>)[defaultEyes, happyEyes, blinkEyes, spiderEyes, boredEyes, fireEyes])
            if (set is not null) set.IsActive = set == eyes;
    }

    IEnumerator<Wait> Blink()
    {
        if (IsFrightened) yield break;
        Show(blinkEyes);
        yield return Wait.Seconds(0.1f);
        if (!IsFrightened) Show(currentlyActive);
    }

    IEnumerator<Wait> Smile()
    {
        if (IsFrightened) yield break;
        Player.Play("selection");
        Stay(blinkEyes);
        yield return Wait.Seconds(0.1f);
        currentlyActive = happyEyes;
        if (!IsFrightened) Show(happyEyes);
    }

    IEnumerator<Wait> Fear()
    {
        Show(spiderEyes);
        yield return Wait.Seconds(1);
        Show(currentlyActive);
    }

    IEnumerator<Wait> JumpForJoy()
    {
        while (true)
        {
            while (horrorOverride) yield return Wait.Frame; // it cheers once it has got over its fright
            if (!IsFrightened) Stay(happyEyes);
            Player.Play(Chance.OneIn(CallsOutOnce) ? "happy_call" : "happy_jump", fade: 0.1f);
            yield return Wait.Seconds(Chance.Float(goalJumpMinFrequency, goalJumpMaxFrequency));
        }
    }

    IEnumerator<Wait> WatchWeb(GameObject web)
    {
        horrorOverride = true;
        do
        {
            Show(spiderEyes);
            yield return Wait.Seconds(1);
        }
        while (web != null && web.IsActiveInHierarchy && web.Get<WebScript>() is not { IsTorn: true }
            && Vector2.Distance(web.Position.ToVector2(), Position.ToVector2()) <= NearWeb);
        horrorOverride = false;
        Show(currentlyActive);
        PlayAnimation("selection");
    }

    static Vector2 Random2D()
    {
        (float sin, float cos) = MathF.SinCos(Chance.Float(0, MathF.Tau));
        return new(cos, sin);
    }

    // No scene sets these.
    public bool animate = true;

    /// <summary>Seconds between two hops for joy.</summary>
    public float goalJumpMinFrequency = 0.9f, goalJumpMaxFrequency = 2.2f;
}
