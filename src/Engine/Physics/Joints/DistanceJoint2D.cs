using nkast.Aether.Physics2D.Dynamics;
using SolverDistance = nkast.Aether.Physics2D.Dynamics.Joints.DistanceJoint;

namespace Pao.Engine;

/// <summary>A rod between two anchors.</summary>
public class DistanceJoint2D : Joint2D
{
    [Copied] float? distance;

    /// <summary>Null is how far apart the anchors stand when the joint is switched on.</summary>
    public float? Distance { get => distance; set => Rebuild(ref distance, value); }

    private protected override SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor)
    {
        var rod = new SolverDistance(own, other, anchor, otherAnchor);
        if (distance is { } length) rod.Length = length;
        return rod;
    }

    private protected override void Configure() { }
}
