using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>The app can't start, for a reason that a grown-up can do something about.</summary>
public sealed unsafe class CannotStartException(string advice, Exception? cause = null) : Exception(advice, cause)
{
    const uint Error = 0x10;

    /// <summary>In the log, and in a box on the screen if there is one. Returns when it has been read.</summary>
    public void Tell(string title)
    {
        Log.Error(InnerException ?? this, Message);
        // Meanwhile the app can be started again.
        Preferences.Close();
        // Without a screen, asking for the box can crash the process.
        if (Desktop.IsThere) ShowBox(title);
        Deadline.Set();
    }

    void ShowBox(string title)
    {
        XErrors.EndWithScreen();
        (nint name, nint text) = (Marshal.StringToCoTaskMemUTF8(title), Marshal.StringToCoTaskMemUTF8(Message));
        ((delegate* unmanaged[Cdecl]<uint, nint, nint, nint, int>)SdlLibrary.Find("SDL_ShowSimpleMessageBox"))(Error, name, text, 0);
    }
}
