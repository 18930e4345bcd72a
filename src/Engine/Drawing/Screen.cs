namespace Pao.Engine;

/// <summary>
/// The picture that a child sees: always this size for app code, whatever the window. Its origin is the lower left corner.
/// </summary>
public static class Screen
{
    public const int Width = 1920, Height = 1080;

    /// <summary>How many design units make one world unit.</summary>
    public const float UnitsPerWorldUnit = 100;

    public static Vector2 Size => new(Width, Height);

    public static RectF Bounds => new(0, 0, Width, Height);

    /// <summary>A point of a drawing that fills the screen, whose y goes down, in world units from its middle.</summary>
    public static Vector3 FromDrawing(float x, float y) => new Vector3(x - Width / 2, Height / 2 - y, 0) / UnitsPerWorldUnit;

    /// <summary>What the screen showed in this frame, for callbacks after rendering. In the window's own pixels.</summary>
    public static Picture Take() => Graphics.Painter?.Take() ?? new Picture(1, 1, () => new byte[4]);

    /// <summary>The part of the window that shows the picture, in pixels from the upper left. The rest is black.</summary>
    internal static Rectangle Area { get; set; } = new(0, 0, Width, Height);

    /// <summary>The screen point under a pixel of the window.</summary>
    internal static Vector2 FromWindow(Vector2 pixel) =>
        new((pixel.X - Area.X) / Area.Width * Width, Height - (pixel.Y - Area.Y) / Area.Height * Height);

    /// <summary>The largest area of the picture's shape in the middle of a window.</summary>
    internal static Rectangle Fit(Point window)
    {
        int width = Math.Max(1, Math.Min(window.X, window.Y * Width / Height)), height = Math.Max(1, width * Height / Width);
        return new((window.X - width) / 2, (window.Y - height) / 2, width, height);
    }
}
