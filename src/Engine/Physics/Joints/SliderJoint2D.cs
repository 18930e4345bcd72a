using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Pao.Engine;

/// <summary>A rail: the bodies move along one line and don't turn.</summary>
public sealed class SliderJoint2D : Joint2D
{
    /// <summary>Bodies rest a little before or beyond a limit.</summary>
    const float Slack = 0.01f;

    [Copied] JointMotor2D motor;
    [Copied] bool usesMotor;
    [Copied] (float Lower, float Upper)? limits;
    [Copied] float angle;

    /// <summary>The rail's direction on the joint's own object, in degrees; 0 is to the right.</summary>
    public float Angle { get => angle; set => Rebuild(ref angle, value); }

    public JointMotor2D Motor { get => motor; set => Change(ref motor, value); }

    public bool UsesMotor { get => usesMotor; set => Change(ref usesMotor, value); }

    /// <summary>Between which <see cref="Translation"/>s it can move.</summary>
    public (float Lower, float Upper)? Limits { get => limits; set => Change(ref limits, value); }

    /// <summary>
    /// How far the connected anchor stands along the rail, as seen from the joint's own. It falls as the own body moves in the rail's
    /// direction.
    /// </summary>
    public float Translation => Solved is PrismaticJoint rail ? rail.JointTranslation : 0;

    public bool IsAtLowerLimit => Solved is not null && Translation <= limits?.Lower + Slack;

    public bool IsAtUpperLimit => Solved is not null && Translation >= limits?.Upper - Slack;

    private protected override SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(angle));
        return new PrismaticJoint(own, other, anchor, otherAnchor, own.GetWorldVector(new Vector2(cos, sin)));
    }

    private protected override void Configure()
    {
        var rail = (PrismaticJoint)Solved!;
        rail.MotorEnabled = usesMotor;
        rail.MotorSpeed = motor.Speed;
        rail.MaxMotorForce = motor.Strength;
        rail.LimitEnabled = limits is not null;
        if (limits is var (lower, upper)) rail.SetLimits(lower, upper);
    }
}
