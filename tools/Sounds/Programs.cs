/*
 * Runs command-line tools for the sound workshop and turns both a missing program and a failed one
 * into an InvalidOperationException.
 */
using System.ComponentModel;
using System.Diagnostics;

namespace Pao.Tools.Sounds;

static class Programs
{
    /// <summary>Runs an installed program and returns what it printed.</summary>
    public static string Run(string program, params IEnumerable<string> arguments)
    {
        using Process process = Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true });
        // Reading comes before waiting: a program that fills the output pipe would block until
        // somebody reads, and WaitForExit would then never return.
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        // Output of a failed run is dropped; the exception carries just the program and its exit
        // code.
        return process.ExitCode == 0 ? output : throw new InvalidOperationException($"{program} ended with {process.ExitCode}");
    }

    static Process Start(ProcessStartInfo program)
    {
        try
        {
            return Process.Start(program)!;
        }
        catch (Win32Exception missing)
        {
            throw new InvalidOperationException(
                $"{program.FileName} isn't installed. All that sounds need: apt-get install sox vorbis-tools lame ffmpeg", missing);
        }
    }
}
