namespace Pao.Goos.Temple;

/// <summary>Two ways: the long one in the shade, or the short one past a sunbeam that makes you dizzy.</summary>
sealed class Temple01 : Level
{
    public override void Build(LevelBuilder level) => level.Lazor("beam");
}
