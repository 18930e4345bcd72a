namespace Pao.Shell.Snowman;

/// <summary>Moves with what the snowman says, in the voice that goes with its face.</summary>
public sealed class SnowMouth : Component
{
    const float Widest = 1.7f, Loud = 0.3f;

    readonly float[] heard = new float[256];

    public required AudioSource voice;
    public float pitch = 1;

    protected override void OnEnable() => voice.Pitch = pitch;

    protected override void Update()
    {
        float loudness = 0;
        if (voice.IsPlaying)
        {
            voice.GetOutput(heard);
            foreach (float sample in heard) loudness = Math.Max(loudness, MathF.Abs(sample));
        }
        float open = float.Lerp(1, Widest, Math.Min(1, loudness / Loud));
        GameObject.LocalScale = new Vector3(1, float.Lerp(GameObject.LocalScale.Y, open, 0.4f), 1);
    }
}
