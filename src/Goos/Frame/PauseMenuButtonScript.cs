namespace Pao.Goos;

/// <summary>
/// Lets night fall over the level: the goos rest, the music is soft, and one may begin anew or go to the map. The moon wants to be held
/// for a moment, so that no child does it by accident; a tap only makes it wobble, and a hand shows how. By night a tap brings the day.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class PauseMenuButtonScript : Component
{
    const float FallTime = 0.35f, HoldTime = 0.75f;

    /// <summary>The buttons come when the night has fallen. Else they would slip by under fingers that still reach for a goo.</summary>
    public required GameObject pauseMenu, buttons;

    public required GameObject[] goos;
    public required GoalScript forestGoalScript;
    public required GuidingHand hand;
    public required HoldRing ring;
    public required Clip pauseBuildupSound, pauseSound, wakeSound;

    double pressTime;
    bool pressed;

    AudioSource Audio => field ??= Need<AudioSource>();

    public bool IsPaused => pauseMenu.IsActive;

    public bool AreGoosWinning => forestGoalScript.levelFinished;

    public void Pressed()
    {
        pressed = true;
        if (IsPaused) return;
        pressTime = Time.Now;
        Audio.Clip = pauseBuildupSound;
        Audio.Play();
    }

    public void Released()
    {
        if (!pressed) return; // it has been held long enough
        StopPressing();
        if (IsPaused) Resume();
        else if (!AreGoosWinning) ShowHow();
    }

    public void ActivateEvent()
    {
        StopPressing();
        if (AreGoosWinning || IsPaused) return;
        hand.Vanish();
        Sound.Play(pauseSound);
        (pauseMenu.IsActive, buttons.IsActive) = (true, false);
        pauseMenu.MoveFrom(Axis.Y, 11, FallTime, Ease.OutCubic, Space.Local).Then(this, nameof(ShowButtons));
        FreezeGoos();
        MusicControl.Instance?.MusicVolumeToHalf();
    }

    public void Resume()
    {
        if (!IsPaused) return;
        Sound.Play(wakeSound);
        pauseMenu.IsActive = false;
        UnfreezeGoos();
        MusicControl.Instance?.MusicVolumeToFull();
    }

    protected override void Update()
    {
        float held = pressed && !IsPaused ? (float)(Time.Now - pressTime) / HoldTime : 0;
        ring.Show(held);
        if (held > 1) ActivateEvent();
        if (IsPaused && AreGoosWinning) Resume(); // the last one was still sliding into the bath
    }

    void ShowButtons() => buttons.IsActive = true;

    void StopPressing()
    {
        pressed = false;
        Audio.Stop();
    }

    void ShowHow()
    {
        GameObject.PunchRotation(14, 0.7f);
        hand.Insist(new Hint(GameObject) { Rest = HoldTime });
    }

    void FreezeGoos() => Tell(Messages.DisableTouch, Messages.DisableSound);

    void UnfreezeGoos()
    {
        Tell(Messages.EnableTouch);
        if (!AreGoosWinning) Tell(Messages.EnableSound); // else they only cheer
    }

    void Tell(params ReadOnlySpan<string> messages)
    {
        foreach (string message in messages) goos.Send(message, required: false);
    }
}
