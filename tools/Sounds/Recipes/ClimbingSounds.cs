/*
 * Builds the recipes for the climbing game's sounds: two books of short sounds that share one
 * folder, and one book with a looping-length tune of 32 beats. A recipe pairs a name and a kind
 * with a function that returns samples, so the names are fixed when the class is initialised while
 * the sound is computed only when that function is called. Private helpers cover the noises used
 * in more than one place, and they are built from the same shared generators as the rest. The
 * starting fields matter in order, because the tree book reads the bird songs while it is being
 * created.
 */
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Times are in seconds. Pieces in a Mix are placed with At, so a pause is the difference between
/// one piece's offset and the end of the piece before it.
/// </summary>
static class ClimbingSounds
{
    /// <summary>What each bird sings, higher and higher up the tree.</summary>
    static readonly string[] songs = ["C6 E6 C6", "E6 G6 E6 G6", "G6 C7 G6", "C7 B6 C7 E7"];

    /// <summary>
    /// Must stay below songs: static fields are initialised from top to bottom, and the spread
    /// walks songs at once, so a null array would throw. Every song adds one recipe, so four songs
    /// give bird-1 to bird-4. Notes last 0.14 and start 0.16 apart, leaving a gap of 0.02. The
    /// numbered creaks get higher, with Thump at 125, 140 and 155. In wind, the band moves with a
    /// period of 3 and the volume with a period of 2, so both are back at their starting point
    /// after 6 seconds.
    /// </summary>
    public static readonly RecipeBook Tree = new("src/Games/Climbing/sounds",
    [
        .. Enumerable.Range(1, 3).Select(i => new Recipe($"creak-{i}", Effect, () => Mix(
            Thump(110 + 15 * i).Times(0.9f), Wood(300 + 70 * i).Times(0.5f),
            Creak(0.32f, 85 + 18 * i, 130 + 30 * i).Times(0.5f).At(0.05f)))),
        .. songs.Select((song, i) => new Recipe($"bird-{i + 1}", Effect, () => Mix(
            [.. song.Split(' ').Select((note, n) => Whistle(Line((0, Hz(note) * 0.9f), (0.05f, Hz(note)), (0.14f, Hz(note) * 1.03f)), 0.14f)
                .Times(Swell(0.14f)).At(0.16f * n))]).Room(0.2f))),
        new("stretch", Effect, () => Make(1,
            t => (Sin(Tau * 120 * t) + 0.6f * Sin(Tau * 240 * t) + 0.35f * Sin(Tau * 480 * t)) * (0.65f + 0.35f * Sin(Tau * 14 * t)))),
        new("crunch-1", Effect, () => Crunch(1)),
        new("crunch-2", Effect, () => Crunch(5)),
        new("giggle", Effect, () => Repeat(5, i => Throat(0.12f, Line((0, 560 + 40 * (i % 2)), (0.12f, 430)),
            Line((0, 400), (0.05f, 900), (0.12f, 450)), Always(2000), 3400, 0.15f)
            .Times(Swell(0.12f)).Times(1 - 0.1f * i).At(0.15f * i))),
        new("spring", Effect, () => Tone(0.3f, t => 210 + 70 * Sin(Tau * 13 * t) * Exp(-t * 7)).Times(Decay(0.09f))),
        new("core", Effect, () => Mix(Tone(0.12f, t => 380 + 1600 * t).Times(Decay(0.04f)), Wood(620).Times(0.3f))),
        new("peep", Effect, () =>
            Repeat(2, i => Whistle(Line((0, 2100), (0.07f, 2900), (0.12f, 2500)), 0.12f).Times(Swell(0.12f)).At(0.17f * i))),
        new("wind", Background,
            () => Noise(6, 9).Band(t => 420 + 160 * Sin(Tau * t / 3), 0.9f).Low(1500).Times(t => 0.7f + 0.3f * Sin(Tau * t / 2))),
        new("hatched", Effect, () => Mix(
            Repeat(4, i => Wood(900 + 130 * i).Times(0.5f).At(0.09f * i)),
            Notes("G4 C5 E5 G5 C6", 0.12f, pitch => Pluck(pitch, 1.2f, 0.6f)).At(0.5f),
            Notes("C6 E6 G6 C7", 0.13f, pitch => Whistle(pitch, 0.16f).Times(Swell(0.16f)).Times(0.5f)).At(1.05f)).Room(0.2f)),
        new("grows", Effect, () => Mix(Creak(1.3f, 60, 210), Whoosh(1.3f, 300, 1500).Times(0.5f),
            Repeat(9, i => Marimba(Hz("C4") * Pow(2, i * 2 / 12f), 0.4f).Times(0.5f).At(0.13f * i)))),
    ]);

