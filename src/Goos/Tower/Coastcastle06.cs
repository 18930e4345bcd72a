namespace Pao.Goos.Tower;

/// <summary>A boom wipes the deck like a windscreen wiper. Walk along with it, then step into the gap.</summary>
sealed class Coastcastle06 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Boom("boom", hub: 5.1f, swing: 35, seconds: 3.6f);
    }
}
