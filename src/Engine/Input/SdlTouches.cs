using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>Listens to the window library itself: only there are fingers reported at all, and clicks shorter than a frame.</summary>
static unsafe class SdlTouches
{
    /// <summary>One report. Mouse places are in the window's points, those of fingers from 0 to 1.</summary>
    public readonly record struct Report(Kind Kind, long Device, Vector2 Place, float Steps = 0);

    public enum Kind { Down, Up, Move, Wheel }

    public const long Mouse = -1;

    const uint MouseMotion = 0x400, MouseDown = 0x401, MouseUp = 0x402, MouseWheel = 0x403;
    const uint FingerDown = 0x700, FingerUp = 0x701, FingerMotion = 0x702;

    static readonly delegate* unmanaged[Cdecl]<int> getNumTouchDevices =
        (delegate* unmanaged[Cdecl]<int>)SdlLibrary.Find("SDL_GetNumTouchDevices");
    static readonly delegate* unmanaged[Cdecl]<long, int> getTouchDeviceType =
        (delegate* unmanaged[Cdecl]<long, int>)SdlLibrary.Find("SDL_GetTouchDeviceType");
    static readonly ConcurrentQueue<Report> reports = new();
    static Vector2 mouse;

    public static void Start() =>
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void*, byte*, int>, void*, void>)
            SdlLibrary.Find("SDL_AddEventWatch"))(&Watch, null);

    public static bool Take(out Report report) => reports.TryDequeue(out report);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Watch(void* user, byte* e)
    {
        uint type = *(uint*)e;
        switch (type)
        {
            case MouseMotion or MouseDown or MouseUp when !IsMadeFromFinger(e):
                mouse = new Vector2(*(int*)(e + 20), *(int*)(e + 24));
                bool isLeft = type == MouseMotion ? (*(uint*)(e + 16) & 1) != 0 : e[16] == 1;
                if (isLeft) Add(type == MouseMotion ? Kind.Move : type == MouseDown ? Kind.Down : Kind.Up, Mouse, mouse);
                break;
            case MouseWheel when !IsMadeFromFinger(e):
                // With Shift some systems turn the wheel sideways.
                (int x, int y) = (*(int*)(e + 16), *(int*)(e + 20));
                reports.Enqueue(new Report(Kind.Wheel, Mouse, mouse, y != 0 ? y : x));
                break;
            case FingerDown or FingerUp or FingerMotion when !IsOnTouchpad(e):
                Kind kind = type == FingerDown ? Kind.Down : type == FingerUp ? Kind.Up : Kind.Move;
                Add(kind, *(long*)(e + 16), new Vector2(*(float*)(e + 24), *(float*)(e + 28)));
                break;
        }
        return 1;
    }

    static void Add(Kind kind, long device, Vector2 place) => reports.Enqueue(new Report(kind, device, place));

    /// <summary>The library also reports fingers as a mouse.</summary>
    static bool IsMadeFromFinger(byte* e) => *(uint*)(e + 12) == uint.MaxValue;

    /// <summary>Those fingers move the mouse; they don't touch the picture.</summary>
    static bool IsOnTouchpad(byte* e) => getNumTouchDevices() > 0 && getTouchDeviceType(*(long*)(e + 8)) > 0;
}
