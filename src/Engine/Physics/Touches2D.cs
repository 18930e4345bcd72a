using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Pao.Engine;

/// <summary>
/// Which solid colliders touch. Counts the solver's contacts by pair, so that a collider made of many pieces reports once.
/// </summary>
sealed class Touches2D
{
    struct Touch
    {
        public int Contacts;
        public bool HasHit, IsReported;
        public Hit Hit;
    }

    readonly Dictionary<ColliderPair<Collider2D>, Touch> touches = [];
    readonly List<ColliderPair<Collider2D>> changed = [];
    readonly OneWayPasses passes = new();

    public void Watch(ContactManager contacts)
    {
        contacts.BeginContact = Begin;
        contacts.EndContact = End;
        contacts.PreSolve = static (Contact contact, ref nkast.Aether.Physics2D.Collision.Manifold _) =>
            contact.TangentSpeed = Collider2D.Of(contact.FixtureA).SurfaceSpeed + Collider2D.Of(contact.FixtureB).SurfaceSpeed;
        contacts.PostSolve = CountImpulse;
    }

    /// <summary>Tells of what has begun and ended since the last time. What the callbacks change waits for the next step.</summary>
    public void Report()
    {
        passes.Advance();
        int count = changed.Count;
        for (int i = 0; i < count; i++) Report(changed[i]);
        changed.RemoveRange(0, count);
    }

    void Report(ColliderPair<Collider2D> pair)
    {
        ref Touch touch = ref CollectionsMarshal.GetValueRefOrNullRef(touches, pair);
        if (Unsafe.IsNullRef(ref touch)) return;
        bool enters = touch.HasHit && !touch.IsReported && pair.IsOn, isOver = touch.Contacts == 0;
        bool exits = isOver && (enters || touch.IsReported) && !pair.PartedSilently;
        Hit hit = touch.Hit;
        touch.HasHit = false;
        touch.IsReported |= enters;
        if (isOver) touches.Remove(pair);

        if (enters) hit.Tell(pair, Component.ContactCalls.CollisionEnter2D);
        if (exits) default(Hit).Tell(pair, Component.ContactCalls.CollisionExit2D);
    }

    /// <summary>False lets them pass through each other; then the solver asks again in the next step.</summary>
    bool Begin(Contact contact)
    {
        if (passes.Lets(contact)) return false;
        ColliderPair<Collider2D> pair = PairOf(contact);
        ref Touch touch = ref CollectionsMarshal.GetValueRefOrAddDefault(touches, pair, out _);
        if (touch.Contacts++ == 0) changed.Add(pair);
        if (touch.HasHit || touch.IsReported) return true;
        touch.HasHit = true;
        touch.Hit = Hit.Of(contact, isFlipped: !ReferenceEquals(pair.A, contact.FixtureA.Tag));
        return true;
    }

    void End(Contact contact)
    {
        ColliderPair<Collider2D> pair = PairOf(contact);
        ref Touch touch = ref CollectionsMarshal.GetValueRefOrNullRef(touches, pair);
        if (!Unsafe.IsNullRef(ref touch) && --touch.Contacts == 0) changed.Add(pair);
    }

    void CountImpulse(Contact contact, ContactVelocityConstraint solved)
    {
        if (changed.Count == 0) return;
        ref Touch touch = ref CollectionsMarshal.GetValueRefOrNullRef(touches, PairOf(contact));
        if (Unsafe.IsNullRef(ref touch) || !touch.HasHit) return;
        for (int i = 0; i < solved.pointCount; i++) touch.Hit.Impulse += solved.points[i].normalImpulse;
    }

    static ColliderPair<Collider2D> PairOf(Contact contact) =>
        ColliderPair<Collider2D>.Of(Collider2D.Of(contact.FixtureA), Collider2D.Of(contact.FixtureB));

    /// <summary>How two colliders met, seen from the first of their pair.</summary>
    struct Hit
    {
        public float Impulse;
        int points;
        Vector2 point, secondPoint, normal, velocity;

        public static Hit Of(Contact contact, bool isFlipped)
        {
            // The solver's normal points from A to B, ours to the first of the pair.
            contact.GetWorldManifold(out Vector2 normal, out FixedArray2<Vector2> at);
            Vector2 velocity =
                contact.FixtureB.Body.GetLinearVelocityFromWorldPoint(at[0]) - contact.FixtureA.Body.GetLinearVelocityFromWorldPoint(at[0]);
            return new Hit
            {
                points = contact.Manifold.PointCount,
                point = at[0],
                secondPoint = at[1],
                normal = isFlipped ? normal : -normal,
                velocity = isFlipped ? -velocity : velocity,
            };
        }

        public readonly void Tell(ColliderPair<Collider2D> pair, ContactCall<Collision2D> call)
        {
            Tell(call, pair.A, pair.B, 1);
            Tell(call, pair.B, pair.A, -1);
        }

        readonly void Tell(ContactCall<Collision2D> call, Collider2D side, Collider2D other, int direction)
        {
            GameObject? body = side.BodyObject;
            if (!call.IsHeardBy(side.GameObject) && (body is null || !call.IsHeardBy(body))) return;
            var collision = new Collision2D
            {
                Collider = side,
                Other = other,
                Points = points switch { 0 => [], 1 => [point], _ => [point, secondPoint] },
                Normal = normal * direction,
                RelativeVelocity = velocity * direction,
                Impulse = Impulse,
            };
            call.Send(side.GameObject, collision);
            if (body is not null) call.Send(body, collision);
        }
    }
}
