namespace Pao.Tests;

/// <summary>Finds the areas of one colour in a picture.</summary>
static class ColourAreas
{
    /// <summary>How far colours are apart that lie side by side where paint fades.</summary>
    const float Faded = 4;

    /// <summary>A pixel of each area, how many it has, and the pairs of pixels on both sides of its edge.</summary>
    public static IEnumerable<(int Inside, int Size, List<(int Inside, int Outside)> Edge)> Find(uint[] pixels, int width)
    {
        var areaOf = new int[pixels.Length];
        var waiting = new Stack<int>();
        for (int start = 0, area = 1; start < pixels.Length; start++, area++)
        {
            if (areaOf[start] != 0) continue;
            var edge = new List<(int Inside, int Outside)>();
            int size = 0;
            Take(start);
            while (waiting.TryPop(out int pixel))
            {
                size++;
                int x = pixel % width;
                if (x > 0) Look(pixel, pixel - 1);
                if (x < width - 1) Look(pixel, pixel + 1);
                if (pixel >= width) Look(pixel, pixel - width);
                if (pixel < pixels.Length - width) Look(pixel, pixel + width);
            }
            yield return (start, size, edge);

            void Take(int pixel)
            {
                areaOf[pixel] = area;
                waiting.Push(pixel);
            }

            void Look(int from, int to)
            {
                if (areaOf[to] == area) return;
                if (Distance(pixels[from], pixels[to]) > Faded) edge.Add((from, to));
                else if (areaOf[to] == 0) Take(to);
            }
        }
    }

    public static float Distance(uint a, uint b)
    {
        if (a == b) return 0;
        return Vector3.Distance(Rgb(a), Rgb(b));

        static Vector3 Rgb(uint pixel) => new(pixel & 255, pixel >> 8 & 255, pixel >> 16 & 255);
    }
}
