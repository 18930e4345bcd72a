namespace Pao.Shell.Menu;

/// <summary>
/// All games on a train. A game comes along as soon as a drawing "menu.svg" lies beside its first scene: 290 x 270, on a wagon's side.
/// Without any game there is no train.
/// </summary>
public static class GameMenu
{
    const string Picture = "menu.svg";
    const float TapDelay = 0.25f;

    /// <summary>From one wagon to the next.</summary>
    const int Place = 430;

    static readonly Color[] paints =
        [new(246, 184, 75), new(78, 156, 148), new(222, 91, 71), new(174, 148, 194), new(125, 170, 87), new(238, 157, 152),
            new(106, 166, 196)];

    static string Drawing => AppFiles.PathOf("Shell", "Menu", "game-menu.svg");

    /// <returns>What it stands on, train and button.</returns>
    public static Canvas? Build(SceneBuilder scene)
    {
        Scene[] games = [.. World.Scenes.List.Paths.Select(World.Scenes.List.Make)
            .Where(game => File.Exists(Path.Combine(game.Folder, Picture))).DistinctBy(game => game.Folder)];
        if (games.Length == 0) return null;

        Canvas canvas = scene.Add("Game menu").Add<Canvas>(c => c.Kind = CanvasKind.Screen);
        GameObject panel = scene.Add("panel", canvas.GameObject);
        panel.Add<RectTransform>().Size = Screen.Size;
        GameObject beside = scene.Add("beside", panel);
        beside.Add<TouchPane>().Rect.Size = Screen.Size;
        Artwork land = scene.DrawOnCanvas(AppFiles.PathOf("Shell", "Menu", "land.svg"), panel);
        land.Piece("country").Need<Image>().IsTouchTarget = false;
        (MinigameMenu train, ScrollView window) = AddTrain(scene, panel, games);
        Scrollbar bar = window.HorizontalBar = AddBar(scene, panel);
        bar.GameObject.IsActive = (games.Length + 1) * Place > Screen.Width;
        GameObject brake = scene.Add("brake", panel);
        MinigamePanelToggle toggle = AddToggle(scene, canvas.GameObject, panel, bar, brake);
        brake.Add(new Brake { toggle = toggle });
        // A thumb pushes the train from there, too.
        beside.OnTap(toggle, t => t.ToggleCreditScreen()).OnDragStart(window, (w, gesture) => gesture.Take(w.GameObject));
        return canvas;
    }

    static (MinigameMenu, ScrollView) AddTrain(SceneBuilder scene, GameObject panel, Scene[] games)
    {
        GameObject window = scene.Add("window", panel);
        window.Add<RectTransform>().Size = new Vector2(Screen.Width, 640);
        GameObject row = scene.Add("train", window);
        var ground = scene.Add("ground", row).Add<TouchPane>().Rect;
        ground.Size = new Vector2(0, 640);
        // The row comes out one place longer than its games: that is the engine's.
        int padding = Place / games.Length;
        var train = row.Add(new MinigameMenu
        {
            padding = padding,
            buttonWidth = (Place - padding) / 2,
            yOffset = -30,
            bgTouchArea = ground,
            minigames = [.. games.Select((game, i) => MakeWagon(scene, panel, game, paints[i % paints.Length]))],
        });
        // All stands where the engine stands, however long the train is.
        row.Rect!.Pivot = new Vector2(0.5f / (games.Length + 1), 0.5f);
        Image locomotive = Show(scene, "engine", row);
        locomotive.IsTouchTarget = true;
        locomotive.GameObject.AddSound(Sound("toot"));
        var toy = locomotive.GameObject.Add<Locomotive>();
        // Nothing in its country closes the menu: that is for the button, and for whoever taps beside it.
        foreach (GameObject part in (GameObject[])[locomotive.GameObject, window]) part.OnTap(toy, t => t.Toot());
        RectTransform engine = locomotive.Rect;
        engine.AnchorMin = engine.AnchorMax = ground.AnchorMin = ground.AnchorMax = ground.Pivot = row.Rect.Pivot;
        engine.AnchoredPosition = new Vector2(0, train.yOffset);
        return (train, window.Add(new ScrollView { Content = row.Rect, Vertical = false }));
    }

    static GameObject MakeWagon(SceneBuilder scene, GameObject panel, Scene game, Color paint)
    {
        GameObject wagon = scene.Add(game.Name, panel);
        wagon.IsActive = false;
        wagon.Add<RectTransform>().Size = new Vector2(Place, 400);
        wagon.Add<TouchPane>();
        Show(scene, "wagon", wagon).Color = paint;
        Show(scene, "wagon-parts", wagon);
        Sprite picture = scene.Sprite(Path.Combine(game.Folder, Picture), Pao.Engine.Drawing.Background);
        Image side = scene.Add("picture", wagon).Add(new Image { Sprite = picture, PreserveAspect = true });
        (side.Rect.Size, side.Rect.AnchoredPosition) = (new Vector2(290, 266), new Vector2(-1, 15));

        var bell = wagon.AddSound(Sound("all-aboard"));
        var opener = wagon.Add(new UIOpenScene { _sceneReference = new SceneReference(game.Path), buttonSound = bell });
        SceneEvent click = wagon.Add<Button>().OnClick;
        click.Add(wagon.Add<ReturnTicket>(), t => t.Stamp());
        click.Add(opener, (o, delay) => o.LoadScene(delay), TapDelay);
        return wagon;
    }

    static Scrollbar AddBar(SceneBuilder scene, GameObject panel)
    {
        Image line = Show(scene, "bar", panel), grip = Show(scene, "bar-grip", line.GameObject);
        (line.Rect.AnchoredPosition, line.Rect.Size) = (new Vector2(0, -268), new Vector2(1100, 52));
        line.Borders = grip.Borders = new Edges(30, 30, 0, 0);
        grip.Rect.SizeDelta = new Vector2(-12, 40);
        return line.GameObject.Add(new Scrollbar { Handle = grip.Rect });
    }

    static MinigamePanelToggle AddToggle(SceneBuilder scene, GameObject canvas, GameObject panel, Scrollbar bar, GameObject brake)
    {
        GameObject button = scene.Add("toggle", canvas);
        button.Add<RectTransform>().Pin(0, 1, new Vector2(26, -22)).Size = new Vector2(160);
        Image rim = Show(scene, "rim", button);
        GameObject train = Show(scene, "train", button).GameObject, cross = Show(scene, "cross", button).GameObject;
        foreach (GameObject part in (GameObject[])[rim.GameObject, train, cross]) part.LocalScale = new Vector3(0.77f);
        var toggle = button.Add(new MinigamePanelToggle
        {
            infoPanel = panel,
            infoIcon = train,
            closeIcon = cross,
            scrollBar = bar,
            animStopBtn = brake,
            audioOpen = Sound("train-comes"),
            audioClose = Sound("train-leaves"),
        });
        rim.GameObject.OnTap(toggle, t => t.ToggleCreditScreen());
        return toggle;
    }

    static Image Show(SceneBuilder scene, string piece, GameObject parent)
    {
        Sprite sprite = scene.Sprite(Drawing, piece);
        Image image = scene.Add(piece, parent).Add(new Image { Sprite = sprite });
        image.IsTouchTarget = piece == "rim" || piece.StartsWith("bar", StringComparison.Ordinal);
        image.Rect.Pivot = sprite.Pivot;
        image.SetNativeSize();
        image.Rect.AnchoredPosition = Vector2.Zero;
        return image;
    }

    static Clip Sound(string name) => Clip.Load(AppFiles.PathOf("Shell", "Menu", "sounds", name + ".ogg"));
}
