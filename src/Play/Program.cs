using Pao.Play;
using Pao.Shell.Content;

string[] arguments = args;
if (Option("--data") is { } folder) DataFolder.Path = folder;
if (!OnlyApp.Begin()) return;
LogFile.Open();
CrashReport.Enable();

AppAssets.Register(AllScenes.Rooms().Paths);
var world = new World(AllScenes.List(), loadInBackground: true);
using var window = new PlayWindow(world, "Pao", fullScreen: arguments.Contains("--fullscreen"))
{
    IsCalled = OnlyApp.IsCalled,
};
using var signals = new EndSignals(world);
AppStart.Open(Option("--scene"));
window.Run();

string? Option(string name) => Array.IndexOf(arguments, name) is >= 0 and int at && at + 1 < arguments.Length ? arguments[at + 1] : null;
