namespace Pao.Engine;

/// <summary>
/// Switches the pointer events of the whole app: while there are event systems but none is on, no object hears of fingers, and those
/// that were being touched are let go. <see cref="Gestures"/> and <see cref="Input"/> go on.
/// </summary>
public sealed class EventSystem : Component
{
    protected override void Awake() => World.Current.Input.EventSystems.Add(this);

    protected override void OnDestroy() => World.Current.Input.EventSystems.Remove(this);
}
