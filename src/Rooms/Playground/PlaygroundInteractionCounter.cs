using Mox.Kaprio.Analytics;

namespace Pao.Rooms.Playground;

/// <summary>Counts what a child touches on the playground, and reports it when the child leaves.</summary>
public sealed class PlaygroundInteractionCounter : Component
{
    public enum InteractionSource { BOX, BOXITEM, TRAMPOLINE, PIPE, SPRINGHORSE }

    readonly Dictionary<InteractionSource, int> countBySource = [];

    /// <summary>Also while its place is out of sight: the spring horse stands next door.</summary>
    public static PlaygroundInteractionCounter? Find() => World.Scenes.Find<PlaygroundInteractionCounter>(includeInactive: true);

    public void AddInteractionCount(InteractionSource source) => countBySource[source]++;

    public void SendAnalyticEvents()
    {
        int interactionsTotal = countBySource.Values.Sum();
        if (interactionsTotal == 0) return;
        Analytics.Event("playgroundCompleted",
            ("interactionCount", interactionsTotal),
            ("touchesBox", countBySource[InteractionSource.BOX]),
            ("touchesBoxItem", countBySource[InteractionSource.BOXITEM]),
            ("touchesTrampoline", countBySource[InteractionSource.TRAMPOLINE]),
            ("touchesPipe", countBySource[InteractionSource.PIPE]),
            ("touchesSpringHorse", countBySource[InteractionSource.SPRINGHORSE]));
        Reset();
    }

    public PlaygroundInteractionCounter() => Reset();

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) SendAnalyticEvents();
    }

    protected override void OnApplicationQuit() => SendAnalyticEvents();

    protected override void OnDisable() => SendAnalyticEvents();

    void Reset()
    {
        foreach (InteractionSource source in Enum.GetValues<InteractionSource>()) countBySource[source] = 0;
    }
}
