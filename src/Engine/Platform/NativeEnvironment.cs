using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>The environment that native libraries read on Linux and macOS. What .NET changes in its own doesn't reach them.</summary>
static partial class NativeEnvironment
{
    /// <param name="value">Null removes it.</param>
    public static void Set(string name, string? value)
    {
        if (OperatingSystem.IsWindows()) return;
        if (value is null) Remove(name);
        else Set(name, value, 1);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Set(string name, string value, int overwrite);

    [LibraryImport("libc", EntryPoint = "unsetenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Remove(string name);
}
