namespace Pao.Games.Disco;

public sealed partial class DiscoBtnColorController : IHearsTouches
{
    const int AgainReleased = 0, AgainPressed = 1;

    /// <summary>Each button has its note of the song's scale.</summary>
    static readonly float[] notes = [0.5f, 0.595f, 0.667f, 0.749f, 0.891f];

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked is not { } picked) return;
        if (picked == btnAgain) Show(btnAgain, AgainPressed);
        else if (buttons.Contains(picked)) Press(picked);
        else if (picked == btnDanceBtn) Stir(buttons.MinBy(button => Vector3.Distance(button.Position, gesture.WorldPoint(10)))!);
    }

    void IHearsTouches.OnTouchUp(Gesture gesture)
    {
        if (gesture.Picked is not { } picked) return;
        if (picked == btnAgain)
        {
            if (!btnAgain.Need<TouchArea>().Enabled) return;
            Show(btnAgain, AgainReleased);
            btnAgain.Need<TouchArea>().Enabled = false;
            Audio.PlayOneShot(audioBtnAgain);
            MoveDanceButtons(false);
        }
        // After a wrong one all keep their faces until they have left.
        else if (buttons.Contains(picked) && picked.Need<TouchArea>().Enabled)
            Show(picked, btnState[picked] && !clicked ? Lit : Normal);
    }

    /// <summary>Before and after a dance they sleep on.</summary>
    void Stir(GameObject button)
    {
        button.PunchRotation(14, 0.6f);
        Sound(button);
    }

    void Press(GameObject button)
    {
        animBtn.Trigger("Clicked");
        bool isHit = btnState[button] && !clicked, isForgiven = Time.Now - rightAt.GetValueOrDefault(button, double.MinValue) < Forgiven;
        if (!isHit && !isForgiven)
        {
            Miss(button);
            return;
        }
        rightAt[button] = Time.Now;
        if (isHit) Hit(button);
        else Sound(button);
    }

    void Hit(GameObject button)
    {
        Show(button, Pressed);
        clicked = true;
        clickCount++;
        Sound(button);
        UpdateScore();
        DiscoController.instance!.CountClicks(clickCount);
        if (!startGame) return;
        DiscoController.instance.ShowGhettoBlaster(true);
        startGame = false;
        firstWait = StartRoutine(FirstBtnClicked());
    }

    void Miss(GameObject button)
    {
        Show(button, Wrong);
        CancelCalls(nameof(ChangeActiveButton));
        firstWait?.Stop();
        Audio.PlayOneShot(audioBtnError);
        DiscoController.instance!.RavavFalls();
        MoveDanceButtons(true);
    }

    /// <summary>In tune with the music, which rises.</summary>
    void Sound(GameObject button)
    {
        AudioSource bell = button.Need<AudioSource>();
        bell.Pitch = notes[buttons.IndexOf(button)] * DiscoController.instance!.audioSourceMusic.Pitch;
        bell.PlayOneShot(audioBtn);
    }

    IEnumerator<Wait> FirstBtnClicked()
    {
        yield return Wait.Seconds(danceSpeed);
        ChangeActiveButton();
    }
}
