using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>The screen that a window opens on.</summary>
static unsafe class Desktop
{
    const int TitleBar = 40;
    const uint Video = 0x20;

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

    /// <summary>The largest window that fits, beside the desktop's own bars.</summary>
    public static Point Room
    {
        get
        {
            Area area;
            bool isKnown = ((delegate* unmanaged[Cdecl]<int, Area*, int>)SdlLibrary.Find("SDL_GetDisplayUsableBounds"))(0, &area) == 0;
            return isKnown ? new Point(area.Width, area.Height - TitleBar) : new Point(int.MaxValue);
        }
    }
}
