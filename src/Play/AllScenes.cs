using Mox.Kaprio.SceneSelector;
using Pao.Rooms.Kitchen;
using Pao.Rooms.Meadow;
using Pao.Shell.Boot;
using Pao.Shell.Splash;

namespace Pao.Play;

/// <summary>Every scene of the app. The first two must stay the first two: the app starts in one and shows the other.</summary>
public static class AllScenes
{
    public static SceneList List() => new SceneList()
        .Add<BootScene>()
        .Add<SplashScene>()
        .Add<KitchenScene>()
        .Add<MeadowScene>()
        .Add<SceneSelectorScene>();
}
