namespace Pao.Racing;

/// <summary>
/// The runaways: at night the things of the house put on wheels. One scene, and in it one screen after the other, each an inactive
/// template (see <see cref="SceneBehaviour"/>):
/// <code>
/// splash → garage → track choice → flag → race → finish → garage
/// </code>
/// </summary>
/// <remarks>Drawings and sounds are named from this folder: <c>scene.Draw("Track/quilt.svg", screen, isSeenLater: true)</c>.</remarks>
public sealed class RacingScene : GameScene
{
    protected override string Drawing => "Screens/shutter.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        kit.isToy = true;
        View.GameObject.Add<CameraController>();
        var screens = new ScreenBuilder(scene, Shutter.Build(scene, stage), stage.Get<SoundShelf>()!.clips);

        SceneBehaviour splash = screens.Add("Splash"), garage = screens.Add("Garage"), flag = screens.Add("Flag"),
            race = screens.Add("Race"), finish = screens.Add("Finish");
        (splash.nextScene, garage.nextScene, flag.nextScene) = (garage.GameObject, flag.GameObject, race.GameObject);
        (race.nextScene, finish.nextScene) = (finish.GameObject, garage.GameObject);

        SplashScreen.Build(scene, splash);
        GarageScreen.Build(scene, garage);
        FlagScreen.Build(scene, flag);
        RaceScreen.Build(scene, race, track: 0);
        FinishScreen.Build(scene, finish, kit);

        ScreenChain chain = scene.Add<ScreenChain>(c => c.first = splash.GameObject);
        kit.again.OnTap(chain, c => c.GoOn());
    }
}
