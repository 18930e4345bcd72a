namespace Pao.Games.Counting;

/// <summary>The end: as many bangs as there was bubblegum, counted aloud, and confetti with each.</summary>
public sealed class Volley : Component
{
    /// <summary>It begins after the fanfare, so that its numbers are heard.</summary>
    const float Pause = 2.2f, BetweenBangs = 0.9f, Widest = 5;

    public required MathShootingController counter;
    public required ParticleSystem confetti;
    public required SpriteRenderer number;
    public required Sprite[] numbers;
    public required Clip[] words;
    public required Clip bang;
    public required Character gunner;
    public required Character[] guests;

    public void Fire() => StartRoutine(CountBangs());

    IEnumerator<Wait> CountBangs()
    {
        yield return Wait.Seconds(Pause);
        for (int i = 0; i < counter.eatenCounter; i++)
        {
            confetti.LocalPosition = new Vector3(MathHelper.Lerp(-Widest, Widest, i / (counter.eatenCounter - 1f)), 2.2f + i % 2, 0);
            confetti.Emit(45);
            number.Position = confetti.Position;
            number.Sprite = numbers[i];
            number.ScaleFrom(0, 0.5f, Ease.OutBack);
            Sound.Play(bang);
            gunner.Say(words[i]);
            yield return Wait.Seconds(BetweenBangs);
        }
        number.GameObject.IsActive = false;
        foreach (Character guest in guests) guest.Dance();
    }
}
