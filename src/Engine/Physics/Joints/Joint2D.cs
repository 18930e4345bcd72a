using nkast.Aether.Physics2D.Dynamics;

namespace Pao.Engine;

/// <summary>
/// Ties its object's body to another one or to the world, from when it is switched on until it is switched off or breaks.
/// The two bodies pass through each other.
/// </summary>
[Requires(typeof(Rigidbody2D))]
public abstract class Joint2D : Component
{
    [Copied] Rigidbody2D? connectedBody;
    [Copied] Vector2 anchor;
    [Copied] Vector2? connectedAnchor;

    /// <summary>Where it took hold of the connected body, in that body's own space.</summary>
    [Copied] Vector2? measuredAnchor;

    bool isShifted;

    /// <summary>Null ties it to the world.</summary>
    public Rigidbody2D? ConnectedBody
    {
        get => connectedBody;
        set
        {
            if (connectedBody != value) measuredAnchor = null;
            Rebuild(ref connectedBody, value);
        }
    }

    /// <summary>The point it holds on to, in its own object's units.</summary>
    public Vector2 Anchor { get => anchor; set => Rebuild(ref anchor, value); }

    /// <summary>
    /// In the connected object's units, or in the world. Null is where the anchor stands when the joint is switched on; rods and springs
    /// hold the middle of the connected object then.
    /// </summary>
    public Vector2? ConnectedAnchor { get => connectedAnchor; set => Rebuild(ref connectedAnchor, value); }

    /// <summary>It breaks under a greater force. At 0 it breaks in the next physics step.</summary>
    public float BreakForce { get; set; } = float.PositiveInfinity;

    public float BreakTorque { get; set; } = float.PositiveInfinity;

    /// <summary>What the solver uses; null while the joint is off or one of its bodies is.</summary>
    private protected SolverJoint? Solved { get; private set; }

    public Rigidbody2D Body => GameObject.Need<Rigidbody2D>();

    /// <summary>Takes over all settings of another joint, such as one that it replaces, except whether it is switched on.</summary>
    public void CopyFrom(Joint2D other)
    {
        bool wasEnabled = Enabled;
        new CopyMap().CopyFields(other, this);
        Enabled = wasEnabled;
        Note();
    }

    protected override void OnEnable()
    {
        World.Current.Space2D.Joints.Add(this);
        Note();
    }

    protected override void OnDisable()
    {
        World.Current.Space2D.Joints.Remove(this);
        Note();
    }

    internal void Note()
    {
        if (isShifted || (Life & LifeStage.Woken) == 0) return;
        isShifted = true;
        World.Current.Space2D.Note(this);
    }

    /// <summary>A body has come that it may have been waiting for.</summary>
    internal void NoteIfLoose()
    {
        if (Solved?.World is null) Note();
    }

    /// <summary>Ties anew with the present settings, or lets go.</summary>
    internal void TakeHold()
    {
        isShifted = false;
        Space2D space = World.Current.Space2D;
        if (Solved?.World is not null) space.Solver.Remove(Solved);
        if (Solved is not null) Solved.Tag = null;
        Solved = null;
        bool isWorld = connectedBody is null;
        if ((Life & LifeStage.Enabled) == 0 || GameObject.Get<Rigidbody2D>() is not { IsInSpace: true }
            || !isWorld && !connectedBody!.IsInSpace) return;

        Body own = Body.SolverBody, other = isWorld ? space.Ground : connectedBody!.SolverBody;
        Vector2 hold = Body.Seen.FromWorld(ToWorld(GameObject, anchor));
        Vector2? there = connectedAnchor ?? (isWorld || MeetsAtAnchor ? null : Vector2.Zero);
        if (!KeepsMeasuredAnchor) measuredAnchor = null;
        Vector2 otherHold = there is not { } point ? measuredAnchor ??= other.GetLocalPoint(own.GetWorldPoint(hold))
            : isWorld ? point : connectedBody!.Seen.FromWorld(ToWorld(connectedBody.GameObject, point));
        Solved = Make(own, other, hold, otherHold);
        Solved.Tag = this;
        Configure();
        space.Solver.Add(Solved);
        own.Awake = true;
    }

    internal bool IsOverloaded(float stepsPerSecond) => Solved is not null
        && (Solved.GetReactionForce(stepsPerSecond).Length() >= BreakForce
            || MathF.Abs(Solved.GetReactionTorque(stepsPerSecond)) >= BreakTorque);

    internal void Break()
    {
        if (IsDestroyed) return;
        ContactCalls.JointBreak2D.Send(GameObject, this);
        DestroyNow();
    }

    /// <summary>True when both bodies hold on to one and the same point.</summary>
    private protected virtual bool MeetsAtAnchor => true;

    /// <summary>True when the bodies move against each other, so that measuring again would find another point.</summary>
    private protected virtual bool KeepsMeasuredAnchor => false;

    /// <summary>The joint between two bodies, anchored in their own spaces.</summary>
    private protected abstract SolverJoint Make(Body own, Body other, Vector2 anchor, Vector2 otherAnchor);

    /// <summary>Hands over the settings that may change while it holds.</summary>
    private protected abstract void Configure();

    private protected void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        if (Solved is not null) Configure();
    }

    private protected void Rebuild<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        Note();
    }

    static Vector2 ToWorld(GameObject o, Vector2 point) => Vector2.Transform(point, o.WorldMatrix);
}
