/*
 * Makes the sounds and the music of the Christmas sorting game from formulas. Book holds the short
 * effects, each a function that layers voices, bells, knocks and noise, moved into place by At in
 * seconds. Cluck and Notes are shared by several of these layers. Tunes is a book of its own,
 * since its music goes to another folder and is written as text, with a part for each instrument.
 */
namespace Pao.Tools.Sounds;

static class XmasSortingSounds
{
    /// <summary>
    /// Where Line bends a pitch or a band, its last time equals the sound's length, so change both
    /// together. The three breaths of "breathe-in" start 0.58 s apart and last 0.42 s, which leaves
    /// 0.16 s between them, and their gain grows from 0.5 to 0.9. In "sneeze", i * 5 % 6 gives 0,
    /// 5, 4, 3, 2, 1: the first bell is the lowest, the next leaps to 1.85 times its pitch, and the
    /// rest fall.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/XmasSorting/sounds",
        new("breathe-in", Effect, () => Repeat(3, i => Mix(Voice(0.42f, 190 + 50 * i, 260 + 70 * i, 800, 1250),
            Noise(0.42f, i + 3).Band(Line((0, 700), (0.42f, 2200)), 1).Times(Swell(0.42f)).Times(0.35f))
            .Times(0.5f + 0.2f * i).At(0.58f * i))),
        new("sneeze", Effect, () => Mix(Noise(0.45f, 8).Band(Line((0, 3400), (0.45f, 900)), 0.8f).Times(Decay(0.13f)).Times(1.4f),
            Voice(0.5f, 420, 150, 420, 1500).At(0.07f),
            Thump(90), Repeat(6, i => Bell(Hz("C6") * (1 + 0.17f * (i * 5 % 6)), 0.7f).Times(0.18f).At(0.25f + 0.09f * i))).Room(0.15f)),
        new("fir-giggles", Effect,
            () => Mix(Repeat(5, i => Voice(0.13f, 230 + 18 * i, 200, 700, 1200).At(0.16f * i)), SleighBells(0.7f, 4).Times(0.25f))),
        new("in-box", Effect, () =>
            Mix(Tone(0.3f, t => 900 - 1700 * t).Times(Decay(0.12f)).Times(0.6f), Wood(330).At(0.28f), Thump(130).At(0.28f))),
        new("not-there", Effect, () => Mix(Pluck(Hz("E4"), 0.4f), Pluck(Hz("C4"), 0.6f).At(0.15f)).Low(1800)),
        new("all-sorted", Effect,
            () => Mix(Notes("G4 B4 D5 G5 B5", 0.1f, pitch => Bell(pitch, 1.2f)), SleighBells(0.9f, 2).Times(0.5f)).Room(0.2f)),
        new("bauble", Effect, () => Mix(Bell(Hz("E6"), 0.9f), Bell(Hz("B6"), 0.6f).Times(0.4f).At(0.05f))),
        new("biscuit", Effect, () => Mix(Wood(620), Wood(760).At(0.09f), Noise(0.06f, 5).Band(3200, 1).Times(Decay(0.02f)).At(0.05f))),
        new("wool", Effect, () => Mix(Noise(0.25f, 9).Band(Line((0, 500), (0.25f, 1100)), 1).Times(Swell(0.25f)),
            Tone(0.16f, t => 300 + 900 * t).Times(Decay(0.07f)).At(0.05f))),
        new("hen", Effect, () => Mix(Repeat(3, i => Cluck(0.1f, 420).At(0.17f * i)), Cluck(0.36f, 620).At(0.54f))),
        new("pig", Effect, () =>
            Repeat(3, i => Throat(0.17f, Line((0, 120), (0.17f, 175 + 25 * i)), Always(520), Always(1250), 2400, 0.25f, 0.35f)
                .Times(Swell(0.17f)).Full().At(0.22f * i))),
        new("sheep", Effect, () =>
            Throat(0.8f, t => 300 - 50 * t + 14 * MathF.Sin(50 * t), Line((0, 480), (0.12f, 780), (0.8f, 640)), Always(1500), 2600, 0.06f)
            .Times(t => 0.75f + 0.25f * MathF.Sin(50 * t)).Shape((0, 0), (0.08f, 1), (0.6f, 0.8f), (0.8f, 0)).Full()),
        new("spark", Effect, () => Mix(Whoosh(0.7f, 700, 3000), Noise(0.5f, 6).Band(1500, 0.7f).Times(Decay(0.08f)).Times(0.7f),
            Notes("C6 E6 G6 C7", 0.08f, pitch => Bell(pitch, 1.2f)).Times(0.5f).At(0.75f)).Room(0.15f)));

    /// <summary>Somebody trips through the snow with cold knees.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/XmasSorting/music", new Recipe("cold-knees", SoundKind.Music, () => Tune(126, 32, """
        bass    .8  G2 - D3 - | G2 - D3 - | C3 - G2 - | D3 - A2 - | G2 - D3 - | E3 - B2 - | C3 - D3 - | G2 D3 G2 -
        pluck   .5  - B3+D4 - B3+D4 | - B3+D4 - B3+D4 | - C4+E4 - C4+E4 | - C4+F#4 - C4+F#4 | - B3+D4 - B3+D4 | - B3+G4 - B3+G4
            | - C4+E4 - C4+F#4 | - B3+D4 B3+G4 -
        sleigh  .15 - A5 - A5 | - A5 - A5 | - A5 - A5 | - A5 - A5 | - A5 - A5 | - A5 - A5 | - A5 - A5 | - A5 A5 -
        whistle .3  D5:.5 E5:.5 D5 B4 - | D5:.5 E5:.5 D5 G5 - | E5:.5 F#5:.5 G5 E5 C5 | D5:2 - A4 | D5:.5 E5:.5 D5 B4 -
            | G5:.5 A5:.5 B5 G5 E5 | E5 C5 F#5 A4 | G5:2 - -
        """)));

    /// <summary>
    /// The pitch rises by half over the whole call, whatever its length: 420 ends at 630 Hz, 620 at
    /// 930.
    /// </summary>
    static float[] Cluck(float seconds, float pitch) =>
        Throat(seconds, Line((0, pitch), (seconds, pitch * 1.5f)), Always(800), Always(1700), 2900, 0.08f).Times(Swell(seconds)).Full();

    /// <summary>
    /// Plays notes in a row, with apart counted from start to start, so long notes ring into each
    /// other: five bells 0.1 s apart begin at 0 to 0.4 s. Put exactly one space between names,
    /// since a second one would hand Hz an empty name.
    /// </summary>
    static float[] Notes(string notes, float apart, Func<float, float[]> play) =>
        Mix([.. notes.Split(' ').Select((note, i) => play(Hz(note)).At(apart * i))]);
}
