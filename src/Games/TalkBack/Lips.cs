namespace Pao.Games.TalkBack;

/// <summary>An open mouth, as wide as its voices are loud.</summary>
public sealed class Lips : Component
{
    const float Narrowest = 0.25f, Widest = 1.2f, Gain = 3;

    public required AudioSource[] voices;

    readonly float[] heard = new float[512];

    protected override void Update()
    {
        float loudness = 0;
        foreach (AudioSource voice in voices)
        {
            if (!voice.IsPlaying) continue;
            voice.GetOutput(heard);
            foreach (float sample in heard) loudness = MathF.Max(loudness, MathF.Abs(sample));
        }
        GameObject.LocalScale = new Vector3(1, Math.Clamp(Narrowest + Gain * loudness, Narrowest, Widest), 1);
    }
}
