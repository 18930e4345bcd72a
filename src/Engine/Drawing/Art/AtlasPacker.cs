namespace Pao.Engine;

/// <summary>
/// Places many small pictures on few pages: what is painted one after the other lies together and can be drawn in one go.
/// </summary>
static class AtlasPacker
{
    public const int MaxSize = 4096, Padding = 2;

    /// <summary>Making a larger one on the card would stop a frame.</summary>
    const int Width = 2048, Height = 1024;

    /// <returns>The page and the place of each picture, and the size of each page.</returns>
    public static ((int Page, Point Place)[] Places, Point[] Pages) Pack(IReadOnlyList<Point> sizes)
    {
        var places = new (int, Point)[sizes.Count];
        var pages = new List<Point>();
        List<int> left = [.. Enumerable.Range(0, sizes.Count)];
        while (left.Count > 0)
        {
            int[] next = [.. TakePageful(left, sizes).OrderByDescending(i => sizes[i].Y)];
            int width = Math.Max(next.Max(i => sizes[i].X) + 2 * Padding, WidthFor(next.Sum(i => Area(sizes[i]))));
            int height = Math.Max(sizes[next[0]].Y + 2 * Padding, Height);
            int x = Padding, top = Padding, bottom = Padding;
            foreach (int i in next)
            {
                if (x + sizes[i].X + Padding > width) (x, top) = (Padding, bottom);
                if (top + sizes[i].Y + Padding > height) continue;
                places[i] = (pages.Count, new(x, top));
                x += sizes[i].X + Padding;
                bottom = Math.Max(bottom, top + sizes[i].Y + Padding);
                left.Remove(i);
            }
            // Full ones are all alike: they can take each other's place on the card.
            pages.Add(new(width, bottom is > Height * 3 / 4 and < Height ? Height : bottom));
        }
        return (places, [.. pages]);
    }

    static IEnumerable<int> TakePageful(List<int> left, IReadOnlyList<Point> sizes)
    {
        long area = 0;
        return left.TakeWhile((i, position) => (area += Area(sizes[i])) <= Width * Height || position == 0);
    }

    /// <summary>Few pictures need no full page.</summary>
    static int WidthFor(long area) => area > Width * Height / 2 ? Width : (int)Math.Sqrt(area * 1.2);

    static long Area(Point size) => (long)(size.X + Padding) * (size.Y + Padding);
}
