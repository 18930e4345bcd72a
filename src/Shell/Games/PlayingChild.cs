namespace Pao.Shell.Games;

/// <summary>
/// Plays any game to its end by doing what the guiding hand would show. It hesitates, slides its taps, tries things of its own and lets go
/// too early, as a child does. For tests and tools.
/// </summary>
/// <param name="playFrame">Plays one frame of a sixtieth of a second.</param>
/// <param name="finger">Another one than those that do something else meanwhile.</param>
public sealed class PlayingChild(Action playFrame, int seed = 1, int finger = 0)
{
    /// <summary>In seconds of play. After some minutes it has seen enough of a game that has ever more levels.</summary>
    const float Longest = 600, Enough = 180, WithToy = 60;

    /// <summary>Until the buttons have come that lead on from a finished level.</summary>
    const float TimeToBeGlad = 4;

    /// <summary>How far a finger misses and slides, and how far it moves in a frame, in points of the screen.</summary>
    const float Slip = 50, Wobble = 20, Step = 14;

    /// <summary>How far a clumsy child lets things go beside their place.</summary>
    const float Least = 40, Most = 160;

    /// <summary>The corner of the way home.</summary>
    const float Corner = 230;

    readonly Random random = new(seed);

    ClumsyHands? hands;

    public ScriptedFinger Finger { get; } = new(playFrame, finger);

    /// <summary>That of its twin, who only plays along if it is clumsy.</summary>
    public ScriptedFinger Twin { get; } = new(playFrame, finger + 1);

    /// <summary>It is three or four years old: it misses, hurries, copies the hand to the letter, and has a twin.</summary>
    public bool IsClumsy { get => hands is not null; init => hands = value ? new(this, random) : null; }

    /// <summary>How it went, in words.</summary>
    public string Report { get; private set; } = "";

    /// <summary>False when ten minutes didn't suffice, or a clumsy child found a fault.</summary>
    public bool PlayToTheEnd()
    {
        string trouble = "no hint came";
        double start = Time.UnscaledNow;
        for (double played = 0; played < Longest && hands?.Fault is null; played = Time.UnscaledNow - start)
        {
            Hesitate();
            if (World.Scenes.Find<GameKit>() is not { } kit) continue;
            if (kit.IsOver && (!GoesOn(kit) || played > Enough) || hands?.WonAt > start + Enough) return End("played to the end");
            if (kit.isToy && played > WithToy) return End("played with a toy that has no end");
            trouble = Move(kit) ?? trouble;
        }
        End($"stuck in {World.Scenes.Active.Name}: {trouble}");
        return false;

        bool End(string how)
        {
            string result = hands?.Fault is { } fault ? $"{fault}, in {World.Scenes.Active.Name}" : how;
            Report = FormattableString.Invariant($"{result}, {Time.UnscaledNow - start:0} s, seed {seed}{hands?.LastMoves}");
            return hands?.Fault is null;
        }
    }

    public void Play(int moves)
    {
        for (int i = 0; i < moves; i++)
        {
            Hesitate();
            if (World.Scenes.Find<GameKit>() is { } kit) Move(kit);
        }
    }

    /// <summary>Any of so many numbers from 0 on: chance for a game that brings its own player.</summary>
    public int Choose(int count) => random.Next(count);

    /// <summary>Where a clumsy child lets go of what belongs there, on the screen.</summary>
    public Vector2 Beside(Vector2 place) => Vector2.Clamp(place + Miss(Most, Least), Vector2.One, Screen.Size - Vector2.One);

    /// <summary>For a clumsy child's report.</summary>
    public void Note(string move) => hands?.Note(move);

    public void Wait(float seconds)
    {
        for (double end = Time.UnscaledNow + seconds; Time.UnscaledNow < end;) playFrame();
    }

    /// <summary>Steers with a touch there, as well as its hands can.</summary>
    public void Touch(Vector2 place, float seconds = 0.1f)
    {
        if (hands?.Fumble(place) == true) return;
        Finger.Press(place);
        Wait(seconds);
        Finger.Release();
    }

    /// <summary>False when nothing leads on from a finished level.</summary>
    bool GoesOn(GameKit kit)
    {
        if (hands is not null) return hands.PlaysOn(kit);
        Wait(TimeToBeGlad);
        return kit.next.IsActive || !kit.IsOver;
    }

    /// <summary>Says what kept it from the move, if anything did.</summary>
    string? Move(GameKit kit)
    {
        if (hands?.Slip(kit) == true || kit == null) return null;
        if (kit.ownPlayer is { } play && !kit.IsOver)
        {
            play(this);
            return null;
        }
        if (random.Next(12) == 0) Finger.Tap(Anywhere());
        if (kit == null || kit.hand.Next is not { } hint) return null;

        GameObject? inFront = null;
        bool isTouchable = hint.What.GetAllInChildren<ITouchable>().Count > 0;
        Vector2? found = isTouchable ? ScriptedFinger.FindPlace(hint.What, out inFront) : kit.ScreenPlaceOf(hint.What);
        if (found is not { } place || !Screen.Bounds.Contains(place))
            return inFront is null ? $"no finger can hit {hint.What}" : $"{inFront} lies in front of {hint.What}";
        Make(hint, place, kit);
        return $"the last move was {hint}";
    }

    void Make(Hint hint, Vector2 place, GameKit kit)
    {
        Finger.Press(place);
        bool letsGoEarly = random.Next(10) == 0;
        if (hint.To is null && hint.Along.Count == 0) Finger.MoveTo(place + Miss(Slip), 0.1f);
        else
        {
            Vector2 miss = Miss(Wobble);
            // As the hand shows it: a map slides along under the finger, and its places with it.
            Vector2[] along = [.. hint.Along.Select(point => kit.ScreenPlaceOf(point) + miss)];
            foreach (Vector2 point in along) GoTo(() => point);
            if (hint.To is { } target && !letsGoEarly) GoTo(() => target == null ? null : kit.ScreenPlaceOf(target) + miss);
        }
        if (!letsGoEarly) Wait(hint.Rest);
        Finger.Release();
    }

    /// <summary>The goal may move meanwhile, or be gone.</summary>
    internal void GoTo(Func<Vector2?> goal, float step = Step)
    {
        for (int frame = 0; frame < 300 && goal() is { } place; frame++)
        {
            Vector2 way = place - Finger.Position;
            bool isThere = way.Length() <= step;
            Finger.MoveTo(isThere ? place : Finger.Position + way / way.Length() * step);
            if (isThere) return;
        }
    }

    /// <summary>Now and then so long that the hand comes to help.</summary>
    void Hesitate() => Wait(random.Next(25) == 0 ? 11 : IsClumsy ? 0.3f * random.NextSingle() : 0.1f + 0.9f * random.NextSingle());

    Vector2 Miss(float most, float least = 0)
    {
        (float sin, float cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * MathHelper.Lerp(least, most, random.NextSingle());
    }

    Vector2 Anywhere()
    {
        Vector2 place = new Vector2(random.NextSingle(), random.NextSingle()) * Screen.Size;
        return place.X < Corner && place.Y > Screen.Height - Corner ? Screen.Size / 2 : place;
    }
}
