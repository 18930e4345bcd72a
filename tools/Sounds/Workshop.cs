/*
 * Makes sounds from recipes, spoken lines and songs, and checks them. Make and TellStory first let
 * CheckWords look for words without a known pronunciation and stop if there are any. In Make,
 * everything then goes through Finish, which masters, writes and reports one .ogg under
 * SourceFiles.Root. CheckNotes reads a song's .ogg back, so it needs the file on disk.
 */
namespace Pao.Tools.Sounds;

/// <summary>The tool's commands. Each returns the number of faulty sounds.</summary>
static class Workshop
{
    /// <param name="part">Of the path of what is made.</param>
    public static int Make(string part)
    {
        (string Folder, Recipe Recipe)[] recipes = [.. from book in RecipeBook.All
                                                       from recipe in book.Recipes
                                                       where IsMeant(book.Folder, recipe.Name)
                                                       select (book.Folder, recipe)];
        // IsMeant looks for the part anywhere in "folder/name", case-sensitively, so "oo" picks
        // "door" as well as "wood".
        SpokenLine[] lines = [.. SpokenLine.FindAll().Where(line => IsMeant(line.Folder, line.Name))];
        Song[] songs = [.. Song.FindAll().Where(song => song.HasFile && IsMeant(song.Folder, song.Name))];
        if (recipes.Length + lines.Length + songs.Length == 0)
        {
            Console.Error.WriteLine($"Nothing makes '{part}': no recipe in tools/Sounds/Recipes, no line of a voices.txt and no .song.");
            return 1;
        }
        // Comes before any file is written: one unknown word among the chosen texts stops the
        // recipes too.
        int faults = CheckWords(lines, songs);
        if (faults > 0) return faults;

        foreach (var (folder, recipe) in recipes) faults += Finish(folder, recipe.Name, recipe.Kind, recipe.Make(), Synth.Rate);
        foreach (var line in lines)
            faults += Finish(line.Folder, line.Name, SoundKind.Voice, Speech.Say(line.Character, Pronunciation.Of(line.Text)), Speech.Rate);
        // Finish has to stay left of CheckNotes: operands run left to right, and the notes are
        // read from the file just written. A song can thus count as two faults.
        foreach (var song in songs)
            faults += Finish(song.Folder, song.Name, SoundKind.Voice, Singer.Sing(song), Speech.Rate) + CheckNotes(song);
        return faults;

        bool IsMeant(string folder, string name) => $"{folder}/{name}".Contains(part);
    }

    /// <summary>
    /// Given files are only reported on. Without any, all .ogg sources are, and the words of all
    /// texts and the notes of all songs with a file are checked too; the three counts are added up.
    /// </summary>
    public static int Check(string[] files)
    {
        if (files.Length > 0) return files.Count(file => !Report.Print(file));
        return SourceFiles.Find("*.ogg").Count(file => !Report.Print(file))
            + CheckWords(SpokenLine.FindAll().Concat(StoryTeller.Lines), Song.FindAll())
            + Song.FindAll().Where(song => song.HasFile).Sum(CheckNotes);
    }

    /// <summary>All spoken lines with their phonemes, to be read through for wrong stress.</summary>
    public static int ListLines()
    {
        foreach (var line in SpokenLine.FindAll().Concat(StoryTeller.Lines))
        {
            string file = Path.Combine(SourceFiles.Root, line.Folder, line.Name + ".ogg");
            string length = File.Exists(file) ? $"{Report.Seconds(file):f1} s" : "";
            Console.WriteLine($"{line.Name,-16} {line.Character,-10} {length,5}  {line.Text,-50} {Pronunciation.Of(line.Text)}");
        }
        return 0;
    }

    public static int TellStory()
    {
        // Checks the words of all songs as well, so a fault in any of them keeps the story from
        // being told.
        int faults = CheckWords(StoryTeller.Lines, Song.FindAll());
        if (faults == 0) StoryTeller.Tell();
        return faults;
    }

    /// <summary>So that a sound is never made from half a text.</summary>
    static int CheckWords(IEnumerable<SpokenLine> lines, IEnumerable<Song> songs)
    {
        string[] faults = [.. Pronunciation.FindFaults(lines.Select(line => line.Text)
            .Concat(songs.SelectMany(song => song.Lines).Select(line => line.Text)))];
        if (faults.Length > 0)
            Console.Error.WriteLine($"tools/Sounds/Speech/words.txt must say how these words are said:\n  {string.Join("\n  ", faults)}");
        return faults.Length;
    }

    /// <summary>
    /// Judges a song by its worst note, in semitones either way: however many are off, it counts as
    /// one fault.
    /// </summary>
    static int CheckNotes(Song song)
    {
        var (samples, rate) = OggFile.Read(Path.ChangeExtension(song.File, ".ogg"));
        float[] errors = [.. Tuning.Errors(song, samples, rate)];
        float worst = errors.Max(MathF.Abs);
        bool isOff = worst > Tuning.Tolerance;
        Console.WriteLine($"{song.Name,-18} {errors.Length} notes, at most {worst:f2} semitones off  {(isOff ? "OFF KEY" : "")}");
        return isOff ? 1 : 0;
    }

    /// <summary>
    /// Returns 1 if the report on the written file fails, else 0, so callers can add it up. The
    /// file stays in place either way.
    /// </summary>
    static int Finish(string folder, string name, SoundKind kind, float[] samples, int rate)
    {
        string file = Path.Combine(SourceFiles.Root, folder, name + ".ogg");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        OggFile.Write(file, Mastering.Finish(samples, rate, kind), rate, kind.Quality);
        return Report.Print(file) ? 0 : 1;
    }
}
