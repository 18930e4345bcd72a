namespace Pao.Engine;

/// <summary>An open microphone with one channel. Disposing switches it off.</summary>
public interface IMicrophone : IDisposable
{
    /// <summary>Samples a second.</summary>
    int Rate { get; }

    /// <summary>What was heard since the last call. Good until the next one.</summary>
    ReadOnlySpan<float> Take();
}
