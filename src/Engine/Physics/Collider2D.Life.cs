/*
 * Keeps a collider's fixtures in the solver in step with its object. UpdateShape is the centre: it
 * looks for the rigidbody to hang on, works out the collider's place on that body, and either
 * keeps the fixtures or takes them out with LeaveSpace and builds new ones. Without a rigidbody
 * the collider gets a fixed body of its own. Each fixture's Tag leads back to its collider for as
 * long as it is in space.
 */
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Pao.Engine;

public abstract partial class Collider2D
{
    static readonly ConvexShape measured = new();

    readonly List<Fixture> fixtures = [];
    HashSet<Collider2D>? ignored;
    /// <summary>
    /// While body is set, a null owner means that the body was made for this collider alone.
    /// LeaveSpace clears body but not owner, so only body tells whether the collider is in space.
    /// </summary>
    Rigidbody2D? owner;
    Body? body;
    /// <summary>
    /// The place for which the present fixtures were built. Their shapes have it worked in, so
    /// another place needs new shapes.
    /// </summary>
    Matrix placeOnBody;

    internal override bool IsInSpace => body is not null;

    internal override GameObject? BodyObject => owner is null || ReferenceEquals(owner.GameObject, GameObject) ? null : owner.GameObject;

    internal List<Fixture> Fixtures => fixtures;

    /// <summary>The box around it as the solver has it, or would have it.</summary>
    internal RectF SolverBounds
    {
        get
        {
            AABB? box = null;
            // In space the shapes are relative to the body and need its transform. Otherwise they
            // are made from the world matrix below and are already in world coordinates, so
            // identity is right.
            Transform at = body?.GetTransform() ?? Transform.Identity;
            if (IsInSpace)
                foreach (Fixture fixture in fixtures) Add(fixture.Shape);
            else
                foreach (SolverShape shape in MakeShapes(GameObject.WorldMatrix)) Add(shape);
            if (box is not { } all) return new RectF(Position.X, Position.Y, 0, 0);
            return new RectF(all.LowerBound.X, all.LowerBound.Y, all.Width, all.Height);

            void Add(SolverShape shape)
            {
                for (int part = 0; part < shape.ChildCount; part++)
                {
                    AABB next = measured.Take(shape, part, at).Box;
                    if (box is { } known) next.Combine(ref known);
                    box = next;
                }
            }
        }
    }

    internal static Collider2D Of(Fixture fixture) => (Collider2D)fixture.Tag;

    internal bool Ignores(Collider2D other) => ignored is not null && ignored.Contains(other);

    /// <summary>True when both hang on one body, or stand fixed on one object.</summary>
    internal bool BelongsWith(Collider2D other) =>
        body == other.body || owner is null && other.owner is null && ReferenceEquals(GameObject, other.GameObject);

    private protected override void Announce() => World.Current.Space2D.Note(this);

    private protected override void UpdateShape()
    {
        Matrix world = GameObject.WorldMatrix;
        Rigidbody2D? nearest = FindOwner();
        // A rigidbody that is on but not yet in space has no place for fixtures, so the collider
        // stays out until a later update.
        if (!IsOn || nearest is { IsInSpace: false })
        {
            LeaveSpace();
            return;
        }

        bool staysOnBody = IsInSpace && ReferenceEquals(owner, nearest);
        Pose2D pose = nearest?.Seen ?? Pose2D.Of(GameObject, staysOnBody ? body!.Rotation : 0);
        // Movement shared with the body cancels out here: when both go from x = 3 to x = 5, the
        // place stays the same and the fixtures are kept. Scaling or shifting the collider on its
        // body changes it.
        Matrix place = pose.FromWorld(world);
        if (staysOnBody && !IsOutdated && IsSame(place, placeOnBody))
        {
            if (nearest is null && (body!.Position != pose.Position || body.Rotation != pose.Angle))
                Rigidbody2D.Teleport(body, pose.Position, pose.Angle);
            foreach (Fixture fixture in fixtures) TakeLayer(fixture);
            return;
        }

        // This must run before owner is overwritten, since it detaches from the old one, and
        // before IsOutdated is cleared, since it sets that flag.
        LeaveSpace();
        (owner, placeOnBody, IsOutdated) = (nearest, place, false);
        body = nearest?.SolverBody ?? MakeFixedBody(pose);
        foreach (SolverShape shape in MakeShapes(place))
        {
            var fixture = new Fixture(shape) { Tag = this };
            body.Add(fixture);
            fixtures.Add(fixture);
            TakeLayer(fixture);
        }
        TakeMaterial();
        owner?.Attach(this);
        if (IsTrigger) World.Current.Space2D.AddTrigger(this);
    }

