namespace Mox.Kaprio.Piirto;

/// <summary>The tool's pictures by resource path: each is a drawing of that name in the folders beside this class.</summary>
static class PiirtoResources
{
    const string Narrow = "-4_3", Wide = "-16_9";

    /// <summary>Pages to draw on are painted for wide screens; narrow ones get their middle.</summary>
    public static Sprite Load(string path)
    {
        string file = path.Replace('\\', '/').Replace("Piirto/", "Games/DrawingTool/Piirto/").Replace(Narrow, "")
            .Replace(Wide, "") + ".svg";
        Piece picture = Pao.Engine.Drawing.Load(file, "day").Piece(Pao.Engine.Drawing.Background);
        var page = new Texture(picture.Page);
        Vector2 size = new(page.Width, page.Height);
        RectF source =
            RectF.Between(picture.Source.Location.ToVector2() / size, (picture.Source.Location + picture.Source.Size).ToVector2() / size);
        if (path.EndsWith(Narrow, StringComparison.Ordinal))
            source = new RectF(source.X + source.Width / 8, source.Y, source.Width * 3 / 4, source.Height);
        return new Sprite { Texture = page, Source = source, Size = new Vector2(picture.Width, picture.Height) / Screen.UnitsPerWorldUnit };
    }

    /// <summary>For a small place: whole pages would stop the first picture that shows some.</summary>
    /// <param name="height">Pixels that it needs there on the largest display.</param>
    public static Sprite LoadSmall(string path, int height)
    {
        Sprite whole = Load(path);
        return new Sprite { Texture = new Texture(whole.Texture.Take().Shrunk(height)), Source = whole.Source, Size = whole.Size };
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
