namespace Pao.Goos;

/// <summary>The bath. Whoever lies in it is glad, and when all do, the level is won: the last ones are helped in.</summary>
public sealed class GoalScript : Component, ISignals
{
    const float SplashDelay = 0.5f, MenuDelay = 1, SeatFromMiddle = 1.5f;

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
    /// Who came last has a seat where he came in. Each takes the nearest free one, from the outside in, so that nobody pushes another out.
    /// Who didn't have to come jumps in.
    /// </summary>
    void TakeSeats(Vector2 middle)
    {
        const float near = 0.3f;
        Vector2 entry = bathers[^1].Position.ToVector2() - middle;
        float first = MathF.Atan2(entry.Y, entry.X);
        List<Vector2> free = [.. goos.Select((_, i) => middle + SeatFromMiddle * Way(first + MathF.Tau * i / goos.Length))];
        foreach (GameObject goo in goos
            .OrderBy(goo => !bathers.Contains(goo)).ThenByDescending(goo => Vector2.Distance(PlaceOf(goo), middle)))
        {
            Vector2 seat = free.MinBy(seat => Vector2.Distance(seat, PlaceOf(goo)));
            free.Remove(seat);
            goo.Need<MoveToScript>().MoveTo(new Vector3(seat, 0), jumps: !bathers.Contains(goo), near);
        }

        static Vector2 Way(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
        static Vector2 PlaceOf(GameObject goo) => goo.Position.ToVector2();
    }

    void Splash() => Get<AudioSource>()?.Play();

    void ShowMenu() => Camera.Main!.GameObject.SendMessage(Messages.ShowMenu);
}
