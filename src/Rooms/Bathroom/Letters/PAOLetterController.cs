namespace Pao.Rooms.Bathroom;

/// <summary>A word of letters. Pressed in the right order, they celebrate.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class PAOLetterController : Component
{
    const float Suspense = 0.6f;

    /// <summary>The letters' objects as they have to be pressed. Equal names stand for the same letter.</summary>
    public required GameObject[] letterOrder;

    public required Clip successSound;

    public bool isAnimating;

    /// <summary>One more than the letters that were right so far.</summary>
    int clickCount = 1;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnLetterClicked(GameObject letter)
    {
        if (letter.Name == letterOrder[clickCount - 1].Name) clickCount++;
        else clickCount = letter.Name == letterOrder[0].Name ? 2 : 1;
        if (clickCount <= letterOrder.Length) return;
        DisableLetters();
        CallLater(nameof(OnCorrectOrder), Suspense);
    }

    /// <summary>Called at the end of the celebration.</summary>
    public void ResetLogo()
    {
        EnableLetters();
        clickCount = 1;
        isAnimating = false;
    }

    protected override void Start()
    {
        Audio.Clip = successSound;
        foreach (GameObject letter in letterOrder) letter.Need<PAOLetter>().letterController = this;
    }

    protected override void OnDisable()
    {
        CancelCalls();
        ResetLogo();
    }

    void OnCorrectOrder() => DoAnimation();

    void DoAnimation()
    {
        isAnimating = true;
        Need<Animator>().Trigger("Success");
        Audio.Play();
    }

    void DisableLetters() => SetLettersDisabled(true);

    void EnableLetters() => SetLettersDisabled(false);

    void SetLettersDisabled(bool disabled)
    {
        foreach (GameObject letter in letterOrder) letter.Need<PAOLetter>().isDisabled = disabled;
    }
}
