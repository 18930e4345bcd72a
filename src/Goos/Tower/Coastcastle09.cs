namespace Pao.Goos.Tower;

/// <summary>Two banks call the same swing bridge, and it has to turn once more to get to the bath.</summary>
sealed class Coastcastle09 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.SwingBridge("bridge", "forth", "back");
        level.Riddle.AddSpot("deck");
        level.Riddle.AddSpot("quay");
    }
}
