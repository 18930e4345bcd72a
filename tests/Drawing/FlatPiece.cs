using SkiaSharp;

namespace Pao.Tests;

/// <summary>A piece of a drawing as it stands on the screen now, in flat colours: without the paint that the app gives it.</summary>
sealed class FlatPiece
{
    /// <summary>Pixels per drawing unit.</summary>
    const float Scale = 0.4f;

    /// <summary>In units of the drawing: how far a thing may stir, and how far it may sway in its place.</summary>
    const float Still = 3, InPlace = 25;

    readonly FlatDrawing drawing;
    readonly Piece piece;
    readonly ScrollDepth? layer;
    SKMatrix toScreen;

    public FlatPiece(SpriteRenderer renderer, FlatDrawing drawing, Artwork artwork)
    {
        (Renderer, this.drawing, Artwork) = (renderer, drawing, artwork);
        piece = drawing.Pieces[renderer.Sprite!.Name];
        layer = renderer.GameObject.GetInParents<ScrollDepth>();
        Kind = Name.Replace("(Clone)", "").Split('-')[0];
        Top = renderer.GameObject;
        while (Top.Parent is { } parent && parent != artwork.GameObject && parent.Get<ScrollDepth>() is null) Top = parent;
    }

    public SpriteRenderer Renderer { get; }

    public string Name => Renderer.GameObject.Name;

    /// <summary>The thing that it is a part of: the first word of its name.</summary>
    public string Kind { get; }

    /// <summary>What it covers of the screen, in pixels.</summary>
    public SKRect Area { get; private set; }

    /// <summary>Its middle as it was drawn, and as it stands now in the same drawing.</summary>
    Vector2 Drawn => new(piece.X + piece.Width / 2, piece.Y + piece.Height / 2);

    Vector2 Now { get; set; }

    public bool HasMoved { get; private set; }

    /// <summary>Whether it has left its place, and may be gone in a moment.</summary>
    public bool IsOnItsWay => Vector2.Distance(Now, Drawn) > InPlace;

    Artwork Artwork { get; }

    /// <summary>The outermost piece that it hangs on.</summary>
    GameObject Top { get; }

    /// <summary>Sees where it stands now.</summary>
    public void Look(Matrix worldToScreen)
    {
        Matrix world = Renderer.GameObject.WorldMatrix;
        toScreen = FromDrawing(world * worldToScreen);
        Area = toScreen.MapRect(SKRect.Create(piece.X, piece.Y, piece.Width, piece.Height));
        (GameObject root, Vector2 place) = layer is null ? (Artwork.GameObject, drawing.Size / 2)
            : (layer.GameObject, drawing.Pieces[layer.GameObject.Name].Pivot);
        SKMatrix inDrawing = FromDrawing(world * Matrix.Invert(root.WorldMatrix) * Matrix.CreateScale(100, -100, 1)
            * Matrix.CreateTranslation(place.X, place.Y, 0));
        Now = Map(Drawn);
        var corner = new Vector2(piece.X, piece.Y);
        HasMoved = Vector2.Distance(Now, Drawn) > Still || Vector2.Distance(Map(corner), corner) > Still;

        Vector2 Map(Vector2 point) => inDrawing.MapPoint(point.X, point.Y) is var mapped ? new(mapped.X, mapped.Y) : default;
    }

    /// <summary>Whether they belong to different things, or have come apart. Puffs of smoke may meet.</summary>
    public bool IsStrangerTo(FlatPiece other) => Kind != other.Kind && (Top != other.Top
        || Vector2.Distance(Now - Drawn, other.Now - other.Drawn) > Math.Max(InPlace, Math.Min(piece.Width, piece.Height) / 2));

    public void Paint(SKCanvas canvas, string palette, SKPaint paint)
    {
        SKImage image = drawing.Paint(piece, palette, Scale);
        canvas.Save();
        canvas.Concat(in toScreen);
        canvas.DrawImage(image, SKRect.Create(piece.X, piece.Y, image.Width / Scale, image.Height / Scale),
            new SKSamplingOptions(SKFilterMode.Nearest), paint);
        canvas.Restore();
    }

    /// <summary>From points of the drawing to where the sprite shows them.</summary>
    SKMatrix FromDrawing(in Matrix place)
    {
        RectF area = Renderer.Area;
        float x = area.Width / piece.Width, y = -area.Height / piece.Height, left = area.X, top = area.Far;
        if (Renderer.FlipX) (x, left) = (-x, area.Right);
        if (Renderer.FlipY) (y, top) = (-y, area.Y);
        (left, top) = (left - piece.X * x, top - piece.Y * y);
        return new SKMatrix(
            x * place.M11, y * place.M21, left * place.M11 + top * place.M21 + place.M41,
            x * place.M12, y * place.M22, left * place.M12 + top * place.M22 + place.M42, 0, 0, 1);
    }
}
