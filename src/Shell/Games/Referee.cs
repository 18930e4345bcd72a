namespace Pao.Shell.Games;

/// <summary>Watches how a game bears somebody who plays clumsily. What it can't bear is a <see cref="Fault"/>.</summary>
sealed class Referee(PlayingChild child)
{
    /// <summary>In screen points. With less of a way nobody could tell where to.</summary>
    const float Shortest = 30;

    /// <summary>Moves by which nothing has changed, until one has to be made calmly, and until not even that has helped.</summary>
    const int Doubtful = 12, Hopeless = 16;

    /// <summary>Looks in a row at something out of sight, each after a moment.</summary>
    const int LongestAway = 100;

    /// <summary>Taps at a button that came in meanwhile. The last of them surely met it.</summary>
    const int Plenty = 8;

    readonly int errorsBefore = Log.ErrorCount;
    State last;
    int sameMoves, away;
    string? fault;

    public string? Fault => fault ??= Log.ErrorCount > errorsBefore ? "an error was logged" : null;

    /// <summary>The last moves came to nothing, which may have been the child's own hurry.</summary>
    public bool IsInDoubt => sameMoves >= Doubtful;

    public static bool IsInView(GameKit kit, GameObject thing) =>
        thing != null && thing.IsActiveInHierarchy && Screen.Bounds.Contains(kit.ScreenPlaceOf(thing));

    /// <summary>Before each move.</summary>
    public void Look(GameKit kit, Hint hint)
    {
        if (kit.isToy || kit.ownPlayer is not null) return; // They may ask for the same for ever.
        away = IsInView(kit, hint.What) ? 0 : away + 1;
        if (away > LongestAway) Blame($"{hint.What} is asked for, but out of reach");
        if (away > 0) return;
        State now = State.Of(kit, hint);
        sameMoves = now.IsLike(last) ? sameMoves + 1 : 0;
        last = now;
        if (sameMoves >= Hopeless) Blame($"nothing comes of it, not even calmly: {hint}");
        LookAtWay(kit);
    }

    /// <summary>What already lies where it is asked for should count there.</summary>
    public void LookAtWay(GameKit kit)
    {
        if (kit == null || kit.hand.Next is not { } hint || !HasNoWay(kit, hint)) return;
        last = State.Of(kit, hint);
        if (!Changes(kit) && HasNoWay(kit, hint)) Blame($"the hand has no way to go: {hint}");
    }

    /// <summary>Gives flights and speech the time that passes before the hand comes.</summary>
    public bool Changes(GameKit kit)
    {
        for (double end = Time.UnscaledNow + kit.hand.patience; Time.UnscaledNow < end;)
        {
            child.Wait(0.1f);
            if (kit == null || kit.hand.Next is not { } hint || !State.Of(kit, hint).IsLike(last)) return true;
        }
        return false;
    }

    /// <summary>A right move, made calmly.</summary>
    public void Await(GameKit kit, Hint hint, Action move)
    {
        last = State.Of(kit, hint);
        move();
        if (kit != null && !Changes(kit)) Blame($"after a slip the right move doesn't work: {hint}");
    }

    /// <summary>The hand taps there, and something in front may keep the touch from whoever would answer.</summary>
    public void LookWhoHears(Vector2 place, Hint hint)
    {
        if (World.Scenes.FindAll<IHearsTouches>().Exists(hears => hears is not GuidingHand)) return;
        List<PickHit> things = Picking.All(place);
        if (things.FindIndex(thing => thing.GameObject.GetInParents<IPointerHandler>() is not null) > 0)
            Blame($"the hand points at {hint.What}, but {things[0].GameObject} takes the touch and doesn't answer");
    }

    /// <summary>After a touch of one thing.</summary>
    public void Count(GameObject thing, int acorns)
    {
        if (acorns > 1) Blame($"{thing} counted {acorns} times");
    }

    /// <summary>Nothing leads on any more.</summary>
    public void CountAtEnd(GameKit kit)
    {
        Acorns acorns = kit.acorns;
        if (kit.again.IsActive && !kit.next.IsActive && acorns.Ripe < acorns.Count)
            Blame($"won with {acorns.Ripe} of {acorns.Count} acorns");
    }

    /// <summary>After somebody hammered at what was offered at the end.</summary>
    public void LookAtButtons(GameKit? kit, int taps)
    {
        if (taps > Plenty && kit != null && kit.IsOver && kit.Offered is { } button) Blame($"{button} is offered, but doesn't answer");
    }

    static bool HasNoWay(GameKit kit, Hint hint)
    {
        if (hint.To == null && hint.Along.Count == 0) return false;
        Vector2 start = kit.ScreenPlaceOf(hint.What);
        IEnumerable<Vector2> way = hint.Along.Select(kit.ScreenPlaceOf);
        if (hint.To is { } goal && goal != null) way = way.Append(kit.ScreenPlaceOf(goal));
        return way.All(place => Vector2.Distance(place, start) < Shortest);
    }

    void Blame(string what) => fault ??= what;

    /// <summary>What the game asks for, and how far it has come.</summary>
    readonly record struct State(GameObject What, GameObject? To, int Successes, Vector3 Place)
    {
        public static State Of(GameKit kit, Hint hint) => new(hint.What, hint.To, kit.Successes + kit.acorns.Added, hint.What.Position);

        /// <summary>What hops about or is put back hasn't come anywhere.</summary>
        public bool IsLike(State other) => this == other with { Place = Place } && Vector3.Distance(Place, other.Place) < 1;
    }
}
