namespace Pao.Games.TrickyCups;

/// <summary>
/// After some balls were found, a shuffle leaves all cups empty, and the hat of the octopus begins to wobble. Then the cups play on.
/// </summary>
public sealed class HatTrick : Component
{
    public const string Worn = "worn", Hop = "hop", Wobbling = "wobbling", Off = "off";

    const int Balls = 4;

    /// <summary>Until the curtains close. After as long again they open for the next act.</summary>
    const float TimeToLaugh = 1.8f;

    public required GameKit kit;
    public required TrickyCupsController game;
    public required Character guest;
    public required MinigameCurtainController curtains;
    public required Clip whereIsIt, hatMoves, hatHops, hatOff;

    int found;

    public bool IsUnderHat { get; private set; }

    public void Begin()
    {
        found = 0;
        IsUnderHat = game.isBallAway = false;
        kit.GoOn();
        kit.acorns.Begin(Balls);
        Need<Animator>().Play(Worn);
        // Switched on anew, it shows the ball first.
        game.Enabled = false;
        game.Enabled = true;
        game.BeginGame();
    }

    public void NoteFound()
    {
        found++;
        kit.acorns.Add();
        kit.Praise(game._activeCup!.GameObject.Position);
        guest.Cheer();
    }

    public void NoteMissed() => guest.ShakeHead();

    public void NoteShuffled()
    {
        if (found < Balls)
        {
            if (found == 0) guest.Say(whereIsIt);
            return;
        }
        game.ResetCups();
        IsUnderHat = game.isBallAway = true;
        Need<Animator>().Play(Wobbling);
        guest.Say(hatMoves);
    }

    public void TapHat()
    {
        bool hidesBall = IsUnderHat || kit.IsOver;
        Sound.Play(hidesBall ? hatOff : hatHops);
        Need<Animator>().Play(hidesBall ? Off : Hop);
        if (!IsUnderHat) return;
        IsUnderHat = false;
        guest.Cheer();
        kit.Celebrate();
        curtains.CloseAndOpen(TimeToLaugh);
        CallLater(nameof(Begin), 2 * TimeToLaugh);
    }

    /// <summary>Where the ball is, a child finds out alone; only the first time somebody helps.</summary>
    internal Hint? NextMove()
    {
        if (IsUnderHat) return new Hint(GameObject);
        return kit.IsOver || game.isShuffling || game._activeCup is not { _isClickable: true } cup
            ? null
            : new Hint(cup.cupFg) { IsAnswer = found > 0 };
    }
}
