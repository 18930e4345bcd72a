using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class SilhouetteTests
{
    [Fact]
    public void A_collider_takes_its_outline_from_the_opaque_part_of_a_picture()
    {
        using Stage stage = Stage.Open(_ => { });
        GameObject ring = Object("ring", 5, 0);
        ring.Add(new SpriteRenderer
        {
            Sprite = Draw(600, (x, y) => MathF.Sqrt(x * x + y * y) is > 0.5f and < 0.9f && !(x > 0 && MathF.Abs(y) < 0.2f)),
        });
        var outline = ring.Add<PolygonCollider2D>(p => p.Trace());
        // Open to the right, hollow, and round.
        Assert.False(outline.Contains(new(5, 0)));
        Assert.False(outline.Contains(new(5.7f, 0)));
        Assert.True(outline.Contains(new(4.3f, 0)));
        Assert.True(outline.Contains(new(5, 0.7f)));
        Assert.False(outline.Contains(new(4.3f, 0.7f)));
        Assert.Equal(1.8, outline.Bounds.Height, 0.05);
        Assert.Equal(4.1, outline.Bounds.X, 0.03);
    }

    [Fact]
    public void Boxes_and_circles_fit_what_is_seen()
    {
        using Stage stage = Stage.Open(_ => { });
        GameObject stove = Object("stove", 1, 1), door = Object("door", 3, 0, stove);
        door.Add(new SpriteRenderer { Sprite = Draw(10, (_, _) => true) });
        Assert.Equal(new RectF(2, -1, 2, 2), stove.Add<BoxCollider2D>().Bounds);
        Assert.Equal(1, door.Add<CircleCollider2D>().Radius);
        Assert.Equal(new Vector2(3, 4), door.Add(new BoxCollider2D { Size = new(3, 4) }).Bounds.Size);
    }

    /// <summary>Two units wide and high; asked for each pixel from -1 to 1, y up.</summary>
    static Sprite Draw(int size, Func<float, float, bool> isOpaque)
    {
        var pixels = new byte[size * size * 4];
        for (int i = 0; i < size * size; i++)
            if (isOpaque((i % size + 0.5f) / size * 2 - 1, 1 - (i / size + 0.5f) / size * 2))
                pixels[i * 4 + 3] = 255;
        return new Sprite { Texture = new Texture(new Picture(size, size, () => pixels)), Size = new(2) };
    }
}
