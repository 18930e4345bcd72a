namespace Mox.Kaprio.Piirto;

/// <summary>A finger from its touch to its lift: what it rests on, and what it has drawn so far.</summary>
sealed class ToolFinger(int id)
{
    public readonly int Id = id;

    /// <summary>Where it is on the canvas, from the lower left.</summary>
    public Vector2 Place;

    public GameObject? Element;

    /// <summary>Whether it went down on that, or slid there.</summary>
    public bool IsOnFirstElement;

    /// <summary>It went down on the paper. It draws until it lifts, whatever it passes.</summary>
    public bool IsPainting;

    /// <summary>The paper went away under it: it counts again once it has lifted.</summary>
    public bool IsOver;

    /// <summary>Where its last mark ended.</summary>
    public Vector2? Drawn;

    /// <summary>Where it was since then.</summary>
    public readonly List<Vector2> Way = [];

    public bool HasStamped;
}
