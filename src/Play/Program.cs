using Pao.Play;

string[] arguments = args;
if (Option("--data") is { } folder) DataFolder.Path = folder;
CrashReport.Enable();

SceneList scenes = AllScenes.List();
var world = new World(scenes, loadInBackground: true);
if ((Option("--scene") ?? scenes.Paths.FirstOrDefault()) is { } first) World.Scenes.Load(first);
using var window = new PlayWindow(world, "Pao", fullScreen: arguments.Contains("--fullscreen"));
window.Run();

string? Option(string name) => Array.IndexOf(arguments, name) is >= 0 and int at && at + 1 < arguments.Length ? arguments[at + 1] : null;
