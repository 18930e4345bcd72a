namespace Pao.Engine;

/// <summary>An open microphone with one channel. Disposing switches it off.</summary>
public interface IMicrophone : IDisposable
{
    /// <summary>Samples a second.</summary>
    int Rate { get; }

    /// <summary>It was unplugged, or its sound server has ended: nothing more will come.</summary>
    bool IsLost { get; }

    /// <summary>What was heard since the last call. Good until the next one.</summary>
    ReadOnlySpan<float> Take();
}
