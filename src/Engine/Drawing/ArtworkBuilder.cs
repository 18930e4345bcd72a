/*
 * Turns the pieces of a drawing into a tree of game objects under a root, and single pieces into
 * sprites. Build walks the pieces once, passes each to Make with its parent's object and pivot,
 * and ends by handing the finished tables to the Artwork. Make chooses between images on a canvas
 * and sprite renderers in the world. Heights count downwards in the drawing and upwards in the
 * scene, so they are turned over here.
 */
namespace Pao.Engine;

/// <summary>Makes the objects of a drawing's pieces.</summary>
static class ArtworkBuilder
{
    const float Unit = 1 / Screen.UnitsPerWorldUnit;

    /// <summary>Below a rectangle the pieces become images of its canvas.</summary>
    public static Artwork Build(Drawing drawing, string palette, GameObject root, bool isSeenLater = false)
    {
        var artwork = root.Add<Artwork>();
        // With graphics, pages seen later all get this one painting task; the others get a
        // finished task and are made ready below, before any piece uses them.
        Task painting = Graphics.IsAvailable && isSeenLater ? Studio.Paint(drawing.Prepare) : Task.CompletedTask;
        PageTexture[] pages = [.. drawing.Pages.Select(page => new PageTexture(page, painting))];
        if (Graphics.IsAvailable && !isSeenLater) SideBySide.For(pages.Length, i => pages[i].GetReady());
        var pieces = new Dictionary<string, GameObject>();
        var depths = new Dictionary<string, float>();
        Vector2 middle = new Vector2(drawing.Width, drawing.Height) / 2;
        // A parent must come before its children, since looking up an object not yet made throws.
        foreach (Piece piece in drawing.Pieces)
        {
            (GameObject parent, Vector2 origin, float depth) = piece.Parent is { } id
                ? (pieces[id], drawing.Piece(id).Pivot, depths[id])
                : (root, middle, 1);
            GameObject made = Make(piece, piece.HasPicture ? pages[piece.PageNumber] : null, parent, origin);
            // The depth is relative to the parent's: 0.5 inside a parent of 0.8 gives 0.7.
            if (piece.Depth != depth) made.Add(new ScrollDepth { Depth = 1 + piece.Depth - depth, Artwork = artwork });
            // If an id occurs twice, both objects exist, but children join the first.
            pieces.TryAdd(piece.Id, made);
            depths.TryAdd(piece.Id, piece.Depth);
        }
        artwork.SetUp(drawing, palette, pages, pieces);
        return artwork;
    }

    /// <summary>Something to see in the place of a piece that the drawing doesn't have.</summary>
    public static GameObject MakeMissing(Piece card, GameObject root) => Make(card, Texture.Of(card.Page), root, card.Pivot);

    public static Sprite MakeSprite(Drawing drawing, string id)
    {
        Piece piece = drawing.Piece(id);
        if (!piece.HasPicture) Log.Error($"The piece '{id}' of {drawing.File} has no shapes of its own to show as a sprite.");
        return MakeSprite(piece, piece.HasPicture ? Texture.Of(piece.Page) : Texture.White);
    }

    /// <summary>
    /// Source is in shares of the page, and the pivot in shares of the piece from its lower left:
    /// with Y 100, height 50 and pivot Y 110 it is 1 - 10/50 = 0.8 high.
    /// </summary>
    static Sprite MakeSprite(Piece piece, Texture page) => new()
    {
        Name = piece.Id,
        Texture = page,
        Source = new(
            (float)piece.Source.X / page.Width, (float)piece.Source.Y / page.Height,
            (float)piece.Source.Width / page.Width, (float)piece.Source.Height / page.Height),
        Size = new Vector2(piece.Width, piece.Height) * Unit,
        Pivot = new((piece.Pivot.X - piece.X) / piece.Width, 1 - (piece.Pivot.Y - piece.Y) / piece.Height),
        Ink = piece.Ink,
    };

    /// <param name="origin">Where the parent stands in the drawing.</param>
    static GameObject Make(Piece piece, Texture? page, GameObject parent, Vector2 origin)
    {
        var made = new GameObject(piece.Id, parent) { IsActive = !piece.Hidden };
        var place = new Vector3(piece.Pivot.X - origin.X, origin.Y - piece.Pivot.Y, 0);
        // Below a rectangle, places stay in the drawing's own units; only world objects are scaled
        // by Unit.
        if (parent.Rect is not null)
        {
            AddImage(made, page is not null ? MakeSprite(piece, page) : null);
            made.LocalPosition = place;
            return made;
        }
        made.LocalPosition = place * Unit;
        if (page is not null) made.Add(new SpriteRenderer { Sprite = MakeSprite(piece, page) });
        return made;
    }

    static void AddImage(GameObject made, Sprite? sprite)
    {
        RectTransform rect = made.Add<RectTransform>();
        rect.Size = Vector2.Zero;
        // A piece without a picture keeps its rectangle of zero size, so that its children still
        // find one on their parent.
        if (sprite is null) return;
        rect.Pivot = sprite.Pivot;
        made.Add(new Image { Sprite = sprite }).SetNativeSize();
    }
}
