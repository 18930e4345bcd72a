namespace Pao.Racing;

/// <summary>The wind about the ears: the faster the vehicle, the louder and higher.</summary>
[Requires(typeof(AudioSource))]
public sealed class VehicleWindAudioController : Component
{
    const float LowestPitch = 0.5f, Rise = 2;

    /// <summary>At which it is as loud as it gets.</summary>
    public float maxSpeed = 24;

    AudioSource Audio => field ??= Need<AudioSource>();
    Rigidbody2D VehicleBody => field ??= GameObject.GetInParents<Rigidbody2D>()!;

    protected override void FixedUpdate()
    {
        float share = VehicleBody.Velocity.Length() / maxSpeed;
        (Audio.Pitch, Audio.Volume) = (Rise * share + LowestPitch, share);
    }
}
