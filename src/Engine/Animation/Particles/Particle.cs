namespace Pao.Engine;

/// <summary>One speck of a <see cref="ParticleSystem"/>, in the space that the system simulates in.</summary>
public struct Particle
{
    public Vector3 Position, Velocity;

    /// <summary>At its start, before what changes over its life.</summary>
    public Color Color;

    /// <inheritdoc cref="Color"/>
    public float Size;

    /// <summary>In degrees, and degrees a second.</summary>
    public float Angle, Spin;

    /// <summary>In seconds. It goes when its age reaches its lifetime.</summary>
    public float Age, Lifetime;
}

/// <summary>A particle has met a collider.</summary>
public readonly record struct ParticleHit(Collider2D Collider, Vector3 Point, Vector2 Normal, Vector3 Velocity)
{
    public GameObject GameObject => Collider.GameObject;
}
