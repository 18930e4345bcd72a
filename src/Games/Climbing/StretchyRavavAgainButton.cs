namespace Pao.Games.Climbing;

/// <summary>A button that looks pressed while a finger is on it.</summary>
public sealed class StretchyRavavAgainButton : Component
{
    public required SpriteRenderer btnAgain, btnAgainClicked;

    public void Custom_TouchStart(Gesture gesture)
    {
        if (gesture.Picked == btnAgain.GameObject) Show(isPressed: true);
    }

    public void Custom_TouchUp(Gesture gesture)
    {
        if (gesture.Picked != null) Show(isPressed: false);
    }

    protected override void Start() => Show(isPressed: false);

    /// <summary>Only the pictures change: the object that was touched has to stay until the finger leaves.</summary>
    void Show(bool isPressed) => (btnAgain.Enabled, btnAgainClicked.Enabled) = (!isPressed, isPressed);
}
