/*
 * Starts the game with the data folder set first and log and crash reports on before the world is
 * built; it returns 0 after play or when OnlyApp.Begin is false, and 1 after a
 * CannotStartException.
 */
using Pao.Play;
using Pao.Shell.Content;

string[] arguments = args;
try
{
    if (Option("--data") is { } folder) DataFolder.Path = folder;
    if (!OnlyApp.Begin()) return 0;
    LogFile.Open();
    CrashReport.Enable();

    AppAssets.Register(AllScenes.Rooms().Paths);
    var world = new World(AllScenes.List(), loadInBackground: true);
    var window = new PlayWindow(world, "Pao", fullScreen: arguments.Contains("--fullscreen"))
    {
        IsCalled = OnlyApp.IsCalled,
    };
    AppStart.Open(Option("--scene"));
    window.Play();
    return 0;
}
catch (CannotStartException problem)
{
    problem.Tell("Pao");
    return 1;
}

// Null also when the name is the last argument, with no value after it.
string? Option(string name) => Array.IndexOf(arguments, name) is >= 0 and int at && at + 1 < arguments.Length ? arguments[at + 1] : null;
