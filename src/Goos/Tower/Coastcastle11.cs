namespace Pao.Goos.Tower;

/// <summary>One oar sticks out into both rooms. What opens yours shuts theirs.</summary>
sealed class Coastcastle11 : Level
{
    public override void Build(LevelBuilder level) => level.SharedLever("oar", level.Door("door-1"), level.Door("door-2"));
}
