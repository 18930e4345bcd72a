using Mox.Kaprio.App;

namespace Pao.Racing;

/// <summary>The race on one of the tracks: what stands in the template of its screen.</summary>
public static class RaceScreen
{
    const float GarageX = -16, MarkerHeight = 20;

    public static void Build(SceneBuilder scene, GameKit kit, SceneBehaviour screen, GameObject[] vehicles, GameObject garage, Land land)
    {
        screen.isStaticCamera = false;
        var effects = new VehicleEffects(scene);
        var race = screen.GameObject.Add<GameController>(g =>
        {
            (g.currentPlayerVehicle, g.RaceAbortFallbackScene) = (vehicles[0], garage);
            g.startPoint = scene.Add("start point", screen.GameObject);
            g.startPoint.LocalPosition = new Vector3(TrackBuilder.StartX, 1.2f, 0);
            (g.collisionEffectPrefab, g.skidEffectPrefab) = (effects.DustOf(land), effects.SkidOf(land));
            g.myRaceClock = screen.GameObject.Add<RaceClockController>(c =>
                (c.averageTime, c.printRaceTimeToUI, c.raceStartEffectPrefab) =
                    (land.AverageTime, !AppConfig.IsReleaseBuild, effects.Start));
        });
        var input = screen.GameObject.Add<PlayerInputController>(i => i.touchEffect = effects.Touch);
        screen.GameObject.Add<PedalLesson>(l => l.kit = kit);
        screen.GameObject.Add<ChildAtThePedals>(c => (c.kit, c.race) = (kit, race));
        Artwork controls = RaceControls.Build(scene, screen.GameObject, input);
        race.finishEffect = Confetti.Prepare(scene, controls.GameObject, scene.VehicleSound("goal"));
        race.myRaceClock.myHourglass = controls.Piece("hourglass").Get<HourglassController>();

        AddMarker<StartingLineBehaviour>(0);
        AddMarker<ReturnToGarageAreaBehaviour>(GarageX);
        race.things = TrackBuilder.Build(scene, screen.GameObject, land);

        void AddMarker<T>(float x) where T : Component, new()
        {
            GameObject marker = scene.Add(typeof(T).Name, screen.GameObject);
            marker.LocalPosition = new Vector3(x, 0, 0);
            marker.Add<BoxCollider2D>(c => (c.Size, c.IsTrigger) = (new Vector2(1, MarkerHeight), true));
            marker.Add<T>();
        }
    }
}
