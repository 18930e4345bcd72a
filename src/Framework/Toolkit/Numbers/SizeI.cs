namespace Mox.Kaprio;

/// <summary>A width and height in whole pixels. Sums stay whole, products and quotients don't.</summary>
public record struct SizeI
{
    [Copied] int _width, _height;

    public SizeI(int width, int height) => (_width, _height) = (width, height);

    public readonly int Width => _width;

    public readonly int Height => _height;

    public static implicit operator SizeI(Texture texture) => new(texture.Width, texture.Height);
    public static implicit operator Vector2(SizeI size) => new(size._width, size._height);

    public static SizeI operator +(SizeI a, SizeI b) => new(a._width + b._width, a._height + b._height);
    public static SizeI operator -(SizeI a, SizeI b) => new(a._width - b._width, a._height - b._height);
    public static Vector2 operator +(float number, SizeI size) => new Vector2(number) + (Vector2)size;
    public static Vector2 operator -(float number, SizeI size) => new Vector2(number) - (Vector2)size;
    public static Vector2 operator *(SizeI size, float number) => (Vector2)size * number;
    public static Vector2 operator /(SizeI size, float number) => (Vector2)size / new Vector2(number);
    public static Vector2 operator *(SizeI a, SizeI b) => (Vector2)a * (Vector2)b;
    public static Vector2 operator /(SizeI a, SizeI b) => (Vector2)a / (Vector2)b;
}
