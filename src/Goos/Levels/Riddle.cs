namespace Pao.Goos;

/// <summary>
/// A level as a thinking child sees it: spots to lie on, gates in the way, and what follows when somebody comes to a spot. The things of a
/// level write it while they are built; a level adds what they can't know.
/// <code>
/// riddle.Open("door", now => now.IsPressed("button-1"));
/// riddle.When("crack", GooKind.Sturdy, (now, goo) => now.Do("broken"));
/// riddle.When("run-up", GooKind.Bouncy, (now, goo) => now.Move(goo, "landing"));
/// </code>
/// </summary>
public sealed class Riddle(LevelPlan plan)
{
    readonly List<string> spots = [.. GooKind.All.Select(kind => kind.Name).Where(plan.Has)];
    readonly Dictionary<string, int> deeds = [];
    readonly List<Gate> gates = [];
    readonly List<(string Spot, string? By, Func<Situation, int, Situation> Then)> events = [];
    readonly Dictionary<string, Func<Situation, Situation>> taps = [];
    readonly Dictionary<string, Func<bool>> signs = [];
    readonly Dictionary<string, (Vector2 To, bool IsBrisk)> strokes = [];
    readonly Dictionary<(int Goo, int Shut), LevelMap> maps = [];
    readonly List<Func<IEnumerable<Vector2[]>>> walls = [];
    Vector2[] loose = [];

    /// <summary>Stands for a goo in moves that are taps.</summary>
    public const int Finger = -1;

    /// <summary>Of an int: each deed and each gate has one.</summary>
    const int Bits = 32;

    public IReadOnlyList<string> Spots => spots;

    /// <summary>The marks of all that answers taps.</summary>
    public IEnumerable<string> Taps => taps.Keys;

    public IEnumerable<string> Gates => gates.Select(gate => gate.Line);

    /// <summary>
    /// Those that needn't serve the answer: only the crystal lies behind them, or they care who comes and when, not whether.
    /// </summary>
    public HashSet<string> Extras { get; } = [];

    /// <summary>Thought of as always open, to see whether anybody needs it.</summary>
    internal string? IgnoredGate { get; set; }

    public Func<Situation, bool> IsSolved { get; set; } = now => now.IsPressed(LevelBuilder.Bath, GooKind.All.Length);

    /// <summary>Somewhere a goo can want to go: a circle of the plan.</summary>
    public void AddSpot(string mark)
    {
        if (spots.Contains(mark)) return;
        if (spots.Count == Situation.MostSpots) throw new InvalidOperationException($"a riddle has no room for another spot, '{mark}'");
        spots.Add(mark);
    }

    /// <summary>Nobody can want to go there: it cannot be seen.</summary>
    public void HideSpot(string mark) => spots.Remove(mark);

    /// <summary>A line of the plan that nobody can pass, unless one of its rules says that it is open.</summary>
    /// <param name="staysOpen">Once it was open.</param>
    /// <param name="letsThrough">The goo that it doesn't hold back.</param>
    public void AddGate(string line, bool staysOpen = false, string? letsThrough = null)
    {
        if (Gates.Contains(line)) return;
        if (gates.Count == Bits) throw new InvalidOperationException($"a riddle has no room for another gate, '{line}'");
        gates.Add(new(line, staysOpen, letsThrough, []));
    }

    /// <summary>Walls that the drawing doesn't know, since they are put up when the level starts.</summary>
    public void AddWalls(Func<IEnumerable<Vector2[]>> standing) => walls.Add(standing);

    public void Open(string gate, Func<Situation, bool> when)
    {
        AddGate(gate);
        gates.Find(g => g.Line == gate)!.Rules.Add(when);
    }

    /// <param name="by">Only this goo; null is any.</param>
    public void When(string spot, string? by, Func<Situation, int, Situation> then)
    {
        AddSpot(spot);
        events.Add((spot, by, then));
    }

    /// <summary>A gate that gives way for good once somebody has come up to it, from either side.</summary>
    /// <param name="deed">What that is called.</param>
    /// <param name="by">Only this goo; null is any.</param>
    public void OpenFromSides(string gate, string deed, string? by, Func<Situation, int, bool>? when = null)
    {
        Open(gate, now => now.IsDone(deed));
        foreach (string side in plan.AddSides(gate))
            When(side, by, (now, goo) => when is null || when(now, goo) ? now.Do(deed) : now);
    }

    /// <summary>What follows when a finger taps the thing on this mark.</summary>
    public void Tap(string mark, Func<Situation, Situation> then) => taps[mark] = then;

    /// <summary>What a hand must do once the goo lies on the spot: drag it on to there, slowly or with a jerk.</summary>
    public void Stroke(string spot, Vector2 to, bool isBrisk = false) => strokes[spot] = (to, isBrisk);

    public (Vector2 To, bool IsBrisk)? StrokeAt(string spot) => strokes.TryGetValue(spot, out var stroke) ? stroke : null;

    /// <summary>How one sees in the running level that something has been done.</summary>
    public void Sign(string deed, Func<bool> isDone) => signs[deed] = isDone;

