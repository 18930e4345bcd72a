namespace Pao.Goos;

/// <summary>All that he and the smallest goo on his head can do.</summary>
static class GrumloMoves
{
    public const string Stand = "stand", Walk = "walk", Sleep = "sleep", Ride = "ride", Giggle = "giggle", Drum = "drum",
        ShakeDry = "shake-dry",
        Bow = "bow";

    /// <summary>What he does to pass the time.</summary>
    public static readonly string[] Idle = ["scratch", "wave", "sniff"];

    public static readonly Animation[] Own =
    [
        new Animation(Stand)
            .Scale("hulk", Axis.Y, (0, 1), (1.3f, 1.025f, Ease.InOutSine), (2.6f, 1, Ease.InOutSine))
            .Rotate("arm-1", (0, 0), (1.3f, -5, Ease.InOutSine), (2.6f, 0, Ease.InOutSine))
            .Rotate("arm-2", (0, 0), (1.3f, 5, Ease.InOutSine), (2.6f, 0, Ease.InOutSine))
            .Rotate("hulk", (0, 0), (2.6f, 0)).Rotate("head", (0, 0), (2.6f, 0)).Move("foot-1", (0, 0, 0)).Move("foot-2", (0, 0, 0))
            .Swap("eyes-open", "eyes-shut").Loop(),
        new Animation(Walk)
            .Rotate("hulk",
                (0, 0), (0.25f, 6, Ease.InOutSine), (0.5f, 0, Ease.InOutSine), (0.75f, -6, Ease.InOutSine), (1, 0, Ease.InOutSine))
            .Rotate("arm-1", (0, 0), (0.25f, -22), (0.5f, 0), (0.75f, 12), (1, 0))
            .Rotate("arm-2", (0, 0), (0.25f, -12), (0.5f, 0), (0.75f, 22), (1, 0))
            .Move("foot-2", (0, 0, 0), (0.25f, 0, 0.5f, Ease.OutSine), (0.5f, 0, 0, Ease.InSine), (1, 0, 0))
            .Move("foot-1", (0, 0, 0), (0.5f, 0, 0), (0.75f, 0, 0.5f, Ease.OutSine), (1, 0, 0, Ease.InSine))
            .Swap("eyes-open", "eyes-shut")
            .At(0.5f, nameof(GrumloScript.Step)).At(0.99f, nameof(GrumloScript.Step)).Loop(),
        new Animation(Sleep)
            .Scale("hulk", Axis.Y, (0, 0.9f), (1.4f, 0.98f, Ease.InOutSine), (3.4f, 0.9f, Ease.InOutSine))
            .Scale("hulk", Axis.X, (0, 1.05f), (1.4f, 1.08f, Ease.InOutSine), (3.4f, 1.05f, Ease.InOutSine))
            .Rotate("head", (0, 9), (1.4f, 6, Ease.InOutSine), (3.4f, 9, Ease.InOutSine))
            .Swap("eyes-shut", "eyes-open").At(0.2f, nameof(GrumloScript.Snore)).Loop(),
        new Animation("scratch")
            .Rotate("arm-2", (0, 0), (0.4f, 118, Ease.OutBack), (0.6f, 104), (0.8f, 122), (1, 104), (1.2f, 122), (1.7f, 0, Ease.InOutSine))
            .Rotate("head", (0, 0), (0.4f, -8, Ease.OutSine), (1.2f, -8), (1.7f, 0, Ease.InOutSine)),
        new Animation("wave")
            .Rotate("arm-1",
                (0, 0), (0.35f, -130, Ease.OutBack), (0.6f, -100), (0.85f, -135), (1.1f, -100), (1.35f, -135), (1.8f, 0, Ease.InOutSine))
            .Rotate("hulk", (0, 0), (0.35f, -4), (1.35f, -4), (1.8f, 0)),
        new Animation("sniff")
            .Move("nose", (0, 0, 0), (0.2f, 0, 0.12f), (0.4f, 0, 0), (0.6f, 0, 0.12f), (0.8f, 0, 0), (1.4f, 0, 0))
            .Rotate("head", (0, 0), (0.3f, 10, Ease.OutSine), (0.9f, 10), (1.4f, 0, Ease.InOutSine)),
        new Animation(ShakeDry)
            .Rotate("hulk", (0, 0), (0.1f, 9), (0.25f, -9), (0.4f, 9), (0.55f, -9), (0.7f, 9), (0.85f, -9), (1.1f, 0, Ease.OutSine))
            .Rotate("head", (0, 0), (0.15f, -12), (0.3f, 12), (0.45f, -12), (0.6f, 12), (0.75f, -12), (1.1f, 0, Ease.OutSine))
            .At(1.1f, nameof(GrumloScript.StopMove)).At(1.1f, nameof(GrumloScript.StartMove)),
        new Animation(Bow)
            .Scale("hulk", Axis.Y, (0, 1), (0.4f, 0.82f, Ease.OutSine), (0.9f, 0.82f), (1.4f, 1, Ease.InOutSine))
            .Rotate("arm-1", (0, 0), (0.4f, -40, Ease.OutSine), (0.9f, -40), (1.4f, 0, Ease.InOutSine))
            .Rotate("arm-2", (0, 0), (0.4f, 40, Ease.OutSine), (0.9f, 40), (1.4f, 0, Ease.InOutSine))
            .At(1.4f, nameof(GrumloScript.StopMove)),
    ];

