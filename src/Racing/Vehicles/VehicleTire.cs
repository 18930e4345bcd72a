namespace Pao.Racing;

/// <summary>
/// A wheel: a body of its own, held by a joint of the vehicle's body. Its second, larger collider is a trigger that feels the ground.
/// It may break off, and comes back by <see cref="RepairWheel"/>.
/// </summary>
public sealed partial class VehicleTire : ScreenPart
{
    /// <summary>Degrees a second: a wheel that rolls faster than its motor by more than this runs free of it.</summary>
    const float Slack = 10;

    /// <summary>The vehicle counts as standing below this speed, and may go backwards.</summary>
    const float Standing = 0.5f;

    const float HeldAtFirst = 1, FirstStrength = 500;

    /// <summary>On the vehicle's body. Null while the wheel is off.</summary>
    public WheelJoint2D? myWheelJoint;

    public required VehicleAirController myAirControls;
    public bool isAccelerating, isDecelerating, isTouchingGround;

    JointMotor2D myFullStopMotor = new(0, FirstStrength);
    Rigidbody2D myVehicleBody = null!;
    bool initialBrakes;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public void Accelerate(JointMotor2D engine)
    {
        isAccelerating = true;
        if (IsWheelBroken()) return;
        myAirControls.TiltForward();
        if (Body.AngularVelocity - engine.Speed <= -Slack) return;
        Drive(engine);
        CheckSkid(1);
    }

    public void StopAccelerating() => isAccelerating = false;

    public void Decelerate(JointMotor2D reverse, float deceleration, bool allowReverse)
    {
        isDecelerating = true;
        if (IsWheelBroken()) return;
        myAirControls.TiltBackward();
        float slower = Body.AngularVelocity + deceleration;
        if (slower <= -Slack)
        {
            Body.AngularVelocity = slower;
            // The engine's last motor would drive it on.
            if (!isAccelerating) myWheelJoint!.UsesMotor = false;
        }
        else if (allowReverse && myVehicleBody.Velocity.X < Standing) Drive(reverse);
        else
        {
            Drive(myFullStopMotor);
            myFullStopMotor = new JointMotor2D(0, deceleration);
            CheckSkid(-1);
        }
    }

    public void StopDecelerate() => isDecelerating = false;

    protected override void Start()
    {
        myVehicleBody = myWheelJoint!.Body;
        if (Race?.skidEffectPrefab is { } dust) skidEffectPrefab = dust;
        RememberPlace();
        Drive(myFullStopMotor);
        initialBrakes = true;
        CallLater(nameof(EndInitialBrakes), HeldAtFirst);
    }

    protected override void Update()
    {
        if (!isAccelerating && !isDecelerating && !initialBrakes && !IsWheelBroken()) myWheelJoint!.UsesMotor = false;
    }

    protected override void OnTriggerEnter2D(Collider2D other) => OnTriggerStay2D(other);

    /// <summary>At a seam the next piece of ground is entered before the last one is left.</summary>
    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (!Ground.Is(other)) return;
        isTouchingGround = true;
        overrideSkidEffect = other.GameObject.Get<EffectOnCollisionOverrideEffect>()?.collisionEffect;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (Ground.Is(other)) isTouchingGround = false;
    }

    void EndInitialBrakes() => initialBrakes = false;

    void Drive(JointMotor2D motor) => (myWheelJoint!.Motor, myWheelJoint.UsesMotor) = (motor, true);
}
