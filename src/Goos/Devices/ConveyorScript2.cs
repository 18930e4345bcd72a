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

public static class BeltBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line along its middle, in the way it runs.</param>
        /// <param name="width">As wide as the world's "belt" is drawn.</param>
        /// <param name="rider">A piece of the level's drawing that goes round with it.</param>
        public ConveyorScript2 Belt(string mark, float speed = 2, float width = 3.85f, GameObject? rider = null)
        {
            BoxCollider2D area = level.BeltArea(mark, width);
            GameObject belt = area.GameObject;
            Vector2[] line = level.Plan.Line(mark);
            var conveyor = belt.Add<ConveyorScript2>(c =>
            {
                (c.dir, c.belt, c.maxVelocity) = (Vector2.Normalize(line[^1] - line[0]), area, speed);
                c.turnSound = c.haltSound = level.Sound("belt");
            });
            level.Ribs(belt, conveyor, level.Plan.Length(mark), rider);
            return conveyor;
        }

        /// <summary>They come for ever: what has popped or dived is followed by another one.</summary>
        public BarrelScript[] Barrels(ConveyorScript2 belt, int count)
        {
            const float radius = 0.95f, bump = 2;
            string mark = belt.GameObject.Name;
            float length = level.Plan.Length(mark);
            return [.. Enumerable.Range(0, count).Select(i =>
            {
                GameObject carrier = level.Scene.Add($"cargo {i + 1}", level.Things), barrel = level.Scene.Add("barrel", carrier);
                level.Look("barrel", barrel);
                carrier.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
                BarrelScript script = level.Fizz(barrel, radius, bump);
                carrier.Add<BeltCargo>(c => (c.conveyor, c.barrel, c.start, c.length, c.at) =
                    (belt, script, level.Plan.Line(mark)[0], length, length * (i + 0.5f) / count));
                return script;
            })];
        }
    }
}
