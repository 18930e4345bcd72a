using static Pao.Goos.MazeScript;

namespace Pao.Goos.Temple;

/// <summary>Four goos, lost in four corners of a new maze. The gate opens when all cuddle in the middle.</summary>
sealed class Temple05 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Maze("maze", columns: 4, rows: 3, walls: 4, [(1, 0, Side.Left)], delta: 4).clearing = (1, 2);
        level.Button("nest", level.Door("gate", staysOpen: true), GooKind.All.Length);
    }
}
