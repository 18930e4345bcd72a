namespace Pao.Rooms.Garden;

/// <summary>What nobody has planted: nettles, mushrooms, and a flower in the wrong place.</summary>
static class Corner
{
    public static readonly Animation Sway = new Animation("sway").Rotate("", (0, 0), (1, 2.5f), (3, -2.5f), (4, 0)).Loop();

    public static readonly Animation Stir = new Animation("StartAnimation")
        .At(0.05f, nameof(NettleLeafController.playAudio))
        .Scale("", Axis.Y, (0, 1), (0.08f, 0.85f), (0.3f, 1.12f), (0.5f, 0.97f), (0.7f, 1))
        .Rotate("", (0, 0), (0.1f, 12), (0.25f, -10), (0.4f, 9), (0.55f, -6), (0.75f, 3), (1, 0));

    static readonly Animation opened = new Animation("opened")
        .Swap("mushroom-folded", "mushroom-unfolded", 0.2f)
        .Scale("mushroom-folded", Axis.X, (0, 1), (0.2f, 1.3f))
        .Scale("mushroom-unfolded", Axis.X, (0.2f, 0.5f), (0.45f, 1.12f, Ease.OutBack), (0.6f, 1))
        .Scale("mushroom-unfolded", Axis.Y, (0.2f, 1.4f), (0.45f, 0.9f), (0.6f, 1))
        .Show("glow-worm", (0, false), (0.3f, true))
        .Move("glow-worm", Axis.Y, (0.3f, 0.3f), (0.9f, 0, Ease.OutBounce))
        .Rotate("glow-worm", (0.9f, 0), (1.2f, 10), (1.7f, -10), (2.2f, 7), (2.6f, 0));

    static readonly Animation closed = new Animation("closed")
        .Swap("mushroom-unfolded", "mushroom-folded", 0.15f).Show("glow-worm", (0, false))
        .Scale("mushroom-unfolded", Axis.X, (0, 1), (0.15f, 0.5f))
        .Scale("mushroom-folded", Axis.X, (0.15f, 1.3f), (0.35f, 0.9f), (0.5f, 1))
        .At(0.5f, nameof(MushroomBlackController.ResetMushroom));

    static readonly Animation awake = new Animation("awake")
        .Rotate("", (0, 0), (1.1f, 2), (3.3f, -2), (4.4f, 0))
        .Rotate("red-flower-head", (0, 0), (1.5f, -5), (3.5f, 5), (4.4f, 0))
        .Loop();

    static readonly Animation asleep = Nod(new Animation("asleep"))
        .Rotate("red-flower-head", (0, 32), (1.6f, 36), (3.2f, 32))
        .Scale("red-flower-head", (0, 0.86f), (1.6f, 0.9f), (3.2f, 0.86f))
        .Loop();

    static readonly Animation shake = new Animation("shake")
        .At(0, nameof(RedFlowerController.PlayShakeSound))
        .Rotate("", (0, 0), (0.1f, 9), (0.3f, -8), (0.5f, 7), (0.7f, -4), (1, 0))
        .Rotate("red-flower-head", (0, 0), (0.9f, 360, Ease.OutQuad))
        .Scale("red-flower-head", (0, 1), (0.15f, 0.85f), (0.45f, 1.2f), (0.9f, 1));

    /// <summary>The flower turns over and sleeps on.</summary>
    static readonly Animation turnOver = Nod(new Animation("turn-over"))
        .At(0, nameof(RedFlowerController.PlayShakeSound))
        .Rotate("red-flower-head", (0, 32), (0.5f, 10), (1, -32, Ease.InOutQuad), (2, -32), (2.8f, 32, Ease.InOutQuad))
        .Scale("red-flower-head", (0, 0.86f), (0.4f, 0.95f), (2.8f, 0.86f));

    public static void FoldMushroom(Animator mushroom)
    {
        mushroom.State("Closed");
        mushroom.State("Open", opened);
        mushroom.State("Close", closed).To("Closed");
        mushroom.FromAnyTo("Open").When("Open");
        mushroom.FromAnyTo("Close").When("Close");
    }

    public static void GrowFlower(Animator flower)
    {
        AnimatorState day = flower.State("Awake", awake), night = flower.State("Asleep", asleep);
        day.To("Asleep").When("Sleep").Fade(1);
        day.To("ShakeAwake").When("Shake").Fade(0.08f);
        night.To("Awake").When("WakeUp").Fade(0.6f);
        night.To("ShakeAsleep").When("Shake").Fade(0.1f);
        flower.State("ShakeAwake", shake).To("Awake").Fade(0.2f);
        flower.State("ShakeAsleep", turnOver).To("Asleep").Fade(0.2f);
    }

    static Animation Nod(Animation animation) => animation
        .Swap("red-flower-eyes", "red-flower-eyes-shut", 0)
        .Rotate("", (0, -3));
}
