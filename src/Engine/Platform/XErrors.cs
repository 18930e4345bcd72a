using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>
/// Linux's window system ends a program at any mistake, such as a missing driver, and when the screen goes. Here the first is only noted,
/// and before the second the app can save.
/// </summary>
static unsafe class XErrors
{
    /// <summary>The end of what it tells about a mistake.</summary>
    [StructLayout(LayoutKind.Explicit)]
    struct Mistake
    {
        [FieldOffset(32)] public byte Code;
        [FieldOffset(33)] public byte Request;
    }

    static Action? screenLost;

    /// <param name="screenLost">Runs on the thread that misses the screen. Then the process ends.</param>
    public static void Handle(Action screenLost)
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out nint library)) return;
        XErrors.screenLost = screenLost;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, Mistake*, int>, nint>)Find("XSetErrorHandler"))(&Note);
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, int>, nint>)Find("XSetIOErrorHandler"))(&Lose);

        nint Find(string function) => NativeLibrary.GetExport(library, function);
    }

    /// <summary>
    /// From now on the process just ends when the screen goes. A box is shown by a copy of the process, in which nothing of .NET can run.
    /// </summary>
    public static void EndWithScreen()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out nint library)) return;
        nint end = NativeLibrary.GetExport(NativeLibrary.Load("libc.so.6"), "_exit");
        ((delegate* unmanaged[Cdecl]<nint, nint>)NativeLibrary.GetExport(library, "XSetIOErrorHandler"))(end);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Note(nint display, Mistake* mistake)
    {
        Log.Error($"The window system refused request {mistake->Request} with error {mistake->Code}");
        return 0;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Lose(nint display)
    {
        // What frees pictures in the end may miss the screen once more.
        Action? save = Interlocked.Exchange(ref screenLost, null);
        try
        {
            if (save != null) Log.Warning("The screen is gone.");
            save?.Invoke();
        }
        finally
        {
            Preferences.Close();
            Deadline.EndNow();
        }
        return 0;
    }
}
