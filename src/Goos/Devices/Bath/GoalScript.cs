namespace Pao.Goos;

/// <summary>The bath. Whoever lies in it is glad, and when all do, the level is won: the last ones are helped in.</summary>
public sealed class GoalScript : Component, ISignals
{
    const float SplashDelay = 0.5f, MenuDelay = 1, SeatFromMiddle = 1.5f, HalfGoo = 1.1f, Slope = 25;

    public int triggerLimit = 4;
    public GameObject[] goos = [];
    public required List<GameObject> objectsToActivate;

    /// <summary>Around this all take their seats. Null leaves them where they are, as pieces of a picture.</summary>
    public GameObject? target;

    public LevelClock clock = null!;

    /// <summary>Null where the level has none.</summary>
    public CollectableScript? collectable;

    readonly List<GameObject> bathers = [];

    public bool levelFinished { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(objectsToActivate);

    string LevelName => GameObject.Scene.Name;

    public int GetGooCount() => bathers.Count;

    public bool Has(GameObject goo) => bathers.Contains(goo);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo" || bathers.Contains(other.GameObject)) return;
        bathers.Add(other.GameObject);
        other.GameObject.Send(Messages.PlayAnimation, "happy_jump");
        if (bathers.Count >= triggerLimit && !levelFinished) ActivateGoal();
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (!bathers.Remove(other.GameObject)) return;
        other.GameObject.Send(Messages.StopAnimation);
        other.GameObject.Send(Messages.StopGoalJump);
    }

    /// <summary>Whoever is pushed over the rim slides back into the water.</summary>
    protected override void FixedUpdate()
    {
        if (target == null) return;
        foreach (GameObject goo in bathers)
        {
            Vector2 way = (target.Position - goo.Position).ToVector2();
            float over = way.Length() + HalfGoo - Need<CircleCollider2D>().Radius;
            if (over > 0 && (over < HalfGoo || levelFinished)) goo.Need<Rigidbody2D>().AddForce(Slope * over * Vector2.Normalize(way));
        }
    }

    void ActivateGoal()
    {
        levelFinished = true;
        objectsToActivate.Send(Messages.Activate);
        HandleLevelPass();
        foreach (GameObject goo in goos)
        {
            goo.Send(Messages.DisableSound);
            goo.Send(Messages.DisableTouch);
            goo.Need<GooReactionScript>().GoalCelebration();
        }
        if (target != null) TakeSeats(target.Position.ToVector2());
        CallLater(nameof(Splash), SplashDelay);
        CallLater(nameof(ShowMenu), target != null ? MenuDelay : 0);
    }

    void HandleLevelPass()
    {
        DataStorage.SetRecordTime(LevelName, clock.Seconds);
        DataStorage.PassLevel(LevelName);
        AnalyticEvents.LevelPassed(LevelName, MathF.Ceiling(clock.Seconds), collectable is { CollectibleWasPickedNowOrBefore: true });
    }

    /// <summary>
    /// Round the middle, in the order and from the angle that are nearest to where they lie, so that nobody pushes past another. Who didn't
    /// have to come jumps in.
    /// </summary>
    void TakeSeats(Vector2 middle)
    {
        const float near = 0.3f;
        GameObject[] round = OrdersOf(goos).MaxBy(order => TurnBack(order).Length())!;
        Vector2 first = TurnBack(round);
        float angle = MathF.Atan2(first.Y, first.X);
        foreach ((int seat, GameObject goo) in round.Index())
        {
            Vector2 place = middle + Vector2.Rotate(new Vector2(SeatFromMiddle, 0), angle + AngleOf(seat));
            goo.Need<MoveToScript>().MoveTo(new Vector3(place, 0), jumps: !bathers.Contains(goo), near);
        }

        // All their ways from the middle, as if each sat on the first seat: the longer together, the better they fit.
        Vector2 TurnBack(GameObject[] order) => order.Index().Where(seat => bathers.Contains(seat.Item))
            .Aggregate(Vector2.Zero, (sum, seat) => sum + Vector2.Rotate(seat.Item.Position.ToVector2() - middle, -AngleOf(seat.Index)));

        float AngleOf(int seat) => MathF.Tau * seat / goos.Length;

        static IEnumerable<GameObject[]> OrdersOf(GameObject[] all) => all.Length < 2
            ? [all]
            : all.SelectMany(first => OrdersOf([.. all.Where(other => other != first)]), (first, rest) => (GameObject[])[first, .. rest]);
    }

    void Splash() => Get<AudioSource>()?.Play();

    void ShowMenu() => Camera.Main!.GameObject.SendMessage(Messages.ShowMenu);
}
