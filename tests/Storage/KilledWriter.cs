using System.Diagnostics;
using Mox.Kaprio.JSON;
using Mox.Kaprio.Persistence;

namespace Pao.Tests;

/// <summary>A second process that saves without pause until it is killed.</summary>
static class KilledWriter
{
    public sealed class Album
    {
        public int round;
        public string photo = "";
    }

    sealed class Albums : PersistentDataBase<Albums>;

    public static readonly string[] AlbumNames = ["cats", "trees", "cakes"];

    public static void Main(string[] arguments)
    {
        if (arguments is ["window", var ending])
        {
            WindowTests.OpenForAMoment(ending);
            return;
        }
        if (arguments is ["crash", var data]) CrashTests.Crash(data);
        var folder = arguments[0];
        DataFolder.Path = folder;
        for (int round = int.Parse(arguments[1]); ; round++)
        {
            using (var store = new PreferenceStore(Path.Combine(folder, "preferences")))
            {
                store.Set("round", round);
                store.Set("photo", PhotoOf(round));
            }
            foreach (string name in AlbumNames)
            {
                Albums.Instance.GetGlobalData(name, out Album album);
                (album.round, album.photo) = (round, PhotoOf(round));
            }
            Albums.Instance.SaveAll();
            Console.WriteLine(round);
        }
    }

    public static Album ReadAlbum(string folder, string name) =>
        JSONWrapper.Deserialize<Album>(File.ReadAllText(Path.Combine(folder, "PersistentData", name)))!;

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
