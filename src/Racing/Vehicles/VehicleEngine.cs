namespace Pao.Racing;

/// <summary>Turns the driving wheels. Its power grows while gas is given, and fades slowly afterwards.</summary>
public sealed class VehicleEngine : Component
{
    const float HardlyMoving = 2;

    /// <summary>The speed of the motors in degrees a second, from 0 to <see cref="maxPower"/>.</summary>
    public float currentPower;

    public float maxPower;

    /// <summary>Each physics step.</summary>
    public float powerDecreaseRate = 2, acceleration;

    /// <summary>How much stronger its motors are while the vehicle hardly moves.</summary>
    public float effort = 1;

    public bool isAccelerating;

    /// <summary>Without gas the wheels roll freely. An engine without a clutch holds them, so that brakes can't win.</summary>
    public bool hasClutch = true;

    public required VehicleTire[] myDrivingWheels;
    public ParticleSystem[] myExhaustPipes = [];
    public AudioSource? myEngineAudioSource, myIdleAudioSource;

    /// <summary>Whistles as soon as it can't go faster.</summary>
    public Clip? fullPowerSound;

    float accelerationPercent;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    /// <summary>A negative speed drives to the right.</summary>
    JointMotor2D myMotor => new(-currentPower, Body.Velocity.Length() < HardlyMoving ? maxPower * effort : maxPower);

    /// <param name="powerPercent">Up to 200, for who drags the vehicle far.</param>
    public void EnableGas(float powerPercent = 100)
    {
        accelerationPercent = powerPercent;
        isAccelerating = true;
        Transfer();
    }

    public void DisableGas()
    {
        isAccelerating = false;
        foreach (VehicleTire wheel in myDrivingWheels) wheel.StopAccelerating();
    }

    protected override void FixedUpdate()
    {
        bool wasFull = currentPower >= maxPower;
        currentPower += isAccelerating ? acceleration * accelerationPercent / 100 : -powerDecreaseRate;
        currentPower = Math.Clamp(currentPower, 0, maxPower);
        if (!wasFull && currentPower >= maxPower) Sound.Play(fullPowerSound);
        if (isAccelerating || !hasClutch) Transfer();
        foreach (ParticleSystem pipe in myExhaustPipes) pipe.IsEmitting = isAccelerating;
        if (myEngineAudioSource is { } sound) sound.Pitch = currentPower / maxPower + 1;
    }

    void Transfer()
    {
        foreach (VehicleTire wheel in myDrivingWheels) wheel.Accelerate(myMotor);
    }
}
