namespace Pao.Rooms.Garden;

/// <summary>The gardener needs no shears.</summary>
static class Crab
{
    public static readonly Animation Clip = new Animation("clip")
        .Pinch(0.4f, 0.7f, 3, 3.25f)
        .Rotate("crab-claw", (0, 0), (0.35f, 10), (1, 10), (1.4f, 0), (2.6f, 0), (2.9f, -14), (3.4f, -14), (4, 0))
        .Move("crab-eyes", Axis.X, (1.4f, 0), (1.6f, 0.05f), (2.4f, 0.05f), (2.6f, 0), (5.2f, 0))
        .Move("", Axis.Y, (0, 0), (2.6f, 0.05f), (5.2f, 0))
        .Loop();

    /// <summary>Leaves fly, and the whale gets a friend.</summary>
    public static readonly Animation Snip = new Animation("snip")
        .Sound(0, "snip").Sound(0.25f, "snip").Sound(0.5f, "snip").Sound(0.75f, "snip").Sound(1, "duck")
        .Pinch(0, 0.25f, 0.5f, 0.75f)
        .Rotate("crab-claw", (0, 0), (0.1f, 20), (0.35f, -12), (0.6f, 20), (0.85f, -8), (1.1f, 0))
        .Rotate("", (0, 0), (0.15f, 6), (0.4f, -4), (0.65f, 6), (1, 0))
        .Show("clippings", (0, false), (0.1f, true), (1.2f, false))
        .Move("clippings", Axis.Y, (0.1f, 0), (0.3f, 0.4f, Ease.OutQuad), (1.2f, -1.6f, Ease.InQuad))
        .Rotate("clippings", (0.1f, 0), (1.2f, 50))
        .Show("duck", (0, false), (1, true), (4.4f, false))
        .Scale("duck", (1, 0.1f), (1.35f, 1.1f, Ease.OutBack), (1.5f, 1), (4, 1), (4.4f, 0.1f, Ease.InBack))
        .Rotate("duck", (1.5f, 0), (1.8f, 7), (2.2f, -7), (2.6f, 7), (3, -5), (3.4f, 0));

    public static readonly Animation Cheer = new Animation("cheer")
        .Sound(0, "crab-cheer")
        .Pinch(0.1f, 0.5f)
        .Move("", Axis.Y, (0, 0), (0.1f, -0.05f), (0.35f, 0.5f, Ease.OutQuad), (0.6f, 0, Ease.InQuad), (0.85f, 0.3f, Ease.OutQuad),
            (1.05f, 0, Ease.InQuad))
        .Move("crab-hat", Axis.Y, (0.1f, 0), (0.55f, 0.9f, Ease.OutQuad), (1.1f, 0, Ease.InQuad), (1.2f, 0.08f), (1.3f, 0))
        .Rotate("crab-hat", (0.1f, 0), (1.1f, 360))
        .Rotate("crab-claw", (0, 0), (0.2f, -40), (0.5f, 0), (0.75f, -40), (1.1f, 0))
        .Rotate("crab-claw-far", (0, 0), (0.2f, 40), (0.5f, 0), (0.75f, 40), (1.1f, 0));

    static Animation Pinch(this Animation animation, params float[] times)
    {
        Key<float>[] Keys(float degrees) =>
            [.. times.SelectMany(time => new Key<float>[] { (time, 0), (time + 0.07f, degrees), (time + 0.16f, 0) })];
        return animation.Rotate("crab-pinch-up", Keys(24)).Rotate("crab-pinch", Keys(-20));
    }
}
