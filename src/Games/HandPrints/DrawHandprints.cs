namespace Pao.Games.HandPrints;

/// <summary>A wall where every finger leaves a whole hand, in the colour of the chosen bowl.</summary>
[Requires(typeof(AudioSource))]
public sealed class DrawHandprints : Component, IPointerDown
{
    /// <summary>How large a hand is, on the canvas.</summary>
    const float HandSize = 250;

    /// <summary>No two hands are put down the same way.</summary>
    const float Tilt = 0.35f;

    public required Sprite sourceTex;
    public required RawImage drawing;
    public List<SetHandPrintColor> paintBuckets = [];
    public Color color;

    /// <summary>A hand has been put on the wall.</summary>
    public SceneEvent OnPrint { get; } = new();

    RenderTexture renderTexture = null!;

    public void SelectPaintBucket(SetHandPrintColor bucket)
    {
        color = bucket.color;
        ResetPaintBuckets();
        bucket.MarkSelected(true);
    }

    public void ResetPaintBuckets()
    {
        foreach (SetHandPrintColor bucket in paintBuckets) bucket.MarkSelected(false);
    }

    /// <summary>Paints with another colour than the bowl's own.</summary>
    public void SwitchColor(SetHandPrintColor bucket, float r, float g, float b, float a)
    {
        SelectPaintBucket(bucket);
        color = new Color(r, g, b, a);
    }

    public void OnPointerDown(Gesture gesture) => Print(gesture, color);

    public void Print(Gesture gesture, Color color)
    {
        Vector2 place = drawing.Rect.FromScreen(gesture.Position, Camera.Main!) - drawing.Rect.Min;
        Matrix pose = Matrix.CreateRotationZ(Chance.Float(-Tilt, Tilt)) * Matrix.CreateTranslation(place.X, place.Y, 0);
        renderTexture.Paint(painter =>
            painter.Quad(sourceTex.Texture, new RectF(-HandSize / 2, -HandSize / 2, HandSize, HandSize), sourceTex.Source, pose, color));
        Need<AudioSource>().Pitch = Chance.Float(0.85f, 1.2f);
        Need<AudioSource>().Play();
        OnPrint.Invoke();
    }

    protected override void Awake()
    {
        Vector2 size = drawing.Rect.Size;
        drawing.Picture = renderTexture = new RenderTexture((int)size.X, (int)size.Y);
        SelectPaintBucket(paintBuckets[0]);
    }

    protected override void OnDestroy() => renderTexture.Release();
}
