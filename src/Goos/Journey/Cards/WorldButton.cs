namespace Pao.Goos.Journey;

/// <summary>A world's card on the line.</summary>
public sealed class WorldButton : LevelButton
{
    const float openingAnimationDelay = 0.8f;
    const float LineTime = 0.7f, FadeTime = 1;

    public GooWorld world = null!;
    public GameObject picture = null!, veil = null!, allCollected = null!;

    /// <summary>Null where the world has a map of its own.</summary>
    public WorldActivationScript? panel;

    public override bool levelActive => DataStorage.DevMode || world.Levels.Any(level =>
        Level.Exists(level.Scene) && (level.Scene == LevelConfigScript.FirstLevel || DataStorage.IsLevelUnlocked(level.Scene)));

    public override bool IsPassed => DataStorage.DevMode || DataStorage.IsLevelPassed(world.LastLevel);

    protected override string Key => world.State.ToString();

    public override IEnumerator<Wait> Enter() => panel is null ? LevelLoadAnimation.LoadLevelDelayed(world.MapScene) : panel.Open();

    public override void SkipAnimation()
    {
        base.SkipAnimation();
        veil.IsActive = false;
    }

    protected override void Awake()
    {
        veil.IsActive = !levelActive || !DataStorage.IsUnlockAnimationShown(Key);
        allCollected.IsActive = CompletionChecker.IsComplete(world.State);
    }

    protected override void Refuse()
    {
        menu.sfxScript.PlayDeniedSound();
        veil.PunchScale(0.08f, 0.8f);
        this.PunchRotation(4, 0.8f);
    }

    /// <summary>The night lifts, the lights up to it go on, and it jumps for joy.</summary>
    protected override IEnumerator<Wait> WakeUp()
    {
        yield return Wait.Seconds(openingAnimationDelay);
        foreach (LevelNumbersLine line in levelNumbersLines.Where(line => line.to == this)) yield return Wait.For(line.AnimateLine());
        veil.FadeTo(0, FadeTime, Ease.InOutSine);
        yield return Wait.Seconds(LineTime);
        menu.sfxScript.PlayWorldOpenSound();
        this.PunchRotation(6, 1);
        menu.goo.PunchScale(0.2f, 1);
        yield return Wait.Seconds(FadeTime);
        veil.IsActive = false;
    }
}
