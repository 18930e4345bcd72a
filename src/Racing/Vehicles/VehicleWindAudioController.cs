namespace Pao.Racing;

/// <summary>The wind about the ears: the faster the vehicle, the louder and higher.</summary>
[Requires(typeof(AudioSource))]
public sealed class VehicleWindAudioController : Component
{
    const float LowestPitch = 0.5f, Rise = 2;

    /// <summary>At which it is as loud as it gets.</summary>
    public float maxSpeed = 24;

    AudioSource myWindAudio = null!;
    Rigidbody2D myVehicleBody = null!;

    protected override void Awake() => (myWindAudio, myVehicleBody) = (Need<AudioSource>(), GameObject.GetInParents<Rigidbody2D>()!);

    protected override void FixedUpdate()
    {
        float share = myVehicleBody.Velocity.Length() / maxSpeed;
        (myWindAudio.Pitch, myWindAudio.Volume) = (Rise * share + LowestPitch, share);
    }
}
