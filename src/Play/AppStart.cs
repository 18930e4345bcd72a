using Mox.Kaprio;
using Mox.Kaprio.App;
using Pao.Shell.Games;

namespace Pao.Play;

/// <summary>Opens the app at its beginning, or in the middle of it.</summary>
public static class AppStart
{
    public static void Open(string? scene = null, int level = 0)
    {
        string boot = World.Scenes.List.Paths.First();
        Scene? first = scene is null ? null : World.Scenes.List.Make(scene);
        if (first is GameScene game) game.Level = level;
        // Opened once more, the app begins anew as well: it would still stand for where it was.
        if (World.Scenes.Get(boot) is { } before) World.Scenes.Unload(before);
        if (first is null || first.Path == boot)
        {
            LoadBoot(additive: false);
            World.Scenes.Prepare(AppConfig.Instance.SplashScene.Path);
        }
        else World.Scenes.Load(first).Completed += _ =>
        {
            BringUpSystems(); // It may ask for them as soon as it starts.
            LoadBoot(additive: true); // The app flow takes the scenes that it finds when it wakes for the present state.
        };

        void LoadBoot(bool additive) => World.Scenes.Load(boot, additive).Completed += _ => BringUpSystems();
    }

    /// <summary>They outlive every scene, so there may be some already.</summary>
    static void BringUpSystems()
    {
        if (!AppWideLoader.AWInstances.All(system => system == null)) return;
        AppWideLoader.Init();
        EnabledPackagesInformer.Run();
    }
}
