namespace Pao.Games.FruitCatch;

/// <summary>Knows what could be tapped next.</summary>
public sealed class Advice : Component
{
    const int Supper = 10;

    public HealthBarController hearts = null!;

    /// <summary>Fruit. But only wasps end the evening, which nobody needs to be shown.</summary>
    public Hint? NextMove()
    {
        ItemController[] flying = [.. World.Scenes.FindAll<ItemController>().Where(item => !item.killed && IsInView(item))];
        bool isFull = hearts.score >= Supper;
        return Array.Find(flying, item => item.isEnemy == isFull) is { } next ? new Hint(next.GameObject) { IsAnswer = isFull } : null;
    }

    static bool IsInView(ItemController item) =>
        Camera.Main!.WorldToScreen(item.Position) is { X: > 100 and < Screen.Width - 100, Y: > 100 and < Screen.Height - 100 };
}
