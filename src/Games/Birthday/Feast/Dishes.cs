namespace Pao.Games.Birthday;

/// <summary>The menu: what each dish is chewed like, and what it does to people.</summary>
static class Dishes
{
    /// <param name="Bit">The piece that comes out of the mouth afterwards.</param>
    /// <param name="Way">Where that flies, in degrees: 0 is ahead and 90 is up.</param>
    /// <param name="LovedBy">Takes it quite differently from the others, and says so.</param>
    public sealed record Dish(
        string Name, string Chewing, Color[] Crumbs, Color Face, Feeling[] Feelings, Animation Effect, string Bit, string Sound,
        Spread Way, string? LovedBy = null);

    static readonly Color tomato = new(222, 91, 71), butter = new(255, 224, 143), sky = new(106, 166, 196), pink = new(238, 157, 152),
        green = new(159, 196, 104), white = new(255, 247, 230);

    public static readonly Dish[] All =
    [
        new("chili", "crunch", [tomato, green], new(240, 110, 90), [Feeling.Surprise], Hot(), "flame", "fire", (-12, 30), "eldur"),
        new("lemon", "munch", [butter, white], new(255, 236, 130), [Feeling.Disgust], Shrink(), "drop", "sour", (-20, 200)),
        new("lolly", "crunch", [sky, white], new(140, 190, 235), [Feeling.Surprise, Feeling.Disgust], Shiver(), "flake", "cold", (0, 180)),
        new("fizz", "munch", [pink, white], new(250, 180, 190), [Feeling.Silliness], Float(), "bubble", "fizz", (20, 160)),
        new("cheese", "munch", [butter, green], new(160, 200, 110), [Feeling.Disgust], Reel(), "stench", "smell", (-10, 190), "nuli"),
        new("cake", "munch", [tomato, white], new(255, 215, 170), [Feeling.Joy], Spin(), "star", "sparkle", (0, 360), "silke"),
    ];

    /// <summary>Runs on the spot.</summary>
    static Animation Hot()
    {
        var hot = new Animation("hot").Move("figure", Axis.Y, Beat(14, 0.17f, 0, 0.35f))
            .Rotate("arm-near", Beat(14, 0.17f, -110, -150)).Rotate("arm-far", Beat(14, 0.17f, 150, 110));
        return hot.Rotate("leg-near", Beat(14, 0.17f, -30, 20)).Rotate("leg-far", Beat(14, 0.17f, 20, -30))
            .Rotate("head", Beat(14, 0.17f, 4, -4));
    }

    /// <summary>So sour that there is hardly anybody left; then they pop up again.</summary>
    static Animation Shrink() => new Animation("shrink")
        .Scale("figure", (0, 1), (0.8f, 0.5f, Ease.InOutSine), (1.5f, 0.46f), (1.68f, 1.18f), (1.86f, 0.94f), (2.05f, 1))
        .Scale("shadow", (0, 1), (0.8f, 0.5f), (1.5f, 0.5f), (1.68f, 1.1f), (2.05f, 1))
        .Rotate("figure", (0.5f, 0), (0.6f, 4), (0.7f, -4), (0.8f, 4), (0.9f, -4), (1, 4), (1.1f, -4), (1.2f, 4), (1.3f, -4), (1.5f, 0));

    static Animation Shiver() => new Animation("shiver")
        .Move("figure", Axis.X, Beat(36, 0.06f, -0.06f, 0.06f)).Move("neck", Axis.Y, (0, 0), (0.3f, -0.16f), (1.9f, -0.16f), (2.2f, 0))
        .Rotate("arm-near", (0, 0), (0.25f, 62), (1.9f, 62), (2.2f, 0)).Rotate("fore-arm-near", (0, 0), (0.25f, 80), (1.9f, 80), (2.2f, 0))
        .Rotate("arm-far", (0, 0), (0.25f, -62), (1.9f, -62), (2.2f, 0))
        .Rotate("fore-arm-far", (0, 0), (0.25f, -80), (1.9f, -80), (2.2f, 0));

    /// <summary>So many bubbles that the feet leave the ground.</summary>
    static Animation Float() => new Animation("float")
        .Move("figure", Axis.Y, (0, 0), (1, 1.5f, Ease.InOutSine), (1.4f, 1.3f), (1.9f, 1.6f), (2.5f, 0, Ease.InQuad))
        .Scale("body", Axis.X, (0, 1), (0.5f, 1.3f), (1.9f, 1.3f), (2.3f, 1))
        .Rotate("figure", (0, 0), (0.7f, 9), (1.3f, -9), (1.9f, 7), (2.5f, 0))
        .Rotate("arm-near", (0, 0), (0.5f, -80), (1, -60), (1.5f, -90), (2, -70), (2.6f, 0))
        .Rotate("arm-far", (0, 0), (0.5f, 80), (1, 60), (1.5f, 90), (2, 70), (2.6f, 0))
        .Scale("figure", Axis.Y, (2.45f, 1), (2.56f, 0.8f), (2.7f, 1.06f), (2.85f, 1))
        .Scale("shadow", (0, 1), (1, 0.6f), (1.9f, 0.6f), (2.5f, 1));

    static Animation Reel() => new Animation("reel")
        .Rotate("figure", (0, 0), (0.5f, 13), (1.1f, -14), (1.7f, 10), (2.1f, -5), (2.4f, 0))
        .Rotate("head", (0, 0), (0.5f, -18), (1.1f, 18), (1.7f, -12), (2.4f, 0))
        .Scale("body", Axis.Y, (0, 1), (0.3f, 0.9f), (0.7f, 1.05f), (1.1f, 0.9f), (1.6f, 1.04f), (2.2f, 1));

    static Animation Spin() => new Animation("spin")
        .Scale("figure", Axis.X, (0, 1), (0.2f, -1), (0.4f, 1), (0.6f, -1), (0.8f, 1), (1, -1), (1.2f, 1))
        .Hop("figure", 0, 1.2f, 1.3f)
        .Rotate("arm-near", (0, 0), (0.2f, -120), (1.8f, -120), (2.1f, 0)).Rotate("arm-far", (0, 0), (0.2f, 120), (1.8f, 120), (2.1f, 0));

    /// <summary>To and fro, and back to nothing.</summary>
    static Key<float>[] Beat(int times, float seconds, float to, float fro) =>
        [(0, 0), .. Enumerable.Range(1, times - 1).Select(i => new Key<float>(i * seconds, i % 2 == 1 ? to : fro)), (times * seconds, 0)];
}
