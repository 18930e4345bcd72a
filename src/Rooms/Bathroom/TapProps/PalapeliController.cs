/*
 * Play sounds the clip through the object's own audio source and turns the object by 360 *
 * rotateAmount degrees, 1080 by default, slowing towards the end.
 */
namespace Pao.Rooms.Bathroom;

/// <summary>Something that spins when touched.</summary>
[Requires(typeof(AudioSource))]
public sealed class PalapeliController : Component
{
    public required Clip clip;

    /// <summary>In full turns.</summary>
    public float rotateAmount = 3;

    public float rotateTime = 2;

    public void Play()
    {
        AudioSource source = Need<AudioSource>();
        source.Clip = clip;
        source.Play();
        GameObject.RotateBy(360 * rotateAmount, rotateTime, Ease.OutQuad);
    }
}
