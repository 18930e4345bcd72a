namespace Pao.Rooms.Jetty;

/// <summary>Somebody has painted the winter, and it doesn't stay in its frame.</summary>
static class Picture
{
    static readonly Animation ride = new Animation("ride")
        .At(0.1f, nameof(OrvikPicController.PlaySleighOutSound)).At(2.9f, nameof(OrvikPicController.PlaySleighInSound))
        .At(4.35f, nameof(OrvikPicController.PlaySleighBreakSound))
        // Backwards for a run-up, then over the frame and down to the jetty; along it, and back from the other side.
        .Move("sleigh", Axis.X, (0, 0), (0.5f, -0.8f), (0.9f, 1, Ease.InQuad), (1.5f, 2.9f, Ease.Linear), (2.2f, 7, Ease.InQuad),
            (2.21f, -13), (3.6f, -4.6f, Ease.Linear), (4.3f, -1, Ease.OutQuad), (4.75f, 0.2f, Ease.OutQuad), (5, 0))
        .Move("sleigh", Axis.Y, (0, 0), (0.5f, 0.05f), (0.9f, 0.5f, Ease.OutQuad), (1.5f, -2.3f, Ease.InQuad), (2.2f, -2.5f), (3.5f, -2.5f),
            (4.1f, 0.8f, Ease.OutQuad), (4.5f, 0, Ease.InQuad), (5, 0))
        .Scale("sleigh", (0, 1), (0.6f, 1), (1.5f, 2.6f), (3.5f, 2.6f), (4.3f, 1), (5, 1))
        .Rotate("sleigh", (0, 0), (0.5f, 6), (0.9f, 22), (1.3f, -24), (1.6f, 0), (1.9f, 4), (2.2f, -3), (3, 3), (3.4f, -2), (3.7f, 26),
            (4.2f, -14), (4.5f, 10), (4.8f, 0))
        .Show("snowdust", (0, false), (1.5f, true), (2.3f, false))
        .Move("snowdust", Axis.X, (1.5f, 2), (2.3f, 2.6f))
        .Scale("snowdust", (1.5f, 0.3f), (1.8f, 1.5f), (2.3f, 2.2f))
        .Fade("snowdust", (1.5f, 1), (2.3f, 0))
        .Rotate("canvas", (0.6f, 0), (0.75f, 3), (0.95f, -2), (1.2f, 0), (4.3f, 0), (4.45f, -3), (4.65f, 2), (4.9f, 0))
        .At(5, nameof(OrvikPicController.ResetAnimation));

    /// <summary>The brush begins by itself: two eyes, a smile and a step back to look. The rest is up to the child.</summary>
    public static readonly Animation Paint = new Animation("paint")
        .Move("paints-brush", (0, 0, 0), (1.5f, 0, 0), (2, -1.25f, 1.1f), (2.25f, -1.25f, 0.9f), (2.6f, -0.5f, 1.15f),
            (2.85f, -0.5f, 0.95f), (3.3f, -1.5f, 0.5f), (3.6f, -0.9f, 0), (3.95f, -0.25f, 0.55f), (4.5f, 0.1f, 0.3f), (5, 0, 0), (11, 0, 0))
        .Rotate("paints-brush", (1.5f, 0), (2, -14), (2.6f, 6), (3.3f, -12), (3.95f, 16), (4.5f, -6), (4.8f, 8), (5.1f, 0), (9.4f, 0),
            (9.6f, 9), (9.8f, -9), (10, 0))
        .Show("paints-eyes", (0, false), (2.2f, true), (9.7f, false))
        .Show("paints-mouth", (0, false), (3.4f, true), (9.7f, false))
        .Scale("paints-mouth", Axis.X, (3.4f, 0.15f), (3.95f, 1), (9.7f, 1));

    public static void Teach(Animator picture)
    {
        picture.State("still").To("ride").When(OrvikPicController.Animate);
        picture.State("ride", ride).To("still").AtEnd();
    }
}
