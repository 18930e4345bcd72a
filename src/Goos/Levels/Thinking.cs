namespace Pao.Goos;

/// <summary>Goes through all that can happen in a level: whether it can be won, in how many moves, and whether one can get stuck.</summary>
/// <param name="Moves">The fewest; null when it cannot be won.</param>
/// <param name="Stuck">Situations that a child can get into and never out of.</param>
public sealed record Thinking(List<(int Goo, string Spot)>? Moves, int Situations, int Stuck)
{
    /// <param name="begin">Null is the level's start.</param>
    /// <param name="first">The goo that goes first where the order doesn't matter.</param>
    public static Thinking Through(Riddle riddle, Situation? begin = null, int first = 0)
    {
        Situation start = begin ?? riddle.Start;
        int[] goos = [.. Enumerable.Range(first, GooKind.All.Length).Select(goo => goo % GooKind.All.Length)];
        var found = new Dictionary<Situation, (Situation From, int Goo, string Spot)> { [start] = default };
        var order = new List<Situation> { start };
        var back = new Dictionary<Situation, List<Situation>>();
        Situation? solved = null;
        for (int i = 0; i < order.Count; i++)
        {
            Situation now = order[i];
            if (riddle.IsSolved(now))
            {
                solved ??= now;
                continue;
            }
            foreach (int goo in goos)
                foreach (string spot in riddle.WaysFor(now, goo)) Follow(now, riddle.Go(now, goo, spot), goo, spot);
            foreach (string mark in riddle.Taps) Follow(now, riddle.Tapped(now, mark), Riddle.Finger, mark);
        }
        if (solved is null) return new(null, order.Count, order.Count);

        var moves = new List<(int, string)>();
        for (Situation now = solved.Value; now != start; now = found[now].From) moves.Add((found[now].Goo, found[now].Spot));
        moves.Reverse();
        return new(moves, order.Count, order.Count - CountHopeful(order.Where(riddle.IsSolved), back));

        void Follow(Situation now, Situation next, int goo, string spot)
        {
            if (next == now) return;
            if (!back.TryGetValue(next, out List<Situation>? from)) back[next] = from = [];
            from.Add(now);
            if (found.TryAdd(next, (now, goo, spot))) order.Add(next);
        }
    }

    /// <summary>How many moves it takes when a gate is always open. If there are as many, the gate is pointless.</summary>
    public static int? MovesWithout(Riddle riddle, string gate)
    {
        riddle.IgnoredGate = gate;
        int? moves = Through(riddle).Moves?.Count;
        riddle.IgnoredGate = null;
        return moves;
    }

    /// <summary>Those from which the bath can still be reached.</summary>
    static int CountHopeful(IEnumerable<Situation> solved, Dictionary<Situation, List<Situation>> back)
    {
        var hopeful = new HashSet<Situation>(solved);
        var open = new Stack<Situation>(hopeful);
        while (open.TryPop(out Situation now))
            if (back.TryGetValue(now, out List<Situation>? from))
                foreach (Situation before in from)
                    if (hopeful.Add(before)) open.Push(before);
        return hopeful.Count;
    }
}
