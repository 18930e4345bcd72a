namespace Pao.Rooms.Bedroom;

/// <summary>In this room even the furniture reads.</summary>
static class Readers
{
    static readonly Animation Study = new Animation("study")
        .Move("croc-eye", Axis.X, (0, 0), (0.9f, 0.05f), (1, 0), (1.9f, 0.05f), (2, 0), (3.6f, 0))
        .Rotate("croc-jaw", (0, 0), (2.2f, 0), (2.4f, -5), (2.6f, 0), (2.8f, -5), (3, 0), (3.6f, 0))
        .Scale("croc-body", Axis.Y, (0, 1), (1.8f, 1.05f), (3.6f, 1))
        .Fade("croc-lamp", (0, 1), (0.7f, 0.85f), (1.2f, 1), (2.1f, 0.8f), (2.9f, 1), (3.6f, 1))
        .Loop();

    static readonly Animation Toss = new Animation("toss")
        .Sound(0, "book-toss")
        .Rotate("croc-head", (0, 0), (0.07f, -5), (0.2f, 24, Ease.OutBack), (0.5f, 20))
        .Rotate("croc-jaw", (0, 0), (0.2f, -6))
        .Move("croc-eye", (0, 0, 0), (0.2f, 0.04f, 0.05f));

    static readonly Animation Snap = new Animation("snap")
        .Sound(0, "croc-snap").Sound(0.3f, "croc-snap")
        .Rotate("croc-head", (0, 20), (0.08f, -2, Ease.InQuad), (0.2f, 14), (0.38f, -3, Ease.InQuad), (0.5f, 0))
        .Rotate("croc-jaw", (0, -6), (0.08f, 2), (0.2f, -5), (0.38f, 2), (0.5f, 0))
        .Scale("croc-eye", Axis.Y, (0, 1), (0.1f, 0.2f), (0.7f, 0.2f), (0.9f, 1));

    public static readonly Animation Bookmark = new Animation("bookmark").Sound(0, "tongue").Swing("", 16, 1.6f)
        .Scale("", Axis.Y, (0, 1), (0.12f, 1.2f, Ease.OutBack), (0.5f, 0.95f), (0.8f, 1));

    /// <summary>A book flaps along the wall and looks for a good place to be read.</summary>
    public static readonly Animation Hover = new Animation("hover")
        .Flap(0, 27, 0.4f, 26)
        .Move("", Axis.X, (0, 0), (2.7f, 0.8f), (5.4f, 1.2f), (8.1f, 0.2f), (10.8f, 0))
        .Move("", Axis.Y, (0, 0), (1.4f, 0.2f), (2.7f, 0.05f), (4, 0.3f), (5.4f, 0.1f), (8.1f, -0.2f), (10.8f, 0))
        .Loop();

    public static readonly Animation Flutter = new Animation("flutter")
        .Sound(0, "flutter").Sound(1.2f, "flutter")
        .Flap(0, 18, 0.14f, 48)
        .Move("", (0, 0, 0), (0.5f, 1.2f, 0.5f), (0.9f, 1.3f, -0.7f), (1.3f, -0.4f, -0.9f), (1.7f, -1, 0.3f), (2.1f, -0.3f, 0.6f),
            (2.5f, 0, 0))
        .Rotate("", (0, 0), (0.5f, -25), (0.9f, -110), (1.3f, -190), (1.7f, -290), (2.1f, -350), (2.5f, -360));

    /// <summary>The lamp takes off its book to say hello.</summary>
    public static readonly Animation Greet = new Animation("greet")
        .Sound(0, "flutter").Sound(0.45f, "lamp-hello").Sound(2.2f, "book-caught")
        .Swap("bulb-face", "bulb-awake", 0.25f, 2.2f)
        .Move("shade", Axis.Y, (0, 0), (0.1f, -0.06f), (0.5f, 0.85f, Ease.OutBack), (1, 0.7f), (1.5f, 0.85f), (1.9f, 0.75f),
            (2.2f, 0, Ease.InQuad), (2.3f, 0.05f), (2.4f, 0))
        .Flapping("shade-left", "shade-right", 0.1f, 6, 0.34f, 24)
        .Scale("bulb", (0, 1), (0.3f, 1.15f, Ease.OutBack), (2.1f, 1.1f), (2.25f, 0.92f), (2.4f, 1))
        .Rotate("bulb", (0.5f, 0), (0.8f, 10), (1.2f, -10), (1.6f, 8), (2, 0));

    public static readonly Animation Worm = new Animation("worm")
        .Sound(0, "worm-slips").Sound(0.9f, "worm-hello")
        .Scale("bookworm", Axis.Y, (0, 1), (0.25f, 0.35f, Ease.InBack), (0.85f, 0.35f), (1.1f, 1.27f, Ease.OutBack), (2.1f, 1.27f),
            (2.4f, 1))
        .Show("bookworm", (0, true), (0.25f, false), (0.85f, true))
        .Rotate("bookworm", (1.1f, 0), (1.3f, 10), (1.6f, -10), (1.9f, 8), (2.1f, 0))
        .Squash("worm-books", 0.85f, 0.12f);

    /// <summary>A book leans out and says in its own words what it is about.</summary>
    public static Animation Speak(string voice) => new Animation("speak")
        .Sound(0, voice)
        .Move("", Axis.Y, (0, 0), (0.12f, 0.22f, Ease.OutQuad), (0.3f, 0.1f), (0.9f, 0.12f), (1.1f, 0, Ease.InQuad))
        .Rotate("", (0, 0), (0.12f, 7), (0.3f, -6), (0.5f, 6), (0.7f, -5), (0.9f, 3), (1.1f, 0))
        .Squash("", 1.1f, 0.05f);

    public static void TeachCroc(Animator croc)
    {
        croc.KeepsState = true;
        croc.State("Reads", Study);
        croc.State("Throws", Toss).To("Catches").When("Catch").Fade(0.05f);
        croc.State("Catches", Snap).To("Reads").AtEnd().Fade(0.2f);
        croc.FromAnyTo("Throws").When("Throws").Fade(0.05f);
    }

    static Animation Flap(this Animation animation, float time, int times, float seconds, float degrees) =>
        animation.Flapping("wing-left", "wing-right", time, times, seconds, degrees);

    static Animation Flapping(this Animation animation, string left, string right, float time, int times, float seconds, float degrees)
    {
        var up = new Key<float>[2 * times + 1];
        for (int i = 0; i < up.Length; i++) up[i] = (time + i * seconds / 2, i % 2 == 0 ? 0 : degrees);
        return animation.Rotate(left, up).Rotate(right, Array.ConvertAll(up, key => new Key<float>(key.Time, -key.Value)));
    }
}
