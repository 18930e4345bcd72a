using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>The library that the window runs on. It also gives sound and fingers.</summary>
static class SdlLibrary
{
    static readonly nint library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0",
        typeof(SdlLibrary).Assembly, null);

    public static nint Find(string function) => NativeLibrary.GetExport(library, function);
}
