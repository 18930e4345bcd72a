using static Pao.Goos.MazeScript;

namespace Pao.Goos.Temple;

/// <summary>The pillars love to move house. At every visit the maze is new.</summary>
sealed class Temple03 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Maze("maze", columns: 4, rows: 3, walls: 6, [(0, 0, Side.Left)], delta: 4);
    }
}
