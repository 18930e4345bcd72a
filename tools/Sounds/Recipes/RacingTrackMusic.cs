/*
 * Arranges one melody and bass into three looping tracks. The text helpers build parts of 16 bars,
 * which Tune plays over the same 64 beats. The recipes put the score together when they run, so
 * the constants and string fields above them feed more than one arrangement or part.
 */
namespace Pao.Tools.Sounds;

/// <summary>
/// One tune for all roads: by day on what was found in kitchen and garage, by night on a music box, and very low in tunnels.
/// </summary>
static class RacingTrackMusic
{
    /// <summary>
    /// The 64 beats are 16 bars of four, or 32 s at 120; the music box runs at 90 and takes about
    /// 43 s.
    /// </summary>
    const float BeatsPerMinute = 120, Beats = 64;

    /// <summary>
    /// Dotted notes pair up to fill a bar: 1.5 + .5 + 2 makes four beats.
    /// </summary>
    const string Melody = """
        G4:.5 C5:.5 E5 D5:.5 C5:.5 E5 | G5:1.5 E5:.5 C5:2 | A4:.5 C5:.5 F5 E5:.5 D5:.5 C5 | D5:1.5 B4:.5 G4:2
        | G4:.5 C5:.5 E5 D5:.5 C5:.5 E5 | A5:1.5 G5:.5 E5:2 | F5:.5 E5:.5 D5 G5:.5 F5:.5 E5:.5 D5:.5 | C5 G4 C5 -
        | A5 A5:.5 F5:.5 C5 F5 | G5 G5:.5 E5:.5 C5 E5 | D5:.5 E5:.5 F5 D5:.5 B4:.5 G4 | E5 C5 G4:2
        | A5 A5:.5 F5:.5 C5 F5 | G5 E5:.5 G5:.5 C6:2 | B5:.5 A5:.5 G5 F5:.5 E5:.5 D5 | C5 G4 C5 -
        """;

    /// <summary>
    /// Digits here are octaves alone; a length such as :2 would be changed by the music box's
    /// Replace.
    /// </summary>
    const string Bass = """
        C3 G2 C3 G2 | C3 G2 E3 G2 | F2 C3 F2 C3 | G2 D3 G2 B2 | C3 G2 C3 G2 | A2 E3 A2 E3 | F2 C3 G2 D3 | C3 G2 C3 -
        | F2 C3 F2 C3 | C3 G2 E3 G2 | G2 D3 G2 D3 | C3 G2 C3 G2 | F2 C3 F2 C3 | C3 G2 E3 C3 | G2 D3 G2 B2 | C3 G2 C3 -
        """;

    /// <summary>
    /// One letter stands for one bar, so there must be 16. C, like any unlisted letter, takes the
    /// last case.
    /// </summary>
    static readonly string afterbeat = string.Join(" | ", "C C F G C A F C F C G C F C G C".Split(' ').Select(chord => chord switch
    {
        "F" => "- F4+A4 - F4+A4",
        "G" => "- F4+G4 - F4+G4",
        "A" => "- E4+A4 - E4+A4",
        _ => "- E4+G4 - E4+G4",
    }));

    /// <summary>
    /// Eight half beats fill the four of a bar.
    /// </summary>
    static readonly string pots = Bars("C5:.5 G5:.5 E5:.5 G5:.5 C5:.5 G5:.5 A5:.5 G5:.5");

    /// <summary>
    /// The music box lifts the bass an octave. Replacing 3 before 2 matters: the other way round,
    /// G2 would become G3 and then G4.
    /// </summary>
    public static readonly RecipeBook Book = new("src/Racing/Track/music",
        new("band", SoundKind.Music, () => Tune(BeatsPerMinute, Beats, $"""
            marimba .55 {InLine(Melody)}
            whistle .07 {InLine(Melody)}
            tuba .75 {InLine(Bass)}
            jaw-harp .28 {afterbeat}
            pot .2 {pots}
            drum .5 {Bars("C3 - C3 -")}
            bicycle-bell .1 {Phrases("- - - - | - - - - | - - - - | - - - G5")}
            """).LoopInRoom(0.1f)),
        new("music-box", SoundKind.Music, () => Tune(BeatsPerMinute * 0.75f, Beats, $"""
            bell .4 {InLine(Melody)}
            pluck .18 {InLine(Bass).Replace("3", "4").Replace("2 ", "3 ")}
            """).LoopInRoom(0.25f)),
        new("tunnel", SoundKind.Music, () => Tune(BeatsPerMinute, Beats, $"""
            tuba .9 {InLine(Bass)}
            pot .14 {Phrases("- - C6 - | - - - - | - E6 - - | - - - G5")}
            drum .35 {Bars("C3 - - -")}
            """).LoopInRoom(0.5f, 1.6f)));

    /// <summary>
    /// Joins the rows with spaces, which also lets the search for "2 " match at a row's end.
    /// </summary>
    static string InLine(string text) => text.ReplaceLineEndings(" ");

    /// <summary>
    /// Sixteen copies of one bar fill the 64 beats.
    /// </summary>
    static string Bars(string bar) => string.Join(" | ", Enumerable.Repeat(bar, 16));

    /// <summary>
    /// Expects a phrase of four bars, so four copies make 16.
    /// </summary>
    static string Phrases(string phrase) => string.Join(" | ", Enumerable.Repeat(phrase, 4));
}
