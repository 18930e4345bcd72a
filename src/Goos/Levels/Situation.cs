namespace Pao.Goos;

/// <summary>Where every goo is, by spot, and what has been done.</summary>
public readonly record struct Situation(Riddle Riddle, int Places, int Deeds)
{
    const int Bits = 5, Mask = 31;

    /// <summary>The last number stands for "on no spot".</summary>
    public const int MostSpots = Mask;

    /// <summary>Empty while it is on no spot.</summary>
    public string PlaceOf(int goo) => (Places >> Bits * goo & Mask) is var spot && spot < Riddle.Spots.Count ? Riddle.Spots[spot] : "";

    /// <summary>Whether so many goos lie there.</summary>
    public bool IsPressed(string spot, int goos = 1)
    {
        int count = 0;
        for (int goo = 0; goo < GooKind.All.Length; goo++)
            if (PlaceOf(goo) == spot) count++;
        return count >= goos;
    }

    /// <summary>Whether this one lies there: <c>now.Has("nook", GooKind.Gooey)</c></summary>
    /// <param name="goo">Null is anybody.</param>
    public bool Has(string spot, string? goo) => goo is null ? IsPressed(spot) : PlaceOf(GooKind.IndexOf(goo)) == spot;

    public bool IsDone(string deed) => (Deeds & Riddle.BitOf(deed)) != 0;

    public bool IsOpen(string gate) => Riddle.IsOpen(gate, this);

    public Situation Do(string deed) => this with { Deeds = Deeds | Riddle.BitOf(deed) };

    public Situation Undo(string deed) => this with { Deeds = Deeds & ~Riddle.BitOf(deed) };

    public Situation Move(int goo, string spot) => Put(goo, Riddle.IndexOf(spot));

    public Situation MoveAll(string spot)
    {
        Situation now = this;
        for (int goo = 0; goo < GooKind.All.Length; goo++) now = now.Move(goo, spot);
        return now;
    }

    /// <summary>Whoever lie on these two spots change places, if both are taken.</summary>
    public Situation Swap(string first, string second)
    {
        (int a, int b) = (WhoIsOn(first), WhoIsOn(second));
        return a < 0 || b < 0 ? this : Move(a, second).Move(b, first);
    }

    /// <summary>While it is under way.</summary>
    public Situation Lift(int goo) => Put(goo, Mask);

    int WhoIsOn(string spot)
    {
        for (int goo = 0; goo < GooKind.All.Length; goo++)
            if (PlaceOf(goo) == spot) return goo;
        return -1;
    }

    Situation Put(int goo, int spot) => this with { Places = Places & ~(Mask << Bits * goo) | spot << Bits * goo };
}
