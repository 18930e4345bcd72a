/*
 * Runs the theatre around each round: the curtain, the applause and the way on to another game.
 * Begin opens the curtain, and opening it deals a round through Init. ErrorFound calls
 * GameComplete once enough is found, which starts the encore and brings in the play again button.
 * From there PlayAgain shuts and reopens the curtain, while GoOn leaves for the next picture.
 */
using Mox.Kaprio.Analytics;

namespace Pao.Games.FindTheDifference;

public sealed partial class FindTheDifferenceController
{
    /// <summary>Where the parts of the curtain hang.</summary>
    public const float TopOpen = 9.1f, SideOpen = 24.5f;

    public const float TopShut = 6, LeftShut = -8, RightShut = 7.4f;

    public required GameObject curtainTop, curtainLeft, curtainRight;

    public required Character host;

    public required Clip greeting, farewell, pop;

    Vector3 playAgainButtonStartPos;
    /// <summary>
    /// Kept so that PlayAgain can cut it short before the pictures are dealt anew.
    /// </summary>
    Routine? encore;

    /// <summary>Opens the theatre.</summary>
    public void Begin()
    {
        host.LookAt(host.GameObject.GetInParents<Artwork>()!.GameObject);
        StartRoutine(ShowCurtain(false, 0));
        host.Say(greeting);
    }

    public void GameComplete()
    {
        gameRunning = false;
        errorsFound = 0;
        hintButton.IsActive = false;
        hintLoop?.Stop();
        // Init starts a new loop only if this is null.
        hintLoop = null;
        Audio.Play(fanfare);
        // Must be read before the button moves, since PlayAgain sends it back here.
        playAgainButtonStartPos = playAgainButton.LocalPosition;
        playAgainButton.MoveTo(Vector3.Zero, 1.5f, Ease.InOutQuad, Space.Local);
        GameFlow.NoteFinished();
        Analytics.Event("minigameCompleted", ("contentName", GameObject.Scene.Name));
        kit.Celebrate();
        encore = StartRoutine(Encore());
    }

    public void PlayAgain()
    {
        var button = playAgainButton.Need<TouchButton>();
        // Ignores a second press while the curtain is still moving; Init makes the button
        // pressable again.
        if (gameRunning || !button.Interactable) return;
        button.Interactable = false;
        encore?.Stop();
        kit.Choose();
        playAgainButton.MoveTo(playAgainButtonStartPos, 0.75f, Ease.InOutQuad, Space.Local);
        StartRoutine(ShowCurtain(true, 0));
        // The sides are shut after 0.8 + 1.8 = 2.6 s, so at 3 s Init changes the pictures unseen.
        StartRoutine(ShowCurtain(false, 3));
    }

    public void GoOn()
    {
        // After the last picture it goes back to FindTheDifferenceScene.
        int next = GameFlow.Level + 1;
        if (next < Picture.All.Length) GameFlow.GoTo<FindTheDifferenceGameScene>(next);
        else GameFlow.GoTo<FindTheDifferenceScene>();
    }

    /// <summary>
    /// True shuts the curtain and false opens it, the latter always with a fresh round.
    /// </summary>
    public IEnumerator<Wait> ShowCurtain(bool show, float delay)
    {
        yield return Wait.Seconds(delay);
        if (show)
        {
            curtainTop.MoveTo(Axis.Y, TopShut, 1.8f, space: Space.Local);
            curtainLeft.MoveTo(Axis.X, LeftShut, 1.8f, space: Space.Local).Delay(0.8f);
            curtainRight.MoveTo(Axis.X, RightShut, 1.8f, space: Space.Local).Delay(0.8f);
        }
        else
        {
            Init();
            curtainLeft.MoveTo(Axis.X, -SideOpen, 1.8f, space: Space.Local);
            curtainRight.MoveTo(Axis.X, SideOpen, 1.8f, space: Space.Local);
            curtainTop.MoveTo(Axis.Y, TopOpen, 1.5f, space: Space.Local).Delay(0.8f);
        }
        Audio.Play(curtainSounds, show ? 0 : 1);
    }

    /// <summary>The left picture won't be the only sensible one.</summary>
    IEnumerator<Wait> Encore()
    {
        host.Say(farewell);
        yield return Wait.Seconds(1.2f);
        // Turns the difference on in the copy as well, one place every 0.35 s, until both pictures
        // match there.
        foreach (GameObject place in allErrors.Where(place => place.IsActive))
        {
            var error = place.Need<FindTheDifferenceError>();
            error.SwitchCopy(true);
            error.copy.ScaleFrom(0, 0.6f, Ease.OutElastic);
            Sound.Play(pop);
            yield return Wait.Seconds(0.35f);
        }
        host.Cheer();
        kit.Offer(kit.next);
    }
}
