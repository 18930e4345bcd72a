namespace Pao.Goos.DarkAutumn;

/// <summary>Four fires with faces, each afraid of just one goo. Their eyes tell of whom.</summary>
sealed class Autumn22 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.ShyFire("fire-1", afraidOf: GooKind.Bouncy);
        level.ShyFire("fire-2", afraidOf: GooKind.Sturdy);
        level.ShyFire("fire-3", afraidOf: GooKind.Gooey);
        level.ShyFire("fire-4", afraidOf: GooKind.Sticky);
    }
}
