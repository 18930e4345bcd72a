namespace Pao.Racing;

/// <summary>Slows the wheels, and drives them backwards once the vehicle stands: but never far back.</summary>
public sealed class VehicleBrakes : Component
{
    const float PushBack = 5;

    public float deceleration = 60;
    public bool isDecelerating;
    public required VehicleTire[] myBrakingWheels;
    public bool allowReverse = true;

    /// <summary>The speed of the reverse gear in degrees a second, up to <see cref="maxReverseTorq"/>.</summary>
    public float currentPower;

    /// <summary>Each physics step.</summary>
    public float powerDecreaseRate = 2, reverseAcceleration = 8;

    public float maxReverseTorq = 450;

    /// <summary>Measured from the farthest point that was reached.</summary>
    public bool limitReverse = true;

    public float maxReverseDistance = 22;
    public bool isOverReverseLimit;

    /// <summary>Over the limit it is also pushed ahead.</summary>
    public bool reverseLimitPushesBack;

    public AudioSource? myBrakesAudioSource, myReverseAudioSource;

    float farthestTravelPointX, powerPercent;

    JointMotor2D myMotor => new(isOverReverseLimit ? 0 : currentPower, maxReverseTorq);

    public void EnableBrakes(float power = 100)
    {
        powerPercent = power;
        isDecelerating = true;
        Transfer();
    }

    public void DisableBrakes()
    {
        isDecelerating = false;
        foreach (VehicleTire wheel in myBrakingWheels) wheel.StopDecelerate();
    }

    public void ResetReverseLimiter() => (farthestTravelPointX, isOverReverseLimit) = (0, false);

    protected override void FixedUpdate()
    {
        if (limitReverse) KeepNear();
        currentPower += isDecelerating ? reverseAcceleration * powerPercent / 100 : -powerDecreaseRate;
        currentPower = Math.Clamp(currentPower, 0, maxReverseTorq);
        if (isDecelerating) Transfer();
        if (myReverseAudioSource is { } sound) sound.Pitch = currentPower / maxReverseTorq * 0.1f + 1;
    }

    void KeepNear()
    {
        farthestTravelPointX = MathF.Max(farthestTravelPointX, Position.X);
        bool wasOver = isOverReverseLimit;
        isOverReverseLimit = farthestTravelPointX - Position.X > maxReverseDistance;
        if (!isOverReverseLimit) return;
        if (!wasOver) Log.Info("REVERSE: Over reverse limit!");
        if (reverseLimitPushesBack) myBrakingWheels[0].Need<Rigidbody2D>().AddImpulse(new Vector2(PushBack, 0));
    }

    void Transfer()
    {
        foreach (VehicleTire wheel in myBrakingWheels) wheel.Decelerate(myMotor, deceleration * powerPercent / 100, allowReverse);
    }
}
