using System.Runtime.InteropServices;
using SkiaSharp;

namespace Pao.Tests;

/// <summary>
/// Finds what stands out from its surroundings by day and has their colour at night or in another season, such as an orange boot on hills
/// in autumn.
/// </summary>
/// <remarks>
/// It looks at each area of one colour, and at how much of its edge is lost in another palette. What is hidden at first is shown for it,
/// one piece after the other.
/// </remarks>
sealed class Camouflage
{
    /// <summary>Pixels per drawing unit, and drawing units in a cell of the search for what a piece covers.</summary>
    const float Scale = 0.5f;
    const int Cell = 8;

    /// <summary>How far colours are apart that nobody mixes up, and that look alike.</summary>
    const float Distinct = 60, Alike = 13;

    /// <summary>
    /// Pixels of an area that a child notices, and how much of its edge may be lost: so many times the side of a square like it.
    /// </summary>
    const int Smallest = 60;
    const float Most = 0.55f;

    static readonly (string From, string To)[] changes =
        [("day", "night"), ("day", "spring"), ("day", "autumn"), ("day", "winter"), ("winter", "winter-night")];

    readonly Dictionary<string, Sheet> sheets;
    readonly IReadOnlyList<Shape> shapes;
    readonly Dictionary<string, Shape> byId;
    readonly SKRectI[] places;

    public Camouflage(string svg)
    {
        // Smooth edges would mix the colours of both sides.
        svg = svg.Replace("<svg ", "<svg shape-rendering=\"crispEdges\" ");
        string shared = File.ReadAllText(ArtFiles.SharedShapes);
        sheets = Palette.Names.ToDictionary(name => name, name => new Sheet(Palette.Apply(name, svg), Palette.Apply(name, shared)));
        Sheet day = sheets[Palette.Day];
        shapes = day.Shapes;
        byId = shapes.DistinctBy(shape => shape.Id).ToDictionary(shape => shape.Id);
        places = [.. shapes.Select(shape => InPixels(Layout.FindCells(shape.Drawing, day, Cell)))];
    }

    /// <summary>Names each piece that is lost, where, and in which palette.</summary>
    public string[] Find() =>
        [.. shapes.Where(shape => shape.Hidden).Prepend(null).AsParallel().SelectMany(Look).Distinct().Order()];

    IEnumerable<string> Look(Shape? shown)
    {
        string[] open = shown is null ? [] : [.. Line(shown).Select(shape => shape.Id)];
        int[] seen = [.. Enumerable.Range(0, shapes.Count)
            .Where(i => !places[i].IsEmpty && Line(shapes[i]).All(shape => !shape.Hidden || open.Contains(shape.Id)))];
        int[] own = [.. seen.Where(i => shown is null || Line(shapes[i]).Contains(shown))];
        if (own.Length == 0) yield break;

        SKRectI area = own.Select(i => places[i]).Aggregate(SKRectI.Union);
        seen = [.. seen.Where(i => places[i].IntersectsWith(area))];
        Dictionary<string, uint[]> views = sheets.ToDictionary(sheet => sheet.Key, sheet => Paint(sheet.Value, seen, area));
        foreach ((int inside, int size, List<(int, int)> edge) in ColourAreas.Find(views[Palette.Day], area.Width))
            foreach ((string from, string to) in changes)
            {
                if (size < Smallest || edge.Count(pixels => IsLost(pixels, views[from], views[to], to)) < Most * MathF.Sqrt(size)) continue;
                int x = area.Left + inside % area.Width, y = area.Top + inside / area.Width;
                int owner = seen.LastOrDefault(i => Covers(i, x, y));
                if (own.Contains(owner) && Line(shapes[owner]).All(shape => IsThere(shape.Id, from) && IsThere(shape.Id, to)))
                    yield return $"{shapes[owner].Id} in the palette '{to}', around {x / Scale}, {y / Scale}";
            }
    }

    /// <summary>The piece and all those that it hangs on.</summary>
    IEnumerable<Shape> Line(Shape shape)
    {
        for (Shape? next = shape; next is not null; next = next.Parent is { } parent ? byId[parent] : null) yield return next;
    }

    /// <summary>Ground and leaves may meet in the season's own colours: only these change from one season to the next.</summary>
    static bool IsLost((int A, int B) pixels, uint[] before, uint[] after, string palette) =>
        ColourAreas.Distance(after[pixels.A], after[pixels.B]) <= Alike
        && ColourAreas.Distance(before[pixels.A], before[pixels.B]) >= Distinct
        && (palette.EndsWith("night") || before[pixels.A] == after[pixels.A] || before[pixels.B] == after[pixels.B]);

    /// <summary>As in each room: see <see cref="Rooms.HubRoom"/>.</summary>
    static bool IsThere(string id, string palette) => id.Split('-')[0] switch
    {
        "night" => palette.EndsWith("night"),
        "snow" => palette.StartsWith("winter"),
        "flowers" => !palette.StartsWith("winter"),
        _ => true,
    };

    /// <summary>Whether a piece paints there more than a shadow.</summary>
    bool Covers(int piece, int x, int y) =>
        places[piece].Contains(x, y) && Paint(sheets[Palette.Day], [piece], SKRectI.Create(x, y, 1, 1))[0] >> 24 > 60;

    static uint[] Paint(Sheet sheet, int[] pieces, SKRectI area)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(-area.Left, -area.Top);
        canvas.Scale(Scale);
        foreach (int i in pieces) canvas.DrawPicture(sheet.Shapes[i].Drawing);
        return MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).ToArray();
    }

    static SKRectI InPixels(SKRectI cells)
    {
        const int size = (int)(Cell * Scale);
        return cells.IsEmpty ? cells
            : new((cells.Left - 1) * size, (cells.Top - 1) * size, (cells.Right + 1) * size, (cells.Bottom + 1) * size);
    }
}
