namespace Pao.Goos.Journey;

/// <summary>What lines on a map lead to.</summary>
public abstract class LinePoint : Component
{
    /// <summary>Whether anybody can go there yet.</summary>
    public abstract bool levelActive { get; }
}
