namespace Pao.Games.Climbing;

/// <summary>How the trunk finds its way up.</summary>
public sealed partial class StretchyTreeGenerator
{
    /// <summary>So close below the top it only turns towards the goal.</summary>
    const int RowsToGoal = 3;

    readonly List<Direction> moves = [];

    public bool CanMoveLeft(Point cell) => CanMoveTo(cell, -1);

    public bool CanMoveRight(Point cell) => CanMoveTo(cell, 1);

    /// <summary>The top row is entered in the goal's column only.</summary>
    public bool CanMoveUp(Point cell) => cell.Y != height - 2 || cell.X == endPoint.X;

    /// <summary>Puts up the piece of a cell, now that it is known where the trunk goes from there.</summary>
    /// <returns>The next cell.</returns>
    public Point MoveToNextRandom(Point cell)
    {
        moves.Clear();
        if (CanMoveLeft(cell)) moves.Add(Direction.left);
        if (CanMoveRight(cell)) moves.Add(Direction.right);
        if (CanMoveUp(cell)) moves.Add(Direction.up);
        Direction move = Chance.Pick(moves);

        Point next = move switch
        {
            Direction.left => new Point(cell.X - 1, cell.Y),
            Direction.right => new Point(cell.X + 1, cell.Y),
            _ => new Point(cell.X, cell.Y + 1),
        };
        if (next.Y < height)
        {
            path[cell.X, cell.Y].next = move;
            path[next.X, next.Y].previous = move;
        }
        SpawnTreePiece(cell);
        return next;
    }

    /// <summary>How far along the trunk a place lies, in cells. The nest lies beyond all of it.</summary>
    public float Along(Vector3 place)
    {
        var cell = new Point((int)MathF.Round(place.X / spriteRes) + startPoint.X, (int)MathF.Round(place.Y / spriteRes));
        if (cell.Y >= path.GetLength(1)) return float.MaxValue;
        if (cell.X < 0 || cell.X >= path.GetLength(0) || cell.Y < 0) return -1;
        TreePiece way = path[cell.X, cell.Y];
        Vector2 fromMiddle = new Vector2(place.X, place.Y) - PlaceOf(cell);
        return way.number + Vector2.Dot(fromMiddle, Step(way.previous) + Step(way.next)) / (2 * spriteRes);

        static Vector2 Step(Direction move) => move switch
        {
            Direction.left => -Vector2.UnitX,
            Direction.right => Vector2.UnitX,
            _ => Vector2.UnitY,
        };
    }

    /// <summary>Never onto or right above an earlier part of the trunk.</summary>
    bool CanMoveTo(Point cell, int side)
    {
        int x = cell.X + side;
        return cell.Y != 0 && x >= 0 && x < width
            && (cell.Y < height - RowsToGoal || Math.Sign(endPoint.X - cell.X) == side)
            && !path[x, cell.Y].populated && !path[x, cell.Y - 1].populated;
    }
}
