/*
 * Slides two cloths sideways between the places where they hung at the start, which count as open,
 * and a closed place set by xEndValue. Closing, opening and toggling go through Roll, which starts
 * one tween for each cloth.
 */
namespace Pao.Shell;

/// <summary>A pair of stage curtains that close over a game and open again.</summary>
[Requires(typeof(AudioSource))]
public sealed class MinigameCurtainController : Component
{
    public required RectTransform lCurtain, rCurtain;
    public required Clip curtainSound;

    /// <summary>Where the left one hangs when they are closed; the right one mirrors it.</summary>
    public float xEndValue;

    public float animTime = 1;

    /// <summary>
    /// Taken in Start, so rolling before that would aim at zero positions.
    /// </summary>
    Vector2 lOrigPos, rOrigPos;
    bool open;

    public void CloseCurtains()
    {
        Need<AudioSource>().PlayOneShot(curtainSound);
        Roll(lOrigPos, rOrigPos, closes: true, Ease.InOutSine);
    }

    public void OpenCurtains()
    {
        Need<AudioSource>().PlayOneShot(curtainSound);
        Roll(lCurtain.AnchoredPosition, rCurtain.AnchoredPosition, closes: false);
    }

    public void ToggleCurtains()
    {
        // The flag begins as false, so the first call closes and the second opens.
        Roll(lCurtain.AnchoredPosition, rCurtain.AnchoredPosition, closes: !open);
        open = !open;
    }

    public void CloseAndOpen(float delay)
    {
        // Both delays count from this call: with 2, closing starts after 2 seconds and opening
        // after 4.
        CallLater(nameof(CloseCurtains), delay);
        CallLater(nameof(OpenCurtains), 2 * delay);
    }

    public void RollCurtainL(Vector2 position) => lCurtain.AnchoredPosition = position;

    public void RollCurtainR(Vector2 position) => rCurtain.AnchoredPosition = position;

    protected override void Start() => (lOrigPos, rOrigPos) = (lCurtain.AnchoredPosition, rCurtain.AnchoredPosition);

    void Roll(Vector2 left, Vector2 right, bool closes, Ease? ease = null)
    {
        this.TweenValue(left, closes ? lOrigPos with { X = xEndValue } : lOrigPos, animTime, RollCurtainL, ease);
        this.TweenValue(right, closes ? rOrigPos with { X = -xEndValue } : rOrigPos, animTime, RollCurtainR, ease);
    }
}
