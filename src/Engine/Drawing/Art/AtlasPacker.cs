namespace Pao.Engine;

/// <summary>Places many small pictures on few pages, row by row, the tallest first.</summary>
static class AtlasPacker
{
    public const int MaxSize = 4096, Padding = 2;

    /// <returns>The page and the place of each picture, and the size of each page.</returns>
    public static ((int Page, Point Place)[] Places, Point[] Pages) Pack(IReadOnlyList<Point> sizes)
    {
        if (sizes.Count == 0) return ([], []);
        double area = sizes.Sum(size => (double)(size.X + Padding) * (size.Y + Padding));
        int width = Math.Min(MaxSize, Math.Max(sizes.Max(size => size.X) + 2 * Padding, (int)Math.Sqrt(area * 1.1)));

        var places = new (int, Point)[sizes.Count];
        var pages = new List<Point>();
        int x = Padding, top = Padding, bottom = Padding;
        foreach (int i in Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Y))
        {
            Point size = sizes[i];
            if (x + size.X + Padding > width) (x, top) = (Padding, bottom);
            if (top + size.Y + Padding > MaxSize)
            {
                pages.Add(new(width, bottom));
                (x, top, bottom) = (Padding, Padding, Padding);
            }
            places[i] = (pages.Count, new(x, top));
            x += size.X + Padding;
            bottom = Math.Max(bottom, top + size.Y + Padding);
        }
        pages.Add(new(width, bottom));
        return (places, [.. pages]);
    }
}
