namespace Mox.Kaprio.Seasons;

/// <summary>
/// Follows the seasons and events of the year: told once at its start, and at every change, also while its object is off.
/// </summary>
public abstract class TimedEventKompo : Component
{
    /// <param name="tes">Those in force, the highest priority first.</param>
    public abstract void OnTimedEventChanged(TimedEventDefinitionBase[] tes, ECallPath callPath);

    protected override void Awake() => TimedEventsManager.OnTimedEventChange += OnTimedEventChanged;

    /// <summary>A scene that is played by itself has no manager: it shows an ordinary day.</summary>
    protected override void Start() =>
        OnTimedEventChanged(TimedEventsManager.Instance != null ? TimedEventsManager.Instance.CurrentTimedEvents : [], ECallPath.Default);

    protected override void OnDestroy() => TimedEventsManager.OnTimedEventChange -= OnTimedEventChanged;

    /// <summary>The entry of the highest event that has one, even an empty entry; else the default.</summary>
    protected static T Choose<T>(TimedEventDefinitionBase[] tes, Dictionary<ETimedEvents, T> variants, T otherwise) =>
        TimedEventUtils.TryGetElementForActiveTEs(tes, variants, out T? variant) ? variant! : otherwise;
}
