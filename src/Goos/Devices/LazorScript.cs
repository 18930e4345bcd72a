namespace Pao.Goos;

/// <summary>
/// A beam of light between two mirrors that wander along their paths side by side. Each press puts it to bed or wakes it.
/// </summary>
public sealed class LazorScript : Component
{
    /// <summary>So near counts as being there.</summary>
    const float Arrived = 0.05f;

    public GameObject source1 = null!, source2 = null!, beam = null!;
    public BoxCollider2D box = null!;
    public LineRenderer[] lines = [];
    public Vector2[] wayPoints1 = [], wayPoints2 = [];
    public float speed = 2, colliderWidth = 0.7f;
    public Clip? onSound, offSound;

    /// <summary>From the last place on to the first, instead of back the same way.</summary>
    public bool circularPath;

    public bool isOneUseOnly;

    int next, activationCount;
    bool isReverse;

    public bool IsShining { get; private set; } = true;

    public void Activate()
    {
        if (isOneUseOnly && activationCount > 0) return;
        activationCount++;
        IsShining = !IsShining;
        beam.IsActive = IsShining;
        Sound.Play(IsShining ? onSound : offSound);
    }

    /// <summary>Only presses count.</summary>
    public void Deactivate()
    {
    }

    protected override void Start()
    {
        (source1.Position, source2.Position) = (new Vector3(wayPoints1[0], 0), new Vector3(wayPoints2[0], 0));
        NextWaypoint();
        Stretch();
    }

    protected override void FixedUpdate()
    {
        if (!IsShining) return;
        // Both arrive at once, however long their ways are.
        (Vector2 rest1, Vector2 rest2) = (wayPoints1[next] - source1.Position.ToVector2(), wayPoints2[next] - source2.Position.ToVector2());
        float farther = MathF.Max(rest1.Length(), rest2.Length());
        if (farther < Arrived) NextWaypoint();
        else
        {
            float share = MathF.Min(1, speed * Time.FixedStep / farther);
            source1.Position += new Vector3(rest1 * share, 0);
            source2.Position += new Vector3(rest2 * share, 0);
        }
        Stretch();
    }

    void NextWaypoint()
    {
        if (wayPoints1.Length < 2) return;
        if (circularPath)
        {
            next = (next + 1) % wayPoints1.Length;
            return;
        }
        if (next == (isReverse ? 0 : wayPoints1.Length - 1)) isReverse = !isReverse;
        next += isReverse ? -1 : 1;
    }

    void Stretch()
    {
        Vector2 along = (source2.Position - source1.Position).ToVector2();
        beam.Position = (source1.Position + source2.Position) / 2;
        beam.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(along.Y, along.X));
        box.Size = new Vector2(along.Length(), colliderWidth);
        foreach (LineRenderer line in lines)
            (line.Points[0], line.Points[1]) = (new Vector3(-along.Length() / 2, 0, 0), new Vector3(along.Length() / 2, 0, 0));
    }
}

/// <summary>It is so warm that whoever comes into it is dazed for a moment.</summary>
public sealed class DazzlingLight : Component
{
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        Vector2 middle = other.GameObject.Position.ToVector2(), along = GameObject.WorldMatrix.Right.ToVector2();
        Vector2 across = new(-along.Y, along.X);
        float side = Vector2.Dot(middle - Position.ToVector2(), across);
        other.GameObject.Send(Messages.Stun, across * -MathF.Sign(side), required: false);
    }
}

public static class LazorBuilding
{
    static readonly Color glow = new(246, 184, 75, 150), core = new(245, 142, 108, 200);

    extension(LazorScript lazor)
    {
        /// <summary>Each press of this button puts it to bed or wakes it. Until then nobody gets along the line that it bars.</summary>
        public void TurnedBy(LevelBuilder level, string button, string bars)
        {
            string asleep = lazor.GameObject.Name + " asleep";
            level.PlainButton(button, lazor.GameObject);
            level.Riddle.When(button, null, (now, _) => now.IsDone(asleep) ? now.Undo(asleep) : now.Do(asleep));
            // Whoever lies on it can step off and press again.
            level.Riddle.AddSpot(level.Plan.AddSpot("beside " + button, level.Plan.Spot(button) - new Vector2(0, 2.4f)));
            level.Riddle.Sign(asleep, () => !lazor.IsShining);
            level.Riddle.Open(bars, now => now.IsDone(asleep));
        }
    }

    extension(LevelBuilder level)
    {
        /// <param name="mark">Its mirrors wander along the corners of the lines "mark-1" and "mark-2", which have as many.</param>
        public LazorScript Lazor(string mark, float speed = 2, bool isCircular = false)
        {
            GameObject all = level.Scene.Add(mark, level.Things), beam = level.Scene.Add("beam", all);
            beam.Layer = GooLayers.Touchable;
            var box = beam.Add<BoxCollider2D>(b => b.IsTrigger = true);
            beam.Add<DazzlingLight>();
            return all.Add<LazorScript>(l =>
            {
                (l.wayPoints1, l.wayPoints2, l.speed, l.circularPath) =
                    (level.Plan.Line(mark + "-1"), level.Plan.Line(mark + "-2"), speed, isCircular);
                (l.source1, l.source2, l.beam, l.box) = (Mirror("mirror 1"), Mirror("mirror 2"), beam, box);
                l.lines = [Ray("glow", glow, 1.2f), Ray("core", core, 0.45f)];
                (l.onSound, l.offSound) = (level.Sound("beam-on"), level.Sound("beam-off"));
            });

            GameObject Mirror(string name)
            {
                GameObject mirror = level.Scene.Add(name, all);
                level.Look("mirror", mirror);
                return mirror;
            }

            LineRenderer Ray(string name, Color color, float width) => level.Scene.Add(name, beam).Add<LineRenderer>(r =>
            {
                (r.Color, r.Width) = (color, width);
                r.Points.AddRange([Vector3.Zero, Vector3.Zero]);
            });
        }
    }
}
