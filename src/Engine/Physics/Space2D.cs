using nkast.Aether.Physics2D.Dynamics;

namespace Pao.Engine;

/// <summary>
/// A world's bodies and colliders. What scripts move, switch or change is only noted; it is taken over before the next physics step
/// or query, whichever comes first.
/// </summary>
sealed class Space2D
{
    static readonly Vector2 UsualGravity = new(0, -9.81f);

    readonly List<Rigidbody2D> bodies = [], shiftedBodies = [], changedMasses = [], lost = [];
    readonly List<Collider2D> shiftedColliders = [];
    readonly List<Joint2D> shiftedJoints = [], breaking = [];
    readonly Touches2D touches = new();
    readonly TriggerScan2D triggers;
    int sortedVersion = -1;
    bool hasChanged, areLayersStale;

    public Space2D()
    {
        triggers = new TriggerScan2D(this);
        Queries = new Queries2D(this);
        Layers.Changed += () => areLayersStale = true;
        touches.Watch(Solver.ContactManager);
        Solver.ContactManager.ContactFilter = (a, b) => !Collider2D.Of(a).Ignores(Collider2D.Of(b));
        Ground = Solver.CreateBody();
    }

    public SolverWorld Solver { get; } = new(UsualGravity);

    public LayerTable Layers { get; } = new();

    public Queries2D Queries { get; }

    /// <summary>What joints hold on to that have no second body.</summary>
    public Body Ground { get; }

    public List<Joint2D> Joints { get; } = [];

    public Vector2 Gravity
    {
        get => Solver.Gravity;
        set
        {
            if (Solver.Gravity == value) return;
            Solver.Gravity = value;
            foreach (Rigidbody2D body in bodies) body.WakeUp();
        }
    }

    public void ResetRules()
    {
        Gravity = UsualGravity;
        Layers.ResetRules();
        Queries.Forget();
    }

    public void Add(Rigidbody2D body)
    {
        bodies.Add(body);
        sortedVersion = -1;
        foreach (Joint2D joint in Joints) joint.NoteIfLoose();
    }

    public void Remove(Rigidbody2D body) => bodies.Remove(body);

    public void AddTrigger(Collider2D collider) => triggers.Add(collider);

    public void RemoveTrigger(Collider2D collider) => triggers.Remove(collider);

    public void Note(Rigidbody2D body) => shiftedBodies.Add(body);

    public void Note(Collider2D collider) => shiftedColliders.Add(collider);

    public void Note(Joint2D joint) => shiftedJoints.Add(joint);

    public void NoteMass(Rigidbody2D body) => changedMasses.Add(body);

    /// <summary>Takes over what has changed since the last time. Costs nothing when nothing has.</summary>
    public void Sync()
    {
        if (areLayersStale) RefreshLayers();
        if (shiftedBodies.Count + shiftedColliders.Count + changedMasses.Count + shiftedJoints.Count == 0) return;
        hasChanged = true;
        for (int i = 0; i < shiftedBodies.Count; i++) shiftedBodies[i].TakePlace();
        shiftedBodies.Clear();
        for (int i = 0; i < shiftedColliders.Count; i++) shiftedColliders[i].TakeShape();
        shiftedColliders.Clear();
        for (int i = 0; i < changedMasses.Count; i++) changedMasses[i].TakeMass();
        changedMasses.Clear();
        for (int i = 0; i < shiftedJoints.Count; i++) shiftedJoints[i].TakeHold();
        shiftedJoints.Clear();
    }

    public void Step(float seconds)
    {
        Sync();
        if (!hasChanged && bodies.Count == 0 && triggers.IsIdle) return;
        hasChanged = false;

        SortBodies();
        foreach (Rigidbody2D body in bodies) body.Prepare(Solver.Gravity, seconds);
        Solver.Step(seconds);
        foreach (Rigidbody2D body in bodies)
            if (body.IsLost) lost.Add(body);
            else body.WritePlace();
        foreach (Rigidbody2D body in lost) body.Recover();
        lost.Clear();
        Sync();

        // All is found before anyone is told: callbacks may change everything.
        triggers.Find();
        BreakJoints(1 / seconds);
        touches.Report();
        triggers.Report();
    }

    /// <summary>Shows bodies between their last two places, since frames and physics steps fall at different times.</summary>
    /// <param name="part">How much of the next step has already gone by.</param>
    public void Smooth(float part)
    {
        Sync(); // what a script has just moved must not go back
        foreach (Rigidbody2D body in bodies)
            if (body.IsSmooth)
                body.Show(part);
    }

    /// <summary>Parents first: a body's place within a parent follows from where the parent has just gone.</summary>
    void SortBodies()
    {
        if (sortedVersion == World.Current.HierarchyVersion) return;
        sortedVersion = World.Current.HierarchyVersion;
        bodies.Sort(static (a, b) => a.GameObject.HierarchyIndex.CompareTo(b.GameObject.HierarchyIndex));
    }

    void BreakJoints(float stepsPerSecond)
    {
        foreach (Joint2D joint in Joints)
            if (joint.IsOverloaded(stepsPerSecond))
                breaking.Add(joint);
        foreach (Joint2D joint in breaking) joint.Break();
        breaking.Clear();
    }

    void RefreshLayers()
    {
        areLayersStale = false;
        foreach (Body body in Solver.BodyList)
            foreach (Fixture fixture in body.FixtureList)
                Collider2D.Of(fixture).TakeLayer(fixture);
    }
}
