namespace Pao.Shell;

/// <summary>
/// Does what is bound to it again and again, first after one period:
/// <c>sky.Add(new PeriodicalEvent { Frequency = 20 }).Event.Add(swallow, s => s.Fly())</c>
/// </summary>
public sealed class PeriodicalEvent : Component
{
    /// <summary>In whole seconds; 0 is every frame.</summary>
    public int Frequency;

    Routine? loop;

    public SceneEvent Event { get; } = new();

    public IEnumerator<Wait> PeriodicLoop()
    {
        while (true)
        {
            yield return Wait.Seconds(Frequency);
            Event.Invoke();
        }
    }

    protected override void OnEnable() => loop = StartRoutine(PeriodicLoop());

    protected override void OnDisable() => StopRoutine(loop);
}
