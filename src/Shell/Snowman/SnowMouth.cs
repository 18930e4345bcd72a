namespace Pao.Shell.Snowman;

/// <summary>Moves with what the snowman says, in the voice that goes with its face.</summary>
public sealed class SnowMouth : Component
{
    const float Widest = 1.7f, Loud = 0.3f;

    public required AudioSource voice;
    public float pitch = 1;

    protected override void OnEnable() => voice.Pitch = pitch;

    protected override void Update()
    {
        float open = float.Lerp(1, Widest, Math.Min(1, voice.GetPeak(256) / Loud));
        GameObject.LocalScale = new Vector3(1, float.Lerp(GameObject.LocalScale.Y, open, 0.4f), 1);
    }
}
