namespace Pao.Rooms.Garden;

/// <summary>What grows in the old boat.</summary>
static class Boat
{
    /// <summary>The carrot's legs, else its shoes would show below the boat.</summary>
    const float Short = 0.3f;

    public static readonly Animation Hang = new Animation("hang").Rotate("", (0, 0), (0.9f, 5), (2.7f, -5), (3.6f, 0)).Loop();

    /// <summary>Ripe, riper, too ripe.</summary>
    public static readonly Animation Grow = new Animation("Grow")
        .Scale("", (0, 1), (0.5f, 2.1f, Ease.OutBack), (0.62f, 2.3f), (0.66f, 0.2f), (0.9f, 0.2f), (1.3f, 1, Ease.OutBack))
        .Rotate("", (0.2f, 0), (0.32f, 8), (0.44f, -8), (0.56f, 8), (0.66f, 0));

    static readonly Animation peep = new Animation("peep")
        .Rotate("carrot-root", (0, 0), (1.2f, 2), (3, -2), (4, 0))
        .Move("carrot-root", Axis.Y, (0, 0), (2, 0.06f), (4, 0))
        .Scale("carrot-leg-1", Axis.Y, (0, Short)).Scale("carrot-leg-2", Axis.Y, (0, Short))
        .Show("carrot-sprout", (0, false))
        .Loop();

    /// <summary>The carrot jumps out, has long legs, and dives.</summary>
    static readonly Animation disappear = new Animation("disappear")
        .Move("carrot-root", Axis.Y, (0, 0), (0.12f, -0.12f), (0.5f, 1.6f, Ease.OutBack), (1.3f, 1.6f), (1.45f, 1.9f),
            (1.8f, -0.5f, Ease.InQuad))
        .Rotate("carrot-root", (0.5f, 0), (0.7f, 9), (0.9f, -9), (1.1f, 9), (1.3f, 0), (1.7f, 180, Ease.InQuad))
        .Scale("carrot-leg-1", Axis.Y, (0, Short), (0.3f, 1)).Scale("carrot-leg-2", Axis.Y, (0, Short), (0.3f, 1))
        .Rotate("carrot-leg-1", (0.3f, 0), (0.5f, 35), (0.65f, -35), (0.8f, 35), (0.95f, -35), (1.1f, 35), (1.3f, 0))
        .Rotate("carrot-leg-2", (0.3f, 0), (0.5f, -35), (0.65f, 35), (0.8f, -35), (0.95f, 35), (1.1f, -35), (1.3f, 0))
        .Scale("carrot-root", (1.5f, 1), (1.8f, 0.3f))
        .Show("carrot-root", (0, true), (1.8f, false))
        .Show("carrot-sprout", (0, false))
        .At(1.9f, nameof(CarrotController.SetCarrotToGrowState));

    static readonly Animation wait = new Animation("wait")
        .Swap("carrot-root", "carrot-sprout", 0)
        .Rotate("carrot-sprout", (0, 0), (0.5f, 7), (1.5f, -7), (2, 0))
        .Loop();

    static readonly Animation regrow = new Animation("regrow")
        .Swap("carrot-sprout", "carrot-root", 0)
        .Move("carrot-root", Axis.Y, (0, 0))
        .Scale("carrot-root", (0, 0.1f), (0.5f, 0.5f), (0.7f, 0.5f), (1.1f, 1.12f, Ease.OutBack), (1.4f, 1))
        .Scale("carrot-leg-1", Axis.Y, (0, Short)).Scale("carrot-leg-2", Axis.Y, (0, Short))
        .At(1.4f, nameof(CarrotController.ResetCarrot));

    public static void GrowCarrot(Animator carrot)
    {
        carrot.State("CarrotHalf_Idle", peep);
        carrot.State("Disappear", disappear).To("CarrotHalf_WaitsToGrow");
        carrot.State("CarrotHalf_WaitsToGrow", wait);
        carrot.State("Regrow", regrow).To("CarrotHalf_Idle").Fade(0.2f);
        carrot.FromAnyTo("Disappear").When("Disappear");
        carrot.FromAnyTo("Regrow").When("Regrow");
    }
}
