namespace Pao.Engine;

/// <summary>Two solid 3D colliders touch, as one side of them sees it.</summary>
public sealed class Collision3D
{
    /// <summary>The one on this side.</summary>
    public required Collider3D Collider { get; init; }

    public required Collider3D Other { get; init; }

    /// <summary>Null when the other one is fixed in the world.</summary>
    public Rigidbody3D? OtherBody => Other.Body;

    /// <summary>Where they touch, in the world.</summary>
    public Vector3 Point { get; init; }

    /// <summary>Points from the other one to this one.</summary>
    public Vector3 Normal { get; init; }

    /// <summary>How the other one came, as seen from this one, before they met.</summary>
    public Vector3 RelativeVelocity { get; init; }
}
