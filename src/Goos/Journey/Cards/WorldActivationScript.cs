namespace Pao.Goos.Journey;

/// <summary>A world's picture, which unfolds into the way through its levels.</summary>
[Requires(typeof(AnimateToCenter))]
public sealed class WorldActivationScript : Component
{
    const float FadeTime = 0.3f;

    public required AnimateMapToCenter animateMapToCenter;
    public required LevelSelectMenuScript menu;
    public required MenuSfxScript sfxScript;

    /// <summary>Holds all stones.</summary>
    public required GameObject way;

    /// <summary>Folds it up again.</summary>
    public required GameObject levelCloseButton;

    /// <summary>The strongest leads them. All worlds share them: they walk where somebody looks.</summary>
    public required WalkingGoo[] goos;

    /// <summary>In the order of the way.</summary>
    public List<LoadLevel> levelButtons = [];

    bool isLoading;

    /// <summary>Where the goos stand.</summary>
    public LoadLevel currentLevel { get; private set; } = null!;

    public bool IsOpen { get; private set; }

    /// <summary>The one to play now; null while there is nothing to choose.</summary>
    public LoadLevel? Next => !way.IsActive || isLoading ? null
        : levelButtons.Find(button => button.stone.IsUnlocked && !button.stone.IsPassed);

    public IEnumerator<Wait> Open()
    {
        IsOpen = true;
        animateMapToCenter.MapOpen(menu.selectedLevelButton.GameObject);
        sfxScript.PlayEnterWorldSound();
        yield return Wait.For(Need<AnimateToCenter>().StartMovement());
        levelCloseButton.IsActive = way.IsActive = true;
        levelCloseButton.SiblingIndex = int.MaxValue; // Before the picture.
        Answer(levelCloseButton, w => w.Close());
        foreach (WalkingGoo goo in goos) Answer(goo.Figure, w => w.currentLevel.Load());
        foreach (LoadLevel button in levelButtons)
        {
            button.Refresh();
            button.ScaleFrom(0, 0.4f, Ease.OutBack);
        }
        UpdateMap();
        UnlockFollowingLevels();
    }

    public void Close()
    {
        if (!IsOpen || isLoading) return;
        IsOpen = levelCloseButton.IsActive = way.IsActive = false;
        sfxScript.PlayBackSound();
        FadeOutGoos();
        Need<AnimateToCenter>().StartBackwards();
        animateMapToCenter.MapClosed();
        menu.Return();
    }

    /// <returns>False when they are already on their way.</returns>
    public bool Choose()
    {
        if (!IsOpen || isLoading) return false;
        isLoading = true;
        levelCloseButton.IsActive = false;
        sfxScript.PlayLevelSelectSound();
        return true;
    }

    /// <summary>One step along the way.</summary>
    public LoadLevel GetNextTowardsTarget(LoadLevel current, LoadLevel target) =>
        levelButtons[levelButtons.IndexOf(current) + Math.Sign(levelButtons.IndexOf(target) - levelButtons.IndexOf(current))];

    public int DistanceBetween(LoadLevel level1, LoadLevel level2) =>
        Math.Abs(levelButtons.IndexOf(level1) - levelButtons.IndexOf(level2));

    void UnlockFollowingLevels()
    {
        string passed = DataStorage.GetLastLevelPassedButNotOnMap();
        if (levelButtons.Find(button => button.stone.levelName == passed) is { followingLevels.Count: > 0 } button) button.OpenFollowers();
    }

    /// <summary>What all worlds share belongs to the open one.</summary>
    void Answer(GameObject shared, Action<WorldActivationScript> answer)
    {
        shared.GetOrAdd<TouchEvents>().OnTap.Clear();
        shared.OnTap(this, answer);
    }

    /// <summary>The goos stand where this world was played last, or at its beginning.</summary>
    void UpdateMap()
    {
        string last = DataStorage.GetLastLoadedLevel();
        currentLevel = levelButtons.Find(button => button.stone.levelName == last) ?? levelButtons[0];
        foreach (WalkingGoo goo in goos)
        {
            goo.Figure.SetParent(way, keepWorldPlace: false);
            (goo.Figure.IsActive, goo.Figure.LocalPosition) = (true, currentLevel.LocalPosition + goo.Offset);
            goo.Figure.Need<SpriteRenderer>().Color = Color.White with { A = 0 };
        }
        FadeInGoos();
    }

    void FadeInGoos()
    {
        foreach (WalkingGoo goo in goos) goo.Figure.FadeTo(1, FadeTime);
    }

    /// <summary>The way has gone already: they vanish while the picture folds up.</summary>
    void FadeOutGoos()
    {
        foreach (WalkingGoo goo in goos)
        {
            goo.Figure.SetParent(GameObject);
            goo.Figure.FadeTo(0, FadeTime);
        }
        CallLater(nameof(HideGoos), FadeTime);
    }

    void HideGoos()
    {
        foreach (WalkingGoo goo in goos) goo.Figure.IsActive = false;
    }
}
