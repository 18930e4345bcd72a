namespace Pao.Goos.Peak;

/// <summary>
/// Sticky's candle burns short, and the way is long. Gooey turns the belt, and it carries her to the bush that locks him in.
/// </summary>
sealed class Hybrid02 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("campfire");
        GameObject belt = level.Conveyor("belt", width: 4.1f, isTurned: now => now.IsPressed("button-1") || now.IsPressed("button-2"));
        level.PlainButton("button-1", belt);
        level.PlainButton("button-2", belt); // for whoever has gone to fetch her, and would never get back
        level.DryBush("drybush");
    }
}
