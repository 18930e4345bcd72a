namespace Pao.Games.TalkBack;

/// <summary>An open mouth, as wide as its voices are loud.</summary>
public sealed class Lips : Component
{
    const float Narrowest = 0.25f, Widest = 1.2f, Gain = 3;

    public required AudioSource[] voices;

    protected override void Update()
    {
        float loudness = voices.Max(voice => voice.GetPeak(512));
        GameObject.LocalScale = new Vector3(1, Math.Clamp(Narrowest + Gain * loudness, Narrowest, Widest), 1);
    }
}
