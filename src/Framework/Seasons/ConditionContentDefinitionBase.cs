namespace Mox.Kaprio.Seasons;

/// <summary>Content that is only used on certain days.</summary>
public abstract class ConditionContentDefinitionBase<T> where T : class
{
    public bool _isEnabled = true, _isTimedEventLocked, _isDateLocked;
    public ETimedEvents[] _eventsWhenActive = [];
    public DateRange _activeTime = new();
    public T? _content;

    public bool IsEnabled => _isEnabled;

    /// <summary>Whether the content can be used at all.</summary>
    public abstract bool IsValid { get; }

    /// <summary>What is bound to days waits for somebody who knows the day.</summary>
    public bool IsTrue => _content is not null && IsValid && _isEnabled && (!_isTimedEventLocked && !_isDateLocked || IsItsDay);

    bool IsItsDay => TimedEventsManager.Instance is var year && year != null
        && (!_isTimedEventLocked || year.CurrentTimedEvents.Any(te => _eventsWhenActive.Contains(te.TimedEventID)))
        && (!_isDateLocked || _activeTime.IsWithinRange(year.Now));
}

public sealed class ConditionedSceneDefinition : ConditionContentDefinitionBase<SceneReference>
{
    public SceneReference? Scene => _content;

    public override bool IsValid => _content is { IsValid: true };
}
