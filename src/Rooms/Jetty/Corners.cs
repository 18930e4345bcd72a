namespace Pao.Rooms.Jetty;

/// <summary>What shines, sways, floats and spits.</summary>
static class Corners
{
    public static readonly Animation Fry = new Animation("fry")
        .Sound(0, "sizzle")
        .Scale("sun-disc", (0, 1), (0.15f, 0.92f), (0.5f, 1.28f, Ease.OutBack), (1, 1.2f), (1.5f, 1.28f), (2, 1.2f), (2.5f, 1))
        .Scale("yolk", (0, 1), (0.5f, 1), (0.65f, 1.2f), (0.8f, 0.92f), (0.95f, 1.2f), (1.1f, 0.92f), (1.3f, 1.2f), (1.5f, 0.92f),
            (1.7f, 1.15f), (2, 0.96f), (2.3f, 1))
        .Move("yolk", Axis.X, (0.5f, 0), (0.8f, 0.12f), (1.1f, -0.12f), (1.5f, 0.12f), (1.9f, -0.05f), (2.3f, 0));

    public static readonly Animation Spin = Enumerable.Range(1, 5).Aggregate(new Animation("spin").Sound(0, "lollipops"), (grove, tree) =>
    {
        float time = 0.16f * (tree - 1);
        return grove
            .Rotate($"tree-{tree}", (time, 0), (time + 0.2f, 9), (time + 0.5f, -8), (time + 0.8f, 5), (time + 1.2f, 0))
            .Rotate($"lolly-{tree}", (time, 0), (time + 2, 720, Ease.InOutQuad));
    });

    public static readonly Animation Swell = new Animation("swell")
        .Move("", Axis.X, (0, 0), (3, 0.35f), (6, 0), (9, -0.35f), (12, 0))
        .Fade("", (0, 1), (3, 0.55f), (6, 1), (9, 0.55f), (12, 1));

    public static readonly Animation Light = new Animation("light").Sound(0, "lantern")
        .Rotate("", (0, 0), (0.1f, 1.5f), (0.3f, -1), (0.5f, 0));

    /// <summary>A lifebuoy tastes of strawberry.</summary>
    public static readonly Animation Bite = new Animation("bite")
        .Sound(0, "crunch").Sound(2.6f, "pop")
        .Swap("ring-whole", "ring-bitten", 0.05f, 2.6f)
        .Scale("ring-whole", (2.6f, 0.7f), (2.85f, 1.12f, Ease.OutBack), (3, 1))
        .Swing("", 16, 2);

    public static readonly Animation Spit = new Animation("spit")
        .Sound(0, "pop").Sound(0.6f, "spit")
        .Show("spitter", (0, false), (0.05f, true), (2.5f, false))
        .Scale("spitter", Axis.Y, (0.05f, 0.1f), (0.3f, 1.15f, Ease.OutBack), (0.5f, 0.8f), (0.62f, 1.2f), (0.8f, 1), (2.2f, 1),
            (2.5f, 0.05f, Ease.InBack))
        .Show("fountain", (0, false), (0.6f, true), (1.9f, false))
        .Scale("fountain", Axis.Y, (0.6f, 0.1f), (0.8f, 1.2f, Ease.OutQuad), (1, 0.95f), (1.2f, 1.15f), (1.5f, 1), (1.9f, 0.1f))
        .Scale("fountain", Axis.X, (0.6f, 0.4f), (0.9f, 1.1f), (1.9f, 1.2f))
        .Squash("pail", 0.6f, 0.08f);

    public static readonly Animation Signal = new Animation("signal").Sound(0, "signal").Swing("", 9, 1.4f)
        .Scale("signal", (0, 1), (0.15f, 1.3f), (0.3f, 1), (0.45f, 1.3f), (0.6f, 1), (0.75f, 1.3f), (1, 1));
}
