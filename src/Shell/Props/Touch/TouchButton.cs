namespace Pao.Shell;

/// <summary>
/// A button that can be held, and that tints all its pictures by its state:
/// <c>button.onTouchDown.Add(train, t => t.Push())</c>
/// </summary>
public sealed class TouchButton : Selectable, IPointerClick
{
    Graphic[] childGraphics = [];
    Routine? holding;

    public TouchButton() => Transition = Transition.ColorTint;

    public SceneEvent onTouchStart { get; } = new();

    /// <summary>Every frame while it is held, from the first.</summary>
    public SceneEvent onTouchDown { get; } = new();

    public SceneEvent onTouchUp { get; } = new();

    /// <summary>Comes also while it is not interactable: a locked thing may answer with a rattle.</summary>
    public SceneEvent OnClick { get; } = new();

    public override void OnPointerDown(Gesture gesture)
    {
        base.OnPointerDown(gesture);
        if (!IsInteractable) return;
        onTouchStart.Invoke();
        if (IsPressed && holding is null or { IsDone: true }) holding = StartRoutine(Hold());
    }

    public override void OnPointerUp(Gesture gesture)
    {
        base.OnPointerUp(gesture);
        if (IsInteractable) onTouchUp.Invoke();
    }

    public void OnPointerClick(Gesture gesture)
    {
        if (!gesture.Repeats) OnClick.Invoke();
    }

    protected override void Awake()
    {
        base.Awake();
        childGraphics = [.. GameObject.GetAllInChildren<Image>(includeInactive: true)];
    }

    protected override void ShowState(SelectableState state, bool instant)
    {
        base.ShowState(state, instant);
        if (Transition != Transition.ColorTint) return;
        foreach (Graphic graphic in childGraphics) graphic.Tint = Colors.Of(state);
    }

    IEnumerator<Wait> Hold()
    {
        while (IsPressed)
        {
            onTouchDown.Invoke();
            yield return Wait.Frame;
        }
    }
}
