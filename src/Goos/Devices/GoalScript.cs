namespace Pao.Goos;

/// <summary>The bath. Whoever lies in it is glad, and when all do, the level is won.</summary>
public sealed class GoalScript : Component
{
    const float MenuDelay = 1;

    public int triggerLimit = 4;
    public LevelClock clock = null!;

    /// <summary>Null where the level has none.</summary>
    public CollectableScript? collectable;

    readonly List<GameObject> bathers = [];

    public bool IsFinished { get; private set; }

    string LevelName => GameObject.Scene.Name;

    public int GetGooCount() => bathers.Count;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsFinished || other.GameObject.Tag != "Goo" || bathers.Contains(other.GameObject)) return;
        bathers.Add(other.GameObject);
        other.GameObject.Send(Messages.PlayAnimation, "happy_jump");
        if (bathers.Count >= triggerLimit) ActivateGoal();
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (IsFinished || !bathers.Remove(other.GameObject)) return;
        other.GameObject.Send(Messages.StopAnimation);
        other.GameObject.Send(Messages.StopGoalJump);
    }

    void ActivateGoal()
    {
        IsFinished = true;
        DataStorage.SetRecordTime(LevelName, clock.Seconds);
        DataStorage.PassLevel(LevelName);
        AnalyticEvents.LevelPassed(LevelName, MathF.Ceiling(clock.Seconds), collectable is { CollectibleWasPickedNowOrBefore: true });
        foreach (GameObject goo in bathers)
        {
            goo.Send(Messages.DisableTouch);
            goo.Need<GooReactionScript>().GoalCelebration();
        }
        CallLater(nameof(ShowMenu), MenuDelay);
    }

    void ShowMenu() => Camera.Main!.GameObject.SendMessage(Messages.ShowMenu);
}
