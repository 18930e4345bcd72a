namespace Pao.Rooms.Snowfield;

/// <summary>Who sleeps under the snow, and what they do when they are looked at.</summary>
static class Beasts
{
    public static readonly (string Name, Animation AtRest, Animation Act)[] All =
    [
        ("hare", Breathe().Rotate("hare-ear-1", (0, 0), (1.4f, 0), (1.5f, 14), (1.7f, 0), (2.4f, 0)), Act()
            .Rotate("hare-ear-1", (0, 0), (0.15f, 32), (0.4f, -10), (0.65f, 32), (0.9f, -10), (1.2f, 0))
            .Rotate("hare-ear-2", (0, 0), (0.15f, -32), (0.4f, 10), (0.65f, -32), (0.9f, 10), (1.2f, 0))),
        ("fox", Breathe().Rotate("fox-tail", (0, 0), (0.6f, 8), (1.2f, 0), (1.8f, 8), (2.4f, 0)), Act()
            .Move("fox-cup", Axis.Y, (0, 0), (0.3f, 0.62f), (1.3f, 0.62f), (1.6f, 0))
            .Rotate("fox-cup", (0.25f, 0), (0.5f, 18), (1.2f, 26), (1.5f, 0))
            .Scale("fox-eyes", Axis.Y, (0.3f, 1), (0.4f, 0.15f), (1.3f, 0.15f), (1.4f, 1))
            .Rotate("fox-tail", (1.3f, 0), (1.5f, 22), (1.7f, -10), (1.9f, 18), (2.1f, 0))),
        ("moose", Breathe().Rotate("moose-sock-1", (0, 0), (0.8f, 7), (2.4f, 0))
            .Rotate("moose-sock-2", (0, 0), (1.2f, -7), (2.4f, 0)), Act()
            .Rotate("moose-antlers", (0, 0), (0.2f, 9), (0.5f, -9), (0.8f, 7), (1.1f, 0))
            .Swing("moose-sock-1", 70, 2.2f).Swing("moose-sock-2", -70, 2.2f)),
        ("bear", Breathe().Scale("bear-mouth", (0, 1), (1.2f, 1.5f), (2.4f, 1)), Act()
            .Scale("bear-mouth", (0, 1), (0.5f, 2.6f, Ease.OutQuad), (1.2f, 2.8f), (1.6f, 1))
            .Rotate("bear-cap", (0, 0), (0.5f, 9), (1.2f, 11), (1.6f, 0))
            .Rotate("bear-teddy", (0.3f, 0), (0.7f, 14), (1.2f, -8), (1.6f, 0))),
        ("penguin", Breathe().Rotate("penguin-wing", (0, 0), (1.2f, 8), (2.4f, 0)), Act()
            .Rotate("penguin-wing", (0, 0), (0.3f, 16), (0.5f, 4), (0.7f, 16), (0.9f, 4), (1.3f, 0))
            .Move("penguin-shades", Axis.Y, (0, 0), (0.2f, 0.34f, Ease.OutBack), (1.3f, 0.34f), (1.5f, 0)).Swing("penguin-ring", 12, 1.6f)),
        ("hedgehog", Breathe().Scale("hedgehog-spikes", (0, 1), (1.2f, 1.04f), (2.4f, 1)), Act()
            .Move("hedgehog-goggles", Axis.Y, (0, 0), (0.25f, -0.36f, Ease.OutBack), (1.5f, -0.36f), (1.7f, 0))
            .Scale("hedgehog-spikes", (0, 1), (0.2f, 1.18f), (0.4f, 1), (0.6f, 1.16f), (0.9f, 1)).Swing("hedgehog-skis", 12, 1.4f)),
    ];

    /// <summary>What lies over them breathes too, so a child sees that somebody is in there.</summary>
    public static readonly Animation Snore = new Animation("snore")
        .Scale("", Axis.Y, (0, 1), (1.3f, 1.1f), (2.8f, 1)).Scale("", Axis.X, (0, 1), (1.3f, 1.02f), (2.8f, 1)).Loop();

    public static readonly Animation Rustle = new Animation("rustle").Sound(0, "snow-rustle").Squash("", 0, 0.28f);

    static Animation Breathe() => new Animation("breathe").Scale("", Axis.Y, (0, 1), (1.2f, 1.025f), (2.4f, 1)).Loop();

    static Animation Act() => new Animation("act").Squash("", 0, 0.1f);
}
