namespace Pao.Engine;

/// <summary>All luck of the app, so that a seed repeats a run.</summary>
public static class Chance
{
    // Scenes are built beside play, and draw too.
    static readonly Lock gate = new();
    static Random random = new(Environment.TickCount);

    public static void Seed(int seed)
    {
        lock (gate) random = new Random(seed);
    }

    /// <summary>From 0 up to, but without, <paramref name="count"/>.</summary>
    public static int Next(int count) => Next(0, count);

    /// <summary>From the first up to, but without, the last.</summary>
    public static int Next(int from, int to)
    {
        lock (gate) return random.Next(from, to);
    }

    /// <summary>From 0 to 1.</summary>
    public static float Float()
    {
        lock (gate) return random.NextSingle();
    }

    public static float Float(float from, float to) => from + (to - from) * Float();

    /// <summary>Happens once in so many times.</summary>
    public static bool OneIn(int times) => Next(times) == 0;

    public static T Pick<T>(IReadOnlyList<T> things) => things[Next(things.Count)];

    public static void Shuffle<T>(Span<T> things)
    {
        lock (gate) random.Shuffle(things);
    }
}
