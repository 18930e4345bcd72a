namespace Pao.Goos.Peak;

/// <summary>
/// Sticky's candle burns short, and the way is long. Gooey turns the belt, and it carries her to the bush that locks him in.
/// </summary>
sealed class Hybrid02 : Level
{
    const string Turned = "belt turned";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Campfire("campfire");
        GameObject belt = level.Conveyor("belt", width: 4.1f, isTurned: now => now.IsDone(Turned));
        // One at each end: whoever has let it carry him away turns it for his way back.
        level.TurnForGood(Turned, ["button-1", "button-2"], belt);
        level.DryBush("drybush");
    }
}
