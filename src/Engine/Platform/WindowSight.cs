namespace Pao.Engine;

/// <summary>Knows whether a window is on the screen at all, and brings it there.</summary>
static unsafe class WindowSight
{
    const uint Hidden = 0x8, Minimized = 0x40;

    static readonly delegate* unmanaged[Cdecl]<nint, uint> getFlags =
        (delegate* unmanaged[Cdecl]<nint, uint>)SdlLibrary.Find("SDL_GetWindowFlags");

    static readonly delegate* unmanaged[Cdecl]<nint, void>
        restore = (delegate* unmanaged[Cdecl]<nint, void>)SdlLibrary.Find("SDL_RestoreWindow"),
        raise = (delegate* unmanaged[Cdecl]<nint, void>)SdlLibrary.Find("SDL_RaiseWindow");

    static readonly delegate* unmanaged[Cdecl]<void>
        keepAwake = (delegate* unmanaged[Cdecl]<void>)SdlLibrary.Find("SDL_DisableScreenSaver"),
        letSleep = (delegate* unmanaged[Cdecl]<void>)SdlLibrary.Find("SDL_EnableScreenSaver");

    /// <summary>Otherwise the computer may dim it and lock it, as it always does. Saying the same again costs nothing.</summary>
    public static void KeepScreenAwake(bool awake) => (awake ? keepAwake : letSleep)();

    public static bool IsVisible(GameWindow window) => (getFlags(window.Handle) & (Hidden | Minimized)) == 0;

    public static void BringForward(GameWindow window)
    {
        if ((getFlags(window.Handle) & Minimized) != 0) restore(window.Handle);
        raise(window.Handle);
    }
}
