namespace Mox.Kaprio;

public static class GraphicExtension
{
    /// <summary>The outermost canvas that it is drawn on, or none.</summary>
    public static Canvas? GetRootCanvas(this Graphic g) => g.Canvas?.Root;
}

/// <summary>Sizes of drawings on a canvas.</summary>
public static class SVGUtils
{
    /// <summary>The height of the canvas on which drawings have their native size.</summary>
    public const double referenceHeight = 1539.0;

    public static Canvas? FindScreenCanvas(Image? image)
    {
        if (image != null) return image.GetRootCanvas();
        LogUtils.LogError("Could not get canvas");
        return null;
    }

    /// <summary>How large a drawing is on this canvas. False without a canvas.</summary>
    public static bool TryGetSize(Vector2 nativeSize, Canvas? canvas, out Vector2 size)
    {
        size = canvas == null ? Vector2.Zero : nativeSize * (float)(canvas.GameObject.Rect!.Size.Y / referenceHeight);
        return canvas != null;
    }
}
