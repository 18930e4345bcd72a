/*
 * Plays the larva's reactions: a shiver, a warm or cold mouth, and an endless dance. Feel starts a
 * countdown that Update runs down to bring the cold mouth back. Dance sets isDancing, which
 * nothing here clears, so from then on Shiver gives only a sound and a punch, and Update leaves
 * the mouth alone.
 */
namespace Pao.Games.ChristmasRace;

/// <summary>A larva with six cold feet.</summary>
public sealed class Larva : Component
{
    const float Beat = 0.25f, Party = 1.35f;

    public required GameObject head, cold, warm;
    public required GameObject[] legs, rings;
    public required Clip shiver, shoe, tapDance;

    float untilCold;
    bool isDancing;

    public void Shiver()
    {
        if (isDancing)
        {
            Pao.Engine.Sound.Play(shoe);
            this.PunchScale(0.12f, 0.6f);
            return;
        }
        Pao.Engine.Sound.Play(shiver);
        head.ShakeRotation(9, 0.7f);
        foreach (GameObject leg in legs) leg.ShakeRotation(16, 0.7f);
    }

    /// <param name="slot">The foot that it is about.</param>
    public void Feel(bool warm, GameObject? slot = null)
    {
        ShowMouth(warm);
        // A warm mouth lasts 1.6 seconds; with 0 the cold one is already showing and Update has
        // nothing to count.
        untilCold = warm ? 1.6f : 0;
        if (slot is null) return;
        Pao.Engine.Sound.Play(shoe);
        slot.Parent!.PunchRotation(35, 0.8f);
        head.PunchRotation(12, 0.8f);
    }

    /// <summary>All feet are warm, and it has to be shown to everybody.</summary>
    public void Dance()
    {
        isDancing = true;
        ShowMouth(true);
        this.MoveTo(new Vector3(0, 2.3f, 0), 0.9f, Ease.OutBack, Space.Local);
        this.ScaleTo(Party, 0.9f, Ease.OutBack);
        StartRoutine(TapDance());
    }

    IEnumerator<Wait> TapDance()
    {
        for (int beat = 0; ; beat++)
        {
            // At 0.25 seconds a beat, the clip starts at once and again after about 4 seconds,
            // then no more, though the steps go on.
            if (beat is 0 or 16) Pao.Engine.Sound.Play(tapDance);
            for (int i = 0; i < legs.Length; i++)
            {
                // Neighbouring legs take turns: legs 0, 2 and 4 are up on beat 0, legs 1, 3 and 5
                // on beat 1. Each leg needs a ring at the same index.
                bool isUp = (i + beat) % 2 == 0;
                legs[i].RotateTo(isUp ? 38 : -14, Beat * 0.8f, Ease.OutQuad);
                rings[i].ScaleTo(Axis.Y, isUp ? 1.12f : 0.94f, Beat * 0.8f, Ease.OutQuad);
            }
            head.RotateTo(beat % 4 < 2 ? 10 : -10, Beat, Ease.InOutSine);
            yield return Wait.Seconds(Beat);
        }
    }

    void ShowMouth(bool isWarm) => (warm.IsActive, cold.IsActive) = (isWarm, !isWarm);

    protected override void Update()
    {
        if (isDancing || untilCold <= 0) return;
        untilCold -= Time.Delta;
        if (untilCold <= 0) ShowMouth(false);
    }
}
