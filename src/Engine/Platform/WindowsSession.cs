using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>
/// Windows doesn't signal the end of its session to a program with a window. It tells the window, and ends the program once that has
/// answered: only in between can the app save.
/// </summary>
static unsafe class WindowsSession
{
    const uint SystemMessage = 0x201, EndSession = 0x16;

    [StructLayout(LayoutKind.Sequential)]
    readonly struct Event
    {
        public readonly uint Type, Time;
        public readonly Message* Message;
    }

    [StructLayout(LayoutKind.Sequential)]
    readonly struct Message
    {
        readonly uint version, system;
        readonly nint window;
        public readonly uint Kind;
        public readonly nint IsMeant;
    }

    static Action? ended;

    /// <param name="ended">Runs on the window's thread.</param>
    public static void Handle(Action ended)
    {
        if (!OperatingSystem.IsWindows()) return;
        WindowsSession.ended = ended;
        ((delegate* unmanaged[Cdecl]<uint, int, byte>)SdlLibrary.Find("SDL_EventState"))(SystemMessage, 1);
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void*, Event*, int>, void*, void>)
            SdlLibrary.Find("SDL_AddEventWatch"))(&Watch, null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Watch(void* user, Event* e)
    {
        // Somebody else may have refused the end.
        if (e->Type == SystemMessage && e->Message->Kind == EndSession && e->Message->IsMeant != 0) ended?.Invoke();
        return 1;
    }
}
