using Mox.Kaprio.Touches;

namespace Mox.Kaprio.TweenIT;

/// <summary>Any tap that hits something starts a tween, wherever it lands.</summary>
public sealed class StartTweenOnTouch : DebuggableKompo
{
    /// <summary>Without one it takes that of its object.</summary>
    public IRunnableTween? toStart;

    public override bool DebugThisClass => false;

    protected override void Awake()
    {
        toStart ??= Get<TweenerBase>();
        TouchRaycastHandler.OnTouchTap += OnTouch;
    }

    protected override void OnDestroy() => TouchRaycastHandler.OnTouchTap -= OnTouch;

    void OnTouch(Vector3 point)
    {
        bool isGone = toStart is EngineObject tween && tween == null;
        if (!isGone) toStart?.Run();
    }
}
