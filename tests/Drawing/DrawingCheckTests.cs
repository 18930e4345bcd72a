/*
 * Runs DrawingCheck on every SVG file in the source folders, and on small drawings written to a
 * temporary file. Mistakes must be empty for the real drawings, while Doubts are tested only on
 * made-up ones.
 */
using System.Runtime.CompilerServices;

namespace Pao.Tests;

public class DrawingCheckTests
{
    public static TheoryData<string> Drawings => [.. new DirectoryInfo(Repository()).EnumerateDirectories("src")
        .SelectMany(folder => folder.EnumerateFiles("*.svg", SearchOption.AllDirectories)).Select(file => file.FullName)
        .Where(file => !file.Split(Path.DirectorySeparatorChar).Any(part => part is "bin" or "obj"))];

    /// <summary>
    /// The compiler fills in the path of this source file. The first '..' takes off the file name,
    /// the next two leave 'Drawing' and 'tests', so the tests need the sources at the place where
    /// they were built.
    /// </summary>
    static string Repository([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(here, "../../.."));

    [Theory]
    [MemberData(nameof(Drawings))]
    public void Our_drawings_have_no_mistakes(string file) => Assert.Empty(DrawingCheck.Mistakes(file));

    [Theory]
    [InlineData("""<path fill="#123456"/>""", "#123456")]
    [InlineData("""<g id="a"/><g id="a"/>""", "'a' is used 2 times")]
    [InlineData("""<path fill="url(#gold)"/>""", "#gold")]
    [InlineData("""<text/>""", "letters")]
    [InlineData("""<path/><g id="a"/><path/>""", "follows the piece 'a'")]
    [InlineData("""<g id="a"><g id="b"/><g><path/></g></g>""", "follows the piece 'b'")]
    [InlineData("""<g>""", "not well formed")]
    [InlineData("""<g id="sky" data-depth=".3"><path/></g><path fill="#DE5B47"/><use href="shared.svg#grass"/><g id="a"/>""", null)]
    public void A_mistake_is_named(string content, string? expected)
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 80 60">{content}</svg>""");
        string[] mistakes = [.. DrawingCheck.Mistakes(file)];
        File.Delete(file);

        // Each row must give exactly one mistake, so a second message about the same content fails
        // too. The last row holds things that are allowed together.
        if (expected is null) Assert.Empty(mistakes);
        else Assert.Contains(expected, Assert.Single(mistakes));
    }

    /// <summary>
    /// The sheet is 400 wide. The first bell reaches 420 and turns at 350, well inside, so it is
    /// asked about. The others are not: one turns on the edge itself, one reaches over by only 3,
    /// one spans the sheet from −20 to 420, and one has no pivot.
    /// </summary>
    [Theory]
    [InlineData("a bell that turns in its middle", "M300 100H420V160H300Z", "350,130", "right")]
    [InlineData("a bell that hangs from the edge", "M200 -20H260V40H200Z", "230,0", null)]
    [InlineData("a bell whose edge wanders", "M340 100H403V160H340Z", "360,130", null)]
    [InlineData("a hill from edge to edge", "M-20 100H420V160H-20Z", "200,130", null)]
    [InlineData("what never moves", "M360 100H420V160H360Z", null, null)]
    public void What_the_edge_of_the_sheet_cuts_off_is_asked_about(string thing, string path, string? pivot, string? side)
    {
        string file = Path.GetTempFileName(), turnsAt = pivot is null ? "" : $"data-pivot=\"{pivot}\"";
        File.WriteAllText(file, $"""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300"><g id="a" {turnsAt}><path d="{path}" fill="#DE5B47"/></g></svg>
            """);
        string[] doubts = [.. DrawingCheck.Doubts(file)];
        File.Delete(file);

        if (side is null) Assert.True(doubts.Length == 0, thing);
        else Assert.Contains($"the {side} edge", Assert.Single(doubts));
    }
}
