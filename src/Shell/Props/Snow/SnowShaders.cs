namespace Pao.Shell;

/// <summary>
/// The snow of <see cref="DrawTracks"/> and <see cref="SnowNoise"/>. The red of its map says how deep it is trodden, from 0 to 1.
/// </summary>
public static class SnowShaders
{
    /// <summary>Treads the map down around a place, softly towards the edge. The map goes round, as textures on the ground do.</summary>
    public static readonly Shader Track = new("SnowTrack",
        """
        vec4 paint(vec4 color, vec2 at) {
            vec2 way = fract(at - _Coordinate.xy + 0.5) - 0.5;
            float near = clamp(1.0 - length(way) / _Size.x, 0.0, 1.0);
            return _Color * clamp(near * near * _Strength.x, 0.0, 1.0);
        }
        """)
    {
        Values = [("_Color", new Vector4(1, 0, 0, 1)), ("_Coordinate", default), ("_Strength", Vector4.One), ("_Size", new Vector4(0.05f))],
    };

    /// <summary>What it paints is erased from the map: here sooner and there later.</summary>
    public static readonly Shader Fall = new("SnowFall",
        """
        vec4 paint(vec4 color, vec2 at) {
            float flakes = fract(sin(dot(floor(at * 256.0), vec2(12.9898, 78.233))) * 43758.5453);
            return vec4(clamp((0.3 + 0.7 * flakes) * _FlakeAmount.x * _FlakeOpacity.x, 0.0, 1.0));
        }
        """)
    {
        Values = [("_FlakeAmount", default), ("_FlakeOpacity", default)],
    };

    /// <summary>Only the tracks, to lie over snow that is painted already.</summary>
    public static readonly Shader Hollows = new("SnowHollows",
        """
        vec4 paint(vec4 color, vec2 at) {
            float depth = texture2D(_Splat, at).r;
            float edge = clamp((texture2D(_Splat, at - vec2(0.004)).r - depth) * 2.0, 0.0, 0.6);
            return mix(vec4(0.25, 0.4, 0.62, 1.0) * depth * 0.6, vec4(1.0), edge * color.a);
        }
        """)
    {
        Textures = ["_Splat"],
    };

    /// <summary>Snow with its tracks: plum shade in the hollows, light on the edge that faces it.</summary>
    public static readonly Shader Snow = new("Snow",
        """
        vec4 paint(vec4 color, vec2 at) {
            float depth = texture2D(_Splat, at).r;
            float slope = depth - texture2D(_Splat, at - vec2(0.004)).r;
            vec3 hollow = color.rgb * mix(vec3(1.0), vec3(0.62, 0.6, 0.8), depth);
            return vec4(clamp(hollow - slope * 0.5, 0.0, color.a), color.a);
        }
        """)
    {
        Textures = ["_Splat"],
    };
}
