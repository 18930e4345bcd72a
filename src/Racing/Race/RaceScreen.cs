namespace Pao.Racing;

/// <summary>The race on one of the tracks: what stands in the template of its screen.</summary>
public static class RaceScreen
{
    public static void Build(SceneBuilder scene, GameKit kit, SceneBehaviour screen, GameObject[] vehicles, int track)
    {
        screen.isStaticCamera = false;
        var race = screen.GameObject.Add<GameController>(g =>
        {
            g.currentPlayerVehicle = vehicles[0];
            g.startPoint = scene.Add("start point", screen.GameObject);
            g.startPoint.LocalPosition = new Vector3(TrackBuilder.StartX, 1.2f, 0);
            g.myRaceClock = screen.GameObject.Add<RaceClockController>(c => c.averageTime = 47);
        });
        var input = screen.GameObject.Add<PlayerInputController>();
        screen.GameObject.Add<ChildAtThePedals>(c => (c.kit, c.race) = (kit, race));
        Artwork controls = RaceControls.Build(scene, kit, screen.GameObject, input);
        race.myRaceClock.myHourglass = controls.Piece("hourglass").Get<HourglassController>();

        TrackBuilder.Build(scene, screen.GameObject, track);
    }
}
