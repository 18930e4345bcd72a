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
        GameObject start = scene.Add("start point", screen.GameObject);
        start.LocalPosition = new Vector3(TrackBuilder.StartX, 1.2f, 0);
        var race = screen.GameObject.Add(new GameController
        {
            currentPlayerVehicle = vehicles[0],
            RaceAbortFallbackScene = garage,
            startPoint = start,
            myRaceClock = screen.GameObject.Add(new RaceClockController
            {
                averageTime = land.AverageTime,
                printRaceTimeToUI = !AppConfig.IsReleaseBuild,
                raceStartEffectPrefab = effects.Start,
            }),
            collisionEffectPrefab = effects.DustOf(land),
            skidEffectPrefab = effects.SkidOf(land),
        });
        var input = screen.GameObject.Add(new PlayerInputController { touchEffect = effects.Touch });
        screen.GameObject.Add(new PedalLesson { kit = kit });
        screen.GameObject.Add(new ChildAtThePedals { kit = kit, race = race });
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
            marker.Add(new BoxCollider2D { Size = new Vector2(1, MarkerHeight), IsTrigger = true });
            marker.Add<T>();
        }
    }
}
