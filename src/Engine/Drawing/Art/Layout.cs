using SkiaSharp;

namespace Pao.Engine;

/// <summary>Where the pieces of a drawing stand, in the drawing and on its pages. The same for every palette.</summary>
sealed partial record Layout(float Width, float Height, float Scale, Point[] Pages, Piece[] Pieces)
{
    /// <summary>Size of a cell, in drawing units, in the search for what a piece covers.</summary>
    const int Cell = 4;

    public static Layout Of(Sheet sheet, float scale)
    {
        scale = Math.Min(scale, (AtlasPacker.MaxSize - 2 * AtlasPacker.Padding) / Math.Max(sheet.Width, sheet.Height));
        var ink = new SKRectI[sheet.Shapes.Count];
        var outlines = new Ink?[ink.Length];
        SideBySide.For(ink.Length, i => ink[i] = FindInk(sheet.Shapes[i].Drawing, sheet, scale, out outlines[i]));
        if (ink.All(box => box.IsEmpty)) throw new InvalidDataException("there is nothing in it");

        (Point[] pages, (int Page, Point Place)[] places) = Place(ink, sheet.Width * sheet.Height * scale * scale);
        SKRectI[] covered = WithNested(sheet.Shapes, ink);
        return new(sheet.Width, sheet.Height, scale, pages, [.. sheet.Shapes.Select((shape, i) =>
        {
            SKRect own = InUnits(ink[i], scale), whole = InUnits(covered[i], scale);
            SKRect place = ink[i].IsEmpty ? whole : own;
            return new Piece
            {
                Id = shape.Id, Parent = shape.Parent, Hidden = shape.Hidden, Depth = shape.Depth,
                X = place.Left, Y = place.Top, Width = place.Width, Height = place.Height,
                Pivot = shape.Pivot ?? new Vector2(whole.MidX, whole.MidY),
                PageNumber = places[i].Page, Ink = outlines[i],
                Source = new(places[i].Place.X, places[i].Place.Y, ink[i].Width, ink[i].Height),
            };
        })]);
    }

    /// <summary>Large pieces get a page of their own; the small ones share, so that they can be drawn in one go.</summary>
    static (Point[], (int, Point)[]) Place(SKRectI[] ink, float wholeArea)
    {
        var places = new (int Page, Point Place)[ink.Length];
        var pages = new List<Point>();
        var small = new List<int>();
        for (int i = 0; i < ink.Length; i++)
            if (ink[i].IsEmpty) continue;
            else if (ink[i].Width * ink[i].Height < wholeArea / 2) small.Add(i);
            else
            {
                places[i] = (pages.Count, Point.Zero);
                pages.Add(new(ink[i].Width, ink[i].Height));
            }

        var atlas = AtlasPacker.Pack([.. small.Select(i => new Point(ink[i].Width, ink[i].Height))]);
        for (int i = 0; i < small.Count; i++) places[small[i]] = (pages.Count + atlas.Places[i].Page, atlas.Places[i].Place);
        return ([.. pages, .. atlas.Pages], places);
    }

    /// <summary>What each piece covers together with all that hangs on it. Nested pieces always come after their parent.</summary>
    static SKRectI[] WithNested(IReadOnlyList<Shape> shapes, SKRectI[] ink)
    {
        SKRectI[] whole = [.. ink];
        for (int i = ink.Length - 1; i > 0; i--)
        {
            if (shapes[i].Parent is not { } id || shapes[i].Hidden || whole[i].IsEmpty) continue;
            int parent = i - 1;
            while (shapes[parent].Id != id) parent--;
            whole[parent] = whole[parent].IsEmpty ? whole[i] : SKRectI.Union(whole[parent], whole[i]);
        }
        return whole;
    }

    static SKRect InUnits(SKRectI box, float scale) => new(box.Left / scale, box.Top / scale, box.Right / scale, box.Bottom / scale);

    /// <summary>The pixels that a piece touches, found on a small copy: exact to a few pixels, and fast.</summary>
    static SKRectI FindInk(SKPicture drawing, Sheet sheet, float scale, out Ink? outline)
    {
        outline = null;
        using SKBitmap small = DrawSmall(drawing, sheet, Cell);
        SKRectI cells = FindCells(small);
        if (cells.IsEmpty) return cells;

        outline = Ink.Of(small, SKRectI.Intersect(SKRectI.Inflate(cells, 1, 1), new(0, 0, small.Width, small.Height)));

        int Pixel(int cell, float end) => (int)MathF.Ceiling(Math.Clamp(cell * Cell, 0, end) * scale);
        return new(
            Pixel(cells.Left - 1, sheet.Width), Pixel(cells.Top - 1, sheet.Height),
            Pixel(cells.Right + 1, sheet.Width), Pixel(cells.Bottom + 1, sheet.Height));
    }

    /// <summary>What a shape touches, counted in cells of so many drawing units.</summary>
    public static SKRectI FindCells(SKPicture drawing, Sheet sheet, int cell)
    {
        using SKBitmap small = DrawSmall(drawing, sheet, cell);
        return FindCells(small);
    }

    static SKBitmap DrawSmall(SKPicture drawing, Sheet sheet, int cell)
    {
        var small = new SKBitmap(new SKImageInfo((int)sheet.Width / cell + 1, (int)sheet.Height / cell + 1, SKColorType.Alpha8));
        using var canvas = new SKCanvas(small);
        canvas.Scale(1f / cell);
        canvas.DrawPicture(drawing);
        return small;
    }

    static SKRectI FindCells(SKBitmap small)
    {
        int left = int.MaxValue, top = int.MaxValue, right = -1, bottom = -1;
        ReadOnlySpan<byte> alpha = small.GetPixelSpan();
        for (int y = 0; y < small.Height; y++)
        {
            ReadOnlySpan<byte> row = alpha.Slice(y * small.RowBytes, small.Width);
            int first = row.IndexOfAnyExcept((byte)0);
            if (first < 0) continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept((byte)0)));
            (top, bottom) = (Math.Min(top, y), y);
        }
        return right < 0 ? SKRectI.Empty : new(left, top, right + 1, bottom + 1);
    }
}
