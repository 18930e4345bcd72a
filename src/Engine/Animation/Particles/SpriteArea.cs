namespace Pao.Engine;

/// <summary>Finds places on a sprite where there is something to see.</summary>
sealed class SpriteArea
{
    const int Places = 512, Tries = 8192;

    readonly Vector2[] places;

    public SpriteArea(Sprite sprite)
    {
        Sprite = sprite;
        byte[] pixels = sprite.Texture.GetPixels();
        var found = new List<Vector2>();
        for (int i = 0; i < Tries && found.Count < Places; i++)
        {
            float x = Chance.Float(), y = Chance.Float();
            int column = (int)((sprite.Source.X + x * sprite.Source.Width) * sprite.Texture.Width);
            int row = (int)((sprite.Source.Y + y * sprite.Source.Height) * sprite.Texture.Height);
            if (pixels[(row * sprite.Texture.Width + column) * 4 + 3] > 127)
                found.Add(sprite.Area.Min + new Vector2(x, 1 - y) * sprite.Size);
        }
        places = found.Count > 0 ? [.. found] : [sprite.Area.Center];
    }

    public Sprite Sprite { get; }

    public Vector2 Draw() => Chance.Pick(places);
}
