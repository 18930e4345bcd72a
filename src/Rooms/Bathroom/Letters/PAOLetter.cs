namespace Pao.Rooms.Bathroom;

/// <summary>A letter that sounds when it is pressed, and pops up again.</summary>
[Requires(typeof(AudioSource))]
public sealed class PAOLetter : Component
{
    const float pressedTime = 0.2f, Loudness = 0.75f;

    public required Clip letterSound;

    /// <summary>The raised letter. The pressed one is drawn behind it.</summary>
    public required GameObject buttonUpGraphic;

    public bool isDisabled;

    internal PAOLetterController? letterController;

    bool isPressed;

    public void OnLetterClicked()
    {
        if (isPressed || isDisabled) return;
        isPressed = true;
        buttonUpGraphic.IsActive = false;
        AudioSource mouth = Need<AudioSource>();
        mouth.Stop(); // It may still be saying itself.
        mouth.PlayOneShot(letterSound, Loudness);
        CallLater(nameof(UnpressButton), pressedTime);
        letterController?.OnLetterClicked(GameObject);
    }

    protected override void OnDisable()
    {
        CancelCalls(nameof(UnpressButton));
        UnpressButton();
    }

    void UnpressButton()
    {
        buttonUpGraphic.IsActive = true;
        isPressed = false;
    }
}