    /// <summary>Each goo where it was drawn, or else in the bath.</summary>
    public Situation Start
    {
        get
        {
            var start = new Situation(this, 0, 0);
            foreach ((int goo, GooKind kind) in GooKind.All.Index())
                start = start.Move(goo, plan.Has(kind.Name) ? SpotAt(plan.Spot(kind.Name)) ?? kind.Name : LevelBuilder.Bath);
            return start;
        }
    }

    /// <summary>What a running level looks like: each goo is on the spot it touches, or somewhere between.</summary>
    public Situation See(Vector2[] places)
    {
        loose = places;
        var now = new Situation(this, 0, 0);
        for (int goo = 0; goo < places.Length; goo++)
        {
            now = SpotAt(places[goo]) is { } there ? now.Move(goo, there) : now.Lift(goo);
        }
        foreach ((string deed, Func<bool> isDone) in signs)
            if (isDone()) now = now.Do(deed);
        return now;
    }

    public bool IsOpen(string gate, Situation now) => gate == IgnoredGate || gates.Exists(g => g.Line == gate && g.IsOpen(now));

    public Situation Tapped(Situation now, string mark) => taps[mark](now);

    /// <summary>What follows when a goo has come to a spot.</summary>
    public Situation Go(Situation now, int goo, string spot)
    {
        now = now.Move(goo, spot);
        foreach ((string at, string? by, Func<Situation, int, Situation> then) in events)
            if (at == spot && (by is null || by == GooKind.All[goo].Name)) now = then(now, goo);
        foreach (Gate gate in gates)
            if (gate.StaysOpen && gate.IsOpen(now)) now = now.Do(gate.Opened);
        return now;
    }

    /// <summary>The spots that a goo can get to from where it is.</summary>
    public IEnumerable<string> WaysFor(Situation now, int goo)
    {
        string place = now.PlaceOf(goo);
        LevelMap map = MapFor(now, goo);
        Vector2 start = place == "" ? map.Snap(loose[goo]) : plan.Spot(place);
        foreach (string spot in spots)
            if (spot != place && !GooKind.IsName(spot) && map.Connects(start, plan.Spot(spot))) yield return spot;
    }

    /// <summary>What a goo lies on there. Whoever is in the bath has arrived, whatever else is near.</summary>
    string? SpotAt(Vector2 place)
    {
        string[] near = [.. spots.Where(spot => !GooKind.IsName(spot) && Vector2.Distance(plan.Spot(spot), place) < plan.Reach(spot))];
        return near.Contains(LevelBuilder.Bath) ? LevelBuilder.Bath
            : near.MinBy(spot => Vector2.Distance(plan.Spot(spot), place) / plan.Reach(spot));
    }

    /// <summary>The map on which a goo moves in a situation.</summary>
    public LevelMap MapFor(Situation now, int goo)
    {
        Situation under = now.Lift(goo);
        int shut = 0;
        for (int i = 0; i < gates.Count; i++)
            if (gates[i].LetsThrough != GooKind.All[goo].Name && !IsOpen(gates[i].Line, under)) shut |= 1 << i;
        if (maps.TryGetValue((goo, shut), out LevelMap? map)) return map;
        IEnumerable<Vector2[]> lines = gates.Where((_, i) => (shut >> i & 1) != 0).Select(gate => plan.Line(gate.Line));
        return maps[(goo, shut)] = new LevelMap(plan, GooKind.All[goo].EasyGap / 2, lines.Concat(LateWalls));
    }

    /// <summary>Gaps that a goo might or might not get through: the spots on their two sides.</summary>
    public IEnumerable<string> Doubts()
    {
        Vector2[][] lines = [.. gates.Select(gate => plan.Line(gate.Line)), .. LateWalls];
        foreach (GooKind kind in GooKind.All)
        {
            LevelMap loose = new(plan, kind.ClosedGap / 2, lines), strict = new(plan, kind.EasyGap / 2, lines);
            for (int a = 0; a < spots.Count; a++)
                for (int b = 0; b < a; b++)
                {
                    (Vector2 from, Vector2 to) = (plan.Spot(spots[a]), plan.Spot(spots[b]));
                    if (loose.Connects(from, to) && !strict.Connects(from, to))
                        yield return $"{kind.Name} may squeeze through between {spots[b]} and {spots[a]}";
                }
        }
    }

    IEnumerable<Vector2[]> LateWalls => walls.SelectMany(standing => standing());

    /// <summary>The deed of having opened a gate that stays open.</summary>
    internal static string OpenedFor(string gate) => $"{gate} opened";

    internal int IndexOf(string spot) =>
        spots.IndexOf(spot) is >= 0 and var at ? at : throw new ArgumentException($"the riddle has no spot '{spot}'");

    internal int BitOf(string deed)
    {
        if (deeds.TryGetValue(deed, out int bit)) return bit;
        if (deeds.Count == Bits) throw new InvalidOperationException($"a riddle has no room for another deed, '{deed}'");
        return deeds[deed] = 1 << deeds.Count;
    }

    sealed record Gate(string Line, bool StaysOpen, string? LetsThrough, List<Func<Situation, bool>> Rules)
    {
        public readonly string Opened = OpenedFor(Line);

        public bool IsOpen(Situation now) => StaysOpen && now.IsDone(Opened) || Rules.Exists(rule => rule(now));
    }
}
