namespace Pao.Tools.Sounds;

static class TextTable
{
    /// <summary>Rows of a text file with a separator between the columns. Empty lines and lines that begin with # are left out.</summary>
    public static IEnumerable<string[]> Read(string file, char separator) =>
        from line in File.ReadLines(file)
        where line.Trim() is [not '#', ..]
        select line.Split(separator, StringSplitOptions.TrimEntries);
}
