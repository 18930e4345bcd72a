using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Pao.Engine;

/// <summary>Glues two bodies together as they stand.</summary>
public sealed class FixedJoint2D : Joint2D
{
    private protected override SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor) =>
        new WeldJoint(own, other, anchor, otherAnchor);

    private protected override void Configure() { }
}
