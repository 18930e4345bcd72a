namespace Pao.Games.HandPrints;

/// <summary>The mice have a cave, and they have painted it since there are mice. Now it is the child's turn.</summary>
public sealed class HandPrintsScene : GameScene
{
    /// <summary>What stands in front of the wall, and of the hands on it.</summary>
    static readonly string[] front = ["rim", "ground", "torch"];

    /// <summary>The first is chosen at the beginning: it stands out from the wall.</summary>
    static readonly (string Name, Color Color)[] bowls =
        [("blue", new(65, 112, 155)), ("yellow", new(246, 184, 75)), ("pink", new(238, 157, 152)), ("green", new(125, 170, 87)),
            ("white", new(255, 247, 230))];

    static readonly Animation burn = new Animation("burn")
        .Scale("flame", Axis.Y, (0, 1), (0.17f, 1.07f), (0.31f, 0.96f), (0.5f, 1.05f), (0.72f, 0.98f), (0.9f, 1))
        .Rotate("flame", (0, 0), (0.25f, 3), (0.6f, -3), (0.9f, 0)).Loop();

    static readonly Animation trumpet = new Animation("trumpet")
        .Sound(0, "mammoth")
        .Rotate("mammoth-trunk", (0, 0), (0.3f, 120, Ease.OutBack), (1, 112), (1.2f, 124), (1.7f, 0))
        .Rotate("", (0, 0), (0.3f, 7), (1.2f, 7), (1.6f, 0)).Squash("", 1.6f, 0.08f);

    static readonly Animation stretch = new Animation("stretch")
        .Sound(0, "long-neck")
        .Scale("", Axis.Y, (0, 1), (0.2f, 0.8f), (0.5f, 1.16f, Ease.OutBack), (1.2f, 1.12f), (1.6f, 1))
        .Rotate("", (0.5f, 0), (0.7f, 5), (0.9f, -5), (1.1f, 5), (1.4f, 0));

    static readonly Animation hop = new Animation("hop")
        .Sound(0, "big-mouth")
        .Hop("", 0, 0.4f, 0.9f).Hop("", 0.4f, 0.9f, 1.1f)
        .Squash("", 0.4f, 0.12f).Squash("", 0.9f, 0.16f);

    protected override string Drawing => "cave.svg";

    protected override void SetUp(SceneBuilder scene, Artwork cave, GameKit kit)
    {
        var wall = AddWall(scene, cave);
        foreach ((string name, Color color) in bowls)
        {
            GameObject piece = cave.Piece($"bowl-{name}");
            piece.AddSound(scene.Sound($"dip-{name}"));
            var bowl = piece.Add(new SetHandPrintColor
            {
                color = color,
                drawHandprints = wall,
                myHandle = cave.Piece($"mouse-{name}"),
            });
            piece.OnPress(bowl, b => b.SetColor());
            wall.paintBuckets.Add(bowl);
        }
        foreach (string piece in front.Concat(bowls.Select(bowl => $"bowl-{bowl.Name}")))
            cave.Piece(piece).PutAt(1);
        cave.Alive("torch", burn);

        var herd = scene.Add(new PaintedHerd
        {
            beasts = [cave.Prop("mammoth", null, trumpet), cave.Prop("big-mouth", null, hop), cave.Prop("long-neck", null, stretch)],
        });
        wall.OnPrint.Add(herd, h => h.Listen());
        kit.isToy = true;
        kit.hand.Shows(() => new Hint(wall.GameObject));
    }

    static DrawHandprints AddWall(SceneBuilder scene, Artwork cave)
    {
        GameObject canvas = scene.Add<Canvas>().GameObject;
        canvas.Rect!.Size = new Vector2(Screen.Width, Screen.Height);
        GameObject wall = scene.Add("wall", canvas);
        RawImage drawing = wall.Add<RawImage>();
        drawing.Rect.Cover();
        wall.AddSound(scene.Sound("slap"));
        return wall.Add(new DrawHandprints { sourceTex = cave.Piece("hand").Need<SpriteRenderer>().Sprite!, drawing = drawing });
    }
}