    /// <summary>
    /// Uses the same folder as Tree, and no name occurs in both books; keep it so when adding one.
    /// Silence is part of some sounds: the door's creak ends at 0.35 and its knock comes at 1.55,
    /// so 1.2 seconds lie between them. The pecker's pitch runs 760, 770, 780 and starts again,
    /// which keeps twelve quick knocks from being identical.
    /// </summary>
    public static readonly RecipeBook Neighbours = new("src/Games/Climbing/sounds",
        new("pecker", Effect, () => Repeat(12, i => Wood(760 + 10 * (i % 3)).At(0.07f * i)).Room(0.2f)),
        new("bat", Effect, () => Mix(
            Throat(0.7f, Line((0, 240), (0.3f, 420), (0.7f, 190)), Line((0, 350), (0.3f, 900), (0.7f, 350)), Always(1400), 3000, 0.2f)
                .Times(Swell(0.7f)),
            Whistle(Line((0, 3000), (0.1f, 3600)), 0.1f).Times(Swell(0.1f)).Times(0.4f).At(0.85f))),
        new("snail", Effect, () => Mix(Bell(Hz("E5"), 0.5f).Times(0.5f),
            Repeat(3, i => Noise(0.22f, i + 2).Band(700 + 200 * i, 1).Times(Swell(0.22f)).At(0.15f + 0.3f * i)))),
        new("door", Effect, () => Mix(Creak(0.35f, 150, 260), Wood(330).Times(0.6f).At(1.55f))),
        new("mouse", Effect, () =>
            Repeat(3, i => Whistle(Line((0, 1500), (0.06f, 2100), (0.1f, 1800)), 0.1f).Times(Swell(0.1f)).At(0.2f * i))));

    /// <summary>Up, hand over hand, with a look around on each branch.</summary>
    public static readonly RecipeBook Tunes =
        new("src/Games/Climbing/music", new Recipe("hand-over-hand", SoundKind.Music, () => Tune(96, 32, """
        bass    .7  C3 - G2 - | F3 - C3 - | G2 - D3 - | C3 - G2 - | A2 - E3 - | F3 - C3 - | G2 - D3 - | C3 G2 C3 -
        pluck   .5  C4 E4 G4 E4 | F4 A4 C5 A4 | G4 B4 D5 B4 | C4 E4 G4 E4 | A3 C4 E4 C4 | F4 A4 C5 A4 | G4 B4 D5 B4 | C4 E4 C4 -
        marimba .35 C5:.5 D5:.5 E5 G5 - | A5:.5 G5:.5 F5 A5 - | B5 G5 D5 - | E5:.5 D5:.5 C5 - - | E5:.5 G5:.5 A5 C6 - | A5:.5 G5:.5 F5 C5 -
            | D5 E5 F5 B4 | C5:2 - -
        """)));

    /// <summary>
    /// The length is used three times, for the voice, the end of its pitch glide and the swell, so
    /// that all of them finish together. Only the pitch moves, in a straight line between the two
    /// given values.
    /// </summary>
    static float[] Creak(float seconds, float from, float to) =>
        Throat(seconds, Line((0, from), (seconds, to)), Always(620), Always(1300), 2300, 0.25f, 0.9f).Times(Swell(seconds));

    /// <summary>
    /// The seed goes to the first noise and seed + 1 to the second, so seeds 1 and 5 use 1, 2 and
    /// 5, 6 and share none; neighbouring seeds would share one. The two plucked notes do not depend
    /// on it.
    /// </summary>
    static float[] Crunch(int seed) => Mix(
        Noise(0.07f, seed).Band(1900, 0.8f).Times(Decay(0.03f)), Noise(0.16f, seed + 1).Band(1300, 0.8f).Times(Decay(0.06f)).At(0.05f),
        Pluck(Hz("G5"), 0.5f, 0.5f).Times(0.6f).At(0.04f), Pluck(Hz("C6"), 0.6f, 0.5f).Times(0.6f).At(0.12f));

    /// <summary>
    /// Plays note names one after another at equal distances, whatever their own length: four names
    /// 0.13 apart start at 0, 0.13, 0.26 and 0.39, and a whistle of 0.16 overlaps the next by 0.03.
    /// Names must be parted by exactly one space, since a second one would hand an empty name to
    /// Hz. Lengths and bars, as in the tunes, are not split off here.
    /// </summary>
    static float[] Notes(string notes, float apart, Func<float, float[]> play) =>
        Mix([.. notes.Split(' ').Select((note, i) => play(Hz(note)).At(apart * i))]);
}
