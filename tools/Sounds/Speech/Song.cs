namespace Pao.Tools.Sounds;

record struct SungNote(float Hertz, float Beats);

/// <summary>What is sung in one breath.</summary>
/// <param name="Start">In beats.</param>
record SungLine(float Start, string Text, SungNote[] Notes);

/// <summary>
/// A file "NAME.song": who sings, at how many beats a minute, then each line of text with its notes below it, one for each syllable.
/// Notes are written as in <see cref="Music"/>. Rests stand at a line's beginning or end.
/// </summary>
record Song(string File, string Character, float BeatsPerMinute, float Beats, SungLine[] Lines)
{
    public static IEnumerable<Song> FindAll() => SourceFiles.Find("*.song").Select(Read);

    public string Name => Path.GetFileNameWithoutExtension(File);

    /// <summary>From the project's folder on.</summary>
    public string Folder => Path.GetRelativePath(SourceFiles.Root, Path.GetDirectoryName(File)!);

    /// <summary>Songs elsewhere are only heard in the told story, and so need no file of their own.</summary>
    public bool HasFile => Path.GetFileName(Folder) == "sounds";

    public float Seconds(float beats) => beats * 60 / BeatsPerMinute;

    static Song Read(string file)
    {
        string[][] rows = [.. TextTable.Read(file, ' ').Select(row => Array.FindAll(row, word => word is not ("" or "|")))];
        List<SungLine> lines = [];
        float beat = 0;
        for (int row = 1; row + 1 < rows.Length; row += 2)
        {
            SungNote[] notes = [.. rows[row + 1].Select(Note)];
            float start = beat + notes.TakeWhile(IsRest).Sum(note => note.Beats);
            beat += notes.Sum(note => note.Beats);
            SungNote[] sung = [.. notes.SkipWhile(IsRest).Reverse().SkipWhile(IsRest).Reverse()];
            // Hyphens only help the eye to find the syllables.
            lines.Add(new SungLine(start, string.Join(' ', rows[row]).Replace("-", ""), sung));
        }
        return new Song(file, rows[0][0], float.Parse(rows[0][1]), beat, [.. lines]);
    }

    static SungNote Note(string word)
    {
        string[] parts = word.Split(':');
        return new SungNote(parts[0] == "-" ? 0 : Music.Hz(parts[0]), parts.Length > 1 ? float.Parse(parts[1]) : 1);
    }

    static bool IsRest(SungNote note) => note.Hertz == 0;
}
