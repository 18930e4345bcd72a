namespace Pao.Games.Climbing;

/// <summary>A button that looks pressed while a finger is on it.</summary>
public sealed class StretchyRavavAgainButton : Component
{
    public required SpriteRenderer btnAgain, btnAgainClicked;

    public void Custom_TouchStart() => Show(isPressed: true);

    public void Custom_TouchUp() => Show(isPressed: false);

    protected override void Start() => Show(isPressed: false);

    /// <summary>Only the pictures change: the object that was touched has to stay until the finger leaves.</summary>
    void Show(bool isPressed) => (btnAgain.Enabled, btnAgainClicked.Enabled) = (!isPressed, isPressed);
}
