namespace Pao.Engine;

/// <summary>Changes the sound of a bus. Its settings may be written at any time.</summary>
public abstract class Effect
{
    /// <summary>Works in place on interleaved stereo, on the sound's own thread.</summary>
    internal abstract void Process(Span<float> stereo);
}
