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
            .Swap("stone-asleep", "stone-awake", 0.45f, 2.9f)
            .Swap("beak", "beak-open", 0.45f, 2.7f)
            .Show("stars", (0, false), (0.45f, true), (0.9f, false)).Scale("stars", (0.45f, 0.4f), (0.9f, 1.6f))
            .Hop("bird", 0.6f, 1.1f, 0.6f).Hop("bird", 1.1f, 1.6f, 0.6f).Hop("bird", 1.6f, 2.1f, 0.6f)
            .Rotate("head", (0.4f, 0), (0.6f, 14), (1.1f, -6), (1.6f, 12), (2.1f, -6), (2.8f, 0)).Lasts(3.2f)
            .Hear("thud", 0.45f).Hear("boing", 0.6f, 1.1f, 1.6f),

        // One berry too many turns it blue, and out comes a blue song.
        new Animation("B")
            .Show("flying", (0, false), (0.1f, true), (0.6f, false))
            .Move("flying", (0.1f, 0, 0), (0.35f, -0.9f, 2.9f, Ease.OutQuad), (0.6f, -1.7f, 1.8f, Ease.InQuad))
            .Show("blue-belly", (0, false), (0.9f, true), (4, false)).Fade("blue-belly", (0.9f, 0), (1.5f, 1), (3.6f, 1), (4, 0))
            .Show("blue-face", (0, false), (1.2f, true), (4, false)).Fade("blue-face", (1.2f, 0), (1.9f, 1), (3.6f, 1), (4, 0))
            .Scale("bear", Axis.Y, (0.6f, 1), (0.75f, 0.94f), (1, 1.03f), (1.2f, 1))
            .Swap("smile", "singing", 0.3f, 0.7f, 2, 3.6f)
            .Rotate("bear-head", (1.9f, 0), (2.3f, 9), (2.8f, -9), (3.3f, 7), (3.7f, 0))
            .Show("notes", (0, false), (2, true), (3.6f, false)).Move("notes", (2, 0, -0.4f), (3.6f, 0.2f, 0.7f)).Lasts(4.2f)
            .Hear("gulp", 0.6f),

        // Nobody needs toes for a wheelie.
        new Animation("C")
            .Rotate("wheel-back", (0, 0), (3, -1080, Ease.InOutSine)).Rotate("wheel-front", (0, 0), (3, -1080, Ease.InOutSine))
            .Rotate("pedal", (0, 0), (3, -720, Ease.InOutSine))
            .Rotate("bike", (0.7f, 0), (1.2f, 32, Ease.OutBack), (2, 28), (2.3f, 0, Ease.OutBounce))
            .Rotate("worm", (0, 0), (0.4f, 7), (1.2f, -24, Ease.OutBack), (2, -20), (2.4f, 8), (2.8f, 0))
            .Rotate("bell", (1.2f, 0), (1.3f, 25), (1.4f, -25), (1.5f, 25), (1.6f, -25), (1.7f, 0))
            .Show("dust", (0, false), (0.7f, true), (1.6f, false)).Move("dust", (0.7f, 0.6f, 0), (1.6f, -0.3f, 0.3f))
            .Fade("dust", (0.7f, 1), (1.6f, 0)).Lasts(3.2f)
            .Hear("whoosh", 0.8f).Hear("bell", 1.2f),

        // A pirouette that the whole kitchen feels. All plates are caught.
        new Animation("D")
            .Scale("dino", Axis.X, (0, 1), (0.3f, -1, Ease.InOutSine), (0.6f, 1, Ease.InOutSine), (0.9f, -1, Ease.InOutSine),
                (1.2f, 1, Ease.InOutSine))
            .Scale("tutu", Axis.Y, (0, 1), (0.4f, 0.6f), (1.2f, 0.6f), (1.5f, 1.2f), (1.7f, 1))
            .Move("plate-3", (0.9f, 0, 0), (1.5f, -2.4f, 1.35f, Ease.OutQuad), (1.8f, -2.4f, 1.16f), (3, -2.4f, 1.16f),
                (3.4f, 0, 0, Ease.InOutSine))
            .Move("plate-2", (1.1f, 0, 0), (1.8f, -1.56f, -0.45f, Ease.InOutSine), (3, -1.56f, -0.45f), (3.4f, 0, 0, Ease.InOutSine))
            .Move("plate-1", (1.3f, 0, 0), (1.9f, -0.3f, -2.88f, Ease.InQuad), (3, -0.3f, -2.88f), (3.4f, 0, 0, Ease.InOutSine))
            .Rotate("dino-head", (1.8f, 0), (2.1f, -4), (2.5f, 4), (2.9f, 0)).Lasts(3.7f)
            .Hear("clink", 1.5f, 1.8f, 1.9f),

        // The hat prefers to keep the nut.
        new Animation("E")
            .Move("hat", (0.2f, 0, 0), (0.5f, 0, 0.5f, Ease.OutBack), (0.9f, 0, 0.5f), (1.3f, 1.9f, 1, Ease.OutQuad),
                (1.7f, 2.4f, -3, Ease.InQuad), (2.3f, 2.6f, -3), (2.9f, 2, -3),
                (3.3f, 1.2f, 1, Ease.OutQuad), (3.6f, 0, 0, Ease.InQuad))
            .Show("hat-legs", (0, false), (0.4f, true), (3.6f, false)).Show("hat-eyes", (0, false), (0.4f, true), (3.6f, false))
            .Rotate("hat-leg-1", (1.6f, 0), (1.75f, 35), (1.9f, -35), (2.05f, 35), (2.2f, -35), (2.5f, 35), (2.7f, -35), (2.9f, 0))
            .Rotate("hat-leg-2", (1.6f, 0), (1.75f, -35), (1.9f, 35), (2.05f, -35), (2.2f, 35), (2.5f, -35), (2.7f, 35), (2.9f, 0))
            .Swap("teeth", "gasp", 0.5f, 3.5f)
            .Rotate("sq-head", (0.9f, 0), (1.4f, -10), (3, -12), (3.6f, 0)).Lasts(4)
            .Hear("boing", 0.3f).Hear("pop", 0.9f).Hear("thud", 3.5f),

        // Much too heavy, and up it goes.
        new Animation("F")
            .Scale("balloon", (0, 1), (0.5f, 1.06f), (0.7f, 1), (0.9f, 1.16f, Ease.OutBack), (3, 1.16f), (3.4f, 1))
            .Move("flight", (0.8f, 0, 0), (1.7f, 0.5f, 0.9f, Ease.InOutSine), (2.3f, -0.6f, 1.1f, Ease.InOutSine),
                (3.4f, 0, 0, Ease.OutBounce))
            .Rotate("pig", (0.8f, 0), (1.3f, 14), (1.9f, -12), (2.5f, 12), (3.1f, 0))
            .Rotate("trotter-1", (0.9f, 0), (1.1f, 40), (1.3f, -30), (1.5f, 40), (1.7f, -30), (1.9f, 40), (2.1f, -30), (2.4f, 40),
                (2.8f, 0))
            .Rotate("trotter-2", (0.9f, 0), (1.1f, -40), (1.3f, 30), (1.5f, -40), (1.7f, 30), (1.9f, -40), (2.1f, 30), (2.4f, -40),
                (2.8f, 0))
            .Show("cloud", (0, false), (1, true), (3, false)).Move("cloud", Axis.X, (1, 1.2f), (3, -0.2f))
            .Fade("cloud", (1, 0), (1.4f, 1), (2.6f, 1), (3, 0)).Lasts(3.8f)
            .Hear("pop", 0.5f).Hear("whoosh", 0.9f).Hear("thud", 3),

        // The shoe goes on walking.
        new Animation("G")
            .Move("shoe", (0, 0, 0), (0.5f, 0.6f, 2.6f, Ease.OutQuad), (0.8f, 0.9f, 2.3f))
            .Scale("shoe", (0.5f, 1), (0.9f, 0.05f), (3.5f, 0.05f), (3.8f, 1, Ease.OutBack))
            .Move("shoe", (3.5f, 0.9f, 2.3f), (3.8f, 0, 0, Ease.InQuad))
            .Rotate("jaw", (0.3f, 0), (0.5f, 16), (0.8f, 0), (1, 12), (1.2f, 0), (1.4f, 12), (1.6f, 0), (3.4f, 0), (3.5f, 18), (3.9f, 0))
            .Show("step-1", (0, false), (1.7f, true), (2, false), (2.3f, true), (2.6f, false), (2.9f, true), (3.2f, false))
            .Show("step-2", (0, false), (2, true), (2.3f, false), (2.6f, true), (2.9f, false))
            .Scale("belly", (1.7f, 1), (1.8f, 1.07f), (2, 1), (2.1f, 1.07f), (2.3f, 1), (2.4f, 1.07f), (2.6f, 1), (2.7f, 1.07f), (2.9f, 1),
                (3, 1.07f), (3.2f, 1))
            .Rotate("goat-head", (1.7f, 0), (2, -9), (2.9f, -9), (3.3f, 0)).Lasts(4.1f)
            .Hear("gulp", 0.9f).Hear("knock", 1.7f, 2, 2.3f, 2.6f, 2.9f),

        // One hat for each hiccup, until all of them take off.
        new Animation("H")
            .Hop("hifla", 0.3f, 0.55f, 0.45f).Hop("hifla", 1.1f, 1.35f, 0.45f).Hop("hifla", 1.9f, 2.15f, 0.45f)
            .Swap("lips", "hick", 0.3f, 0.7f, 1.1f, 1.5f, 1.9f, 2.3f)
            .Show("hat-1", (0, false), (0.35f, true), (3.6f, false))
            .Scale("hat-1", (0.35f, 0), (0.6f, 1, Ease.OutBack), (3.3f, 1), (3.6f, 0))
            .Show("hat-2", (0, false), (1.15f, true), (3.5f, false))
            .Scale("hat-2", (1.15f, 0), (1.4f, 1, Ease.OutBack), (3.2f, 1), (3.5f, 0))
            .Show("hat-3", (0, false), (1.95f, true), (3.4f, false))
            .Scale("hat-3", (1.95f, 0), (2.2f, 1, Ease.OutBack), (3.1f, 1), (3.4f, 0))
            .Rotate("hifla-head", (2.2f, 0), (2.5f, 6), (2.9f, -6), (3.2f, 0)).Lasts(3.9f)
            .Hear("hiccup", 0.3f, 1.1f, 1.9f),

        // Rolls away, rolls back, and has fallen asleep on the way.
        new Animation("I")
            .Show("irmo", (0, true), (0.4f, false), (4, true)).Scale("irmo", (0, 1), (0.4f, 0.8f), (4, 0.8f), (4.2f, 1, Ease.OutBack))
            .Show("ball", (0, false), (0.4f, true), (4, false))
            .Move("ball", Axis.X, (0.4f, 0), (1.1f, 1.7f, Ease.InOutSine), (1.9f, -1.6f, Ease.InOutSine), (2.5f, 0, Ease.OutBack))
            .Rotate("ball", (0.4f, 0), (1.1f, -110, Ease.InOutSine), (1.9f, 110, Ease.InOutSine), (2.5f, 0, Ease.OutBack))
            .Move("ball", Axis.Y, (2.3f, 0), (2.6f, 0.16f, Ease.OutBack), (3.8f, 0.16f), (4, 0))
            .Scale("ball", Axis.Y, (2.5f, 1), (2.9f, 1.05f), (3.3f, 0.97f), (3.7f, 1.05f), (4, 1))
            .Show("pillow", (0, false), (2.3f, true), (4, false)).Scale("pillow", (2.3f, 0.3f), (2.6f, 1, Ease.OutBack))
            .Show("dream", (0, false), (2.6f, true), (4, false)).Move("dream", (2.6f, -0.3f, -0.4f), (4, 0.2f, 0.4f))
            .Fade("dream", (2.6f, 0), (3, 1), (3.6f, 1), (4, 0)).Lasts(4.4f)
            .Hear("whoosh", 0.5f, 1.2f).Hear("snore", 2.7f),
    ];
}
