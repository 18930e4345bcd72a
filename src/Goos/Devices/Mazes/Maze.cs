namespace Pao.Goos;

public static class MazeBuilding
{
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
            float half = maze.delta / 2, length = maze.delta + MazeScript.Thickness;
            Vector2 lying = new(length, MazeScript.Thickness), standing = new(MazeScript.Thickness, length);
            cell.Add(new CellScript
            {
                top = level.Wall("Top", cell, new(0, half), lying),
                left = level.Wall("Left", cell, new(-half, 0), standing),
                right = level.Wall("Right", cell, new(half, 0), standing),
                bottom = level.Wall("Bottom", cell, new(0, -half), lying),
            });
            MovingHouse pillar = level.Pillar("pillar", all), tallPillar = level.Pillar("pillar-with-hatbox", all);
            all.Add(new PillarRows { maze = maze, pillar = pillar, tallPillar = tallPillar });
            level.Riddle.AddWalls(() => maze.Walls.Select(OutlineOf));
            return maze;
        }

        GameObject Wall(string name, GameObject cell, Vector2 at, Vector2 size)
        {
            GameObject wall = level.Scene.Add(name, cell);
            wall.LocalPosition = new Vector3(at, 0);
            wall.Tag = "Wall";
            wall.Layer = GooLayers.Wall;
            wall.IsActive = false;
            wall.Add(new BoxCollider2D { Size = size });
            return wall;
        }

        MovingHouse Pillar(string look, GameObject maze)
        {
            GameObject pillar = level.Scene.Add("pillar", maze);
            pillar.IsActive = false;
            var mover = pillar.Add(new MovingHouse { hop = level.Sound("pillar") });
            level.Look(look, pillar).OnTap(mover, m => m.Hop());
            return mover;
        }
    }

    static Vector2[] OutlineOf((Vector2 From, Vector2 To) wall)
    {
        var thickness = new Vector2(MazeScript.Thickness / 2);
        (Vector2 min, Vector2 max) = (Vector2.Min(wall.From, wall.To) - thickness, Vector2.Max(wall.From, wall.To) + thickness);
        return [min, new(max.X, min.Y), max, new(min.X, max.Y), min];
    }
}
