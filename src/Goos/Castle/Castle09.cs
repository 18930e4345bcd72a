namespace Pao.Goos.Castle;

/// <summary>
/// A belt carries fizz barrels past a cracked wall. Halt it at the right moment, then bump. A loose barrel opens the crystal's closet.
/// </summary>
sealed class Castle09 : Level
{
    const string InPlace = "barrel in place", Blown = "wall blown up";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        ConveyorScript2 belt = level.Belt("belt", speed: 1.6f);
        BarrelScript[] barrels = level.Barrels(belt, count: 3);
        foreach (BarrelScript barrel in barrels) barrel.blastRadius = 3.9f;
        WallBreakerScript2 wall = level.WeakWall("wall");
        level.LooseBarrel("barrel", aim: level.WeakWall("closet"));
        level.PlainButton("button-1", belt.GameObject);

        // Who halted it too early lets it go, and tries again.
        level.Riddle.AddSpot(level.Plan.AddSpot("beside", level.Plan.Spot("button-1") + new Vector2(0, 2.8f)));
        level.Riddle.When("button-1", null, (now, _) => now.Do(InPlace));
        level.Riddle.When("bump", GooKind.Sturdy, (now, _) => now.IsPressed("button-1") && now.IsDone(InPlace) ? now.Do(Blown) : now);
        level.Riddle.Open("wall", now => now.IsDone(Blown));
        level.Riddle.Sign(InPlace, () => belt.isHalted && barrels.Any(barrel => barrel.Reaches(wall.Position)));
        level.Riddle.Sign(Blown, () => wall.IsBroken);
    }
}
