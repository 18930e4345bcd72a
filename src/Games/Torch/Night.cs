namespace Pao.Games.Torch;

/// <summary>Lies over a room like coloured glass: the dark with one warm light in it, or lamplight everywhere.</summary>
static class Night
{
    const string Spot = "Spot", Air = "Air", Stars = "Stars";

    /// <summary>How far the torch shines, and the lamp under the roof.</summary>
    const float TorchReach = 2.5f, LampReach = 17;

    /// <summary>Places are counted from the upper left, in world units.</summary>
    static readonly Shader shader = new("Night",
        """
        vec4 paint(vec4 color, vec2 at) {
            vec2 place = at * vec2(19.2, 10.8);
            float far = distance(place, Spot.xy) / Spot.z;
            float bright = 1.0 - smoothstep(0.72, 1.0, far);
            float ring = 1.0 - 0.09 * smoothstep(0.4, 0.55, far) + 0.07 * smoothstep(0.6, 0.74, far);
            vec3 light = Air.rgb;
            light += vec3(1.05, 0.9, 0.62) * Spot.w * (bright * ring * 0.9 + 0.34 * exp(-far * far * 0.55));
            light += vec3(0.5, 0.58, 0.7) * Air.a * (1.0 - smoothstep(1.2, 1.55, distance(place, vec2(9.6, 3.3))));
            light += vec3(0.34, 0.25, 0.1) * Stars.x * (1.0 - smoothstep(0.0, 8.0, place.y));
            return vec4(min(light, vec3(1.0)), 1.0);
        }
        """)
    {
        Values = [(Spot, default), (Air, default), (Stars, default)],
    };

    /// <summary>The last part of the colour is the moon's.</summary>
    public static Material Dark(Vector3 air) => new(shader) { Blend = BlendMode.Multiply, [Air] = new Vector4(air, 1) };

    public static Material Lamplight() => new(shader)
    {
        Blend = BlendMode.Multiply,
        [Spot] = new Vector4(9.6f, 3, LampReach, 0.62f),
        [Air] = new Vector4(0.42f, 0.36f, 0.4f, 0.4f),
    };

    public static void Shine(Material dark, Vector3 place, bool isOn) =>
        dark[Spot] = new Vector4(place.X + 9.6f, 5.4f - place.Y, TorchReach, isOn ? 1 : 0);

    /// <param name="share">Of all stars.</param>
    public static void LightStars(Material dark, float share) => dark[Stars] = new Vector4(share);
}
