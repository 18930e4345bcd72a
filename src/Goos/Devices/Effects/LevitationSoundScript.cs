namespace Pao.Goos;

/// <summary>The hum of something that floats: the faster, the higher. At rest it dies away.</summary>
[Requires(typeof(AudioSource))]
public sealed class LevitationSoundScript : Component
{
    const float UsualSpeed = 7, Highest = 1.5f, Follow = 0.04f;

    Vector3 before;

    AudioSource Audio => field ??= Need<AudioSource>();

    protected override void Awake()
    {
        Audio.Pitch = Audio.Volume = 0;
        before = Position;
    }

    protected override void Update()
    {
        if (Time.Delta == 0) return;
        float speed = Vector3.Distance(Position, before) / Time.Delta;
        before = Position;
        Audio.Pitch += (Math.Min(speed / UsualSpeed, Highest) - Audio.Pitch) * Follow;
        Audio.Volume = Math.Min(Audio.Pitch, 1);
    }
}
