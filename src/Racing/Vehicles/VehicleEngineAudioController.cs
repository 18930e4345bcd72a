namespace Pao.Racing;

/// <summary>Lets one of the vehicle's four loops be heard at a time: idling, driving, braking or going backwards.</summary>
public sealed class VehicleEngineAudioController : Component
{
    const float Backwards = 0.5f;

    public required VehicleEngine myEngine;
    public required VehicleBrakes myBrakes;

    (AudioSource Source, float Volume) engine, idle, brakes, reverse;

    protected override void Start()
    {
        engine = Remember(myEngine.myEngineAudioSource!);
        idle = Remember(myEngine.myIdleAudioSource!);
        brakes = Remember(myBrakes.myBrakesAudioSource!);
        reverse = Remember(myBrakes.myReverseAudioSource!);

        static (AudioSource, float) Remember(AudioSource source) => (source, source.Volume);
    }

    /// <summary>Other loops, as loud as can be.</summary>
    public void Boost(Clip? idling, Clip? driving)
    {
        (engine, idle) = ((engine.Source, 1), (idle.Source, 1));
        (engine.Source.Clip, idle.Source.Clip) = (driving, idling);
        engine.Source.Play();
        idle.Source.Play();
    }

    protected override void FixedUpdate()
    {
        bool isReversing = myBrakes.isDecelerating && Need<Rigidbody2D>().Velocity.X < Backwards;
        bool isBraking = myBrakes.isDecelerating && !isReversing;
        bool isPulling = !myBrakes.isDecelerating && myEngine.currentPower > 0;
        Hear(engine, isPulling || isBraking);
        Hear(brakes, isBraking);
        Hear(reverse, isReversing);
        Hear(idle, !myBrakes.isDecelerating && !isPulling);

        static void Hear((AudioSource Source, float Volume) sound, bool isHeard) => sound.Source.Volume = isHeard ? sound.Volume : 0;
    }
}
