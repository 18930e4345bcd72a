using System.Runtime.CompilerServices;

namespace Pao.Tests;

public class DrawingCheckTests
{
    public static TheoryData<string> Drawings => [.. new DirectoryInfo(Repository()).EnumerateDirectories("src")
        .SelectMany(folder => folder.EnumerateFiles("*.svg", SearchOption.AllDirectories)).Select(file => file.FullName)
        .Where(file => !file.Split(Path.DirectorySeparatorChar).Any(part => part is "bin" or "obj"))];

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

        if (expected is null) Assert.Empty(mistakes);
        else Assert.Contains(expected, Assert.Single(mistakes));
    }
}
