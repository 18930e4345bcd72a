namespace Pao.Goos;

/// <summary>
/// A beam of light between two mirrors that wander along their paths side by side. Each press puts it to bed or wakes it.
/// </summary>
public sealed class LazorScript : Component
{
    public required GameObject source1, source2, beam;
    public required BoxCollider2D box;
    public required LineRenderer[] lines;
    public float speed = 2;
    public required Clip onSound, offSound;

    /// <summary>Holds "Waypoint1", "Waypoint2" and so on, each with "WP1" and "WP2" for the two mirrors. It may move.</summary>
    public required GameObject externalWaypoints;

    /// <summary>Where both mirrors begin, from 0.</summary>
    public int startWaypoint;

    /// <summary>From the last place on to the first, instead of back the same way.</summary>
    public bool circularPath;

    public bool isOnByDefault = true;

    GameObject[] wayPoints1 = [], wayPoints2 = [];
    int currentWayPointIndex, activationCount;
    bool isReverse;

    public bool isActive { get; private set; } = true;

    public void Activate()
    {
        if (isOneUseOnly && activationCount > 0) return;
        activationCount++;
        if (isActive) PowerDown();
        else PowerUp();
        Sound.Play(isActive ? onSound : offSound);
    }

    /// <summary>Only presses count.</summary>
    public void Deactivate()
    {
    }

    public void PowerUp() => isActive = beam.IsActive = true;

    public void PowerDown() => isActive = beam.IsActive = false;

    public void GetWaypoints()
    {
        GameObject[] places = [.. externalWaypoints.Children.Select((_, i) => externalWaypoints.Find($"Waypoint{i + 1}")!)];
        (wayPoints1, wayPoints2) = ([.. places.Select(place => place.Find("WP1")!)], [.. places.Select(place => place.Find("WP2")!)]);
    }

    public void NextWaypoint()
    {
        if (wayPoints1.Length < 2) return;
        if (circularPath)
        {
            currentWayPointIndex = (currentWayPointIndex + 1) % wayPoints1.Length;
            return;
        }
        if (currentWayPointIndex == (isReverse ? 0 : wayPoints1.Length - 1)) isReverse = !isReverse;
        currentWayPointIndex += isReverse ? -1 : 1;
    }

    protected override void Start()
    {
        GetWaypoints();
        currentWayPointIndex = startWaypoint < wayPoints1.Length ? startWaypoint : 0;
        (source1.Position, source2.Position) = (wayPoints1[currentWayPointIndex].Position, wayPoints2[currentWayPointIndex].Position);
        NextWaypoint();
        Stretch();
        if (!isOnByDefault) PowerDown();
    }

    protected override void FixedUpdate()
    {
        if (!isActive) return;
        // Both arrive at once, however long their ways are.
        Vector2 rest1 = (wayPoints1[currentWayPointIndex].Position - source1.Position).ToVector2(),
            rest2 = (wayPoints2[currentWayPointIndex].Position - source2.Position).ToVector2();
        float farther = MathF.Max(rest1.Length(), rest2.Length());
        if (farther < waypointThreshold) NextWaypoint();
        else
        {
            float share = MathF.Min(1, speed * Time.FixedStep / farther);
            source1.Position += new Vector3(rest1 * share, 0);
            source2.Position += new Vector3(rest2 * share, 0);
        }
        Stretch();
    }

    void Stretch()
    {
        Vector2 along = (source2.Position - source1.Position).ToVector2();
        beam.Position = (source1.Position + source2.Position) / 2;
        beam.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(along.Y, along.X));
        box.Size = new Vector2(along.Length() * colliderLengthMultiplier, colliderWidth);
        foreach (LineRenderer line in lines)
            (line.Points[0], line.Points[1]) = (new Vector3(-along.Length() / 2, 0, 0), new Vector3(along.Length() / 2, 0, 0));
    }

    // No scene sets these.
    public float colliderWidth = 0.7f;

    /// <summary>How much of the beam is warm, from its middle.</summary>
    public float colliderLengthMultiplier = 1;

    /// <summary>So near to a place counts as being there.</summary>
    public float waypointThreshold = 0.05f;

    public bool isOneUseOnly;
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
