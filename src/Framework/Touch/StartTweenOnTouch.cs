using Mox.Kaprio.Touches;

namespace Mox.Kaprio.TweenIT;

/// <summary>Any tap that hits something starts a tween, wherever it lands.</summary>
public sealed class StartTweenOnTouch : DebuggableKompo
{
    /// <summary>Without one it takes that of its object.</summary>
    public TweenerBase? toStart;

    public override bool DebugThisClass => false;

    protected override void Awake()
    {
        if (toStart == null) toStart = Get<TweenerBase>();
        TouchRaycastHandler.OnTouchTap += OnTouch;
    }

    protected override void OnDestroy() => TouchRaycastHandler.OnTouchTap -= OnTouch;

    void OnTouch(Vector3 point)
    {
        if (toStart != null) toStart.Run();
    }
}
