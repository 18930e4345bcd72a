namespace Pao.Goos;

/// <summary>Takes along whoever stands on it, however hard a finger pulls.</summary>
public abstract class Conveyor : Component
{
    static readonly uint goos = GooLayers.Solid & ~(1u << GooLayers.Wall);

    /// <summary>How much faster a goo gets with each step of physics, until it is as fast as the belt.</summary>
    public float moveForce = 6, maxVelocity = 4;

    /// <summary>Tears goos out of the hand that pulls them against it.</summary>
    public bool isGale;

    /// <summary>Along its line.</summary>
    public Vector2 dir;

    public Collider2D belt = null!;

    readonly List<Collider2D> riders = [];

    /// <summary>After a finger has pulled.</summary>
    protected Conveyor() => Order = 1;

    /// <summary>Against its line below 0.</summary>
    public abstract float Speed { get; }

    protected override void FixedUpdate()
    {
        if (Speed == 0) return;
        riders.Clear();
        belt.OverlapAll(riders, goos);
        Vector2 way = Speed < 0 ? -dir : dir;
        foreach (Collider2D rider in riders)
        {
            if (rider.Body is not { } body || maxVelocity - Vector2.Dot(body.Velocity, way) is not (> 0 and var missing)) continue;
            if (isGale && missing > maxVelocity) body.GameObject.Send(Messages.LoseTouch, required: false);
            body.Velocity += way * MathF.Min(moveForce, missing);
        }
    }
}

/// <summary>A rolling carpet. Switched on it turns round.</summary>
public sealed class ConveyorScript : Conveyor
{
    public bool isReverse = true;
    public int triggerLimit = 1;
    public Clip? turnSound;

    int triggerCount;

    public override float Speed => isReverse ? -maxVelocity : maxVelocity;

    public void Activate()
    {
        triggerCount++;
        if (triggerCount == triggerLimit) Reverse();
    }

    public void Deactivate()
    {
        triggerCount--;
        if (triggerCount == triggerLimit - 1) Reverse();
    }

    void Reverse()
    {
        isReverse = !isReverse;
        Sound.Play(turnSound);
    }
}

/// <summary>What lies on a carpet goes round with it: comes up at one end and dives under at the other.</summary>
public sealed class ConvoTilingScript : Component
{
    const float Dive = 0.5f;

    public Conveyor conveyor = null!;
    public float length;

    protected override void Update()
    {
        foreach (GameObject rib in GameObject.Children)
        {
            float at = (rib.LocalPosition.X + conveyor.Speed * Time.Delta + length) % length;
            rib.LocalPosition = new Vector3(at, 0, 0);
            rib.LocalScale = new Vector3(Math.Clamp(MathF.Min(at, length - at) / Dive, 0.05f, 1), 1, 1);
        }
    }
}
