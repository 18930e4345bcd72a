using System.Runtime.CompilerServices;

namespace Pao.Engine;

/// <summary>
/// Decides the colour of each pixel, in GLSL: <c>vec4 paint(vec4 color, vec2 at)</c> gets the picture's tinted colour and the place on
/// the picture. It may use its values and textures by name, <c>look(at)</c> for other places of the picture, and <c>vColor</c>, the tint
/// alone. All colours are multiplied by their alpha.
/// </summary>
public sealed record Shader(string Name, string Code)
{
    public static readonly Shader Plain = new("Plain", "vec4 paint(vec4 color, vec2 at) { return color; }");

    /// <summary>Towards one colour, white unless told otherwise, with the picture's own outline.</summary>
    public static readonly Shader Whiten = new("Whiten",
        "vec4 paint(vec4 color, vec2 at) { return vec4(mix(color.rgb, Tint.rgb * color.a, Amount.x), color.a); }")
    {
        Values = [("Amount", Vector4.One), ("Tint", Vector4.One)],
    };

    /// <summary>From grey (0) to full colour (1).</summary>
    public static readonly Shader Colourful = new("Colourful",
        "vec4 paint(vec4 color, vec2 at) { return vec4(mix(vec3(dot(color.rgb, vec3(0.3, 0.59, 0.11))), color.rgb, Amount.x), color.a); }")
    {
        Values = [("Amount", Vector4.One)],
    };

    /// <summary>Shows the picture only where the mask is. Place is the mask's part for the picture: x, y, width, height.</summary>
    public static readonly Shader Masked = new("Masked",
        "vec4 paint(vec4 color, vec2 at) { return color * texture2D(Mask, at * Place.zw + Place.xy).a; }")
    {
        Values = [("Place", new Vector4(0, 0, 1, 1))],
        Textures = ["Mask"],
    };

    /// <summary>Radius is a part of the picture's width and height.</summary>
    public static readonly Shader Blur = new("Blur",
        """
        vec4 paint(vec4 color, vec2 at) {
            vec4 sum = vec4(0.0);
            for (int y = -2; y <= 2; y++)
                for (int x = -2; x <= 2; x++)
                    sum += look(at + vec2(float(x), float(y)) * Radius.xy * 0.5) * (3.0 - abs(float(x))) * (3.0 - abs(float(y)));
            return sum / 81.0 * Tint;
        }
        """)
    {
        Values = [("Radius", new Vector4(0.01f)), ("Tint", Vector4.One)],
    };

    /// <summary>Uncovers the picture from left to right, with a soft edge.</summary>
    public static readonly Shader Wipe = new("Wipe",
        "vec4 paint(vec4 color, vec2 at) { return color * clamp((Amount.x * (1.0 + Softness.x) - at.x) / Softness.x, 0.0, 1.0); }")
    {
        Values = [("Amount", Vector4.One), ("Softness", new Vector4(0.1f))],
    };

    /// <summary>Leaves out what is more than half transparent, for masks with hard edges.</summary>
    internal static readonly Shader Cutout = new("Cutout",
        "vec4 paint(vec4 color, vec2 at) { if (color.a < 0.5) discard; return color; }");

    public (string Name, Vector4 Default)[] Values { get; init; } = [];

    public string[] Textures { get; init; } = [];

    public bool Equals(Shader? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    internal int IndexOfValue(string name) => Known(Array.FindIndex(Values, value => value.Name == name), name);

    internal int IndexOfTexture(string name) => Known(Array.IndexOf(Textures, name), name);

    int Known(int index, string name) => index >= 0 ? index : throw new ArgumentException($"The shader {Name} has no '{name}'.");
}
