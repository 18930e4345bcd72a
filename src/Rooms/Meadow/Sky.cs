namespace Pao.Rooms.Meadow;

/// <summary>A sun who plays hide-and-seek, and the only sheep that ever became a cloud.</summary>
static class Sky
{
    public static readonly Animation Hide = new Animation("hide")
        .Sound(0, "sun-down").Sound(1.9f, "sun-up")
        .Show("sun-face", (0, true), (4.6f, false))
        .Move("", Axis.Y, (0, 0), (0.15f, 0.12f), (0.75f, -1.75f, Ease.InQuad), (1.15f, -1.75f), (1.4f, -1.05f, Ease.OutBack),
            (1.75f, -1.05f), (1.9f, -1.75f), (2.3f, -1.75f), (2.9f, 0.5f, Ease.OutBack), (3.8f, 0.5f), (4.6f, 0))
        .Rotate("", (1.15f, 0), (1.4f, 14), (1.75f, 14), (1.9f, 0), (2.6f, 0), (3, -10), (3.5f, 10), (4, 0));

    /// <summary>To the left, to the right, and round again.</summary>
    public static readonly Animation Graze = new Animation("graze")
        .Move("", Axis.X, (0, 0), (26, -4.4f, Ease.Linear), (64, 2, Ease.Linear), (76, 0, Ease.Linear))
        .Scale("sheep", Axis.X, (26, 1), (26.6f, -1), (64, -1), (64.6f, 1));

    public static readonly Animation Walk = new Animation("walk")
        .Step("sheep-leg-1", 16).Step("sheep-leg-2", -16).Step("sheep-leg-3", 16).Step("sheep-leg-4", -16)
        .Move("sheep-wool", Axis.Y, (0, 0), (0.5f, 0.03f), (1, 0), (1.5f, 0.03f), (2, 0))
        .Rotate("sheep-head", (0, 0), (1, 3), (2, 0))
        .Loop();

    /// <summary>The cloud wrings herself out, and after rain comes the rainbow.</summary>
    public static readonly Animation Rain = new Animation("rain")
        .Sound(0, "sheep").Sound(0.5f, "rain").Sound(2.5f, "rainbow")
        .Swap("sheep-eyes", "sheep-eyes-shut", 0.2f, 2.4f)
        .Scale("sheep-wool", Axis.X, (0, 1), (0.4f, 0.74f), (0.8f, 0.84f), (1.2f, 0.72f), (1.6f, 0.84f), (2.2f, 0.72f),
            (2.6f, 1.06f, Ease.OutBack), (2.9f, 1))
        .Scale("sheep-wool", Axis.Y, (0, 1), (0.4f, 1.15f), (0.8f, 1.02f), (1.2f, 1.16f), (1.6f, 1.02f), (2.2f, 1.14f), (2.6f, 0.96f),
            (2.9f, 1))
        .Show("rain", (0, false), (0.45f, true), (2.5f, false))
        .Move("rain", Axis.Y, (0.45f, 0.5f), (0.95f, -0.6f, Ease.Linear), (0.96f, 0.4f), (1.46f, -0.6f, Ease.Linear), (1.47f, 0.4f),
            (1.97f, -0.6f, Ease.Linear), (1.98f, 0.4f), (2.5f, -0.9f, Ease.Linear))
        .Fade("rain", (0.45f, 0), (0.6f, 1), (2.2f, 1), (2.5f, 0))
        .Show("rainbow", (0, false), (2.4f, true), (6.2f, false))
        .Scale("rainbow", (2.4f, 0.3f), (3.1f, 1, Ease.OutBack), (6.2f, 1))
        .Fade("rainbow", (2.4f, 0), (2.9f, 0.9f), (5.4f, 0.9f), (6.2f, 0));

    /// <summary>Under the wool she wears a bathing suit.</summary>
    public static readonly Animation Sneeze = new Animation("sneeze")
        .Sound(0, "sheep-sneeze").Sound(1.4f, "sheep").Sound(3.3f, "pop")
        .Rotate("sheep-head", (0, 0), (0.3f, -12), (0.65f, -24), (0.8f, 26), (1.1f, 0), (1.6f, 8), (2, -8), (2.4f, 8), (2.8f, 0))
        .Swap("sheep-eyes", "sheep-eyes-shut", 0.3f, 1)
        .Show("sheep-bare", (0, false), (0.78f, true), (3.4f, false))
        .Move("sheep-wool", (0, 0, 0), (0.76f, 0, 0), (1.3f, 2.1f, 0.7f, Ease.OutQuad), (2.7f, 2.5f, 0.35f), (3.3f, 0, 0, Ease.InQuad))
        .Rotate("sheep-wool", (0.76f, 0), (1.3f, -35), (2.7f, 20), (3.3f, 0))
        .Scale("sheep-wool", (0, 1), (0.65f, 1.12f), (0.8f, 0.8f), (1.3f, 0.9f), (3.2f, 0.9f), (3.4f, 1.12f), (3.6f, 1))
        .Move("sheep-bare", Axis.X, (1.3f, 0), (1.36f, 0.05f), (1.44f, -0.05f), (1.52f, 0.05f), (1.6f, -0.05f), (1.68f, 0.05f),
            (1.76f, -0.05f), (1.84f, 0));

    static Animation Step(this Animation animation, string leg, float degrees) =>
        animation.Rotate(leg, (0, 0), (0.5f, degrees), (1, 0), (1.5f, -degrees), (2, 0));
}
