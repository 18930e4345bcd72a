namespace Pao.Games.Letters;

/// <summary>A letter with something above it, each a shape of its own: the ring may be painted before the A.</summary>
public sealed class CompoundShape : Component
{
    public required List<Shape> shapes;

    /// <summary>The first part that isn't done; -1 when all are.</summary>
    public int GetCurrentShapeIndex() => shapes.FindIndex(shape => !shape.completed);

    public bool IsCompleted() => shapes.TrueForAll(shape => shape.completed);
}
