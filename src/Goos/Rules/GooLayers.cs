namespace Pao.Goos;

/// <summary>Which of the 32 layers of the game's collision table mean what.</summary>
public static class GooLayers
{
    /// <summary>Solid for middles and nodes of all kinds.</summary>
    public const int Wall = 1;

    /// <summary>Met by nothing that moves: only for feeling a goo's rest form.</summary>
    public const int Characters = 31;

    /// <summary>Stones and other things that goos push.</summary>
    public const int Boulder = 21;

    /// <summary>Solid for goos, and yet slides through walls.</summary>
    public const int InTheWalls = 26;

    /// <summary>The middles of goos, one bit each.</summary>
    public static uint Goos { get; } = GooKind.All.Aggregate(0u, (mask, kind) => mask | 1u << kind.Center);

    /// <summary>Those and the walls.</summary>
    public static uint Solid { get; } = Goos | 1u << Wall;

    /// <summary>For areas that notice whatever comes into them.</summary>
    public const int Touchable = 3;

    /// <summary>What a finger looks for.</summary>
    public const int Handle = 4;

    static readonly string[] rows =
    [
        "0-3 5-7 9 15-25 28-30", "0-3 5-9 16-25 27-30", "0-3 5-9 16-25 27-30", "0-31", "3 6 7", "0-3 5-9 16-25 27-30", "0-31", "0-31",
        "1-3 5-9 14 16-18 20-25 27-30", "0-3 5-8", "3 6 7 17-20 22", "3 6 7 17-20 22", "3 6 7 17-20 22", "3 6 7 17-20 22",
        "3 6-8 17-20", "0 3 6 7",
        "0-3 5-8 16-30", "0-3 5-8 10-14 16-22 24 26-29", "0-3 5-8 10-14 16-22 24 26 28-30", "0-3 5-7 10-14 16-22 24 26 27 29 30",
        "0-3 5-8 10-14 16-22 24 26-28 30", "0-3 5-8 16-25 27-30", "0-3 5-8 10-13 16-21 24 25 27 28 30", "0-3 5-8 16 21 24 25 27-30",
        "0-3 5-8 16-25 27-30", "0-3 5-8 16 21-25 27-30", "3 6 7 16-20 27-30", "1-3 5-8 16 17 19-30", "0-3 5-8 16-18 20-30",
        "0-3 5-8 16-19 21 23-28 30", "0-3 5-8 16 18-30", "3 6 7",
    ];

    public static uint[] Masks { get; } = [.. rows.Select(row => row.Split(' ').Select(Span).Aggregate((a, b) => a | b))];

    static uint Span(string range)
    {
        int[] ends = [.. range.Split('-').Select(int.Parse)];
        uint mask = 0;
        for (int layer = ends[0]; layer <= ends[^1]; layer++) mask |= 1u << layer;
        return mask;
    }
}
