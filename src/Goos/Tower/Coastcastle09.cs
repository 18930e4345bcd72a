namespace Pao.Goos.Tower;

/// <summary>The swing bridge turns one way, and next time only back. Who must cross first?</summary>
sealed class Coastcastle09 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.SwingBridge("bridge", "forth", "back");
        level.Riddle.AddSpot("deck");
    }
}
