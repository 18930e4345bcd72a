namespace Pao.Engine;

/// <summary>What a collider is made of.</summary>
/// <param name="Friction">0 slides like ice.</param>
/// <param name="Bounce">1 loses no speed. Of two colliders the bouncier one counts.</param>
public sealed record PhysicsMaterial2D(float Friction = 0.4f, float Bounce = 0)
{
    internal static PhysicsMaterial2D Default { get; } = new();
}
