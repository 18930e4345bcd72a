namespace Pao.Games.Labyrinth;

/// <summary>
/// How the book is held: by the device, by the arrow keys, or by a finger that presses it down where the ball should roll.
/// The eye leans against it, so that the book seems to lean while everything in it stays where physics wants it.
/// </summary>
public sealed class TiltedBook : Component
{
    const float Lean = 8, Slowness = 0.25f;

    /// <summary>From the finger to the ball, where the page is tilted all the way.</summary>
    const float Reach = 2;

    public GameObject ball = null!;
    public required Character reader;
    public required AudioSource creak;

    (Vector3 Position, Quaternion Rotation)? level;
    Vector3 lean, speed;
    bool wasHeld;

    /// <summary>To the right and away from the viewer, at most 1 long.</summary>
    public Vector2 Tilt { get; private set; }

    protected override void Update()
    {
        Vector2 finger = Pressed();
        Tilt = Input.Tilt + finger;
        if (Tilt.Length() > 1) Tilt = Vector2.Normalize(Tilt);
        bool isHeld = Tilt != Vector2.Zero;
        if (isHeld && !wasHeld && !creak.IsPlaying) creak.Play();
        wasHeld = isHeld;
    }

    protected override void LateUpdate()
    {
        level ??= (Position, GameObject.Rotation);
        lean = Damping.Towards(new Vector3(Tilt, 0), lean, ref speed, Slowness, Time.Delta);
        Quaternion turn = Angles.Euler(-lean.Y * Lean, 0, lean.X * Lean);
        Position = Vector3.Transform(level.Value.Position, turn);
        GameObject.Rotation = Quaternion.Concatenate(level.Value.Rotation, turn);
        reader.GameObject.LocalAngle = -lean.X * Lean;
    }

    Vector2 Pressed()
    {
        if (Input.Leading is not { IsOver: false } touch) return Vector2.Zero;
        Ray sight = Camera.Main!.ScreenRay(touch.Position);
        if (sight.Direction.Y >= 0) return Vector2.Zero;
        Vector3 way = sight.Position + sight.Direction * ((ball.Position.Y - sight.Position.Y) / sight.Direction.Y) - ball.Position;
        return new Vector2(way.X, way.Z) / MathF.Max(Reach, way.Length());
    }
}
