namespace Pao.Rooms.Bedroom;

/// <summary>The curtain, its two lodgers, and what passes by in the stories outside.</summary>
static class Window
{
    /// <summary>How much of each half is left at the side.</summary>
    const float Drawn = 0.24f;

    public static void TeachCurtain(Animator curtain)
    {
        curtain.KeepsState = true;
        curtain.State("Closed", Drapes("closed", (0, 1)));
        curtain.State("Open", Drapes("open", (0, Drawn)));
        // First a small tug, then the whole way.
        curtain.State("Opens", Drapes("opens", (0, 1), (0.1f, 0.88f), (0.18f, 0.92f), (0.6f, Drawn, Ease.OutBack))
            .At(0.18f, nameof(PAORoomCurtainController.PlayCurtainSound))).To("Open").AtEnd();
        curtain.State("Closes", Drapes("closes", (0, Drawn), (0.45f, 1.03f, Ease.InOutQuad), (0.6f, 0.98f), (0.72f, 1))).To("Closed")
            .AtEnd();
        curtain.FromAnyTo("Open").When("IsOpen");
        curtain.FromAnyTo("Closed").When("IsClosed");
        curtain.FromAnyTo("Opens").When("CurtainOpen").Fade(0.1f);
        curtain.FromAnyTo("Closes").When("CurtainClose").Fade(0.1f);
    }

    public static void TeachMouse(Animator mouse)
    {
        mouse.State("Hidden", new Animation("hidden").Show("window-mouse", (0, false)));
        mouse.State("Animation_1", PopUp).To("Hidden").AtEnd();
        mouse.State("Animation_2", Giggle).To("Hidden").AtEnd();
        mouse.FromAnyTo("Animation_1").When("Animation_1");
        mouse.FromAnyTo("Animation_2").When("Animation_2");
    }

    public static readonly Animation Wait = new Animation("wait")
        .Scale("rainbow-mouse", Axis.Y, (0, 1), (0.8f, 1.04f), (1.6f, 1), (9, 1))
        .Ride(9)
        .Loop();

    public static readonly Animation Slide = new Animation("slide").Ride(0);

    public static readonly Animation Swim = new Animation("swim")
        .Move("whale", Axis.X, (0, 0), (7, 0.5f, Ease.InOutSine), (14, 0, Ease.InOutSine))
        .Move("whale", Axis.Y, (0, 0), (3.5f, 0.25f), (7, 0), (10.5f, -0.2f), (14, 0))
        .Rotate("whale-fin", (0, 0), (1.7f, 16), (3.5f, 0), (5.2f, 16), (7, 0), (8.7f, 16), (10.5f, 0), (12.2f, 16), (14, 0))
        .Rotate("seaweed-1", (0, -5), (3.5f, 5), (7, -5), (10.5f, 5), (14, -5))
        .Rotate("seaweed-2", (0, 5), (3.5f, -5), (7, 5), (10.5f, -5), (14, 5))
        .Move("sea-fish", Axis.X, (0, 3), (9, -2.6f, Ease.Linear), (14, -2.6f))
        .Move("sea-bubbles", Axis.Y, (0, 0), (5, 4.2f, Ease.Linear), (7, 4.2f), (7.01f, -0.4f), (12, 4.2f, Ease.Linear), (14, 4.2f));

    public static readonly Animation Fly = new Animation("fly")
        .Move("rocket", (0, -2, -2.4f), (5, 3.4f, 3.6f, Ease.Linear), (12, 3.4f, 3.6f))
        .Rotate("planet", (0, -4), (6, 4), (12, -4))
        .Move("planet", Axis.Y, (0, 0), (6, 0.14f), (12, 0));

    public static readonly Animation Munch = new Animation("munch")
        .Rotate("longneck", (0, 0), (2.5f, 3), (5, 0), (7.5f, -2), (10, 0))
        .Rotate("longneck-head", (0, 0), (2, -6), (5, 0), (7, 7), (10, 0))
        .Rotate("longneck-jaw", (0, 0), (0.5f, 9), (1, 0), (1.5f, 9), (2, 0), (2.5f, 9), (3, 0), (6, 0), (6.5f, 9), (7, 0), (7.5f, 9),
            (8, 0), (10, 0))
        .Rotate("longneck-leaf", (0, 0), (0.5f, -12), (1, 0), (1.5f, -12), (2, 0), (2.5f, -12), (3, 0), (10, 0))
        .Rotate("jungle-leaves", (0, 0), (2.5f, 4), (5, 0), (7.5f, 4), (10, 0));

    static readonly Animation PopUp = new Animation("pop-up")
        .At(0.05f, nameof(MouseInWindowController.PlayPopUpSound))
        .Rise(0, 0.2f, 2.4f)
        .Move("window-mouse-eyes", Axis.X, (0.5f, 0), (0.6f, -0.05f), (1.2f, -0.05f), (1.3f, 0.05f), (1.9f, 0.05f), (2, 0));

    static readonly Animation Giggle = new Animation("giggle")
        .At(0.4f, nameof(MouseInWindowController.PlayGiggleSound))
        .Rise(0, 0.35f, 2.2f)
        .Rotate("window-mouse", (0.4f, 0), (0.55f, 9), (0.7f, -9), (0.85f, 8), (1, -8), (1.15f, 6), (1.3f, 0));

    static Animation Drapes(string name, params Key<float>[] widths) =>
        new Animation(name).Scale("drape-left", Axis.X, widths).Scale("drape-right", Axis.X, widths);

    static Animation Rise(this Animation animation, float time, float seconds, float leaves) => animation
        .Show("window-mouse", (0, true), (leaves + 0.2f, false))
        .Scale("window-mouse", Axis.Y, (time, 0.05f), (time + seconds, 1.12f, Ease.OutBack), (time + seconds + 0.15f, 1), (leaves, 1),
            (leaves + 0.2f, 0.05f, Ease.InSine));

    /// <summary>A rainbow appears, she slides over it, and comes back the same way.</summary>
    static Animation Ride(this Animation animation, float time) => animation
        .Show("rainbow", (0, false), (time, true), (time + 3.4f, false))
        .Scale("rainbow", (time, 0.05f), (time + 0.4f, 1, Ease.OutBack), (time + 3.1f, 1), (time + 3.4f, 0.05f, Ease.InBack))
        .At(time + 0.5f, nameof(RainbowMouseController.PlayFiuSound)).At(time + 1.9f, nameof(RainbowMouseController.PlayFiuBackwardsSound))
        .Move("rainbow-mouse", Axis.X, (time + 0.5f, 0), (time + 1.4f, 1.9f, Ease.InOutSine), (time + 1.9f, 1.9f),
            (time + 2.8f, 0, Ease.InOutSine))
        .Move("rainbow-mouse", Axis.Y, (time + 0.5f, 0), (time + 0.95f, 1.2f, Ease.OutSine), (time + 1.4f, 0, Ease.InSine),
            (time + 1.9f, 0), (time + 2.35f, 1.2f, Ease.OutSine), (time + 2.8f, 0, Ease.InSine))
        .Rotate("rainbow-mouse", (time + 0.5f, 0), (time + 0.6f, 40), (time + 1.3f, -40), (time + 1.45f, 0), (time + 1.9f, 0),
            (time + 2, -40), (time + 2.7f, 40), (time + 2.85f, 0));
}
