namespace Pao.Rooms.Bathroom;

/// <summary>
/// The train that takes the dirty to their bath: into the foam, behind the towels, and out again behind the lost property office.
/// </summary>
static class Line
{
    const float Stop = 5.6f, BehindTowels = 14.2f, BehindOffice = -4.9f;

    public static void TeachTrain(Animator train)
    {
        train.State("Standing").To("Driving").When("Animate");
        train.State("Driving", Round).To("Standing").Unless("Animate");
    }

    /// <summary>For the engine and each wagon. They go behind things and come back, and must not forget that they roll.</summary>
    public static void TeachCar(Animator car, Animation waiting, Animation rolling)
    {
        car.KeepsState = true;
        car.State("Waiting", waiting).To("Rolling").When("Animate").Fade(0.2f);
        car.State("Rolling", rolling).To("Waiting").Unless("Animate").Fade(0.2f);
    }

    public static void TeachChain(Animator chain)
    {
        chain.State("Hanging").To("Pulled").When("Pull");
        chain.State("Pulled", Pull).To("Hanging");
    }

    public static readonly Animation Snort = new Animation("snort")
        .Scale("pig", Axis.Y, (0, 1), (1.5f, 1.04f), (3, 1))
        .Scale("pig-snout", (2.2f, 1), (2.35f, 1.2f), (2.5f, 1), (2.65f, 1.2f), (2.8f, 1), (4, 1)).Loop();

    public static readonly Animation Nod = new Animation("nod").Rotate("zebra", (0, 0), (1.4f, 3), (3.1f, -2), (4.6f, 0)).Loop();

    public static readonly Animation Steam = new Animation("steam")
        .Scale("engine-body", Axis.Y, (0, 1), (0.9f, 1.02f), (1.8f, 1)).Puff("puff-1", 0).Lasts(3.6f).Loop();

    public static readonly Animation RollEngine = Spin(new Animation("roll-engine"), "wheel-5", "wheel-6", "wheel-7")
        .Move("engine-body", Axis.Y, (0, 0), (0.15f, 0.04f), (0.3f, 0), (0.45f, 0.04f), (0.6f, 0)).Puff("puff-1", 0).Puff("puff-2", 0.6f)
        .Lasts(1.8f).Loop();

    public static readonly Animation RollPig = Spin(new Animation("roll-pig"), "wheel-3", "wheel-4")
        .Rotate("pig", (0, 0), (0.3f, 5), (0.9f, -5), (1.2f, 0)).Loop();

    public static readonly Animation RollZebra = Spin(new Animation("roll-zebra"), "wheel-1", "wheel-2")
        .Rotate("zebra", (0, -3), (0.3f, 4), (0.6f, -3), (0.9f, 4), (1.2f, -3)).Loop();

    static readonly Animation Pull = new Animation("pull")
        .Scale("", Axis.Y, (0, 1), (0.14f, 1.14f), (0.45f, 0.95f), (0.6f, 1.02f), (0.75f, 1))
        .Rotate("", (0.2f, 0), (0.5f, 5), (0.9f, -4), (1.2f, 0))
        .At(1.2f, nameof(StartTrainBtn.ResetBtn));

    /// <summary>The pig comes out pink, and the zebra without her stripes.</summary>
    static readonly Animation Round = new Animation("round")
        .At(0.2f, nameof(TrainAnimationController.StartTrainSound)).At(2.5f, nameof(Washer.Wash))
        .At(11.6f, nameof(TrainAnimationController.StopTrainSound)).At(12.5f, nameof(TrainAnimationController.ResetTrain))
        .Move("", Axis.X, (0, 0), (0.3f, 0), (2.6f, Stop, Ease.InOutSine), (5.2f, Stop), (9, BehindTowels, Ease.Linear),
            (9.01f, BehindOffice), (9.6f, BehindOffice), (12.4f, 0, Ease.OutSine))
        // The line dips where the water is.
        .Move("", Axis.Y, (2.2f, 0), (2.6f, -0.6f), (5.1f, -0.6f), (5.4f, 0))
        .Show("engine", (0, true), (7.48f, false), (9.1f, true)).Show("wagon-1", (0, true), (8.24f, false), (9.1f, true))
        .Show("wagon-2", (0, true), (8.82f, false), (10.1f, true))
        .Swap("pig-mud", "pig-foam", 4, 9)
        .Show("zebra-stripes", (0, true), (4, false), (9, true)).Swap("zebra-eye", "zebra-shock", 4, 9);

    static Animation Spin(this Animation animation, params string[] wheels)
    {
        foreach (string wheel in wheels) animation.Rotate(wheel, (0, 0), (0.6f, -360, Ease.Linear), (0.601f, 0), (1.2f, -360, Ease.Linear));
        return animation;
    }

    static Animation Puff(this Animation animation, string puff, float time) => animation
        .Show(puff, (0, false), (time, true), (time + 1.1f, false))
        .Move(puff, (time, 0, 0), (time + 1.1f, -0.5f, 0.9f, Ease.OutSine))
        .Scale(puff, (time, 0.2f), (time + 0.4f, 1), (time + 1.1f, 1.4f));
}
