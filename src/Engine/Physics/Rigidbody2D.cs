using nkast.Aether.Physics2D.Dynamics;

namespace Pao.Engine;

/// <summary>How a body moves.</summary>
public enum BodyKind
{
    /// <summary>By forces, gravity and what it hits.</summary>
    Dynamic,

    /// <summary>By its velocity alone. Nothing stops it.</summary>
    Kinematic,

    /// <summary>Never moves.</summary>
    Static,
}

[Flags]
public enum Freeze2D { None = 0, X = 1, Y = 2, Position = X | Y, Rotation = 4, All = Position | Rotation }

/// <summary>
/// Lets physics move an object, with all colliders on it and below it, up to the next body. Placing the object by script moves the body.
/// </summary>
/// <remarks>Keep sizes near 1 world unit and speeds under 100 a second. While disabled, its colliders are fixed in the world.</remarks>
public sealed partial class Rigidbody2D : Component
{
    readonly Body body = new() { BodyType = BodyType.Dynamic };

    [Copied] BodyKind kind;
    [Copied] Freeze2D freeze;
    [Copied] bool isSimulated = true;
    [Copied] float mass = 1, gravityScale = 1, angularDrag = 0.05f;

    /// <summary>May change at any time.</summary>
    public BodyKind Kind
    {
        get => kind;
        set
        {
            kind = value;
            TakeSettings();
        }
    }

    /// <summary>Off: the body and its colliders are out of the world, and keep their place.</summary>
    public bool IsSimulated
    {
        get => isSimulated;
        set
        {
            isSimulated = value;
            Join();
        }
    }

    /// <summary>Its colliders' density only shares it out between them.</summary>
    public float Mass
    {
        get => mass;
        set
        {
            mass = value;
            NoteMass();
        }
    }

    public float GravityScale
    {
        get => gravityScale;
        set
        {
            if (gravityScale == value) return;
            gravityScale = value;
            TakeSettings();
            WakeUp();
        }
    }

    /// <summary>The part of its speed that it loses in a second.</summary>
    public float Drag
    {
        get;
        set
        {
            field = value;
            TakeSettings();
        }
    }

    public float AngularDrag
    {
        get => angularDrag;
        set
        {
            angularDrag = value;
            TakeSettings();
        }
    }

    public Freeze2D Freeze
    {
        get => freeze;
        set
        {
            if (freeze == value) return;
            freeze = value;
            NoteMass();
        }
    }

    /// <summary>
    /// For what the eye follows, such as a car: shows it between its places of the last two steps, where it would else jerk a little.
    /// </summary>
    public bool IsSmooth { get; set; }

    /// <summary>
    /// Off: it may jump over thin things when it is fast. For many small bodies, where that search would take most of the time.
    /// </summary>
    public bool FindsFirstContact { get; set; } = true;

    public Vector2 Velocity
    {
        get => body.LinearVelocity;
        set
        {
            if (!this.Refuses(value, "velocity")) body.LinearVelocity = value;
        }
    }

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float AngularVelocity
    {
        get => MathHelper.ToDegrees(body.AngularVelocity);
        set
        {
            if (!this.Refuses(value, "angular velocity")) body.AngularVelocity = MathHelper.ToRadians(value);
        }
    }

    /// <summary>A body at rest sleeps until something touches or moves it.</summary>
    public bool IsAwake => body.Awake;

    public Vector2 CenterOfMass => Live.WorldCenter;

    public void WakeUp() => body.Awake = true;

    public void Sleep() => body.Awake = false;

    /// <summary>Pushes it during the next physics step. Called in every FixedUpdate it is a lasting force.</summary>
    public void AddForce(Vector2 force) => AddForce(force, CenterOfMass);

    public void AddForce(Vector2 force, Vector2 at)
    {
        if (!this.Refuses(force + at, "velocity")) Live.ApplyForce(force, at);
    }

    /// <summary>Changes its speed at once, by impulse / mass.</summary>
    public void AddImpulse(Vector2 impulse) => AddImpulse(impulse, CenterOfMass);

    public void AddImpulse(Vector2 impulse, Vector2 at)
    {
        if (!this.Refuses(impulse + at, "velocity")) Live.ApplyLinearImpulse(impulse, at);
    }

    public void AddTorque(float torque)
    {
        if (!this.Refuses(torque, "angular velocity")) Live.ApplyTorque(torque);
    }

    public void AddAngularImpulse(float impulse)
    {
        if (!this.Refuses(impulse, "angular velocity")) Live.ApplyAngularImpulse(impulse);
    }

    /// <summary>Fills the list with what its colliders touch.</summary>
    public void OverlapAll(List<Collider2D> found, uint layers = Physics2D.AllLayers, bool triggers = true)
    {
        World.Current.Space2D.Sync();
        found.Clear();
        foreach (Collider2D own in colliders) own.AddTouching(found, layers, triggers);
    }

    /// <summary>The body as all changes so far have made it.</summary>
    Body Live
    {
        get
        {
            World.Current.Space2D.Sync();
            return body;
        }
    }
}
