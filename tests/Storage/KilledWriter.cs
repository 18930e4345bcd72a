using System.Diagnostics;

namespace Pao.Tests;

/// <summary>A second process that saves without pause until it is killed.</summary>
static class KilledWriter
{
    public static void Main(string[] arguments)
    {
        var folder = arguments[0];
        for (int round = int.Parse(arguments[1]); ; round++)
        {
            using (var store = new PreferenceStore(folder))
            {
                store.Set("round", round);
                store.Set("photo", PhotoOf(round));
            }
            Console.WriteLine(round);
        }
    }

    public static string PhotoOf(int round) => new((char)('a' + round % 26), 200_000 + round);

    /// <summary>Lets it write for a moment, kills it, and returns the last round that it reported as saved.</summary>
    public static int RunAndKill(string folder, int firstRound, TimeSpan moment)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet",
            ["exec", typeof(KilledWriter).Assembly.Location, folder, firstRound.ToString()]) { RedirectStandardOutput = true })!;
        var last = int.Parse(process.StandardOutput.ReadLine()!);
        var rest = process.StandardOutput.ReadToEndAsync();
        Thread.Sleep(moment);
        process.Kill();
        var lines = rest.Result.Split('\n');
        return lines.Length > 1 ? int.Parse(lines[^2]) : last;
    }
}
