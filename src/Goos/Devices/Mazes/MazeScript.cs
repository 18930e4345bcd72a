namespace Pao.Goos;

/// <summary>A small maze that is another one at each visit. However its walls stand, every cell can be reached from every other.</summary>
public sealed class MazeScript : Component
{
    public enum Side { Top, Right, Bottom, Left }

    public const float Thickness = 0.9f;

    const int Tries = 100;

    public int gridWidth = 4, gridHeight = 3, numberOfWalls = 3;

    /// <summary>From cell to cell.</summary>
    public float delta = 5;

    /// <summary>The upper left cell, of which all others are copies.</summary>
    public required GameObject cellObject;

    /// <summary>Where its outer wall is open.</summary>
    public required List<(int Row, int Column, Side Side)> doorways;

    /// <summary>A cell that no wall stands beside.</summary>
    public (int Row, int Column)? clearing;

    /// <summary>Of each cell by row and column: which of its sides are open. A wall between two cells stands on one of them only.</summary>
    bool[,][] grid = new bool[0, 0][];

    GameObject[,] objectGrid = new GameObject[0, 0];

    /// <summary>All that stand now, from end to end.</summary>
    public IEnumerable<(Vector2 From, Vector2 To)> Walls =>
        from row in Enumerable.Range(0, gridHeight)
        from column in Enumerable.Range(0, gridWidth)
        from side in Enum.GetValues<Side>()
        where !grid[row, column][(int)side]
        select WallAt(row, column, side);

    /// <summary>Whether all cells hang together.</summary>
    public bool CheckAccess() => CheckAccessToOthers(0, 0) == gridWidth * gridHeight;

    protected override void Start()
    {
        GenerateEmptyGrid();
        InstantiateGrid();
        for (int i = 0; i < numberOfWalls; i++) AddWall();
        RefreshObjects();
    }

    static (int Row, int Column) Beyond(int row, int column, Side side) => side switch
    {
        Side.Top => (row - 1, column),
        Side.Right => (row, column + 1),
        Side.Bottom => (row + 1, column),
        _ => (row, column - 1),
    };

    void GenerateEmptyGrid()
    {
        grid = new bool[gridHeight, gridWidth][];
        for (int row = 0; row < gridHeight; row++)
            for (int column = 0; column < gridWidth; column++)
                grid[row, column] = [row > 0, column < gridWidth - 1, row < gridHeight - 1, column > 0];
        foreach ((int row, int column, Side side) in doorways) grid[row, column][(int)side] = true;
    }

    void InstantiateGrid()
    {
        objectGrid = new GameObject[gridHeight, gridWidth];
        for (int row = 0; row < gridHeight; row++)
            for (int column = 0; column < gridWidth; column++)
                objectGrid[row, column] = (row, column) == (0, 0)
                    ? cellObject
                    : cellObject.Copy(cellObject.Parent, cellObject.Position + new Vector3(delta * column, -delta * row, 0));
    }

    void AddWall()
    {
        for (int i = 0; i < Tries; i++)
        {
            (int row, int column, Side side) = (Chance.Next(gridHeight), Chance.Next(gridWidth), (Side)Chance.Next(4));
            if (!IsPassage(row, column, side) || clearing == (row, column) || clearing == Beyond(row, column, side)) continue;
            grid[row, column][(int)side] = false;
            if (CheckAccess()) return;
            grid[row, column][(int)side] = true;
        }
    }

    void RefreshObjects()
    {
        for (int row = 0; row < gridHeight; row++)
            for (int column = 0; column < gridWidth; column++)
                objectGrid[row, column].Send(Messages.WallUp, grid[row, column]);
    }

    bool IsPassage(int row, int column, Side side) => grid[row, column][(int)side] && CheckSynonym(row, column, side);

    /// <summary>Whether the cell beyond this side is open towards it.</summary>
    bool CheckSynonym(int row, int column, Side side)
    {
        (int r, int c) = Beyond(row, column, side);
        return r >= 0 && r < gridHeight && c >= 0 && c < gridWidth && grid[r, c][((int)side + 2) % 4];
    }

    int CheckAccessToOthers(int row, int column) => GetAdjacent(row, column, [grid[row, column]]).Count;

    List<bool[]> GetAdjacent(int row, int column, List<bool[]> visited)
    {
        foreach (Side side in Enum.GetValues<Side>())
        {
            if (!IsPassage(row, column, side)) continue;
            (int r, int c) = Beyond(row, column, side);
            if (visited.Contains(grid[r, c])) continue;
            visited.Add(grid[r, c]);
            GetAdjacent(r, c, visited);
        }
        return visited;
    }

    (Vector2, Vector2) WallAt(int row, int column, Side side)
    {
        float half = delta / 2;
        return side switch
        {
            Side.Top => (At(-half, half), At(half, half)),
            Side.Right => (At(half, half), At(half, -half)),
            Side.Bottom => (At(-half, -half), At(half, -half)),
            _ => (At(-half, half), At(-half, -half)),
        };

        Vector2 At(float x, float y) => cellObject.Position.ToVector2() + new Vector2(delta * column + x, -delta * row + y);
    }
}

/// <summary>A cell of a maze, with a piece of wall for each side.</summary>
public sealed class CellScript : Component
{
    public required GameObject top, right, bottom, left;

    /// <param name="sides">Which are open: top, right, bottom, left.</param>
    public void WallUp(bool[] sides)
    {
        top.IsActive = !sides[0];
        right.IsActive = !sides[1];
        bottom.IsActive = !sides[2];
        left.IsActive = !sides[3];
    }
}
