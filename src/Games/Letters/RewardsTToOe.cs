namespace Pao.Games.Letters;

static class RewardsTToOe
{
    public static readonly Animation[] All =
    [
        // The tuft wakes, barks, and jumps for joy on the hat it sits on.
        new Animation("T")
            .Scale("tuft", Axis.Y, (0, 1), (0.2f, 0.8f), (0.4f, 1.08f, Ease.OutBack), (0.6f, 1))
            .Rotate("tuft", (0, 0), (0.1f, 5), (0.2f, -5), (0.35f, 0), (1.7f, 0), (1.9f, 12), (2.2f, -12), (2.5f, 10), (2.8f, 0))
            .Show("ears", (0, false), (0.3f, true), (3.4f, false))
            .Scale("ears", (0.3f, 0.4f), (0.55f, 1, Ease.OutBack), (3.2f, 1), (3.4f, 0.4f))
            .Show("dog", (0, false), (0.35f, true), (3.4f, false)).Show("paws", (0, false), (0.4f, true), (3.4f, false))
            .Show("tail", (0, false), (0.5f, true), (3.4f, false))
            .Rotate("tail", (0.5f, -30), (0.7f, 16), (0.9f, -20), (1.1f, 16), (1.3f, -20), (1.5f, 16), (1.7f, -20), (1.9f, 16),
                (2.1f, -20), (2.3f, 16), (2.5f, -20), (2.7f, 16), (3.3f, -30))
            .Show("grin", (0, false), (0.35f, true), (0.7f, false), (0.95f, true), (1.2f, false), (1.45f, true), (3.4f, false))
            .Show("bark", (0, false), (0.7f, true), (0.95f, false), (1.2f, true), (1.45f, false))
            .Show("woof", (0, false), (0.7f, true), (0.95f, false), (1.2f, true), (1.45f, false))
            .Scale("woof", (0.7f, 0.8f), (0.95f, 1.1f), (1.2f, 0.8f), (1.45f, 1.1f))
            .Move("tuft", Axis.Y, (0.65f, 0), (0.8f, 0.25f), (0.95f, 0), (1.15f, 0), (1.3f, 0.25f), (1.45f, 0), (3, 0))
            .Swap("eyes", "eyes-up", 0.7f, 3.2f)
            .Rotate("wing-left", (0.7f, 0), (0.9f, -60, Ease.OutBack), (2.8f, -60), (3.2f, 0))
            .Rotate("wing-right", (0.7f, 0), (0.9f, 60, Ease.OutBack), (2.8f, 60), (3.2f, 0))
            .Scale("chick", Axis.Y, (0.65f, 1), (0.75f, 0.95f), (1, 1), (1.2f, 0.95f), (1.45f, 1)).Lasts(3.6f)
            .Hear("woof", 0.7f, 1.2f),

        // All its wool goes through the needles and becomes a jumper. But it has plenty: puff!
        new Animation("U")
            .Rotate("needle-left", (0, 0), (0.15f, 16), (0.3f, 0), (0.45f, 16), (0.6f, 0), (0.75f, 16), (0.9f, 0), (1.05f, 16),
                (1.2f, 0), (1.35f, 16), (1.5f, 0))
            .Rotate("needle-right", (0, 0), (0.15f, -16), (0.3f, 0), (0.45f, -16), (0.6f, 0), (0.75f, -16), (0.9f, 0), (1.05f, -16),
                (1.2f, 0), (1.35f, -16), (1.5f, 0))
            .Scale("wool", (0, 1), (0.4f, 0.82f), (0.5f, 0.84f), (0.9f, 0.5f), (1, 0.52f), (1.5f, 0.02f), (3, 0.02f),
                (3.3f, 1.12f, Ease.OutBack), (3.5f, 1))
            .Show("knitting", (0, true), (1.5f, false), (3.4f, true))
            .Show("wool", (0, true), (1.5f, false), (3, true)).Show("yarn", (0, true), (1.5f, false), (3, true))
            .Swap("eyes", "eyes-happy", 1.6f, 3.2f)
            .Swap("mouth", "smile", 1.6f, 3.6f)
            .Rotate("head", (0, 0), (0.7f, -5), (1.5f, 0), (1.8f, 8), (2.2f, -8), (2.6f, 8), (3, 0))
            .Move("sheep", Axis.Y, (1.6f, 0), (1.8f, 0.35f), (2, 0), (2.2f, 0.35f), (2.4f, 0))
            .Move("mouse", Axis.Y, (1.7f, 0), (1.9f, 0.3f), (2.1f, 0), (2.3f, 0.3f), (2.5f, 0)).Lasts(4)
            .Hear("tick", 0.15f, 0.45f, 0.75f, 1.05f, 1.35f).Hear("pop", 3.05f).Sparkle(3.05f),

        // A sock for every arm, and since she cannot stop, one for the head.
        new Animation("V")
            .Rotate("arm-hook", (0, 0), (0.15f, 9), (0.3f, -5), (0.45f, 9), (0.6f, -5), (0.75f, 9), (0.9f, -5), (1.05f, 9), (1.2f, -5),
                (1.35f, 9), (1.5f, -5), (1.65f, 9), (1.8f, 0))
            .Rotate("ball", (0, 0), (1.8f, 360, Ease.Linear))
            .Sock(1, 0.3f).Sock(2, 0.55f).Sock(3, 0.8f).Sock(4, 1.05f).Sock(5, 1.3f).Sock(6, 1.55f)
            .Show("cap", (0, false), (2, true), (3.7f, false))
            .Move("cap", Axis.Y, (2, 2), (2.25f, 0, Ease.OutBounce), (3.5f, 0), (3.7f, 1.5f))
            .Swap("eyes", "eyes-happy", 2.2f, 3.6f)
            .Rotate("head", (2.2f, 0), (2.5f, 7), (2.8f, -7), (3.1f, 7), (3.4f, 0)).Lasts(3.9f)
            .Hear("pop", 0.3f, 0.55f, 0.8f, 1.05f, 1.3f, 1.55f).Hear("boing", 2.05f),

        // Knock, knock. Somebody lowers his newspaper and holds out an empty cup, until it is filled.
        new Animation("W")
            .Rotate("door", (0, 0), (0.08f, 1.5f), (0.16f, -1), (0.24f, 1.5f), (0.32f, 0))
            .Scale("door", Axis.X, (0.4f, 1), (0.8f, -0.42f, Ease.OutBack), (3.7f, -0.42f), (4, 1, Ease.InQuad))
            .Move("roof", Axis.Y, (0.7f, 0), (0.8f, 0.15f), (1, 0, Ease.OutBounce))
            .Move("news", Axis.Y, (0.9f, 0), (1.2f, -1.15f, Ease.OutBack), (3.3f, -1.15f), (3.6f, 0))
            .Rotate("head", (1.1f, 0), (1.4f, 6), (1.8f, 0), (2.7f, 0), (2.9f, -6), (3.1f, 6), (3.4f, 0))
            .Show("arm", (0, false), (1.3f, true), (3.5f, false))
            .Scale("arm", (1.3f, 0.2f), (1.6f, 1, Ease.OutBack), (3.3f, 1), (3.5f, 0.2f))
            .Show("pot", (0, false), (1.7f, true), (3, false)).Scale("pot", (1.7f, 0.2f), (1.9f, 1, Ease.OutBack), (2.7f, 1), (3, 0.2f))
            .Rotate("pot", (1.9f, 0), (2.1f, 32), (2.5f, 32), (2.7f, 0))
            .Show("pour", (0, false), (2.1f, true), (2.5f, false)).Show("tea", (0, false), (2.2f, true), (3.3f, false))
            .Show("steam", (0, false), (2.6f, true), (3.3f, false)).Move("steam", Axis.Y, (2.6f, -0.2f), (3.3f, 0.2f)).Lasts(4.2f)
            .Hear("knock", 0.05f, 0.2f).Hear("pour", 2.1f),

        // Snip, snap: everybody can see again, and the crow keeps what fell down.
        new Animation("X")
            .Swap("beak", "beak-open", 0.1f, 0.4f, 2.9f, 3.3f)
            .Rotate("blade-up", (0.2f, 0), (0.4f, 24), (0.55f, -8), (0.7f, 24), (0.85f, -8), (1.2f, 0), (1.4f, 24), (1.55f, -8), (1.8f, 0))
            .Rotate("blade-down", (0.2f, 0), (0.4f, -24), (0.55f, 8), (0.7f, -24), (0.85f, 8), (1.2f, 0), (1.4f, -24), (1.55f, 8),
                (1.8f, 0))
            .Move("crow", (0.1f, 0, 0), (0.4f, 0.55f, 0.6f), (0.9f, 0.55f, 0.6f), (1.2f, 0, 0))
            .Rotate("wing", (0.9f, 0), (1.25f, -42), (1.6f, -42), (1.9f, 0))
            .Show("locks", (0, true), (0.85f, false), (3.7f, true)).Scale("locks", Axis.Y, (3.7f, 0.2f), (4, 1, Ease.OutBack))
            .Show("cut", (0, false), (0.85f, true), (1.3f, false)).Move("cut", Axis.Y, (0.85f, 0), (1.3f, -2.2f, Ease.InQuad))
            .Show("small-locks", (0, true), (1.55f, false), (3.8f, true))
            .Show("small-cut", (0, false), (1.55f, true), (1.9f, false)).Move("small-cut", Axis.Y, (1.55f, 0), (1.9f, -0.5f, Ease.InQuad))
            .Swap("mouth", "laugh", 1.6f, 3.7f)
            .Swap("tuft", "wig", 2.3f, 3.7f)
            .Move("wig", Axis.Y, (2.1f, 1.5f), (2.5f, 0, Ease.OutBounce))
            .Rotate("head", (2.5f, 0), (2.8f, 9), (3.2f, -9), (3.6f, 0))
            .Scale("calf", Axis.Y, (2.3f, 1), (2.5f, 0.96f), (2.7f, 1.02f), (2.9f, 0.96f), (3.1f, 1)).Lasts(4.2f)
            .Hear("snip", 0.5f, 0.8f, 1.5f).Hear("boing", 2.3f),

        // A spinning top spins until everything turns, and the trees ask each other for a dance.
        new Animation("Y")
            .Rotate("top", (0, 0), (0.3f, 8), (0.7f, -10), (1.1f, 12), (1.5f, -12), (1.9f, 14), (2.3f, -14), (2.7f, 16), (3.1f, -8),
                (3.4f, 0))
            .Move("top", Axis.X, (0, 0), (0.8f, -0.6f), (1.6f, 0.6f), (2.4f, -0.6f), (3.2f, 0))
            .Flicker("dots-a", 0.1f, 3.1f, startsShown: true).Flicker("dots-b", 0.1f, 3.1f, startsShown: false)
            .Show("whirl", (0, false), (0.2f, true), (3, false))
            .Scale("whirl", Axis.X, (0.2f, 0.9f), (0.6f, 1.08f), (1, 0.9f), (1.4f, 1.08f), (1.8f, 0.9f), (2.2f, 1.08f), (2.6f, 0.9f),
                (3, 1.08f))
            .Swap("eyes", "eye-left", 0.9f, 3.3f)
            .Show("eye-right", (0, false), (0.9f, true), (3.3f, false))
            .Rotate("eye-left", (0.9f, 0), (3.3f, -1080, Ease.Linear)).Rotate("eye-right", (0.9f, 0), (3.3f, 1080, Ease.Linear))
            .Dance("tree-1", 1).Dance("tree-2", -1).Dance("tree-3", -1).Dance("tree-4", 1).Lasts(3.6f)
            .Hear("top", 0.3f).Sparkle(0.9f),

        // One ice cream. No, look, two! And others come to look at whoever is looking.
        new Animation("Z")
            .Rotate("arm-1", (0, 0), (0.3f, -12), (0.5f, -6), (0.7f, -12), (1, 0))
            .Rotate("head", (0, 0), (0.3f, 9), (0.8f, 9), (1.1f, 0), (1.7f, -9), (2.2f, -9), (2.5f, 0))
            .Show("tongue", (0, false), (0.3f, true), (0.8f, false), (1.8f, true), (2.2f, false))
            .Show("arm-2", (0, false), (1.1f, true), (3.6f, false))
            .Scale("arm-2", (1.1f, 0.1f), (1.4f, 1, Ease.OutBack), (3.4f, 1), (3.6f, 0.1f))
            .Show("giraffe", (0, false), (1.9f, true), (3.8f, false))
            .Scale("giraffe", Axis.Y, (1.9f, 0.1f), (2.3f, 1, Ease.OutBack), (3.5f, 1), (3.8f, 0.1f))
            .Show("monkey", (0, false), (2.2f, true), (3.8f, false))
            .Scale("monkey", Axis.Y, (2.2f, 0.1f), (2.5f, 1, Ease.OutBack), (3.5f, 1), (3.8f, 0.1f))
            .Rotate("monkey", (2.5f, 0), (2.8f, 8), (3.1f, -8), (3.4f, 0)).Lasts(4.1f)
            .Hear("slurp", 0.3f, 1.8f).Hear("pop", 1.15f, 1.95f, 2.25f),

        // It dresses for every season: boots, a swimming ring, a scarf, a hat and mittens.
        new Animation("AA")
            .Show("spring", (0, true), (0.9f, false), (4, true)).Show("boots", (0, true), (0.9f, false), (4, true))
            .Show("summer", (0, false), (0.9f, true), (1.9f, false)).Show("glasses", (0, false), (0.9f, true), (1.9f, false))
            .Show("ring", (0, false), (0.9f, true), (1.9f, false))
            .Show("autumn", (0, false), (1.9f, true), (2.9f, false)).Show("scarf", (0, false), (1.9f, true), (4, false))
            .Show("winter", (0, false), (2.9f, true), (4, false)).Show("mitten-left", (0, false), (2.9f, true), (4, false))
            .Show("mitten-right", (0, false), (2.9f, true), (4, false))
            .Scale("spring", (0, 1), (3.9f, 1), (4, 0.8f), (4.35f, 1, Ease.OutBack)).Dress("summer", 0.9f).Dress("autumn", 1.9f)
            .Dress("winter", 2.9f)
            .Move("ring", Axis.Y, (0.9f, 0), (1.2f, 0.2f), (1.5f, 0), (1.8f, 0.2f))
            .Show("leaves", (0, false), (2.1f, true), (2.9f, false)).Move("leaves", (2.1f, 0.3f, 1), (2.5f, -0.3f, 0), (2.9f, 0.2f, -0.9f))
            .Show("snow", (0, false), (2.9f, true), (4, false)).Move("snow", Axis.Y, (2.9f, 0.9f), (4, -0.7f, Ease.Linear))
            .Rotate("branch-left", (0, 0), (0.3f, -18), (0.6f, 0), (0.9f, -25), (1.4f, 10), (1.9f, -25), (2.4f, 10), (2.9f, -25),
                (3.2f, 10), (3.5f, -20), (4, 0))
            .Rotate("branch-right", (0, 0), (0.3f, 18), (0.6f, 0), (0.9f, 25), (1.4f, -10), (1.9f, 25), (2.4f, -10), (2.9f, 25),
                (3.2f, -10), (3.5f, 20), (4, 0)).Lasts(4.4f)
            .Hear("whoosh", 0.9f, 1.9f, 2.9f).Sparkle(3.9f),

        // It melts, and being a pond turns out to be fun: a duck comes to swim.
        new Animation("AE")
            .Scale("sun", (0, 1), (0.4f, 1.1f, Ease.OutBack), (3.2f, 1.1f), (3.5f, 1))
            .Move("sun", Axis.X, (0, 0), (0.4f, -0.35f), (3.2f, -0.35f), (3.5f, 0)).Rotate("rays", (0, 0), (3.8f, 180, Ease.Linear))
            .Show("drops", (0, false), (0.3f, true), (1, false)).Move("drops", Axis.Y, (0.3f, 0.2f), (1, -1.4f, Ease.InQuad))
            .Show("mouth", (0, true), (0.4f, false), (3.6f, true)).Show("mouth-oh", (0, false), (0.4f, true), (1.5f, false))
            .Show("laugh", (0, false), (1.5f, true), (3.6f, false))
            .Scale("snow", Axis.Y, (0.5f, 1), (1.4f, 0.08f, Ease.InQuad), (3.3f, 0.08f), (3.7f, 1, Ease.OutBack))
            .Scale("snow", Axis.X, (0.5f, 1), (1.4f, 1.35f), (3.3f, 1.35f), (3.7f, 1))
            .Show("snow", (0, true), (1.4f, false), (3.3f, true))
            .Show("puddle", (0, false), (0.8f, true), (3.5f, false))
            .Scale("puddle", (0.8f, 0.3f), (1.4f, 1, Ease.OutBack), (3.2f, 1), (3.5f, 0.3f))
            .Move("face", Axis.Y, (0.5f, 0), (1.4f, -2.65f, Ease.InQuad), (3.3f, -2.65f), (3.7f, 0, Ease.OutBack))
            .Scale("face", (0.5f, 1), (1.4f, 0.72f), (3.3f, 0.72f), (3.7f, 1))
            .Rotate("face", (1.5f, 0), (1.9f, 5), (2.3f, -5), (2.7f, 5), (3.1f, 0))
            .Move("scarf", (0.5f, 0, 0), (1.4f, -1.5f, -1.8f, Ease.InQuad), (3.3f, -1.5f, -1.8f), (3.7f, 0, 0, Ease.OutBack))
            .Scale("scarf", Axis.Y, (0.5f, 1), (1.4f, 0.45f), (3.3f, 0.45f), (3.7f, 1))
            .Move("hat", Axis.Y, (0.5f, 0), (1.4f, -3.1f, Ease.InQuad), (1.7f, -3), (2.1f, -3.1f), (2.5f, -3), (2.9f, -3.1f),
                (3.3f, -3.1f), (3.7f, 0, Ease.OutBack))
            .Rotate("hat", (0.5f, 0), (1.4f, 9), (2.1f, -6), (2.9f, 7), (3.7f, 0))
            .Show("duck", (0, false), (1.7f, true), (3.3f, false))
            .Move("duck", (1.7f, 0.6f, 1.6f), (2, 0, 0, Ease.OutBounce), (2.4f, -0.2f, 0.1f), (2.8f, 0.1f, 0), (3, 0, 0),
                (3.3f, 0.6f, 1.6f)).Lasts(4.1f)
            .Hear("pour", 0.5f).Hear("splash", 1.85f).Hear("quack", 2.2f),

        // The ear leans down to the smallest of musicians, and then everything dances.
        new Animation("OE")
            .Scale("bellows", Axis.X, (0, 1), (0.25f, 0.5f), (0.5f, 1.1f), (0.75f, 0.5f), (1, 1.1f), (1.25f, 0.5f), (1.5f, 1.1f),
                (1.75f, 0.5f), (2, 1.1f), (2.25f, 0.5f), (2.5f, 1.1f), (2.75f, 0.5f), (3, 1.1f), (3.4f, 1))
            .Rotate("ant", (0, 0), (0.25f, 7), (0.5f, -7), (0.75f, 7), (1, -7), (1.25f, 7), (1.5f, -7), (1.75f, 7), (2, -7), (2.25f, 7),
                (2.5f, -7), (2.75f, 7), (3, -7), (3.4f, 0))
            .Show("note-1", (0, false), (0.3f, true), (0.9f, false), (1.5f, true), (2.1f, false), (2.4f, true), (3, false))
            .Note("note-1", 0.3f).Note("note-1", 1.5f).Note("note-1", 2.4f)
            .Show("note-2", (0, false), (0.7f, true), (1.3f, false), (1.9f, true), (2.5f, false)).Note("note-2", 0.7f).Note("note-2", 1.9f)
            .Rotate("ear-left", (0, 0), (0.4f, 26, Ease.OutBack), (0.6f, 18), (0.8f, 26), (1.3f, 26), (1.6f, -8), (1.9f, 12), (2.2f, -8),
                (2.5f, 12), (2.8f, -8), (3.3f, 0))
            .Rotate("ear-right", (0.2f, 0), (0.6f, 10), (1.3f, 10), (1.6f, 8), (1.9f, -12), (2.2f, 8), (2.5f, -12), (2.8f, 8), (3.3f, 0))
            .Swap("eyes", "eyes-happy", 1.4f, 3.2f)
            .Rotate("head", (0, 0), (0.4f, 8), (1.3f, 8), (1.6f, -6), (1.9f, 6), (2.2f, -6), (2.5f, 6), (2.8f, -6), (3.2f, 0))
            .Hop("mouse", 1.4f, 1.8f, 0.5f).Hop("mouse", 1.8f, 2.2f, 0.5f).Hop("mouse", 2.2f, 2.6f, 0.5f).Hop("mouse", 2.6f, 3, 0.5f)
            .Rotate("arm-left", (1.4f, 0), (1.6f, -90), (2, -50), (2.4f, -100), (2.8f, -50), (3.2f, 0))
            .Rotate("arm-right", (1.4f, 0), (1.6f, 60), (2, 100), (2.4f, 50), (2.8f, 100), (3.2f, 0)).Lasts(3.6f)
            .Hear("accordion", 0.25f, 0.75f, 1.25f, 1.75f, 2.25f, 2.75f),
    ];

