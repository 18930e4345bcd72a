namespace Pao.Games.Birthday;

/// <summary>A wheel that is wound up clockwise. A tap gives it a good push.</summary>
public sealed class CircleDrag : Draggable
{
    /// <summary>Turns of a tap.</summary>
    const float Push = 1, PushTime = 0.5f;

    const int Teeth = 8;

    /// <summary>Degrees a second for each unit between the middle and the finger: far out it turns fast.</summary>
    public float _towardCenterSlow = 4, _centerDeadzone = 0.5f;

    public float _maxRotations = 3;

    /// <summary>Heard eight times in a turn.</summary>
    public required Clip tick;

    public Action? onValueChange;

    float _value;

    /// <summary>Turns so far.</summary>
    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, MaxRotations);
            onValueChange?.Invoke();
        }
    }

    public float MaxRotations => _maxRotations;

    public bool CanRotate { get; set; } = true;

    public void Tap()
    {
        if (CanRotate && !IsHeld) StartRoutine(Turn());
    }

    protected override void OnDrag(Gesture gesture)
    {
        if (!CanRotate) return;
        Vector3 way = gesture.WorldPoint(Distance) - Position;
        float distance = way.Length();
        if (distance <= _centerDeadzone) return;
        float wanted = MathF.IEEERemainder(Angles.Of(way) - 90 - GameObject.Angle, 360),
            most = distance * _towardCenterSlow * 200 * Time.Delta;
        Rotate(-Math.Clamp(wanted, -most, most));
    }

    /// <summary>The wheel stays where it was let go.</summary>
    protected override void OnDragEnd(Gesture gesture) { }

    protected override void OnDisable()
    {
        base.OnDisable();
        CanRotate = true;
        Value = 0;
    }

    void Rotate(float clockwise)
    {
        GameObject.LocalAngle -= clockwise;
        int before = (int)(Value * Teeth);
        Value += clockwise / 360;
        if ((int)(Value * Teeth) != before) Sound.Play(tick);
    }

    IEnumerator<Wait> Turn()
    {
        for (float turned = 0; turned < Push && CanRotate;)
        {
            float step = Math.Min(Time.Delta / PushTime, Push - turned);
            turned += step;
            Rotate(step * 360);
            yield return Wait.Frame;
        }
    }
}
