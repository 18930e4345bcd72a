namespace Pao.Games.Counting;

static class GardenActs
{
    public static readonly Animation Yawn = new Animation("yawn")
        .Sound(0, "giggle")
        .Move("", Axis.Y, (0, 0), (0.3f, 0.5f, Ease.OutBack), (1.1f, 0.5f), (1.6f, 0)).Rotate("", (0, 0), (0.4f, 9), (0.8f, -9), (1.2f, 0));

    public static readonly Animation Chew = new Animation("chew")
        .Scale("tree-bubble", (0, 0.5f), (1.5f, 1.1f), (3, 0.5f)).Loop();

    public static readonly Animation Blow = new Animation("blow")
        .Sound(0, "inflate").Sound(1.5f, "pop")
        .Scale("tree-bubble", (0, 0.6f), (1.5f, 4.4f, Ease.InOutSine), (1.54f, 0), (2.4f, 0), (3, 0.5f))
        .Scale("", Axis.X, (0, 1), (1.5f, 0.93f), (1.6f, 1.1f), (1.9f, 1))
        .Scale("", Axis.Y, (0, 1), (1.5f, 1.05f), (1.6f, 0.9f), (1.9f, 1));

    public static readonly Animation Dive = new Animation("dive")
        .Sound(0, "worm")
        .Scale("worm-body", Axis.Y, (0, 1), (0.12f, 1.2f), (0.3f, 0), (1.2f, 0), (1.4f, 1.25f, Ease.OutBack), (1.6f, 1));

    /// <summary>Down from the sky, with a bounce.</summary>
    public static Animation Fall(int number) => new Animation("fall")
        .Move("", Axis.Y, (0, 9 + number % 3), (0.7f + 0.09f * (number * 3 % 5), 0, Ease.InQuad),
            (1 + 0.09f * (number * 3 % 5), 0.7f, Ease.OutQuad), (1.3f + 0.09f * (number * 3 % 5), 0, Ease.InQuad))
        .Rotate("", (0, 200 * (number % 2 == 0 ? 1 : -1)), (1.4f, 37 * number % 90 - 45));

    public static readonly Animation Drum = new Animation("drum").Sound(0, "knock").Squash("", 0, 0.08f);

    /// <summary>Whoever stands beside a bubble that bursts.</summary>
    public static readonly Animation Shock = new Animation("shock").Squash("tirra", 0, 0.16f).Squash("eldur", 0.1f, 0.1f)
        .Squash("pytt", 0.15f, 0.1f);

    public static readonly Animation EatUp = new Animation("eat up")
        .Move("carrot", (0, 0, 0), (0.4f, -1.3f, 1.2f, Ease.OutBack), (1.5f, -1.7f, 1.2f))
        .Rotate("carrot", (0, 0), (0.4f, 80)).Scale("carrot", (0.4f, 1), (0.6f, 0.8f), (0.9f, 0.8f), (1, 0.5f), (1.3f, 0.5f), (1.4f, 0))
        .At(1.5f, nameof(MathShootingOutro.Swallow)).At(2.3f, nameof(MathShootingOutro.Burp))
        .Squash("pytt", 1.5f, 0.1f).Squash("pytt", 2.3f, 0.18f);

    public static readonly Animation Bob = new Animation("bob").Move("", Axis.X, (0, 0), (7, -0.9f), (14, 0))
        .Rotate("", (0, -3), (1.75f, 3), (3.5f, -3), (5.25f, 3), (7, -3), (8.75f, 3), (10.5f, -3), (12.25f, 3), (14, -3)).Loop();

    /// <summary>Head down, tail up.</summary>
    public static readonly Animation Dip = new Animation("dip").Sound(0, "splash").Sound(1.5f, "worm")
        .Rotate("", (0, 0), (0.3f, 120, Ease.OutBack), (1.4f, 110), (1.7f, 0, Ease.OutBack))
        .Move("", Axis.Y, (0, 0), (0.3f, -0.2f), (1.4f, -0.2f), (1.7f, 0));
}
