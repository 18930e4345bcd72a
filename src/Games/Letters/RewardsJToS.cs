namespace Pao.Games.Letters;

static class RewardsJToS
{
    public static readonly Animation[] All =
    [
        // The tub had wheels, and the parcel doesn't want to be left behind.
        new Animation("J")
            .Swap("star-asleep", "star-awake", 0.2f, 3.1f)
            .Rotate("star", (0.2f, 0), (0.4f, 14, Ease.OutBack), (0.7f, 0))
            .Move("tree", Axis.Y, (0.3f, 0), (0.6f, 0.42f, Ease.OutBack), (2.8f, 0.42f), (3.1f, 0, Ease.OutBounce))
            .Move("ride", Axis.X, (0.7f, 0), (0.95f, -0.3f), (1.5f, 1.1f), (1.8f, 1.1f), (2.4f, -0.2f), (2.7f, 0))
            .Rotate("tree", (0.7f, 0), (0.9f, -5), (1.15f, 9), (1.5f, -8), (1.75f, 3), (2.1f, -8), (2.45f, 7), (2.8f, 0))
            .Rotate("wheel-1", (0.7f, 0), (0.95f, 62), (1.5f, -226), (1.8f, -226), (2.4f, 41), (2.7f, 0))
            .Rotate("wheel-2", (0.7f, 0), (0.95f, 62), (1.5f, -226), (1.8f, -226), (2.4f, 41), (2.7f, 0))
            .Rotate("wheel-3", (0.7f, 0), (0.95f, 62), (1.5f, -226), (1.8f, -226), (2.4f, 41), (2.7f, 0))
            .Rotate("wheel-4", (0.7f, 0), (0.95f, 62), (1.5f, -226), (1.8f, -226), (2.4f, 41), (2.7f, 0))
            .Rotate("bauble-1", (0.8f, 0), (1.1f, -35), (1.5f, 40), (1.8f, -20), (2.1f, 30), (2.5f, -30), (2.9f, 0))
            .Rotate("bauble-2", (0.8f, 0), (1.1f, -30), (1.5f, 44), (1.8f, -20), (2.1f, 26), (2.5f, -30), (2.9f, 0))
            .Rotate("bauble-3", (0.8f, 0), (1.15f, -38), (1.55f, 40), (1.85f, -18), (2.15f, 30), (2.55f, -30), (2.9f, 0))
            .Rotate("bauble-4", (0.8f, 0), (1.15f, -30), (1.55f, 38), (1.85f, -22), (2.15f, 34), (2.55f, -26), (2.9f, 0))
            .Rotate("bauble-5", (0.8f, 0), (1.15f, -34), (1.55f, 44), (1.85f, -18), (2.15f, 30), (2.55f, -30), (2.9f, 0))
            .Show("puffs", (0, false), (1, true), (1.5f, false)).Move("puffs", Axis.X, (1, 0), (1.5f, -0.5f))
            .Scale("puffs", (1, 0.5f), (1.5f, 1.4f))
            .Show("gift-eyes", (0, false), (1.1f, true), (3.1f, false))
            .Move("gift", (1.2f, 0, 0), (1.4f, 0.35f, 0.5f, Ease.OutQuad), (1.6f, 0.7f, 0, Ease.InQuad), (1.9f, 0.7f, 0),
                (2.1f, 0.35f, 0.5f, Ease.OutQuad), (2.3f, 0, 0, Ease.InQuad))
            .Lasts(3.4f)
            .Hear("jingle", 0.8f, 1.5f, 2.1f).Sparkle(0.2f),

        // Tick, tack; and who has eaten says "tack" too.
        new Animation("K")
            .Rotate("pendulum", (0, 0), (0.25f, 24), (0.75f, -24), (1.25f, 24), (1.75f, -24), (2.25f, 24), (2.75f, -24), (3.25f, 24),
                (3.75f, -24), (4, 0))
            .Rotate("hand-long", (0, 0), (0.25f, 14), (0.75f, -10), (1.25f, 14), (1.75f, -10), (2.2f, 30), (3, 30), (3.4f, 0))
            .Rotate("hand-short", (0, 0), (0.25f, 10), (0.75f, -14), (1.25f, 10), (1.75f, -14), (2.2f, -30), (3, -30), (3.4f, 0))
            .Scale("door", Axis.X, (0.5f, 1), (0.65f, -0.8f), (1.4f, -0.8f), (1.55f, 1), (2, 1), (2.1f, -0.8f), (3.2f, -0.8f), (3.35f, 1))
            .Show("cuckoo", (0, false), (0.6f, true), (1.45f, false))
            .Scale("cuckoo", (0.6f, 0.1f), (0.9f, 1, Ease.OutBack), (1.2f, 1), (1.45f, 0.1f))
            .Rotate("cuckoo", (0.9f, 0), (1, -7), (1.1f, 2))
            .Show("cake", (0, true), (1, false), (3.4f, true)).Move("cake", Axis.Y, (1, 0), (1.1f, 3), (3.4f, 3), (3.8f, 0, Ease.OutBounce))
            .Show("crumbs", (0, false), (1, true), (1.5f, false)).Move("crumbs", Axis.Y, (1, 0.2f), (1.5f, -1.2f, Ease.InQuad))
            .Rotate("clock", (1.5f, 0), (1.6f, 2), (1.7f, -2), (1.8f, 2), (1.9f, -2), (2, 0))
            .Show("cuckoo-full", (0, false), (2.05f, true), (3.3f, false))
            .Scale("cuckoo-full", (2.05f, 0.1f), (2.4f, 1, Ease.OutBack), (3, 1), (3.3f, 0.1f))
            .Rotate("cuckoo-full", (2.4f, 0), (2.6f, -9), (2.8f, 3), (3, -4))
            .Swap("mouth", "mouth-open", 2.2f, 3.1f)
            .Lasts(4)
            .Hear("tick", 0.25f, 0.75f, 1.25f, 1.75f).Hear("cuckoo", 0.7f, 2.2f),

        // The leaf lands upside down, which is how one builds with leaves; then the wind wants it back.
        new Animation("L")
            .Move("leaf", (0, 0, 0), (0.35f, -0.9f, -0.5f), (0.7f, 0.1f, -1), (1.1f, -1.5f, -2.1f), (3.5f, -1.5f, -2.1f),
                (3.9f, 0.3f, -0.9f), (4.3f, 0, 0))
            .Rotate("leaf", (0, 0), (0.35f, -28), (0.7f, 40), (1.1f, 168), (3.5f, 168), (3.9f, 60), (4.3f, 0))
            .Scale("leaf", (0.7f, 1), (1.1f, 1.19f), (3.5f, 1.19f), (3.9f, 1))
            .Rotate("mouse-head", (0, 0), (0.3f, 12), (0.7f, -10), (1, 0))
            .Swap("leaf", "house", 1.1f, 3.5f)
            .Show("mouse-head", (0, true), (1.1f, false), (3.5f, true)).Show("mouse-body", (0, true), (1.1f, false), (3.5f, true))
            .Scale("house", Axis.Y, (1.1f, 0.86f), (1.35f, 1, Ease.OutBack))
            .Rotate("tail", (1.1f, 0), (1.4f, 14), (1.7f, -8), (2, 10), (2.3f, 0))
            .Scale("window", (0, 0), (1.4f, 0), (1.6f, 1, Ease.OutBack))
            .Scale("chimney", Axis.Y, (0, 0), (1.55f, 0), (1.75f, 1, Ease.OutBack))
            .Scale("door", Axis.X, (1.8f, 1), (2, -0.55f, Ease.OutBack), (3.1f, -0.55f), (3.3f, 1))
            .Show("host", (0, false), (1.85f, true), (3.2f, false)).Rotate("host", (2, 0), (2.3f, 7), (2.6f, -7), (2.9f, 5), (3.1f, 0))
            .Show("smoke", (0, false), (1.8f, true), (3.3f, false)).Move("smoke", (1.8f, 0, -0.3f), (3.3f, 0.3f, 0.5f))
            .Fade("smoke", (1.8f, 0), (2.1f, 1), (2.8f, 1), (3.3f, 0))
            .Lasts(4.6f)
            .Hear("pop", 1.1f).Hear("knock", 1.8f),

        // At three there is somebody at the other end, who wants to keep the carrot.
        new Animation("M")
            .Rotate("hare", (0, 0), (0.25f, 8), (0.5f, 0), (0.75f, 10), (1, 0), (1.2f, 14, Ease.OutBack), (2.9f, 11), (3.3f, 0))
            .Rotate("arms", (0, 0), (0.25f, 8), (0.5f, 0), (0.75f, 10), (1, 0), (1.2f, 14, Ease.OutBack), (2.9f, 11), (3.3f, 0))
            .Move("carrot", Axis.Y, (0, 0), (0.25f, 0.16f), (0.5f, 0), (0.75f, 0.22f), (1, 0), (1.3f, 2.05f, Ease.OutBack), (2.9f, 2.05f),
                (3.2f, 0, Ease.InQuad))
            .Rotate("carrot", (0, 0), (0.25f, 5), (0.5f, 0), (0.75f, 7), (1, 0), (1.4f, -6), (1.8f, 6), (2.2f, -6), (2.6f, 0))
            .Show("mole", (0, false), (1, true), (3.2f, false)).Move("mole", Axis.Y, (0, -1.85f))
            .Scale("mole", Axis.Y, (1, 0), (1.3f, 1, Ease.OutBack), (2.9f, 1), (3.2f, 0, Ease.InQuad))
            .Swap("strain", "wonder", 1.1f, 3.3f)
            .Rotate("ear-near", (1.1f, 0), (1.3f, -22, Ease.OutBack), (3, -22), (3.3f, 0))
            .Rotate("ear-far", (1.1f, 0), (1.3f, 10, Ease.OutBack), (3, 10), (3.3f, 0))
            .Show("clods", (0, false), (1.04f, true), (1.6f, false), (3.1f, true), (3.5f, false))
            .Move("clods", Axis.Y, (1.04f, 0), (1.3f, 0.9f, Ease.OutQuad), (1.6f, -0.3f, Ease.InQuad), (3.1f, 0),
                (3.3f, 0.4f, Ease.OutQuad), (3.5f, -0.2f, Ease.InQuad))
            .Lasts(3.7f)
            .Hear("pop", 1.15f).Hear("thud", 3.2f),

        // The sneeze dresses the rose, who dances; the nose gets its handkerchief back.
        new Animation("N")
            .Rotate("elephant-head", (0, 0), (0.25f, 7), (0.35f, 5), (0.6f, 14), (0.7f, -9, Ease.OutBack), (1.2f, 0), (3, 0), (3.2f, -5),
                (3.5f, 0))
            .Show("eyes", (0, true), (0.15f, false), (3.2f, true)).Show("eyes-shut", (0, false), (0.15f, true), (1.1f, false))
            .Show("eyes-happy", (0, false), (1.1f, true), (3.2f, false))
            .Swap("trunk", "trunk-out", 0.64f, 1.3f)
            .Rotate("ear", (0.55f, 0), (0.7f, 34), (1, -12), (1.3f, 0))
            .Show("gust", (0, false), (0.64f, true), (1, false)).Move("gust", Axis.X, (0.64f, 0), (1, 0.6f))
            .Move("hanky", (0, 0, 0), (0.25f, -0.1f, 0.2f), (0.35f, -0.05f, 0.1f), (0.6f, -0.2f, 0.3f), (0.9f, 1, 2.1f, Ease.OutQuad),
                (1.25f, 1.56f, -1, Ease.InQuad), (2.9f, 1.56f, -1), (3.1f, 0.8f, 1.2f, Ease.OutQuad), (3.35f, 0, 0, Ease.InQuad))
            .Rotate("hanky", (0.6f, 0), (1.25f, -360), (2.9f, -360), (3.35f, 0))
            .Swap("hanky", "skirt", 1.25f, 2.9f).Scale("skirt", (1.25f, 0.6f), (1.5f, 1, Ease.OutBack))
            .Rotate("rose", (0.65f, 0), (0.85f, -16), (1.2f, 5), (1.4f, 0), (2.3f, 0), (2.45f, 9), (2.6f, -9), (2.8f, 0))
            .Scale("rose", Axis.X, (1.5f, 1), (1.7f, -1), (1.9f, 1), (2.1f, -1), (2.3f, 1))
            .Hop("rose", 1.5f, 1.9f, 0.3f).Hop("rose", 1.9f, 2.3f, 0.3f)
            .Lasts(3.7f)
            .Hear("sneeze", 0.62f).Hear("boing", 1.5f, 1.9f),

        // Nobody knew that somebody lived in the apple; the word found out.
        new Animation("O")
            .Swap("moose-smile", "moose-open", 0.1f, 0.7f)
            .Rotate("moose-head", (0, 0), (0.2f, -6), (0.8f, 0), (2.9f, 0), (3.1f, 7), (3.4f, -5), (3.7f, 0))
            .Show("hej", (0, false), (0.15f, true), (1.5f, false))
            .Scale("hej", (0.15f, 0.2f), (0.5f, 1, Ease.OutBack), (1.1f, 1), (1.5f, 0.15f))
            .Move("hej", (0.15f, -0.5f, -0.85f), (0.6f, 0.7f, 0.5f), (1.1f, 2.2f, 0.6f), (1.5f, 2.8f, -1.2f, Ease.InQuad))
            .Rotate("hej-wing-left", (0.15f, 0), (0.3f, 40), (0.45f, -20), (0.6f, 40), (0.75f, -20), (0.9f, 40), (1.05f, -20), (1.2f, 40),
                (1.35f, -20), (1.5f, 0))
            .Rotate("hej-wing-right", (0.15f, 0), (0.3f, -40), (0.45f, 20), (0.6f, -40), (0.75f, 20), (0.9f, -40), (1.05f, 20), (1.2f, -40),
                (1.35f, 20), (1.5f, 0))
            .Rotate("apple", (1.5f, 0), (1.58f, 7), (1.66f, -7), (1.74f, 5), (1.82f, 0))
            .Show("worm", (0, false), (1.7f, true), (3.6f, false))
            .Scale("worm", Axis.Y, (1.7f, 0.2f), (1.95f, 1, Ease.OutBack), (3.4f, 1), (3.6f, 0.2f))
            .Move("hat", Axis.Y, (2, 0), (2.15f, 0.4f, Ease.OutQuad), (2.4f, 0.4f), (2.55f, 0))
            .Rotate("hat", (2, 0), (2.15f, -18), (2.4f, -18), (2.55f, 0))
            .Swap("worm-smile", "worm-open", 2.1f, 2.5f)
            .Show("answer", (0, false), (2.15f, true), (3.1f, false))
            .Scale("answer", (2.15f, 0.2f), (2.4f, 1.2f, Ease.OutBack), (2.8f, 1.2f), (3.1f, 0.3f))
            .Move("answer", (2.15f, 0.3f, -1), (2.5f, -0.8f, -0.2f), (3.1f, -2.9f, -0.3f))
            .Rotate("answer-wing-left", (2.15f, 0), (2.3f, 40), (2.45f, -20), (2.6f, 40), (2.75f, -20), (2.9f, 40), (3.1f, 0))
            .Rotate("answer-wing-right", (2.15f, 0), (2.3f, -40), (2.45f, 20), (2.6f, -40), (2.75f, 20), (2.9f, -40), (3.1f, 0))
            .Show("moose-blush", (0, false), (3, true), (3.9f, false)).Lasts(4)
            .Hear("whoosh", 0.3f).Hear("pop", 1.7f, 2.15f).Sparkle(2.15f),

        // Up, over and onto the cook, who tastes the jam that runs down.
        new Animation("P")
            .Rotate("pan-arm", (0, 0), (0.25f, -8), (0.4f, 14, Ease.OutBack), (0.8f, 0), (3.45f, 0), (3.55f, -7), (3.8f, 0))
            .Move("pancake", (0, 0, 0), (0.25f, 0, -0.2f), (0.4f, -0.1f, 0.4f), (0.85f, -1.6f, 3.6f, Ease.OutQuad),
                (1.3f, -3.1f, 1.9f, Ease.InQuad), (2.9f, -3.1f, 1.9f), (3.2f, -1.6f, 3.2f, Ease.OutQuad), (3.5f, 0, 0, Ease.InQuad),
                (3.6f, 0, -0.18f), (3.8f, 0, 0))
            .Rotate("pancake", (0.4f, 0), (1.3f, 540), (2.9f, 540), (3.5f, 0))
            .Show("pancake", (0, true), (1.3f, false), (2.9f, true)).Show("steam", (0, true), (0.25f, false), (3.8f, true))
            .Move("walrus-eyes", Axis.Y, (0.3f, 0), (0.5f, 0.14f), (1.25f, 0.14f), (1.3f, 0))
            .Scale("walrus", Axis.Y, (1.3f, 1), (1.4f, 0.9f), (1.65f, 1, Ease.OutBack), (2.8f, 1), (2.9f, 0.94f), (3.05f, 1))
            .Show("hat", (0, false), (1.3f, true), (2.9f, false)).Scale("hat", Axis.X, (1.3f, 0.7f), (1.6f, 1, Ease.OutBack))
            .Rotate("hat", (1.6f, 0), (1.9f, 4), (2.3f, -4), (2.7f, 0))
            .Swap("walrus-eyes", "walrus-happy", 1.5f, 2.9f)
            .Show("tongue", (0, false), (1.8f, true), (2.8f, false))
            .Rotate("tongue", (1.8f, -14), (2.05f, 14), (2.3f, -14), (2.55f, 14), (2.8f, 0))
            .Lasts(4)
            .Hear("whoosh", 0.4f).Hear("splat", 1.3f).Hear("slurp", 1.85f),

        // The crane needs all its calm for one leg; the ant has strength to spare.
        new Animation("Q")
            .Rotate("leg-near", (0, 0), (0.8f, 62), (3, 62), (3.5f, 0)).Rotate("shin", (0, 0), (0.8f, -104), (3, -104), (3.5f, 0))
            .Show("wing-far", (0, false), (0.2f, true), (3.5f, false))
            .Rotate("wing-far", (0.2f, -50), (1, 34), (2.2f, 24), (3, 34), (3.5f, -50))
            .Scale("wing-far", (0.2f, 0.4f), (0.8f, 1.3f), (3, 1.3f), (3.5f, 0.4f))
            .Rotate("wing-near", (0, 0), (1, -52), (2.2f, -40), (3, -52), (3.5f, 0))
            .Rotate("crane", (0, 0), (0.8f, 3), (1.6f, -2), (2.4f, 3), (3, -1), (3.5f, 0))
            .Rotate("ant-leg-lifted", (0.9f, 0), (1.3f, 58), (3, 58), (3.2f, 0))
            .Swap("arms-down", "arms-up", 1, 3.1f)
            .Swap("ant-calm", "ant-strain", 0.9f, 1.5f)
            .Move("stone", (0.9f, 0, 0), (1.2f, -0.2f, 1.7f, Ease.OutQuad), (1.45f, -0.84f, 1.5f), (2.7f, -0.84f, 1.5f),
                (2.9f, -0.3f, 1.8f, Ease.OutQuad), (3.15f, 0, 0, Ease.InQuad))
            .Rotate("stone", (1.45f, 0), (1.7f, 9), (2, -9), (2.3f, 7), (2.6f, 0))
            .Swap("calm", "amazed", 1.6f, 3.5f)
            .Rotate("crane-head", (1.5f, 0), (1.8f, -32, Ease.OutBack), (2.9f, -32), (3.4f, 0))
            .Move("crane", Axis.Y, (3.15f, 0), (3.25f, 0.25f, Ease.OutQuad), (3.4f, 0, Ease.InQuad))
            .Lasts(3.8f)
            .Hear("whoosh", 0.9f).Hear("thud", 1.45f, 3.15f),

        // What looked like a pipe in the sea belongs to somebody.
        new Animation("R")
            .Rotate("boat", (0, 0), (0.4f, 4), (0.9f, -4), (1.4f, 3), (1.7f, 9, Ease.OutBack), (2.3f, 3), (2.9f, -4), (3.5f, 3), (4, 0))
            .Move("boat", Axis.X, (0, 0), (0.4f, 0.15f), (0.9f, 0.1f), (1.4f, 0.3f), (1.7f, -0.1f), (3.2f, -0.1f), (4, 0))
            .Rotate("oar", (0, 0), (0.25f, -24), (0.6f, 20), (0.9f, -24), (1.3f, 20), (1.5f, 0), (3.2f, 0), (3.5f, -20), (3.8f, 12), (4, 0))
            .Move("snorkel", Axis.Y, (0, 0), (0.4f, 0.15f), (0.8f, 0), (1.2f, 0.15f), (1.5f, 0.5f), (3.2f, 0.5f), (3.5f, 0))
            .Show("cow", (0, false), (1.4f, true), (3.5f, false))
            .Scale("cow", Axis.Y, (1.4f, 0.1f), (1.75f, 1, Ease.OutBack), (3.2f, 1), (3.5f, 0.05f, Ease.InQuad))
            .Move("cow", Axis.X, (0, -0.28f)).Rotate("cow", (1.8f, 0), (2.1f, 5), (2.5f, -5), (2.9f, 4), (3.2f, 0))
            .Show("splash", (0, false), (1.4f, true), (1.9f, false), (3.4f, true), (3.8f, false))
            .Move("splash", Axis.Y, (1.4f, 0), (1.65f, 0.9f, Ease.OutQuad), (1.9f, -0.2f, Ease.InQuad), (3.4f, 0),
                (3.6f, 0.6f, Ease.OutQuad), (3.8f, -0.2f, Ease.InQuad))
            .Show("spout", (0, false), (0.6f, true), (1, false), (2.2f, true), (2.9f, false))
            .Scale("spout", (0.6f, 0.2f), (0.75f, 0.8f, Ease.OutBack), (1, 0.3f), (2.2f, 0.2f), (2.4f, 1.5f, Ease.OutBack), (2.7f, 1.5f),
                (2.9f, 0.3f))
            .Move("spout", Axis.Y, (1, 0), (2.2f, 0.5f))
            .Swap("fox-eyes", "fox-wide", 1.5f, 3.3f)
            .Rotate("fox-head", (0, 0), (0.5f, -5), (1, 4), (1.5f, 0), (1.7f, 10, Ease.OutBack), (2.5f, -6), (3.2f, 0))
            .Lasts(4)
            .Hear("splash", 1.4f, 3.4f),

        // They nod off for a moment, and the die is where nobody looks for it.
        new Animation("S")
            .Show("blue-eyes", (0, true), (0.3f, false), (3.6f, true)).Show("blue-asleep", (0, false), (0.3f, true), (2.2f, false))
            .Show("blue-amazed", (0, false), (2.2f, true), (3.6f, false))
            .Show("green-eyes", (0, true), (0.4f, false), (3.6f, true)).Show("green-asleep", (0, false), (0.4f, true), (2.3f, false))
            .Show("green-amazed", (0, false), (2.3f, true), (3.6f, false))
            .Rotate("green", (0.4f, 0), (0.9f, -5), (1.6f, -3), (2.2f, -5), (2.35f, 4, Ease.OutBack), (3.2f, 0))
            .Scale("blue", Axis.Y, (1.85f, 1), (1.95f, 0.86f), (2.15f, 1, Ease.OutBack), (3, 1), (3.1f, 0.93f), (3.2f, 1))
            .Swap("die-face", "die-sly", 0.6f, 2.2f)
            .Show("legs", (0, false), (0.75f, true), (1.85f, false))
            .Rotate("leg-1", (0.9f, 0), (1, 28), (1.1f, -28), (1.2f, 28), (1.3f, -28), (1.4f, 0))
            .Rotate("leg-2", (0.9f, 0), (1, -28), (1.1f, 28), (1.2f, -28), (1.3f, 28), (1.4f, 0))
            .Move("die", (0.75f, 0, 0), (0.9f, 0, 0.38f, Ease.OutBack), (1.4f, 0.4f, 0.38f), (1.6f, -0.6f, 3, Ease.OutQuad),
                (1.85f, -2.04f, 2.2f, Ease.InQuad), (1.95f, -2.04f, 1.95f), (2.15f, -2.04f, 2.2f), (3, -2.04f, 2.2f),
                (3.2f, -1, 3, Ease.OutQuad), (3.45f, 0, 0, Ease.InQuad))
            .Scale("die", (1.4f, 1), (1.85f, 0.72f), (3, 0.72f), (3.45f, 1))
            .Rotate("die", (1.4f, 0), (1.85f, 360), (3, 360), (3.45f, 0))
            .Show("die-shadow", (0, true), (1.4f, false), (3.45f, true))
            .Lasts(3.9f)
            .Hear("boing", 1.4f).Hear("knock", 1.85f, 3.45f),
    ];
}
