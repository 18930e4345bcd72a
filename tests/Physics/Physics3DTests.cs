/*
 * Checks 3D bodies, triggers, smoothing and queries, each in a Stage of its own. Probe3D keeps its
 * notes per instance, so a test reads just what one object heard. The tests of motion run the
 * stage and then compare events or positions; the query test steps nothing and expects answers for
 * the colliders as they stand at that moment.
 */
using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class Physics3DTests
{
    sealed class Probe3D : Component
    {
        public readonly List<string> notes = [];

        public Collision3D? Hit { get; private set; }

        protected override void OnTriggerEnter3D(Collider3D other) => notes.Add("+" + other.GameObject.Name);

        protected override void OnTriggerExit3D(Collider3D other) => notes.Add("-" + other.GameObject.Name);

        protected override void OnCollisionEnter3D(Collision3D collision)
        {
            // The ball can land on the board more than once, so those hits are kept out of Hit,
            // which holds the last other one.
            if (collision.Other.GameObject.Name != "board") Hit = collision;
            notes.Add("hits " + collision.Other.GameObject.Name);
        }

        protected override void OnCollisionExit3D(Collision3D collision) => notes.Add("leaves " + collision.Other.GameObject.Name);
    }

    [Fact]
    public void A_ball_rolls_over_a_board_hits_a_bush_and_falls_into_a_hole_only_when_slow()
    {
        using Stage stage = Stage.Open(_ => { });
        Object("board").Add(new BoxCollider3D { Size = new(40, 1, 20), Center = new(0, -0.5f, 0) });
        Object("hole", 5).Add(new Hole3D { Radius = 0.6f });
        GameObject bush = Object("bush", 15, 0.5f);
        bush.Add<SphereCollider3D>();
        Rigidbody3D ball = Ball3D("ball", 0, 0.5f);
        var probe = ball.GameObject.Add<Probe3D>();
        stage.Steps(5);
        // At 14 the ball flies over the hole, 1.2 wide, and comes down on the board behind it;
        // this makes the second board hit.
        ball.Velocity = new(14, 0, 0);
        stage.Steps(80);
        // Over the hole it is in the air.
        Assert.Equal(["hits board", "leaves board", "hits board", "hits bush"], probe.notes.Take(4));
        Assert.InRange(probe.Hit!.RelativeVelocity.X, -14, -8);
        Assert.True(probe.Hit.Normal.X < -0.9f, $"{probe.Hit.Normal}");
        // The surfaces meet at the bush's centre less its radius, 15 - 0.5.
        Assert.Equal(14.5, probe.Hit.Point.X, 0.1);

        (ball.Position, ball.Velocity, ball.AngularVelocity) = (new(3, 0.5f, 0.1f), new(2, 0, 0), Vector3.Zero);
        // At speed 2 it must drop in, even 0.1 off the middle line.
        stage.Steps(150);
        Assert.True(ball.Position.Y < -2, $"{ball.Position}");
    }

    [Fact]
    public void Triggers_report_in_space_whatever_the_bodies()
    {
        using Stage stage = Stage.Open(_ => { });
        var car = Object("car").Add(new Rigidbody3D { IsKinematic = true });
        car.GameObject.Add(new BoxCollider3D { IsTrigger = true });
        var probe = car.GameObject.Add<Probe3D>();
        GameObject gift = Object("gift");
        gift.Position = new(0, 0, 10);
        gift.Add(new SphereCollider3D { IsTrigger = true, Center = new(0, 1, 0), Radius = 1 });
        // The gift goes from z = 10 to -15, right through the car, in steps of 0.5; staying inside
        // must add no note.
        for (int i = 0; i < 50; i++)
        {
            gift.Position -= new Vector3(0, 0, 0.5f);
            stage.Steps();
        }
        Assert.Equal(["+gift", "-gift"], probe.notes);
        gift.Position = Vector3.Zero;
        stage.Steps();
        // Destroying a collider that is inside a trigger must still report that it left.
        gift.Destroy();
        stage.Steps(3);
        Assert.Equal(["+gift", "-gift", "+gift", "-gift"], probe.notes);
    }

    [Fact]
    public void A_smooth_body_moves_evenly_however_long_the_steps()
    {
        using Stage stage = Stage.Open(_ => { });
        Time.FixedStep = 1 / 25f;
        Rigidbody3D sledge = Ball3D("sledge", 0, 0);
        (sledge.IsSmooth, sledge.UsesGravity, sledge.Velocity) = (true, false, new(6, 0, 3));
        stage.Frame(10);
        for (int i = 0; i < 30; i++)
        {
            Vector3 before = sledge.Position;
            stage.Frame();
            // A frame is 1/60 second here, so speed 6 gives 0.1 a frame, although physics moves
            // only every 1/25 second.
            Assert.Equal(0, Vector3.Distance(before + new Vector3(0.1f, 0, 0.05f), sledge.Position), 0.001);
        }
        sledge.Position = new(50, 0, 0);
        stage.Frame(10);
        // Ten frames add 1. The tolerance just covers one physics step of travel, 6 / 25 = 0.24.
        Assert.Equal(51, sledge.Position.X, 0.25f);
    }

    [Fact]
    public void Rays_spheres_and_fingers_find_colliders()
    {
        using Stage stage = Stage.Open(scene => scene.Add<Camera>(c => c.GameObject.Position = new(0, 0, -10)));
        var crate = Object("crate", 3, 0).Add(new BoxCollider3D { Size = new(2, 2, 2) });
        crate.GameObject.LocalAngle = 45;
        // Turned by 45 degrees, the crate points a corner at the ray, half a diagonal, the root of
        // 2, from its centre.
        Assert.Equal(3 - MathF.Sqrt(2), Physics3D.Raycast(Vector3.Zero, Vector3.UnitX)!.Value.Distance, 0.01f);
        Assert.Equal([crate], Physics3D.OverlapSphere(new(3, 2, 0), 0.7f));
        // The point lies within the crate's upright bounds but 1.7 - 1 = 0.7 from its slanted
        // face, so only a test of the true shape finds nothing.
        Assert.Empty(Physics3D.OverlapSphere(new(4.2f, 1.2f, 0), 0.6f));
        Vector3 onScreen = Camera.Main!.WorldToScreen(new(3, 1.2f, 0));
        Assert.Equal(crate.GameObject, Picking.At(new(onScreen.X, onScreen.Y)));
        crate.GameObject.Layer = 5;
        Assert.Null(Physics3D.Raycast(Vector3.Zero, Vector3.UnitX, layers: ~(1u << 5)));
        crate.Enabled = false;
        Assert.Null(Physics3D.Raycast(Vector3.Zero, Vector3.UnitX));
    }

    [Fact]
    public void The_same_tilting_gives_exactly_the_same_way()
    {
        Assert.Equal(Roll(), Roll());

        static Vector3 Roll()
        {
            using Stage stage = Stage.Open(_ => { });
            Object("board").Add(new BoxCollider3D { Size = new(20, 1, 20), Center = new(0, -0.5f, 0) });
            for (int i = 0; i < 10; i++) Object($"post{i}", i - 5).Add(new BoxCollider3D { Center = new(0, 0.5f, i % 3 - 1) });
            Rigidbody3D ball = Ball3D("ball", 0, 2, 0.3f);
            for (int i = 0; i < 300; i++)
            {
                ball.AddAcceleration(new(MathF.Sin(i * 0.05f) * 6, 0, MathF.Cos(i * 0.03f) * 6));
                stage.Steps();
            }
            // Two balls that came to rest could agree too easily, so the ball must still be
            // moving.
            Assert.NotEqual(Vector3.Zero, ball.Velocity);
            return ball.Position;
        }
    }

    static Rigidbody3D Ball3D(string name, float x, float y, float radius = 0.5f)
    {
        GameObject o = Object(name, x, y);
        o.Add(new SphereCollider3D { Radius = radius });
        return o.Add<Rigidbody3D>();
    }
}
