using Pao.Play;

string[] arguments = args;
if (Option("--data") is { } folder) DataFolder.Path = folder;
CrashReport.Enable();

SceneList scenes = AllScenes.List();
var world = new World(scenes, loadInBackground: true);
using var window = new PlayWindow(world, "Pao", fullScreen: arguments.Contains("--fullscreen"))
{
    FirstScene = Option("--scene") ?? scenes.Paths.FirstOrDefault(),
};
window.Run();

string? Option(string name) => Array.IndexOf(arguments, name) is >= 0 and int at && at + 1 < arguments.Length ? arguments[at + 1] : null;
