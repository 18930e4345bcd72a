namespace Pao.Rooms.Bathroom;

/// <summary>
/// A wall for hands in paint. Each touch leaves a print in the colour of the chosen bucket, over whatever was there, and all stay
/// until somebody washes them off.
/// </summary>
public sealed class HandPrintWallController : Component, IHearsTouches
{
    const int PixelsPerUnit = 100;

    /// <summary>How far the water carries the prints: they are long gone by then.</summary>
    const float WashedAway = 18;

    /// <summary>A right hand and a left one.</summary>
    public (Sprite Hand, Sprite Flip) yellow, pink, blue;

    /// <summary>Shows the prints. It is as large as the wall, in its own units.</summary>
    public required SpriteRenderer printHolder;

    public List<PaintBucket> paintBuckets = [];
    public int startFromBucketNum;
    public required AudioSource handPrintSound;
    public required AudioSource waterSound;
    public required Animator washingAnimation;
    public float washingTime;

    PaintSheet paint = null!;
    Vector3 printHolderOrigPos;
    string? currColor;

    public bool IsClearingWall { get; private set; }

    public void ChangeColor(string newColor)
    {
        currColor = newColor;
        ResetPaintBuckets();
    }

    /// <summary>Only the bucket of the chosen colour shows its brush.</summary>
    public void ResetPaintBuckets()
    {
        foreach (PaintBucket bucket in paintBuckets)
            if (bucket.paintColor != currColor)
                bucket.DeactivateColor();
    }

    public void ClearWall()
    {
        IsClearingWall = true;
        WashOutPrints();
        washingAnimation.Trigger("Wash");
        waterSound.Play();
        CallLater(nameof(ResetClearWall), washingTime * 1.05f);
    }

    public void WashOutPrints() => printHolder.MoveBy(-Vector3.UnitY * WashedAway, washingTime, Ease.InQuad);

    public void ClearTexture() => paint.Clear();

    /// <param name="posX">The middle of the print, in pixels from the lower left.</param>
    public void DrawHandPrint(int posX, int posY)
    {
        (Sprite hand, Sprite flip) = currColor switch { "yellow" => yellow, "pink" => pink, _ => blue };
        paint.Stamp(Chance.Next(2) == 1 ? flip : hand, posX, posY);
    }

    protected override void Awake()
    {
        printHolderOrigPos = printHolder.LocalPosition;
        Vector2 size = printHolder.Size!.Value * PixelsPerUnit;
        paint = new PaintSheet((int)size.X, (int)size.Y);
        printHolder.Sprite = Sprite.Of(paint.Texture);
    }

    /// <summary>Somebody was here before.</summary>
    protected override void Start()
    {
        DrawHandPrint((int)(0.7f * paint.Texture.Width), (int)(0.7f * paint.Texture.Height));
        ChangeColor(paintBuckets[startFromBucketNum].paintColor);
    }

    /// <summary>Whoever leaves while it is being washed finds it clean.</summary>
    protected override void OnDisable()
    {
        if (!IsClearingWall) return;
        CancelCalls();
        waterSound.Stop();
        ResetClearWall();
    }

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked != GameObject || IsClearingWall) return;
        Vector3 place = printHolder.GameObject.ToLocal(gesture.WorldPoint(0));
        Vector2 corner = printHolder.Size!.Value / 2;
        DrawHandPrint((int)((place.X + corner.X) * PixelsPerUnit), (int)((place.Y + corner.Y) * PixelsPerUnit));
        handPrintSound.Play();
    }

    void ResetClearWall()
    {
        printHolder.StopTweens();
        printHolder.LocalPosition = printHolderOrigPos;
        ClearTexture();
        IsClearingWall = false;
    }
}
