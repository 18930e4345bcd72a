namespace Pao.Games.PresentRunner;

/// <summary>Who lives under the way, and what they do when they are run over or tapped.</summary>
static class Inhabitants
{
    static readonly Animation breathe = new Animation("breathe").Scale("", Axis.Y, (0, 1), (1.3f, 1.06f), (2.6f, 1)).Loop();

    static readonly Animation nod = new Animation("nod").Rotate("", (0, -3), (1.1f, 4), (2.2f, -3)).Loop();

    static readonly (string Piece, Animation? Life, Animation Act)[] all =
    [
        ("bear", breathe, new Animation("start up").Sound(0, "bear")
            .Move("", Axis.Y, (0, 0), (0.15f, 0.24f, Ease.OutBack), (1.1f, 0.2f), (1.5f, 0))
            .Rotate("", (0, 0), (0.15f, -10), (0.5f, 8), (1.1f, 0))),
        ("mouse-left", nod, Hop("mouse-1")),
        ("mouse-right", nod, Hop("mouse-2")),
        ("snowman", nod, new Animation("look up").Sound(0, "snowman").Rotate("", (0, 0), (0.15f, 16), (0.9f, 14), (1.2f, 0))
            .Move("", Axis.Y, (0, 0), (0.1f, 0.1f), (0.3f, 0))),
        ("moose", breathe, new Animation("surface").Sound(0, "moose")
            .Move("", Axis.Y, (0, 0), (0.2f, 0.2f, Ease.OutBack), (1, 0.16f), (1.3f, 0)).Swing("", 5, 1.3f)),
        ("lids-4", null, Peep("house-1")),
        ("lids-5", null, Peep("house-2")),
        ("lids-6", null, Peep("house-3")),
        ("nightcap", breathe, new Animation("cough").Sound(0, "cough")
            .Move("", Axis.Y, (0, 0), (0.12f, 0.5f, Ease.OutQuad), (0.5f, 0, Ease.InQuad)).Rotate("", (0, 0), (0.2f, 18), (0.5f, 0))),
    ];

    public static void MoveIn(Artwork tiles, GameObject player)
    {
        foreach ((string piece, Animation? life, Animation act) in all)
        {
            tiles.Prop(piece, life, act);
            tiles.Piece(piece).Add(new LightSleeper { player = player });
        }
    }

    static Animation Hop(string sound) => new Animation("hop").Sound(0, sound)
        .Hop("", 0, 0.3f, 0.3f).Hop("", 0.3f, 0.56f, 0.16f);

    /// <summary>The shutters go up, and after a good look down again.</summary>
    static Animation Peep(string sound) => new Animation("peep").Sound(0, sound)
        .Scale("", Axis.Y, (0, 1), (0.12f, 0.14f, Ease.OutBack), (1.6f, 0.14f), (1.9f, 1, Ease.InQuad));
}

/// <summary>Starts up when the runner goes over the roof.</summary>
[Requires(typeof(Prop))]
public sealed class LightSleeper : Component
{
    const float Near = 0.6f;

    public required GameObject player;

    bool hasWoken;

    protected override void OnEnable() => hasWoken = false;

    protected override void Update()
    {
        if (hasWoken || MathF.Abs(Position.X - player.Position.X) > Near) return;
        hasWoken = true;
        Need<Prop>().Tap();
    }
}
