namespace Pao.Engine;

/// <summary>The picture that a child sees: always this size for app code, whatever the window. Its origin is the lower left corner.</summary>
public static class Screen
{
    public const int Width = 1920, Height = 1080;

    /// <summary>How many design units make one world unit.</summary>
    public const float UnitsPerWorldUnit = 100;

    public static Vector2 Size => new(Width, Height);
}
