namespace Pao.Shell.Games;

/// <summary>
/// How a child of three or four makes a move that it knows. It lets things go beside their place, pulls at what wants a tap, taps three
/// times, touches exactly what the guiding hand touches, and has a twin who reaches for the same thing. Whatever that breaks is a
/// <see cref="Fault"/>.
/// </summary>
sealed class ClumsyHands(PlayingChild child, ScriptedFinger twin, Random random)
{
    /// <summary>How far it misses a thing's place.</summary>
    const float Least = 40, Most = 160;

    /// <summary>Hardly a way at all: no child could tell where the hand leads.</summary>
    const float Shortest = 30;

    /// <summary>Moves by which nothing has changed, until the game counts as stuck.</summary>
    const int Patience = 15;

    const float Tap = 0.1f, Hurry = 0.08f, TwinIsLate = 0.2f, FingerStep = 22;

    /// <summary>A finished game offers its buttons within so many seconds.</summary>
    const float TimeToOffer = 5;

    readonly Queue<string> moves = [];
    readonly int errorsBefore = Log.ErrorCount;
    (GameObject What, GameObject? To, int Progress) last;
    string? fault;
    int count, sameMoves;
    bool hasBegunAnew;

    /// <summary>What went wrong, with the move that brought it about.</summary>
    public string? Fault => fault ??= Log.ErrorCount > errorsBefore ? "an error was logged" : null;

    public string LastMoves => $", {count} moves, at last: {string.Join("; ", moves)}";

    /// <summary>True when that was the move. After a mere slip the right one comes next, and must work.</summary>
    public bool Slip(GameKit kit)
    {
        if (kit.hand.Next is not { } hint || !IsInView(kit, hint.What)) return false;
        CheckThatItGoesOn(kit, hint);
        int before = kit.acorns.Ripe;
        switch (random.Next(6))
        {
            case 0 or 1:
                return Copy(kit);
            case 2:
                Note($"tapped {hint.What} three times");
                for (int taps = 0; taps < 3 && kit != null && IsInView(kit, hint.What); taps++) TapAt(kit.ScreenPlaceOf(hint.What));
                break;
            case 3:
                Note($"tapped {hint.What} with its twin");
                TouchWithTwin(kit.ScreenPlaceOf(hint.What));
                break;
            case 4:
                Miss(kit, hint);
                return hint.IsTap;
            default:
                return false;
        }
        if (kit != null && kit.acorns.Ripe > before + 1) Fail($"{hint.What} counted {kit.acorns.Ripe - before} times");
        return hint.IsTap;
    }

    /// <summary>It doesn't wait until the buttons have come to rest, and plays on for some moves.</summary>
    public bool WantsMore(GameKit kit)
    {
        if (kit.acorns.Count > 0 && kit.acorns.Ripe < kit.acorns.Count)
            Fail($"it was won with {kit.acorns.Ripe} of {kit.acorns.Count} acorns");
        if (hasBegunAnew || Fault is not null) return false;
        hasBegunAnew = true;
        Note("couldn't wait for the buttons");
        Vector2 place = child.Finger.Position;
        for (double end = Time.UnscaledNow + TimeToOffer; Time.UnscaledNow < end && kit != null && kit.IsOver;)
            TapAt(kit.Offered is { } button && IsInView(kit, button) ? kit.ScreenPlaceOf(button) : place);
        child.Wait(1);
        child.Play(moves: 4);
        return Fault is not null;
    }

