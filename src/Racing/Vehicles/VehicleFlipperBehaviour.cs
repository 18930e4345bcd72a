namespace Pao.Racing;

/// <summary>The roof of a vehicle, a trigger that feels the ground: whoever lies on it is soon put on the wheels again.</summary>
public sealed class VehicleFlipperBehaviour : ScreenPart
{
    const float StandingSpeed = 1, MostTipped = 0.5f, TunnelHeight = 6;

    public GameObject? flipEffectPrefab;

    /// <summary>Moves the vehicle by <see cref="flipOffset"/> and sets it upright.</summary>
    public bool useOffset = true;

    public Vector3 flipOffset = new(0, 1.5f, 0);

    /// <summary>Throws it over with an impulse, besides or instead.</summary>
    public bool useForce;

    public Vector3 flipForce;
    public float flipTorque;

    /// <summary>Otherwise a button is offered after the delay.</summary>
    public bool useAutoFlip = true;

    public float flipDelaySeconds = 1.5f;

    /// <summary>Offers the button also to who has stood still for long; who lies on the side or can't get away needs none.</summary>
    public bool enableFlipAfterLongStop = true;

    public float longStopDuration = 6;
    public bool isUpsideDown, enableFlipButton;

    /// <summary>Set by tunnels: a vehicle must not be lifted through their ceiling.</summary>
    public bool isInTunnel;

    public GameObject? tunnelRespawnPoint;

    float upsideDownCounter, stopCounter, struggleCounter;

    Rigidbody2D Body => field ??= GameObject.GetInParents<Rigidbody2D>()!;

    bool IsTipped => Vector3.Transform(Vector3.UnitY, Body.GameObject.Rotation).Y < MostTipped;

    bool IsOnlyGivenGas => Body.Need<VehicleEngine>().isAccelerating && !Body.Need<VehicleBrakes>().isDecelerating;

    public void FlipPlayerVehicle()
    {
        Log.Info("FLIP: flipping player vehicle!");
        DisablePlayerFlip();
        GameObject vehicle = Body.GameObject;
        if (useOffset) vehicle.SetUpright(flipOffset);
        if (useForce)
        {
            Body.AddImpulse(new Vector2(flipForce.X, flipForce.Y));
            Body.AddAngularImpulse(flipTorque);
        }
        if (isInTunnel) vehicle.Position = tunnelRespawnPoint?.Position ?? vehicle.Position + new Vector3(0, TunnelHeight, 0);
        vehicle.Need<VehicleEngine>().currentPower = 0;
        ShowEffect(flipEffectPrefab, vehicle.Position);
    }

    public void DisablePlayerFlip()
    {
        upsideDownCounter = stopCounter = struggleCounter = 0;
        isUpsideDown = enableFlipButton = false;
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (!Ground.Is(other)) return;
        isUpsideDown = true;
        upsideDownCounter += Time.FixedStep;
        if (upsideDownCounter < flipDelaySeconds) return;
        if (useAutoFlip) FlipPlayerVehicle();
        else enableFlipButton = true;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (Ground.Is(other)) DisablePlayerFlip();
    }

    protected override void FixedUpdate()
    {
        if (!enableFlipAfterLongStop) return;
        if (Body.Velocity.Length() < StandingSpeed)
        {
            stopCounter += Time.FixedStep;
            enableFlipButton |= stopCounter >= longStopDuration;
            if (!useAutoFlip) return;
            // Whoever only taps the gas rocks in a dip, and would fall back into it.
            struggleCounter = IsOnlyGivenGas ? struggleCounter + Time.FixedStep : 0;
            if (IsTipped ? stopCounter >= flipDelaySeconds : enableFlipButton && struggleCounter >= flipDelaySeconds)
                FlipPlayerVehicle();
        }
        else if (stopCounter > 0) (stopCounter, struggleCounter, enableFlipButton) = (0, 0, false);
    }
}
