namespace Mox.Kaprio.Touches;

/// <summary>Sits on a camera and tells what a finger does in its world.</summary>
[Requires(typeof(Camera))]
public sealed class TouchRaycastHandler : DebuggableMonoSingleReference<TouchRaycastHandler>
{
    int _finger;
    Vector2 _lastFramePos;

    /// <summary>A finger has left something that it could hit, at this point of the world.</summary>
    public static event Action<Vector3>? OnTouchTap;

    /// <summary>How far the finger went in the world, every frame until it leaves.</summary>
    public static event Action<Vector3>? OnTouchDrag;

    protected override void LateUpdate()
    {
        if (Input.Leading is not { } touch) return;
        // When the first of two fingers leaves, the other one takes over from where it is.
        if (touch.Phase == TouchPhase.Began || touch.Finger != _finger) (_finger, _lastFramePos) = (touch.Finger, touch.Position);

        if (touch.Phase is TouchPhase.Moved or TouchPhase.Stationary)
        {
            var camera = Need<Camera>();
            float distance = camera.DistanceTo(Vector3.Zero);
            OnTouchDrag.InvokeWithCatch(camera.ScreenToWorld(touch.Position, distance) - camera.ScreenToWorld(_lastFramePos, distance));
        }
        else if (touch.Phase == TouchPhase.Ended && Picking.All(touch.Position) is [var hit, ..])
        {
            Log("Hit go " + hit.GameObject.Name);
            OnTouchTap.InvokeWithCatch(hit.WorldPoint);
        }
        _lastFramePos = touch.Position;
    }
}
