namespace Pao.Tools;

/// <summary>Children who don't think: they drag whoever isn't in the bath yet anywhere, mostly to where the others splash.</summary>
static class Poking
{
    const int Children = 150, MostMoves = 400;

    /// <summary>How many moves the children need, from the quickest to the slowest.</summary>
    public static int[] Moves(Riddle riddle)
    {
        var luck = new Random(1);
        return [.. Enumerable.Range(0, Children).Select(_ => Play(riddle, luck)).Order()];
    }

    static int Play(Riddle riddle, Random luck)
    {
        Situation now = riddle.Start;
        int moves = 0;
        for (; moves < MostMoves && !riddle.IsSolved(now); moves++) now = Poke(riddle, now, luck);
        return moves;
    }

    static Situation Poke(Riddle riddle, Situation now, Random luck)
    {
        string[] taps = [.. riddle.Taps];
        if (taps.Length > 0 && luck.Next(5) == 0) return riddle.Tapped(now, taps[luck.Next(taps.Length)]);

        int[] outside = [.. Enumerable.Range(0, GooKind.All.Length).Where(goo => now.PlaceOf(goo) != LevelBuilder.Bath)];
        int goo = outside.Length == 0 || luck.Next(10) == 0 ? luck.Next(GooKind.All.Length) : outside[luck.Next(outside.Length)];
        string[] ways = [.. riddle.WaysFor(now, goo)];
        if (ways.Length == 0) return now;
        return riddle.Go(now, goo, ways.Contains(LevelBuilder.Bath) && luck.Next(3) > 0 ? LevelBuilder.Bath : ways[luck.Next(ways.Length)]);
    }
}
