namespace Pao.Goos.Journey;

/// <summary>Begins at the world that was played last.</summary>
public sealed class WorldSelectScript : Component
{
    public required LevelSelectMenuScript menu;
    public required AnimateMapToCenter animateMapToCenter;
    public required PagesInView pages;
    public required GameKit kit;
    public required WorldSelectBubbleScript bubble;

    public required MapDoors doors;

    LevelButton? described, followed;

    WorldButton Middle => (WorldButton)menu.buttons[animateMapToCenter.currentCenter];

    /// <summary>The card in the middle, or once it lies open its next level.</summary>
    GameObject? Next => animateMapToCenter.mapOpen ? Middle.panel?.Next?.GameObject : Middle.levelActive ? Middle.picture : null;

    /// <summary>Whoever has played long knows all worlds but the furthest new one: only this is shown as it wakes.</summary>
    public void ShowNewest()
    {
        WorldButton[] awake = [.. menu.buttons.Where(button => button.levelActive).Cast<WorldButton>()];
        foreach (WorldButton known in awake[..^1]) known.SkipAnimation();
        awake[^1].ShowIfNew();
    }

    /// <summary>Whoever comes back from a level finds its world's card open, and what is awake there now.</summary>
    public void ShowLevelsAgain()
    {
        if (!WorldButton.IsAnyWaking && Middle.panel is not null && GooWorld.Of(LevelLoadAnimation.SceneBefore) == Middle.world)
            Middle.LoadLevel();
    }

    protected override void Awake() => DataStorage.CheckFollowerUnlocks();

    protected override void Start()
    {
        GooWorld? played = GooWorld.Of(DataStorage.GetLastLoadedLevel());
        LevelButton start = menu.buttons.Find(button => ((WorldButton)button).world == played) ?? menu.buttons[0];
        menu.Place(start);
        animateMapToCenter.SetCenter(start.GameObject);
        pages.ShowPages();
        kit.hand.Shows(() => WorldButton.IsAnyWaking || doors.IsLeaving || Next is not { } next ? null : new Hint(next));
    }

    protected override void LateUpdate()
    {
        pages.ShowPages();
        if (animateMapToCenter.mapOpen) return;
        if (followed != menu.selectedLevelButton) animateMapToCenter.Center(menu.selectedLevelButton.GameObject);
        followed = menu.selectedLevelButton;
        if (described == Middle) return;
        described = Middle;
        bubble.MoveBubble(described);
    }
}
