namespace Pao.Games.DrawingTool;

/// <summary>What each tool leaves on paper in a single touch. White takes on any colour, grey is a darker streak of it.</summary>
static class BrushPrints
{
    /// <summary>Presses lightly, so that the paper's tooth shows.</summary>
    public static Texture Pencil(int size) => Make(size, at => (0.66f * Soft(at.Length(), 0.35f, 0.62f), 1));

    /// <summary>Thick paint with the marks of its hairs.</summary>
    public static Texture Paintbrush(int size) => Make(size, at =>
    {
        float hair = MathF.Sin(at.Y * 31 + 2) * 0.5f + MathF.Sin(at.Y * 17) * 0.3f + MathF.Sin(at.Y * 67) * 0.2f;
        float dryness = 0.35f * Math.Max(0, hair) * Soft(1 - MathF.Abs(at.Y), 0.1f, 0.4f);
        return (Soft(at.Length(), 0.8f, 0.99f) - dryness, 0.96f + 0.05f * hair);
    });

    public static Texture Eraser(int size) => Make(size, at => (Soft(at.Length(), 0.7f, 0.98f), 1));

    /// <summary>Two by two clouds of drops, each the given size.</summary>
    public static Texture Spray(int size)
    {
        var random = new Random(size);
        (Vector2 At, float Size)[] drops = [.. Enumerable.Range(0, 4 * (90 + size)).Select(i =>
        {
            (float sin, float cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            float fromMiddle = 0.46f * MathF.Pow(random.NextSingle(), 0.8f);
            return (new Vector2(i % 2, i / 2 % 2) - new Vector2(0.5f) + new Vector2(cos, sin) * fromMiddle,
                0.008f + 0.7f * random.NextSingle() / size);
        })];
        var cloud = new float[size * 2 * size * 2];
        foreach ((Vector2 at, float radius) in drops)
        {
            Vector2 middle = (at + Vector2.One) * size;
            float reach = radius * size + 1;
            for (int y = (int)(middle.Y - reach); y <= middle.Y + reach; y++)
                for (int x = (int)(middle.X - reach); x <= middle.X + reach; x++)
                    cloud[y * size * 2 + x] += Soft(Vector2.Distance(middle, new(x + 0.5f, y + 0.5f)), radius * size - 0.7f,
                        radius * size + 0.7f);
        }
        return Make(size * 2, at => (cloud[(int)((at.Y + 1) * size) * size * 2 + (int)((at.X + 1) * size)], 1));
    }

    /// <param name="look">Opacity and lightness at a place from -1 to 1.</param>
    static Texture Make(int size, Func<Vector2, (float Alpha, float Tone)> look)
    {
        var pixels = new byte[size * size * 4];
        for (int i = 0; i < size * size; i++)
        {
            (float alpha, float tone) = look(new Vector2(i % size + 0.5f, i / size + 0.5f) / size * 2 - Vector2.One);
            alpha = Math.Clamp(alpha, 0, 1);
            pixels.AsSpan(i * 4, 3).Fill((byte)(alpha * Math.Min(tone, 1) * 255));
            pixels[i * 4 + 3] = (byte)(alpha * 255);
        }
        var print = new Texture(size, size);
        print.SetPixels(pixels);
        return print;
    }

    /// <summary>1 up to the first distance, then falling to 0 at the second.</summary>
    static float Soft(float distance, float from, float to)
    {
        float t = Math.Clamp((to - distance) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
