/*
 * Shows the share of good hits by sliding a mask off a star while a label counts along. Show
 * starts FillStar, whose tween moves the mask and reads the number from its height at each step;
 * FinishCounter then sets the exact number and celebrates if it is high enough. TweenOut slides
 * the whole away and ends in Hide, which resets it for the next time. Awake has to run first, as
 * all heights go by the place of the mask measured there.
 */
namespace Pao.Games.MusicTiles;

/// <summary>A star that fills to the share of good hits, while a number climbs to it.</summary>
public sealed class EndAnimationController : Component
{
    const float animTime = 5, soundFade = 0.1f, endAnimHideY = 10, endAnimShowY = 0.47f;

    const float CounterVolume = 0.8f, WorthCounting = 0.1f, OutTime = 0.5f;

    public required GameObject starMask, counter;
    public required ParticleSystem greatScoreParticles;
    public float fillRatio;

    Vector3 maskStartPos;
    float maskDistance;
    AudioSource counterSound = null!, greatScoreSound = null!;
    int greatScorePercent;

    Label CounterText => field ??= counter.Need<Label>();

    /// <summary>
    /// In percent, from 0 to 100, unlike fillRatio, which goes from 0 to 1. While it is left at 0,
    /// every result counts as great.
    /// </summary>
    public void SetGreatScorePercent(int p) => greatScorePercent = p;

    public float GetAnimTime() => animTime;

    public void Show(float fillRatio)
    {
        // Ends a TweenOut that is still under way, whose Hide would otherwise switch the star off
        // again.
        GameObject.StopTweens();
        this.fillRatio = fillRatio;
        GameObject.IsActive = true;
        LocalPosition = new Vector3(0, endAnimShowY, 0);
        FillStar();
    }

    public void Hide()
    {
        Reset();
        GameObject.IsActive = false;
    }

    public void TweenOut()
    {
        GameObject.MoveTo(Axis.Y, endAnimHideY, OutTime, Ease.InBack).Then(this, nameof(Hide));
        greatScoreParticles.Stop();
    }

    public void Reset()
    {
        GameObject.StopTweens(withChildren: true);
        starMask.LocalPosition = maskStartPos;
        fillRatio = 0;
        CounterText.Text = "0";
        // FinishCounter has handed this sound to a fade, so its volume is set anew for the next
        // count.
        counterSound.Volume = CounterVolume;
    }

    public void FillStar()
    {
        // From a mask height of 4, a ratio of 0.75 leads to 4 - 3 = 1. A ratio of 1 ends at 0.
        float endYPos = maskStartPos.Y - fillRatio * maskDistance;
        Log.Info(FormattableString.Invariant($"endYPos is {endYPos}"));
        if (fillRatio >= WorthCounting) counterSound.Play();
        Vector3 start = starMask.LocalPosition, end = start with { Y = endYPos };
        // The time grows with the ratio, so the star always fills at the same speed: half of it
        // takes 2.5 s, all of it 5 s.
        starMask.TweenValue(0, 1, animTime * fillRatio, share => Fill(Vector3.Lerp(start, end, share)), Ease.Linear).Named("countTween")
            .Then(this, nameof(FinishCounter));
    }

    /// <summary>
    /// Turns the height back into percent: 1 of 4 is 25, so 75 is shown. The starting height must
    /// not be zero, since it is the divisor.
    /// </summary>
    public void IncreaseCounter() => ShowNumber(100 - starMask.LocalPosition.Y / maskDistance * 100);

    public void FinishCounter()
    {
        // The last number comes from the ratio itself, not from the mask, and its rounded value
        // decides: 79.6 counts as 80.
        int percent = ShowNumber(fillRatio * 100);
        StartRoutine(AudioFade.FadeOut(counterSound, soundFade));
        if (percent < greatScorePercent) return;
        greatScoreParticles.Play();
        greatScoreSound.Play();
    }

    protected override void Awake()
    {
        maskStartPos = starMask.LocalPosition;
        maskDistance = maskStartPos.Y;
        // The order of the sources matters: the first is the counting, the second the praise. With
        // fewer than two this fails.
        AudioSource[] sounds = GameObject.GetAll<AudioSource>();
        (counterSound, greatScoreSound) = (sounds[0], sounds[1]);
    }

    void Fill(Vector3 place)
    {
        starMask.LocalPosition = place;
        IncreaseCounter();
    }

    int ShowNumber(float number)
    {
        // Exact halves go to the even neighbour, so 82.5 becomes 82.
        int rounded = (int)MathF.Round(number);
        CounterText.Text = rounded.ToString();
        return rounded;
    }
}
