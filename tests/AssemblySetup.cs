// The engine runs one world at a time, and physics worlds share working memory. So no test is async either: those after it would run on
// another thread, and wait for ever for the window that draws.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

static class AssemblySetup
{
    /// <summary>
    /// Where a test names no other day it is always this moment, whatever the machine's clock says: in December all rooms are there. What
    /// has to hold in other seasons, too, travels to them.
    /// </summary>
    static readonly DateTime present = new(2026, 12, 1, 10, 0, 0, DateTimeKind.Local);

    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void StopTheCalendar() => Calendar.Present = () => present;

    /// <summary>Tests never touch the user's own data.</summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void UseTemporaryData()
    {
        // What this machine serves itself must not be asked of the proxy that the web needs. Nobody answers at this one.
        const string proxy = "http://127.0.0.1:9";
        Environment.SetEnvironmentVariable("http_proxy", proxy);
        NativeEnvironment.Set("http_proxy", proxy);
        var folder = Directory.CreateTempSubdirectory("pao-tests-").FullName;
        DataFolder.Path = folder;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
    }
}
