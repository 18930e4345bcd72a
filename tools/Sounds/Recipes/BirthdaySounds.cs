/*
 * Holds the tempo and length shared by the birthday tunes, and three books: the room, the
 * dressing-up and the disco. Scores pass through Stem, which binds them to BeatsPerMinute and
 * Beats, so layers of one scene can sound together and stay in step. In the disco a name such as
 * "left-0-2" tells the turntable, the voice from 0 to 2 and the side of the record, and the parts
 * follow the same chords bar by bar. One disco voice has no score: Frogs places single croaks in
 * time by itself, using the same two constants.
 */
namespace Pao.Tools.Sounds;

/// <summary>
/// The party goes round in eight bars, F Dm Bb C F Dm Bb-C F. Everywhere the same beat is heard, and each set has its own instrument
/// for the tune.
/// </summary>
static class BirthdaySounds
{
    /// <summary>
    /// 32 beats are eight bars of four, about 16.55 s at this tempo. The melodies of the feast and
    /// the photographer read these too, so a new tempo moves them all together. A new number of
    /// beats also needs each score rewritten to that length, and the chord table in Frogs as well.
    /// </summary>
    public const float BeatsPerMinute = 116, Beats = 32;

    /// <summary>
    /// In a score each instrument is followed by its loudness and then its notes, a plus sign joins
    /// notes into a chord, and a dash is a rest. The three parts of "beat" run side by side, so
    /// each needs its own 32 beats. The accordion plays on the second and fourth beats until the
    /// last bar, where it plays on the second and third. In "bounce" the second spring starts at
    /// 0.42 s, after the first has ended at 0.35 s, and is shorter and softer.
    /// </summary>
    public static readonly RecipeBook Room = new("src/Games/Birthday/sounds",
        Stem("beat", """
            shaker .25 C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3
                | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3
                | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3 | C3:.5 C3:.5 C3 C3:.5 C3:.5 C3
            pluck .6 F2 C3 A2 C3 | D3 A2 F2 A2 | A#2 F3 D3 F3 | C3 G2 E3 G2 | F2 C3 A2 C3 | D3 A2 F2 A2 | A#2 D3 C3 E3 | F3 C3 F2:2
            accordion .2 - F4+A4:.5 -:.5 - F4+A4:.5 -:.5 | - F4+A4:.5 -:.5 - F4+A4:.5 -:.5 | - F4+A#4:.5 -:.5 - F4+A#4:.5 -:.5
                | - E4+G4:.5 -:.5 - E4+G4:.5 -:.5 | - F4+A4:.5 -:.5 - F4+A4:.5 -:.5 | - F4+A4:.5 -:.5 - F4+A4:.5 -:.5
                | - F4+A#4:.5 -:.5 - E4+G4:.5 -:.5 | - F4+A4:.5 -:.5 F4+A4 -
            """),
        new("lantern", Effect, () => Mix(Thump(210).Times(0.6f), Noise(0.16f, 5).Band(1900, 0.8f).Times(Decay(0.04f)).Times(0.5f))),
        new("pop", Effect, () => Mix(Noise(0.12f, 4).Times(Decay(0.018f)), Thump(190)).Room(0.12f)),
        new("deflate", Effect, () => Throat(1.3f, Line((0, 240), (0.5f, 420), (0.9f, 300), (1.3f, 130)), Always(700),
            Line((0, 1400), (1.3f, 1000)), 2600, 0.2f, 0.35f).Shape((0, 0), (0.05f, 1), (1, 0.7f), (1.3f, 0))),
        new("bounce", Effect, () => Mix(Tone(0.35f, Line((0, 170), (0.1f, 330), (0.35f, 210))).Times(Decay(0.12f)),
            Tone(0.25f, Line((0, 200), (0.1f, 370), (0.25f, 260))).Times(Decay(0.08f)).Times(0.6f).At(0.42f))));

