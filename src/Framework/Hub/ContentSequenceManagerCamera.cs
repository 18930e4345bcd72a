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

    Vector3 _startPos;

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
        Vector2 way = dragTracker?.TakeWay() ?? Vector2.Zero;
        if (_focusOnGo != null)
        {
            Position = Position with { X = _focusOnGo.Position.X };
            _focusOnGo = null;
            return;
        }
        float step = Camera.ScreenToWorld(way, 0).X - Camera.ScreenToWorld(Vector2.Zero, 0).X;
        Position -= new Vector3(dragSpeed * step, 0, 0);
        moveVector = Position - _startPos;
    }

    void KeepDepth() => Position = Position with { Z = _cameraZ };
}
