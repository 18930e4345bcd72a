namespace Pao.Rooms.Bedroom;

/// <summary>A mouse who pops up behind the curtain now and then. She is heard only while it is open.</summary>
[Requires(typeof(Animator))]
public sealed class MouseInWindowController : Component
{
    const int animationCount = 2;
    const float animationMinWait = 8, animationMaxWait = 10;

    static readonly string[] triggers = [.. Enumerable.Range(1, animationCount).Select(number => $"Animation_{number}")];

    public required AudioSource popUpSound, giggleSound;
    public required PAORoomCurtainController curtainController;

    /// <summary>Shows herself, and again some seconds later.</summary>
    public void StartAnimation()
    {
        CancelCalls(nameof(StartAnimation));
        Need<Animator>().Trigger(triggers[Chance.Next(animationCount)]);
        CallLater(nameof(StartAnimation), Chance.Float(animationMinWait, animationMaxWait));
    }

    protected override void OnEnable() => StartAnimation();

    protected override void OnDisable() => CancelCalls(nameof(StartAnimation));

    internal void PlayPopUpSound()
    {
        if (curtainController.curtainIsOpen) popUpSound.Play();
    }

    internal void PlayGiggleSound()
    {
        if (curtainController.curtainIsOpen) giggleSound.Play();
    }
}
