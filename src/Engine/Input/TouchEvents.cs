namespace Pao.Engine;

/// <summary>What a scene binds to touches of an object: <c>piece.OnTap(lamp, l => l.Toggle())</c> adds it.</summary>
/// <remarks>
/// Small children pull at what they want. Where that takes no drag, it was meant to be tapped, and the tap comes wherever the finger leaves.
/// <see cref="OnlyTapped"/> is for buttons.
/// </remarks>
public sealed class TouchEvents : Component, IPointerDown, IPointerUp, IPointerClick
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
