namespace Pao.Tools.Sounds;

/// <summary>The tool's commands. Each returns the number of faulty sounds.</summary>
static class Workshop
{
    public static int Make(string part)
    {
        var lines = SpokenLine.FindAll().Where(line => line.Name.Contains(part) || line.Folder.Contains(part)).ToList();
        if (CheckWords(lines) is > 0 and var unknown) return unknown;

        int faults = 0;
        foreach (var book in RecipeBook.All)
            foreach (var recipe in book.Recipes.Where(recipe => recipe.Name.Contains(part) || book.Folder.Contains(part)))
                faults += Finish(book.Folder, recipe.Name, recipe.Kind, recipe.Make(), Synth.Rate);
        foreach (var line in lines)
            faults += Finish(line.Folder, line.Name, SoundKind.Voice, Speech.Say(line.Character, Pronunciation.Of(line.Text)), Speech.Rate);
        return faults;
    }

    public static int Check(string[] files)
    {
        if (files.Length > 0) return files.Count(file => !Report.Print(file));
        return SourceFiles.Find("*.ogg").Count(file => !Report.Print(file)) + CheckWords(SpokenLine.FindAll().Concat(StoryTeller.Lines));
    }

    public static int TellStory()
    {
        if (CheckWords(StoryTeller.Lines) is > 0 and var unknown) return unknown;
        StoryTeller.Tell();
        return 0;
    }

    /// <summary>So that a sound is never made from half a text.</summary>
    static int CheckWords(IEnumerable<SpokenLine> lines)
    {
        string[] faults = [.. Pronunciation.FindFaults(lines)];
        if (faults.Length > 0) Console.Error.WriteLine($"tools/Sounds/Speech/words.txt must say how these words are said:\n  {string.Join("\n  ", faults)}");
        return faults.Length;
    }

    static int Finish(string folder, string name, SoundKind kind, float[] samples, int rate)
    {
        string file = Path.Combine(SourceFiles.Root, folder, name + ".ogg");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        OggFile.Write(file, Mastering.Finish(samples, rate, kind), rate, kind.Quality);
        return Report.Print(file) ? 0 : 1;
    }
}
