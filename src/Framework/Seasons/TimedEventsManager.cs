/*
 * Loads the season and event definitions, picks those whose dates include today and publishes them
 * through CurrentTimedEvents and OnTimedEventChange. Awake sets Instance and updates silently;
 * Start then sends the first notification. Later updates come when the app resumes and in the
 * middle of a state change, and UpdateDateAndTime reloads the definitions only when the day
 * differs from lastSync.
 */
using Mox.Kaprio.App;

namespace Mox.Kaprio.Seasons;

/// <summary>Knows which seasons and events are in force today, and tells when that changes.</summary>
public sealed class TimedEventsManager : DebuggableKompo
{
    readonly List<TimedEventDefinitionBase> _allDefinitions = [];

    EventDefinition[] eventDefinitions = [];
    SeasonDefinition[] seasonDefinitions = [];
    TimedEventDefinitionBase[]? _lastNotifiedTimedEvents;
    DateAndTime dateAndTime, lastSync;

    public delegate void OnTimeEventChanged(TimedEventDefinitionBase[] events, ECallPath callPath);
    public delegate void OnTimeNowChanged(DateAndTime now);

    public static event OnTimeEventChanged? OnTimedEventChange;
    public static event OnTimeNowChanged? OnTimeChanged;

    public static TimedEventsManager? Instance { get; private set; }

    public override bool DebugThisClass => false;

    public DateAndTime Now => dateAndTime;

    public SeasonDefinition? CurrentSeasonDefinition { get; private set; }

    public TimedEventDefinitionBase? CurrentEventDefinition { get; private set; }

    /// <summary>All in force, the highest priority first.</summary>
    public TimedEventDefinitionBase[] CurrentTimedEvents { get; private set; } = [];

    public bool IsInternallySynced => dateAndTime.IsSameDay(lastSync);

    /// <summary>Takes today's date, and works out the events afresh when it is another day.</summary>
    public void UpdateDateAndTime(bool notify)
    {
        dateAndTime = Today();
        if (IsInternallySynced) return;
        // Listeners hear the new date before the events are worked out, so during this call
        // CurrentTimedEvents still holds the former ones.
        OnTimeChanged.DynamicInvokeWithCatch(dateAndTime);
        LoadTimedEvents();
        if (notify) Notify(ECallPath.Default);
    }

    /// <summary>Tells the events in force, unless they are the ones told last.</summary>
    public void Notify(ECallPath callPath)
    {
        // A new day with the same events ends here. Before the first notification the stored array
        // is null, which never counts as equal, so the first one goes out.
        if (CompareArrays(CurrentTimedEvents, _lastNotifiedTimedEvents)) return;
        _lastNotifiedTimedEvents = CurrentTimedEvents;
        OnTimedEventChange.DynamicInvokeWithCatch(CurrentTimedEvents, callPath);
    }

    public void LoadTimedEvents()
    {
        eventDefinitions = Resources.LoadAll<EventDefinition>("TimedEvents/Events");
        seasonDefinitions = Resources.LoadAll<SeasonDefinition>("TimedEvents/Seasons");
        // An override takes the place of each event with its ID; one that matches no event is left
        // out.
        foreach (EventDefinition replacement in Resources.LoadAll<EventDefinition>("TimedEvents/EventsOverride"))
            for (int i = 0; i < eventDefinitions.Length; i++)
                if (eventDefinitions[i].TimedEventID == replacement.TimedEventID)
                    eventDefinitions[i] = replacement;

        _allDefinitions.Clear();
        _allDefinitions.AddRange([.. seasonDefinitions.Concat<TimedEventDefinitionBase>(eventDefinitions)
            .OrderByDescending(d => d.Priority)]);
        // Throws when no season covers the date, so the seasons must span the whole year.
        CurrentSeasonDefinition = seasonDefinitions.First(season => season.EventTime.IsWithinRange(dateAndTime));
        CurrentTimedEvents = AllDefinitionsForDateTime(dateAndTime);
        // The season found above is in the list, so there is a first entry. By priority, an event
        // of 1 comes before the season, while one of 0 or the default -1 comes after it.
        CurrentEventDefinition = CurrentTimedEvents[0];
        Log("Current event is " + CurrentEventDefinition.Name);
        // Set last: if anything above throws, the day still counts as unsynced and the next update
        // loads again.
        lastSync = dateAndTime;
    }

    public TimedEventDefinitionBase[] AllDefinitionsForDateTime(DateTime datetime) =>
        [.. _allDefinitions.Where(definition => definition.EventTime.IsWithinRange(datetime))];

    public TimedEventDefinitionBase? SeekTimedEvent(ETimedEvents te) => _allDefinitions.Find(definition => definition.TimedEventID == te);

    /// <summary>True when both hold the same elements, in whatever order.</summary>
    public static bool CompareArrays<T>(T[]? a, T[]? b) =>
        a is not null && b is not null && a.Length == b.Length && a.Intersect(b).Count() == a.Length;

    protected override void Awake()
    {
        Instance = this;
        UpdateDateAndTime(notify: false);
        AppFlowManager.OnMidLoading += RefreshDuringLoad;
    }

    protected override void Start() => Notify(ECallPath.Default);

    protected override void OnApplicationPause(bool paused)
    {
        if (!paused) UpdateDateAndTime(notify: true);
    }

    protected override void OnDestroy() => AppFlowManager.OnMidLoading -= RefreshDuringLoad;

    void RefreshDuringLoad(AppFlowState? from, AppFlowState to) => UpdateDateAndTime(notify: false);

    static DateAndTime Today()
    {
        DateTime now = Calendar.Now;
        if (!AppConfig.Instance.UseForcedClock) return (DateAndTime)now;
        DateTime forced = AppConfig.Instance.ForcedClock;
        // Only the date is forced, the clock runs on: forced 24 December 08:00 at a real 15:30
        // gives 24 December 15:30.
        return (DateAndTime)(forced.Date + now.TimeOfDay);
    }
}
