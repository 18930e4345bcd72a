namespace Pao.Games.Band;

/// <summary>How each instrument is played, to the beat of the song.</summary>
static class Playing
{
    public const int Violin = 2;

    public const string Idle = "idle";

    /// <summary>Two beats, in seconds.</summary>
    public const float Length = 1;

    public static readonly string[] States = ["ukulele", "accordion", "violin"];

    /// <summary>Lies over all else that the musician does.</summary>
    /// <param name="bend">In degrees: what a long far arm bends more, so that its hand is at the instrument's neck.</param>
    public static void Teach(Animator animator, float bend)
    {
        animator.Layer("band");
        animator.State(Idle);
        foreach (Animation way in Ways(bend)) animator.State(way.Name, way);
    }

    static Animation[] Ways(float bend) =>
    [
        Sway("ukulele", 4).Rotate("held", (0, 12), (0.5f, 17), (1, 12))
            .Rotate("arm-near", (0, 38), (0.125f, 58), (0.25f, 38), (0.375f, 58), (0.5f, 38), (0.625f, 58), (0.75f, 38), (0.875f, 58),
                (1, 38))
            .Rotate("fore-arm-near", (0, 40)).Rotate("arm-far", (0, -20)).Rotate("fore-arm-far", (0, 126 + bend)),
        Sway("accordion", 6).Scale("held", Axis.X, (0, 0.8f), (0.5f, 1.2f), (1, 0.8f))
            .Rotate("arm-near", (0, 20), (0.5f, -16), (1, 20)).Rotate("fore-arm-near", (0, 20))
            .Rotate("arm-far", (0, -20), (0.5f, 16), (1, -20)).Rotate("fore-arm-far", (0, -20)),
        Sway("violin", 5).Rotate("held", (0, 24), (0.5f, 20), (1, 24)).Move("bow", (0, -0.4f, -0.1f), (0.5f, 0.4f, 0.1f), (1, -0.4f, -0.1f))
            .Rotate("arm-near", (0, 24), (0.5f, 60), (1, 24)).Rotate("fore-arm-near", (0, 44)).Rotate("arm-far", (0, -25))
            .Rotate("fore-arm-far", (0, 150 + bend)),
    ];

    static Animation Sway(string name, float angle) => new Animation(name)
        .Rotate("torso", (0, -angle), (0.5f, angle), (1, -angle)).Rotate("head", (0, angle), (0.5f, -angle), (1, angle))
        .Scale("figure", Axis.Y, (0, 0.97f), (0.25f, 1.02f), (0.5f, 0.97f), (0.75f, 1.02f), (1, 0.97f)).Loop();
}
