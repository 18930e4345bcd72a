namespace Pao.Tools.Sounds;

/// <summary>The tool's commands. Each returns the number of faulty sounds.</summary>
static class Workshop
{
    static readonly string root = FindRoot();

    public static int Make(string part)
    {
        int faults = 0;
        foreach (var book in RecipeBook.All)
            foreach (var recipe in book.Recipes.Where(recipe => recipe.Name.Contains(part) || book.Folder.Contains(part)))
                faults += Finish(Path.Combine(root, book.Folder, recipe.Name + ".ogg"), recipe.Kind, recipe.Make(), Synth.Rate);
        foreach (var line in SpokenLine.FindAll(root).Where(line => line.Name.Contains(part)))
            faults += Finish(Path.Combine(line.Folder, line.Name + ".ogg"), SoundKind.Voice, Speech.Say(line), Speech.Rate);
        return faults;
    }

    public static int Check(string[] files)
    {
        if (files.Length == 0) files = [.. SourceFiles.Find(root, "*.ogg")];
        return files.Count(file => !Report.Print(file));
    }

    public static int TellStory()
    {
        StoryTeller.Tell(root, Path.Combine(root, "src/Shell/Media/Programme/story.txt"));
        return 0;
    }

    public static int ShowPronunciation()
    {
        foreach (var line in SpokenLine.FindAll(root)) Console.WriteLine($"{line.Name,-16} {line.Text}\n{"",-16} {Speech.Phonemes(line.Text)}");
        return 0;
    }

    static int Finish(string file, SoundKind kind, float[] samples, int rate)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        OggFile.Write(file, Mastering.Finish(samples, rate, kind), rate, kind.Quality);
        return Report.Print(file) ? 0 : 1;
    }

    static string FindRoot()
    {
        string? folder = Environment.CurrentDirectory;
        while (folder != null && !File.Exists(Path.Combine(folder, "Pao.slnx"))) folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException("Run this from within the project's folder");
    }
}
