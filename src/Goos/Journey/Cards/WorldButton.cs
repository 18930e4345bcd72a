namespace Pao.Goos.Journey;

/// <summary>A world's card on the line.</summary>
public sealed class WorldButton : LevelButton
{
    const float openingAnimationDelay = 0.8f;
    const float LineTime = 0.7f, FadeTime = 1;

    /// <summary>Those that wake just now. Nobody travels meanwhile, or a child would miss it.</summary>
    static readonly HashSet<WorldButton> runningAnimations = [];

    public required GooWorld world;
    public required GameObject picture, veil, allCollected;

    /// <summary>Null where the world has a map of its own.</summary>
    public WorldActivationScript? panel;

    /// <summary>It can be gone to for the first time.</summary>
    public SceneEvent OnLevelUnlocked { get; } = new();

    public static bool IsAnyWaking => runningAnimations.Count > 0;

    public override bool levelActive => DataStorage.DevMode || world.Levels.Any(level =>
        Level.Exists(level.Scene) && (level.Scene == LevelConfigScript.FirstLevel || DataStorage.IsLevelUnlocked(level.Scene)));

    public override bool IsPassed => DataStorage.DevMode || DataStorage.IsLevelPassed(world.LastLevel);

    /// <summary>The name under which is kept that everybody saw it wake.</summary>
    string Key => world.State.ToString();

    public override void LoadLevel()
    {
        if (IsAnyWaking) Log.Info("Level unlock animation running");
        else base.LoadLevel();
    }

    public override IEnumerator<Wait> Enter() => panel is null ? LevelLoadAnimation.LoadLevelDelayed(world.MapScene) : panel.Open();

    /// <summary>Shows how it wakes, once and for all.</summary>
    public void ShowIfNew()
    {
        if (DataStorage.IsUnlockAnimationShown(Key)) return;
        DataStorage.SetUnlockAnimationShown(Key);
        StartRoutine(ShowUnlockAnimation());
    }

    /// <summary>It has been awake for long.</summary>
    public void SkipAnimation()
    {
        DataStorage.SetUnlockAnimationShown(Key);
        veil.IsActive = false;
    }

    protected override void Awake()
    {
        veil.IsActive = !levelActive || !DataStorage.IsUnlockAnimationShown(Key);
        allCollected.IsActive = CompletionChecker.IsComplete(world.State);
    }

    /// <summary>Whoever leaves in the middle must not keep all others from travelling.</summary>
    protected override void OnDisable() => runningAnimations.Remove(this);

    protected override void Refuse()
    {
        menu.sfxScript.PlayDeniedSound();
        veil.PunchScale(0.08f, 0.8f);
        this.PunchRotation(4, 0.8f);
    }

    /// <summary>The night lifts, the lights up to it go on, and it jumps for joy.</summary>
    IEnumerator<Wait> ShowUnlockAnimation()
    {
        runningAnimations.Add(this);
        OnLevelUnlocked.Invoke();
        yield return Wait.Seconds(openingAnimationDelay);
        foreach (LevelNumbersLine line in levelNumbersLines.Where(line => line.to == this)) yield return Wait.For(line.AnimateLine());
        veil.FadeTo(0, FadeTime, Ease.InOutSine);
        yield return Wait.Seconds(LineTime);
        menu.sfxScript.PlayWorldOpenSound();
        this.PunchRotation(6, 1);
        menu.goo.PunchScale(0.2f, 1);
        yield return Wait.Seconds(FadeTime);
        veil.IsActive = false;
        runningAnimations.Remove(this);
    }
}
