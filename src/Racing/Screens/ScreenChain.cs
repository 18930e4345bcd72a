namespace Pao.Racing;

/// <summary>Shows the first screen, and lets what belongs to no screen go on to the next one.</summary>
public sealed class ScreenChain : Component
{
    public required GameObject first;

    public static SceneBehaviour? Current => World.Scenes.Find<SceneBehaviour>();

    public void GoOn() => Current?.PressButton();

    protected override void Start() => first.Copy().IsActive = true;

    /// <summary>The hub must be heard again, also when the child left in the middle of a fade.</summary>
    protected override void OnDestroy() => Sound.Volume = 1;
}
