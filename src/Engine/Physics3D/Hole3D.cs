namespace Pao.Engine;

/// <summary>
/// A round hole through the fixed colliders at its place, along its object's y axis: what has its middle within the radius falls in.
/// Boards can so be simple boxes, on which balls roll without a bump.
/// </summary>
public sealed class Hole3D : Component
{
    public float Radius { get; set; } = 0.5f;

    protected override void OnEnable() => World.Current.Space3D.Holes.Add(this);

    protected override void OnDisable() => World.Current.Space3D.Holes.Remove(this);

    internal bool Lets(Vector3 middle, BoundingBox board)
    {
        Vector3 from = middle - Position, axis = Vector3.Normalize(Vector3.TransformNormal(Vector3.UnitY, GameObject.WorldMatrix));
        Vector3 aside = from - axis * Vector3.Dot(from, axis);
        return aside.LengthSquared() < Radius * Radius && board.Contains(Position) != ContainmentType.Disjoint;
    }
}
