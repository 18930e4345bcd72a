using static Pao.Games.JuiceBar.JuiceBarController;

namespace Pao.Games.JuiceBar;

/// <summary>What a guest wants, and the picture of it that floats over the guest.</summary>
public sealed class Order : Component
{
    public colors color;
    public shapes shape;
    public decorations decoration;

    /// <summary>Only in the picture: a wish that still waits for its guest has none.</summary>
    public SpriteRenderer juiceRenderer = null!, decorRenderer = null!;

    /// <summary>In points.</summary>
    public int value;

    public bool IsMetBy(JuiceGlass glass) => (glass.color, glass.shape, glass.decoration) == (color, shape, decoration);

    public override string ToString() => $"[Order] {color} {shape} {decoration}";
}
