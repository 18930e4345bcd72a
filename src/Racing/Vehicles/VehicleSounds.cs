namespace Pao.Racing;

/// <summary>The loops that a vehicle makes while it drives. Each engine hums on C, and rises by one octave.</summary>
static class VehicleSounds
{
    public static Clip VehicleSound(this SceneBuilder scene, string name) => Clip.Load(scene.File($"Vehicles/sounds/{name}.ogg"));

    public static void Add(SceneBuilder scene, GameObject vehicle, Rig rig, VehicleEngine engine, VehicleBrakes brakes)
    {
        engine.myEngineAudioSource = Loop("engine", rig.Name, 0.5f);
        engine.myIdleAudioSource = Loop("idle", rig.Name, 0.22f);
        if (rig.Whistles) engine.fullPowerSound = scene.VehicleSound(rig.Name + "-whistle");
        brakes.myBrakesAudioSource = Loop("brakes", "brakes", 0.3f);
        brakes.myReverseAudioSource = Loop("reverse", "reverse", 0.35f);
        Loop("wind", "wind", 0).GameObject.Add<VehicleWindAudioController>();
        vehicle.Add(new VehicleEngineAudioController { myEngine = engine, myBrakes = brakes });

        AudioSource Loop(string name, string sound, float volume) => scene.Add(name, vehicle).Add(new AudioSource
        {
            Clip = scene.VehicleSound(sound),
            Volume = volume,
            Loop = true,
            PlayOnAwake = true,
        });
    }
}
