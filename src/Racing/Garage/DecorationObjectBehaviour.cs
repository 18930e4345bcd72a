namespace Pao.Racing;

/// <summary>A decoration that sits on a vehicle. Each kind has a behaviour of its own beside this one.</summary>
public sealed class DecorationObjectBehaviour : Component
{
    /// <summary>Among all decorations.</summary>
    public int index;

    public int myAttachPointIndex;

    /// <summary>The one that a finger took last.</summary>
    public static DecorationObjectBehaviour? Dragged { get; private set; }

    public void Follow(Gesture gesture)
    {
        Dragged = this;
        Position = gesture.InWorld();
    }
}
