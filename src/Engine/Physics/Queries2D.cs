using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace Pao.Engine;

/// <summary>Finds colliders by place. It takes over all changes first, so it sees what was moved or switched just before.</summary>
sealed class Queries2D
{
    const float LongestRay = 10_000;

    readonly Space2D space;
    readonly ConvexShape wanted = new(), found = new();
    readonly List<Collider2D> touched = [];
    readonly List<RayHit2D> struck = [];
    readonly BroadPhaseQueryCallback findTouching;
    readonly RayCastReportFixtureDelegate findStruck;
    QueryFilter2D filter;
    Vector2 rayStart;

    public Queries2D(Space2D space)
    {
        this.space = space;
        findTouching = FindTouching;
        findStruck = FindStruck;
    }

    public ConvexShape Wanted => wanted;

    /// <summary>What touches the shape in <see cref="Wanted"/>, the nearest to the viewer first. Good until the next query.</summary>
    public List<Collider2D> FindTouching(in QueryFilter2D by)
    {
        space.Sync();
        touched.Clear();
        Search(by);
        touched.Sort(CompareDepth);
        return touched;
    }

    /// <summary>What touches a collider, in no order. Good until the next query.</summary>
    public List<Collider2D> FindTouching(Collider2D collider, in QueryFilter2D by)
    {
        space.Sync();
        touched.Clear();
        foreach (Fixture fixture in collider.Fixtures)
            for (int part = 0; part < fixture.Shape.ChildCount; part++)
            {
                wanted.Take(fixture.Shape, part, fixture.Body.GetTransform());
                Search(by);
            }
        return touched;
    }

    /// <summary>What a ray hits, the nearest first. Good until the next query.</summary>
    public List<RayHit2D> FindStruck(Vector2 from, Vector2 direction, float distance, in QueryFilter2D by)
    {
        // What holds the start is found first, since the solver's rays leave it out.
        wanted.Circle(from, 0);
        FindTouching(by);
        struck.Clear();
        if (by.StartInside)
            foreach (Collider2D collider in touched)
                struck.Add(new RayHit2D(collider, from, direction == Vector2.Zero ? Vector2.Zero : -Vector2.Normalize(direction), 0));
        if (direction == Vector2.Zero || distance <= 0) return struck;

        (filter, rayStart) = (by, from);
        space.Solver.RayCast(findStruck, from, from + Vector2.Normalize(direction) * MathF.Min(distance, LongestRay));
        struck.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        return struck;
    }

    /// <summary>What was found last would keep its scene in memory.</summary>
    public void Forget()
    {
        touched.Clear();
        struck.Clear();
        filter = default;
    }

    public bool IsIn(Collider2D collider, Vector2 point)
    {
        space.Sync();
        foreach (Fixture fixture in collider.Fixtures)
            for (int part = 0; part < fixture.Shape.ChildCount; part++)
                if (found.Take(fixture.Shape, part, fixture.Body.GetTransform()).Contains(point))
                    return true;
        return false;
    }

    void Search(in QueryFilter2D by)
    {
        filter = by;
        AABB box = wanted.Box;
        space.Solver.ContactManager.BroadPhase.Query(findTouching, ref box);
    }

    bool FindTouching(int proxyId)
    {
        FixtureProxy proxy = space.Solver.ContactManager.BroadPhase.GetProxy(proxyId);
        var collider = Collider2D.Of(proxy.Fixture);
        if (!filter.Admits(collider) || touched.Contains(collider)) return true;
        found.Take(proxy.Fixture.Shape, proxy.ChildIndex, proxy.Fixture.Body.GetTransform());
        if (found.Touches(wanted, filter.Gap)) touched.Add(collider);
        return true;
    }

    float FindStruck(Fixture fixture, Vector2 point, Vector2 normal, float fraction)
    {
        var collider = Collider2D.Of(fixture);
        if (!filter.Admits(collider) || touched.Contains(collider)) return 1;
        float distance = Vector2.Distance(rayStart, point);
        var hit = new RayHit2D(collider, point, normal, distance);
        for (int i = 0; i < struck.Count; i++)
        {
            if (!ReferenceEquals(struck[i].Collider, collider)) continue;
            if (distance < struck[i].Distance) struck[i] = hit;
            return 1;
        }
        struck.Add(hit);
        return 1;
    }

    static int CompareDepth(Collider2D a, Collider2D b)
    {
        int result = a.Position.Z.CompareTo(b.Position.Z);
        return result != 0 ? result : b.GameObject.HierarchyIndex.CompareTo(a.GameObject.HierarchyIndex);
    }
}
