namespace Pao.Games.Birthday;

/// <summary>Whatever a child carries, turns or pushes at the party. It belongs to the finger that took it until that one lets go.</summary>
public abstract class Draggable : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>From the camera.</summary>
    protected const float Distance = 10;

    int? _fingerIndex;

    /// <summary>Among its siblings, which may fly at the moment.</summary>
    protected Vector3 _originalPos { get; private set; }

    public bool IsHeld => _fingerIndex is not null;

    /// <summary>Only the holding finger calls these.</summary>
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
        if (_fingerIndex is not null) LocalPosition = _originalPos;
        _fingerIndex = null;
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        if (_fingerIndex is not null || !IsActiveAndEnabled) return;
        _fingerIndex = gesture.Finger;
        OnDragStart(gesture);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (_fingerIndex == gesture.Finger) OnDrag(gesture);
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (_fingerIndex != gesture.Finger) return;
        _fingerIndex = null;
        OnDragEnd(gesture);
    }
}
