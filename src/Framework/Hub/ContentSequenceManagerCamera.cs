namespace Mox.Kaprio.Zuzerovavev;

/// <summary>Follows the child's finger along the hub's strip, sideways only.</summary>
public sealed class ContentSequenceManagerCamera : MonoSingleReference<ContentSequenceManagerCamera>
{
    /// <summary>How far the camera moves for each unit of the finger's way.</summary>
    public float dragSpeed = 2;

    public float _cameraZ = -8;

    /// <summary>The strip's background, which knows when it is dragged.</summary>
    public DragTracker? dragTracker;

    public GameObject? _focusOnGo;

    bool _cameraDragging = true;
    Vector3 _dragOriginWorld, _startPos;
    Touch _lastTouch = new(-1, TouchPhase.Canceled, default);

    /// <summary>How far it is from where the hub was laid out.</summary>
    public Vector3 moveVector { get; private set; }

    public Camera Camera => field ??= Need<Camera>();

    public void ResetPosition() => _startPos = Position;

    /// <summary>Brings an object into the middle at the next frame.</summary>
    public void FocusOn(GameObject go) => _focusOnGo = go;

    protected override void Start()
    {
        KeepDepth();
        ResetPosition();
    }

    protected override void LateUpdate()
    {
        KeepDepth();
        if (_focusOnGo != null)
        {
            Position = Position with { X = _focusOnGo.Position.X };
            _focusOnGo = null;
            return;
        }
        if (Input.Touches.Length == 0) return;
        Touch touch = FindTouch();
        if (touch.Finger != _lastTouch.Finger) _cameraDragging = false;

        if (_cameraDragging)
        {
            if (touch.Phase is not (TouchPhase.Moved or TouchPhase.Stationary))
            {
                _cameraDragging = false;
                return;
            }
            float way = WorldX(touch) - _dragOriginWorld.X;
            Position += new Vector3(-dragSpeed * way, 0, 0);
            _dragOriginWorld = Camera.ScreenToWorld(touch.Position, 0);
        }
        else if (dragTracker is { IsBeingDragged: true } && !touch.IsOver)
        {
            _cameraDragging = true;
            _dragOriginWorld = Camera.ScreenToWorld(touch.Position, 0);
            return;
        }
        moveVector = Position - _startPos;
        _lastTouch = touch;
    }

    /// <summary>The finger that drags the strip: a hand that rests on the screen doesn't hold it.</summary>
    Touch FindTouch()
    {
        if (dragTracker is { Finger: { } finger })
            foreach (Touch touch in Input.Touches)
                if (touch.Finger == finger)
                    return touch;
        return Input.Touches[0];
    }

    float WorldX(Touch touch) => Camera.ScreenToWorld(touch.Position, 0).X;

    void KeepDepth() => Position = Position with { Z = _cameraZ };
}
