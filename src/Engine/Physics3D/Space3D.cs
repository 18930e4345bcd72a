using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Pao.Engine;

/// <summary>
/// A world's 3D bodies and colliders, kept like those of <see cref="Space2D"/>. The solver comes into being with the first.
/// </summary>
sealed class Space3D : IBroadPhaseFilter, INarrowPhaseFilter
{
    static readonly Vector3 UsualGravity = new(0, -9.81f, 0);

    readonly List<Rigidbody3D> bodies = [], shiftedBodies = [], changedMasses = [], lost = [];
    readonly List<Collider3D> shiftedColliders = [], triggers = [], touched = [];
    readonly List<IDynamicTreeProxy> near = [];
    readonly Dictionary<ulong, Collider3D> colliders = [];
    readonly Touches3D touches = new();
    readonly Overlaps<Collider3D> inTriggers = new(
        static pair => pair.Tell(Component.ContactCalls.TriggerEnter3D),
        static pair => pair.Tell(Component.ContactCalls.TriggerStay3D),
        static pair => pair.Tell(Component.ContactCalls.TriggerExit3D));
    Jitter2.World? solver;
    Vector3 gravity = UsualGravity;
    int sortedVersion = -1;

    /// <summary>Deterministic mode: the usual one gives other results in every run.</summary>
    public Jitter2.World Solver => solver ??= new Jitter2.World
    {
        SolveMode = SolveMode.Deterministic,
        SubstepCount = 2,
        Gravity = gravity.ToSolver(),
        BroadPhaseFilter = this,
        NarrowPhaseFilter = this,
    };

    public LayerTable Layers { get; } = new();

    public List<Hole3D> Holes { get; } = [];

    public Vector3 Gravity
    {
        get => gravity;
        set
        {
            if (gravity == value) return;
            gravity = value;
            if (solver is not null) solver.Gravity = value.ToSolver();
            foreach (Rigidbody3D body in bodies) body.WakeUp();
        }
    }

    public void ResetRules()
    {
        Gravity = UsualGravity;
        Layers.ResetRules();
    }

    public RigidBody Add(Rigidbody3D body)
    {
        bodies.Add(body);
        sortedVersion = -1;
        return Solver.CreateRigidBody();
    }

    public void Remove(Rigidbody3D body)
    {
        bodies.Remove(body);
        Solver.Remove(body.SolverBody!);
    }

    public void Know(Collider3D collider)
    {
        colliders.Add(collider.Shape!.ShapeId, collider);
        if (collider.IsTrigger) triggers.Add(collider);
    }

    public void Forget(Collider3D collider)
    {
        colliders.Remove(collider.Shape!.ShapeId);
        triggers.Remove(collider);
    }

    public void Note(Rigidbody3D body) => shiftedBodies.Add(body);

    public void Note(Collider3D collider) => shiftedColliders.Add(collider);

    public void NoteMass(Rigidbody3D body) => changedMasses.Add(body);

    public void Sync()
    {
        for (int i = 0; i < shiftedBodies.Count; i++) shiftedBodies[i].TakePlace();
        shiftedBodies.Clear();
        for (int i = 0; i < shiftedColliders.Count; i++) shiftedColliders[i].TakeShape();
        shiftedColliders.Clear();
        for (int i = 0; i < changedMasses.Count; i++) changedMasses[i].TakeMass();
        changedMasses.Clear();
    }

    public void Step(float seconds)
    {
        Sync();
        if (bodies.Count == 0 && triggers.Count == 0 && inTriggers.IsEmpty) return;

        SortBodies();
        foreach (Rigidbody3D body in bodies) body.Prepare(seconds);
        touches.Begin();
        Solver.Step(seconds, multiThread: false); // Touches are noted within it, and not for several threads.
        foreach (Rigidbody3D body in bodies)
            if (body.IsLost) lost.Add(body);
            else body.WritePlace();
        foreach (Rigidbody3D body in lost) body.Recover();
        lost.Clear();
        Sync();

        // All is found before anyone is told: callbacks may change everything.
        touches.FindHeld(bodies, colliders);
        FindInTriggers();
        touches.Report();
        inTriggers.Report();
    }

    /// <inheritdoc cref="Space2D.Smooth"/>
    public void Smooth(float part)
    {
        Sync(); // what a script has just moved must not go back
        foreach (Rigidbody3D body in bodies)
            if (body.IsSmooth)
                body.Show(part);
    }

