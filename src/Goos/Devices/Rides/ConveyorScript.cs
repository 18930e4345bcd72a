namespace Pao.Goos;

/// <summary>
/// Takes along whoever stands on it, however hard a finger pulls. Signals halt it, or start it if it rests by itself, or turn it round.
/// </summary>
public abstract class Conveyor : Component
{
    /// <summary>How much faster a goo gets with each step of physics, until it is as fast as the belt. As a stream: its force.</summary>
    public float moveForce = 6;

    public float maxVelocity = 4;

    /// <summary>Not a belt but a stream: it pushes with a force, whoever isn't too fast for it.</summary>
    public bool isGravitywellish;

    /// <summary>Otherwise a stream is the stronger the longer it is.</summary>
    public bool normalizedForce = true;

    /// <summary>Tears goos out of the hand that pulls them against it.</summary>
    public bool isGale;

    /// <summary>Along its line.</summary>
    public Vector2 dir;

    public float length = 1;
    public required Collider2D belt;

    /// <summary>Signals start it, and it halts when they end.</summary>
    public bool isHaltedByDefault;

    public bool isOneUseOnly;

    /// <summary>Each signal turns it round, for good.</summary>
    public bool toggleReverseOnActivation;

    /// <summary>It runs against its line.</summary>
    public bool isReverse;

    public required Clip turnSound;
    public Clip? haltSound;

    readonly List<Collider2D> riders = [];
    int triggerCount, activationCount;

    /// <summary>After a finger has pulled.</summary>
    protected Conveyor() => Order = 1;

    public bool isHalted { get; private set; }

    /// <summary>Against its line below 0.</summary>
    public float Speed => isHalted ? 0 : isReverse ? -maxVelocity : maxVelocity;

    /// <summary>All layers of what it takes along.</summary>
    protected virtual uint Layers => GooLayers.Goos;

    public void Activate()
    {
        if (isOneUseOnly && activationCount > 0) return;
        triggerCount++;
        if (triggerCount < triggerLimit) return;
        activationCount++;
        StartOperation();
    }

    public void Deactivate()
    {
        if (isOneUseOnly && activationCount > 0) return;
        triggerCount--;
        if (triggerCount < triggerLimit) EndOperation();
    }

    protected virtual void StartOperation()
    {
        if (toggleReverseOnActivation) Reverse();
        else Halt(!isHaltedByDefault);
    }

    protected virtual void EndOperation()
    {
        if (!toggleReverseOnActivation) Halt(isHaltedByDefault);
    }

    protected void Reverse()
    {
        isReverse = !isReverse;
        Sound.Play(turnSound);
    }

    protected virtual void Halt(bool halts)
    {
        if (isHalted == halts) return;
        isHalted = halts;
        Sound.Play(halts ? haltSound : turnSound);
    }

    protected virtual bool TakesAlong(Rigidbody2D body) => true;

    protected override void Awake() => isHalted = isHaltedByDefault;

    protected override void FixedUpdate()
    {
        if (isHalted) return;
        riders.Clear();
        belt.OverlapAll(riders, Layers);
        Vector2 way = isReverse ? -dir : dir;
        foreach (Collider2D rider in riders)
        {
            if (rider.Body is not { } body || !TakesAlong(body)) continue;
            if (isGravitywellish) Push(body, way);
            else Carry(body, way);
        }
    }

    void Push(Rigidbody2D body, Vector2 way)
    {
        if (MathF.Abs(body.Velocity.X) > maxVelocity || MathF.Abs(body.Velocity.Y) > maxVelocity) return;
        body.AddForce(way * moveForce * (normalizedForce ? 1 : length));
    }

    void Carry(Rigidbody2D body, Vector2 way)
    {
        if (maxVelocity - Vector2.Dot(body.Velocity, way) is not (> 0 and var missing)) return;
        if (isGale && missing > maxVelocity) body.GameObject.Send(Messages.LoseTouch, required: false);
        body.Velocity += way * MathF.Min(moveForce, missing);
    }

    // No scene sets this.
    public int triggerLimit = 1;
}

/// <summary>A rolling carpet, or a stream of steam.</summary>
public sealed class ConveyorScript : Conveyor
{
    /// <summary>It runs the other way round for as long as signals say so.</summary>
    public bool turnsMeanwhile;

    /// <summary>Of a stream.</summary>
    public ParticleSystem? steam;

    bool isTurned;

    protected override void StartOperation()
    {
        if (turnsMeanwhile) Turn(true);
        else base.StartOperation();
    }

    protected override void EndOperation()
    {
        if (turnsMeanwhile) Turn(false);
        else base.EndOperation();
    }

    protected override void Halt(bool halts)
    {
        base.Halt(halts);
        if (halts) steam?.Stop();
        else steam?.Play();
    }

    void Turn(bool isOn)
    {
        if (isTurned == isOn) return;
        isTurned = isOn;
        Reverse();
    }
}

/// <summary>What lies on a carpet goes round with it, and looks ahead: comes up at one end and dives under at the other.</summary>
public sealed class ConvoTilingScript : Component
{
    const float Dive = 0.5f;

    public required Conveyor conveyor;
    public float length;

    protected override void Update()
    {
        foreach (GameObject rib in GameObject.Children)
        {
            float at = (rib.LocalPosition.X + conveyor.Speed * Time.Delta + length) % length;
            rib.LocalPosition = new Vector3(at, 0, 0);
            float size = Math.Clamp(MathF.Min(at, length - at) / Dive, 0.05f, 1);
            rib.LocalScale = new Vector3(conveyor.isReverse ? -size : size, 1, 1);
        }
    }
}
