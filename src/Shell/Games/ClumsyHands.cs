using Mox.Kaprio.App;

namespace Pao.Shell.Games;

/// <summary>
/// How a child of three or four makes a move that it knows. It lets things go beside their place, pulls at what wants a tap, taps three
/// times, touches exactly what the guiding hand touches, and has a twin who reaches for the same thing.
/// </summary>
sealed class ClumsyHands(PlayingChild child, Random random)
{
    const float Tap = 0.1f, Hurry = 0.08f, TwinIsLate = 0.2f, FingerStep = 22;

    /// <summary>What was let go falls, rolls or flies home meanwhile.</summary>
    const float TimeToSettle = 1;

    /// <summary>Seconds that it forgets to let go.</summary>
    const float TooLong = 1.5f;

    /// <summary>A finished game offers its buttons within so many seconds.</summary>
    const float TimeToOffer = 5;

    /// <summary>Up to so many seconds before a calm move, or it would always meet what swings at the same point.</summary>
    const float Pause = 4;

    readonly Referee referee = new(child);
    readonly Queue<string> moves = [];
    int count;

    /// <summary>What went wrong. The last move brought it about.</summary>
    public string? Fault => referee.Fault;

    public string LastMoves => $", {count} moves, at last: {string.Join("; ", moves)}";

    /// <summary>It may have begun anew before anybody could look.</summary>
    public double WonAt { get; private set; }

    /// <summary>True when that was the move. After a mere slip the right one comes next, and must work.</summary>
    public bool Slip(GameKit kit)
    {
        if (kit.hand.Next is not { } hint) return false;
        referee.Look(kit, hint);
        if (kit == null || !Referee.IsInView(kit, hint.What)) return false;
        if (referee.IsInDoubt)
        {
            Note($"made the right move calmly: {hint}");
            child.Wait(Pause * random.NextSingle());
            if (!referee.Changes(kit)) Follow(kit, hint, () => kit.hand.Next);
            return true;
        }
        if (kit.ownPlayer is not null && !kit.IsOver && random.Next(4) > 0) return false;
        int before = kit.acorns.Added;
        switch (random.Next(7))
        {
            case 0 or 1:
                return Copy(kit);
            case 2:
                Note($"tapped {hint.What} three times");
                for (int taps = 0; taps < 3 && kit != null && Referee.IsInView(kit, hint.What); taps++) TapAt(kit.ScreenPlaceOf(hint.What));
                break;
            case 3:
                Note($"tapped {hint.What} with its twin");
                TouchWithTwin(kit.ScreenPlaceOf(hint.What));
                break;
            case 4 or 5:
                Miss(kit, hint);
                return hint.IsTap || MakesUpFor(kit);
            default:
                return false;
        }
        if (kit != null) referee.Count(hint.What, kit.acorns.Added - before);
        return hint.IsTap;
    }

    /// <summary>While it steers. True when it was no touch as it meant it.</summary>
    public bool Fumble(Vector2 place)
    {
        switch (random.Next(6))
        {
            case 0:
                Note("touched three times");
                for (int taps = 0; taps < 3; taps++) TapAt(place);
                return true;
            case 1:
                Note("touched with its twin");
                TouchWithTwin(place);
                return true;
            case 2:
                Note("touched too long");
                child.Finger.Press(place);
                child.Wait(TooLong);
                child.Finger.Release();
                return true;
            default:
                return false;
        }
    }

    /// <summary>It doesn't wait until the buttons have come to rest. False when none leads on.</summary>
    public bool PlaysOn(GameKit kit)
    {
        Note("couldn't wait for the buttons");
        Vector2 place = child.Finger.Position;
        int tapsAtButton = 0;
        for (double end = Time.UnscaledNow + TimeToOffer; Time.UnscaledNow < end && kit != null && kit.IsOver;)
        {
            referee.CountAtEnd(kit);
            GameObject? button = kit.Offered is { } offered && Referee.IsInView(kit, offered) ? offered : null;
            TapAt(button is null ? place : kit.ScreenPlaceOf(button));
            if (button is not null) tapsAtButton++;
        }
        referee.LookAtButtons(kit, tapsAtButton);
        child.Wait(1);
        bool hasBegunAnew = World.Scenes.Find<GameKit>() is { IsOver: false };
        child.Play(moves: 4);
        return hasBegunAnew;
    }

