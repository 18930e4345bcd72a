namespace Pao.Games.Labyrinth;

/// <summary>Switches its object on, whoever switched it off while the scene woke.</summary>
public sealed class ActivateOnStart : Component
{
    protected override void Start() => GameObject.IsActive = true;
}
