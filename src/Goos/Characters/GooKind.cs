namespace Pao.Goos;

/// <summary>The numbers that make a goo feel as it does.</summary>
/// <param name="Center">Its middle's layer in the collision table; <paramref name="Ring"/> is that of its nodes.</param>
/// <param name="CenterRadius">Its hard core: decides which gaps it fits through.</param>
/// <param name="Spoke">Swings a second of the springs to the middle; <paramref name="Link"/> of those from node to node.</param>
/// <param name="Outline">How far its rest shape reaches, by angle clockwise from straight up.</param>
/// <param name="Jelly">How its skin trembles.</param>
public sealed record GooKind(string Name, int Center, int Ring, float CenterRadius, float Mass, float Drag, float Spoke, float Link,
    Func<float, float> Outline, Jelly Jelly)
{
    public const string Bouncy = "BouncyGoo", Gooey = "GooeyGoo", Sticky = "StickyGoo", Sturdy = "SturdyGoo";
    public const float NodeRadius = 0.07f, NodeMass = 0.02f, NodeDrag = 5, Damping = 1;

    public static readonly GooKind[] All =
    [
        new(Bouncy, 17, 30, 0.7f, 0.6f, 6, 25, 16, _ => 1.1f, new(3.6f, 0.09f, 1)),
        new(Gooey, 18, 27, 0.45f, 0.6f, 8, 20, 12, a => 1.05f + 0.1f * MathF.Cos(a), new(2.3f, 0.11f, 1.3f)),
        new(Sticky, 19, 28, 0.7f, 0.8f, 8, 25, 12, a => 1.08f + 0.05f * MathF.Cos(5 * a), new(2.7f, 0.18f, 0.9f)),
        new(Sturdy, 20, 29, 0.95f, 1, 8, 30, 24, a => 1.2f - 0.07f * MathF.Cos(4 * a), new(3, 0.24f, 0.55f)),
    ];

    /// <summary>With what its sounds' names begin: "gooey".</summary>
    public string SoundName => Name[..^"Goo".Length].ToLowerInvariant();

    /// <summary>Through this it goes with ease.</summary>
    public float EasyGap => 2 * CenterRadius + 0.2f;

    /// <summary>Through this it never goes. What lies between the two has no place in a level.</summary>
    public float ClosedGap => 2 * CenterRadius - 0.1f;

    public static int IndexOf(string name) => Array.FindIndex(All, kind => kind.Name == name);

    public static bool IsName(string name) => IndexOf(name) >= 0;
}
