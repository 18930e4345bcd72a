namespace Pao.Engine;

/// <summary>Steps all tweens of the world.</summary>
sealed class TweenRunner
{
    readonly List<Tween> tweens = [];

    public List<Tween> All => tweens;

    public Tween Start(Tween tween)
    {
        tweens.Add(tween);
        return tween;
    }

    public void Update()
    {
        // What the steps below set off begins in the next frame.
        int present = tweens.Count;
        for (int i = 0; i < present; i++) tweens[i].Advance();
        // New ones take over before the older ones write again: code may just have put the thing elsewhere.
        for (int i = 0; i < present; i++)
            if (!tweens[i].IsDelayed)
                tweens[i].BeginIfDue(tweens);
        // Delayed ones often follow one that ends in this very frame.
        for (int i = 0; i < present; i++)
        {
            tweens[i].BeginIfDue(tweens);
            tweens[i].Step();
        }
        tweens.RemoveAll(static tween => tween.IsOver);
    }
}