    /// <summary>The first collider on a ray.</summary>
    public RayHit3D? Raycast(Vector3 from, Vector3 direction, float distance, uint layers, bool withTriggers)
    {
        Sync();
        if (solver is null || direction == Vector3.Zero) return null;
        direction.Normalize();
        bool isHit = solver.DynamicTree.RayCast(from.ToSolver(), direction.ToSolver(), distance,
            proxy => Admits(colliders[((RigidBodyShape)proxy).ShapeId], layers, withTriggers), null,
            out IDynamicTreeProxy? found, out JVector normal, out float along);
        return isHit ? new RayHit3D(colliders[((RigidBodyShape)found!).ShapeId], from + direction * along, normal.ToEngine(), along) : null;
    }

    /// <summary>What a sphere touches. Good until the next query.</summary>
    public List<Collider3D> FindInSphere(Vector3 center, float radius, uint layers, bool withTriggers)
    {
        Sync();
        touched.Clear();
        if (solver is null) return touched;
        var sphere = new SphereShape(radius);
        FindNear(new JBoundingBox(center.ToSolver() - new JVector(radius), center.ToSolver() + new JVector(radius)));
        foreach (IDynamicTreeProxy proxy in near)
            if (proxy is RigidBodyShape shape && colliders[shape.ShapeId] is var collider && Admits(collider, layers, withTriggers)
                && Overlap(sphere, JQuaternion.Identity, center.ToSolver(), shape))
                touched.Add(collider);
        return touched;
    }

    /// <summary>The solver's memory is not the collector's.</summary>
    public void Close()
    {
        solver?.Dispose();
        solver = null;
    }

    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        Collider3D a = colliders[((RigidBodyShape)proxyA).ShapeId], b = colliders[((RigidBodyShape)proxyB).ShapeId];
        return !a.IsTrigger && !b.IsTrigger && Layers.Meet(a.GameObject.Layer, b.GameObject.Layer);
    }

    bool INarrowPhaseFilter.Filter(
        RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        Collider3D a = colliders[shapeA.ShapeId], b = colliders[shapeB.ShapeId];
        if (FallsThrough(a, b) || FallsThrough(b, a)) return false;
        touches.Note(a, b, pointA.ToEngine(), normal.ToEngine());
        return true;
    }

    bool FallsThrough(Collider3D thing, Collider3D board)
    {
        if (thing.Body is null || board.Body is not null) return false;
        foreach (Hole3D hole in Holes)
            if (hole.Lets(thing.Position, Box(board.Shape!)))
                return true;
        return false;
    }

    void FindInTriggers()
    {
        inTriggers.Begin();
        foreach (Collider3D trigger in triggers)
        {
            RigidBodyShape shape = trigger.Shape!;
            FindNear(shape.WorldBoundingBox);
            foreach (IDynamicTreeProxy proxy in near)
            {
                if (proxy is not RigidBodyShape otherShape || colliders[otherShape.ShapeId] is not { } other) continue;
                if (trigger.BelongsWith(other) || !Layers.Meet(trigger.GameObject.Layer, other.GameObject.Layer)) continue;
                if (Overlap(shape, shape.RigidBody.Orientation, shape.RigidBody.Position, otherShape)) inTriggers.Add(trigger, other);
            }
        }
    }

    void FindNear(in JBoundingBox box)
    {
        near.Clear();
        solver!.DynamicTree.Query(near, box);
    }

    /// <summary>Parents first: a body's place within a parent follows from where the parent has just gone.</summary>
    void SortBodies()
    {
        if (sortedVersion == World.Current.HierarchyVersion) return;
        sortedVersion = World.Current.HierarchyVersion;
        bodies.Sort(static (a, b) => a.GameObject.HierarchyIndex.CompareTo(b.GameObject.HierarchyIndex));
    }

    static bool Admits(Collider3D collider, uint layers, bool withTriggers) =>
        (layers >> collider.GameObject.Layer & 1) != 0 && (withTriggers || !collider.IsTrigger);

    static bool Overlap(RigidBodyShape shape, JQuaternion rotation, JVector position, RigidBodyShape other) =>
        NarrowPhase.Overlap(shape, other, rotation, other.RigidBody.Orientation, position, other.RigidBody.Position);

    static BoundingBox Box(RigidBodyShape shape) => new(shape.WorldBoundingBox.Min.ToEngine(), shape.WorldBoundingBox.Max.ToEngine());
}
