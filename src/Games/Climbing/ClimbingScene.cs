namespace Pao.Games.Climbing;

/// <summary>Pytt, the smallest, has the longest arms. Up in the great tree lies an egg with a woolly hat.</summary>
public sealed class ClimbingScene : GameScene
{
    const float DownFromTop = 2, ToTop = 1.2f, DownAgain = 2.6f;

    /// <summary>The first tree has a bend, and a few more holds than a small child needs.</summary>
    const int FirstHeight = 6;

    static readonly Color ink = new(58, 42, 68), butter = new(255, 224, 143);

    static readonly Color[] sky =
        [new(166, 211, 220), new(253, 234, 205), new(250, 222, 196), new(250, 208, 192), new(174, 148, 194), new(117, 96, 154),
            new(44, 72, 112), new(44, 72, 112)];

    readonly GameEvent introStart = new() { Name = "IntroStartEvent" }, introEnd = new() { Name = "IntroTweenEndEvent" };
    readonly GameEvent start = new() { Name = "GameStartEvent" }, end = new() { Name = "EndEvent" };

    protected override string Drawing => "climbing.svg";

    protected override void SetUp(SceneBuilder scene, Artwork ground, GameKit kit)
    {
        Artwork parts = scene.Draw("tree.svg");
        foreach (GameObject part in parts.GameObject.Children) part.IsActive = false;
        Meadow.Furnish(scene, ground);

        GameObject top = Top.Build(scene, parts, ground.GameObject);
        StretchyTreeGenerator tree = Trunk.Build(scene, parts, top);
        StretchyCharacterController pytt = Climber.Build(scene, parts);
        StretchyGameController game = AddGame(scene, parts, kit, pytt);
        StretchyEndController ending = Top.AddEnding(scene, parts, top, kit);
        StretchyCameraController camera = AddCamera(pytt, top);
        Distance.Build(scene, ground.GameObject, top);

        GameObject leaves = parts.Piece("leaves").PutAt(Neighbours.Leaves);
        leaves.AddOnTap(new Springy { sound = scene.Sound("creak-1") }, s => s.Bounce());
        var neighbours = scene.Add("Neighbours", ground.GameObject).Add(new Neighbours
        {
            tree = tree,
            climber = pytt,
            leaves = leaves,
        }, n => n.MoveInto(parts));
        var sprouting = scene.Add(Sprouting.Leaves(Trunk.Picture(parts, "leaf"))).GameObject.Add(new Sprouting
        {
            tree = tree,
            neighbours = neighbours,
            game = game,
            rustle = scene.Sound("grows"),
        });
        tree.OnGrown.Add(neighbours, n => n.MoveIn());
        tree.OnGrown.Add(sprouting, s => s.Sprout());
        var hold = scene.Add(new NextHold { climber = pytt });
        kit.hand.Shows(hold.Find);

        Lookout lookout = Climber.LookoutOf(pytt);
        ConnectStart(scene, kit, camera, pytt, lookout);
        ConnectEnding(scene, kit, game, camera, ending, lookout);
    }

    /// <summary>The goal is shown first, and then who shall get there.</summary>
    void ConnectStart(SceneBuilder scene, GameKit kit, StretchyCameraController camera, StretchyCharacterController pytt, Lookout lookout)
    {
        Listen(scene, introStart).Add(camera, c => c.Position = c.Target!.Position with { Z = c.Position.Z });
        kit.OnSeen.Add(camera, (c, p) => c.SetTarget(p), lookout.GameObject);
        kit.OnSeen.Add(camera, c => c.TweenToTarget(DownFromTop));
        SceneEvent atPytt = Listen(scene, introEnd);
        atPytt.Add(pytt, p => p.InitCharController());
        atPytt.Add(camera, c => c.Follow = true);
        AudioSource wish = scene.Add("Pytt's wish").AddSound(scene.Sound("climb-up"));
        pytt.GameObject.FindAnywhere("lips")!.Add(new Lips { climber = pytt, voice = wish });
        atPytt.Add(wish, s => s.Play());
        Listen(scene, start).Add(camera, c => c.Follow = true);
    }

    void ConnectEnding(
        SceneBuilder scene, GameKit kit, StretchyGameController game, StretchyCameraController camera, StretchyEndController ending,
        Lookout lookout)
    {
        SceneEvent atTop = Listen(scene, end);
        atTop.Add(camera, (c, t) => c.SetTarget(t), camera.Target!);
        atTop.Add(camera, c => c.TweenToTarget(ToTop));
        atTop.Add(game, g => g.Player.IsActive = false);
        atTop.Add(ending, e => e.endBall.IsActive = false);
        atTop.Add(ending, e => e.endNupsa.IsActive = true);
        atTop.Add(ending, e => e.EndSequence());

        kit.again.OnTap(ending, e => e.CleanEndArea());
        kit.again.OnTap(game, g => g.PlayAgain());
        // It stayed at the top while nobody was there to follow.
        kit.again.OnTap(lookout, l => l.Look());
        kit.again.OnTap(camera, (c, p) => c.SetTarget(p), lookout.GameObject);
        kit.again.OnTap(camera, c => c.TweenToTarget(DownAgain));
    }

    StretchyGameController AddGame(SceneBuilder scene, Artwork parts, GameKit kit, StretchyCharacterController pytt)
    {
        GameObject row = scene.Add("apples", kit.GameObject);
        row.Add<Canvas>();
        row.LocalPosition = new Vector3(7.1f, 4.4f, 0);
        Image apple = scene.Add("apple", row).Add(new Image { Sprite = Trunk.Picture(parts, "apple") });
        apple.SetNativeSize();
        row.AddOnTap(new Springy { sound = scene.Sound("crunch-1") }, s => s.Bounce());
        Label shadow = AddNumber(ink, new Vector3(126, -6, 0)), number = AddNumber(butter, new Vector3(120, 0, 0));

        AddAgainButton(scene, parts, kit);
        return scene.Add(new StretchyGameController
        {
            IntroStartEvent = introStart,
            GameStartEvent = start,
            EndEvent = end,
            Player = pytt.GameObject.Parent!,
            scoreTxt = number,
            shadowTxt = shadow,
            proceduralMode = true,
            startHeight = FirstHeight,
        });

        Label AddNumber(Color color, Vector3 place)
        {
            Label label = scene.Add("number", row).Add(new Label { FontSize = 110, Color = color });
            label.Rect.Size = new Vector2(190, 150);
            label.LocalPosition = place;
            return label;
        }
    }

    static void AddAgainButton(SceneBuilder scene, Artwork parts, GameKit kit)
    {
        var pressed = scene.Add("pressed", kit.again).Add(new SpriteRenderer { Sprite = Trunk.Picture(parts, "again-pressed") });
        var look = kit.again.Add(new StretchyRavavAgainButton { btnAgain = kit.again.Need<SpriteRenderer>(), btnAgainClicked = pressed });
        kit.again.OnPress(look, l => l.Custom_TouchStart()).OnRelease(look, l => l.Custom_TouchUp());
    }

    StretchyCameraController AddCamera(StretchyCharacterController pytt, GameObject top) =>
        View.GameObject.Add(new StretchyCameraController
        {
            IntroTweenEndEvent = introEnd,
            StartGameEvent = start,
            Target = top.Find("lookout"),
            SmoothTime = 0.12f,
            skyGrad = sky,
            spaceHeight = 60,
        });

    static SceneEvent Listen(SceneBuilder scene, GameEvent to) =>
        scene.Add($"when {to.Name}").Add(new GameEventListener { Event = to }).Response;
}
