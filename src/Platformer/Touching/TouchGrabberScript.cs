namespace Pao.Platformer;

/// <summary>An invisible hand that follows a finger and takes the first goo it comes over.</summary>
public sealed class TouchGrabberScript : Component
{
    TouchHandleScript? held;
    bool isCasting;

    public void Begin() => isCasting = true;

    public void RefreshTouch(Vector2 screen) => Position = Camera.Main!.ScreenToWorld(screen, 20);

    public void StopTouch()
    {
        isCasting = false;
        held?.TouchStopped();
        held = null;
    }

    protected override void Update()
    {
        if (!isCasting || Physics2D.OverlapPoint(Position.ToVector2(), 1u << GooLayers.Handle)?.Get<TouchHandleScript>() is not { } handle) return;
        if (!handle.StartTouch(this)) return;
        held = handle;
        isCasting = false;
    }
}
