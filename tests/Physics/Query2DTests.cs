/*
 * Checks 2D queries without a single physics step: the tests build colliders, change them and ask
 * at once, so queries must take up pending changes by themselves. Expected values follow from the
 * edges of the shapes, with boxes one unit wide unless scaled.
 */
using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class Query2DTests
{
    [Fact]
    public void Queries_see_what_changed_just_before()
    {
        using Stage stage = Stage.Open(_ => { });
        Collider2D box = Box("box", 5, 0), area = Area("area", 8, 0);
        Assert.Equal(box, Physics2D.Raycast(Vector2.Zero, Vector2.UnitX)?.Collider);
        Assert.Equal(4.5, Physics2D.Raycast(Vector2.Zero, Vector2.UnitX)!.Value.Distance, 0.02);
        box.Position = new(5, 3, 0);
        Assert.Equal(area, Physics2D.Raycast(Vector2.Zero, Vector2.UnitX)?.Collider);
        Assert.Null(Physics2D.Raycast(Vector2.Zero, Vector2.UnitX, triggers: false));
        // The reach ends just before the area begins.
        Assert.Null(Physics2D.Raycast(Vector2.Zero, Vector2.UnitX, 6.9f));
        area.GameObject.Layer = 4;
        Assert.Null(Physics2D.OverlapPoint(new(8, 0), ~(1u << 4)));
        Assert.Equal(area, Physics2D.OverlapPoint(new(8, 0), 1u << 4));
        area.Enabled = false;
        Assert.Null(Physics2D.OverlapPoint(new(8, 0)));
        box.GameObject.LocalScale = new(4, 1, 1);
        // Four times as wide, the box spans x from 3 to 7.
        Assert.Equal(box, Physics2D.OverlapPoint(new(6.9f, 3)));
        Assert.Equal(new RectF(3, 2.5f, 4, 1), box.Bounds);
    }

    [Fact]
    public void A_ray_meets_what_it_starts_in_unless_told_otherwise()
    {
        using Stage stage = Stage.Open(_ => { });
        Collider2D own = Box("own", 0, 0), next = Box("next", 3, 0), last = Box("last", 6, 0);
        Assert.Equal([own, next, last], Physics2D.RaycastAll(Vector2.Zero, Vector2.UnitX).Select(hit => hit.Collider));
        Assert.Equal(next, Physics2D.Raycast(Vector2.Zero, Vector2.UnitX, startInside: false)?.Collider);
        // A ray without direction works as a test of its starting point.
        Assert.Equal(own, Physics2D.Raycast(new(0.4f, 0.4f), Vector2.Zero)?.Collider);
        Assert.Equal([next, own], Physics2D.OverlapBoxAll(new(1.5f, 0), new(2.2f, 0.1f)).OrderByDescending(c => c.Position.X));
        // The nearest corners, (0.5, 0.5) and (2.5, 0.5), are 1.41 away: a radius of 1.3 misses
        // both and 1.5 meets both.
        Assert.Empty(Physics2D.OverlapCircleAll(new(1.5f, 1.5f), 1.3f));
        Assert.Equal(2, Physics2D.OverlapCircleAll(new(1.5f, 1.5f), 1.5f).Length);
    }

    [Fact]
    public void Of_several_colliders_at_a_point_the_one_in_front_is_found()
    {
        using Stage stage = Stage.Open(_ => { });
        Collider2D behind = Box("behind", 0, 0), front = Box("front", 0, 0), later = Box("later", 0, 0);
        // At equal depth the collider made last wins; a smaller z then beats that order.
        Assert.Equal(later, Physics2D.OverlapPoint(Vector2.Zero));
        front.Position = new(0, 0, -1);
        Assert.Equal([front, later, behind], Physics2D.OverlapPointAll(Vector2.Zero));
    }

    [Fact]
    public void A_polygon_may_have_dents_and_an_edge_is_only_a_line()
    {
        using Stage stage = Stage.Open(_ => { });
        var horseshoe = Object("horseshoe").Add(new PolygonCollider2D
        {
            Points = [new(-2, -2), new(2, -2), new(2, 2), new(1, 2), new(1, -1), new(-1, -1), new(-1, 2), new(-2, 2)],
        });
        Assert.True(horseshoe.Contains(new(1.5f, 1)));
        Assert.False(horseshoe.Contains(new(0, 0)));
        horseshoe.GameObject.LocalScale = new(-1, 1, 1);
        horseshoe.GameObject.LocalAngle = 90;
        // Mirrored and then turned, local (x, y) lands at (-y, -x). So this point is local (-1.5,
        // 0) in the left arm, and the next one is (0, 1.5) in the gap.
        Assert.True(horseshoe.Contains(new(0, 1.5f)));
        Assert.False(horseshoe.Contains(new(-1.5f, 0)));

        var ground = Object("ground", 0, 10).Add(new EdgeCollider2D { Points = [new(-5, 0), new(0, 1), new(5, 0)] });
        Assert.False(ground.Contains(new(0, 10.5f)));
        // The line falls from (0, 11) to (5, 10), so at x = 1 it is at 10.8.
        Assert.Equal(10.8, Physics2D.Raycast(new(1, 20), -Vector2.UnitY)!.Value.Point.Y, 0.01);
        Assert.True(ground.IsTouching(Area("area", 4, 10, 0.5f)));
    }
}
