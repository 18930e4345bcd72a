namespace Pao.Rooms.Meadow;

/// <summary>An owl who wants to sleep, somebody much too heavy for a tree, and the fastest tortoise in the world.</summary>
static class Tree
{
    public static readonly Animation Sleep = new Animation("sleep")
        .Scale("owl", Axis.Y, (0, 1), (1.7f, 1.04f), (3.6f, 1))
        .Rotate("owl-bobble", (0, 0), (1, 7), (2, 0), (3, -7), (3.6f, 0))
        .Loop();

    /// <summary>Her face goes all the way round.</summary>
    public static readonly Animation Hoot = new Animation("hoot")
        .Sound(0, "owl").Sound(1.15f, "owl")
        .Show("owl-lids", (0, true), (0.05f, false), (2.9f, true))
        .Scale("owl", Axis.Y, (0, 1), (0.12f, 1.12f, Ease.OutBack), (0.4f, 1.02f), (2.7f, 1.02f), (3, 1))
        .Move("owl-face", Axis.X, (0, 0), (0.6f, 0), (0.85f, 0.36f, Ease.InQuad), (1.1f, 0.36f), (1.11f, -0.36f), (1.4f, 0, Ease.OutQuad),
            (1.6f, 0), (1.85f, 0.36f, Ease.InQuad), (2, 0.36f), (2.01f, -0.36f), (2.3f, 0, Ease.OutQuad))
        .Scale("owl-face", Axis.X, (0.6f, 1), (0.85f, 0.08f, Ease.InQuad), (1.1f, 0.08f), (1.4f, 1, Ease.OutQuad), (1.6f, 1),
            (1.85f, 0.08f, Ease.InQuad), (2, 0.08f), (2.3f, 1, Ease.OutQuad))
        .Show("owl-face", (0, true), (0.85f, false), (1.11f, true), (1.85f, false), (2.01f, true))
        .Rotate("owl-bobble", (0, 0), (0.15f, 40), (0.4f, -20), (0.85f, -50), (1.3f, 40), (1.9f, -50), (2.3f, 40), (2.7f, -10), (3, 0));

    /// <summary>The tree, woken by day, grumbles: not before the evening!</summary>
    public static readonly Animation Grumble = new Animation("grumble")
        .Sound(0, "owl-grumbles")
        .Show("owl-lids", (0, true), (0.05f, false), (0.35f, true))
        .Rotate("owl-wing-1", (0, 0), (0.2f, -110, Ease.OutBack), (0.5f, -100), (0.75f, 0))
        .Rotate("owl-wing-2", (0, 0), (0.2f, 110, Ease.OutBack), (0.5f, 100), (0.75f, 0))
        .Move("owl-cap", Axis.Y, (0, 0), (0.25f, 0.08f), (0.5f, -0.42f, Ease.InQuad), (2.6f, -0.42f), (3, 0))
        .Move("owl-cap", Axis.X, (0.25f, 0), (0.5f, -0.04f), (2.6f, -0.04f), (3, 0))
        .Scale("owl-cap", Axis.X, (0.25f, 1), (0.5f, 1.2f), (2.6f, 1.2f), (3, 1))
        .Scale("owl-cap", Axis.Y, (0.25f, 1), (0.5f, 1.85f, Ease.InQuad), (2.6f, 1.85f), (3, 1))
        .Scale("owl-bobble", Axis.Y, (0.25f, 1), (0.5f, 0.6f, Ease.InQuad), (2.6f, 0.6f), (3, 1))
        .Rotate("owl-head", (0.6f, 0), (0.85f, 6), (1.1f, -6), (1.35f, 5), (1.6f, 0))
        .Rotate("owl-bobble", (0.4f, 0), (0.6f, 30), (0.9f, -20), (1.3f, 0));

    /// <summary>Pytt hangs there by his rubber arms, and waits for somebody to climb with.</summary>
    public static readonly Animation Hang = new Animation("hang").Rotate("", (0, -3), (1.3f, 3, Ease.InOutSine), (2.6f, -3, Ease.InOutSine))
        .Loop();

    public static readonly Animation Stretch = new Animation("stretch").Sound(0, "rubber")
        .Scale("", Axis.Y, (0, 1), (0.2f, 1.25f, Ease.OutQuad), (0.45f, 0.85f), (0.7f, 1.1f), (1, 1));

    /// <summary>The owl lives in its mouth.</summary>
    public static readonly Animation Look = new Animation("look")
        .Sound(0, "trunk-knock").Sound(0.7f, "trunk-hm")
        .Show("bark-eyes", (0, false), (0.05f, true), (2.6f, false))
        .Scale("bark-eyes", Axis.Y, (0.05f, 0.05f), (0.25f, 1.1f, Ease.OutBack), (1.3f, 1), (1.37f, 0.05f), (1.45f, 1), (2.5f, 1),
            (2.6f, 0.05f))
        .Move("bark-pupils", (0.3f, 0, 0), (0.6f, 0.02f, -0.08f), (1.3f, 0.02f, -0.08f), (1.6f, -0.07f, 0.02f), (2, -0.07f, 0.02f),
            (2.2f, 0.07f, 0.02f), (2.6f, 0.07f, 0.02f));

