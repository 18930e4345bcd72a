namespace Pao.Engine;

/// <summary>Knows whether a window is on the screen at all.</summary>
static unsafe class WindowSight
{
    const uint Hidden = 0x8, Minimized = 0x40;

    static readonly delegate* unmanaged[Cdecl]<nint, uint> getFlags = (delegate* unmanaged[Cdecl]<nint, uint>)SdlLibrary.Find("SDL_GetWindowFlags");

    public static bool IsVisible(GameWindow window) => (getFlags(window.Handle) & (Hidden | Minimized)) == 0;
}
