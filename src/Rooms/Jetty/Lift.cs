namespace Pao.Rooms.Jetty;

/// <summary>The lift goes down to those under water. They come up the wrong way round.</summary>
static class Lift
{
    static readonly Color dark = new(150, 120, 130);

    public static readonly Animation Float = new Animation("float")
        .Rotate("tentacles", (0, 0), (1, 3), (2, 0), (3, -3), (4, 0))
        .Move("octopus-head", Axis.Y, (0, 0), (2, -0.05f), (4, 0))
        .Rotate("octopus-arm", (0, 0), (1.5f, 10), (3, -5), (4, 0))
        .Loop();

    public static readonly Animation Greet = new Animation("greet")
        .Sound(0, "octopus")
        .Move("octopus-cap", Axis.Y, (0, 0), (0.25f, -0.6f, Ease.OutBack), (1, -0.6f), (1.25f, 0))
        .Rotate("octopus-cap", (0, 0), (0.25f, 18), (0.6f, -12), (1, 12), (1.25f, 0))
        .Rotate("octopus-arm", (0, 0), (0.2f, 60), (0.4f, 10), (0.6f, 60), (0.8f, 10), (1, 60), (1.3f, 0));

    public static readonly Animation Blub = new Animation("blub")
        .Sound(0, "bubbles").Sound(0.5f, "octopus")
        .Rotate("", (0, 0), (0.3f, 7), (0.6f, -7), (0.9f, 7), (1.2f, -7), (1.6f, 0))
        .Scale("tentacles", Axis.X, (0, 1), (0.3f, 1.2f), (0.6f, 0.9f), (0.9f, 1.2f), (1.2f, 0.9f), (1.6f, 1))
        .Show("bubbles", (0, false), (0.02f, true), (2, false))
        .Move("bubbles", Axis.Y, (0, 0), (2, 3.2f, Ease.InSine))
        .Move("bubbles", Axis.X, (0, 0), (0.5f, 0.1f), (1, -0.1f), (1.5f, 0.1f), (2, 0))
        .Fade("bubbles", (0, 0), (0.2f, 1), (1.6f, 1), (2, 0));

    /// <summary>The lamps blink when somebody calls the lift.</summary>
    public static void TeachLamps(Animator lamps)
    {
        lamps.State("off", new Animation("off").Tint("", (0, dark))).To("blink").When(CloseButtonController.Clicked);
        lamps.State("blink", new Animation("blink")
            .Tint("", (0, Color.White), (0.3f, Color.White), (0.35f, dark), (0.6f, dark), (0.65f, Color.White), (0.95f, Color.White),
                (1, dark), (1.3f, dark), (1.35f, Color.White), (2.2f, Color.White), (2.6f, dark)))
            .To("off").AtEnd();
    }

    public static void TeachButton(Animator button)
    {
        button.State("up").To("pressed").When(CloseButtonController.Clicked);
        button.State("pressed", new Animation("pressed")
            .Move("button-cap", (0, 0, 0), (0.06f, 0.02f, -0.08f), (0.16f, 0.02f, -0.08f), (0.3f, 0, 0))).To("up").AtEnd();
    }
}
