namespace Pao.Goos.Beach;

/// <summary>A buried whale puffs everybody away. Wait until it breathes in, then pass.</summary>
sealed class Beach02 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1; // the whale lies at the lower edge
        level.Blower("whale", "puff", blows: 1.8f, pause: 3);
    }
}
