namespace Pao.Goos;

/// <summary>Puts pillars along all walls of a maze. Where walls meet, they share one.</summary>
public sealed class PillarRows : Component
{
    /// <summary>From corner to corner.</summary>
    const int Steps = 3;

    const float Patience = 0.7f, Later = 0.12f;

    public required MazeScript maze;

    /// <summary>Copied for each place; every third one is tall.</summary>
    public required MovingHouse pillar, tallPillar;

    protected override void Start()
    {
        float step = maze.delta / Steps;
        Vector2 corner = maze.cellObject.Position.ToVector2() + maze.delta / 2 * new Vector2(-1, 1);
        var places =
            from wall in maze.Walls
            from i in Enumerable.Range(0, Steps + 1)
            let place = (Vector2.Lerp(wall.From, wall.To, (float)i / Steps) - corner) / step
            select (Row: (int)MathF.Round(-place.Y), Column: (int)MathF.Round(place.X));
        // From the farthest row to the nearest, which covers it.
        foreach ((int row, int column) in places.Distinct().Order())
        {
            int kind = (row + column) % Steps;
            MovingHouse house = Copy(kind == 1 ? tallPillar : pillar, corner + step * new Vector2(column, -row));
            house.patience = Patience + Later * kind;
            house.GameObject.IsActive = true;
        }
    }

    MovingHouse Copy(MovingHouse one, Vector2 place) => one.GameObject.Copy(GameObject, new Vector3(place, 0)).Need<MovingHouse>();
}
