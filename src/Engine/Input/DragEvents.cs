namespace Pao.Engine;

/// <summary>
/// What a scene binds to drags that start on an object: <c>piece.OnDrag(cloud, (c, gesture) => c.Follow(gesture))</c> adds it.
/// </summary>
public sealed class DragEvents : Component, IBeginDrag, IDrag, IEndDrag
{
    public SceneEvent<Gesture> OnDragStart { get; } = new();
    public SceneEvent<Gesture> OnDrag { get; } = new();
    public SceneEvent<Gesture> OnDragEnd { get; } = new();

    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IBeginDrag.OnBeginDrag(Gesture gesture) => OnDragStart.Invoke(gesture);

    void IDrag.OnDrag(Gesture gesture) => OnDrag.Invoke(gesture);

    void IEndDrag.OnEndDrag(Gesture gesture) => OnDragEnd.Invoke(gesture);
}
