namespace Pao.Goos;

/// <summary>Lets night fall over the level: the goos rest, the music is soft, and one may begin anew or go to the map.</summary>
public sealed class PauseMenuButtonScript : Component
{
    const float FallTime = 0.35f;

    public GameObject pauseMenu = null!;
    public GameObject[] goos = [];
    public GoalScript goal = null!;
    public Clip? pauseSound, wakeSound;

    public void ActivateEvent()
    {
        if (goal.IsFinished || pauseMenu.IsActive) return;
        Sound.Play(pauseSound);
        pauseMenu.IsActive = true;
        pauseMenu.MoveFrom(Axis.Y, 11, FallTime, Ease.OutCubic, Space.Local);
        Tell(Messages.DisableTouch, Messages.DisableSound);
        MusicControl.SetLoudness(0.5f);
    }

    public void Resume()
    {
        Sound.Play(wakeSound);
        pauseMenu.IsActive = false;
        Tell(Messages.EnableTouch, Messages.EnableSound);
        MusicControl.SetLoudness(1);
    }

    void Tell(params string[] messages)
    {
        foreach (string message in messages) goos.Send(message, required: false);
    }
}
