namespace Pao.Engine;

/// <summary>Two solid colliders touch, as one side of them sees it.</summary>
public sealed class Collision2D
{
    /// <summary>The one on this side.</summary>
    public required Collider2D Collider { get; init; }

    public required Collider2D Other { get; init; }

    /// <summary>Null when the other one is fixed in the world.</summary>
    public Rigidbody2D? OtherBody => Other.Body;

    /// <summary>Where they touched, in the world. Empty when they part.</summary>
    public IReadOnlyList<Vector2> Points { get; init; } = [];

    /// <summary>Points from the other one to this one.</summary>
    public Vector2 Normal { get; init; }

    /// <summary>How the other one came, as seen from this one, before they met.</summary>
    public Vector2 RelativeVelocity { get; init; }

    /// <summary>How hard they met: mass times change of speed.</summary>
    public float Impulse { get; init; }
}