    /// <summary>
    /// The melody follows the chords of "beat" in Room, so a changed note must still suit the chord
    /// of its bar. In "wash" i * 5 % 7 gives 0, 5, 3, 1, 6, 4, 2 and then starts again, so the
    /// bubbles begin at 300, 600, 480 Hz and so on; the last starts at 1.035 s, and the bell comes
    /// in at 1.1 s while it still sounds.
    /// </summary>
    public static readonly RecipeBook DressUp = new("src/Games/Birthday/DressUp/sounds",
        Stem("melody", "marimba .6 C5:.5 C5:.5 F5 A5 F5 | D5:.5 D5:.5 F5 A5:2 | A#5 A5:.5 G5:.5 F5 D5 | E5 G5 C5:2 "
            + "| C5:.5 C5:.5 F5 A5 C6 | D6 A5 F5:2 | D5:.5 F5:.5 A#5 G5:.5 E5:.5 G5 | F5 A5 F5:2"),
        new("arrive", Effect, () => Mix(Whoosh(0.7f, 400, 2200).Times(0.5f),
            Repeat(5, i => Marimba(Hz(((string[])["F4", "A4", "C5", "F5", "A5"])[i]), 0.5f).At(0.2f + 0.09f * i))).Room(0.15f)),
        new("appear", Effect, () => Mix(Wood(520).Times(0.5f), Tone(0.18f, Line((0, 420), (0.18f, 780))).Times(Decay(0.06f)).At(0.04f))),
        new("cloth", Effect, () =>
            Mix(Whoosh(0.35f, 900, 2600).Times(0.7f), Marimba(Hz("C5"), 0.4f).At(0.2f), Marimba(Hz("F5"), 0.5f).At(0.3f)).Room(0.1f)),
        new("hat", Effect, () => Mix(Thump(240), Marimba(Hz("F5"), 0.4f).At(0.08f), Marimba(Hz("A5"), 0.5f).At(0.18f)).Room(0.1f)),
        new("shoe", Effect, () =>
            Mix(Thump(120), Wood(300).At(0.02f), Thump(130).At(0.22f), Wood(330).At(0.24f), Marimba(Hz("C5"), 0.5f).At(0.36f)).Room(0.1f)),
        new("off", Effect, () =>
            Mix(Whoosh(0.3f, 2400, 700).Times(0.7f), Tone(0.14f, Line((0, 700), (0.14f, 300))).Times(Decay(0.05f)).At(0.16f))),
        new("wash", Effect, () => Mix(Whoosh(1.2f, 500, 1500).Times(0.6f),
            Repeat(12, i => Tone(0.09f, Line((0, 300 + 60 * (i * 5 % 7)), (0.09f, 720 + 60 * (i * 5 % 7)))).Times(Decay(0.03f)).Times(0.7f)
                .At(0.1f + 0.085f * i)), Bell(Hz("C6"), 0.8f).Times(0.4f).At(1.1f)).Room(0.15f)),
        new("dark", Effect, () => Mix(Wood(240),
            Repeat(6, i => Mix(Whoosh(0.22f, 600 + 200 * (i % 3), 1800), Thump(90 + 30 * (i * 3 % 4))).Times(0.7f).At(0.45f + 0.3f * i)),
            Voice(0.16f, 430, 620, 600, 1500).Times(0.6f).At(1.2f), Wood(280).At(2.3f), Bell(Hz("F5"), 0.9f).Times(0.5f).At(2.35f))
            .Room(0.15f)));

