namespace Pao.Goos;

/// <summary>Follows how the level goes: lets the hand show how goos are moved, and tells a playing child what to do next.</summary>
public sealed class LevelPlay : Component
{
    public required GameKit kit;
    public required LevelPlan plan;
    public required Riddle riddle;
    public required GameObject[] goos;
    public required GoalScript goal;
    public required PauseMenuButtonScript pause;

    /// <summary>How far the hand pretends to drag a goo.</summary>
    const float ShownWay = 4;

    /// <summary>From its middle, with room for a finger.</summary>
    const float GooSize = 1.4f;

    /// <summary>How much of the level the arm hides, to the side and down from its hand.</summary>
    const float ArmReach = 6;

    /// <summary>The goo that goes first where the order doesn't matter.</summary>
    int first;

    /// <summary>What a thinking child would do now.</summary>
    public (int Goo, string Spot)? NextMove
    {
        get
        {
            Situation now = Now, loose = now;
            for (int goo = 0; goo < goos.Length; goo++)
                if (now.PlaceOf(goo) != LevelBuilder.Bath) loose = loose.Lift(goo);
            // A goo that lies on its spot to no effect goes there once more.
            List<(int, string)>? moves = Thinking.Through(riddle, now, first).Moves ?? Thinking.Through(riddle, loose, first).Moves;
            return moves is [var move, ..] ? move : null;
        }
    }

    Situation Now
    {
        get
        {
            Situation now = riddle.See([.. goos.Select(PlaceOf)]);
            if (goal.GameObject.IsActive) return now;
            for (int goo = 0; goo < goos.Length; goo++)
                if (now.PlaceOf(goo) == LevelBuilder.Bath) now = now.Lift(goo); // there is no bath yet
            return now;
        }
    }

    /// <summary>This goo doesn't get on, perhaps since another lies in its way: that one may go first.</summary>
    public void TryAnother(int goo) => first = (goo + 1) % goos.Length;

    /// <summary>For a finger that leads this goo there, around the others, and even more around stones and embers.</summary>
    public List<Vector2> FindWay(int goo, string spot)
    {
        Vector2 goal = plan.Spot(spot);
        // Whoever lies on the spot already has to make room.
        IEnumerable<Vector2> others = goos.Where(other => other != goos[goo]).Select(PlaceOf)
            .Where(other => Vector2.Distance(other, goal) > plan.Reach(spot));
        IEnumerable<GameObject> embers = World.Scenes.FindAll<FireRingScript>().Select(ring => ring.GameObject);
        return riddle.MapFor(Now, goo).FindWay(PlaceOf(goos[goo]), goal, [.. others],
            [.. World.Scenes.FindAllTagged("Boulder").Concat(embers).Select(PlaceOf)]);
    }

    /// <summary>Whether a finger there would meet a goo.</summary>
    public bool IsCovered(Vector2 place) => Array.Exists(goos, goo => Vector2.Distance(PlaceOf(goo), place) < GooSize);

    /// <summary>Whoever is still outside calls.</summary>
    public void Greet() => Array.Find(goos, goo => plan.Has(goo.Name)).Send(Messages.PlaySound, "LevelStart");

    protected override void Start()
    {
        kit.OnSeen.Add(this, p => p.Greet());
        kit.hand.Shows(Show);
        kit.ownPlayer = child => ChildWithGoos.Play(child, this);
    }

    /// <summary>Only how a goo is moved, never where to: the way there would be the riddle's answer.</summary>
    Hint? Show()
    {
        if (goal.levelFinished || pause.IsPaused || !pause.GameObject.IsActive
            || Array.Find(goos, goo => plan.Has(goo.Name) && !goal.Has(goo)) is not { } first)
            return null;
        Vector2 toMiddle = Camera.Main!.Position.ToVector2() - PlaceOf(first);
        var middle = new Vector3(Vector2.Normalize(toMiddle) * ShownWay, 0);
        return new Hint(first) { Along = [first.Position, first.Position + middle], IsFromLeft = Hides(1) > Hides(-1) };

        int Hides(int side) => goos.Count(goo =>
            goo != first && (PlaceOf(goo) - PlaceOf(first)) * new Vector2(side, -1) is { X: > 0 and < ArmReach, Y: > 0 and < ArmReach });
    }

    static Vector2 PlaceOf(GameObject goo) => goo.Position.ToVector2();
}
