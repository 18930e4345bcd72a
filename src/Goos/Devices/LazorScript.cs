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
