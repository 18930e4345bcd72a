namespace Pao.Engine;

/// <summary>A seamless square of smooth noise around 0: a sum of layers, each with a cell size and a strength.</summary>
/// <remarks>Made when the first thing is painted, while all threads wait for it: it must not wait for any of them.</remarks>
static class Noise
{
    public const int Size = 512;

    public static float[] Tile(int seed, params (int Cell, float Strength)[] layers)
    {
        var random = new Random(seed);
        var tile = new float[Size * Size];
        foreach ((int cell, float strength) in layers)
        {
            int count = Size / cell;
            float[] knots = [.. Enumerable.Range(0, count * count).Select(_ => (random.NextSingle() * 2 - 1) * strength)];
            for (int row = 0; row < Size; row++)
            {
                float y = row * count / (float)Size;
                int top = (int)y;
                int upper = top * count, lower = (top + 1) % count * count;
                float fromTop = Smooth(y - top);
                for (int column = 0; column < Size; column++)
                {
                    float x = column * count / (float)Size;
                    int left = (int)x, right = (left + 1) % count;
                    float fromLeft = Smooth(x - left);
                    tile[row * Size + column] += float.Lerp(
                        float.Lerp(knots[upper + left], knots[upper + right], fromLeft),
                        float.Lerp(knots[lower + left], knots[lower + right], fromLeft), fromTop);
                }
            }
        }
        return tile;
    }

    static float Smooth(float t) => t * t * (3 - 2 * t);
}
