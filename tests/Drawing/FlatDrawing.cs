/*
 * Paints single pieces of a drawing without the grain of the real pages, so that their colours can
 * be compared exactly. The places come from the loaded Drawing, the shapes from the same SVG with
 * a palette applied. Sheets and images are made at the first request and kept.
 */
using SkiaSharp;

namespace Pao.Tests;

/// <summary>The pieces of a drawing in the plain colours of each palette.</summary>
sealed class FlatDrawing
{
    readonly string svg, shared = File.ReadAllText(ArtFiles.SharedShapes);
    readonly Dictionary<string, Dictionary<string, Shape>> shapes = [];
    readonly Dictionary<(string Id, string Palette), SKImage> painted = [];

    public FlatDrawing(string file)
    {
        // Smooth edges would mix the colours of both sides.
        svg = Borrowing.Read(AppFiles.PathOf(file)).Replace("<svg ", "<svg shape-rendering=\"crispEdges\" ");
        Drawing drawing = Drawing.Load(file);
        Size = new(drawing.Width, drawing.Height);
        // An id may occur more than once; the first one counts, here and among the shapes, as a
        // dictionary takes no key twice.
        Pieces = drawing.Pieces.DistinctBy(piece => piece.Id).ToDictionary(piece => piece.Id);
    }

    public Vector2 Size { get; }

    public IReadOnlyDictionary<string, Piece> Pieces { get; }

    public SKImage Paint(Piece piece, string palette, float scale)
    {
        // The key has no scale, so callers must keep to one scale per object. The image is shared
        // between calls and must not be disposed by a caller.
        if (painted.TryGetValue((piece.Id, palette), out SKImage? known)) return known;
        if (!shapes.TryGetValue(palette, out Dictionary<string, Shape>? inPalette))
            shapes[palette] = inPalette = new Sheet(Palette.Apply(palette, svg), Palette.Apply(palette, shared)).Shapes
                .DistinctBy(shape => shape.Id).ToDictionary(shape => shape.Id);

        var size = new SKImageInfo((int)MathF.Ceiling(piece.Width * scale), (int)MathF.Ceiling(piece.Height * scale));
        using var surface = SKSurface.Create(size);
        // The shift is given after the scale and so counts in drawing units: a point x lands at (x
        // − piece.X) × scale.
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-piece.X, -piece.Y);
        surface.Canvas.DrawPicture(inPalette[piece.Id].Drawing);
        return painted[(piece.Id, palette)] = surface.Snapshot();
    }
}
