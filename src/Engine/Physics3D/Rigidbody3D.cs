using Jitter2.Dynamics;

namespace Pao.Engine;

[Flags]
public enum Freeze3D
{
    None = 0, X = 1, Y = 2, Z = 4, Position = X | Y | Z,
    TurnX = 8, TurnY = 16, TurnZ = 32, Rotation = TurnX | TurnY | TurnZ,
}

/// <summary>Lets 3D physics move an object with all 3D colliders on it and below it. Placing the object by script moves the body.</summary>
public sealed partial class Rigidbody3D : Component
{
    [Copied] bool isKinematic;
    [Copied] bool usesGravity = true;
    [Copied] float mass = 1;
    [Copied] Freeze3D freeze;
    Vector3 velocity, angularVelocity;

    /// <summary>Moved only by scripts; pushes the others.</summary>
    public bool IsKinematic
    {
        get => isKinematic;
        set
        {
            isKinematic = value;
            TakeSettings();
        }
    }

    public bool UsesGravity
    {
        get => usesGravity;
        set
        {
            usesGravity = value;
            TakeSettings();
        }
    }

    public float Mass
    {
        get => mass;
        set
        {
            mass = value;
            NoteMass();
        }
    }

    public Freeze3D Freeze
    {
        get => freeze;
        set
        {
            freeze = value;
            TakeSettings();
        }
    }

    /// <summary>The part of its speed that it loses in a second.</summary>
    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    /// <inheritdoc cref="Rigidbody2D.IsSmooth"/>
    public bool IsSmooth { get; set; }

    public Vector3 Velocity
    {
        get => body is null ? velocity : body.Velocity.ToEngine();
        set
        {
            if (this.Refuses(value, "velocity")) return;
            velocity = value;
            if (body is not null) body.Velocity = value.ToSolver();
        }
    }

    /// <summary>Degrees a second around each axis of the world.</summary>
    public Vector3 AngularVelocity
    {
        get => body is null ? angularVelocity : body.AngularVelocity.ToEngine() * (180 / MathF.PI);
        set
        {
            if (this.Refuses(value, "angular velocity")) return;
            angularVelocity = value;
            if (body is not null) body.AngularVelocity = (value * (MathF.PI / 180)).ToSolver();
        }
    }

    public bool IsAwake => body is { IsActive: true };

    public void WakeUp() => body?.SetActivationState(true);

    /// <summary>Pushes it during the next physics step.</summary>
    public void AddForce(Vector3 force) => AddImpulse(force * Time.FixedStep);

    /// <summary>Changes its speed by this much a second, however heavy it is.</summary>
    public void AddAcceleration(Vector3 acceleration) => AddImpulse(acceleration * (mass * Time.FixedStep));

    /// <summary>Changes its speed at once, by impulse / mass.</summary>
    public void AddImpulse(Vector3 impulse)
    {
        if (this.Refuses(impulse, "velocity")) return;
        World.Current.Space3D.Sync();
        body?.ApplyImpulse(impulse.ToSolver());
    }
}
