namespace Pao.Games.XmasSorting;

/// <summary>The newt who knows that he is a dragon: he waits out of sight until a star wants lighting.</summary>
public sealed class Lamplighter : Component
{
    const float Outside = 11.6f, Inside = 8.1f, TimeToFly = 0.8f;

    static readonly Vector3 mouth = new(-0.9f, 3, 0);

    public static readonly Animation Outro = new Animation("outro").At(0, nameof(Perform)).Lasts(0.1f);

    public required Character dragon;
    public required Fir fir;
    public required GameObject spark;
    public required Clip words, fire;
    public required GameKit kit;

    /// <summary>What may follow.</summary>
    public required GameObject[] buttons;

    public void Perform() => StartRoutine(Light());

    protected override void OnEnable()
    {
        dragon.LocalPosition = dragon.LocalPosition with { X = Outside };
        spark.IsActive = false;
    }

    IEnumerator<Wait> Light()
    {
        yield return Wait.For(StartRoutine(fir.DressUp()));
        yield return Wait.For(dragon.WalkTo(Inside));
        dragon.Say(words);
        yield return Wait.Seconds(1.5f);
        dragon.Show(Feeling.Surprise, 1);
        dragon.Jump();
        Sound.Play(fire);
        spark.IsActive = true;
        spark.Position = dragon.Position + mouth;
        yield return Wait.For(spark.MoveTo(fir.star.Position, TimeToFly, Ease.InOutSine));
        spark.IsActive = false;
        fir.Shine();
        dragon.Cheer();
        kit.Finish(buttons);
    }
}