    /// <summary>A crown of leaves, or what is left of it, comes on with a bounce.</summary>
    static Animation Dress(this Animation act, string crown, float at) => act.Scale(crown, (at, 0.8f), (at + 0.35f, 1, Ease.OutBack));

    /// <summary>From the accordion into the ear.</summary>
    static Animation Note(this Animation act, string note, float from) => act.Move(note, (from, 0, 0), (from + 0.6f, 0.4f, 1.6f));

    /// <summary>On and off, as fast as a spinning pattern passes.</summary>
    static Animation Flicker(this Animation act, string piece, float from, float to, bool startsShown)
    {
        var keys = new List<Key<bool>> { (0, startsShown) };
        for (float time = from; time < to; time += 0.1f) keys.Add((time, !keys[^1].Value));
        keys.Add((to, startsShown));
        return act.Show(piece, [.. keys]);
    }

    static Animation Dance(this Animation act, string tree, int side) => act
        .Rotate(tree, (0.8f, 0), (1.1f, 13 * side), (1.5f, -13 * side), (1.9f, 13 * side), (2.3f, -13 * side), (2.7f, 13 * side), (3.2f, 0))
        .Scale(tree, Axis.Y, (0.8f, 1), (0.95f, 0.9f), (1.1f, 1.05f), (1.3f, 0.9f), (1.5f, 1.05f), (1.7f, 0.9f),
            (1.9f, 1.05f), (2.1f, 0.9f), (2.3f, 1.05f), (2.5f, 0.9f), (2.7f, 1.05f), (3.1f, 1));

    static Animation Sock(this Animation act, int arm, float from) => act
        .Show($"sock-{arm}", (0, false), (from, true), (3.8f, false))
        .Scale($"sock-{arm}", (from, 0.3f), (from + 0.3f, 1, Ease.OutBack), (3.6f, 1), (3.8f, 0.2f))
        .Rotate($"arm-{arm}", (from, 0), (from + 0.15f, arm < 4 ? -9 : 9), (from + 0.35f, 0),
            (2.3f, 0), (2.6f, 5), (2.9f, -5), (3.2f, 5), (3.5f, 0));
}
