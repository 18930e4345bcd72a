/*
 * Compares, at each update, the world rectangle that a subclass gives with what the main camera
 * sees, and invokes an event only when the answer differs from the one kept in InView. Since that
 * starts as false, an object in view at first tells that it enters, while one outside stays
 * silent.
 */
namespace Mox.Kaprio;

public enum ETrackMode { AreaFullyInView, AreaPartiallyInView }

public enum ECameraTestType
{
    /// <summary>What the narrowest screens show, 4:3.</summary>
    NarrowScreen,

    RealScreen,
}

/// <summary>Tells when its object comes into the main camera's view and when it leaves it. While a state loads it tells nothing.</summary>
public abstract class TriggerOnMainCameraViewBase : Component
{
    public ETrackMode _trackMode;
    public ECameraTestType _cameraTestType;

    public SceneEvent OnEnterView { get; } = new();
    public SceneEvent OnLeaveView { get; } = new();

    public ETrackMode TrackMode => _trackMode;
    public ECameraTestType CameraTestType => _cameraTestType;
    public bool InView { get; private set; }

    protected abstract RectF GetObjectWorldRect();

    protected override void Update()
    {
        // InView keeps its last value meanwhile, so a change during loading is told at the first
        // update after it.
        if (App.AppFlowManager.Instance is { IsLoading: true } || Camera.Main is not { } camera) return;
        if (!camera.IsOrthographic)
            throw new NotImplementedException("TriggerOnMainCameraView is only implemented for orthographic camera for now.");

        bool isInView = IsWithin(ViewOf(camera));
        if (isInView == InView) return;
        // Stored before the event, so that handlers read the new value.
        InView = isInView;
        (isInView ? OnEnterView : OnLeaveView).Invoke();
    }

    RectF ViewOf(Camera camera)
    {
        RectF view = camera.GetOrthoGraphicViewWorldRect();
        if (_cameraTestType == ECameraTestType.RealScreen) return view;
        // A view of 16 by 9 around X 0 becomes 12 wide, from -6 to 6; the height stays.
        float width = view.Height * 4 / 3;
        return view with { X = view.Center.X - width / 2, Width = width };
    }

    bool IsWithin(RectF view)
    {
        RectF own = GetObjectWorldRect();
        // With both corners inside, the whole rectangle is, as its sides are parallel to the
        // view's.
        return _trackMode == ETrackMode.AreaPartiallyInView ? own.Overlaps(view) : view.Contains(own.Min) && view.Contains(own.Max);
    }
}

/// <summary>Goes by the box of its collider.</summary>
[Requires(typeof(BoxCollider2D))]
public sealed class TriggerOnMainCameraViewCollider : TriggerOnMainCameraViewBase
{
    protected override RectF GetObjectWorldRect() => Need<BoxCollider2D>().Bounds;
}

/// <summary>Goes by its rectangle on a canvas.</summary>
[Requires(typeof(RectTransform))]
public sealed class TriggerOnMainCameraViewRectTransform : TriggerOnMainCameraViewBase
{
    protected override RectF GetObjectWorldRect() => GameObject.Rect!.WorldRect;
}
