namespace Mox.Kaprio.Seasons;

/// <summary>Calls one thing during an event and another on all other days.</summary>
public sealed class TimedEventCallDuringEvent : TimedEventKompo
{
    public ETimedEvents _activeDuring;

    public SceneEvent OnEventDate { get; } = new();

    public SceneEvent OnNotEventDate { get; } = new();

    public override void OnTimedEventChanged(TimedEventDefinitionBase[] tes, ECallPath callPath)
    {
        bool isOn = tes.Any(te => te.TimedEventID == _activeDuring);
        (isOn ? OnEventDate : OnNotEventDate).Invoke();
    }
}
