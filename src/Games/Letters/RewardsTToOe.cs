namespace Pao.Games.Letters;

static class RewardsTToOe
{
    public static readonly Animation[] All =
    [
        // The tuft wakes, barks, and jumps for joy on the hat it sits on.
        new Animation("T")
            .Scale("tuft", Axis.Y, (0, 1), (0.2f, 0.8f), (0.4f, 1.08f, Ease.OutBack), (0.6f, 1))
            .Rotate("tuft", (0, 0), (0.1f, 5), (0.2f, -5), (0.35f, 0), (1.7f, 0), (1.9f, 12), (2.2f, -12), (2.5f, 10), (2.8f, 0))
            .Show("ears", (0, false), (0.3f, true), (3.4f, false)).Scale("ears", (0.3f, 0.4f), (0.55f, 1, Ease.OutBack), (3.2f, 1), (3.4f, 0.4f))
            .Show("dog", (0, false), (0.35f, true), (3.4f, false)).Show("paws", (0, false), (0.4f, true), (3.4f, false))
            .Show("tail", (0, false), (0.5f, true), (3.4f, false))
            .Rotate("tail", (0.5f, -30), (0.7f, 16), (0.9f, -20), (1.1f, 16), (1.3f, -20), (1.5f, 16), (1.7f, -20), (1.9f, 16), (2.1f, -20), (2.3f, 16), (2.5f, -20), (2.7f, 16), (3.3f, -30))
            .Show("grin", (0, false), (0.35f, true), (0.7f, false), (0.95f, true), (1.2f, false), (1.45f, true), (3.4f, false))
            .Show("bark", (0, false), (0.7f, true), (0.95f, false), (1.2f, true), (1.45f, false))
            .Show("woof", (0, false), (0.7f, true), (0.95f, false), (1.2f, true), (1.45f, false)).Scale("woof", (0.7f, 0.8f), (0.95f, 1.1f), (1.2f, 0.8f), (1.45f, 1.1f))
            .Move("tuft", Axis.Y, (0.65f, 0), (0.8f, 0.25f), (0.95f, 0), (1.15f, 0), (1.3f, 0.25f), (1.45f, 0), (3, 0))
            .Show("eyes", (0, true), (0.7f, false), (3.2f, true)).Show("eyes-up", (0, false), (0.7f, true), (3.2f, false))
            .Rotate("wing-left", (0.7f, 0), (0.9f, -60, Ease.OutBack), (2.8f, -60), (3.2f, 0)).Rotate("wing-right", (0.7f, 0), (0.9f, 60, Ease.OutBack), (2.8f, 60), (3.2f, 0))
            .Scale("chick", Axis.Y, (0.65f, 1), (0.75f, 0.95f), (1, 1), (1.2f, 0.95f), (1.45f, 1)).Lasts(3.6f),

        // All its wool goes through the needles and becomes a jumper. But it has plenty: puff!
        new Animation("U")
            .Rotate("needle-left", (0, 0), (0.15f, 16), (0.3f, 0), (0.45f, 16), (0.6f, 0), (0.75f, 16), (0.9f, 0), (1.05f, 16), (1.2f, 0), (1.35f, 16), (1.5f, 0))
            .Rotate("needle-right", (0, 0), (0.15f, -16), (0.3f, 0), (0.45f, -16), (0.6f, 0), (0.75f, -16), (0.9f, 0), (1.05f, -16), (1.2f, 0), (1.35f, -16), (1.5f, 0))
            .Scale("wool", (0, 1), (0.4f, 0.82f), (0.5f, 0.84f), (0.9f, 0.5f), (1, 0.52f), (1.5f, 0.02f), (3, 0.02f), (3.3f, 1.12f, Ease.OutBack), (3.5f, 1))
            .Show("knitting", (0, true), (1.5f, false), (3.4f, true))
            .Show("wool", (0, true), (1.5f, false), (3, true)).Show("yarn", (0, true), (1.5f, false), (3, true))
            .Show("eyes", (0, true), (1.6f, false), (3.2f, true)).Show("eyes-happy", (0, false), (1.6f, true), (3.2f, false))
            .Show("mouth", (0, true), (1.6f, false), (3.6f, true)).Show("smile", (0, false), (1.6f, true), (3.6f, false))
            .Rotate("head", (0, 0), (0.7f, -5), (1.5f, 0), (1.8f, 8), (2.2f, -8), (2.6f, 8), (3, 0))
            .Move("sheep", Axis.Y, (1.6f, 0), (1.8f, 0.35f), (2, 0), (2.2f, 0.35f), (2.4f, 0))
            .Move("mouse", Axis.Y, (1.7f, 0), (1.9f, 0.3f), (2.1f, 0), (2.3f, 0.3f), (2.5f, 0)).Lasts(4),

        // A sock for every arm, and since she cannot stop, one for the head.
        new Animation("V")
            .Rotate("arm-hook", (0, 0), (0.15f, 9), (0.3f, -5), (0.45f, 9), (0.6f, -5), (0.75f, 9), (0.9f, -5), (1.05f, 9), (1.2f, -5), (1.35f, 9), (1.5f, -5), (1.65f, 9), (1.8f, 0))
            .Rotate("ball", (0, 0), (1.8f, 360, Ease.Linear))
            .Sock(1, 0.3f).Sock(2, 0.55f).Sock(3, 0.8f).Sock(4, 1.05f).Sock(5, 1.3f).Sock(6, 1.55f)
            .Show("cap", (0, false), (2, true), (3.7f, false)).Move("cap", Axis.Y, (2, 2), (2.25f, 0, Ease.OutBounce), (3.5f, 0), (3.7f, 1.5f))
            .Show("eyes", (0, true), (2.2f, false), (3.6f, true)).Show("eyes-happy", (0, false), (2.2f, true), (3.6f, false))
            .Rotate("head", (2.2f, 0), (2.5f, 7), (2.8f, -7), (3.1f, 7), (3.4f, 0)).Lasts(3.9f),

        // Knock, knock. Somebody lowers his newspaper and holds out an empty cup.
        new Animation("W")
            .Rotate("door", (0, 0), (0.08f, 1.5f), (0.16f, -1), (0.24f, 1.5f), (0.32f, 0))
            .Scale("door", Axis.X, (0.4f, 1), (0.8f, -0.42f, Ease.OutBack), (3.7f, -0.42f), (4, 1, Ease.InQuad))
            .Move("roof", Axis.Y, (0.7f, 0), (0.8f, 0.15f), (1, 0, Ease.OutBounce))
            .Move("news", Axis.Y, (0.9f, 0), (1.2f, -1.15f, Ease.OutBack), (3.3f, -1.15f), (3.6f, 0))
            .Rotate("head", (1.1f, 0), (1.4f, 6), (1.8f, 0), (2.7f, 0), (2.9f, -6), (3.1f, 6), (3.4f, 0))
            .Show("arm", (0, false), (1.3f, true), (3.5f, false)).Scale("arm", (1.3f, 0.2f), (1.6f, 1, Ease.OutBack), (3.3f, 1), (3.5f, 0.2f))
            .Show("pot", (0, false), (1.7f, true), (3, false)).Move("pot", Axis.X, (1.7f, 1), (1.9f, 0), (2.7f, 0), (3, 1))
            .Rotate("pot", (1.9f, 0), (2.1f, 32), (2.5f, 32), (2.7f, 0))
            .Show("pour", (0, false), (2.1f, true), (2.5f, false)).Show("tea", (0, false), (2.2f, true), (3.3f, false))
            .Show("steam", (0, false), (2.6f, true), (3.3f, false)).Move("steam", Axis.Y, (2.6f, -0.2f), (3.3f, 0.2f)).Lasts(4.2f),
    ];

    static Animation Sock(this Animation act, int arm, float from) => act
        .Show($"sock-{arm}", (0, false), (from, true), (3.8f, false)).Scale($"sock-{arm}", (from, 0.3f), (from + 0.3f, 1, Ease.OutBack), (3.6f, 1), (3.8f, 0.2f))
        .Rotate($"arm-{arm}", (from, 0), (from + 0.15f, arm < 4 ? -9 : 9), (from + 0.35f, 0), (2.3f, 0), (2.6f, 5), (2.9f, -5), (3.2f, 5), (3.5f, 0));
}
