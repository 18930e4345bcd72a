namespace Pao.Engine;

public sealed class Distortion : Effect
{
    /// <summary>How loud music usually is. It stays so, however hard it is driven.</summary>
    const float Usual = 0.125f;

    /// <summary>From 0 (none) to 1.</summary>
    public float Amount { get; set; }

    internal override void Process(Span<float> stereo)
    {
        float amount = Amount;
        if (amount <= 0) return;
        float drive = 1 + amount * 30;
        float level = Usual / MathF.Tanh(drive * Usual);
        foreach (ref float sample in stereo) sample = MathF.Tanh(sample * drive) * level;
    }
}
