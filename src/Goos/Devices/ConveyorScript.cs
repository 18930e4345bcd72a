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

public static class ConveyorBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A line along its middle. It rolls towards the line's start, until it is switched.</param>
        /// <param name="width">Of the passage that it fills.</param>
        /// <param name="rider">A piece of the level's drawing that has been going round on it for ever.</param>
        public GameObject Conveyor(string mark, float width, Func<Situation, bool> isTurned, GameObject? rider = null)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]), across = new Vector2(-way.Y, way.X) * width / 2;
            level.Plan.AddLine(mark + " stream", level.Plan.Spot(mark) - across, level.Plan.Spot(mark) + across);
            level.Riddle.Open(mark + " stream", isTurned);

            BoxCollider2D area = level.BeltArea(mark, width);
            GameObject belt = area.GameObject;
            var conveyor = belt.Add<ConveyorScript>(c => (c.dir, c.belt, c.turnSound) = (way, area, level.Sound("belt")));
            level.Ribs(belt, conveyor, level.Plan.Length(mark), rider);
            return belt;
        }

        /// <summary>A belt under everything else, and where it carries things along.</summary>
        internal BoxCollider2D BeltArea(string mark, float width)
        {
            GameObject belt = level.Thing("belt", mark);
            belt.SiblingIndex = 0;
            BoxCollider2D area = level.Bar(belt, width);
            (area.IsTrigger, belt.Layer) = (true, GooLayers.Touchable);
            return area;
        }

        internal void Ribs(GameObject belt, Conveyor conveyor, float length, GameObject? rider = null)
        {
            const int count = 8;
            GameObject ribs = level.Scene.Add("ribs", belt);
            for (int i = 0; i < count; i++)
            {
                GameObject rib = level.Scene.Add("rib", ribs);
                rib.LocalPosition = new Vector3(length * i / count, 0, 0);
                level.Look("rib", rib);
                if (i > 0 || rider is null) continue;
                rider.Position = rib.Position;
                rider.SetParent(rib);
            }
            ribs.Add<ConvoTilingScript>(t => (t.conveyor, t.length) = (conveyor, length));
        }
    }
}
