using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>The graphics card. There is none while scenes play without a window, as in most tests.</summary>
public static class Graphics
{
    internal static GraphicsDevice? Device { get; set; }

    public static bool IsAvailable => Device is not null;

    /// <summary>How often the card was told to draw in the last frame: each costs time, however little is drawn.</summary>
    public static int DrawCalls { get; internal set; }
}