    public static readonly Animation[] OfHisEyes =
    [
        new Animation(GrumloEyeScript.Blinking).Scale("", Axis.Y, (0, 1), (0.06f, 0.1f), (0.12f, 0.1f), (0.2f, 1)),
        new Animation(GrumloEyeScript.Angry).Show("eyes-angry", (0, true), (1.8f, false))
            .Scale("", Axis.Y, (0, 1), (0.15f, 0.75f, Ease.OutSine), (1.5f, 0.75f), (1.8f, 1)),
        new Animation("squint").Scale("", Axis.Y, (0, 1), (0.3f, 0.5f, Ease.InOutSine), (1.1f, 0.5f), (1.4f, 1, Ease.InOutSine)),
        new Animation("marvel").Scale("", (0, 1), (0.2f, 1.16f, Ease.OutBack), (0.9f, 1.16f), (1.2f, 1, Ease.InOutSine)),
    ];

    public static readonly Animation[] OfTheFifthGoo =
    [
        new Animation(Ride)
            .Scale("", Axis.Y, (0, 1), (0.4f, 0.9f, Ease.InOutSine), (0.8f, 1, Ease.InOutSine))
            .Move("", (0, 0, 0), (0.8f, 0, 0)).Rotate("", (0, -4), (0.4f, 4, Ease.InOutSine), (0.8f, -4, Ease.InOutSine)).Loop(),
        new Animation(Giggle)
            .Move("",
                (0, 0, 0), (0.15f, 0, 0.5f, Ease.OutQuad), (0.3f, 0, 0, Ease.InQuad),
                (0.45f, 0, 0.35f, Ease.OutQuad), (0.6f, 0, 0, Ease.InQuad))
            .Scale("", Axis.Y, (0, 0.8f), (0.15f, 1.15f), (0.3f, 0.8f), (0.45f, 1.1f), (0.6f, 0.85f), (0.75f, 1)),
        new Animation(Drum)
            .Rotate("", (0, 0), (0.1f, 12), (0.2f, -12), (0.3f, 12), (0.4f, -12), (0.5f, 0))
            .Scale("", Axis.Y, (0, 1), (0.1f, 0.85f), (0.2f, 1), (0.3f, 0.85f), (0.4f, 1), (0.5f, 0.8f), (0.6f, 1))
            .At(0.55f, nameof(GrumloRelayScript.Growl)),
    ];
}