    /// <summary>Exactly where the hand touches, as often and as long, and the way that it goes.</summary>
    bool Copy(GameKit kit)
    {
        if (kit.hand.Shown is not { } hint || !IsInView(kit, hint.What)) return false;
        bool isExample = kit.hand.Next is { IsAnswer: true };
        Note($"copied the hand: {hint}");
        if (hint.IsTap)
        {
            for (int taps = GuidingHand.Taps; taps > 0 && kit != null && kit.hand.Shown is { IsTap: true } now; taps--)
            {
                TapAt(kit.ScreenPlaceOf(now.What));
                child.Wait(GuidingHand.BetweenTaps - Hurry);
            }
            return !isExample;
        }
        Vector2[] way = [.. hint.Along.Select(kit.ScreenPlaceOf)];
        Vector2 start = kit.ScreenPlaceOf(hint.What), end = hint.To is { } goal ? kit.ScreenPlaceOf(goal) : way.LastOrDefault(start);
        if ((hint.To is not null || way.Length > 0) && way.Append(end).Max(place => Vector2.Distance(place, start)) < Shortest)
            Fail($"the hand's way has no length: {hint}");
        child.Finger.Press(start);
        child.Wait(GuidingHand.Pause);
        foreach (Vector2 place in way) child.GoTo(() => place, FingerStep);
        if (hint.To is { } target) child.GoTo(() => kit == null || target == null ? null : kit.ScreenPlaceOf(target), FingerStep);
        child.Wait(hint.Rest);
        child.Finger.Release();
        return !isExample;
    }

    void Miss(GameKit kit, Hint hint)
    {
        Vector2 start = kit.ScreenPlaceOf(hint.What), goal = hint.To is { } to ? kit.ScreenPlaceOf(to) : start;
        Vector2 end = random.Next(4) switch
        {
            0 when hint.To is not null => Vector2.Lerp(start, goal, 0.3f + 0.5f * random.NextSingle()),
            1 when hint.To is not null => random.Next(2) == 0 ? goal with { Y = 4 } : goal with { X = goal.X > Screen.Width / 2 ? Screen.Width - 4 : 4 },
            _ => Beside(goal),
        };
        Note(FormattableString.Invariant($"dragged {hint.What} to {end.X:0} {Screen.Height - end.Y:0} instead of {hint.To}"));
        child.Finger.Press(start);
        child.GoTo(() => end, FingerStep);
        child.Finger.Release();
    }

    /// <summary>Rather over something else, if anything lies there.</summary>
    Vector2 Beside(Vector2 goal)
    {
        Vector2 place = goal;
        GameObject? there = Picking.At(goal);
        for (int tries = 0; tries < 5 && (place == goal || Picking.At(place) is null || Picking.At(place) == there); tries++)
        {
            (float sin, float cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            place = Vector2.Clamp(goal + new Vector2(cos, sin) * (Least + (Most - Least) * random.NextSingle()), Vector2.One, Screen.Size);
        }
        return place;
    }

    void TapAt(Vector2 place)
    {
        child.Finger.Press(place);
        child.Wait(Tap);
        child.Finger.Release();
        child.Wait(Hurry);
    }

    void TouchWithTwin(Vector2 place)
    {
        child.Finger.Press(place);
        child.Wait(TwinIsLate);
        twin.Press(place + new Vector2(25, -15));
        child.Wait(Tap);
        child.Finger.Release();
        child.Wait(Tap);
        twin.Release();
    }

    /// <summary>What is steered all the time, or has no end, may ask for the same for ever.</summary>
    void CheckThatItGoesOn(GameKit kit, Hint hint)
    {
        var now = (hint.What, hint.To, kit.Successes + kit.acorns.Ripe);
        sameMoves = now == last && !kit.isToy && kit.ownPlayer is null ? sameMoves + 1 : 0;
        last = now;
        if (sameMoves > Patience) Fail($"{Patience} times the same move, and nothing came of it: {hint}");
    }

    static bool IsInView(GameKit kit, GameObject thing) =>
        thing != null && thing.IsActiveInHierarchy && Screen.Bounds.Contains(kit.ScreenPlaceOf(thing));

    public void Note(string move)
    {
        count++;
        moves.Enqueue(move);
        if (moves.Count > 6) moves.Dequeue();
    }

    void Fail(string what) => fault ??= what;
}
