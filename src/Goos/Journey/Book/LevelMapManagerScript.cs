namespace Pao.Goos.Journey;

/// <summary>The road through all worlds, and the pram that rolls along it to the level that a child has chosen.</summary>
public sealed class LevelMapManagerScript : Component
{
    const float WalkTime = 2.4f, WaitTime = 1.5f;

    public const float PramSize = 0.62f;

    /// <summary>Where the pram stands, so that one sees the stone and can tap it.</summary>
    static readonly Vector3 beside = new(-1.38f, 0.2f, 0);

    public required GameKit kit;
    public required MenuSfxScript sfxScript;
    public required MapScroller scroller;
    public required GameObject playerIndicator;

    /// <summary>In the order of the road.</summary>
    public List<LevelMapButtonScript> buttons = [];

    /// <summary>The pram stands there.</summary>
    LevelMapButtonScript lastLoadedLevel = null!;

    bool levelChosen;

    /// <summary>The one to play next.</summary>
    public LevelStone? Next => MapHints.Next(buttons.Select(button => button.stone), lastLoadedLevel.stone);

    public void LevelChosen(LevelMapButtonScript target)
    {
        if (levelChosen) return;
        levelChosen = true;
        sfxScript.PlayLevelSelectSound();
        StartRoutine(target == lastLoadedLevel ? StartWait(target)
            : RouteFinder.Find(lastLoadedLevel, target) is { } route ? MoveIndicatorAlongPath(route) : MoveIndicatorLinearly(target));
    }

    /// <summary>Whoever taps the pram wants to go in where it stands.</summary>
    public void Honk()
    {
        sfxScript.PlaySound("honk");
        playerIndicator.PunchRotation(10, 0.7f);
        LevelChosen(lastLoadedLevel);
    }

    protected override void Start()
    {
        DataStorage.CheckFollowerUnlocks();
        string lastPassedLevel = DataStorage.GetLastLevelPassedButNotOnMap();
        foreach (LevelMapButtonScript button in buttons)
            if (button.levelName != lastPassedLevel)
                button.ShowFollowers();
        if (Button(lastPassedLevel) is { followingLevels.Count: > 0 } passed) StartRoutine(passed.OpenFollowers());
        SetPlayerIndicator();
        kit.hand.Shows(() => !levelChosen && Next is { } next ? MapHints.To(next) : null);
    }

    LevelMapButtonScript? Button(string level) => buttons.Find(b => b.levelName == level);

    void SetPlayerIndicator()
    {
        lastLoadedLevel = Button(DataStorage.GetLastLoadedLevel()) ?? buttons[0];
        playerIndicator.LocalPosition = lastLoadedLevel.LocalPosition + beside;
        scroller.ReturnTo(lastLoadedLevel.LocalPosition.X);
    }

    IEnumerator<Wait> StartWait(LevelMapButtonScript target)
    {
        yield return Wait.Seconds(WaitTime);
        yield return Wait.For(StartRoutine(LevelLoadAnimation.LoadLevelDelayed(target.levelName)));
    }

    IEnumerator<Wait> MoveIndicatorLinearly(LevelMapButtonScript target)
    {
        Log.Info("path not found, use linear");
        return MoveIndicatorAlongPath([lastLoadedLevel, target]);
    }

    IEnumerator<Wait> MoveIndicatorAlongPath(List<LevelMapButtonScript> route)
    {
        Vector3[] way = [.. route.Select(button => button.Position + beside)];
        // Whoever has leafed to another world stays there and sees it come in from the edge: all worlds between would only whirl past.
        scroller.Follow(MapHints.IsInSight(way[0]) ? playerIndicator : route[^1].GameObject);
        while (way.Length > 2 && !way.Take(2).Any(MapHints.IsInSight)) way = way[1..];
        playerIndicator.Position = way[0];
        playerIndicator.LocalScale = new Vector3(Math.Sign(way[^1].X - way[0].X) < 0 ? -1 : 1, 1, 1) * PramSize;
        playerIndicator.Need<AnimationPlayer>().Play(Pram.Roll.Name);
        yield return Wait.For(playerIndicator.MoveAlong(way, WalkTime, Ease.InOutSine));
        yield return Wait.For(StartRoutine(LevelLoadAnimation.LoadLevelDelayed(route[^1].levelName)));
    }
}
