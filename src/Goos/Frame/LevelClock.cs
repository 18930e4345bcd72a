namespace Pao.Goos;

/// <summary>Runs from the level's first moment, also where the bath comes only later, and reports whoever leaves before the end.</summary>
public sealed class LevelClock : Component
{
    public required GoalScript goal;

    double startTime;

    public float Seconds => (float)(Time.Now - startTime);

    protected override void Start() => startTime = Time.Now;

    protected override void OnDestroy()
    {
        if (!goal.levelFinished) AnalyticEvents.LevelAborted(GameObject.Scene.Name, MathF.Ceiling(Seconds));
    }
}
