namespace Pao.Engine;

public enum SelectableState { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>How a widget shows its state.</summary>
public enum Transition
{
    None,

    /// <summary>Moves down and shrinks a little under the finger; half transparent while it is off.</summary>
    SoftPress,

    /// <summary>Tints its target by <see cref="Selectable.Colors"/>.</summary>
    ColorTint,

    /// <summary>Changes the sprite of its target by <see cref="Selectable.Sprites"/>.</summary>
    SpriteSwap,
}

/// <summary>Told to all components of a widget's object when it becomes the selected one.</summary>
public interface ISelect
{
    void OnSelect();
}

public interface IDeselect
{
    void OnDeselect();
}

/// <summary>A widget that answers a finger and shows so. The last one touched is the selected one.</summary>
[Requires(typeof(RectTransform))]
public class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    const float PressDepth = 10, PressScale = 0.96f, PressSeconds = 0.08f;

    static Selectable? selected;

    Nearest<CanvasGroup> group;
    Sprite? normalSprite;
    SelectableState shown;
    float press;

    /// <summary>The fingers that came down on it and those that are over it now, a bit for each.</summary>
    int holding, over;

    /// <summary>The selected widget of the app.</summary>
    public static Selectable? Selected => selected == null ? null : selected;

    /// <summary>Its own switch; a <see cref="CanvasGroup"/> above it can lock it too.</summary>
    public bool Interactable { get; set; } = true;

    public Transition Transition { get; set; } = Transition.SoftPress;

    /// <summary>What is tinted or swapped: its own graphic, unless told otherwise.</summary>
    public Graphic? Target { get; set; }

    public StateColors Colors { get; set; } = new();

    public StateSprites Sprites { get; set; } = new();

    /// <summary>The neighbour in each direction.</summary>
    public Selectable? Up { get; set; }

    public Selectable? Down { get; set; }

    public Selectable? Left { get; set; }

    public Selectable? Right { get; set; }

    public bool IsInteractable => Interactable && group.From(GameObject) is null or { AllowsInteraction: true };

    /// <summary>A finger came down on it and is still there.</summary>
    public bool IsPressed => (holding & over) != 0 && IsInteractable;

    public SelectableState State =>
        !IsInteractable ? SelectableState.Disabled
        : IsPressed ? SelectableState.Pressed
        : ReferenceEquals(selected, this) ? SelectableState.Selected
        : over != 0 ? SelectableState.Highlighted
        : SelectableState.Normal;

    public void Select()
    {
        if (ReferenceEquals(selected, this)) return;
        Deselect();
        selected = this;
        foreach (ISelect listener in GameObject.GetAll<ISelect>()) listener.OnSelect();
    }

    /// <summary>Leaves no widget selected.</summary>
    public static void Deselect()
    {
        if (Selected is not { } old) return;
        selected = null;
        foreach (IDeselect listener in old.GameObject.GetAll<IDeselect>()) listener.OnDeselect();
    }

    public virtual void OnPointerDown(Gesture gesture)
    {
        holding |= 1 << gesture.Finger;
        if (IsInteractable) Select();
        Refresh();
    }

    public virtual void OnPointerUp(Gesture gesture)
    {
        holding &= ~(1 << gesture.Finger);
        Refresh();
    }

    public virtual void OnPointerEnter(Gesture gesture) => over |= 1 << gesture.Finger;

    public virtual void OnPointerExit(Gesture gesture) => over &= ~(1 << gesture.Finger);

    /// <summary>Called when the state has changed.</summary>
    /// <param name="instant">Without any movement: the widget has just appeared.</param>
    protected virtual void ShowState(SelectableState state, bool instant)
    {
        if (instant) press = state == SelectableState.Pressed ? 1 : 0;
        if (Target == null) return;
        if (Transition == Transition.ColorTint) Target.Tint = Colors.Of(state);
        if (Transition == Transition.SpriteSwap && Target is Image image)
            image.Sprite = Sprites.Of(state) ?? (normalSprite ??= image.Sprite);
    }

    protected override void Awake()
    {
        if (Target == null) Target = Get<Graphic>();
        normalSprite = (Target as Image)?.Sprite;
    }

    protected override void OnEnable()
    {
        shown = State;
        ShowState(shown, instant: true);
    }

    protected override void OnDisable()
    {
        holding = over = 0;
        if (ReferenceEquals(selected, this)) Deselect();
    }

    /// <summary>The soft press is only in the picture: the object stays where it is, so tweens and fingers don't notice.</summary>
    internal void Press(ref Matrix world, ref float alpha)
    {
        if (Transition != Transition.SoftPress) return;
        if (shown == SelectableState.Disabled) alpha /= 2;
        if (press <= 0) return;
        ref readonly Matrix own = ref GameObject.WorldMatrix;
        Vector2 middle = GameObject.Rect!.Area.Center;
        float scale = MathHelper.Lerp(1, PressScale, press);
        var pressed = new Matrix(scale, 0, 0, 0, 0, scale, 0, 0, 0, 0, 1, 0,
            middle.X * (1 - scale), middle.Y * (1 - scale) - PressDepth * press, 0, 1);
        world = world * Matrix.Invert(own) * pressed * own;
    }

    private protected override void Animate()
    {
        Refresh();
        float target = shown == SelectableState.Pressed ? 1 : 0, step = Time.UnscaledDelta / PressSeconds;
        press = Math.Clamp(target, press - step, press + step);
    }

    void Refresh()
    {
        SelectableState state = State;
        if (state == shown || !IsActiveAndEnabled) return;
        shown = state;
        ShowState(state, instant: false);
    }
}
