namespace Pao.Goos;

public static class MazeBuilding
{
    const int PillarsInWall = 3;
    const float Patience = 0.7f;

    extension(LevelBuilder level)
    {
        /// <summary>A maze whose walls are rows of the world's pillars. The riddle learns of them as soon as they stand.</summary>
        /// <param name="mark">The middle of its upper left cell.</param>
        /// <param name="doorways">Where its outer wall is open.</param>
        /// <param name="delta">From cell to cell.</param>
        public MazeScript Maze(string mark, int columns, int rows, int walls, (int, int, MazeScript.Side)[] doorways, float delta = 5)
        {
            GameObject all = level.Scene.Add("maze", level.Things), cell = level.Scene.Add("cell", all);
            cell.Position = new Vector3(level.Plan.Spot(mark), 0);
            var maze = all.Add(new MazeScript
            {
                gridWidth = columns,
                gridHeight = rows,
                delta = delta,
                numberOfWalls = walls,
                cellObject = cell,
                doorways = [.. doorways],
            });
            float half = maze.delta / 2;
            cell.Add(new CellScript
            {
                top = level.WallOfPillars("Top", cell, new(0, half), maze.delta, isLying: true),
                left = level.WallOfPillars("Left", cell, new(-half, 0), maze.delta, isLying: false),
                right = level.WallOfPillars("Right", cell, new(half, 0), maze.delta, isLying: false),
                bottom = level.WallOfPillars("Bottom", cell, new(0, -half), maze.delta, isLying: true),
            });
            level.Riddle.AddWalls(() => maze.Walls);
            return maze;
        }

        GameObject WallOfPillars(string name, GameObject cell, Vector2 at, float length, bool isLying)
        {
            GameObject wall = level.Scene.Add(name, cell);
            wall.LocalPosition = new Vector3(at, 0);
            wall.Tag = "Wall";
            wall.Layer = GooLayers.Wall;
            wall.IsActive = false;
            wall.Add(new BoxCollider2D { Size = isLying ? new(length, MazeScript.Thickness) : new(MazeScript.Thickness, length) });
            for (int i = 0; i < PillarsInWall; i++)
            {
                float along = length * ((i + 0.5f) / PillarsInWall - 0.5f);
                GameObject pillar = level.Scene.Add("pillar", wall);
                pillar.LocalPosition = isLying ? new Vector3(along, 0, 0) : new Vector3(0, -along, 0);
                GameObject look = level.Look(i == 1 ? "pillar-with-hatbox" : "pillar", pillar);
                var mover = pillar.Add(new MovingHouse { patience = Patience + 0.12f * i, hop = level.Sound("pillar") });
                look.OnTap(mover, m => m.Hop());
            }
            return wall;
        }
    }
}
