namespace Pao.Tools;

/// <summary>Somebody asked for what doesn't exist. The message is all they need: where in the code it was noticed helps nobody.</summary>
sealed class Misspelling(string message) : Exception(message)
{
    public static Misspelling Of(string kind, string word, IEnumerable<string> known) =>
        new($"There is no {kind} '{word}'. The nearest is '{known.MinBy(name => Distance(word, name))}'.");

    public static void CheckScene(string name)
    {
        SceneList scenes = World.Scenes.List;
        if (!scenes.Contains(name)) throw Of("scene", name, scenes.Paths.Select(path => Path.GetFileNameWithoutExtension(path)));
    }

    /// <summary>How many letters have to be changed, added or left out to come from one to the other.</summary>
    static int Distance(string one, string other)
    {
        int[] row = [.. Enumerable.Range(0, other.Length + 1)];
        for (int i = 1; i <= one.Length; i++)
        {
            int before = row[0];
            row[0] = i;
            for (int j = 1; j <= other.Length; j++)
            {
                int changed = before + (char.ToLowerInvariant(one[i - 1]) == char.ToLowerInvariant(other[j - 1]) ? 0 : 1);
                before = row[j];
                row[j] = Math.Min(changed, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[^1];
    }
}
