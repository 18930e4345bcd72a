namespace Pao.Games.ConnectTheDots;

/// <summary>One part of the night sky, seen from a hill that sleeps.</summary>
public sealed class ConnectTheDotsScene : GameScene
{
    const float Reach = 0.62f, LineWidth = 0.14f;

    static readonly Vector2 belowTheAnimals = new(1.6f, -4.15f);

    static readonly Color line = new(255, 241, 194), loose = new(246, 184, 75), ink = new(58, 42, 68);

    protected override string Drawing => "sky.svg";

    protected override void SetUp(SceneBuilder scene, Artwork sky, GameKit kit)
    {
        Constellation hidden = Constellations.All[GameFlow.Level % Constellations.All.Length];
        Character friend = Night.Begin(scene, sky);
        StarAnimal picture = AddPicture(scene, hidden, friend);

        GameObject stars = scene.Add("Dots");
        var game = stars.Add(new ConnectTheDotsController
        {
            kit = kit,
            picture = picture,
            numberSounds = new SimpleAudio(Enumerable.Range(1, hidden.Dots.Length).Select(n => scene.Sound($"number-{n}"))),
            introVoiceover = new SimpleAudio(scene.Sound(GameFlow.Level == 0 ? "join" : "what-is-it")),
            fanfare = new SimpleAudio(scene.Sound("harp")),
        });
        foreach ((int i, (float X, float Y) dot) in hidden.Dots.Index())
            AddStar(scene, sky, game, Screen.FromDrawing(dot.X, dot.Y), scene.Sound($"harp-{i + 1}"));
        sky.Piece("star").IsActive = false;

        AddZoom(sky, kit);
        kit.buttonsAt = belowTheAnimals;
        kit.OnSeen.Add(game, g => g.PlayIntro());
        kit.again.OnTap(game, g => g.RestartGame());
        kit.next.OnTap(game, g => g.GoOn());
    }

    static StarAnimal AddPicture(SceneBuilder scene, Constellation hidden, Character friend)
    {
        GameObject place = scene.Add("Picture");
        SoundShelf.Fill(scene, place);
        var thread = place.Add(new LineRenderer
        {
            Points = { Vector3.Zero, new Vector3(0, 50, 0) },
            Width = 0.2f,
            Color = line,
            Enabled = false,
        });
        Prop animal = Night.Draw(scene, hidden, place);
        return place.Add(new StarAnimal
        {
            animal = animal,
            thread = thread,
            friend = friend,
            itsName = scene.Sound(hidden.Name),
        });
    }

    static void AddStar(SceneBuilder scene, Artwork sky, ConnectTheDotsController game, Vector3 place, Clip note)
    {
        GameObject dot = scene.Add("Dot", game.GameObject), graphics = scene.Add(ConnectTheDotsController.Graphics, dot);
        dot.LocalPosition = place;
        graphics.Add(new SpriteRenderer { Sprite = sky.Piece("star").Need<SpriteRenderer>().Sprite, SortingOrder = 2 });

        Label number = scene.Number(dot, Vector3.Zero, 56);
        (number.GameObject.Name, number.Color, number.SortingOrder) = (ConnectTheDotsController.Number, ink, 3);

        dot.Add(new CircleCollider2D { Radius = Reach, IsTrigger = true });
        dot.Add(new LineRenderer
        {
            Width = LineWidth,
            UsesWorldSpace = true,
            HasRoundEnds = true,
            SortingOrder = 1,
        });
        var drawn = dot.Add(new DotDrawLine { lineActiveColor = loose, lineInactiveColor = line, connectDotSound = note });
        dot.OnPress(drawn, d => d.Twinkle()).OnTap(game, g => g.ShowStroke());
    }

    /// <summary>The buttons stay where they are on the screen, wherever the camera goes.</summary>
    void AddZoom(Artwork sky, GameKit kit)
    {
        GameObject nearer = sky.Piece("nearer"), farther = sky.Piece("farther");
        var camera = View.GameObject.Add(new CameraFollowClamp
        {
            plusButton = nearer,
            minusButton = farther,
            // Never so near that the next star is out of sight.
            highZoom = View.OrthographicSize,
            lowZoom169 = 4.2f,
            lowZoom43 = 4.4f,
            bounds = new Vector2(2.1f, 1.2f),
        });
        foreach (GameObject button in (GameObject[])[nearer, farther]) button.SetParent(kit.GameObject, keepWorldPlace: false);
        nearer.ShrinkOnPress().OnTap(camera, c => c.ZoomIn());
        farther.ShrinkOnPress().OnTap(camera, c => c.ZoomOut());
    }
}
