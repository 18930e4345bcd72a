using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>The graphics card. There is none while scenes play without a window, as in most tests.</summary>
public static class Graphics
{
    /// <summary>True as soon as a window begins to open, so that pictures get ready meanwhile.</summary>
    public static bool IsAvailable { get; internal set; }

    /// <summary>False while loaded pictures are still on their way to the card.</summary>
    public static bool HasAllPictures => Uploads.AreDone;

    /// <summary>Ends when all that was built so far, to be seen later, has been painted.</summary>
    public static Task Painting => World.Scenes.LoadsInBackground ? Studio.Last : Task.CompletedTask;

    /// <summary>How often the card was told to draw in the last frame: each costs time, however little is drawn.</summary>
    public static int DrawCalls { get; internal set; }

    /// <summary>So many pictures a second are shown, where the machine can: 60 or fewer. Play keeps its pace.</summary>
    public static int TargetFrameRate { get; set; } = 60;

    /// <summary>How finely pictures are drawn: 0 has a quarter of the pixels.</summary>
    public static int QualityLevel { get; set => field = Math.Clamp(value, 0, BestQuality); } = BestQuality;

    public const int BestQuality = 1;

    /// <summary>Counts the pictures shown since the start. A slow machine shows fewer than there are frames.</summary>
    public static int PicturesDrawn { get; internal set; }

    internal static GraphicsDevice? Device { get; private set; }

    internal static WorldPainter? Painter { get; private set; }

    /// <summary>Somebody waits for <see cref="Painting"/>, and says so again until it has ended: it stands behind nobody else.</summary>
    public static void HurryPainting() => PatientThreads.Hurry();

    internal static void Open(GraphicsDevice device)
    {
        (Device, IsAvailable) = (device, true);
        Painter = new WorldPainter(device);
    }

    internal static void Close()
    {
        (Device, IsAvailable) = (null, false);
        Painter = null;
    }
}
