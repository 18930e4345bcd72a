using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class Body2DTests
{
    [Fact]
    public void A_ball_falls_and_comes_to_rest_on_the_ground()
    {
        using Stage stage = Stage.Open(_ => { });
        Box("ground", 0, -1, 20);
        Rigidbody2D ball = Ball("ball", 0, 3);
        stage.Steps(10);
        Assert.InRange(ball.Velocity.Y, -2, -1.9f);
        stage.Steps(200);
        Assert.Equal(0, ball.Position.Y, 0.03);
        Assert.False(ball.IsAwake);
    }

    [Fact]
    public void Bodies_under_bodies_keep_to_themselves_and_follow_when_a_script_moves_the_parent()
    {
        using Stage stage = Stage.Open(_ => { });
        Physics2D.Gravity = Vector2.Zero;
        Rigidbody2D parent = Ball("parent", 0, 0);
        GameObject inner = Object("inner", 3, 0, parent.GameObject);
        inner.Add<CircleCollider2D>();
        var child = inner.Add(new Rigidbody2D { Drag = 0 });
        parent.Velocity = new(0, 5);
        (parent.AngularVelocity, parent.AngularDrag) = (90, 0);
        child.Velocity = new(1, 0);
        stage.Steps(100);
        Assert.Equal(10, parent.Position.Y, 0.01);
        Assert.Equal(180, MathF.Abs(parent.GameObject.Angle), 0.01);
        Assert.True(Vector3.Distance(new(5, 0, 0), child.Position) < 0.01f, $"{child.Position}");

        parent.Velocity = child.Velocity = Vector2.Zero;
        parent.AngularVelocity = 0;
        parent.Position += new Vector3(-50, 0, 0);
        stage.Steps();
        Assert.True(Vector3.Distance(new(-45, 0, 0), child.Position) < 0.01f, $"{child.Position}");
    }

    [Fact]
    public void What_rests_on_a_thing_that_a_script_takes_away_falls()
    {
        using Stage stage = Stage.Open(_ => { });
        Collider2D shelf = Box("shelf", 0, -1, 4);
        Rigidbody2D cup = Ball("cup", 0, 0);
        stage.Steps(100);
        Assert.False(cup.IsAwake);
        shelf.Position = new(0, -5, 0);
        stage.Steps(200);
        Assert.Equal(-4, cup.Position.Y, 0.03);
        cup.Position = new(0, 3, 0);
        stage.Steps(10);
        Assert.InRange(cup.Position.Y, 2, 2.99);
        stage.Steps(200);
        shelf.Enabled = false;
        stage.Steps(50);
        Assert.True(cup.Position.Y < -6);
    }

    [Theory]
    [InlineData(Freeze2D.X, 0, -4.9f, true)]
    [InlineData(Freeze2D.Y, 3, 0, true)]
    [InlineData(Freeze2D.Position, 0, 0, true)]
    [InlineData(Freeze2D.Rotation, 3, -4.9f, false)]
    [InlineData(Freeze2D.All, 0, 0, false)]
    public void Frozen_directions_hold(Freeze2D freeze, float x, float y, bool turns)
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D body = Ball("body", 0, 0);
        body.Freeze = freeze;
        for (int i = 0; i < 50; i++)
        {
            body.AddForce(new(6, 0));
            body.AddTorque(0.1f);
            stage.Steps();
        }
        Assert.Equal(x, body.Position.X, 0.1);
        Assert.Equal(y, body.Position.Y, 0.15);
        Assert.Equal(turns, body.GameObject.Angle > 5);
    }

    [Fact]
    public void A_lift_takes_its_riders_along()
    {
        using Stage stage = Stage.Open(_ => { });
        var lift = Box("lift", 0, -0.6f, 4, 0.2f).GameObject.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        Rigidbody2D rider = Ball("rider", 0, 0);
        rider.Freeze = Freeze2D.Rotation;
        for (int i = 1; i <= 100; i++)
        {
            lift.MoveTo(new(i * 0.02f, -0.6f));
            stage.Steps();
        }
        Assert.Equal(2, lift.Position.X, 0.001);
        stage.Steps(10);
        Assert.Equal(2, lift.Position.X, 0.001);
        Assert.True(rider.Position.X > 1, $"the rider is at {rider.Position}");
    }

    [Fact]
    public void Fast_things_do_not_pass_walls()
    {
        using Stage stage = Stage.Open(_ => { });
        Physics2D.Gravity = Vector2.Zero;
        Box("wall", 5, 0, 0.1f, 10);
        Rigidbody2D ball = Ball("ball", 0, 0, 0.1f);
        foreach (float speed in new[] { 3f, 8f, 20f, 99f })
        {
            (ball.Position, ball.Velocity) = (Vector3.Zero, new(speed, 0));
            stage.Steps(150);
            Assert.True(ball.Position.X < 5, $"passed at speed {speed}");
        }
    }

    [Fact]
    public void Gravity_scale_mass_and_kind_may_change_at_any_time()
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D body = Ball("body", 0, 0);
        body.GravityScale = 0;
        stage.Steps(60);
        Assert.Equal(0, body.Position.Y);
        body.GravityScale = -0.5f;
        stage.Steps(50);
        Assert.Equal(4.905, body.Velocity.Y, 0.01);
        body.Kind = BodyKind.Kinematic;
        body.Velocity = Vector2.Zero;
        Vector3 place = body.Position;
        stage.Steps(50);
        Assert.Equal(place, body.Position);
        (body.Kind, body.GravityScale, body.Mass) = (BodyKind.Dynamic, 0, 4);
        body.GameObject.Add<BoxCollider2D>();
        body.AddImpulse(new(8, 0));
        Assert.Equal(new Vector2(2, 0), body.Velocity);
        body.IsSimulated = false;
        stage.Steps(50);
        Assert.Equal(place, body.Position);
        Assert.Null(Physics2D.OverlapPoint(new(place.X, place.Y)));
    }

    [Fact]
    public void A_body_torn_apart_is_put_back_and_leaves_the_others_whole()
    {
        using Stage stage = Stage.Open(_ => { });
        Box("ground", 0, -1, 20);
        Rigidbody2D ball = Ball("ball", 0, 0), neighbour = Ball("neighbour", 0.9f, 0);
        ball.GameObject.Add(new SpringJoint2D { ConnectedBody = neighbour });
        stage.Steps(5);
        ball.AddForce(new(float.NaN, 0));
        stage.Steps(100);
        Assert.NotEmpty(stage.TakeErrors());
        Assert.Equal(0, ball.Position.Y, 0.05);
        Assert.InRange(Vector3.Distance(ball.Position, neighbour.Position), 0.5, 2);
    }

    [Fact]
    public void A_picture_on_a_canvas_falls_like_anything_else()
    {
        using Stage stage = Stage.Open(_ => { });
        GameObject canvas = Object("canvas");
        canvas.Add<RectTransform>();
        canvas.LocalScale = new(0.01f);
        var sock = new GameObject("sock", canvas);
        sock.Add<RectTransform>(r => (r.SizeDelta, r.Pivot, r.AnchoredPosition) = (new(200, 100), new(0.5f, 1), new(100, 300)));
        Assert.Equal(new RectF(0, 2, 2, 1), sock.Add<BoxCollider2D>().Bounds);
        sock.Add(new Rigidbody2D { Freeze = Freeze2D.Rotation });
        Box("floor", 0, -1, 20);
        stage.Steps(150);
        Assert.Equal(50, sock.Rect!.AnchoredPosition.Y, 3f);
        Assert.Equal(100, sock.Rect.AnchoredPosition.X, 0.1f);
        sock.Rect.AnchoredPosition = new(100, 300);
        Assert.NotNull(Physics2D.OverlapPoint(new(1, 2.5f)));
    }

    [Fact]
    public void A_smooth_body_moves_evenly_from_frame_to_frame()
    {
        using Stage stage = Stage.Open(_ => { });
        Physics2D.Gravity = Vector2.Zero;
        Rigidbody2D car = Ball("car", 0, 0);
        (car.IsSmooth, car.Velocity, car.AngularVelocity, car.AngularDrag) = (true, new(6, 0), 60, 0);
        stage.Frame(10);
        for (int i = 0; i < 30; i++)
        {
            (float x, float angle) = (car.Position.X, car.GameObject.Angle);
            stage.Frame();
            Assert.Equal(0.1, car.Position.X - x, 0.001);
            Assert.Equal(1, car.GameObject.Angle - angle, 0.01);
        }
        car.Position = new(50, 0, 0);
        stage.Frame(10);
        Assert.Equal(51, car.Position.X, 0.13f);
        car.Velocity = Vector2.Zero;
        stage.Frame(60);
        Assert.Equal(car.CenterOfMass.X, car.Position.X, 0.0001f);
    }

    [Fact]
    public void A_body_finds_what_its_colliders_touch()
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D gear = Ball("gear", 0, 0);
        Object("ring", 0, 0, gear.GameObject).Add(new CircleCollider2D { Radius = 2, IsTrigger = true });
        Collider2D near = Area("near", 1, 0, 0.4f), far = Area("far", 2.2f, 0, 0.4f);
        Area("out", 5, 0);
        List<Collider2D> found = [];
        gear.OverlapAll(found);
        Assert.Equal([near, far], found.OrderBy(c => c.Position.X));
    }
}
