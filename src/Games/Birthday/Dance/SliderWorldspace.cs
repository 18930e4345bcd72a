namespace Pao.Games.Birthday;

/// <summary>A knob that a finger pushes along its track, or calls there by a tap.</summary>
public sealed class SliderWorldspace : Draggable, IPointerClick
{
    public required GameObject knob;

    /// <summary>The ends of the track, among the knob's siblings.</summary>
    public Vector3 start, end;

    public required Clip click;
    public Action? onValueChange, onDragEnd;

    float? _value;
    float first;

    /// <summary>0 at the start, 1 at the end; where the knob was drawn until somebody moves it.</summary>
    public float Value
    {
        get => _value ??= ShareAt(knob.LocalPosition);
        set
        {
            value = Math.Clamp(value, 0, 1);
            _value = value;
            knob.LocalPosition = Vector3.Lerp(start, end, value);
            onValueChange?.Invoke();
        }
    }

    /// <summary>Back to where it was drawn.</summary>
    public void Reset() => Value = first;

    public void OnPointerClick(Gesture gesture)
    {
        if (gesture.HasLeft) return;
        Grip();
        if (!IsHeld) Follow(gesture);
    }

    protected override void Awake()
    {
        base.Awake();
        first = Value;
    }

    protected override void OnDragStart(Gesture gesture) => Grip();

    protected override void OnDrag(Gesture gesture) => Follow(gesture);

    protected override void OnDragEnd(Gesture gesture) => onDragEnd?.Invoke();

    void Grip()
    {
        knob.PunchScale(0.15f, 0.4f);
        Sound.Play(click);
    }

    void Follow(Gesture gesture) => Value = ShareAt(GameObject.ToLocal(gesture.WorldPoint(Distance)));

    float ShareAt(Vector3 place) => Math.Clamp(Vector3.Dot(place - start, end - start) / (end - start).LengthSquared(), 0, 1);
}
