namespace Pao.Racing;

/// <summary>A candy in the box that jumps when it is touched.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(AudioSource))]
public sealed class ScoreCandyTapPhysicsBehaviour : Component
{
    public required Clip tapAudio;
    public float tapForce = 7;

    public void Jump()
    {
        Need<Rigidbody2D>().AddImpulse(new Vector2(0, tapForce));
        Need<AudioSource>().PlayOneShot(tapAudio);
    }
}
