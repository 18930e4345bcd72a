namespace Pao.Games.Labyrinth;

/// <summary>An attempt at tilting the board itself, on which a ball rolls with a gravity of its own.</summary>
public sealed class RollingBallController : Component
{
    const float globalGravity = -9.81f;

    /// <summary>Degrees a second.</summary>
    public float speed = 30;

    public required Label debug;
    public required Rigidbody3D ballRb;
    public float ballGravityScale = 1;
    public Vector3 dir;

    protected override void Start() => ballRb.UsesGravity = false;

    protected override void FixedUpdate()
    {
        ballRb.AddAcceleration(new Vector3(0, globalGravity * ballGravityScale, 0));
        (dir.X, dir.Z) = (Input.Tilt.Y, 0 - Input.Tilt.X);
        debug.Text = FormattableString.Invariant($"DIR: ({dir.X:0.00}, {dir.Y:0.00}, {dir.Z:0.00})");
        if (dir.Length() > 1) dir.Normalize();
        dir *= Time.FixedStep;
        Vector3 turn = dir * speed;
        GameObject.LocalRotation *= Angles.Euler(turn.X, turn.Y, turn.Z);
    }
}
