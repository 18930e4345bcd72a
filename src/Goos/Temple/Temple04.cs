namespace Pao.Goos.Temple;

/// <summary>One golden key fits four doors in a row, then melts like butter.</summary>
sealed class Temple04 : Level
{
    public override void Build(LevelBuilder level) =>
        level.Key("key", [.. Enumerable.Range(1, 4).Select(i => level.Door($"door-{i}", staysOpen: true))]);
}
