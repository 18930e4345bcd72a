namespace Pao.Games.FruitCatch;

/// <summary>Knows what could be tapped next: for the hand that shows it, and for whoever tries the game.</summary>
static class Advice
{
    static IEnumerable<ItemController> InView => World.Scenes.FindAll<ItemController>().Where(item => !item.killed && IsInView(item));

    public static Hint? NextMove() => InView.FirstOrDefault(item => !item.isEnemy) is { } fruit ? new Hint(fruit.GameObject) : null;

    /// <summary>A child taps whatever flies, and learns about wasps.</summary>
    public static void Play(PlayingChild child)
    {
        if (InView.FirstOrDefault() is { } next && ScriptedFinger.FindPlace(next.GameObject, out _) is { } place) child.Touch(place);
    }

    static bool IsInView(ItemController item) =>
        Camera.Main!.WorldToScreen(item.Position) is { X: > 100 and < Screen.Width - 100, Y: > 100 and < Screen.Height - 100 };
}
