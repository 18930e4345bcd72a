namespace Mox.Kaprio.Touches;

/// <summary>Sits on a camera and tells what a finger does in its world.</summary>
[Requires(typeof(Camera))]
public sealed class TouchRaycastHandler : DebuggableMonoSingleReference<TouchRaycastHandler>, IHearsTouches
{
    /// <summary>A finger has left something that it could hit, at this point of the world.</summary>
    public static event Action<Vector3>? OnTouchTap;

    /// <summary>How far the finger went in the world, every frame until it leaves.</summary>
    public static event Action<Vector3>? OnTouchDrag;

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (!gesture.Leads) return;
        var camera = Need<Camera>();
        float distance = camera.DistanceTo(Vector3.Zero);
        OnTouchDrag.InvokeWithCatch(
            camera.ScreenToWorld(gesture.Position, distance) - camera.ScreenToWorld(gesture.Position - gesture.Delta, distance));
    }

    protected override void LateUpdate()
    {
        if (Input.Leading is not { Phase: TouchPhase.Ended } touch || Picking.All(touch.Position) is not [var hit, ..]) return;
        Log("Hit go " + hit.GameObject.Name);
        OnTouchTap.InvokeWithCatch(hit.WorldPoint);
    }
}
