namespace Pao.Goos.Journey;

/// <summary>Begins at the world that was played last.</summary>
public sealed class WorldSelectScript : Component
{
    public LevelSelectMenuScript menu = null!;
    public AnimateMapToCenter animateMapToCenter = null!;
    public PagesInView pages = null!;
    public GameKit kit = null!;
    public WorldSelectBubbleScript bubble = null!;

    public MapDoors doors = null!;

    LevelButton? described, followed;

    WorldButton Middle => (WorldButton)menu.buttons[animateMapToCenter.currentCenter];

    /// <summary>The card in the middle, or once it lies open its next level.</summary>
    GameObject? Next => animateMapToCenter.mapOpen ? Middle.panel?.Next?.GameObject : Middle.levelActive ? Middle.picture : null;

    /// <summary>A tap on the goos themselves: on with the game, or into it.</summary>
    public void Play()
    {
        string last = DataStorage.GetLastLoadedLevel();
        doors.GoTo(last == "" ? LevelConfigScript.FirstLevel : last);
    }

    /// <summary>Whoever comes back from a level finds its world's card open, and what is awake there now.</summary>
    public void ShowLevelsAgain()
    {
        if (!LevelButton.IsAnyWaking && Middle.panel is not null && GooWorld.Of(LevelLoadAnimation.SceneBefore) == Middle.world)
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
        kit.hand.Shows(() => LevelButton.IsAnyWaking || doors.IsLeaving || Next is not { } next ? null : new Hint(next));
    }

    protected override void LateUpdate()
    {
        if (animateMapToCenter.mapOpen) return;
        pages.ShowPages();
        if (followed != menu.selectedLevelButton) animateMapToCenter.Center(menu.selectedLevelButton.GameObject);
        followed = menu.selectedLevelButton;
        if (described == Middle) return;
        described = Middle;
        bubble.MoveBubble(described);
    }
}
