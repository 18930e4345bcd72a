namespace Pao.Engine;

public enum BlendMode
{
    Normal,

    /// <summary>Adds light.</summary>
    Additive,

    /// <summary>Darkens like a coloured glass.</summary>
    Multiply,

    /// <summary>Takes away what is there, where the picture is: an eraser.</summary>
    Erase,
}

/// <summary>How triangles are painted: blending, and a shader with its values. Shared by all that use it.</summary>
/// <example>var white = new Material(Shader.Whiten) { ["Amount"] = new(0.7f) };</example>
public sealed class Material(Shader shader)
{
    readonly Vector4[] values = [.. shader.Values.Select(value => value.Default)];
    readonly Texture?[] textures = new Texture?[shader.Textures.Length];

    public Material() : this(Shader.Plain) { }

    public Material(BlendMode blend) : this() => Blend = blend;

    internal static Material Default { get; } = new();

    public Shader Shader => shader;

    public BlendMode Blend { get; set; }

    /// <summary>Hides what lies behind it whatever the drawing order. For things with depth, without half transparent parts.</summary>
    public bool IsSolid { get; set; }

    /// <summary>Shifts the picture on the shape: 1 is its whole width or height.</summary>
    public Vector2 TextureOffset { get; set; }

    /// <summary>How often the picture fits on the shape.</summary>
    public Vector2 TextureScale { get; set; } = Vector2.One;

    /// <summary>A value of the shader. A single number is its x.</summary>
    public Vector4 this[string name]
    {
        get => values[shader.IndexOfValue(name)];
        set => values[shader.IndexOfValue(name)] = value;
    }

    internal ReadOnlySpan<Vector4> Values => values;

    internal ReadOnlySpan<Texture?> Textures => textures;

    /// <summary>Gives the shader a picture besides the one that is painted.</summary>
    public void SetTexture(string name, Texture? texture) => textures[shader.IndexOfTexture(name)] = texture;

    public Texture? GetTexture(string name) => textures[shader.IndexOfTexture(name)];

    public Material Copy()
    {
        var copy = new Material(shader) { Blend = Blend, IsSolid = IsSolid, TextureOffset = TextureOffset, TextureScale = TextureScale };
        values.CopyTo(copy.values, 0);
        textures.CopyTo(copy.textures, 0);
        return copy;
    }
}
