namespace Pao.Engine;

/// <summary>Something under way that a routine can wait for.</summary>
public interface ICompletion
{
    bool IsDone { get; }
}
