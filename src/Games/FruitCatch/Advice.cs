namespace Pao.Games.FruitCatch;

/// <summary>Knows what could be tapped next.</summary>
static class Advice
{
    /// <summary>Fruit that is well in view.</summary>
    public static Hint? NextMove() =>
        World.Scenes.FindAll<ItemController>().FirstOrDefault(item => !item.killed && !item.isEnemy && IsInView(item)) is { } next
            ? new Hint(next.GameObject) : null;

    static bool IsInView(ItemController item) =>
        Camera.Main!.WorldToScreen(item.Position) is { X: > 100 and < Screen.Width - 100, Y: > 100 and < Screen.Height - 100 };
}
