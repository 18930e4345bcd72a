namespace Pao.Tools.Sounds;

/// <summary>A line of a file "voices.txt" in a folder of sounds: <c>file name | character | text</c>.</summary>
/// <param name="Folder">From the project's folder on.</param>
record SpokenLine(string Folder, string Name, string Character, string Text)
{
    public static IEnumerable<SpokenLine> FindAll() =>
        from file in SourceFiles.Find("voices.txt")
        from line in TextTable.Read(file, '|')
        select new SpokenLine(Path.GetRelativePath(SourceFiles.Root, Path.GetDirectoryName(file)!), line[0], line[1], line[2]);
}
