namespace Pao.Engine;

public sealed class Distortion : Effect
{
    /// <summary>From 0 (none) to 1.</summary>
    public float Amount { get; set; }

    internal override void Process(Span<float> stereo)
    {
        float amount = Amount;
        if (amount <= 0) return;
        float drive = 1 + amount * 30;
        float level = 1 / (MathF.Tanh(Math.Min(drive, 4)) * (1 + amount)); // what is driven hard would also be loud
        foreach (ref float sample in stereo) sample = MathF.Tanh(sample * drive) * level;
    }
}
