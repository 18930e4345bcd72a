namespace Pao.Shell.Characters;

/// <summary>What a face does for a feeling: which eyes and mouth it shows, and how the rest of the head moves.</summary>
sealed record Expression(string Eyes, string Mouth, Animation Bearing)
{
    static readonly Expression[] all =
    [
        new("eyes-open", "mouth-smile", new Animation("calm")),
        new("eyes-happy", "mouth-laugh", new Animation("joy")
            .Rotate("nose", (0, 28), (0.2f, 38), (0.4f, 28)).Brows(0.14f)
            .Rotate("ear-near", (0, -8), (0.2f, 4), (0.4f, -8)).Rotate("ear-far", (0, 8), (0.2f, -4), (0.4f, 8)).Loop()),
        new("eyes-happy", "mouth-smile", new Animation("fondness")
            .Rotate("", (0, 7), (1, 3), (2, 7)).Brows(0.08f).Cheeks((0, 1.1f), (1, 1.25f), (2, 1.1f)).Loop()),
        new("eyes-wide", "mouth-oh", new Animation("surprise")
            .Move("tuft", (0, 0, 0), (0.12f, 0, 0.3f, Ease.OutBack), (0.5f, 0, 0.1f)).Brows(0.25f)
            .Rotate("ear-near", (0, 0), (0.12f, -16), (0.5f, -10)).Rotate("ear-far", (0, 0), (0.12f, 16), (0.5f, 10))
            .Rotate("nose", (0, 14))),
        new("eyes-open", "mouth-sad", new Animation("sadness")
            .Rotate("", (0, -8)).Rotate("nose", (0, -16)).Rotate("ear-near", (0, 38)).Rotate("ear-far", (0, -38))
            .Rotate("brow-near", (0, 20)).Rotate("brow-far", (0, -20)).Brows(0.04f).Move("eyes", Axis.Y, (0, -0.06f))),
        new("eyes-tight", "mouth-chew", new Animation("disgust")
            .Rotate("", (0, 0), (0.12f, 12), (0.24f, 6), (0.36f, 12), (0.6f, 9)).Rotate("nose", (0, 18))
            .Rotate("brow-near", (0, -18)).Rotate("brow-far", (0, 18)).Brows(-0.06f).Rotate("ear-near", (0, 30))
            .Rotate("ear-far", (0, -30))),
        new("eyes-silly", "mouth-tongue", new Animation("silliness")
            .Rotate("", (0, -9), (0.3f, 9), (0.6f, -9)).Rotate("nose", (0, 30), (0.15f, -14), (0.3f, 30), (0.45f, -14), (0.6f, 30))
            .Rotate("ear-near", (0, 30), (0.3f, -20), (0.6f, 30)).Rotate("ear-far", (0, 20), (0.3f, -30), (0.6f, 20)).Brows(0.2f).Loop()),
        new("eyes-open", "mouth-laugh", new Animation("appetite")
            .Rotate("", (0, 5)).Rotate("nose", (0, 40)).Brows(0.16f).Scale("mouth", (0, 1.25f))),
        new("eyes-happy", "mouth-chew", new Animation("chewing")
            .Cheeks((0, 1.3f), (0.16f, 1.6f), (0.32f, 1.3f)).Scale("mouth", Axis.X, (0, 0.8f), (0.16f, 1.05f), (0.32f, 0.8f))
            .Move("mouth", Axis.Y, (0, 0), (0.16f, -0.06f), (0.32f, 0)).Rotate("nose", (0, 4), (0.16f, -4), (0.32f, 4)).Loop()),
        new("eyes-shut", "mouth-smile", new Animation("sleep")
            .Rotate("", (0, -12), (1.6f, -15), (3.4f, -12)).Rotate("ear-near", (0, 24)).Rotate("ear-far", (0, -24))
            .Rotate("nose", (0, -6), (1.6f, 2), (3.4f, -6)).Loop()),
    ];

    public static Expression Of(Feeling feeling) => all[(int)feeling];
}

static class Faces
{
    public static Animation Brows(this Animation animation, float height) =>
        animation.Move("brow-near", Axis.Y, (0, height)).Move("brow-far", Axis.Y, (0, height));

    public static Animation Cheeks(this Animation animation, params Key<float>[] size) =>
        animation.Scale("cheek-near", size).Scale("cheek-far", size);
}
