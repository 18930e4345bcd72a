namespace Pao.Games.Birthday;

public sealed partial class GameController
{
    /// <summary>The longest flight may be cut short by so much.</summary>
    const float Impatience = 0.1f;

    /// <summary>Until the curtain hides everything.</summary>
    const float CurtainTime = 1;

    Set? entrance;

    /// <summary>The present set flies out, and this one flies in.</summary>
    public void ChangeSet(Set newSet)
    {
        if (_inTransit || !CanChangeSet || newSet == currentSet) return;
        _inTransit = true;
        SendAnalytifcs();
        (previousSet, currentSet) = (currentSet, newSet);
        ScaleButtons();
        newSet.GameObject.IsActive = true;
        previousSet.FlyOut();
        float longest = newSet.FlyIn();
        _audioSource.PlayOneShot(newSet.changeToSound);
        foreach (Character character in allCharacters)
        {
            character.Expression(1, true, Feeling.Joy);
            character.Animator.Trigger("Jump");
            character.Animator.Set("Pose", 0);
        }
        PlayMelody();
        CallLater(nameof(OnCompleteTweenIn), Math.Max(0, longest - Impatience));
    }

    public void OnCompleteTweenIn()
    {
        currentSet.Arrive();
        previousSet!.Leave();
        _inTransit = false;
    }

    /// <summary>Into the set behind the curtain, or out of it.</summary>
    public void ChangeSetWithCurtains(Set newSet)
    {
        if (_inTransit || !CanChangeSet) return;
        _inTransit = true;
        Guest.Expression(1, true, _inOffscreenSet ? Feeling.Fondness : Feeling.Surprise);
        curtains.Trigger("Transition");
        SendAnalytifcs();
        StartRoutine(ChangeBehindCurtain(newSet));
    }

    /// <summary>Back to where the child came from.</summary>
    public void LeaveOffscreenSet()
    {
        if (_inOffscreenSet) ChangeSetWithCurtains(entrance!);
    }

    IEnumerator<Wait> ChangeBehindCurtain(Set newSet)
    {
        yield return Wait.Seconds(CurtainTime);
        currentSet.GameObject.IsActive = false;
        newSet.GameObject.IsActive = true;
        if (!_inOffscreenSet) entrance = currentSet;
        currentSet = newSet;
        GameObject camera = Camera.Main!.GameObject;
        camera.Position = newSet.Position with { Z = camera.Position.Z };
        Character guest = Guest;
        if (_inOffscreenSet) guest.ResetPosition();
        else if (newSet.selecetedCharacterPos is { } place) guest.Position = place.Position;
        navigationUI.IsActive = _inOffscreenSet;
        _inOffscreenSet = !_inOffscreenSet;
        _inTransit = false;
        PlayMelody();
    }
}