    /// <summary>The tree is ticklish.</summary>
    public static readonly Animation Laugh = new Animation("laugh")
        .Sound(0, "trunk-laugh")
        .Show("bark-laugh", (0, false), (0.03f, true), (1.9f, false))
        .Move("bark-laugh", Axis.Y, (0, 0), (0.12f, 0.08f), (0.3f, 0), (0.42f, 0.08f), (0.6f, 0), (0.72f, 0.08f), (0.9f, 0), (1.02f, 0.08f),
            (1.2f, 0), (1.32f, 0.05f), (1.5f, 0))
        .Scale("", Axis.X, (0, 1), (0.12f, 1.03f), (0.3f, 0.98f), (0.42f, 1.03f), (0.6f, 0.98f), (0.72f, 1.03f), (0.9f, 0.98f),
            (1.02f, 1.02f), (1.3f, 1));

    /// <summary>Is there anybody?</summary>
    public static readonly Animation Rustle = new Animation("rustle")
        .Sound(0, "leaves")
        .Shake()
        .Show("tree-eyes", (0, false), (0.5f, true), (2.5f, false))
        .Scale("tree-eyes", Axis.Y, (0.5f, 0.05f), (0.62f, 1), (1.2f, 1), (1.27f, 0.05f), (1.35f, 1), (2.4f, 1), (2.5f, 0.05f))
        .Move("tree-eyes", Axis.X, (0.6f, 0), (0.8f, -0.08f), (1.4f, -0.08f), (1.6f, 0.1f), (2.5f, 0.1f));

    public static readonly Animation Elephant = new Animation("elephant")
        .Sound(0, "leaves").Sound(1.1f, "elephant").Sound(3.4f, "leaves")
        .Shake()
        .Show("tree-eyes", (0, false), (0.3f, true), (3.5f, false))
        .Scale("tree-eyes", Axis.Y, (0.3f, 0.05f), (0.42f, 1), (1.1f, 1), (1.2f, 0.3f), (1.9f, 0.3f), (2, 1.1f), (3.4f, 1), (3.5f, 0.05f))
        .Show("trunk", (0, false), (0.35f, true), (3.6f, false))
        .Scale("trunk", Axis.Y, (0.35f, 0.1f), (0.85f, 1.1f, Ease.OutBack), (1.05f, 1), (3.2f, 1), (3.6f, 0.1f, Ease.InBack))
        .Rotate("trunk", (0.8f, 0), (1.1f, -12), (1.3f, 28, Ease.OutBack), (1.45f, 24), (1.6f, 30), (1.75f, 24), (1.95f, 28), (2.4f, -6),
            (2.9f, 4), (3.2f, 0));

    public static readonly Animation Dangle = new Animation("dangle").Rotate("", (0, 0), (1.5f, 1.6f), (4.5f, -1.6f), (6, 0)).Loop();

    public static readonly Animation Ride = new Animation("ride")
        .Sound(0, "pop").Sound(0.55f, "tortoise").Sound(2.45f, "tortoise")
        .Rotate("", (0, 0), (0.6f, -9), (1.3f, 20), (2.1f, -28), (3, 32), (3.9f, -28), (4.7f, 18), (5.5f, -10), (6.2f, 4), (6.8f, 0))
        .Show("tortoise-head", (0, false), (0.08f, true), (6.3f, false))
        .Scale("tortoise-head", (0.08f, 0.2f), (0.35f, 1, Ease.OutBack), (6, 1), (6.3f, 0.1f, Ease.InBack))
        .Rotate("tortoise-head", (0.5f, 0), (1.3f, 14), (2.1f, -18), (3, 18), (3.9f, -18), (4.7f, 10), (5.5f, 0))
        .Rotate("tortoise-tail", (0.5f, 0), (0.7f, 30), (0.9f, -30), (1.1f, 30), (1.3f, -30), (1.5f, 30), (1.7f, -30), (1.9f, 0))
        .Squash("tortoise-shell", 0, 0.1f);

    static Animation Shake(this Animation animation) => animation
        .Rotate("leaves", (0, 0), (0.1f, 0.8f), (0.25f, -0.8f), (0.4f, 0.7f), (0.55f, -0.5f), (0.75f, 0.3f), (0.95f, 0))
        .Fall("leaf-1", 0.1f, 5.1f).Fall("leaf-2", 0.3f, 5.6f).Fall("leaf-3", 0.5f, 5.2f).Fall("leaf-4", 0.2f, 5.7f);

    static Animation Fall(this Animation animation, string leaf, float time, float depth) => animation
        .Show(leaf, (0, false), (time, true), (time + 3, false))
        .Move(leaf, Axis.Y, (time, 0), (time + 2.5f, -depth, Ease.InSine), (time + 3, -depth))
        .Move(leaf, Axis.X, (time, 0), (time + 0.5f, 0.5f), (time + 1, -0.2f), (time + 1.5f, 0.5f), (time + 2, -0.1f), (time + 2.5f, 0.2f))
        .Rotate(leaf, (time, 0), (time + 0.5f, 50), (time + 1, -40), (time + 1.5f, 50), (time + 2, -40), (time + 2.5f, 0))
        .Fade(leaf, (time, 1), (time + 2.6f, 1), (time + 3, 0));
}
