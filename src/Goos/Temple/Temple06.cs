namespace Pao.Goos.Temple;

/// <summary>The beam goes round like the hand of a clock. Walk behind it, never before it.</summary>
sealed class Temple06 : Level
{
    public override void Build(LevelBuilder level) => level.Lazor("hand", speed: 2.4f, isCircular: true);
}
