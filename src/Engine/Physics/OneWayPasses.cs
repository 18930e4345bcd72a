using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Pao.Engine;

/// <summary>
/// Who is on the way through a one-way collider. Decided when they meet: turning solid half-way would throw the body out.
/// </summary>
sealed class OneWayPasses
{
    /// <summary>How deep a body's underside may be in the platform and still land on it.</summary>
    const float Depth = 0.1f;

    readonly Dictionary<ColliderPair<Collider2D>, int> passing = [];
    readonly ConvexShape shape = new();
    int step;

    public void Advance()
    {
        step++;
        foreach ((ColliderPair<Collider2D> pair, int last) in passing)
            if (last < step - 1)
                passing.Remove(pair);
    }

    public bool Lets(Contact contact)
    {
        Collider2D a = Collider2D.Of(contact.FixtureA), b = Collider2D.Of(contact.FixtureB);
        if (!a.IsOneWay && !b.IsOneWay) return false;
        var pair = ColliderPair<Collider2D>.Of(a, b);
        bool passes = passing.ContainsKey(pair)
            || a.IsOneWay && ComesFromBelow(contact.FixtureA, contact.ChildIndexA, contact.FixtureB, contact.ChildIndexB)
            || b.IsOneWay && ComesFromBelow(contact.FixtureB, contact.ChildIndexB, contact.FixtureA, contact.ChildIndexA);
        if (passes) passing[pair] = step;
        return passes;
    }

    bool ComesFromBelow(Fixture platform, int edge, Fixture comer, int part)
    {
        Matrix place = Collider2D.Of(platform).GameObject.WorldMatrix;
        var up = Vector2.Normalize(new Vector2(place.M21, place.M22));
        if (platform.Shape is ChainShape chain)
        {
            Vector2 along = platform.Body.GetWorldVector(chain.Vertices[edge + 1] - chain.Vertices[edge]);
            var across = Vector2.Normalize(new Vector2(-along.Y, along.X));
            up = Vector2.Dot(across, up) < 0 ? -across : across;
        }
        float top = shape.Take(platform.Shape, edge, platform.Body.GetTransform()).Extent(up);
        float underside = -shape.Take(comer.Shape, part, comer.Body.GetTransform()).Extent(-up);
        // A fast one is already deep inside when they first meet.
        float fallen = Vector2.Dot(platform.Body.LinearVelocity - comer.Body.LinearVelocity, up) * Time.FixedStep;
        return underside + MathF.Max(fallen, 0) < top - Depth;
    }
}
