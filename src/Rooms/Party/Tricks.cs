namespace Pao.Rooms.Party;

/// <summary>What is going on between the door and the window: cups, a mirror, a sheet, a horn, and somebody who wants to sleep.</summary>
static class Tricks
{
    public static readonly Animation Wait = new Animation("wait")
        .Rotate("tentacle-1", (0, 0), (1.3f, 3), (2.6f, 0)).Rotate("tentacle-2", (0, 0), (1.3f, -3), (2.6f, 0))
        .Scale("octopus-body", Axis.Y, (0, 1), (1.3f, 1.02f), (2.6f, 1)).Loop();

    /// <summary>All three at once is no trick with so many arms.</summary>
    public static readonly Animation Shuffle = new Animation("shuffle")
        .Sound(0, "cups-shuffle")
        .Move("cup-1", (0, 0, 0), (0.3f, 1.12f, 0.35f), (0.6f, 2.24f, 0), (0.9f, 1.12f, -0.08f), (1.2f, 0, 0))
        .Move("cup-2", (0, 0, 0), (0.3f, -0.56f, 0), (0.6f, -1.12f, 0), (0.9f, 0.2f, 0.5f), (1.2f, 0, 0))
        .Move("cup-3", (0, 0, 0), (0.3f, -0.56f, -0.08f), (0.6f, -1.12f, 0), (0.9f, -0.5f, 0), (1.2f, 0, 0))
        .Rotate("tentacle-1", (0, 0), (0.2f, -16), (0.5f, 10), (0.8f, -16), (1.2f, 0))
        .Rotate("tentacle-2", (0, 0), (0.2f, 16), (0.5f, -10), (0.8f, 16), (1.2f, 0))
        .Move("octopus-eyes", Axis.X, (0, 0), (0.3f, 0.09f), (0.6f, -0.09f), (0.9f, 0.09f), (1.2f, 0));

    public static readonly Animation Reveal = new Animation("reveal")
        .Sound(0, "cups-lift").Sound(1.3f, "ta-da")
        .Lift("cup-1", 0).Lift("cup-2", 0.15f).Lift("cup-3", 0.3f)
        .Move("octopus-eyes", Axis.Y, (0.4f, 0), (0.6f, -0.06f), (1.1f, -0.06f), (1.3f, 0.08f), (2.8f, 0.08f), (3, 0))
        .Show("ball", (0, false), (1.25f, true), (2.95f, false))
        .Rotate("octopus-hat", (1.2f, 0), (1.45f, 48, Ease.OutBack), (2.7f, 48), (2.95f, 0))
        .Move("octopus-hat", Axis.Y, (1.2f, 0), (1.45f, 0.25f), (2.7f, 0.25f), (2.95f, 0));

    public static readonly Animation Shine = new Animation("shine")
        .Fade("bulbs-1", (0, 1), (0.5f, 0.25f), (1, 1)).Fade("bulbs-2", (0, 0.25f), (0.5f, 1), (1, 0.25f)).Loop();

    public static readonly Animation TryHat = new Animation("try hat")
        .Sound(0, "curtains").Sound(0.35f, "hat").Sound(2.2f, "curtains")
        .Curtains().Wear("mirror-hat").Wear("mirror-moustache");

    public static readonly Animation TryWig = new Animation("try wig")
        .Sound(0, "curtains").Sound(0.35f, "wig").Sound(2.2f, "curtains")
        .Curtains().Wear("mirror-wig").Scale("mirror-eyes", Axis.Y, (0.8f, 1), (0.9f, 0.1f), (1, 1), (1.1f, 0.1f), (1.2f, 1));

    public static readonly Animation Breathe = new Animation("breathe")
        .Scale("sheet-cloth", Axis.Y, (0, 1), (1.4f, 1.025f), (2.8f, 1)).Loop();

    public static readonly Animation Giggle = new Animation("giggle")
        .Sound(0, "sheet-giggles")
        .Scale("sheet-cloth", Axis.X, (0, 1), (0.1f, 1.06f), (0.2f, 0.96f), (0.3f, 1.06f), (0.4f, 0.96f), (0.5f, 1.05f), (0.6f, 0.97f),
            (0.8f, 1))
        .Scale("sheet-cloth", Axis.Y, (0, 1), (0.15f, 0.86f), (0.45f, 0.9f), (0.8f, 1))
        .Move("sheet-nose", Axis.X, (0, 0), (0.2f, 0.16f), (0.5f, -0.16f), (0.8f, 0));

