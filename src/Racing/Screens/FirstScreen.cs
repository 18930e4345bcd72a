namespace Pao.Racing;

/// <summary>Shows the screen that the game begins with.</summary>
public sealed class FirstScreen : Component
{
    public GameObject screen = null!;

    protected override void Start() => screen.Copy().IsActive = true;

    /// <summary>The hub must be heard again, also when the child left in the middle of a fade.</summary>
    protected override void OnDestroy() => Sound.Volume = 1;
}
