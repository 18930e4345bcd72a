namespace Mox.Kaprio.Piirto;

/// <summary>The tool's pictures by resource path: each is a drawing of that name in the folders beside this class.</summary>
static class PiirtoResources
{
    const string Narrow = "-4_3", Wide = "-16_9";

    /// <summary>Pages to draw on are painted for wide screens; narrow ones get their middle.</summary>
    /// <param name="height">
    /// For a small place, the pixels that it needs on the largest display: whole pages would stop the first picture that shows some.
    /// </param>
    public static Sprite Load(string path, int? height = null)
    {
        string file = path.Replace('\\', '/').Replace("Piirto/", "Games/DrawingTool/Piirto/").Replace(Narrow, "")
            .Replace(Wide, "") + ".svg";
        Piece picture = Pao.Engine.Drawing.Load(file, "day").Piece(Pao.Engine.Drawing.Background);
        Vector2 size = new(picture.Page.Width, picture.Page.Height);
        RectF source =
            RectF.Between(picture.Source.Location.ToVector2() / size, (picture.Source.Location + picture.Source.Size).ToVector2() / size);
        if (path.EndsWith(Narrow, StringComparison.Ordinal))
            source = new RectF(source.X + source.Width / 8, source.Y, source.Width * 3 / 4, source.Height);
        return new Sprite
        {
            Texture = new Texture(height is { } few ? picture.Page.Shrunk(few) : picture.Page),
            Source = source,
            Size = new Vector2(picture.Width, picture.Height) / Screen.UnitsPerWorldUnit,
        };
    }

    /// <summary>As a texture of its own, with one pixel for each design unit.</summary>
    public static Texture LoadWhole(string path)
    {
        Sprite picture = Load(path);
        Vector2 size = picture.Size * Screen.UnitsPerWorldUnit;
        var copy = new RenderTexture((int)size.X, (int)size.Y);
        copy.Blit(picture.Texture, picture.Source);
        return copy;
    }
}
