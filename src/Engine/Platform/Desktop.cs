using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>The screen that a window opens on.</summary>
static unsafe class Desktop
{
    const int TitleBar = 40;
    const uint Video = 0x20;

    /// <summary>Where there is room for it.</summary>
    static readonly Point smallest = new(1280, 720);

    [StructLayout(LayoutKind.Sequential)]
    struct Area
    {
        public int X, Y, Width, Height;
    }

    /// <summary>Where none can be reached, the window's library makes one up in memory.</summary>
    public static bool IsThere
    {
        get
        {
            // It looks for one only when it is asked to, or when a window is made.
            ((delegate* unmanaged[Cdecl]<uint, int>)SdlLibrary.Find("SDL_InitSubSystem"))(Video);
            return Marshal.PtrToStringUTF8(((delegate* unmanaged[Cdecl]<nint>)SdlLibrary.Find("SDL_GetCurrentVideoDriver"))())
                is not (null or "offscreen" or "dummy");
        }
    }

    /// <summary>Two thirds of the screen's width or height; on a small one more, up to all that its own bars leave.</summary>
    public static Point WindowSize
    {
        get
        {
            Area area;
            bool isKnown = ((delegate* unmanaged[Cdecl]<int, Area*, int>)SdlLibrary.Find("SDL_GetDisplayUsableBounds"))(0, &area) == 0;
            if (!isKnown) return smallest;
            Point share = Screen.Fit(new Point(area.Width * 2 / 3, area.Height * 2 / 3)).Size;
            return new Point(
                Math.Min(Math.Max(share.X, smallest.X), area.Width), Math.Min(Math.Max(share.Y, smallest.Y), area.Height - TitleBar));
        }
    }
}
