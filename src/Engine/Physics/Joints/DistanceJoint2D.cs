using nkast.Aether.Physics2D.Dynamics;
using SolverDistance = nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint;

namespace Pao.Engine;

/// <summary>A rod between two anchors.</summary>
public class DistanceJoint2D : Joint2D
{
    /// <summary>A rod without length has no direction to push in.</summary>
    const float Shortest = 0.01f;

    [Copied] float? distance;

    /// <summary>Null is how far apart the anchors stand when the joint is switched on.</summary>
    public float? Distance { get => distance; set => Rebuild(ref distance, value); }

    private protected override bool MeetsAtAnchor => false;

    private protected override SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor)
    {
        var rod = new SolverDistance(own, other, anchor, otherAnchor);
        rod.Length = MathF.Max(distance ?? rod.Length, Shortest);
        return rod;
    }

    private protected override void Configure() { }
}
