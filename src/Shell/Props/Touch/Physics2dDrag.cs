namespace Pao.Shell;

/// <summary>
/// A body that a finger can carry: the one that took it, until that leaves. While it is carried it passes through everything; let go, it
/// is solid again and falls.
/// </summary>
[Requires(typeof(Rigidbody2D))]
public abstract class Physics2dDrag : Component, IBeginDrag, IDrag, IEndDrag, IStaysWithFirst
{
    protected Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    protected Collider2D Collider => field ??= Need<Collider2D>();

    public bool dragging { get; private set; }

    /// <summary>How far from the camera it is carried: where z is 0, if the camera stands at a whole number.</summary>
    protected virtual int touchToWorldPointOffset => (int)-Camera.Main!.Position.Z;

    public virtual void On_DragStart(Gesture gesture) => dragging = true;

    public virtual void On_Drag(Gesture gesture)
    {
        Position = gesture.WorldPoint(touchToWorldPointOffset);
        Body.Velocity = Vector2.Zero;
        Collider.IsTrigger = true;
    }

    public virtual void On_DragEnd(Gesture gesture) => dragging = Collider.IsTrigger = false;

    public virtual void DestroyMe() => GameObject.Destroy();

    void IBeginDrag.OnBeginDrag(Gesture gesture) => On_DragStart(gesture);

    void IDrag.OnDrag(Gesture gesture) => On_Drag(gesture);

    void IEndDrag.OnEndDrag(Gesture gesture) => On_DragEnd(gesture);
}
