namespace Pao.Games.Flight;

/// <summary>The mouse at the other end of the night. Her animations tell the game what she does with the letter.</summary>
[Requires(typeof(Animator))]
public sealed class HiiriAnimReveiver : Component
{
    public const string GetEnvelope = "GetEnvelope", Sleepless = "Awake";

    public required GameObject kirjekuori, moonAwake, moonAsleep;
    public required AudioSource complaint;
    public required Clip joy;

    /// <summary>Says what is wrong, until the letter comes.</summary>
    public void Complain()
    {
        if (Need<Animator>().CurrentState == Sleepless && !complaint.IsPlaying) complaint.Play();
    }

    public void WaitAwake()
    {
        Need<Animator>().Play(Sleepless);
        LetMoonSleep(false);
    }

    public void ShowRestartGameButton() => GameControl.instance.ShowAgainButton();

    public void PlayCatchAudio()
    {
        GameControl.instance.PlayKirjeAudio(throwEnvelope: false);
        Sound.Play(joy);
    }

    /// <summary>A letter as large as that is a blanket.</summary>
    public void UnfoldLetter() => kirjekuori.IsActive = false;

    public void PlayEndSound()
    {
        GameControl.instance.PlayEndAudio();
        LetMoonSleep(true);
        Bird.instance.GoToRoost();
    }

    void LetMoonSleep(bool sleeps) => (moonAwake.IsActive, moonAsleep.IsActive) = (!sleeps, sleeps);
}
