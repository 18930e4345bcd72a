namespace Pao.Racing;

/// <summary>A decoration that sits on a vehicle. Each kind has a behaviour of its own beside this one.</summary>
public sealed class DecorationObjectBehaviour : Component
{
    /// <summary>Among all decorations.</summary>
    public int index;

    public int myAttachPointIndex;

    public void Follow(Gesture gesture) => Position = gesture.InWorld();

    /// <summary>It was dragged along the vehicle in the garage, or off it.</summary>
    public void LetGo() => World.Scenes.Find<VehiclesController>()?.DropDecoration(this);
}