    /// <summary>The disco: a record has three voices for each turntable, over Dm Bb F C Dm Bb C Dm. Anything fits anything.</summary>
    public static readonly RecipeBook Dance = new("src/Games/Birthday/Dance/sounds",
    [
        // Feet.
        Stem("left-0-1", """
            drum   .8 C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3:.5 C3:.5 | C3 C3 C3 C3 | C3 C3 C3 C3 | C3 C3 C3 C3
                | C3 C3 C3:.5 C3:.5 C3
            shaker .5 -:.5 C3 C3 C3 C3:.5 | -:.5 C3 C3 C3 C3:.5 | -:.5 C3 C3 C3 C3:.5 | -:.5 C3 C3 C3 C3:.5 | -:.5 C3 C3 C3 C3:.5
                | -:.5 C3 C3 C3 C3:.5 | -:.5 C3 C3 C3 C3:.5 | -:.5 C3 C3 C3 C3:.5
            """),
        Stem("left-1-1", """
            bass .8 D2:.5 D3:.5 D2:.5 D3:.5 D2:.5 D3:.5 F2:.5 F3:.5 | A#1:.5 A#2:.5 A#1:.5 A#2:.5 A#1:.5 A#2:.5 D2:.5 D3:.5
                | F2:.5 F3:.5 F2:.5 F3:.5 F2:.5 F3:.5 A2:.5 A2:.5 | C2:.5 C3:.5 C2:.5 C3:.5 C2:.5 C3:.5 E2:.5 E3:.5
                | D2:.5 D3:.5 D2:.5 D3:.5 D2:.5 D3:.5 F2:.5 F3:.5 | A#1:.5 A#2:.5 A#1:.5 A#2:.5 A#1:.5 A#2:.5 D2:.5 D3:.5
                | C2:.5 C3:.5 C2:.5 C3:.5 E2:.5 E3:.5 G2:.5 G2:.5 | D2:.5 D3:.5 A2:.5 A2:.5 D2:2
            """),
        Stem("left-2-1", """
            marimba .5 A4:.5 D5:.5 F5:.5 D5:.5 A4:.5 D5:.5 F5 | A#4:.5 D5:.5 F5:.5 D5:.5 A#4:.5 D5:.5 F5
                | A4:.5 C5:.5 F5:.5 C5:.5 A4:.5 C5:.5 F5 | G4:.5 C5:.5 E5:.5 C5:.5 G4:.5 C5:.5 E5 | A4:.5 D5:.5 F5:.5 D5:.5 A4:.5 D5:.5 F5
                | A#4:.5 D5:.5 F5:.5 D5:.5 A#4:.5 D5:.5 F5 | G4:.5 C5:.5 E5:.5 C5:.5 G4:.5 C5:.5 E5 | A4:.5 D5:.5 F5:.5 A5:.5 D6:2
            """),
        Stem("right-0-1", "whistle .5 D5:1.5 F5:.5 A5:2 | A#5:1.5 A5:.5 F5:2 | C6:1.5 A5:.5 F5:2 | G5:.5 A5:.5 G5 E5:2 "
            + "| D5:1.5 F5:.5 A5:2 | D6:1.5 A#5:.5 F5:2 | E5:.5 F5:.5 G5 C6 E5 | D5:3 -"),
        Stem("right-1-1", """
            accordion .35 -:.5 D4+F4+A4:.5 - -:.5 D4+F4+A4:.5 D4+F4+A4:.5 -:.5 | -:.5 D4+F4+A#4:.5 - -:.5 D4+F4+A#4:.5 D4+F4+A#4:.5 -:.5
                | -:.5 C4+F4+A4:.5 - -:.5 C4+F4+A4:.5 C4+F4+A4:.5 -:.5 | -:.5 C4+E4+G4:.5 - -:.5 C4+E4+G4:.5 C4+E4+G4:.5 -:.5
                | -:.5 D4+F4+A4:.5 - -:.5 D4+F4+A4:.5 D4+F4+A4:.5 -:.5 | -:.5 D4+F4+A#4:.5 - -:.5 D4+F4+A#4:.5 D4+F4+A#4:.5 -:.5
                | -:.5 C4+E4+G4:.5 - -:.5 C4+E4+G4:.5 C4+E4+G4:.5 -:.5 | -:.5 D4+F4+A4:.5 D4+F4+A4 D4+F4+A4 -
            """),
        Stem("right-2-1", "violin .4 D5+A5:4 | D5+A#5:4 | C5+A5:4 | C5+G5:4 | F5+A5:4 | F5+A#5:4 | E5+G5:2 E5+C6:2 | D5+A5:4"),

        // The other side of the record strolls.
        Stem("left-0-2", """
            drum   .8 C3 - C3:.5 C3 -:.5 | C3 - C3:.5 C3 -:.5 | C3 - C3:.5 C3 -:.5 | C3 - C3:.5 C3 -:.5 | C3 - C3:.5 C3 -:.5
                | C3 - C3:.5 C3 -:.5 | C3 - C3:.5 C3 -:.5 | C3 - C3 C3:.5 C3:.5
            shaker .5 - C3 - C3:.5 C3:.5 | - C3 - C3:.5 C3:.5 | - C3 - C3:.5 C3:.5 | - C3 - C3:.5 C3:.5 | - C3 - C3:.5 C3:.5
                | - C3 - C3:.5 C3:.5 | - C3 - C3:.5 C3:.5 | - C3 - C3:.5 C3:.5
            """),
        Stem("left-1-2", "bass .8 D3:1.5 A2:.5 F2 D2 | A#2:1.5 F2:.5 D2 A#1 | F2:1.5 C3:.5 A2 F2 | C3:1.5 G2:.5 E2 C2 "
            + "| D3:1.5 A2:.5 F2 D2 | A#2:1.5 F2:.5 D2 A#1 | C3:1.5 G2:.5 E2 C2 | D3 A2 D2:2"),
        new("left-2-2", Layer, Frogs),
        Stem("right-0-2", "bell .5 A5:.5 -:.5 F5:.5 -:.5 D5 A5 | A#5:.5 -:.5 F5:.5 -:.5 D5:2 | A5:.5 -:.5 C6:.5 -:.5 F5 A5 "
            + "| G5:.5 -:.5 E5:.5 -:.5 C5:2 | A5:.5 -:.5 F5:.5 -:.5 D5 A5 | D6:.5 -:.5 A#5:.5 -:.5 F5:2 | E5 G5 C6 G5 | D6:2 D5:2"),
        Stem("right-1-2", "pluck .4 - D4+F4+A4 - D4+F4+A4 | - D4+F4+A#4 - D4+F4+A#4 | - C4+F4+A4 - C4+F4+A4 | - C4+E4+G4 - C4+E4+G4 "
            + "| - D4+F4+A4 - D4+F4+A4 | - D4+F4+A#4 - D4+F4+A#4 | - C4+E4+G4 - C4+E4+G4 | - D4+F4+A4 D4+F4+A4 -"),
        Stem("right-2-2", "accordion .4 D5:.5 E5:.5 F5 A5:2 | F5:.5 G5:.5 A#5 F5:2 | A5:.5 G5:.5 F5 C5:2 | E5:.5 F5:.5 G5 E5:2 "
            + "| D5:.5 E5:.5 F5 A5:2 | A#5:.5 A5:.5 F5 D5:2 | E5 C5 G5 E5 | D5:3 -"),

        new("arrive", Effect, () => Mix(Tone(0.9f, Line((0, 130), (0.9f, 900))).Times(Swell(0.9f)).Times(0.5f), Thump(90).At(0.6f),
            Thump(90).At(0.75f), Bell(Hz("D6"), 1).Times(0.5f).At(0.9f)).Room(0.2f)),
        new("click", Effect, () => Mix(Wood(700), Tone(0.09f, Line((0, 380), (0.09f, 560))).Times(Decay(0.03f)).At(0.02f))),
        new("tick", Effect, () => Wood(460)),
        new("scratch", Effect, () => Mix(Whoosh(0.16f, 700, 2600), Whoosh(0.2f, 2800, 600).At(0.17f))),
        new("machine", Effect, () => Repeat(8, i =>
            Mix(Wood(i % 2 == 0 ? 300 : 380), Tone(0.1f, Line((0, 160), (0.1f, 240))).Times(Decay(0.04f)).Times(0.7f)).At(0.125f * i))),
        new("spray", Effect, () => Mix(Repeat(4, i => Wood(600 + 90 * (i % 2)).Times(0.7f).At(0.1f * i)),
            Noise(1.1f, 8).Band(5200, 0.7f).Times(Swell(1.1f)).Times(0.5f).At(0.5f), Bell(Hz("A5"), 0.7f).Times(0.5f).At(1.7f)).Room(0.1f)),
    ]);

