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

    /// <summary>Never onto or right above an earlier part of the trunk.</summary>
    bool CanMoveTo(Point cell, int side)
    {
        int x = cell.X + side;
        return cell.Y != 0 && x >= 0 && x < width
            && (cell.Y < height - RowsToGoal || Math.Sign(endPoint.X - cell.X) == side)
            && !path[x, cell.Y].populated && !path[x, cell.Y - 1].populated;
    }
}
