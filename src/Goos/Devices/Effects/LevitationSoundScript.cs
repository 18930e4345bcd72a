namespace Pao.Goos;

/// <summary>The hum of something that floats: the faster, the higher. At rest it dies away.</summary>
[Requires(typeof(AudioSource))]
public sealed class LevitationSoundScript : Component
{
    const float UsualSpeed = 7, Highest = 1.5f, Follow = 0.04f;

    AudioSource aud = null!;
    Vector3 before;

    protected override void Awake()
    {
        aud = Need<AudioSource>();
        aud.Pitch = aud.Volume = 0;
        before = Position;
    }

    protected override void Update()
    {
        if (Time.Delta == 0) return;
        float speed = Vector3.Distance(Position, before) / Time.Delta;
        before = Position;
        aud.Pitch += (Math.Min(speed / UsualSpeed, Highest) - aud.Pitch) * Follow;
        aud.Volume = Math.Min(aud.Pitch, 1);
    }
}
