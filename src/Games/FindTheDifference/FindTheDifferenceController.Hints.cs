/*
 * Offers help in two ways: the hint button wobbles after a spell without success, and pressing it
 * blinks circles round one hidden difference. Both the circles and the guiding hand take the last
 * entry of randomizedErrors, so they point to the same one.
 */
namespace Pao.Games.FindTheDifference;

public sealed partial class FindTheDifferenceController
{
    const int Blinks = 3;

    /// <summary>So long a child may look before the hand shows how it goes.</summary>
    const float TimeToLook = 7;

    /// <summary>
    /// A non-null hintBlink means circles are blinking, which keeps ShowHint from starting a second
    /// blink.
    /// </summary>
    Routine? hintLoop, hintBlink;
    List<GameObject> hintCircles = [];
    /// <summary>
    /// Seconds left until the next wobble; a hint or a find sets it back to timeToHint.
    /// </summary>
    float timeToHintPunch;

    public void ShowHint()
    {
        if (!gameRunning || hintBlink is not null) return;
        hintBlink = StartRoutine(BlinkHintCircle(Blinks));
        timeToHintPunch = timeToHint;
    }

    public IEnumerator<Wait> HintLoop()
    {
        while (true)
        {
            if (timeToHintPunch <= 0)
            {
                hintButton.PunchScale(new Vector3(1.25f, 1.25f, 0), 2);
                timeToHintPunch = timeToHint;
            }
            timeToHintPunch -= Time.Delta;
            yield return Wait.Frame;
        }
    }

    public IEnumerator<Wait> BlinkHintCircle(int timesToBlink)
    {
        hintCircles = randomizedErrors[^1].Need<FindTheDifferenceError>().HintCircles;
        // Two switches per blink, an even number, so circles that began hidden end hidden: 3
        // blinks take 3 s.
        for (int i = 0; i < 2 * timesToBlink; i++)
        {
            foreach (GameObject circle in hintCircles) circle.IsActive = !circle.IsActive;
            yield return Wait.Seconds(0.5f);
        }
        hintBlink = null;
    }

    void StopHint()
    {
        if (hintBlink is null) return;
        hintBlink.Stop();
        hintBlink = null;
        // A blink stopped halfway may have left them showing.
        foreach (GameObject circle in hintCircles) circle.IsActive = false;
    }

    /// <summary>The hand gives one away, to show how it goes. The others are for the child to find.</summary>
    Hint? NextMove() => gameRunning && randomizedErrors.Count > 0
        ? new Hint(randomizedErrors[^1].Find(PairOfPictures.Touch)!) { IsAnswer = errorsFound > 0 }
        : null;
}
