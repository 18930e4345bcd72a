/*
 * Builds the feast's tune and effects as recipes in one book. Each recipe holds a name, a kind and
 * a lambda, so filling Book synthesises nothing; the samples come into being when a lambda is
 * called. The melody takes its tempo and length from BirthdaySounds, which keeps it in step with
 * the beat there, while the effects count in seconds of their own. Effects are layered from short
 * sounds with Mix, Repeat and At, and the burps share one helper.
 */
namespace Pao.Tools.Sounds;

/// <summary>Somebody whistles while the table is laid. Each dish has a sound for what it does to people.</summary>
static class BirthdayFeastSounds
{
    /// <summary>
    /// The melody has to fill 32 beats: a note without a number lasts one beat, so F5:1.5 A5:.5 C6
    /// A5 is a bar of four. Remainders scatter pitches in a fixed order: in "arrive" i * 5 % 6
    /// gives 0, 5, 4, 3, 2, 1, so the clinks begin at 900 Hz, leap to 1750 and step down to 1070.
    /// In "fizz" i * 7 % 11 visits eleven pitches before the first returns at i = 11. In "sour" the
    /// last knock falls at 0.72 s, and the thump waits until 1.55 s.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Birthday/Feast/sounds",
        new("melody", Layer, () => Tune(BirthdaySounds.BeatsPerMinute, BirthdaySounds.Beats,
            "whistle .5 F5:1.5 A5:.5 C6 A5 | D6:1.5 C6:.5 A5:2 | A#5:.5 D6:.5 C6:.5 A#5:.5 F5 - | G5:.5 C6:.5 A#5:.5 G5:.5 E5 - "
            + "| F5:1.5 A5:.5 C6 A5 | F6:1.5 D6:.5 A5:2 | A#5:.5 A#5:.5 D6 G5:.5 A#5:.5 C6 | A5:.5 G5:.5 F5 F5 -").LoopInRoom(0.15f)),
        new("arrive", Effect, () =>
            Mix(Repeat(6, i => Struck(900 + 170 * (i * 5 % 6), 0.5f, (1, 0.6f, 0.12f), (2.7f, 0.3f, 0.06f)).At(0.11f * i)),
                Bell(Hz("F5"), 1).Times(0.6f).At(0.75f), Bell(Hz("C6"), 1).Times(0.6f).At(0.9f)).Room(0.15f)),
        new("open", Effect, () => Mix(Struck(620, 0.9f, (1, 0.7f, 0.25f), (2.76f, 0.4f, 0.12f), (5.4f, 0.2f, 0.05f)),
            Throat(0.5f, Line((0, 150), (0.3f, 260), (0.5f, 230)), Line((0, 350), (0.3f, 850)), Line((0, 800), (0.3f, 1300)), 2400, 0.08f,
                0.2f).Times(Swell(0.5f)).At(0.12f)).Room(0.1f)),
        new("close", Effect, () =>
            Mix(Wood(210), Struck(430, 0.6f, (1, 0.8f, 0.14f), (2.76f, 0.5f, 0.08f)).At(0.02f), Thump(110)).Room(0.08f)),
        new("crunch", Effect, () => Repeat(5,
            i => Mix(Noise(0.07f, i + 3).Band(2600 + 400 * (i % 3), 0.8f).Times(Decay(0.018f)), Wood(420 + 60 * (i % 2)).Times(0.35f))
                .At(0.035f * i))),
        new("munch", Effect, () => Mix(Thump(150).Times(0.8f), Noise(0.16f, 5).Band(900, 0.9f).Times(Decay(0.04f)),
            Tone(0.12f, Line((0, 360), (0.12f, 200))).Times(Decay(0.04f)).Times(0.5f).At(0.05f))),
        new("burp-1", Effect, () => Burp(0.7f, 105)),
        new("burp-2", Effect, () => Burp(1.1f, 78)),
        new("burp-3", Effect, () => Mix(Burp(0.28f, 170), Burp(0.3f, 200).At(0.4f))),
        new("fire", Effect, () => Mix(Noise(1.3f, 9).Band(Line((0, 300), (0.4f, 1300), (1.3f, 500)), 0.6f).Times(Swell(1.3f)),
            Noise(1.2f, 4).Band(180, 1).Times(Swell(1.2f)).Times(0.8f)).Room(0.1f)),
        new("sour", Effect, () => Mix(Tone(0.9f, Line((0, 500), (0.7f, 1500), (0.9f, 1650))).Times(Swell(0.9f)).Times(0.5f),
            Repeat(7, i => Wood(700 + 90 * i).Times(0.4f).At(0.12f * i)), Thump(240).At(1.55f),
            Tone(0.3f, Line((0, 300), (0.3f, 900))).Times(Decay(0.1f)).At(1.55f))),
        new("cold", Effect, () => Mix(Repeat(20, i => Wood(950 + 160 * (i % 2)).Times(0.7f).At(0.075f * i)), Bell(Hz("E6"), 1).Times(0.3f),
            Bell(Hz("B6"), 1).Times(0.25f).At(0.5f)).Room(0.2f)),
        new("fizz", Effect, () => Mix(Repeat(16, i => Tone(0.09f, Line((0, 350 + 70 * (i * 7 % 11)), (0.09f, 800 + 90 * (i * 7 % 11))))
            .Times(Decay(0.03f)).At(0.11f * i)), Tone(1.7f, Line((0, 220), (1.2f, 620), (1.7f, 300))).Times(Swell(1.7f)).Times(0.3f))),
        new("smell", Effect, () =>
            Mix(Throat(1.4f, Line((0, 190), (0.5f, 130), (1, 170), (1.4f, 100)), Line((0, 700), (1.4f, 350)), Always(900), 2300, 0.1f, 0.4f)
                .Times(Swell(1.4f)), Tone(1.2f, Line((0, 900), (0.3f, 1000), (0.6f, 880), (0.9f, 1010), (1.2f, 900)))
                    .Times(Swell(1.2f)).Times(0.12f))),
        new("sparkle", Effect, () =>
            Repeat(9, i => Bell(Hz(((string[])["F5", "A5", "C6", "F6", "C6", "F6", "A6", "F6", "C7"])[i]), 0.8f).Times(0.6f).At(0.11f * i))
                .Room(0.25f)),
        new("jelly", Effect, () => Repeat(4, i => Tone(0.24f, Line((0, 240 - 20 * i), (0.1f, 420 - 40 * i), (0.24f, 230 - 20 * i)))
            .Times(Decay(0.09f)).Times(1 - 0.2f * i).At(0.17f * i))),
        new("teapot", Effect, () => Mix(Noise(1.3f, 2).Band(4200, 0.8f).Times(Swell(1.3f)).Times(0.35f),
            Whistle(Line((0, 700), (0.5f, 1350), (0.8f, 1200), (1, 1400), (1.3f, 800)), 1.3f).Times(Swell(1.3f)).Times(0.7f)).Room(0.12f)));

    /// <summary>
    /// The curves are shares of the length, so a longer burp sinks more slowly: Burp(0.7f, 105)
    /// starts at 126 Hz, reaches 105 at 0.28 s and ends near 79. Only the attack is fixed at 0.04
    /// s, so the envelope's times stay in order as long as seconds * 0.7 is more than that. The
    /// shortest burp here, 0.28 s, leaves its third point at 0.196 s.
    /// </summary>
    static float[] Burp(float seconds, float pitch) =>
        Throat(seconds, Line((0, pitch * 1.2f), (seconds * 0.4f, pitch), (seconds, pitch * 0.75f)),
            Line((0, 350), (seconds * 0.3f, 750), (seconds, 420)), Always(1050), 2300, 0.04f, 0.6f).Low(1300)
            .Shape((0, 0), (0.04f, 1), (seconds * 0.7f, 0.8f), (seconds, 0));
}