    /// <summary>It waves with what can't be its own glove, and sounds like somebody else.</summary>
    public static readonly Animation Wave = new Animation("wave")
        .Sound(0, "cloth").Sound(0.35f, "sheet-crows")
        .Show("sheet-hand", (0, false), (0.1f, true), (2.1f, false))
        .Scale("sheet-hand", (0.1f, 0.1f), (0.35f, 1.1f, Ease.OutBack), (1.8f, 1), (2.1f, 0.1f, Ease.InBack))
        .Rotate("sheet-hand", (0.35f, 0), (0.6f, 20), (0.85f, -14), (1.1f, 20), (1.35f, -14), (1.7f, 0))
        .Move("sheet-cloth", Axis.Y, (0, 0), (0.3f, 0.3f, Ease.OutBack), (1.8f, 0.3f), (2.1f, 0))
        .Rotate("sheet-feet", (0.4f, 0), (0.6f, 4), (0.9f, -4), (1.2f, 4), (1.6f, 0));

    /// <summary>The second voice is its own echo.</summary>
    public static readonly Animation Hello = new Animation("hello").Sound(0, "horn-hello").Sound(1.3f, "horn-echo").Speak();

    public static readonly Animation Ask = new Animation("ask").Sound(0, "horn-who").Sound(1.3f, "horn-there").Speak();

    public static readonly Animation Hush = new Animation("hush")
        .Sound(0, "shutters").Sound(0.4f, "hush").Sound(2, "shutters")
        .Shutters(1.9f).Scale("sleeper", (0.2f, 0.7f), (0.45f, 1.12f, Ease.OutBack), (1.7f, 1.05f), (2.1f, 0.7f));

    public static readonly Animation JoinIn = new Animation("join in")
        .Sound(0, "shutters").Sound(0.4f, "neighbour-sings").Sound(2.7f, "shutters")
        .Shutters(2.6f).Rotate("sleeper", (0.3f, 0), (0.6f, 14), (1, -14), (1.4f, 14), (1.8f, -14), (2.4f, 0))
        .Squash("", 0.6f, 0.05f).Squash("", 1.4f, 0.05f);

    static Animation Lift(this Animation animation, string cup, float time) => animation
        .Move(cup, Axis.Y, (time, 0), (time + 0.25f, 0.7f, Ease.OutBack), (time + 0.8f, 0.7f), (time + 1, 0, Ease.InQuad))
        .Rotate(cup, (time, 0), (time + 0.25f, -16), (time + 0.8f, -16), (time + 1, 0));

    static Animation Curtains(this Animation animation) => animation
        .Scale("curtain-left", Axis.X, (0, 1), (0.3f, 1.75f), (0.6f, 0.45f, Ease.OutBack), (2.2f, 0.45f), (2.5f, 1.75f),
            (2.85f, 1, Ease.OutBack))
        .Scale("curtain-right", Axis.X, (0, 1), (0.3f, 1.75f), (0.6f, 0.45f, Ease.OutBack), (2.2f, 0.45f), (2.5f, 1.75f),
            (2.85f, 1, Ease.OutBack))
        .Rotate("mirror-glass", (0.6f, 0), (0.9f, 4), (1.3f, -4), (1.8f, 0));

    /// <summary>It is put on and taken off while the curtains are drawn.</summary>
    static Animation Wear(this Animation animation, string piece) => animation
        .Show(piece, (0, false), (0.3f, true), (2.5f, false)).Scale(piece, (0.3f, 0.8f), (0.75f, 1.08f, Ease.OutBack), (1, 1));

    static Animation Speak(this Animation animation) => animation
        .Scale("horn-bell", (0, 1), (0.12f, 1.14f, Ease.OutBack), (0.7f, 1.06f), (0.9f, 1), (1.3f, 1), (1.4f, 0.9f), (1.9f, 0.95f),
            (2.3f, 0.9f), (2.8f, 0.95f), (3.2f, 1))
        .Rotate("horn-tongue", (0, 0), (0.2f, 14), (0.4f, -10), (0.6f, 8), (0.9f, 0))
        .Show("horn-waves", (0, false), (0.1f, true), (0.9f, false))
        .Scale("horn-waves", (0.1f, 0.5f), (0.9f, 1.2f)).Fade("horn-waves", (0.1f, 1), (0.6f, 1), (0.9f, 0));

    static Animation Shutters(this Animation animation, float closes) => animation
        .Show("sleeper", (0, false), (0.1f, true), (closes + 0.25f, false))
        .Scale("shutter-left", Axis.X, (0, 1), (0.25f, -0.7f, Ease.OutBack), (closes, -0.7f), (closes + 0.25f, 1, Ease.InQuad))
        .Scale("shutter-right", Axis.X, (0, 1), (0.25f, -0.7f, Ease.OutBack), (closes, -0.7f), (closes + 0.25f, 1, Ease.InQuad));
}
