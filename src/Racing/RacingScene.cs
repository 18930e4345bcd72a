using Mox.Kaprio;

namespace Pao.Racing;

/// <summary>
/// The runaways: at night the things of the house put on wheels. One scene, and in it one screen after the other, each an inactive
/// template (see <see cref="SceneBehaviour"/>):
/// <code>
/// splash → garage → track choice → flag → race → finish → garage
///             ↕ reset → splash
/// </code>
/// </summary>
/// <remarks>Drawings and sounds are named from this folder: <c>scene.Draw("Track/quilt.svg", screen, isSeenLater: true)</c>.</remarks>
public sealed class RacingScene : GameScene
{
    protected override string Drawing => "Screens/shutter.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        Darkness.Build(scene, View, Color.White);
        var screens = new ScreenBuilder(
            scene, View.GameObject.Add<CameraController>(), Shutter.Build(scene, stage), stage.Need<SoundShelf>().clips);

        Clip tinkering = scene.Music("tinkering", "Screens/music"), homecoming = scene.Music("homecoming", "Screens/music");
        SceneBehaviour splash = screens.Add("Splash"), garage = screens.Add("Garage", tinkering),
            reset = screens.Add("Reset"), choice = screens.Add("Track choice", tinkering),
            flag = screens.Add("Flag"), finish = screens.Add("Finish", homecoming);
        SceneBehaviour[] races = [.. Tracks.All.Select((_, track) => screens.Add($"Race {track}"))];
        flag.useLoadingIndicator = true;
        (splash.nextScene, garage.nextScene, choice.nextScene) = (garage.GameObject, choice.GameObject, flag.GameObject);
        (flag.nextScene, finish.nextScene, reset.nextScene) = (races[0].GameObject, garage.GameObject, garage.GameObject);

        Wardrobe wardrobe = Wardrobe.Build(scene, VehicleBuilder.BuildAll(scene));
        SplashScreen.Build(scene, splash);
        GarageScreen.Build(scene, kit, garage, wardrobe, reset.GameObject);
        garage.painting = Graphics.Painting;
        ResetScreen.Build(scene, reset, ParentsGate.Build(scene), splash.GameObject);
        reset.painting = Graphics.Painting;
        FlagScreen.Build(scene, flag);
        TrackChoiceScreen.Build(scene, choice, wardrobe, flag, races);
        choice.painting = Graphics.Painting;
        foreach ((int track, SceneBehaviour race) in races.Index())
        {
            race.nextScene = finish.GameObject;
            RaceScreen.Build(scene, kit, race, wardrobe.vehiclePrefabs, garage.GameObject, Tracks.All[track]);
            race.painting = Graphics.Painting;
        }
        FinishScreen.Build(scene, finish, kit);

        ScreenChain chain = scene.Add(new ScreenChain { first = splash.GameObject });
        kit.hand.Shows(Next);
        scene.Add(new AnimalLesson { kit = kit });
        scene.Add(new PouringLesson { kit = kit });
        kit.again.OnTap(chain, c => c.GoOn());
        DeveloperCorner.Build(scene, new RaceCheats
        {
            garage = garage.Need<VehiclesController>(),
            finish = finish.GameObject.GetInChildren<FinishCandyController>(includeInactive: true)!,
            boost = scene.Add(new BoostVehicleButtonBehaviour
            {
                boostedEngineIdle = scene.VehicleSound("bed"),
                boostedEngineAccelerate = scene.VehicleSound("washing-machine"),
            }),
        });
    }

    /// <summary>The pedal that leads on from the garage, or the one that drives.</summary>
    internal static Hint? Next()
    {
        if (World.Scenes.Find("pedal") is { } way) return new Hint(way);
        if (World.Scenes.Find<DifficultyController>() is { } choice) return new Hint(choice.myDifficultyButtons[0].GameObject);
        return World.Scenes.Find<GameController>() is { isControlsDisabled: false } ? new Hint(World.Scenes.Find("gas")!) { Rest = 2 }
            : null;
    }
}
