using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Pao.Engine;

/// <summary>An axle through both bodies.</summary>
public sealed class HingeJoint2D : Joint2D
{
    [Copied] JointMotor2D motor;
    [Copied] bool usesMotor;
    [Copied] (float Lower, float Upper)? limits;

    /// <summary>A positive speed turns the joint's own body clockwise.</summary>
    public JointMotor2D Motor { get => motor; set => Change(ref motor, value); }

    public bool UsesMotor { get => usesMotor; set => Change(ref usesMotor, value); }

    /// <summary>Between which angles the connected body may turn, in degrees from how they stood when the joint was switched on.</summary>
    public (float Lower, float Upper)? Limits { get => limits; set => Change(ref limits, value); }

    /// <summary>How far the connected body has turned, as seen from the joint's own.</summary>
    public float Angle => Solved is RevoluteJoint hinge ? MathHelper.ToDegrees(hinge.JointAngle) : 0;

    private protected override SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor) =>
        new RevoluteJoint(own, other, anchor, otherAnchor);

    private protected override void Configure()
    {
        var hinge = (RevoluteJoint)Solved!;
        hinge.MotorEnabled = usesMotor;
        hinge.MotorSpeed = MathHelper.ToRadians(motor.Speed);
        hinge.MaxMotorTorque = motor.Strength;
        hinge.LimitEnabled = limits is not null;
        if (limits is var (lower, upper)) hinge.SetLimits(MathHelper.ToRadians(lower), MathHelper.ToRadians(upper));
    }
}
