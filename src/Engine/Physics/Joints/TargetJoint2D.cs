using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Pao.Engine;

/// <summary>Pulls its anchor to a point of the world, such as a finger. Switched on, it first holds the body where it is.</summary>
public sealed class TargetJoint2D : Joint2D
{
    [Copied] float maxForce = 10_000, frequency = 5, damping = 1;
    Vector2? target;

    public Vector2 Target
    {
        get => target ?? Solved?.WorldAnchorB ?? Vector2.Transform(Anchor, GameObject.WorldMatrix);
        set
        {
            target = value;
            if (Solved is not null) Solved.WorldAnchorB = value;
        }
    }

    public float MaxForce { get => maxForce; set => Change(ref maxForce, value); }

    public float Frequency { get => frequency; set => Change(ref frequency, value); }

    public float Damping { get => damping; set => Change(ref damping, value); }

    protected override void OnDisable()
    {
        base.OnDisable();
        target = null;
    }

    private protected override SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor) =>
        new FixedMouseJoint(own, own.GetWorldPoint(anchor)) { WorldAnchorB = target ?? own.GetWorldPoint(anchor) };

    private protected override void Configure()
    {
        var pull = (FixedMouseJoint)Solved!;
        pull.MaxForce = maxForce;
        pull.Frequency = frequency;
        pull.DampingRatio = damping;
    }
}
