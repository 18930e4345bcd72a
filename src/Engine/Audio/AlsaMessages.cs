using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>Linux's sound library prints a page of complaints when a computer has no sound card. The log's own line is enough.</summary>
static unsafe class AlsaMessages
{
    public static void Hide()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libasound.so.2", out nint library)) return;
        if (!NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler)) return;
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }
}
