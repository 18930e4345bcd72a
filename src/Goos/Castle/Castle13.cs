namespace Pao.Goos.Castle;

/// <summary>Grumlo shuffles to the window where you show yourself, straight through walls. Lure him through yours.</summary>
sealed class Castle13 : Level
{
    static readonly string[] windows = ["window-1", "window-2"], walls = ["rock-1", "rock-2"];

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        foreach (string wall in walls) level.Rock(wall, isTooHard: true);
        level.Windows(level.Grumlo("grumlo"), windows, walls);
    }
}
