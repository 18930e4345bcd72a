namespace Pao.Games.Labyrinth;

/// <summary>Its object is on in its first frame. What is off by then has no first frame yet, and stays so.</summary>
public sealed class ActivateOnStart : Component
{
    protected override void Start() => GameObject.IsActive = true;
}
