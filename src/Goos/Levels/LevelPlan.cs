using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Pao.Goos;

/// <summary>
/// What a level's drawing says about play. In its definitions a path "walls", drawn with a round brush 80 wide, is all that is solid, and
/// a group "plan" holds the marks: a circle is a spot and how far it reaches, a line is something with a length. 54 units of the drawing
/// are one of the game. A drawing may be several screens wide: the first of them lies around the middle of the game's world. One that is
/// smaller than a screen is seen larger.
/// </summary>
/// <remarks>Marks have their names in data-mark, since a piece that is seen may have the same as its id.</remarks>
public sealed class LevelPlan
{
    /// <summary>Those of a screen.</summary>
    public const float Unit = 54, Width = 1920 / Unit, Height = 1080 / Unit;

    const float Thickness = 80;

    /// <summary>Of drawn pieces in the game's world.</summary>
    public static readonly Vector3 Scale = new(Screen.UnitsPerWorldUnit / Unit, Screen.UnitsPerWorldUnit / Unit, 1);

    static readonly XNamespace svg = "http://www.w3.org/2000/svg";

    readonly Dictionary<string, Vector2[]> marks = [];
    readonly Dictionary<string, float> reaches = [];
    readonly HashSet<string> unused = [];
    readonly string name;
    readonly SKPath drawn;

    public LevelPlan(string file)
    {
        name = Path.GetFileName(file);
        XElement root = XElement.Load(file);
        float[] box =
            [.. ((string)root.Attribute("viewBox")!).Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
        Screens = Math.Max(1, (int)(box[2] / 1920));
        Seen = new Vector2(box[2] / Screens, box[3]);
        XElement walls = ById(root, "walls");
        drawn = SKPath.ParseSvgPathData((string)walls.Attribute("d")!);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = Thickness };
        (pen.StrokeCap, pen.StrokeJoin) = (SKStrokeCap.Round, SKStrokeJoin.Round);
        using SKPath thick = pen.GetFillPath(drawn)!;
        Walls = thick.Simplify() ?? thick;
        foreach (XElement mark in ById(root, "plan").Elements())
        {
            string id = (string)mark.Attribute("data-mark")!;
            (marks[id], reaches[id]) = ([.. Points(mark)], Number(mark, "r") / Unit);
            unused.Add(id);
        }
    }

    /// <summary>Side by side.</summary>
    public int Screens { get; }

    /// <summary>How much of the drawing a screen shows, in drawing units.</summary>
    public Vector2 Seen { get; }

    /// <summary>The same in the game's world: x and y are its middle, z is half its height.</summary>
    public Vector3 View => new(ToGame(Seen / 2), Seen.Y / Unit / 2);

    /// <summary>All that is solid, in drawing units.</summary>
    public SKPath Walls { get; private set; }

    public IEnumerable<string> Marks => marks.Keys;

    /// <summary>Those of the drawing whose place nobody has asked for.</summary>
    public IEnumerable<string> UnusedMarks => unused;

    public bool Has(string mark) => marks.ContainsKey(mark);

    /// <summary>Its middle.</summary>
    public Vector2 Spot(string mark) => (Line(mark)[0] + Line(mark)[^1]) / 2;

    /// <summary>Adds a spot where nothing was drawn.</summary>
    public string AddSpot(string name, Vector2 place, float reach = 0.9f)
    {
        (marks[name], reaches[name]) = ([place], reach);
        return name;
    }

    /// <summary>False outside of all its screens.</summary>
    public bool Holds(Vector2 place) =>
        ToDrawing(place) is { X: >= 0, Y: >= 0 } point && point.X <= Seen.X * Screens && point.Y <= Seen.Y;

    /// <summary>Adds a line that was not drawn.</summary>
    public void AddLine(string name, Vector2 from, Vector2 to) => marks[name] = [from, to];

    /// <summary>No way leads over this spot's middle.</summary>
    public void AddAxle(string mark)
    {
        SKPoint middle = ToDrawing(Spot(mark));
        string dot = FormattableString.Invariant($"M{middle.X - 12} {middle.Y}a12 12 0 1 0 24 0a12 12 0 1 0 -24 0Z");
        using SKPath axle = SKPath.ParseSvgPathData(dot)!;
        Walls = Walls.Op(axle, SKPathOp.Union)!;
    }

    /// <summary>Adds a line with corners.</summary>
    public void AddOutline(string name, Vector2[] points) => marks[name] = points;

