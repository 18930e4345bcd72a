namespace Pao.Engine;

/// <summary>What a scene binds to touches of an object: <c>piece.OnTap(lamp, l => l.Toggle())</c> adds it.</summary>
public sealed class TouchEvents : Component, IPointerDown, IPointerUp, ITakesPulls
{
    public SceneEvent OnTap { get; } = new();
    public SceneEvent OnPress { get; } = new();
    public SceneEvent OnRelease { get; } = new();

    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        if (!gesture.Repeats) OnPress.Invoke();
    }

    void IPointerUp.OnPointerUp(Gesture gesture) => OnRelease.Invoke();

    void IPointerClick.OnPointerClick(Gesture gesture)
    {
        if (!gesture.Repeats) OnTap.Invoke();
    }
}
