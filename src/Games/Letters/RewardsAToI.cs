namespace Pao.Games.Letters;

static class RewardsAToI
{
    public static readonly Animation[] All =
    [
        // Against the stone, which was asleep; then a dance on one leg.
        new Animation("A")
            .Rotate("leg", (0, 0), (0.25f, -22), (0.45f, 8, Ease.InQuad), (0.7f, 42, Ease.OutBack), (2.6f, 42), (3, 0))
            .Scale("toe", (0.45f, 1), (0.6f, 2.6f, Ease.OutElastic), (1.4f, 2), (1.8f, 2.6f), (2.2f, 2), (2.9f, 1))
            .Move("stone", Axis.X, (0.45f, 0), (0.55f, 0.25f), (0.9f, 0))
            .Show("stone-asleep", (0, true), (0.45f, false), (2.9f, true)).Show("stone-awake", (0, false), (0.45f, true), (2.9f, false))
            .Show("beak", (0, true), (0.45f, false), (2.7f, true)).Show("beak-open", (0, false), (0.45f, true), (2.7f, false))
            .Show("stars", (0, false), (0.45f, true), (0.9f, false)).Scale("stars", (0.45f, 0.4f), (0.9f, 1.6f))
            .Move("bird", Axis.Y, (0.6f, 0), (0.85f, 0.6f, Ease.OutQuad), (1.1f, 0, Ease.InQuad), (1.35f, 0.6f, Ease.OutQuad), (1.6f, 0, Ease.InQuad), (1.85f, 0.6f, Ease.OutQuad), (2.1f, 0, Ease.InQuad))
            .Rotate("head", (0.4f, 0), (0.6f, 14), (1.1f, -6), (1.6f, 12), (2.1f, -6), (2.8f, 0)).Lasts(3.2f),

        // One berry too many turns it blue, and out comes a blue song.
        new Animation("B")
            .Show("flying", (0, false), (0.1f, true), (0.6f, false))
            .Move("flying", (0.1f, 0, 0), (0.35f, -0.9f, 2.9f, Ease.OutQuad), (0.6f, -1.7f, 1.8f, Ease.InQuad))
            .Show("blue-belly", (0, false), (0.9f, true), (4, false)).Fade("blue-belly", (0.9f, 0), (1.5f, 1), (3.6f, 1), (4, 0))
            .Show("blue-face", (0, false), (1.2f, true), (4, false)).Fade("blue-face", (1.2f, 0), (1.9f, 1), (3.6f, 1), (4, 0))
            .Scale("bear", Axis.Y, (0.6f, 1), (0.75f, 0.94f), (1, 1.03f), (1.2f, 1))
            .Show("smile", (0, true), (0.3f, false), (0.7f, true), (2, false), (3.6f, true)).Show("singing", (0, false), (0.3f, true), (0.7f, false), (2, true), (3.6f, false))
            .Rotate("bear-head", (1.9f, 0), (2.3f, 9), (2.8f, -9), (3.3f, 7), (3.7f, 0))
            .Show("notes", (0, false), (2, true), (3.6f, false)).Move("notes", (2, 0, -0.4f), (3.6f, 0.2f, 0.7f)).Lasts(4.2f),
    ];
}
