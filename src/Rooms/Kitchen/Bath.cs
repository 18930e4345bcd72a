namespace Pao.Rooms.Kitchen;

/// <summary>A goose in the sink. Nobody knows who lives under her hat until she honks.</summary>
static class Bath
{
    public static readonly Animation Bathe = RiseBubble(new Animation("bathe"), "bubble-2", 4.5f, -0.3f, 2.2f)
        .Rotate("goose-neck", (0, 0), (1.6f, 2.5f), (3.4f, -1.5f), (5.2f, 2), (7, 0))
        .Move("goose", Axis.Y, (0, 0), (1.7f, -0.04f), (3.5f, 0), (5.2f, -0.04f), (7, 0))
        .Rotate("goose-wing", (0, 0), (2.4f, 0), (2.55f, 9), (2.7f, 0), (2.85f, 9), (3, 0))
        .Loop();

    public static readonly Animation Honk = new Animation("honk")
        .Sound(0, "goose-honk").Sound(0.62f, "pop")
        .Rotate("goose-jaw", (0, 0), (0.05f, -24), (0.2f, -18), (0.26f, 0), (0.33f, -28), (0.56f, -20), (0.64f, 0))
        .Rotate("goose-neck", (0, 0), (0.08f, -7), (0.25f, 2), (0.36f, -9), (0.6f, 3), (1.9f, 0))
        .Scale("goose-neck", Axis.Y, (0, 1), (0.08f, 1.09f), (0.26f, 0.97f), (0.36f, 1.13f), (0.65f, 0.98f), (0.9f, 1))
        .Move("goose-hat", (0, 0, 0), (0.3f, 0, 0), (0.55f, 0.05f, 0.62f, Ease.OutQuad), (1.7f, 0.02f, 0.56f), (1.95f, 0, 0, Ease.InQuad),
            (2.05f, 0, 0.08f), (2.15f, 0, 0))
        .Rotate("goose-hat", (0.3f, 0), (0.55f, 16), (1.1f, 8), (1.7f, 14), (1.95f, 0))
        .Show("chick", (0, false), (0.3f, true), (2, false))
        .Scale("chick", Axis.Y, (0.3f, 1), (0.5f, 1.35f), (0.65f, 0.95f), (0.8f, 1.05f), (1.6f, 1.05f), (1.8f, 0.7f), (2, 1))
        .Rotate("chick", (0.8f, 0), (0.95f, 12), (1.2f, -12), (1.45f, 8), (1.6f, 0));

    public static readonly Animation Splash =
        RiseBubble(RiseBubble(RiseBubble(RiseBubble(new Animation("splash"),
            "bubble-1", 0.2f, -0.5f, 3.1f), "bubble-3", 0.3f, 0.2f, 3.6f), "bubble-4", 0.42f, 0.6f, 2.6f), "bubble-2", 0.55f, -0.2f, 4)
        .Sound(0, "goose-splash").Sound(0.42f, "goose-splash").Sound(1.8f, "pop").Sound(2.15f, "pop").Sound(2.4f, "pop")
        .Move("goose", (0, 0, 0), (0.12f, 0, -0.4f), (0.32f, 0, 0.12f), (0.5f, 0, -0.34f), (0.75f, 0, 0.08f), (1, 0, 0))
        .Rotate("goose-neck", (0, 0), (0.12f, -20), (0.35f, 12), (0.55f, -16), (0.85f, 6), (1.2f, 0))
        .Rotate("goose-wing", (0, 0), (0.1f, 55), (0.22f, -5), (0.34f, 60), (0.46f, -5), (0.6f, 45), (0.8f, 0))
        .Rotate("goose-hat", (0, 0), (0.15f, 12), (0.4f, -10), (0.7f, 7), (1, 0))
        .Scale("sink", Axis.Y, (0, 1), (0.1f, 0.95f), (0.3f, 1.04f), (0.5f, 0.96f), (0.8f, 1));

    /// <summary>One bubble that grows, sways up and bursts.</summary>
    static Animation RiseBubble(Animation animation, string bubble, float start, float aside, float height)
    {
        float end = start + 0.8f + height * 0.32f;
        return animation
            .Show(bubble, (0, false), (start, true), (end, false))
            .Move(bubble, Axis.Y, (start, 0), (end, height, Ease.OutSine))
            .Move(bubble, Axis.X, (start, 0), (start + 0.5f, aside), (start + 1.1f, aside * 0.3f), (end, aside * 1.4f))
            .Scale(bubble, (start, 0.1f), (start + 0.5f, 1, Ease.OutBack), (end - 0.1f, 1.1f), (end, 1.5f))
            .Fade(bubble, (start, 1), (end - 0.1f, 1), (end, 0));
    }
}
