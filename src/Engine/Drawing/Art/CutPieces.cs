using SkiaSharp;

namespace Pao.Engine;

/// <summary>
/// Finds pieces that can move and reach past their sheet. What lies beyond is never painted. Nobody misses it as long as the sheet's edge
/// is the screen's, but shown elsewhere such a piece ends in a straight line.
/// </summary>
static class CutPieces
{
    /// <summary>In drawing units: the grid that is looked through, and how much of it around the sheet.</summary>
    const int Cell = 4, Around = 64;

    /// <summary>So many cells are missed. Those right at the edge don't count: painted edges wander.</summary>
    const int Noticed = 6;

    /// <summary>With its pivot so near to an edge, in drawing units, a piece hangs or stands there for good.</summary>
    const float Near = 40;

    const byte Solid = 128;

    /// <summary>Also says at which side of the sheet.</summary>
    public static IEnumerable<(Shape Piece, string Side)> Find(Sheet sheet) =>
        sheet.Shapes.SelectMany(shape => shape.Pivot is { } pivot ? FindSides(shape, pivot, sheet).Select(side => (shape, side)) : []);

    static IEnumerable<string> FindSides(Shape shape, Vector2 pivot, Sheet sheet)
    {
        using SKBitmap drawn = Draw(shape.Drawing, sheet);
        const int edge = Around / Cell - 1;
        int right = drawn.Width - edge, bottom = drawn.Height - edge;
        bool isLeft = IsMissed(0, 0, edge, drawn.Height), isRight = IsMissed(right, 0, drawn.Width, drawn.Height),
            isAbove = IsMissed(0, 0, drawn.Width, edge), isBelow = IsMissed(0, bottom, drawn.Width, drawn.Height);

        // From one edge to the other: scenery, which stays.
        if (isLeft && isRight || isAbove && isBelow) yield break;
        if (isLeft && pivot.X > Near) yield return "left";
        if (isRight && sheet.Width - pivot.X > Near) yield return "right";
        if (isAbove && pivot.Y > Near) yield return "upper";
        if (isBelow && sheet.Height - pivot.Y > Near) yield return "lower";

        bool IsMissed(int left, int top, int right, int bottom)
        {
            int count = 0;
            for (int y = top; y < bottom; y++)
                foreach (byte alpha in drawn.GetPixelSpan().Slice(y * drawn.RowBytes + left, right - left))
                    if (alpha >= Solid)
                        count++;
            return count >= Noticed;
        }
    }

    /// <summary>Small, with what lies around the sheet.</summary>
    static SKBitmap Draw(SKPicture drawing, Sheet sheet)
    {
        var small = new SKBitmap(new SKImageInfo(
            (int)(sheet.Width + 2 * Around) / Cell, (int)(sheet.Height + 2 * Around) / Cell, SKColorType.Alpha8));
        using var canvas = new SKCanvas(small);
        canvas.Scale(1f / Cell);
        canvas.Translate(Around, Around);
        canvas.DrawPicture(drawing);
        return small;
    }
}
