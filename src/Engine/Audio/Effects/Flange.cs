namespace Pao.Engine;

/// <summary>The sound and a copy that runs a little late, now more, now less: a passing jet.</summary>
public sealed class Flange : Effect
{
    const float ShortestDelay = 48, Range = 300;

    readonly DelayLine line = new(1024);
    float phase;

    /// <summary>Sweeps per second.</summary>
    public float Speed { get; set; } = 0.3f;

    public float Depth { get; set; } = 0.8f;
    public float Amount { get; set; } = 0.5f;

    internal override void Process(Span<float> stereo)
    {
        float speed = Speed / Mixer.Rate, amount = Amount, depth = Depth * Range / 2;
        for (int i = 0; i < stereo.Length; i += 2)
        {
            phase = (phase + speed) % 1;
            var dry = new Vector2(stereo[i], stereo[i + 1]);
            line.Add(dry);
            var mixed = Vector2.Lerp(dry, line.Read(ShortestDelay + depth * (1 - MathF.Cos(MathF.Tau * phase))), amount);
            stereo[i] = mixed.X;
            stereo[i + 1] = mixed.Y;
        }
    }
}
