namespace Pao.Tests;

/// <summary>Tells colours apart as people do: white from cream hardly, dark green from dark blue well.</summary>
static class Eye
{
    /// <summary>The largest distance in the Oklab colour space that hides an edge under paint and grain.</summary>
    const float Alike = 0.035f;

    public static bool SeesNoEdge(uint a, uint b) => a == b || Vector3.Distance(InOklab(a), InOklab(b)) <= Alike;

    static Vector3 InOklab(uint pixel)
    {
        float red = Light(pixel >> 16), green = Light(pixel >> 8), blue = Light(pixel);
        float l = MathF.Cbrt(0.4122f * red + 0.5363f * green + 0.0514f * blue),
            m = MathF.Cbrt(0.2119f * red + 0.6807f * green + 0.1074f * blue),
            s = MathF.Cbrt(0.0883f * red + 0.2817f * green + 0.63f * blue);
        return new(
            0.2105f * l + 0.7936f * m - 0.0041f * s,
            1.978f * l - 2.4286f * m + 0.4506f * s,
            0.0259f * l + 0.7828f * m - 0.8087f * s);

        static float Light(uint part) => MathF.Pow((part & 255) / 255f, 2.2f);
    }
}
