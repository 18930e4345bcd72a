namespace Pao.Games.Disco;

/// <summary>Its cone jumps as loud as the music is.</summary>
public sealed class Loudspeaker : Component
{
    const float Gain = 1.6f, Most = 0.25f;

    public required AudioMeasureCS measure;

    protected override void Update() => GameObject.LocalScale = new Vector3(1 + MathF.Min(Most, Gain * measure.RmsValue));
}
