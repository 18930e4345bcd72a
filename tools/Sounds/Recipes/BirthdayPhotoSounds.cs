/*
 * Makes the photographer's melody and effects as one book of recipes whose lambdas synthesise only
 * when called. The melody borrows tempo and length from BirthdaySounds so that it fits the common
 * beat, and both drum effects are built on Snare.
 */
namespace Pao.Tools.Sounds;

/// <summary>The photographer has a musical box, a bird, and a squeaking toy.</summary>
static class BirthdayPhotoSounds
{
    /// <summary>
    /// The melody's eight bars must add up to 32 beats. In "drum-roll" the strokes come 0.042 s
    /// apart and grow from 0.3 to about 0.85 in loudness, the last at 3.3 s. In "kept" the three
    /// accordion notes enter together at 0.6 s, just after the fifth bell at 0.48 s, and so close
    /// the rising run with a chord.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Birthday/Photo/sounds",
        new("melody", Layer, () => Tune(BirthdaySounds.BeatsPerMinute, BirthdaySounds.Beats,
            "bell .45 C6 F5:.5 A5:.5 C6 F6 | D6 A5:.5 D6:.5 F6:2 | D6 A#5:.5 D6:.5 F6 D6 | C6 G5:.5 A#5:.5 C6:2 "
            + "| C6 F5:.5 A5:.5 C6 F6 | A6 F6:.5 D6:.5 A5:2 | A#5:.5 D6:.5 F6 E6:.5 C6:.5 G5 | F5 A5:.5 C6:.5 F6:2").LoopInRoom(0.2f)),
        new("arrive", Effect, () =>
            Mix(Whoosh(1, 500, 1800).Times(0.5f), Wood(330).At(0.9f), Bell(Hz("C6"), 1).Times(0.5f).At(1)).Room(0.2f)),
        new("cuckoo", Effect, () => Mix(Whistle(Hz("E5"), 0.22f), Whistle(Hz("C5"), 0.32f).At(0.3f)).Room(0.12f)),
        new("drum-roll", Effect, () =>
            Mix(Repeat(80, i => Snare(i, 0.03f).Times(0.3f + 0.007f * i).At(0.042f * i)), Thump(110).Times(0.5f)).Room(0.12f)),
        new("drum-beat", Effect, () => Mix(Snare(3, 0.08f), Thump(120), Snare(5, 0.05f).At(0.14f), Snare(7, 0.11f).At(0.28f),
            Thump(95).At(0.28f), Noise(1.1f, 9).Band(6500, 0.9f).Times(Decay(0.3f)).Times(0.7f).At(0.28f)).Room(0.2f)),
        new("kept", Effect, () =>
            Mix(Repeat(5, i => Bell(Hz(((string[])["F5", "A5", "C6", "F6", "A6"])[i]), 1.2f).At(0.12f * i)), Accordion(Hz("F4"), 1)
                .Times(0.5f).At(0.6f), Accordion(Hz("A4"), 1).Times(0.5f).At(0.6f), Accordion(Hz("C5"), 1).Times(0.5f).At(0.6f))
                .Room(0.2f)),
        new("hang", Effect, () => Mix(Wood(360), Wood(420).At(0.14f), Bell(Hz("C6"), 0.7f).Times(0.4f).At(0.2f))),
        new("squeak", Effect, () => Mix(Tone(0.16f, Line((0, 700), (0.08f, 1350), (0.16f, 1150))).Times(Swell(0.16f)),
            Tone(0.2f, Line((0, 1100), (0.2f, 620))).Times(Swell(0.2f)).At(0.18f))),
        new("roll", Effect, () => Mix(Whoosh(0.9f, 1400, 500).Times(0.7f),
            Repeat(9, i => Wood(300 + 30 * (i % 3)).Times(0.5f).At(0.08f * i)), Thump(130).At(0.85f))),
        new("pose", Effect, () => Mix(Marimba(Hz("C5"), 0.5f), Marimba(Hz("G5"), 0.5f).At(0.08f), Whoosh(0.25f, 600, 2000).Times(0.4f))));

    /// <summary>
    /// The noise lasts four times its decay, so a stroke of the roll takes 0.12 s and overlaps
    /// those after it. The seed gives each stroke its own noise.
    /// </summary>
    static float[] Snare(int seed, float decay) => Noise(4 * decay, seed + 1).Band(2300, 0.7f).Times(Decay(decay));
}
