namespace Pao.Games.Flight;

/// <summary>Snow that lights up under a finger while there is nobody to steer.</summary>
public sealed class Twinkle : Component
{
    const float InFront = 9, Softly = 0.4f;

    public ParticleSystem sparks = null!;
    public Clip? ring;

    protected override void OnEnable() => Gestures.TouchStart += Answer;

    protected override void OnDisable() => Gestures.TouchStart -= Answer;

    void Answer(Gesture gesture)
    {
        if (Bird.instance.cameraDriverReady && !Bird.instance.isDead) return;
        sparks.Position = gesture.WorldPoint(InFront);
        sparks.Emit(9);
        Sound.Play(ring, Softly);
    }
}
