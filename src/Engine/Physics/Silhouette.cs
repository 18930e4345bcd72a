using System.Runtime.CompilerServices;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Common.PolygonManipulation;

namespace Pao.Engine;

/// <summary>The shape of what is seen of an object.</summary>
static class Silhouette
{
    /// <summary>Outlines need no finer picture than this, and finding them takes longer with every pixel.</summary>
    const int LongestSide = 256;

    static readonly ConditionalWeakTable<Sprite, Vector2[][]> traced = [];

    /// <summary>The rectangle around all that an object and its descendants show, in its own units.</summary>
    public static RectF? Box(GameObject o)
    {
        if (o.Rect is { } rectangle) return rectangle.Area;
        if (o.Get<SpriteRenderer>() is { Sprite: not null } own) return own.Area;
        (Vector2 low, Vector2 high) = (new(float.MaxValue), new(float.MinValue));
        foreach (SpriteRenderer part in o.GetAllInChildren<SpriteRenderer>())
        {
            RectF area = part.Area;
            foreach (Vector2 corner in new[] { area.Min, new(area.Right, area.Y), new(area.Right, area.Far), new(area.X, area.Far) })
            {
                Vector3 point = o.ToLocal(part.GameObject.ToWorld(new Vector3(corner, 0)));
                (low, high) = (Vector2.Min(low, new(point.X, point.Y)), Vector2.Max(high, new(point.X, point.Y)));
            }
        }
        return low.X > high.X ? null : new RectF(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    /// <summary>The opaque parts of a sprite as pieces without dents, around the object's position.</summary>
    public static Vector2[][] Trace(Sprite sprite) => traced.GetValue(sprite, static sprite =>
    {
        (uint[] pixels, int width, float scale) = Shrink(sprite);
        Vector2 unit = sprite.Size
            / new Vector2(sprite.Source.Width * sprite.Texture.Width, sprite.Source.Height * sprite.Texture.Height) * scale;
        Vector2 corner = new(sprite.Area.X, sprite.Area.Far);
        return [.. PolygonTools.CreatePolygon(pixels, width, 1.5f, 20, true, true)
            .Select(outline => SimplifyTools.DouglasPeuckerSimplify(outline, 1))
            .Where(outline => outline.Count > 2)
            .SelectMany(outline => Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit))
            .Select(piece => piece.Select(point => corner + (point - Vector2.One) * unit * new Vector2(1, -1)).ToArray())];
    });

    /// <summary>Its pixels with an empty border, so that outlines close; of several pixels the most opaque counts.</summary>
    static (uint[] Pixels, int Width, float Scale) Shrink(Sprite sprite)
    {
        Texture texture = sprite.Texture;
        int left = (int)MathF.Round(sprite.Source.X * texture.Width), top = (int)MathF.Round(sprite.Source.Y * texture.Height);
        int width = (int)MathF.Round(sprite.Source.Width * texture.Width), height = (int)MathF.Round(sprite.Source.Height * texture.Height);
        int scale = Math.Max(1, (int)MathF.Ceiling(Math.Max(width, height) / (float)LongestSide));
        int columns = (width + scale - 1) / scale + 2, rows = (height + scale - 1) / scale + 2;
        byte[] source = texture.GetPixels(new Rectangle(left, top, width, height));
        var pixels = new uint[columns * rows];
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                ref uint pixel = ref pixels[(y / scale + 1) * columns + x / scale + 1];
                // The tracer reads opacity from the highest byte.
                pixel = Math.Max(pixel, (uint)source[(y * width + x) * 4 + 3] << 24);
            }
        return (pixels, columns, scale);
    }
}
