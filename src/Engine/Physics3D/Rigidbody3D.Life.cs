using Jitter2.Dynamics;

namespace Pao.Engine;

public sealed partial class Rigidbody3D
{
    /// <summary>Slower ones fall asleep. The solver's own limit stops balls that still roll.</summary>
    const float RestingSpeed = 0.05f;

    readonly List<Collider3D> colliders = [];
    RigidBody? body;
    (Vector3 Position, Quaternion Rotation) seen, before;
    bool isShifted, isMassStale;
    float reach;

    internal bool IsOn => (Life & LifeStage.Enabled) != 0;

    internal RigidBody? SolverBody => body;

    /// <summary>Before the last step, so before what it hit in it.</summary>
    internal Vector3 LastVelocity { get; private set; }

    /// <summary>True when forces have torn it out of all bounds.</summary>
    internal bool IsLost => !float.IsFinite(body!.Position.LengthSquared() + body.Orientation.W);

    protected override void OnEnable()
    {
        GameObject.Shifted += Note;
        Join();
    }

    protected override void OnDisable()
    {
        GameObject.Shifted -= Note;
        Leave();
    }

    /// <summary>Begins anew at rest where it was last seen.</summary>
    internal void Recover()
    {
        Log.Error($"{this} was torn apart by forces and is put back.", this);
        Leave();
        Join();
    }

    internal void Attach(Collider3D collider)
    {
        colliders.Add(collider);
        NoteMass();
    }

    internal void Detach(Collider3D collider)
    {
        colliders.Remove(collider);
        NoteMass();
    }

    internal void TakeMass()
    {
        isMassStale = false;
        if (body is null) return;
        body.SetMassInertia(mass);
        reach = float.MaxValue;
        foreach (Collider3D collider in colliders)
            if (!collider.IsTrigger)
                reach = MathF.Min(reach, collider.SmallestExtent / 4);
    }

    /// <summary>Follows the object if a script has moved it.</summary>
    internal void TakePlace()
    {
        isShifted = false;
        (Vector3 Position, Quaternion Rotation) now = (Position, GameObject.Rotation);
        if (body is null || now == seen) return;
        seen = before = now;
        (body.Position, body.Orientation) = (now.Position.ToSolver(), Quaternion.Normalize(now.Rotation).ToSolver());
    }

    internal void Prepare(float seconds)
    {
        LastVelocity = Velocity;
        before = (body!.Position.ToEngine(), body.Orientation.ToEngine());
        body.Damping = (Math.Clamp(Drag * seconds, 0, 1), Math.Clamp(AngularDrag * seconds, 0, 1));
        // Only what could jump over something within a step is worth the careful search for its first contact.
        body.EnableCcd = LastVelocity.Length() * seconds > reach;
    }

    /// <summary>Puts the object where the solver has moved its body.</summary>
    internal void WritePlace()
    {
        if (!body!.IsActive && !isShifted || isKinematic && Velocity == Vector3.Zero && AngularVelocity == Vector3.Zero) return;
        Write(body.Position.ToEngine(), body.Orientation.ToEngine());
    }

    /// <summary>Puts the object on the way from the body's last place to its present one.</summary>
    internal void Show(float part) => Write(
        Vector3.Lerp(before.Position, body!.Position.ToEngine(), part),
        Quaternion.Slerp(before.Rotation, body.Orientation.ToEngine(), part));

    void Write(Vector3 position, Quaternion rotation)
    {
        (GameObject.Rotation, Position) = (rotation, position);
        seen = (Position, GameObject.Rotation);
    }

    void Join()
    {
        body = World.Current.Space3D.Add(this);
        seen = before = (Position, GameObject.Rotation);
        (body.Position, body.Orientation) = (seen.Position.ToSolver(), Quaternion.Normalize(seen.Rotation).ToSolver());
        body.DeactivationThreshold = (RestingSpeed, RestingSpeed);
        (Velocity, AngularVelocity) = (velocity, angularVelocity);
        TakeSettings();
        NoteMass();
        // They may have been fixed in the world until now.
        foreach (Collider3D collider in GameObject.GetAllInChildren<Collider3D>()) collider.Note();
    }

    void Leave()
    {
        while (colliders.Count > 0) colliders[^1].LeaveSpace();
        World.Current.Space3D.Remove(this);
        body = null;
        velocity = angularVelocity = Vector3.Zero;
    }

    void TakeSettings()
    {
        if (body is null) return;
        body.MotionType = isKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        body.AffectedByGravity = usesGravity;
        body.AllowedMotion = (MotionAxes)~(int)freeze & MotionAxes.All;
        WakeUp();
    }

    void NoteMass()
    {
        if (isMassStale || body is null) return;
        isMassStale = true;
        World.Current.Space3D.NoteMass(this);
    }

    void Note()
    {
        if (isShifted) return;
        isShifted = true;
        World.Current.Space3D.Note(this);
    }
}
