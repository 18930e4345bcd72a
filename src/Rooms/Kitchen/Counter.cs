namespace Pao.Rooms.Kitchen;

/// <summary>What stands beside the sink, and who lives under it.</summary>
static class Counter
{
    public static readonly Animation Toast = new Animation("toast")
        .Sound(0, "toaster-pop").Sound(0.95f, "toaster-ding")
        .Squash("toaster-body", 0, 0.14f).Squash("toaster-body", 0.95f, 0.1f)
        .Move("toast", Axis.Y, (0, 0), (0.05f, -0.12f), (0.5f, 1.75f, Ease.OutQuad), (0.95f, 0, Ease.InQuad))
        .Rotate("toast", (0.05f, 0), (0.95f, 360, Ease.Linear))
        .Swap("toaster-smile", "toaster-oh", 0.06f, 1)
        .Move("toaster-eyes", Axis.Y, (0, 0), (0.25f, 0.06f), (0.7f, 0.06f), (0.95f, 0));

    public static readonly Animation Clatter = new Animation("clatter")
        .Sound(0, "cup-2").Sound(0.09f, "cup-1").Sound(0.2f, "cup-3")
        .Squash("", 0, 0.12f)
        .Rotate("", (0, 0), (0.08f, 4), (0.18f, -4), (0.28f, 3), (0.4f, -2), (0.52f, 0));

    public static readonly Animation Water = new Animation("water")
        .Sound(0, "tap-water")
        .Rotate("tap-handle", (0, 0), (0.15f, 80, Ease.OutBack), (1.15f, 80), (1.35f, 0))
        .Show("tap-water", (0, false), (0.08f, true), (1.45f, false))
        .Scale("tap-water", Axis.Y, (0.08f, 0.1f), (0.25f, 1, Ease.InQuad), (1.25f, 1), (1.45f, 0.1f))
        .Scale("tap-water", Axis.X, (0.25f, 1), (0.4f, 1.15f), (0.55f, 0.9f), (0.7f, 1.15f), (0.85f, 0.9f), (1, 1.1f), (1.25f, 0.8f),
            (1.45f, 0.4f));

    /// <summary>Boo!</summary>
    public static readonly Animation Peekaboo = new Animation("peekaboo")
        .Sound(0, "curtain-swish").Sound(0.4f, "lodger-hello").Sound(3, "curtain-swish")
        .Scale("sink-curtain", Axis.X, (0, 1), (0.3f, 0.2f, Ease.OutBack), (3, 0.22f), (3.35f, 1, Ease.OutBack))
        .Scale("lodger", Axis.Y, (0, 0.7f), (0.3f, 0.7f), (0.5f, 1.15f, Ease.OutBack), (0.7f, 1), (2.7f, 1), (2.95f, 0.6f), (3.4f, 1))
        .Rotate("lodger", (0.6f, 0), (0.95f, 5), (1.35f, -5), (1.75f, 5), (2.2f, 0))
        .Rotate("lodger-arm", (0.5f, -30), (0.7f, 25), (0.9f, -20), (1.1f, 25), (1.3f, -20), (1.5f, 25), (1.9f, 0))
        .Move("lodger-eyes", Axis.X, (2, 0), (2.15f, -0.04f), (2.4f, -0.04f), (2.55f, 0.04f), (2.7f, 0));

    /// <summary>Behind one door of the cupboard its lodger waves with his hands.</summary>
    public static readonly Animation Wave = new Animation("wave")
        .Sound(0, "cupboard-opens").Sound(0.35f, "lodger-hello").Sound(2.9f, "cupboard-shuts")
        .Door("left-door", Axis.X, opens: 0, closes: 2.4f)
        .Show("hand", (0, false), (0.15f, true), (2.7f, false))
        .Scale("hand", Axis.Y, (0.15f, 0.2f), (0.5f, 1.1f, Ease.OutBack), (0.65f, 1), (2.3f, 1), (2.7f, 0.3f))
        .Rotate("glove", (0.5f, 0), (0.7f, 26), (0.95f, -22), (1.2f, 26), (1.45f, -22), (1.7f, 26), (2.1f, 0));

    /// <summary>Behind the next door he wiggles his feet.</summary>
    public static readonly Animation Wiggle = new Animation("wiggle")
        .Sound(0, "cupboard-opens").Sound(0.5f, "toes").Sound(2.9f, "cupboard-shuts")
        .Door("right-door", Axis.X, opens: 0, closes: 2.4f)
        .Show("foot-left", (0, false), (0.1f, true), (2.8f, false)).Show("foot-right", (0, false), (0.1f, true), (2.8f, false))
        .Rotate("foot-left", (0.4f, 0), (0.6f, 12), (0.85f, -4), (1.1f, 12), (1.35f, -4), (1.6f, 12), (1.9f, 0))
        .Rotate("foot-right", (0.4f, 0), (0.6f, -12), (0.85f, 4), (1.1f, -12), (1.35f, 4), (1.6f, -12), (1.9f, 0))
        .Squash("feet", 1.9f, 0.15f);

    /// <summary>Three knocks, then somebody looks who it was.</summary>
    public static readonly Animation Knock = new Animation("knock")
        .Sound(0, "mouse-knock").Sound(1.25f, "mouse-squeak").Sound(3.25f, "pop")
        .Move("mouse-door", Axis.X, (0, 0), (0.03f, 0.04f), (0.1f, 0), (0.17f, 0.05f), (0.24f, 0), (0.32f, 0.06f), (0.4f, 0))
        .Scale("mouse-door", Axis.X, (0.75f, 1), (1, 0.16f, Ease.OutBack), (3, 0.16f), (3.25f, 1, Ease.InQuad))
        .Show("mouse", (0, false), (1, true), (2.85f, false), (3.25f, true))
        .Scale("mouse", Axis.Y, (0, 0.1f), (1, 0.1f), (1.25f, 1.18f, Ease.OutBack), (1.4f, 1), (2.7f, 1), (2.85f, 0.1f), (3.25f, 0.1f),
            (3.3f, 1))
        .Rotate("mouse", (1.4f, 0), (1.6f, 9), (1.95f, 9), (2.15f, -9), (2.5f, -9), (2.7f, 0));

    /// <summary>Touched while looking out: that was too much.</summary>
    public static readonly Animation Fright = new Animation("fright")
        .Sound(0, "mouse-squeak").Sound(0.55f, "pop")
        .Hop("mouse", 0, 0.25f, 0.25f)
        .Show("mouse", (0, true), (0.35f, false), (0.55f, true))
        .Scale("mouse", Axis.Y, (0.12f, 1.1f), (0.25f, 0.9f), (0.35f, 0.1f), (0.55f, 0.1f), (0.6f, 1))
        .Scale("mouse-door", Axis.X, (0, 0.16f), (0.35f, 0.16f), (0.55f, 1, Ease.InQuad));
}
