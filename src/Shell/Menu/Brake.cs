namespace Pao.Shell.Menu;

/// <summary>Stops the train as soon as a finger comes down in its panel, and leaves the finger to what it touches there.</summary>
public sealed class Brake : Component, IHearsTouches
{
    public required MinigamePanelToggle toggle;

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked?.IsWithin(toggle.infoPanel) == true) toggle.StopFirstTimeAnim();
    }
}
