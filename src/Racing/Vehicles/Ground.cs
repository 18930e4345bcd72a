namespace Pao.Racing;

/// <summary>What vehicles can drive on. Everything solid of the road has this name.</summary>
static class Ground
{
    public const string Name = "MeshPiece";

    public static PhysicsMaterial2D Material { get; } = new(Friction: 0.9f);

    public static bool Is(Collider2D collider) => collider.GameObject.Name == Name;
}
