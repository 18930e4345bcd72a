namespace Pao.Games.Flight;

/// <summary>Snow that lights up under a finger while there is nobody to steer.</summary>
public sealed class Twinkle : Component, IHearsTouches
{
    const float InFront = 9, Softly = 0.4f;

    public required ParticleSystem sparks;
    public required Clip ring;

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (Bird.instance.cameraDriverReady && !Bird.instance.isDead) return;
        sparks.Position = gesture.WorldPoint(InFront);
        sparks.Emit(9);
        Sound.Play(ring, Softly);
    }
}
