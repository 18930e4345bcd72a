namespace Pao.Engine;

/// <summary>A picture with a size in the world: a whole texture or a part of it.</summary>
public sealed class Sprite
{
    public string Name { get; init; } = "";

    public required Texture Texture { get; init; }

    /// <summary>The part of the texture, 0 to 1 from the upper left.</summary>
    public RectF Source { get; init; } = RectF.Whole;

    /// <summary>In world units.</summary>
    public required Vector2 Size { get; init; }

    /// <summary>The point that stands on the object's position, 0 to 1 from the lower left. May lie outside.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>Null where all of it is painted.</summary>
    internal Ink? Ink { get; init; }

    /// <summary>Where it lies around the object's position, in world units.</summary>
    public RectF Area => new(-Pivot.X * Size.X, -Pivot.Y * Size.Y, Size.X, Size.Y);

    /// <summary>A whole texture, at one pixel for each design unit.</summary>
    public static Sprite Of(Texture texture) =>
        new() { Texture = texture, Size = new Vector2(texture.Width, texture.Height) / Screen.UnitsPerWorldUnit };
}
