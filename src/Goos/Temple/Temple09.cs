namespace Pao.Goos.Temple;

/// <summary>Stone hands guard a key: they catch you and hold you for two seconds. Step in only while the beam is far.</summary>
sealed class Temple09 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Key("key", level.Door("gate", staysOpen: true));
        for (int i = 1; i <= 3; i++)
        {
            level.StoneHand($"hand-{i}");
            level.Watcher($"watcher-{i}", i == 2 ? GooKind.Sticky : GooKind.Bouncy);
        }
        level.Lazor("beam", speed: 2.6f);
    }
}
