namespace Pao.Engine;

/// <summary>Something that takes a while and that a routine can wait for.</summary>
public interface ICompletion
{
    bool IsDone { get; }
}
