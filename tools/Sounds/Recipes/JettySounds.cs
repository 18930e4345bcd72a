/*
 * Builds the sounds and music of the jetty: one-shot effects, two long harbour layers and a
 * looping tune. Book combines shared synth calls with local voices for the animals, horns, bells
 * and water, while Tunes keeps the music under a path of its own. The animal and horn voices
 * follow one pattern: Throat makes the tone, Shape gives it an envelope that ends at zero, and
 * Full comes last. The recipes then place these voices with At, whose offsets are written against
 * the lengths passed in.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Waves is made to go round: its band and its gain both make four whole turns in seconds, so they
/// end where they began, with the gain moving between 0.08 and 0.52. Its twenty drops start no
/// later than 0.96 of the length. The helpers are private, so Hoo and Waves here are independent of
/// those with the same names in HubSounds and ISpySounds, and they behave differently.
/// </summary>
static class JettySounds
{
    /// <summary>
    /// The lollipops recipe indexes this with i from 0 to 4, so at least five notes must stay. A
    /// sixth would not sound until the Repeat count there is raised.
    /// </summary>
    static readonly string[] Scale = ["C5", "E5", "G5", "A5", "C6"];

    /// <summary>
    /// The looping recipes depend on whole cycles. In wind, 2 s hold two turns of the band and
    /// three of the gain, so both meet their starting values at the seam; another length needs
    /// other rates. In the harbour layers the added calls end inside the 16 s of Waves, the last at
    /// 13.7 s, so they don't lengthen the loop. Some pitches fall in a straight line and fit only
    /// their own duration: the first tone of gulp goes from 380 to 172 Hz in 0.16 s and would pass
    /// zero after about 0.29 s.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Rooms/Jetty/sounds",
        new("rocket", Background, () => Mix(Thump(60), Repeat(12, i => Noise(0.05f, i + 1).Band(2500 + 300 * (i % 4), 1).Times(Decay(0.02f))
            .Times(0.3f).At(0.25f + 0.07f * i))).Room(0.5f)),
        new("pop", Effect, () => Tone(0.09f, t => 280 + 9000 * t).Times(Decay(0.026f))),
        new("plop", Effect, () => Mix(Drop(330), Drop(560).Times(0.35f).At(0.13f)).Room(0.12f)),
        new("splash", Effect, () => Mix(
            Noise(0.6f).Band(Line((0, 600), (0.08f, 1900), (0.6f, 700)), 0.8f).Low(3600)
                .Shape((0, 0), (0.03f, 1), (0.2f, 0.35f), (0.6f, 0)),
            Repeat(9, i => Drop(360 + 600 * Chance(i)).Times(0.5f).At(0.1f + 0.06f * i)))),
        new("bump", Effect, () =>
            Mix(Tone(0.25f, t => 80 * (1 + Exp(-t * 35))).Times(Decay(0.06f)), Noise(0.12f).Band(700, 1).Times(Decay(0.03f)).Times(0.5f))),
        new("gulp", Effect, () =>
            Mix(Tone(0.16f, t => 380 - 1300 * t).Times(Decay(0.05f)), Tone(0.14f, t => 170 + 900 * t).Times(Decay(0.04f)).At(0.13f))),

        // What happens in the mirror.
        new("mirror", Effect, () =>
            Repeat(9, i => Bell(Hz(((string[])["C5", "D5", "E5", "G5", "A5", "C6", "D6", "E6", "G6"])[i]), 0.9f).Times(0.5f).At(0.045f * i))
                .Low(5000).Room(0.35f)),
        new("sizzle", Effect, () => Mix(
            Noise(1.8f).Band(t => 4200 + 700 * Sin(Tau * 3 * t), 0.8f).Low(6500).Times(t => 0.35f * Swell(1.8f)(t) + 0.2f * Decay(0.3f)(t)),
            Repeat(26, i => Struck(1300 + 1700 * Chance(i), 0.04f, (1, 1, 0.006f)).Times(0.5f)
                .At(0.065f * i * (0.6f + 0.4f * Chance(i + 40)))))),
        new("lollipops", Effect,
            () => Repeat(5, i => Mix(Bell(Hz(Scale[i]), 0.9f).Times(0.6f), Marimba(Hz(Scale[i]), 0.6f)).At(0.16f * i)).Room(0.2f)),
        new("birthday", Effect, () => Mix(
            Whistle(Line((0, 500), (0.35f, 780)), 0.35f).Times(0.5f), Chord(0.25f, "C5", "E5").At(0.36f),
            Chord(1.1f, "C5", "E5", "G5", "C6").At(0.56f)).Room(0.25f)),
        new("duck", Effect, () => Mix(Quack(0.17f, 400), Quack(0.28f, 370).At(0.24f)).Room(0.1f)),
        new("penguin", Effect,
            () => Mix(Honk(0.16f, 260, 330), Honk(0.13f, 300, 360).At(0.2f), Honk(0.38f, 380, 270).At(0.36f)).Room(0.12f)),
        new("gull", Effect, () => Mix(Cry(0.42f, 900, 1350), Cry(0.24f, 1200, 1000).At(0.48f), Cry(0.24f, 1150, 900).At(0.74f)).Room(0.3f)),
        new("kiss", Effect, () =>
            Mix(Tone(0.09f, t => 700 + 9000 * t).Times(Decay(0.03f)), Noise(0.07f).Band(2400, 2).Times(Decay(0.015f)).At(0.03f))),
        new("heart", Effect, () => Repeat(3, i => Bell(Hz(((string[])["G5", "C6", "E6"])[i]), 1.1f).Times(0.6f).At(0.14f * i)).Room(0.3f)),

        new("tower-toot", Effect, () => Horn(1.25f, 131).Room(0.35f)),
        new("tower-song", Effect,
            () => Mix(Horn(0.3f, 196), Horn(0.3f, 262).At(0.35f), Horn(0.3f, 330).At(0.7f), Horn(0.85f, 392).At(1.15f)).Room(0.3f)),
        new("hiccup", Effect, () => Mix(Horn(0.1f, 240), Tone(0.09f, t => 420 + 4500 * t).Times(Decay(0.03f)).At(0.09f)).Room(0.25f)),

        // The angler's luck.
        new("lick", Effect, () => Noise(0.3f).Band(Line((0, 700), (0.3f, 1900)), 2.5f).Shape((0, 0), (0.12f, 1), (0.3f, 0)).Low(3000)),
        new("splat", Effect, () => Mix(Noise(0.25f).Band(Line((0, 1600), (0.25f, 500)), 0.9f).Times(Decay(0.05f)),
            Tone(0.2f, t => 190 - 300 * t).Times(Decay(0.05f)))),
        new("slip", Effect, () => Whistle(Line((0, 900), (0.5f, 300)), 0.5f)),
        new("reel", Background, () => Repeat(16, i => Struck(1400 + 30 * i, 0.05f, (1, 1, 0.008f), (2.3f, 0.4f, 0.004f)).At(0.055f * i))),
        new("snap", Effect, () => Mix(Struck(700, 0.3f, (1, 1, 0.03f), (2.7f, 0.5f, 0.02f)), Pluck(180, 0.6f, 0.8f).Times(0.7f))),
        new("snore", Background, () => Mix(
            Throat(1, t => 55 + 14 * t, Always(380), Line((0, 800), (1, 1200)), 2100, 0.35f, 0.3f)
                .Shape((0, 0), (0.3f, 0.7f), (0.85f, 1), (1, 0)).Full(), Whistle(Line((0, 800), (0.6f, 520)), 0.6f).Times(0.25f).At(1.1f))),

        new("anchor-down", Effect, () => Repeat(13,
            i => Struck(900 + 200 * Chance(i), 0.12f, (1, 0.7f, 0.02f), (1.8f, 0.5f, 0.015f), (3.1f, 0.3f, 0.01f)).At(0.036f * i))),
        new("anchor-up", Background,
            () => Repeat(13, i => Struck(700 + 25 * i, 0.12f, (1, 0.7f, 0.02f), (1.8f, 0.5f, 0.015f)).At(0.055f * i))),
        new("boot", Effect, () => Repeat(3, i =>
            Mix(Noise(0.16f, i + 1).Band(Line((0, 500), (0.16f, 1300)), 3).Times(Swell(0.16f)), Drop(260 + 60 * i).Times(0.5f).At(0.08f))
                .At(0.24f * i))),
        new("alarm", Effect, () =>
            Repeat(17, i => Struck(i % 2 == 0 ? 1900 : 2250, 0.16f, (1, 0.6f, 0.05f), (2.4f, 0.2f, 0.02f)).Times(0.5f).At(0.042f * i))
                .Low(6000)),
        new("plug", Effect, () => Throat(1.5f, t => 90 + 60 * t * t + 25 * Sin(Tau * 9 * t), t => 380 + 160 * Sin(Tau * 9 * t),
            t => 800 + 500 * t, 2000, 0.2f, 0.2f).Shape((0, 0), (0.2f, 0.7f), (1.3f, 1), (1.5f, 0))),

        new("sleigh-out", Effect, () => Mix(Jingle(2.2f), Slide(2.2f, 900, 2400))),
        new("sleigh-in", Effect, () => Mix(Jingle(1.3f), Slide(1.3f, 2400, 1200))),
        new("sleigh-brake", Effect, () => Mix(
            Throat(0.45f, Line((0, 760), (0.45f, 520)), Always(1100), Always(2300), 3300, 0.15f).Shape((0, 0), (0.05f, 1), (0.45f, 0))
                .Full().Times(0.6f), Slide(0.4f, 1700, 600), Jingle(0.5f).Times(0.7f).At(0.25f))),

        new("lift", Effect, () =>
            Mix(Bell(Hz("G5"), 0.9f), Bell(Hz("C6"), 1).At(0.18f), Noise(0.8f).Band(420, 1.5f).Times(Swell(0.8f)).Times(0.5f)).Room(0.15f)),
        new("octopus", Effect, () => Mix(Hoo(0.16f, 240, 330), Hoo(0.16f, 330, 240).At(0.18f), Hoo(0.36f, 250, 420).At(0.36f)).Room(0.2f)),
        new("bubbles", Effect,
            () => Repeat(15, i => Drop(300 + 700 * Chance(i)).Times(0.5f + 0.5f * Chance(i + 30)).At(0.07f * (i + Chance(i + 60))))),

        new("lantern", Effect, () => Mix(Struck(1500, 0.1f, (1, 0.8f, 0.015f)), Struck(980, 0.14f, (1, 0.8f, 0.02f)).At(0.07f))),
        new("crunch", Effect, () => Repeat(3, i =>
            Repeat(12, k => Noise(0.02f, i * 20 + k + 1).Band(800 + 1500 * Chance(i * 20 + k), 1.5f).Times(Decay(0.005f)).At(0.005f * k))
                .Times(1 - 0.2f * i).At(0.2f * i)).Low(4000)),
        new("spit", Effect, () =>
            Mix(Noise(1).Band(Line((0, 2600), (0.3f, 1500), (1, 1900)), 1).Low(4000).Shape((0, 0), (0.04f, 1), (0.7f, 0.6f), (1, 0)),
                Repeat(10, i => Drop(700 + 700 * Chance(i)).Times(0.4f).At(0.4f + 0.06f * i)))),
        new("signal", Effect, () =>
            Repeat(4, i => Tone(0.1f, Always(i % 2 == 0 ? 880 : 1175)).Times(Swell(0.1f)).At(0.13f * i)).Room(0.15f)),

        // The bay.
        new("wind", Background, () => Noise(2).Band(t => 620 + 260 * Sin(Tau * t), 1.6f).Low(2600)
            .Times(t => 0.75f + 0.25f * Sin(Tau * 1.5f * t)).LoopInRoom(0.1f)),
        new("oink", Effect, () => Mix(Snort(0.13f, 210), Snort(0.2f, 260).At(0.19f))),
        new("flap", Effect, () => Repeat(3, i => Noise(0.16f, i + 1).Band(Line((0, 350), (0.05f, 1400), (0.16f, 500)), 0.8f)
            .Shape((0, 0), (0.012f, 1), (0.16f, 0)).Times(1 - 0.25f * i).At(0.12f * i))),
        new("stand-up", Effect, () => Mix(Tone(0.5f, t => 150 + 500 * t + 40 * Sin(Tau * 14 * t)).Times(Swell(0.5f)),
            Struck(880, 0.7f, (1, 0.8f, 0.15f), (2.7f, 0.4f, 0.1f)).At(0.42f))),
        new("lie-down", Effect, () => Mix(Tone(0.4f, t => 420 - 600 * t).Times(Swell(0.4f)),
            Struck(330, 0.6f, (1, 1, 0.08f), (2.7f, 0.5f, 0.05f)).At(0.4f), Noise(0.2f).Band(900, 1).Times(Decay(0.05f)).At(0.4f))),
        new("yawn", Effect, () =>
            Throat(1.1f, Line((0, 190), (0.4f, 290), (1.1f, 140)), Line((0, 380), (0.5f, 800), (1.1f, 420)), Always(1150), 2300, 0.08f)
                .Shape((0, 0), (0.2f, 1), (0.8f, 0.7f), (1.1f, 0)).Full()),
        new("flower-1", Effect, () => Hoo(0.4f, Hz("D5"), Hz("D5")).Room(0.2f)),
        new("flower-2", Effect, () => Hoo(0.4f, Hz("A4"), Hz("A4")).Room(0.2f)),
        new("flower-3", Effect, () => Hoo(0.4f, Hz("F5"), Hz("F5")).Room(0.2f)),

        new("harbour-day", Layer, () => Mix(
            Waves(16), Cry(0.4f, 850, 1250).Times(0.16f).At(3), Cry(0.3f, 1150, 950).Times(0.12f).At(3.5f),
            Cry(0.45f, 800, 1150).Times(0.1f).At(10.4f),
            Repeat(2, i => Struck(1050, 0.9f, (1, 0.5f, 0.3f), (2.4f, 0.2f, 0.1f)).Times(0.14f).At(6.5f + 1.1f * i))).LoopInRoom(0.4f)),
        new("harbour-night", Layer, () => Mix(
            Waves(16), Horn(1.6f, 98).Low(500).Times(0.4f).At(5),
            Repeat(3, i => Struck(880, 1, (1, 0.5f, 0.35f), (2.4f, 0.2f, 0.1f)).Times(0.12f).At(9 + 1.3f * i)),
            Hoo(0.7f, 300, 270).Times(0.15f).At(13)).LoopInRoom(0.5f)));

    /// <summary>
    /// Each voice adds up to 72 beats, 24 bars of 3. The bell and the marimba take turns: the bell
    /// rests for nine beats after beat 48, exactly where the marimba, silent until then, has its
    /// three bars. Moving one phrase means changing the rests in both voices.
    /// </summary>
    public static readonly RecipeBook Tunes = new("src/Rooms/Jetty/music",
        new Recipe("rowing-boat", SoundKind.Music, () => Tune(84, 72, """
            bell    .2  A4:2 D5 | F5:2 E5 | D5:2 A4 | Bb4:3 | G4:2 C5 | E5:2 D5 | C5:3 | -:3 | A4:2 D5 | F5:2 G5 | A5:2 F5 | G5:3 | F5:2 E5
                | D5:2 C5 | A4 C5 E5 | D5:3 | -:9 | A5:2 F5 | G5:2 E5 | F5:2 D5 | E5 D5 C5 | D5:3
            pluck   .34 D3 A3 F4 | D3 A3 F4 | D3 A3 F4 | G3 D4 Bb3 | C3 G3 E4 | C3 G3 E4 | F3 C4 A3 | F3 C4 A3 | D3 A3 F4 | D3 A3 F4
                | F3 C4 A3 | G3 D4 Bb3 | Bb2 F3 D4 | F3 C4 A3 | A2 E3 C4 | D3 A3 F4 | D3 A3 F4 | Bb2 F3 D4 | F3 C4 A3 | F3 C4 A3 | C3 G3 E4
                | Bb2 F3 D4 | A2 E3 C4 | D3 A3 F4
            marimba .2  -:48 | F4 A4 D5 | D5 Bb4 F4 | A4 C5 F5 | -:15
            """).LoopInRoom(0.35f)));

    /// <summary>Four that come in and go out while the loop goes round.</summary>
    static float[] Waves(float seconds) => Mix(
        Noise(seconds).Band(t => 480 + 240 * Sin(Tau * 4 * t / seconds), 0.8f).Times(t => 0.3f - 0.22f * Cos(Tau * 4 * t / seconds)),
        Repeat(20, i => Drop(280 + 380 * Chance(i)).Times(0.12f).At(seconds * 0.048f * (i + Chance(i + 33)))));

    /// <summary>
    /// The pitch doubles over the drop's length, so Drop(330) ends at 660 Hz. The 0.11 in the slope
    /// is that length; change both together to keep the octave.
    /// </summary>
    static float[] Drop(float pitch) => Tone(0.11f, t => pitch * (1 + t / 0.11f)).Times(Decay(0.028f));

    /// <summary>
    /// All notes start together, since nothing is shifted with At. Each string gets i + 1 as its
    /// last Pluck argument, so it differs from note to note, and a quieter bell of the same length
    /// doubles it.
    /// </summary>
    static float[] Chord(float seconds, params string[] notes) =>
        Mix([.. notes.Select((note, i) => Mix(Pluck(Hz(note), seconds, 0.6f, i + 1), Bell(Hz(note), seconds).Times(0.4f)))]);

    /// <summary>
    /// Falls all the way: Quack(0.17f, 400) slides from 480 to 340 Hz while the first resonance
    /// closes from 900 to 650.
    /// </summary>
    static float[] Quack(float seconds, float pitch) =>
        Throat(seconds, Line((0, pitch * 1.2f), (seconds, pitch * 0.85f)), Line((0, 900), (seconds, 650)), Always(1800), 2900, 0.1f, 0.12f)
        .Shape((0, 0), (0.02f, 1), (seconds * 0.6f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// Rises or falls as the caller chooses; the penguin uses two short rising honks and a long
    /// falling one. The envelope's points stay in order only for seconds above about 0.043.
    /// </summary>
    static float[] Honk(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(700), Always(1300), 2500, 0.08f, 0.06f)
        .Shape((0, 0), (0.03f, 1), (seconds * 0.7f, 0.8f), (seconds, 0)).Full();

    /// <summary>
    /// Reaches to after 30 percent of the time and then sinks to 0.85 of from: Cry(0.42f, 900,
    /// 1350) peaks at 0.126 s and ends at 765 Hz. With to below from, as in the gull's later cries,
    /// there is no peak and the pitch drops at once.
    /// </summary>
    static float[] Cry(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds * 0.3f, to), (seconds, from * 0.85f)), Always(1300), Always(2500), 3600, 0.06f, 0.03f)
        .Shape((0, 0), (0.05f, 1), (seconds * 0.7f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// Speaks 6 percent flat and settles within about 0.1 s, so Horn(0.3f, 196) starts near 184 Hz.
    /// Min shortens the attack for notes under 0.18 s: the hiccup's 0.1 s horn peaks at 0.033 s
    /// instead of 0.06 and keeps time for its body.
    /// </summary>
    static float[] Horn(float seconds, float pitch) =>
        Throat(seconds, t => pitch * (1 - 0.06f * Exp(-t * 30)), Line((0, 300), (0.1f, 620), (seconds, 520)), Always(1150), 2000, 0.02f)
        .Shape((0, 0), (Min(0.06f, seconds / 3), 1), (seconds * 0.8f, 0.9f), (seconds, 0)).Full();

    /// <summary>Somebody with a round mouth.</summary>
    static float[] Hoo(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(340), Always(760), 2300, 0.05f)
            .Shape((0, 0), (0.04f, 1), (seconds * 0.7f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// Rises by 30 percent, from 210 to 273 Hz in the first half of oink. The hold ends at 0.6 of
    /// seconds, which must come after the 0.02 s attack.
    /// </summary>
    static float[] Snort(float seconds, float pitch) =>
        Throat(seconds, Line((0, pitch), (seconds, pitch * 1.3f)), Always(480), Always(1050), 2400, 0.35f, 0.3f)
            .Shape((0, 0), (0.02f, 1), (seconds * 0.6f, 0.7f), (seconds, 0)).Full();

    /// <summary>
    /// One stroke every 0.13 s, alternating between two pitches; each lasts 0.2 s and rings into
    /// the next. The count is cut to a whole number: 2.2 s gives 16 strokes, the last starting at
    /// 1.95 s. Anything shorter than 0.13 s gives none.
    /// </summary>
    static float[] Jingle(float seconds) => Repeat((int)(seconds / 0.13f), i =>
        Struck(i % 2 == 0 ? 2600 : 3100, 0.2f, (1, 0.4f, 0.05f), (1.5f, 0.3f, 0.04f)).Times(0.5f + 0.5f * Chance(i))
            .At(0.13f * i)).Low(7000);

    /// <summary>
    /// The seed is fixed at 7, so slides differ only in length and in the path of the band: up from
    /// 900 to 2400 for sleigh-out, down for sleigh-in and the brake. For out and in, seconds
    /// matches the Jingle mixed with it.
    /// </summary>
    static float[] Slide(float seconds, float from, float to) => Noise(seconds, 7).Band(Line((0, from), (seconds, to)), 1.2f).Low(4500)
        .Times(Swell(seconds)).Times(0.8f);
}
