using System.Globalization;

namespace Pao.Games.Letters;

/// <summary>One line of a letter, from where the finger begins to where it ends.</summary>
public sealed class Stroke
{
    const float Step = 0.03f;

    /// <summary>A line needs some length even where it is a dot.</summary>
    static readonly Vector3 dot = new(0.004f, 0, 0);

    readonly float[] ends;

    Stroke(Vector3[][] pieces)
    {
        Pieces = pieces;
        Line = new Spline(pieces.SelectMany(piece => piece), isSmooth: false);
        float passed = 0;
        ends = [.. pieces.Select(piece => passed += Length(piece))];
    }

    /// <summary>Evenly spaced points, apart at sharp corners: there each side gets a round end of its own.</summary>
    public Vector3[][] Pieces { get; }

    public Spline Line { get; }

    public bool IsDot => Line.Length <= dot.X * 1.01f;

    /// <summary>Reads a stroke as <see cref="Alphabet"/> writes it.</summary>
    public static Stroke Read(string text)
    {
        List<Vector3[]> pieces = [];
        List<Vector3> points = [];
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            float[] at = [.. word.TrimEnd('!').Split(',').Select(number => float.Parse(number, CultureInfo.InvariantCulture) / 100)];
            var point = new Vector3(at[0], 1 - at[1], 0);
            points.Add(point);
            if (!word.EndsWith('!')) continue;
            pieces.Add(Smooth(points));
            points = [point];
        }
        if (points.Count == 1) points.Add(points[0] + dot);
        pieces.Add(Smooth(points));
        return new Stroke([.. pieces]);
    }

    /// <summary>Paints all of it.</summary>
    public LineRenderer[] Draw(GameObject parent, float width, Color color, int order) =>
        [.. Pieces.Select(piece => new GameObject("line", parent).Add<LineRenderer>(line =>
        {
            line.Points.AddRange(piece);
            line.Width = width;
            line.Color = color;
            line.HasRoundEnds = true;
            line.SortingOrder = order;
        }))];

    /// <summary>Shortens lines that <see cref="Draw"/> made to a part of the way, from 0 to 1.</summary>
    public void Cut(LineRenderer[] lines, float share)
    {
        for (int i = 0; i < lines.Length; i++)
        {
            (float start, Vector3[] piece) = (i == 0 ? 0 : ends[i - 1], Pieces[i]);
            float part = Math.Clamp((share * ends[^1] - start) / (ends[i] - start), 0, 1) * (piece.Length - 1);
            lines[i].Points.Clear();
            if (part <= 0) continue;
            lines[i].Points.AddRange(piece.Take((int)part + 1));
            if (part % 1 > 0.01f) lines[i].Points.Add(Vector3.Lerp(piece[(int)part], piece[(int)part + 1], part % 1));
        }
    }

    static Vector3[] Smooth(List<Vector3> points)
    {
        var line = new Spline(points);
        int steps = Math.Max(1, (int)(line.Length / Step));
        return [.. Enumerable.Range(0, steps + 1).Select(i => line.PositionAt((float)i / steps))];
    }

    static float Length(Vector3[] piece) => piece.Zip(piece.Skip(1), Vector3.Distance).Sum();
}
