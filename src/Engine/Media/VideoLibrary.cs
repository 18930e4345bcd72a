/*
 * Finds and starts VLC's native library at the first call of Get. The Lazy keeps the outcome, so a
 * failure is logged once and gives null from then on, which VideoPlayer reports as its own
 * trouble.
 */
using System.Runtime.InteropServices;
using LibVLCSharp.Shared;

namespace Pao.Engine;

/// <summary>The VLC library of this machine. Without it there is no video, which is said once in the log.</summary>
static class VideoLibrary
{
    static readonly Lazy<LibVLC?> library = new(Load);

    public static LibVLC? Get() => library.Value;

    static LibVLC? Load()
    {
        try
        {
            var folder = InstallationFolder();
            // This has to come before Core.Initialize, so that native calls already find their
            // files. The runtime accepts one resolver per assembly, which holds because Load runs
            // once; a 0 hands the search back to the runtime.
            NativeLibrary.SetDllImportResolver(typeof(LibVLC).Assembly,
                (name, _, _) => NativeLibrary.TryLoad(FileOf(name, folder), out var handle) ? handle : 0);
            Core.Initialize(folder);
            string[] options = ["--quiet", "--no-osd", "--no-spu", "--no-video-title-show", "--no-lua"];
            // Without a sound device VLC's default output fills the console with complaints.
            return new LibVLC(OperatingSystem.IsLinux() ? [.. options, "--aout=pulse,adummy"] : options);
        }
        catch (Exception e)
        {
            Log.Warning($"Video is off: the VLC library was not found ({e.GetType().Name}).");
            return null;
        }
    }

    static string? InstallationFolder()
    {
        var folder = OperatingSystem.IsWindows()
            ? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ProgramFiles), "VideoLAN", "VLC")
            : OperatingSystem.IsMacOS() ? "/Applications/VLC.app/Contents/MacOS/lib" : null;
        // Null, as on Linux or where the usual folder is missing, leaves the search to the
        // loaders' own rules.
        return Directory.Exists(folder) ? folder : null;
    }

    static string FileOf(string name, string? folder) => name switch
    {
        "libvlc" when OperatingSystem.IsLinux() => "libvlc.so.5",
        "libvlc" when folder != null => Path.Combine(folder, OperatingSystem.IsMacOS() ? "libvlc.dylib" : "libvlc.dll"),
        "libX11" => "libX11.so.6",
        _ => name,
    };
}
