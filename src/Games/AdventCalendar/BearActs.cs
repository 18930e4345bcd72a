namespace Pao.Games.AdventCalendar;

/// <summary>The bear is glad about everything that he is given.</summary>
static class BearActs
{
    const string Rest = "rest";

    static readonly Animation breathe = new Animation("breathe")
        .Scale("torso", Axis.Y, (0, 1), (1.5f, 1.02f, Ease.InOutSine), (3, 1, Ease.InOutSine))
        .Move("head", Axis.Y, (0, 0), (1.5f, 0.04f, Ease.InOutSine), (3, 0, Ease.InOutSine))
        .Rotate("arm-left", (0, 0), (1.5f, -4, Ease.InOutSine), (3, 0, Ease.InOutSine))
        .Rotate("arm-right", (0, 0), (1.5f, 4, Ease.InOutSine), (3, 0, Ease.InOutSine)).Loop();

    /// <summary>In new clothes he turns to see himself from all sides.</summary>
    static readonly Animation clothesOn = new Animation("clothes on")
        .Scale("", Axis.X, (0, 1), (0.2f, -1, Ease.InOutSine), (0.4f, 1, Ease.InOutSine), (0.6f, -1, Ease.InOutSine),
            (0.85f, 1, Ease.InOutSine))
        .Rotate("arm-left", (0, 0), (0.2f, -70), (0.8f, -70), (1.1f, 0)).Rotate("arm-right", (0, 0), (0.2f, 70), (0.8f, 70), (1.1f, 0));

    /// <summary>The new hat weighs something, up there.</summary>
    static readonly Animation hatOn = new Animation("hat on")
        .Scale("head", Axis.Y, (0, 1), (0.1f, 0.82f), (0.3f, 1.1f), (0.45f, 0.97f), (0.6f, 1))
        .Rotate("head", (0, 0), (0.3f, 0), (0.5f, 9), (0.75f, -9), (1, 0, Ease.InOutSine))
        .Rotate("arm-right", (0, 0), (0.35f, 130, Ease.OutBack), (0.8f, 130), (1.1f, 0, Ease.InOutSine));

    static readonly Animation shoesOn = new Animation("shoes on")
        .Move("leg-left", Axis.Y, (0, 0), (0.12f, 0.4f), (0.25f, 0), (0.5f, 0), (0.62f, 0.4f), (0.75f, 0))
        .Move("leg-right", Axis.Y, (0, 0), (0.25f, 0), (0.37f, 0.4f), (0.5f, 0), (0.75f, 0), (0.87f, 0.4f), (1, 0))
        .Rotate("torso", (0, 0), (0.12f, -4), (0.37f, 4), (0.62f, -4), (0.87f, 4), (1, 0));

    static readonly Animation jump = new Animation("jump")
        .Scale("", Axis.Y, (0, 1), (0.15f, 0.85f), (0.3f, 1.08f), (0.6f, 1), (0.7f, 0.9f), (0.85f, 1.08f), (1.15f, 1), (1.25f, 0.92f),
            (1.4f, 1))
        .Hop("", 0.15f, 0.62f, 0.9f).Hop("", 0.7f, 1.17f, 0.9f)
        .Rotate("arm-left", (0, 0), (0.25f, -130), (1.1f, -130), (1.4f, 0))
        .Rotate("arm-right", (0, 0), (0.25f, 130), (1.1f, 130), (1.4f, 0));

    static readonly Animation sway = new Animation("sway")
        .Rotate("", (0, 0), (0.3f, 9, Ease.InOutSine), (0.7f, -9, Ease.InOutSine), (1.1f, 9, Ease.InOutSine), (1.5f, -9, Ease.InOutSine),
            (1.8f, 0, Ease.InOutSine))
        .Rotate("arm-left", (0, 0), (0.3f, -100), (0.7f, -30), (1.1f, -100), (1.5f, -30), (1.8f, 0))
        .Rotate("arm-right", (0, 0), (0.3f, 30), (0.7f, 100), (1.1f, 30), (1.5f, 100), (1.8f, 0));

    public static void Teach(Animator bear)
    {
        bear.State(Rest, breathe);
        foreach ((string trigger, Animation act) in ((string, Animation)[])
            [("ClothesOn", clothesOn), ("HatOn", hatOn), ("ShoesOn", shoesOn), ("ravavReady1", jump), ("ravavReady2", sway)])
        {
            bear.State(trigger, act).To(Rest).Fade(0.2f);
            bear.FromAnyTo(trigger).When(trigger).Fade(0.1f);
        }
    }
}
