namespace Pao.Goos.Peak;

/// <summary>
/// Sticky's candle burns short, and the way is long. Gooey turns the belt, and it carries her to the bush that locks him in.
/// </summary>
sealed class Hybrid02 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("campfire");
        level.PlainButton("button-1", level.Conveyor("belt", width: 4.1f, isTurned: now => now.IsPressed("button-1")));
        level.DryBush("drybush");
    }
}
