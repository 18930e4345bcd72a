namespace Pao.Games.Letters;

/// <summary>A capital letter, in a space where it is 1 high and stands on 0.</summary>
public sealed class Letter
{
    /// <summary>How wide its strokes are.</summary>
    public const float Width = 0.17f;

    /// <summary>Between letters of a word.</summary>
    const float Gap = 0.12f;

    public Letter(string code, string word, string strokes)
    {
        (Code, Word) = (code, word);
        Parts = [.. strokes.Split('|').Select(part => part.Split('/').Select(Stroke.Read).ToArray())];
        Strokes = [.. Parts.SelectMany(part => part)];
        Vector3[] points = [.. Strokes.SelectMany(stroke => stroke.Pieces).SelectMany(piece => piece)];
        (float left, float low) = (points.Min(p => p.X) - Width / 2, points.Min(p => p.Y) - Width / 2);
        Area = new RectF(left, low, points.Max(p => p.X) + Width / 2 - left, points.Max(p => p.Y) + Width / 2 - low);
    }

    /// <summary>In file names, which have no Å, Ä and Ö.</summary>
    public string Code { get; }

    public string Word { get; }

    /// <summary>The strokes of the letter itself, and those of what stands above it.</summary>
    public IReadOnlyList<Stroke[]> Parts { get; }

    public IReadOnlyList<Stroke> Strokes { get; }

    /// <summary>The strokes with their width.</summary>
    public RectF Area { get; }

    public char Sign => Code switch { "AA" => 'Å', "AE" => 'Ä', "OE" => 'Ö', _ => Code[0] };

    /// <summary>Writes a word with its middle on the object.</summary>
    /// <param name="marked">This letter gets the second colour.</param>
    public static GameObject Write(string word, GameObject parent, float height, Color color, char marked = ' ',
        Color markedColor = default, int order = 5)
    {
        var text = new GameObject(word, parent) { LocalScale = new Vector3(height) };
        Letter[] letters = [.. word.Select(Alphabet.Find)];
        float x = -(letters.Sum(letter => letter.Area.Width + Gap) - Gap) / 2;
        foreach (Letter letter in letters)
        {
            var place = new GameObject(letter.Code, text) { LocalPosition = new Vector3(x - letter.Area.X, -0.5f, 0) };
            foreach (Stroke stroke in letter.Strokes) stroke.Draw(place, Width, letter.Sign == marked ? markedColor : color, order);
            x += letter.Area.Width + Gap;
        }
        return text;
    }
}
