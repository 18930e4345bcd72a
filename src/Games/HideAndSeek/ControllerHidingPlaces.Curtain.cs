namespace Pao.Games.HideAndSeek;

/// <summary>What comes and goes around the game: those who say hello, the curtain, the row of stars and the button.</summary>
public sealed partial class ControllerHidingPlaces
{
    public const float ButtonAway = 10;

    const float ButtonShown = 2.3f, ButtonTime = 1, Breath = 0.3f;
    const float GroupShown = 0.45f, GroupAway = -10;
    const float BarShown = 5.7f, BarAway = 8.4f;
    const int Released = 0, Pressed = 1;

    static readonly (float Left, float Right, float Top) closed = (-7.9f, 7.4f, 6), open = (-24.5f, 24.5f, 9.1f);

    public void DelayedIntroSound() => introSound.Play();

    public void SetIntOutCharActive() => intOutCharacters.IsActive = false;

    public void ResetButton()
    {
        ShowButton(Released);
        Touchable(btnAgain, true);
    }

    public IEnumerator<Wait> ShowIntOutChar(bool show, float delay)
    {
        yield return Wait.Seconds(delay);
        if (show)
        {
            intOutCharacters.IsActive = true;
            intOutCharacters.MoveTo(Axis.Y, GroupShown, 0.7f, Ease.InQuad, Space.Local);
        }
        else intOutCharacters.MoveTo(Axis.Y, GroupAway, 0.8f, Ease.OutQuad, Space.Local).Then(this, nameof(SetIntOutCharActive));
    }

    public IEnumerator<Wait> ShowCurtain(bool show, float delay)
    {
        yield return Wait.Seconds(delay);
        if (show)
        {
            curtainTop.MoveTo(Axis.Y, closed.Top, 1.8f, space: Space.Local);
            curtainLeft.MoveTo(Axis.X, closed.Left, 1.8f, space: Space.Local).Delay(0.8f);
            curtainRight.MoveTo(Axis.X, closed.Right, 1.8f, space: Space.Local).Delay(0.8f);
            audioSourceCurtain.PlayOneShot(audioShowCurtain);
            OnCurtainCloses.Invoke();
            yield break;
        }
        curtainLeft.MoveTo(Axis.X, open.Left, 1.8f, Ease.InQuad, Space.Local);
        curtainRight.MoveTo(Axis.X, open.Right, 1.8f, Ease.InQuad, Space.Local);
        curtainTop.MoveTo(Axis.Y, open.Top, 1.5f, space: Space.Local).Delay(0.8f).Then(this, nameof(ShowCharacter));
        audioSourceCurtain.PlayOneShot(audioHideCurtain);
        StartRoutine(ShowProgressbar(true, 2));
    }

    public IEnumerator<Wait> ShowProgressbar(bool show, float delay)
    {
        yield return Wait.Seconds(delay);
        barY = show ? BarShown : BarAway;
        progressbar.MoveTo(Axis.Y, barY, 1, space: Space.Local);
    }

    protected override void Awake()
    {
        intOutCharacters.LocalPosition = intOutCharacters.LocalPosition with { Y = GroupAway };
        intOutCharacters.IsActive = false;
        curtainLeft.LocalPosition = curtainLeft.LocalPosition with { X = open.Left };
        curtainRight.LocalPosition = curtainRight.LocalPosition with { X = open.Right };
        curtainTop.LocalPosition = curtainTop.LocalPosition with { Y = open.Top };
        progressbar.LocalPosition = progressbar.LocalPosition with { Y = BarAway };
        btnAgain.LocalPosition = btnAgain.LocalPosition with { Y = ButtonAway };
        foreach (GameObject character in characters) character.IsActive = false;
    }

    /// <summary>The long hello is only for the first time.</summary>
    void Greet()
    {
        (float leave, float close, float reopen) = introWasPlayed ? (1.5f, 3, 6) : (7f, 8f, 11f);
        if (!introWasPlayed)
        {
            StartRoutine(ShowIntOutChar(true, 1));
            CallLater(nameof(DelayedIntroSound), 1.8f);
            introWasPlayed = true;
        }
        StartRoutine(ShowIntOutChar(false, leave));
        StartRoutine(ShowCurtain(true, close));
        StartRoutine(ShowCurtain(false, reopen));
    }

    void PressAgain()
    {
        Touchable(btnAgain, false);
        ShowButton(Pressed);
        CallLater(nameof(StartGame), Breath);
        btnAgain.MoveTo(Axis.Y, ButtonAway, ButtonTime, space: Space.Local).Then(this, nameof(ResetButton));
        audioSourceBtn.PlayOneShot(audioBtnAgain);
    }

    void ShowButton(int state)
    {
        for (int i = Released; i <= Pressed; i++) btnAgain.Children[i].IsActive = i == state;
    }
}
