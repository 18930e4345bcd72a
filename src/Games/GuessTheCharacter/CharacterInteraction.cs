/*
 * Counts taps on the sheet in the machine's revealStep, and locks itself at each one. The first
 * two raise the hem, which unlocks it again on arrival; the third hides the sheet and starts
 * PutAwayLater, which hands the guest back to the machine. Other components follow along through
 * the three events.
 */
using Mox.Kaprio.Analytics;

namespace Pao.Games.GuessTheCharacter;

/// <summary>Taps on the sheet: two lift its hem, the third pulls it away.</summary>
public sealed class CharacterInteraction : Component
{
    const int Steps = 3;
    const float LiftTime = 1, TimeToLook = 3, TimeToLeave = 1;

    public required GuessTheCharacterController guessTheCharacterController;

    /// <summary>The sheet's.</summary>
    public required Animator childAnimator;

    public required GameObject hem;

    /// <summary>How far each tap lifts the hem.</summary>
    public float moveBy;

    /// <summary>For the first tap, and beside the voice for the second.</summary>
    public required Clip?[] revealAudio;

    bool _interactable, _isAnimating;

    public bool IsAnimating => _isAnimating;

    public bool IsInteractable => _interactable && !guessTheCharacterController.IsPuttingAway;

    public SceneEvent OnFirstPeek { get; } = new();
    public SceneEvent OnVoice { get; } = new();
    public SceneEvent OnRevealed { get; } = new();

    public void OnTap()
    {
        if (!IsInteractable) return;
        _interactable = false;
        // The step before the tap picks the case, and the step after it is tested below: a third
        // tap meets 2, matches no case, and leaves 3, which equals Steps.
        switch (guessTheCharacterController.revealStep++)
        {
            case 0:
                EventManager.PlayAudio(revealAudio[0]);
                OnFirstPeek.Invoke();
                break;
            case 1:
                EventManager.PlayAudio(guessTheCharacterController.CharacterData!.Audio);
                EventManager.PlayAudio(revealAudio[1]);
                OnVoice.Invoke();
                break;
        }
        if (guessTheCharacterController.revealStep == Steps) PullAway();
        else hem.MoveTo(Axis.Y, hem.LocalPosition.Y + moveBy, LiftTime, Ease.InOutSine, Space.Local).Then(this, nameof(SetInteractable));
    }

    public void SetInteractable()
    {
        _interactable = true;
        Log.Info("Setting interactable again!");
    }

    protected override void OnEnable()
    {
        _interactable = true;
        _isAnimating = false;
    }

    void PullAway()
    {
        childAnimator.Set(Sheet.Hide, true);
        _isAnimating = true;
        guessTheCharacterController.revealStep = 0;
        StartRoutine(PutAwayLater());
        Analytics.Event("GuessTheCharacter_Reveal");
        OnRevealed.Invoke();
    }

    IEnumerator<Wait> PutAwayLater()
    {
        // While IsAnimating holds, for these three seconds, the machine ignores taps, so nobody is
        // put away before they have been seen.
        yield return Wait.Seconds(TimeToLook);
        _isAnimating = false;
        guessTheCharacterController.Need<Animator>().Set(GuessTheCharacterController.Reveal, false);
        yield return Wait.Seconds(TimeToLeave);
        // Four seconds after the tap. PutAway takes 1.2 from the third second on, so IsPuttingAway
        // still keeps taps out for the last moment.
        _interactable = true;
    }
}
