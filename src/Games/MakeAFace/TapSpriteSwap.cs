namespace Pao.Games.MakeAFace;

/// <summary>Looks pressed while a finger is on it.</summary>
public sealed class TapSpriteSwap : Component
{
    public required GameObject buttonUp, buttonDown;

    public void OnTouchDown() => Show(isPressed: true);

    public void OnTouchUp() => Show(isPressed: false);

    void Show(bool isPressed) => (buttonUp.IsActive, buttonDown.IsActive) = (!isPressed, isPressed);
}
