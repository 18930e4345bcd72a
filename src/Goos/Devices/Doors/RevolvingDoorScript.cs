namespace Pao.Goos;

/// <summary>Turns by a quarter in one jerk for whoever steps in alone, and holds them so long.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class RevolvingDoorScript : Component
{
    const float Hold = 8;

    /// <summary>So near its middle nobody stands in a doorway.</summary>
    const float Within = 1.7f;

    /// <summary>Around a doorstep's middle.</summary>
    const float Doorstep = 1.4f;

    /// <summary>All the room inside, and the doorways: a second one there would be swept away to another side.</summary>
    public required Collider2D room;

    /// <summary>Before the two sides that are shut at first. It opens to whoever was left behind there once all others are through.</summary>
    public required Vector2[] doorsteps;

    public required Clip turnSound;

    readonly List<Collider2D> guests = [];
    GameObject? rider;

    /// <summary>How far it has turned with the clock, or will have soon.</summary>
    public float curr { get; private set; }

    float Rest => curr + GameObject.LocalAngle;

    public void RotateClockwise() => Rotate(stepAngle);

    public void RotateCounterClockwise() => Rotate(-stepAngle);

    protected override void FixedUpdate()
    {
        var body = Need<Rigidbody2D>();
        float rest = MathF.IEEERemainder(Rest, 360);
        if (MathF.Abs(rest) < rotationSpeed * Time.FixedStep)
        {
            body.AngularVelocity = 0;
            if (rest != 0) Stop();
            else if (curr % 180 == 0 && Array.Exists(doorsteps, IsTaken) && !room.IsTouching(GooLayers.Goos)) RotateClockwise();
            return;
        }
        body.AngularVelocity = -rotationSpeed * MathF.Sign(rest);
        FindGuests();
        foreach (Collider2D guest in guests)
        {
            guest.GameObject.Send(Messages.LoseTouch, required: false);
            if (guest.Body is { } held) held.Velocity = Hold * (Position - guest.GameObject.Position).ToVector2();
        }
    }

    /// <summary>
    /// Whoever it has turned for is inside now. Left outside, or in a doorway that has just shut, nobody could ever turn it again.
    /// </summary>
    void Stop()
    {
        GameObject.LocalAngle = -curr % 360;
        if (rider != null && Vector3.Distance(rider.Position, Position) > Within) rider.Position = Position;
    }

    void Rotate(float by)
    {
        FindGuests();
        if (guests.Count > 1) return;
        rider = guests.FirstOrDefault()?.GameObject;
        curr += by;
        Sound.Play(turnSound);
    }

    void FindGuests()
    {
        room.OverlapAll(guests, GooLayers.Goos);
        guests.RemoveAll(guest => !room.Contains(guest.GameObject.Position.ToVector2()));
    }

    static bool IsTaken(Vector2 doorstep) => Physics2D.OverlapCircle(doorstep, Doorstep, GooLayers.Goos) is not null;

    // No scene sets these.

    /// <summary>Degrees, and degrees a second.</summary>
    public float stepAngle = 90, rotationSpeed = 260;
}
