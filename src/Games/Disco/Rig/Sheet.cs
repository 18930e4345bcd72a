namespace Pao.Games.Disco;

/// <summary>All that is painted at a place with one picture of a sheet that holds them in rows.</summary>
sealed class Sheet(GameObject place)
{
    readonly List<SpriteRenderer> shown = [.. place.GetAllInChildren<SpriteRenderer>()];

    /// <summary>Puts the first picture there, in its own size.</summary>
    public static void Put(GameObject place, Sprite sheet, int columns, int rows) => place.Add<SpriteRenderer>(renderer =>
    {
        (renderer.Sprite, renderer.Size) = (sheet, sheet.Size / new Vector2(columns, rows));
        renderer.OwnMaterial.TextureScale = Vector2.One / new Vector2(columns, rows);
    });

    /// <param name="offset">In sheets, to the right and up. It goes round beyond the edges.</param>
    public void Turn(Vector2 offset)
    {
        foreach (SpriteRenderer renderer in shown) renderer.OwnMaterial.TextureOffset = offset with { Y = -offset.Y };
    }
}
