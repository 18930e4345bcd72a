namespace Mox.Kaprio;

/// <summary>Questions about the app's scenes and the loaded ones.</summary>
public static class SceneUtility
{
    /// <summary>Calls the action for each loaded scene until it answers true.</summary>
    public static void ForEachActiveScene(Func<Scene, bool> action)
    {
        for (int i = 0; i < World.Scenes.All.Count; i++)
            if (action(World.Scenes.All[i]))
                return;
    }

    public static bool IsSceneActive(string scenePath) => World.Scenes.All.Any(scene => scene.Path == scenePath);

    public static bool IsSceneActive(SceneReference sceneReference) => IsSceneActive(sceneReference.Path);

    public static string GetScenePathWithName(string sceneName) =>
        GetScenePathByBuildIndex(Paths.FindIndex(path => NameOf(path) == sceneName));

    public static string GetScenePathByBuildIndex(int index) => Paths[index];

    public static string GetSceneNameByBuildIndex(int index) => NameOf(Paths[index]);

    static List<string> Paths => [.. World.Scenes.List.Paths];

    static string NameOf(string path) => new AssetLocation(path).Name;
}

public static class SceneExtensions
{
    /// <summary>Calls the function for each root object until it answers true.</summary>
    public static void ForEachRootGo(this Scene scene, Func<GameObject, bool> forEachRootGO)
    {
        foreach (GameObject root in scene.Roots.ToArray())
            if (forEachRootGO.InvokeWithCatch(root))
                return;
    }
}
