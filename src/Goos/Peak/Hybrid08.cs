namespace Pao.Goos.Peak;

/// <summary>
/// In the lane nobody can pass another, and gooey puts sticky's candle out by a touch. He has to wait in the niche until she has gone by.
/// </summary>
sealed class Hybrid08 : Level
{
    const string Lane = "lane", Niche = "niche";

    public override void Build(LevelBuilder level)
    {
        level.Campfire("campfire");
        level.DryBush("drybush");
        level.Riddle.AddSpot(Niche);
        level.Riddle.AddGate(Lane, letsThrough: GooKind.Gooey);
        level.Riddle.Open(Lane, now => !now.IsDone(CampfireBuilding.Candle) || now.Has(Niche, GooKind.Gooey)
            || now.Has(LevelBuilder.Bath, GooKind.Gooey));
    }
}