    /// <summary>Adds a spot on each side of a line, where a goo stands that bumps against it.</summary>
    public string[] AddSides(string line)
    {
        const float away = 1.5f;
        Vector2 way = Vector2.Normalize(Line(line)[^1] - Line(line)[0]), across = away * new Vector2(-way.Y, way.X);
        return [AddSpot(line + " side 1", Spot(line) + across), AddSpot(line + " side 2", Spot(line) - across)];
    }

    /// <summary>0 for a circle.</summary>
    public float Length(string mark) => Vector2.Distance(Line(mark)[0], Line(mark)[^1]);

    /// <summary>How near a goo's middle counts as being there.</summary>
    public float Reach(string mark) => reaches[mark];

    public Vector2[] Line(string mark)
    {
        unused.Remove(mark);
        return marks.TryGetValue(mark, out Vector2[]? points) ? points
            : throw new InvalidDataException($"{name} has no mark '{mark}', but {string.Join(", ", marks.Keys)}");
    }

    /// <summary>
    /// The walls as convex pieces for physics, in game units around the middle of the level: a rounded bar for each stretch of a stroke.
    /// They overlap, which harms nobody, and unlike bare outlines they push out what has got into them.
    /// </summary>
    public IEnumerable<Vector2[]> Bars()
    {
        const int capPoints = 5;
        float half = Thickness / 2 / Unit;
        foreach (List<Vector2> stroke in Strokes())
            for (int i = 0; i + 1 < stroke.Count; i++)
            {
                (Vector2 from, Vector2 to) = (ToGame(stroke[i]), ToGame(stroke[i + 1]));
                float along = MathF.Atan2(to.Y - from.Y, to.X - from.X);
                yield return [.. Enumerable.Range(0, 2 * capPoints).Select(k =>
                {
                    float turn = MathF.PI * (k % capPoints) / (capPoints - 1) + (k < capPoints ? 0 : MathF.PI);
                    float angle = along - MathHelper.PiOver2 + turn;
                    return (k < capPoints ? to : from) + half * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
                })];
            }
    }

    /// <summary>The middle lines of all strokes, with as few points as will do.</summary>
    IEnumerable<List<Vector2>> Strokes()
    {
        const float step = 6, slack = 2;
        using var measure = new SKPathMeasure(drawn, false);
        do
        {
            var points = new List<Vector2>();
            for (float at = 0; at < measure.Length + step; at += step)
                if (measure.GetPosition(MathF.Min(at, measure.Length)) is var p)
                    points.Add(new(p.X, p.Y));
            yield return Thin(points, slack);
        }
        while (measure.NextContour());
    }

    public static Vector2 ToGame(Vector2 drawn) => new((drawn.X - 960) / Unit, (540 - drawn.Y) / Unit);

    public static SKPoint ToDrawing(Vector2 place) => new(place.X * Unit + 960, 540 - place.Y * Unit);

    static XElement ById(XElement root, string id) =>
        root.Descendants().FirstOrDefault(e => (string?)e.Attribute("id") == id)
        ?? throw new InvalidDataException($"the level has no '{id}'");

    static float Number(XElement e, string name) => float.Parse((string?)e.Attribute(name) ?? "0", CultureInfo.InvariantCulture);

    static IEnumerable<Vector2> Points(XElement mark)
    {
        if (mark.Name == svg + "circle") return [ToGame(new(Number(mark, "cx"), Number(mark, "cy")))];
        using SKPath path = SKPath.ParseSvgPathData((string)mark.Attribute("d")!);
        return [.. path.Points.Select(p => ToGame(new(p.X, p.Y)))];
    }

    /// <summary>Leaves out the points that lie nearly on the line between others.</summary>
    static List<Vector2> Thin(List<Vector2> points, float slack)
    {
        var kept = new List<Vector2> { points[0] };
        for (int from = 0; from < points.Count - 1;)
        {
            int to = from + 1;
            while (to + 1 < points.Count && IsStraight(from, to + 1)) to++;
            kept.Add(points[to]);
            from = to;
        }
        return kept;

        bool IsStraight(int from, int to)
        {
            Vector2 way = Vector2.Normalize(points[to] - points[from]);
            for (int i = from + 1; i < to; i++)
            {
                Vector2 off = points[i] - points[from];
                if (MathF.Abs(way.X * off.Y - way.Y * off.X) > slack) return false;
            }
            return true;
        }
    }
}
