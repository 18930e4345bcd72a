namespace Pao.Rooms.Kitchen;

/// <summary>What hangs, stands and flies around.</summary>
static class Corners
{
    /// <summary>One look out of the crate after the other, to see whether it is dinner time.</summary>
    public static readonly Animation Vegetables = new Animation("vegetables")
        .Sound(0, "vegetable-rustle").Sound(0.35f, "vegetable-rustle").Sound(1.9f, "vegetable-rustle")
        .Peek("turnip", 0, 0.62f).Peek("carrot", 0.18f, 0.72f).Peek("pumpkin", 0.36f, 0.6f);

    /// <summary>The orange goes in at the top, and comes out at the trunk.</summary>
    public static readonly Animation Juicer = new Animation("juicer")
        .Sound(0, "fruit-boing")
        .Move("juicer-orange", Axis.Y, (0, 0), (0.12f, 0.25f, Ease.OutQuad), (0.32f, -0.55f, Ease.InQuad), (1.5f, -0.55f),
            (1.8f, 0, Ease.OutBack))
        .Squash("juicer-head", 0.3f, 0.07f).Show("juicer-drops", (0, false), (0.6f, true), (1.3f, false))
        .Scale("juicer-cheeks", (0, 1), (0.35f, 1), (0.5f, 1.08f), (1.2f, 1));

    public static readonly Animation Cuckoo = new Animation("cuckoo")
        .Sound(0, "clock-cuckoo")
        .Swap("cuckoo", "clock-bird", 0.86f)
        .Scale("cuckoo", (0, 0.2f), (0.12f, 1.08f, Ease.OutBack), (0.2f, 1), (0.72f, 1), (0.86f, 0.15f, Ease.InSine))
        .Rotate("cuckoo", (0.1f, 0), (0.18f, 9), (0.32f, -3), (0.45f, 10), (0.7f, 0))
        .Rotate("cuckoo-jaw", (0.02f, 0), (0.08f, 18), (0.24f, 0), (0.34f, 0), (0.42f, 22), (0.68f, 0))
        .At(0.9f, nameof(CuckooClock.CallAgain));

    public static readonly Animation Pendulum = new Animation("pendulum")
        .Rotate("", (0, 0), (0.4f, 11, Ease.OutSine), (1.2f, -11), (1.6f, 0, Ease.InSine))
        .Sound(0.4f, "clock-tick").Sound(1.2f, "clock-tock");

    public static readonly Animation LampSwing = new Animation("swing").Sound(0, "lamp-click").Swing("", 6, 2.4f);

    public static readonly Animation Herbs = new Animation("herbs").Sound(0, "vegetable-rustle").Swing("", 15, 2);

    public static readonly Animation Garlic = new Animation("garlic").Sound(0, "clock-tock").Sound(0.2f, "clock-tick")
        .Sound(0.35f, "clock-tock").Swing("", 15, 1.7f);

    public static readonly Animation Sun = new Animation("sun")
        .Sound(0, "candle-sparkle")
        .Show("sun-face", (0, true), (2.4f, false))
        .Scale("", (0, 1), (0.12f, 0.9f), (0.4f, 1.2f, Ease.OutBack), (2.2f, 1.2f), (2.5f, 1))
        .Rotate("", (0.2f, 0), (0.6f, 12), (1.1f, -12), (1.6f, 10), (2.1f, 0));

    /// <summary>Out at one side of the window, and some time later in again at the other.</summary>
    public static readonly Animation Cloud = new Animation("cloud")
        .Move("", Axis.X, (0, 0), (16, 1.9f, Ease.Linear), (16.01f, -3.6f), (46, 0, Ease.Linear));

    public static readonly Animation Swallow = new Animation("swallow")
        .Move("", Axis.X, (0, -1.6f), (5, -1.6f), (10, 4, Ease.Linear), (23, 4))
        .Move("", Axis.Y, (5, 0), (6, 0.5f), (7, 0.2f), (8, 0.8f), (10, 0.6f))
        .Scale("", Axis.Y, (5, 1), (5.25f, -0.5f), (5.5f, 1), (5.75f, -0.5f), (6, 1), (7, 1), (7.25f, -0.5f), (7.5f, 1), (7.75f, -0.5f),
            (8, 1), (10, 0.8f));

    public static readonly Animation Fire = new Animation("fire")
        .Scale("", Axis.Y, (0, 1), (0.13f, 1.25f), (0.3f, 0.85f), (0.42f, 1.1f), (0.6f, 0.8f), (0.75f, 1.3f), (0.95f, 0.95f), (1.1f, 1.15f),
            (1.3f, 1))
        .Scale("", Axis.X, (0, 1), (0.3f, 1.03f), (0.6f, 0.98f), (0.95f, 1.03f), (1.3f, 1));

    public static readonly Animation Glow = new Animation("glow")
        .Fade("", (0, 1), (0.2f, 0.7f), (0.5f, 0.95f), (0.8f, 0.6f), (1.2f, 0.9f), (1.7f, 0.7f), (2.1f, 1));

    static Animation Peek(this Animation animation, string vegetable, float time, float height) => animation
        .Move(vegetable, Axis.Y, (time, 0), (time + 0.25f, height, Ease.OutBack), (time + 1.55f, height), (time + 1.75f, 0, Ease.InBack))
        .Rotate(vegetable, (time + 0.2f, 0), (time + 0.55f, 8), (time + 0.95f, -8), (time + 1.35f, 4), (time + 1.55f, 0));
}
