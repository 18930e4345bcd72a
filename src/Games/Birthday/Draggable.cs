namespace Pao.Games.Birthday;

/// <summary>Whatever a child carries, turns or pushes at the party. It belongs to the finger that took it until that one lets go.</summary>
public abstract class Draggable : Component, IBeginDrag, IDrag, IEndDrag, IStaysWithFirst
{
    /// <summary>From the camera.</summary>
    protected const float Distance = 10;

    /// <summary>Among its siblings, which may fly at the moment.</summary>
    protected Vector3 _originalPos { get; private set; }

    public bool IsHeld { get; private set; }

    /// <summary>Whoever pulls at what it hangs or lies on means it, unless somebody else has it.</summary>
    public void ComeAlong(Gesture gesture)
    {
        if (gesture.HasLeft && IsActiveAndEnabled && !IsHeld) gesture.Take(GameObject);
    }

    protected virtual void OnDragStart(Gesture gesture) { }

    protected virtual void OnDrag(Gesture gesture) => Position = gesture.WorldPoint(Distance);

    protected virtual void OnDragEnd(Gesture gesture) => LocalPosition = _originalPos;

    protected override void Awake()
    {
        _originalPos = LocalPosition;
        TouchArea.Ensure(GameObject);
    }

    /// <summary>A set may go while something in it is held.</summary>
    protected override void OnDisable()
    {
        if (IsHeld) LocalPosition = _originalPos;
        IsHeld = false;
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        IsHeld = true;
        OnDragStart(gesture);
    }

    void IDrag.OnDrag(Gesture gesture) => OnDrag(gesture);

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (!IsHeld) return;
        IsHeld = false;
        OnDragEnd(gesture);
    }
}
