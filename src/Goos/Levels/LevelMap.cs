using SkiaSharp;

namespace Pao.Goos;

/// <summary>Where the middle of one kind of goo can be while certain gates are shut.</summary>
public sealed class LevelMap
{
    /// <summary>Cells for each game unit.</summary>
    const int Fineness = 8;

    /// <summary>Cells of a nook between a gate and a wall that is no place to be: whoever leans there stands beside it.</summary>
    const int Nook = 24;

    const int Rows = (int)(LevelPlan.Height * Fineness);

    readonly int columns;
    readonly int[] regions;

    /// <param name="gates">Lines that are closed.</param>
    public LevelMap(LevelPlan plan, float clearance, IEnumerable<Vector2[]> gates)
    {
        const float scale = Fineness / LevelPlan.Unit;
        columns = (int)(plan.Screens * LevelPlan.Width * Fineness);
        regions = new int[columns * Rows];
        using var map = new SKBitmap(new SKImageInfo(columns, Rows, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(map))
        using (var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 2 * clearance * LevelPlan.Unit })
        {
            (pen.StrokeCap, pen.StrokeJoin) = (SKStrokeCap.Round, SKStrokeJoin.Round);
            canvas.Scale(scale);
            using var filled = new SKPaint();
            canvas.DrawPath(plan.Walls, filled);
            canvas.DrawPath(plan.Walls, pen);
            foreach (Vector2[] gate in gates)
                for (int i = 1; i < gate.Length; i++) canvas.DrawLine(LevelPlan.ToDrawing(gate[i - 1]), LevelPlan.ToDrawing(gate[i]), pen);
        }
        ReadOnlySpan<byte> solid = map.GetPixelSpan();
        for (int y = 0; y < Rows; y++)
            for (int x = 0; x < columns; x++)
                regions[y * columns + x] = solid[y * map.RowBytes + x] > 127 ? -1 : 0;
        int next = 0;
        for (int cell = 0; cell < regions.Length; cell++)
            if (regions[cell] == 0) Fill(cell, ++next);
        int[] sizes = new int[next + 1];
        foreach (int region in regions)
            if (region > 0) sizes[region]++;
        for (int cell = 0; cell < regions.Length; cell++)
            if (regions[cell] > 0 && sizes[regions[cell]] < Nook) regions[cell] = -1;
    }

    /// <summary>Places of the same region can be reached from each other. -1 is inside of something.</summary>
    public int RegionAt(Vector2 place) => regions[CellAt(place)];

    public bool Connects(Vector2 a, Vector2 b) => RegionAt(a) is > 0 and var region && region == RegionAt(b);

    /// <summary>The nearest place where the goo fits: one that is pressed against a wall stands inside of it here.</summary>
    public Vector2 Snap(Vector2 place)
    {
        for (float radius = 0; radius < 2; radius += 0.2f)
            for (float angle = 0; angle < MathF.Tau; angle += 0.4f)
                if (place + radius * new Vector2(MathF.Cos(angle), MathF.Sin(angle)) is var near && RegionAt(near) > 0) return near;
        return place;
    }

    /// <summary>The shortest way, as points a finger can follow; empty when there is none.</summary>
    /// <param name="others">What it had better not push away: it goes around them where there is room.</param>
    /// <param name="stones">They hardly give way, or puff it back: it would rather push others.</param>
    public List<Vector2> FindWay(Vector2 from, Vector2 to, IReadOnlyCollection<Vector2> others, IReadOnlyCollection<Vector2> stones)
    {
        const float berth = 2.6f, detour = 12, longDetour = 5 * detour;
        (int start, int goal) = (CellAt(Snap(from)), CellAt(to));
        var came = new Dictionary<int, int> { [start] = start };
        var open = new PriorityQueue<int, float>();
        var cost = new Dictionary<int, float> { [start] = 0 };
        open.Enqueue(start, 0);
        while (open.TryDequeue(out int cell, out _) && cell != goal)
            foreach ((int next, float step) in Neighbours(cell))
            {
                if (regions[next] != regions[goal]) continue;
                float sum = cost[cell] + step;
                sum += detour * others.Count(IsNear) + longDetour * stones.Count(IsNear);
                if (cost.TryGetValue(next, out float known) && known <= sum) continue;
                (cost[next], came[next]) = (sum, cell);
                open.Enqueue(next, sum + Vector2.Distance(PlaceOf(next), to) * Fineness);

                bool IsNear(Vector2 thing) => Vector2.DistanceSquared(PlaceOf(next), thing) < berth * berth;
            }
        var way = new List<Vector2>();
        if (!came.ContainsKey(goal)) return way;
        for (int cell = goal; cell != start; cell = came[cell]) way.Add(PlaceOf(cell));
        way.Reverse();
        way.Add(to);
        return way;
    }

    void Fill(int first, int region)
    {
        var open = new Stack<int>();
        open.Push(first);
        regions[first] = region;
        while (open.TryPop(out int cell))
            foreach ((int next, _) in Neighbours(cell))
                if (regions[next] == 0)
                {
                    regions[next] = region;
                    open.Push(next);
                }
    }

    IEnumerable<(int Cell, float Step)> Neighbours(int cell)
    {
        (int x, int y) = (cell % columns, cell / columns);
        for (int dy = -1; dy <= 1; dy++)
            for (int dx = -1; dx <= 1; dx++)
                if ((dx, dy) != (0, 0) && x + dx >= 0 && x + dx < columns && y + dy >= 0 && y + dy < Rows)
                    yield return (cell + dy * columns + dx, dx != 0 && dy != 0 ? 1.41f : 1);
    }

    int CellAt(Vector2 place)
    {
        int x = (int)((place.X + LevelPlan.Width / 2) * Fineness), y = (int)((LevelPlan.Height / 2 - place.Y) * Fineness);
        return Math.Clamp(y, 0, Rows - 1) * columns + Math.Clamp(x, 0, columns - 1);
    }

    Vector2 PlaceOf(int cell) =>
        new((cell % columns + 0.5f) / Fineness - LevelPlan.Width / 2, LevelPlan.Height / 2 - (cell / columns + 0.5f) / Fineness);
}
