namespace Pao.Games.MatchThree;

/// <summary>Questions change nothing on the board; only clearing does.</summary>
public sealed partial class Match3Tile
{
    public static readonly Vector2[] adjacentDirections = [Vector2.UnitY, -Vector2.UnitY, -Vector2.UnitX, Vector2.UnitX];

    static readonly Vector2[] sideways = [-Vector2.UnitX, Vector2.UnitX], upright = [Vector2.UnitY, -Vector2.UnitY];

    /// <summary>Those who leave together sing together: the longer the line, the fuller the chord.</summary>
    static readonly float[] chord = [1, 1.26f, 1.5f, 2, 2.52f, 3];

    public Place place;
    public bool matchFound;

    /// <summary>The neighbour on the side that a direction leads through, unless it waits above the board.</summary>
    public Match3Tile? GetAdjacent(Vector2 direction)
    {
        if (direction == Vector2.Zero) return null;
        bool isSideways = MathF.Abs(direction.X) > MathF.Abs(direction.Y);
        Place next = place + (isSideways ? new Place(MathF.Sign(direction.X), 0) : new Place(0, MathF.Sign(direction.Y)));
        return Board.tiles.Has(next) && Board.tiles[next] is { IsSeen: true } tile ? tile : null;
    }

    public Match3Tile?[] GetAllAdjacentTiles() => Array.ConvertAll(adjacentDirections, GetAdjacent);

    /// <summary>The tiles that continue its picture.</summary>
    public List<Match3Tile> FindMatch(Vector2 direction) => [.. Continue(Picture, direction)];

    public List<Match3Tile> ReturnMatchAlong(Vector2[] directions) => [.. directions.SelectMany(FindMatch)];

    public void SwapSprite(Match3Tile other) => (Picture, other.Picture) = (other.Picture, Picture);

    /// <summary>Whether a swap with its neighbour would make a line through either.</summary>
    public bool MatchesWith(Match3Tile other) => !IsEmpty && !other.IsEmpty && Picture != other.Picture
        && (FindMatchAlong(sideways, other) || FindMatchAlong(upright, other) || other.FindMatchAlong(sideways, this)
            || other.FindMatchAlong(upright, this));

    /// <summary>A neighbour whose swap with this tile would make a line.</summary>
    public Match3Tile? FindMatchAdjacent() =>
        Array.Find(GetAllAdjacentTiles(), neighbour => neighbour is not null && MatchesWith(neighbour));

    /// <summary>Clears the others of a line through this tile.</summary>
    public void ClearMatch(Vector2[] directions)
    {
        List<Match3Tile> line = ReturnMatchAlong(directions);
        if (line.Count < 2) return;
        Board.score += (int)(line.Count * 12.5f * (1 << line.Count));
        foreach ((int i, Match3Tile other) in line.Index())
        {
            other.Sound(matchSound, chord[i % chord.Length]);
            other.Empty();
        }
        matchFound = true;
    }

    /// <summary>Clears the others of all lines through this tile, which keeps its own picture.</summary>
    public bool FindAnyMatch()
    {
        ClearMatch(sideways);
        ClearMatch(upright);
        bool any = matchFound;
        matchFound = false;
        return any;
    }

    /// <summary>Clears all lines through this tile.</summary>
    public bool ClearAllMatches()
    {
        if (IsEmpty || !FindAnyMatch()) return false;
        Board.OnLine.Invoke(this);
        Empty();
        return true;
    }

    /// <summary>Whether the other's picture would be in a line here.</summary>
    bool FindMatchAlong(Vector2[] directions, Match3Tile other) =>
        directions.Sum(direction => Continue(other.Picture, direction).TakeWhile(tile => tile != other).Count()) > 1;

    IEnumerable<Match3Tile> Continue(Sprite? picture, Vector2 direction)
    {
        for (Match3Tile? next = GetAdjacent(direction); next is not null && next.Picture == picture; next = next.GetAdjacent(direction))
            yield return next;
    }
}
