namespace Pao.Racing;

/// <summary>Who watches many candies fall one by one sees the hand tap the box, once: that pours them.</summary>
public sealed class PouringLesson : Component
{
    const float Glance = 0.25f, Patience = 2.5f;
    const int Many = 12;

    public required GameKit kit;

    protected override void Start() => StartRoutine(Watch());

    IEnumerator<Wait> Watch()
    {
        for (float watched = 0; watched < Patience;)
        {
            yield return Wait.Seconds(Glance);
            if (World.Scenes.Find<FinishCandyController>() is not { } counting) continue;
            if (counting.HasSkipped) yield break;
            watched = counting.CandiesLeft > Many ? watched + Glance : 0;
        }
        kit.hand.Insist(new Hint(World.Scenes.Find("box-front")!));
    }
}
