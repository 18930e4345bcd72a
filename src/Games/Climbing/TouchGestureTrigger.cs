namespace Pao.Games.Climbing;

/// <summary>Hands on what a finger does that came down on this object, from its first frame. Switched off, it hears nothing.</summary>
public sealed class TouchGestureTrigger : Component, IHearsTouches
{
    public SceneEvent<Gesture> OnTouchStart { get; } = new();

    public SceneEvent<Gesture> OnDrag { get; } = new();

    public SceneEvent<Gesture> OnTouchUp { get; } = new();

    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IHearsTouches.OnTouchStart(Gesture gesture) => Pass(gesture, OnTouchStart);

    void IHearsTouches.OnTouchHeld(Gesture gesture) => Pass(gesture, OnDrag);

    void IHearsTouches.OnTouchUp(Gesture gesture) => Pass(gesture, OnTouchUp);

    void Pass(Gesture gesture, SceneEvent<Gesture> to)
    {
        if (gesture.Picked == GameObject) to.Invoke(gesture);
    }
}