    /// <summary>Three frogs who know their chords, and answer one another between the beats.</summary>
    static float[] Frogs()
    {
        // One row for each bar and one column for each frog, so the row's index gives the time and
        // there must be as many rows as bars. Notes are ordered to keep every frog near its own
        // pitch: the lowest moves only between C3 and D3, the middle one between E3 and F3, the
        // highest between G3 and A#3.
        string[][] chords = [["D3", "F3", "A3"], ["D3", "F3", "A#3"], ["C3", "F3", "A3"], ["C3", "E3", "G3"], ["D3", "F3", "A3"],
            ["D3", "F3", "A#3"], ["C3", "E3", "G3"], ["D3", "F3", "A3"]];
        // Seconds in a beat, about 0.517, because At counts in seconds while the croaks are placed
        // in beats.
        float beat = 60 / BeatsPerMinute;
        // One barely audible note and 31 rests give a bed of the full 32 beats. The last croak
        // starts on beat 31, at 16.03 s, and is over by 16.23 s, so without the bed the croaks
        // would end before the other layers do at 16.55 s, and the loop would drift away from
        // them.
        float[] silence = Tune(BeatsPerMinute, Beats, "shaker .001 C3" + string.Concat(Enumerable.Repeat(" -", (int)Beats - 1)));
        // Each pair is a place in the bar, counted in beats from zero, and the frog who sings
        // there. The highest frog croaks twice, at 2.5 and 3, which is 0.26 s apart and leaves
        // room for a croak of 0.2 s. In the second bar, where bar is 1, its first croak comes at
        // (4 + 2.5) * 0.517, about 3.36 s, on A#3.
        return Mix([silence, .. chords.SelectMany((chord, bar) => new[] { (0.5f, 0), (1.5f, 1), (2.5f, 2), (3, 2) }.Select(croak =>
            Croak(Hz(chord[croak.Item2])).At((bar * 4 + croak.Item1) * beat)))]);
    }

    /// <summary>
    /// The pitch slides up from nine tenths to its full height in the first 0.06 s, for D3 from
    /// about 132 to 147 Hz, while the mouth opens until 0.1 s and then half closes. Swell has the
    /// same 0.2 s as the throat; change both together.
    /// </summary>
    static float[] Croak(float pitch) =>
        Throat(0.2f, Line((0, pitch * 0.9f), (0.06f, pitch)), Line((0, 350), (0.1f, 800), (0.2f, 500)), Always(1500), 2600, 0.04f, 0.3f)
            .Times(Swell(0.2f));

    /// <summary>
    /// The score is only stored here and is played by Tune when the recipe's lambda runs, so a
    /// mistake in it does not show while the books are filled. Every stem gets the same tempo,
    /// length and amount of room, so stems made here differ only in their notes and instruments.
    /// </summary>
    static Recipe Stem(string name, string part) => new(name, Layer, () => Tune(BeatsPerMinute, Beats, part).LoopInRoom(0.12f));
}
