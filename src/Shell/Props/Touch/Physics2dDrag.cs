namespace Pao.Shell;

/// <summary>
/// A body that one finger can carry. While it is carried it passes through everything; let go, it is solid again and falls. What derives
/// from it hears every finger: it acts only for the one that holds it.
/// </summary>
/// <remarks>The drag has to start on the collider of this very object.</remarks>
[Requires(typeof(Rigidbody2D))]
public abstract class Physics2dDrag : Component
{
    /// <summary>The finger that holds it; -1 is none.</summary>
    protected int myFingerIndex = -1;

    protected Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    protected Collider2D Collider => field ??= Need<Collider2D>();

    /// <summary>The finger that holds it has moved it.</summary>
    public bool dragging { get; protected set; }

    public int MyFingerIndex { get => myFingerIndex; set => myFingerIndex = value; }

    /// <summary>How far from the camera it is carried: where z is 0, if the camera stands at a whole number.</summary>
    protected virtual int touchToWorldPointOffset => (int)-Camera.Main!.Position.Z;

    /// <summary>Takes hold of it, unless another finger does.</summary>
    public virtual void On_DragStart(Gesture gesture)
    {
        if (myFingerIndex == -1 && gesture.Picked == GameObject) myFingerIndex = gesture.Finger;
    }

    public virtual void On_Drag(Gesture gesture)
    {
        if (gesture.Finger != myFingerIndex) return;
        dragging = true;
        Position = gesture.WorldPoint(touchToWorldPointOffset);
        Body.Velocity = Vector2.Zero;
        Collider.IsTrigger = true;
    }

    public virtual void On_DragEnd(Gesture gesture)
    {
        if (gesture.Finger != myFingerIndex) return;
        (myFingerIndex, dragging) = (-1, false);
        Collider.IsTrigger = false;
    }

    public virtual void On_TouchUp(Gesture gesture)
    {
        if (gesture.Finger == myFingerIndex && dragging) On_DragEnd(gesture);
    }

    public virtual void DestroyMe() => GameObject.Destroy();

    protected override void Awake()
    {
        Gestures.DragStart += On_DragStart;
        Gestures.Drag += On_Drag;
        Gestures.DragEnd += On_DragEnd;
        Gestures.TouchUp += On_TouchUp;
    }

    protected override void OnDestroy()
    {
        Gestures.DragStart -= On_DragStart;
        Gestures.Drag -= On_Drag;
        Gestures.DragEnd -= On_DragEnd;
        Gestures.TouchUp -= On_TouchUp;
    }
}
