using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Pao.Engine;

public sealed partial class Rigidbody2D
{
    readonly List<Collider2D> colliders = [];
    Joint? axisLock;
    Pose2D seen;
    bool isShifted, isMassStale;
    float reach;

    internal bool IsInSpace => body.World is not null;

    internal Body SolverBody => body;

    /// <summary>Where its object stands, which is where its colliders are measured from.</summary>
    internal Pose2D Seen => seen;

    internal bool IsOn => (Life & LifeStage.Enabled) != 0;

    protected override void OnEnable()
    {
        GameObject.Shifted += Note;
        Join();
    }

    protected override void OnDisable()
    {
        GameObject.Shifted -= Note;
        LeaveSpace();
    }

    /// <summary>True when forces have torn it out of all bounds. One such body would spoil every other that it touches.</summary>
    internal bool IsLost => !float.IsFinite(body.Position.X + body.Position.Y + body.Rotation);

    /// <summary>Begins anew at rest where it was last seen.</summary>
    internal void Recover()
    {
        Log.Error($"{this} was torn apart by forces and is put back.", this);
        LeaveSpace();
        Join();
    }

    internal void Attach(Collider2D collider)
    {
        colliders.Add(collider);
        NoteMass();
    }

    internal void Detach(Collider2D collider)
    {
        colliders.Remove(collider);
        NoteMass();
    }

    internal void NoteMass()
    {
        if (isMassStale || !IsInSpace) return;
        isMassStale = true;
        World.Current.Space2D.NoteMass(this);
    }

    /// <summary>Shares its mass out over the colliders, which decides how it turns.</summary>
    internal void TakeMass()
    {
        isMassStale = false;
        if (!IsInSpace) return;
        body.FixedRotation = (freeze & Freeze2D.Rotation) != 0;
        if (kind == BodyKind.Dynamic)
        {
            // The solver forgets a mass that was set whenever it counts the shapes again.
            body.ResetMassData();
            float offset = body.LocalCenter.LengthSquared();
            float inertia = (body.Inertia - body.Mass * offset) * mass / body.Mass;
            body.Mass = mass;
            body.Inertia = (inertia > 0 ? inertia : mass) + mass * offset;
        }
        reach = float.MaxValue;
        foreach (Collider2D collider in colliders)
            if (!collider.IsTrigger && collider.SolverBounds is var box)
                reach = MathF.Min(reach, MathF.Min(box.Width, box.Height) / 4);
        LockAxes();
    }

    void Join()
    {
        TakeSettings();
        // They may have been fixed in the world until now.
        foreach (Collider2D collider in GameObject.GetAllInChildren<Collider2D>()) collider.Note();
    }

    void TakeSettings()
    {
        if (!IsOn) return;
        if (!isSimulated)
        {
            LeaveSpace();
            return;
        }
        if (!IsInSpace)
        {
            seen = before = Pose2D.Of(GameObject, 0);
            (body.Position, body.Rotation) = (seen.Position, seen.Angle);
            World.Current.Space2D.Solver.Add(body);
            World.Current.Space2D.Add(this);
            NoteMass();
        }
        BodyType type = kind switch
        {
            BodyKind.Dynamic => BodyType.Dynamic,
            BodyKind.Kinematic => BodyType.Kinematic,
            _ => BodyType.Static,
        };
        if (body.BodyType != type)
        {
            body.BodyType = type;
            // The change has cut its contacts: this finds them again before the next step, not after it.
            body.SetTransform(body.Position, body.Rotation);
            NoteMass();
        }
        body.IgnoreGravity = gravityScale != 1;
        body.LinearDamping = Drag;
        body.AngularDamping = angularDrag;
    }

    void LeaveSpace()
    {
        if (!IsInSpace) return;
        while (colliders.Count > 0) colliders[^1].LeaveSpace();
        for (JointEdge? edge = body.JointList; edge is not null; edge = edge.Next)
            if (edge.Joint.Tag is Joint2D joint)
                joint.Note();
        axisLock = null;
        World.Current.Space2D.Remove(this);
        World.Current.Space2D.Solver.Remove(body);
        body.ResetDynamics();
    }

    /// <summary>Holds it on its line or point by a joint, so that it stands firm against what pushes it.</summary>
    void LockAxes()
    {
        Space2D space = World.Current.Space2D;
        if (axisLock is not null) space.Solver.Remove(axisLock);
        axisLock = kind == BodyKind.Dynamic ? (freeze & Freeze2D.Position) switch
        {
            Freeze2D.X => new WheelJoint(space.Ground, body, body.WorldCenter, Vector2.UnitY, true) { Frequency = 0 },
            Freeze2D.Y => new WheelJoint(space.Ground, body, body.WorldCenter, Vector2.UnitX, true) { Frequency = 0 },
            Freeze2D.Position => new RevoluteJoint(space.Ground, body, body.WorldCenter, true),
            _ => null,
        } : null;
        if (axisLock is not null) space.Solver.Add(axisLock);
    }
}