    internal void LeaveSpace()
    {
        if (body is null) return;
        Space2D space = World.Current.Space2D;
        space.RemoveTrigger(this);
        // A body of its own goes as a whole. A rigidbody's body may carry other colliders, so only
        // these fixtures are taken off.
        if (owner is null) space.Solver.Remove(body);
        else
        {
            foreach (Fixture fixture in fixtures) body.Remove(fixture);
            owner.Detach(this);
        }
        // The solver remembers what it last worked on, which must not keep a whole scene in memory.
        foreach (Fixture fixture in fixtures) fixture.Tag = null;
        fixtures.Clear();
        body = null;
        // Back on, it has to be made anew even if nothing else has changed.
        IsOutdated = true;
    }

    internal void TakeLayer(Fixture fixture)
    {
        // Triggers mean nothing to the solver: see TriggerScan2D.
        fixture.CollisionCategories = IsTrigger ? Category.None : (Category)(1 << GameObject.Layer);
        // A layer is one bit: layer 3 gives category 8. The entry in Layers is the mask of those
        // it may touch.
        fixture.CollidesWith = IsTrigger ? Category.None : (Category)World.Current.Space2D.Layers[GameObject.Layer];
    }

    void TakeMaterial()
    {
        PhysicsMaterial2D present = material ?? PhysicsMaterial2D.Default;
        foreach (Fixture fixture in fixtures)
        {
            fixture.Friction = present.Friction;
            fixture.Restitution = present.Bounce;
        }
        // Contacts that exist already keep the friction and bounce mixed when they began, so they
        // are told to mix them again.
        for (ContactEdge? edge = body?.ContactList; edge is not null; edge = edge.Next)
        {
            edge.Contact.ResetFriction();
            edge.Contact.ResetRestitution();
        }
    }

    /// <summary>Asks again which contacts there may be.</summary>
    void Refilter()
    {
        foreach (Fixture fixture in fixtures)
        {
            // The value ends as it was; each change makes the solver filter the fixture's contacts
            // again.
            fixture.CollisionGroup++;
            fixture.CollisionGroup--;
        }
    }

    /// <summary>
    /// The search starts at the collider's own object and goes up. A rigidbody that is off is
    /// passed over, so the collider then hangs on the next one above, or on none.
    /// </summary>
    Rigidbody2D? FindOwner()
    {
        for (GameObject? o = GameObject; o is not null; o = o.Parent)
            if (o.Get<Rigidbody2D>() is { IsOn: true } found)
                return found;
        return null;
    }

    Body MakeFixedBody(Pose2D pose)
    {
        var made = new Body { Position = pose.Position, Rotation = pose.Angle, IgnoreCCD = true };
        World.Current.Space2D.Solver.Add(made);
        return made;
    }

    List<SolverShape> MakeShapes(Matrix place)
    {
        // Density 0 keeps a trigger from adding mass to the body it hangs on.
        var builder = new ShapeBuilder(place, IsTrigger ? 0 : density);
        AddTo(builder);
        return builder.Shapes;
    }

    static bool IsSame(in Matrix a, in Matrix b)
    {
        // Smaller changes of its place on the body are rounding errors.
        const float tolerance = 0.001f;
        // Scale and rotation are compared in proportion, position absolutely. At scale 1 without
        // rotation size is 2, so 0.002 of change is let pass, while growing to 1.01 both ways
        // changes 0.02 and rebuilds. As b is the place of the last build, small steps add up
        // instead of slipping through.
        float size = MathF.Abs(b.M11) + MathF.Abs(b.M12) + MathF.Abs(b.M21) + MathF.Abs(b.M22);
        float change = MathF.Abs(a.M11 - b.M11) + MathF.Abs(a.M12 - b.M12) + MathF.Abs(a.M21 - b.M21) + MathF.Abs(a.M22 - b.M22);
        return change <= tolerance * size && MathF.Abs(a.M41 - b.M41) <= tolerance && MathF.Abs(a.M42 - b.M42) <= tolerance;
    }
}
