namespace Pao.Goos;

/// <summary>A belt for goos and barrels. Signals halt it, start it, or turn it round.</summary>
public sealed class ConveyorScript2 : Conveyor
{
    /// <summary>Signals start it, and it halts when they end.</summary>
    public bool isHaltedByDefault;

    public bool isOneUseOnly;

    /// <summary>Each signal turns it round, for good.</summary>
    public bool toggleReverseOnActivation;

    public bool isReverse;
    public int triggerLimit = 1;
    public Clip? turnSound, haltSound;

    int triggerCount, activationCount;

    public bool IsHalted { get; private set; }

    public override float Speed => IsHalted ? 0 : isReverse ? -maxVelocity : maxVelocity;

    public void Activate()
    {
        if (isOneUseOnly && activationCount > 0) return;
        triggerCount++;
        if (triggerCount < triggerLimit) return;
        activationCount++;
        if (toggleReverseOnActivation)
        {
            isReverse = !isReverse;
            Sound.Play(turnSound);
        }
        else Halt(!isHaltedByDefault);
    }

    public void Deactivate()
    {
        if (isOneUseOnly && activationCount > 0) return;
        triggerCount--;
        if (triggerCount < triggerLimit && !toggleReverseOnActivation) Halt(isHaltedByDefault);
    }

    protected override void Awake() => IsHalted = isHaltedByDefault;

    void Halt(bool halts)
    {
        if (IsHalted == halts) return;
        IsHalted = halts;
        Sound.Play(halts ? haltSound : turnSound);
    }
}

/// <summary>Rides on a belt, dives under at its end, and comes up again as new at its start.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class BeltCargo : Component
{
    const float Dive = 1;

    public Conveyor conveyor = null!;
    public BarrelScript barrel = null!;
    public Vector2 start;
    public float length, at;

    protected override void FixedUpdate()
    {
        float next = at + conveyor.Speed * Time.FixedStep;
        at = (next + length) % length;
        if (at != next) barrel.Refill();
        Position = new Vector3(start + conveyor.dir * at, 0);
        float size = Math.Clamp(MathF.Min(at, length - at) / Dive, 0.05f, 1);
        GameObject.LocalScale = new Vector3(size, size, 1);
    }
}
