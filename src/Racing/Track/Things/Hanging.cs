namespace Pao.Racing;

/// <summary>Something on a joint that may come loose, and hangs there again when its place is used anew.</summary>
[Requires(typeof(MeetsRoadOnly))]
public sealed class Hanging : Component, IReusable
{
    HingeJoint2D? joint;
    HingeJoint2D spare = null!;
    Vector3 home;

    Rigidbody2D Body => Need<Rigidbody2D>();

    /// <summary>Its own weight pulls it off.</summary>
    public void ComeLoose()
    {
        if (joint != null) joint.BreakForce = 0;
    }

    public void Reset()
    {
        (LocalPosition, GameObject.LocalAngle) = (home, 0);
        (Body.Velocity, Body.AngularVelocity) = (Vector2.Zero, 0);
        if (joint == null) joint = GameObject.Add<HingeJoint2D>(j => j.CopyFrom(spare));
        joint.BreakForce = spare.BreakForce;
    }

    protected override void Awake()
    {
        (joint, home) = (Need<HingeJoint2D>(), LocalPosition);
        spare = GameObject.Add(new HingeJoint2D { Enabled = false });
        spare.CopyFrom(joint);
    }

    protected override void OnJointBreak2D(Joint2D broken) => joint = null;
}
