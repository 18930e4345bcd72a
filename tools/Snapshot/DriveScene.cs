/*
 * Builds a race and an end screen and chains them, so that a race can be driven directly. The
 * level number picks both vehicle and track, and the End component prints the result once its
 * screen starts.
 */
using Pao.Racing;
using Pao.Shell;
using Pao.Shell.Games;

namespace Pao.Tools;

/// <summary>
/// A race without the way to it: any vehicle on any track. <c>--scene Drive --level 43</c> drives the spectacles (4) in the cheese cellar
/// (3).
/// </summary>
public sealed class DriveScene : GameScene
{
    public override string Folder => AppFiles.PathOf("Racing");

    protected override string Drawing => "Screens/shutter.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        Darkness.Build(scene, View, Color.White);
        var screens = new ScreenBuilder(
            scene, View.GameObject.Add<CameraController>(), Shutter.Build(scene, stage), stage.Need<SoundShelf>().clips);
        SceneBehaviour race = screens.Add("Race"), end = screens.Add("End");
        GameObject[] vehicles = VehicleBuilder.BuildAll(scene);
        // The tens choose the vehicle and the ones the track: 43 gives vehicle 4 on track 3. So
        // only the first ten tracks can be chosen.
        RaceScreen.Build(scene, kit, race, [vehicles[Level / 10]], end.GameObject, Tracks.All[Level % 10]);
        race.nextScene = end.GameObject;
        end.GameObject.Add(new End { kit = kit });
        scene.Add(new ScreenChain { first = race.GameObject });
    }

    sealed class End : Component
    {
        public required GameKit kit;

        protected override void Start()
        {
            // Reads what the race has left in the shared settings, so this screen must not start
            // before the race is over.
            float seconds = GeneralSettings.completedRaceTime;
            Console.WriteLine(FormattableString.Invariant($"{seconds:0.0} s, {GeneralSettings.playerExperience} candies"));
            kit.Celebrate();
        }
    }
}
