/*
 * Builds the disco game's recipes: a dance loop and the short effects around it. The loop's score
 * is text put together when its recipe runs, with most voices written bar by bar from two tables,
 * one of bass notes and one of chords. The bell melody is typed out by hand and has to keep the
 * same number of bars as the tables.
 */
namespace Pao.Tools.Sounds;

/// <summary>Dance music with sleigh bells. It begins slow and low, because it is played ever faster and higher.</summary>
static class DiscoSounds
{
    /// <summary>
    /// Times only the loop: 32 beats at 80 a minute last 24 seconds. The effects count in seconds
    /// and do not follow it.
    /// </summary>
    const float BeatsPerMinute = 80;

    /// <summary>
    /// One low and high pair for each bar, parted by a single space that the score replaces. The
    /// number of entries also decides how many bars Bars writes.
    /// </summary>
    static readonly string[] roots = ["A2 A3", "F2 F3", "C3 C4", "G2 G3", "A2 A3", "F2 F3", "G2 G3", "A2 A3"];
    /// <summary>
    /// Read with the same bar number as roots, so it needs at least as many entries; a shorter
    /// table throws when the loop is made.
    /// </summary>
    static readonly string[] chords = ["A3+C4+E4", "A3+C4+F4", "G3+C4+E4", "G3+B3+D4", "A3+C4+E4", "A3+C4+F4", "G3+B3+D4", "A3+C4+E4"];

    /// <summary>
    /// Each bar must come to four beats. A root pair such as A2 A3 becomes A2:.5 A3:.5, one beat,
    /// and is repeated four times. The synth bar adds up as 1.5 + 0.25 + 0.25 + 1 + 0.5 + 0.25 +
    /// 0.25. Another bar in the tables also needs a bar of bell and four more beats than 32.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Games/Disco/sounds",
        new("disco", SoundKind.Music, () => Tune(BeatsPerMinute, 32, $"""
            drum   .9 {Bars(_ => "C3 C3 C3 C3")}
            sleigh .35 {Bars(_ => "-:.5 C3:.5 -:.5 C3:.5 -:.5 C3:.5 -:.5 C3:.25 C3:.25")}
            bass   .9 {Bars(bar => string.Join(' ', Enumerable.Repeat(roots[bar].Replace(" ", ":.5 ") + ":.5", 4)))}
            synth  .16 {Bars(bar => $"-:1.5 {chords[bar]}:.25 -:.25 - {chords[bar]}:.5 {chords[bar]}:.25 -:.25")}
            bell   .4 A4:.5 C5:.5 A4:.5 G4:.5 E4 - | F4:.5 A4:.5 F4:.5 E4:.5 C4 - | G4:.5 G4:.5 E4:.5 G4:.5 C5 -
                | B4:.5 A4:.5 G4:.5 D4:.5 G4 - | A4:.5 C5:.5 A4:.5 G4:.5 E4 - | F4:.5 A4:.5 F4:.5 A4:.5 C5 -
                | B4:.5 B4:.5 A4:.5 G4:.5 B4:.5 D5:.5 B4:.5 G4:.5 | A4 E4:.5 A4:.5 A4 -
            """).LoopInRoom(0.12f)),

        new("note", Effect, () => Mix(Bell(Hz("A5"), 0.7f), SleighBells(0.25f, 4).Times(0.5f))),
        new("wrong", Effect, () => Mix(Tone(0.5f, t => 240 - 190 * t + 14 * MathF.Sin(60 * t)).Times(Decay(0.16f)),
            Voice(0.3f, 260, 170, 480, 950).Times(0.4f).At(0.05f))),
        new("again", Effect, () =>
            Repeat(5, i => Mix(Bell(Hz(((string[])["A4", "C5", "D5", "E5", "A5"])[i]), 0.7f), SleighBells(0.2f, i)).At(0.09f * i))
                .Room(0.15f)),

        // A large ox sits down, and all ice answers.
        new("fall", Effect, () => Mix(Tone(0.35f, t => 700 - 1500 * t).Times(Swell(0.35f)).Times(0.4f),
            Thump(62).Times(1.4f).At(0.35f), Thump(48).At(0.37f),
            Repeat(9, i => Marimba(900 + 900 * Chance(i), 0.3f).Times(0.3f - 0.02f * i).At(0.42f + 0.07f * i))).Room(0.25f)),
        new("snowfall", Effect, () => Mix(Noise(1.6f, 8).Band(Line((0, 1600), (1.6f, 500)), 0.8f).Times(Swell(1.6f)),
            Repeat(12, i => Bell(Hz(((string[])["A5", "E5", "C5", "G5"])[i % 4]), 0.6f).Times(0.16f).At(0.1f * i))).Room(0.2f)),
        new("drip", Effect, () => Mix(Wood(1300).Times(0.4f), Tone(0.12f, t => 500 + 7000 * t).Times(Decay(0.04f)).At(0.05f)).Room(0.2f)),
        new("freeze", Effect, () => Repeat(14, i => Marimba(600 + 90 * i, 0.25f).Times(0.6f).At(0.06f * i)).Room(0.2f)),
        new("scratch", Effect, () => Mix(Noise(0.2f, 2).Band(Line((0, 700), (0.2f, 3000)), 2.5f).Times(Swell(0.2f)),
            Noise(0.25f, 3).Band(Line((0, 2800), (0.25f, 600)), 2.5f).Times(Swell(0.25f)).At(0.17f))),
        new("clink", Effect, () => Struck(1500, 0.4f, (1, 0.6f, 0.05f), (2.7f, 0.3f, 0.03f)).Room(0.15f)),
        new("blub", Effect, () => Repeat(3, i => Tone(0.09f, t => 260 + 90 * i + 2600 * t).Times(Decay(0.03f)).At(0.11f * i))));

    /// <summary>
    /// Calls the function with 0 to 7, one number for each entry of roots, and puts bar lines only
    /// between the results.
    /// </summary>
    static string Bars(Func<int, string> bar) => string.Join(" | ", Enumerable.Range(0, roots.Length).Select(bar));
}