    /// <summary>Exactly where the hand touches, as often and as long, and the way that it goes.</summary>
    bool Copy(GameKit kit)
    {
        if (AppFlowManager.Instance is { IsLoading: true }) return false;
        if (kit.hand.Shown is not { } hint || !Referee.IsInView(kit, hint.What)) return false;
        bool isExample = kit.hand.Next is { IsAnswer: true };
        Note($"copied the hand: {hint}");
        if (hint.IsTap) referee.LookWhoHears(kit.ScreenPlaceOf(hint.What), hint);
        Follow(kit, hint, () => kit.hand.Shown);
        return !isExample;
    }

    /// <param name="latest">What is tapped may have hidden meanwhile, and another one come out.</param>
    void Follow(GameKit kit, Hint hint, Func<Hint?> latest)
    {
        if (hint.IsTap)
        {
            for (int taps = GuidingHand.Taps; taps > 0 && kit != null && latest() is { IsTap: true } now; taps--)
            {
                TapAt(kit.ScreenPlaceOf(now.What));
                child.Wait(GuidingHand.BetweenTaps - Hurry);
            }
            return;
        }
        Vector2[] way = [.. hint.Along.Select(kit.ScreenPlaceOf)];
        child.Finger.Press(kit.ScreenPlaceOf(hint.What));
        child.Wait(GuidingHand.Pause);
        foreach (Vector2 place in way) child.GoTo(() => place, FingerStep);
        if (hint.To is { } target) child.GoTo(() => kit == null || target == null ? null : kit.ScreenPlaceOf(target), FingerStep);
        child.Wait(hint.Rest);
        child.Finger.Release();
    }

    /// <summary>Lets a thing go too early, at the screen's edge or beside its place. What wants a tap is pulled away.</summary>
    void Miss(GameKit kit, Hint hint)
    {
        Vector2 start = kit.ScreenPlaceOf(hint.What), goal = hint.To is { } to ? kit.ScreenPlaceOf(to) : start;
        Vector2 end = random.Next(hint.To is null ? 1 : 4) switch
        {
            1 => Vector2.Lerp(start, goal, 0.3f + 0.5f * random.NextSingle()),
            2 => random.Next(2) == 0 ? goal with { Y = 4 } : goal with { X = goal.X > Screen.Width / 2 ? Screen.Width - 4 : 4 },
            _ => Beside(goal),
        };
        string wanted = hint.To?.ToString() ?? "a tap";
        Note(FormattableString.Invariant($"dragged {hint.What} to {end.X:0} {Screen.Height - end.Y:0} instead of {wanted}"));
        child.Finger.Press(start);
        child.GoTo(() => end, FingerStep);
        child.Finger.Release();
        if (hint.To is null) return;
        child.Wait(TimeToSettle);
        referee.LookAtWay(kit);
    }

    /// <summary>Takes it calmly where it belongs, as the hand would, and that must work.</summary>
    bool MakesUpFor(GameKit kit)
    {
        if (kit == null || kit.isToy || kit.ownPlayer is not null || kit.hand.Next is not { To: not null } right) return false;
        if (!Referee.IsInView(kit, right.What)) return false;
        Note($"then took it right: {right}");
        referee.Await(kit, right, () => Follow(kit, right, () => kit.hand.Next));
        return true;
    }

    /// <summary>Rather over something else, if anything lies there.</summary>
    Vector2 Beside(Vector2 goal)
    {
        Vector2 place = goal;
        GameObject? there = Picking.At(goal);
        for (int tries = 0; tries < 5 && (place == goal || Picking.At(place) is null || Picking.At(place) == there); tries++)
            place = child.Beside(goal);
        return place;
    }

    void TapAt(Vector2 place)
    {
        if (World.Scenes.Find<GameKit>() is { IsOver: true }) WonAt = Time.UnscaledNow;
        child.Finger.Press(place);
        child.Wait(Tap);
        child.Finger.Release();
        child.Wait(Hurry);
    }

    void TouchWithTwin(Vector2 place)
    {
        child.Finger.Press(place);
        child.Wait(TwinIsLate);
        child.Twin.Press(place + new Vector2(25, -15));
        child.Wait(Tap);
        child.Finger.Release();
        child.Wait(Tap);
        child.Twin.Release();
    }

    public void Note(string move)
    {
        count++;
        moves.Enqueue(move);
        if (moves.Count > 6) moves.Dequeue();
    }
}
