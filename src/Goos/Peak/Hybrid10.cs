namespace Pao.Goos.Peak;

/// <summary>A shell in each of three huts. Gooey slips one hut ahead each time, and fetches sturdy until she can break the ice.</summary>
sealed class Hybrid10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Swappers("shell-1", "shell-2", isOneUseOnly: true);
        level.Swappers("shell-2", "shell-3", isOneUseOnly: true);
        level.Rock("rock");
    }
}
