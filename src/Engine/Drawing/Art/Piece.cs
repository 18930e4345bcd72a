namespace Pao.Engine;

/// <summary>One part of a drawing that can move by itself. Places are in drawing units, y down; only pixels are scaled.</summary>
public sealed record Piece
{
    /// <summary>The id of its group; <see cref="Drawing.Background"/> for what has none.</summary>
    public required string Id { get; init; }

    /// <summary>The place of its own picture. A group that only holds other pieces has no picture and spans these.</summary>
    public required float X { get; init; }
    public required float Y { get; init; }
    public required float Width { get; init; }
    public required float Height { get; init; }

    /// <summary>The point to turn and stretch around: data-pivot="x,y", or the middle of the piece and all that hangs on it.</summary>
    public required Vector2 Pivot { get; init; }

    /// <summary>The id of the piece this one hangs on, and moves with.</summary>
    public string? Parent { get; init; }

    /// <summary>Drawn with display="none": an alternative such as a second mouth.</summary>
    public bool Hidden { get; init; }

    /// <summary>How fast it scrolls: data-depth of its layer; 1 is the room itself, less is farther away.</summary>
    public float Depth { get; init; } = 1;

    /// <summary>
    /// The picture that this piece shares with others (one of <see cref="Drawing.Pages"/>), and its part of it, in pixels.
    /// </summary>
    public Picture Page { get; init; } = null!;
    public int PageNumber { get; init; }
    public Rectangle Source { get; init; }

    /// <summary>Null without a picture.</summary>
    internal Ink? Ink { get; init; }

    /// <summary>False for a group that only holds other pieces: there is nothing to draw.</summary>
    public bool HasPicture => !Source.IsEmpty;

    /// <summary>Its own pixels, cut from the page; for whoever needs an outline or a colour. Draw from the page.</summary>
    public Picture Picture => Page.Cut(Source);
}

