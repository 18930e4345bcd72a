using Jitter2.Dynamics;

namespace Pao.Engine;

/// <summary>
/// Which solid 3D colliders touch: those that met within a step, and those whose contact the solver holds after it. Of a ball that rolls
/// against a wall it has forgotten by then that they met.
/// </summary>
sealed class Touches3D
{
    readonly Overlaps<Collider3D> overlaps;
    readonly Dictionary<ColliderPair<Collider3D>, Hit> hits = [];

    public Touches3D() => overlaps = new(
        pair => Tell(pair, Component.ContactCalls.CollisionEnter3D),
        null,
        pair => Tell(pair, Component.ContactCalls.CollisionExit3D));

    public void Begin()
    {
        overlaps.Begin();
        hits.Clear();
    }

    public void Note(Collider3D a, Collider3D b, Vector3 point, Vector3 normal)
    {
        if (overlaps.Add(a, b)) hits[ColliderPair<Collider3D>.Of(a, b)] = Hit.Of(a, b, point, normal);
    }

    public void FindHeld(List<Rigidbody3D> bodies, Dictionary<ulong, Collider3D> colliders)
    {
        foreach (Rigidbody3D body in bodies)
            foreach (Arbiter contact in body.SolverBody!.Contacts)
            {
                // A rolling ball's points are outdated after each step, but the contact stays.
                ArbiterKey shapes = contact.Handle.Data.Key;
                Collider3D a = colliders[shapes.Key1], b = colliders[shapes.Key2];
                ref ContactData.Contact touch = ref contact.Handle.Data.Contact0;
                Note(a, b, (contact.Body1.Position + touch.RelativePosition1).ToEngine(), touch.Normal.ToEngine());
            }
    }

    public void Report() => overlaps.Report();

    void Tell(ColliderPair<Collider3D> pair, ContactCall<Collision3D> call)
    {
        Hit hit = hits.GetValueOrDefault(pair);
        hit.Tell(call, pair.A, pair.B, 1);
        hit.Tell(call, pair.B, pair.A, -1);
    }

    /// <summary>How two colliders met, seen from the first of their pair.</summary>
    readonly record struct Hit(Vector3 Point, Vector3 Normal, Vector3 Velocity)
    {
        public static Hit Of(Collider3D a, Collider3D b, Vector3 point, Vector3 normal)
        {
            // The solver's normal points from its first body to the second.
            int direction = a.InstanceId < b.InstanceId ? -1 : 1;
            Vector3 velocity = (a.Body?.LastVelocity ?? Vector3.Zero) - (b.Body?.LastVelocity ?? Vector3.Zero);
            return new Hit(point, normal * direction, velocity * direction);
        }

        public void Tell(ContactCall<Collision3D> call, Collider3D side, Collider3D other, int direction)
        {
            GameObject? body = side.BodyObject;
            if (!call.IsHeardBy(side.GameObject) && (body is null || !call.IsHeardBy(body))) return;
            var collision = new Collision3D
            {
                Collider = side,
                Other = other,
                Point = Point,
                Normal = Normal * direction,
                RelativeVelocity = Velocity * direction,
            };
            call.Send(side.GameObject, collision);
            if (body is not null) call.Send(body, collision);
        }
    }
}
