using Mox.Kaprio.App;
using Mox.Kaprio.Seasons;

namespace Pao.Shell.Boot;

/// <summary>What is there from the first moment to the last: navigation, its loading screens, the way back, and the date.</summary>
public sealed class BootScene : Scene
{
    /// <summary>Loading screens that the large games bring along; each is built below the given object.</summary>
    public Action<SceneBuilder, GameObject>[] MoreScreens { get; init; } = [];

    public override string Path => "Assets/Boot.scena";

    protected override void Build(SceneBuilder scene)
    {
        // They wake in this order: the app flow asks the first two as soon as it wakes, and the back button asks the app flow.
        scene.Add<TimedEventsManager>();
        scene.Add<PAOConfig>();
        GameObject asleep = LoadingStage.Build(scene, "Snail asleep");
        asleep.IsActive = false;
        scene.Draw("asleep.svg", asleep);
        scene.Add(new AppFlowManager { loadingScreen = asleep, backgroundCamera = AddBackground(scene) });
        BackButton.Build(scene);
        scene.Add(new IdleNotifier { notificationSounds = [scene.Sound("anybody-there-1"), scene.Sound("anybody-there-2")] });
        ParentsPanel.Build(scene);

        GameObject screens = scene.Add("Loading screens");
        ScarfChase.Build(scene, screens);
        WoollySheep.Build(scene, screens);
        foreach (Action<SceneBuilder, GameObject> build in MoreScreens) build(scene, screens);
    }

    /// <summary>Paints the ground below all other cameras, and sees nothing itself.</summary>
    static Camera AddBackground(SceneBuilder scene) => scene.Add("Background").Add(new Camera
    {
        Depth = -100,
        Layers = 0,
        Background = new Color(31, 74, 88),
    });
}
