namespace Pao.Goos.Temple;

/// <summary>One golden key feeds three hungry locks in a row, then melts like butter.</summary>
sealed class Temple04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Key("key", [.. Enumerable.Range(1, 3).Select(i => level.Door($"door-{i}", staysOpen: true))]);
    }
}
