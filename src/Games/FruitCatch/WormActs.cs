namespace Pao.Games.FruitCatch;

/// <summary>How the worm, his guests and the table behave.</summary>
static class WormActs
{
    public static readonly Animation Nod = new Animation("nod")
        .Rotate("", (0, 0), (0.9f, 4), (2.6f, -4), (3.5f, 0)).Rotate("worm-tie", (0, 0), (1.2f, -4), (2.9f, 4), (3.5f, 0));

    /// <summary>Lifts his hat.</summary>
    public static readonly Animation Greet = new Animation("greet")
        .Sound(0, "good-evening")
        .Rotate("", (0, 0), (0.3f, -12), (1.1f, -12), (1.5f, 0))
        .Move("worm-hat", (0, 0, 0), (0.25f, 0.5f, 0.7f, Ease.OutBack), (1.1f, 0.5f, 0.7f), (1.4f, 0, 0))
        .Rotate("worm-hat", (0, 0), (0.25f, -28), (1.1f, -28), (1.4f, 0));

    /// <summary>With his mouth full he says nothing.</summary>
    public static readonly Animation Munch = new Animation("munch")
        .Show("worm-smile", (0, false), (1.5f, true)).Show("worm-bite", (0, true), (0.16f, false))
        .Show("worm-chew", (0.16f, true), (1.5f, false))
        .Scale("worm-chew", Axis.Y, (0.16f, 1), (0.3f, 0.5f), (0.45f, 1.1f), (0.6f, 0.5f), (0.75f, 1.1f), (0.9f, 0.5f), (1.05f, 1.1f),
            (1.2f, 0.5f), (1.5f, 1))
        .Move("worm-hat", Axis.Y, (0, 0), (0.1f, 0.35f, Ease.OutQuad), (0.3f, 0, Ease.InQuad), (1.2f, 0), (1.35f, 0.25f), (1.5f, 0));

    public static readonly Animation Shock = new Animation("shock")
        .Swap("worm-oh", "worm-smile", 1.4f)
        .Move("monocle", (0, 0, 0), (0.12f, 0.2f, 0.25f), (0.4f, 0.1f, -0.75f, Ease.InQuad), (1.1f, 0.1f, -0.75f), (1.4f, 0, 0))
        .Rotate("", (0, 0), (0.15f, 9), (0.35f, -9), (0.55f, 8), (0.75f, -6), (1, 0));

    public static readonly Animation Angry = new Animation("BomLiv_angry")
        .Swap("bomliv-calm", "bomliv-cross", 0)
        .Scale("", (0, 1), (0.25f, 1.3f, Ease.OutBack), (2, 1.5f))
        .Rotate("", (0.2f, 0), (0.3f, 6), (0.45f, -6), (0.6f, 6), (0.75f, -6), (0.9f, 4), (1.1f, 0))
        .Move("bomliv-hat", Axis.Y, (0, 0), (0.2f, 1.6f, Ease.OutQuad), (0.5f, 0, Ease.InQuad));

    public static readonly Animation Pour = new Animation("pour")
        .Sound(0, "teapot").Show("tea-steam", (0, true), (1.5f, false)).Fade("tea-steam", (0, 0), (0.2f, 1), (1.4f, 0))
        .Move("teapot-lid", Axis.Y, (0, 0), (0.1f, 0.35f), (0.25f, 0), (0.4f, 0.3f), (0.55f, 0), (0.7f, 0.25f), (0.85f, 0))
        .Rotate("", (0, 0), (0.3f, 6), (0.9f, 6), (1.3f, 0));

    public static readonly Animation Flicker = new Animation("flicker")
        .Fade("candle-glow", (0, 1), (0.4f, 0.8f), (0.9f, 1), (1.3f, 0.85f), (1.8f, 1))
        .Scale("flame-1", Axis.Y, (0, 1), (0.5f, 1.15f), (0.9f, 0.9f), (1.8f, 1))
        .Scale("flame-2", Axis.Y, (0, 1), (0.3f, 0.9f), (1, 1.15f), (1.8f, 1))
        .Scale("flame-3", Axis.Y, (0, 1), (0.7f, 1.12f), (1.3f, 0.9f), (1.8f, 1));

    /// <summary>Blown out, one after the other; they think better of it.</summary>
    public static readonly Animation Blow = new Animation("blow")
        .Sound(0, "blow").Scale("flame-1", (0, 1), (0.12f, 0), (1.2f, 0), (1.4f, 1, Ease.OutBack))
        .Scale("flame-2", (0, 1), (0.15f, 1), (0.27f, 0), (1.35f, 0), (1.55f, 1, Ease.OutBack))
        .Scale("flame-3", (0, 1), (0.3f, 1), (0.42f, 0), (1.5f, 0), (1.7f, 1, Ease.OutBack))
        .Fade("candle-glow", (0, 1), (0.4f, 0.1f), (1.2f, 0.1f), (1.7f, 1));

    public static readonly Animation Breeze = new Animation("breeze").Scale("", Axis.X, (0, 1), (3, 1.03f), (6, 1));

    public static readonly Animation Rustle = new Animation("rustle").Sound(0, "rustle").Squash("", 0, 0.04f).Squash("", 0.55f, 0.025f);

    /// <summary>A hop of the crust that somebody left.</summary>
    public static readonly Animation Clatter = new Animation("clatter").Sound(0, "plop").Squash("", 0, 0.12f)
        .Hop("crust", 0, 0.4f, 0.9f).Hop("crust", 0.4f, 0.6f, 0.2f)
        .Rotate("crust", (0, 0), (0.4f, 360));

    /// <summary>A heart beats twice. It turns only when it is lost.</summary>
    public static readonly Animation Beat = new Animation("beat").Sound(0, "plop").Sound(0.25f, "plop")
        .Scale("", (0, 1), (0.08f, 1.3f, Ease.OutQuad), (0.22f, 1), (0.33f, 1.3f, Ease.OutQuad), (0.55f, 1));

    public static readonly Animation Knock = new Animation("knock").Sound(0, "knock").Squash("", 0, 0.05f);
}
