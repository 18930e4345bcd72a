namespace Pao.Games.MatchThree;

public sealed partial class Match3Tile
{
    public static readonly Vector2[] adjacentDirections = [Vector2.UnitY, -Vector2.UnitY, -Vector2.UnitX, Vector2.UnitX];

    static readonly Vector2[] sideways = [-Vector2.UnitX, Vector2.UnitX], upright = [Vector2.UnitY, -Vector2.UnitY];

    /// <summary>Those who leave together sing together: the longer the line, the fuller the chord.</summary>
    static readonly float[] chord = [1, 1.26f, 1.5f, 2, 2.52f, 3];

    public bool matchFound;

    public Match3Tile? GetAdjacent(Vector2 direction) => direction == Vector2.Zero ? null
        : Physics2D.Raycast(new Vector2(Position.X, Position.Y), direction, startInside: false)?.Collider.Get<Match3Tile>();

    public Match3Tile?[] GetAllAdjacentTiles() => Array.ConvertAll(adjacentDirections, GetAdjacent);

    /// <summary>The tiles that continue its picture.</summary>
    public List<Match3Tile> FindMatch(Vector2 direction)
    {
        List<Match3Tile> line = [];
        for (Match3Tile? next = GetAdjacent(direction); next is not null && next.Picture == Picture; next = next.GetAdjacent(direction)) line.Add(next);
        return line;
    }

    public List<Match3Tile> ReturnMatchAlong(Vector2[] directions) => [.. directions.SelectMany(FindMatch)];

    public void SwapSprite(Match3Tile other) => (Picture, other.Picture) = (other.Picture, Picture);

    /// <summary>Whether a swap with the selected tile would make a line through either.</summary>
    public bool FindMatchAlong(Vector2[] directions)
    {
        Match3Tile other = previousSelected!;
        SwapSprite(other);
        bool isLine = ReturnMatchAlong(directions).Count > 1 || other.ReturnMatchAlong(directions).Count > 1;
        SwapSprite(other);
        return isLine;
    }

    /// <summary>Whether a neighbour's picture would make a line here. The tile must be the selected one.</summary>
    public bool FindMatchAdjacent() => FindPartner() is not null;

    /// <inheritdoc cref="FindMatchAdjacent"/>
    public Match3Tile? FindPartner()
    {
        foreach (Match3Tile? neighbour in GetAllAdjacentTiles())
        {
            if (neighbour is null) continue;
            SwapSprite(neighbour);
            bool isLine = FindMatchAlong(sideways) || FindMatchAlong(upright);
            SwapSprite(neighbour);
            if (isLine) return neighbour;
        }
        return null;
    }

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
}
