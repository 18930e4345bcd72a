namespace Mox.Kaprio.TweenIT;

/// <summary>
/// Brings a piece of a canvas from its place to a point of the whole canvas, and back. At (1, 1) and (1, 1) it ends in the upper right
/// corner.
/// </summary>
public sealed class MoveInScreenTween : TweenerBase
{
    /// <summary>The point of the piece that comes to the anchor, from the lower left.</summary>
    public Vector2 _destionationPivot;

    /// <summary>The point of the canvas, from the lower left.</summary>
    public Vector2 _destionationAnchor;

    Vector2 _originalPivot;

    RectTransform Rect => GameObject.Rect!;

    Vector2 DestinationWorldPosition
    {
        get
        {
            RectF canvas = GameObject.GetInParents<Canvas>()!.Root.GameObject.Rect!.WorldRect;
            return canvas.Min + canvas.Size * _destionationAnchor;
        }
    }

    public void Show() => RunTowards(reversed: false);

    public void Hide() => RunTowards(reversed: true);

    protected override void StoreValues()
    {
        base.StoreValues();
        _originalPivot = Rect.Pivot;
    }

    protected override void OnResetTween(float toProgress) => Rect.Pivot = _originalPivot;

    protected override void UpdateTween(double progress, double easedProgress)
    {
        float share = (float)Math.Clamp(easedProgress, 0, 1);
        Rect.Pivot = Vector2.Lerp(_originalPivot, _destionationPivot, share);
        Vector3 start = OriginalWorldPosition;
        Position = Vector3.Lerp(start, new Vector3(DestinationWorldPosition, start.Z), share);
    }
}
