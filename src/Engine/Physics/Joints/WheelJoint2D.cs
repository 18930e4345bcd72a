using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Pao.Engine;

/// <summary>Holds a wheel, the connected body, on a vehicle: it turns freely and springs along one line.</summary>
public sealed class WheelJoint2D : Joint2D
{
    [Copied] JointMotor2D motor;
    [Copied] bool usesMotor;
    [Copied] float angle = 90, frequency = 2, damping = 0.7f;

    /// <summary>The direction in which it springs, in degrees on the vehicle; 90 is up.</summary>
    public float Angle { get => angle; set => Rebuild(ref angle, value); }

    /// <summary>How often the spring swings in a second. At 0 there is none, and the wheel slides freely.</summary>
    public float Frequency { get => frequency; set => Change(ref frequency, value); }

    public float Damping { get => damping; set => Change(ref damping, value); }

    /// <summary>A negative speed drives to the right.</summary>
    public JointMotor2D Motor { get => motor; set => Change(ref motor, value); }

    /// <summary>Off: it rolls freely.</summary>
    public bool UsesMotor { get => usesMotor; set => Change(ref usesMotor, value); }

    private protected override bool KeepsMeasuredAnchor => true;

    private protected override SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(angle));
        return new WheelJoint(own, other, otherAnchor, new Vector2(cos, sin)) { LocalAnchorA = anchor, LocalAnchorB = otherAnchor };
    }

    private protected override void Configure()
    {
        var wheel = (WheelJoint)Solved!;
        wheel.MotorEnabled = usesMotor;
        wheel.MotorSpeed = MathHelper.ToRadians(motor.Speed);
        wheel.MaxMotorTorque = motor.Strength;
        wheel.Frequency = frequency;
        wheel.DampingRatio = damping;
    }
}
