/*
 * Checks 2D joints by letting a scene run for some steps and comparing where the joined bodies end
 * up. The cases cover joints that lose a body, wait for one, run against limits, break under load,
 * are copied along with a vehicle, or are switched off and on. BreakProbe gathers break events on
 * the object that owns the joint. A joint that names no connected body holds its own body to a
 * place in the world, and several tests rely on that.
 */
using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class Joint2DTests
{
    sealed class BreakProbe : Component
    {
        public string broken = "";

        /// <summary>
        /// Entries are appended, so a joint that reported its break twice would fail the exact
        /// comparison.
        /// </summary>
        protected override void OnJointBreak2D(Joint2D joint) => broken += $"{joint.GetType().Name} {joint.BreakForce};";
    }

    [Fact]
    public void A_joint_whose_body_is_gone_holds_nothing()
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D sock = Ball("sock", 3, 4);
        var pull = sock.GameObject.Add<TargetJoint2D>();
        stage.Steps(2);
        // Only the body goes; the object and its joint live on, so the new target must leave the
        // object at x = 3.
        sock.DestroyNow();
        pull.Target = new(1, 1);
        stage.Steps(2);
        Assert.Equal(3, pull.Position.X, 0.01);
    }

    [Fact]
    public void A_finger_pulls_a_body_and_lets_it_hang_where_it_was_first()
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D sock = Ball("sock", 3, 4);
        var pull = sock.GameObject.Add<TargetJoint2D>();
        // No target was set, so the joint holds the body where it is; gravity may pull it down by
        // at most 0.1.
        stage.Steps(50);
        Assert.Equal(3, sock.Position.X, 0.01);
        Assert.InRange(sock.Position.Y, 3.9, 4);
        pull.Target = new(-2, 5);
        stage.Steps(100);
        Assert.Equal(-2, sock.Position.X, 0.05);
        pull.Enabled = false;
        stage.Steps(50);
        Assert.True(sock.Position.Y < 1);
        pull.Enabled = true;
        stage.Steps(50);
        Assert.Equal(-2, sock.Position.X, 0.05);
    }

    [Fact]
    public void A_joint_waits_while_one_of_its_bodies_is_off()
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D hook = Ball("hook", 0, 5), lamp = Ball("lamp", 0, 3);
        hook.Kind = BodyKind.Static;
        hook.GameObject.IsActive = false;
        // A kinematic lamp does not fall while the joint waits for its hook, so the distance is
        // still 5 - 3 = 2 once both can take part.
        lamp.Kind = BodyKind.Kinematic;
        lamp.GameObject.Add(new DistanceJoint2D { ConnectedBody = hook });
        stage.Steps(5);
        hook.GameObject.IsActive = true;
        lamp.Kind = BodyKind.Dynamic;
        stage.Steps(50);
        Assert.Equal(3, lamp.Position.Y, 0.02f);
        lamp.GameObject.IsActive = false;
        stage.Steps();
        lamp.GameObject.IsActive = true;
        stage.Steps(50);
        Assert.Equal(3, lamp.Position.Y, 0.02f);
        hook.GameObject.Destroy();
        stage.Steps(50);
        Assert.True(lamp.Position.Y < 0);
    }

    /// <summary>Its rail turns with its object.</summary>
    [Theory]
    [InlineData(0, 0, 1, 3, 1)]
    [InlineData(90, 1, 0, 1, 3)]
    [InlineData(180, 2, 1, -1, 1)]
    public void A_slider_runs_between_its_limits_and_knows_when_it_is_there(
        float angle, float upperX, float upperY, float lowerX, float lowerY)
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D handle = Ball("handle", 1, 1);
        handle.GameObject.Angle = angle;
        // The rail counts against the object's own x axis. From (1, 1) at angle 0 the upper limit
        // 1 lies at (0, 1) and the lower limit -2 at (3, 1); at 90 degrees the same limits give
        // (1, 0) and (1, 3).
        var rail = handle.GameObject.Add(new SliderJoint2D { Limits = (-2, 1), UsesMotor = true, Motor = new(3) });
        stage.Steps(60);
        Assert.True(rail.IsAtUpperLimit);
        AssertIsAt(upperX, upperY);
        rail.Motor = new(-3);
        stage.Steps(100);
        Assert.True(rail.IsAtLowerLimit);
        Assert.False(rail.IsAtUpperLimit);
        AssertIsAt(lowerX, lowerY);

        void AssertIsAt(float x, float y) => Assert.InRange(Vector3.Distance(new Vector3(x, y, 0), handle.Position), 0, 0.02f);
    }

    [Fact]
    public void A_hinge_turns_by_its_motor_up_to_its_limit()
    {
        using Stage stage = Stage.Open(_ => { });
        var arm = Box("arm", 0, 0, 2, 0.2f).GameObject.Add<Rigidbody2D>();
        // The anchor is the left end of the arm. The hinge's angle and the object's have opposite
        // signs, so a motor of 90 brings the object to -90.
        var hinge = arm.GameObject.Add(new HingeJoint2D { Anchor = new(-1, 0), UsesMotor = true, Motor = new(90) });
        stage.Steps(50);
        Assert.Equal(-90, arm.GameObject.Angle, 3f);
        Assert.Equal(90, hinge.Angle, 3f);
        // Another 50 steps would bring the hinge to 180, so it is the limit of 120 that stops it.
        hinge.Limits = (-45, 120);
        stage.Steps(50);
        Assert.Equal(-120, arm.GameObject.Angle, 3f);
        Vector3 axle = arm.GameObject.ToWorld(new(-1, 0, 0));
        Assert.True(Vector3.Distance(axle, new(-1, 0, 0)) < 0.02f, $"{axle}");
    }

    [Fact]
    public void A_joint_breaks_under_its_load_tells_its_object_and_is_gone()
    {
        using Stage stage = Stage.Open(_ => { });
        Rigidbody2D weak = Ball("weak", 0, 0), strong = Ball("strong", 5, 0), cut = Ball("cut", 10, 0);
        foreach (Rigidbody2D body in new[] { weak, strong, cut }) body.GameObject.Add<BreakProbe>();
        // The weight of a ball lies between 9 and 10.5, so hanging still is enough to break the
        // thread but not the rope.
        var thread = weak.GameObject.Add(new FixedJoint2D { BreakForce = 9 });
        var rope = strong.GameObject.Add(new FixedJoint2D { BreakForce = 10.5f });
        var wire = cut.GameObject.Add(new DistanceJoint2D { ConnectedAnchor = new(10, 2) });
        stage.Steps(10);
        Assert.Equal("FixedJoint2D 9;", weak.Need<BreakProbe>().broken);
        Assert.True(thread == null);
        Assert.False(rope == null);
        Assert.Equal(0, strong.Position.Y, 0.01);
        Assert.Equal(0, cut.Position.Y, 0.01);
        // With 0 any load breaks the joint, and the wire carries the ball's weight.
        wire.BreakForce = 0;
        stage.Steps(30);
        Assert.Equal("DistanceJoint2D 0;", cut.Need<BreakProbe>().broken);
        Assert.True(cut.Position.Y < -1);
    }

    [Fact]
    public void A_copied_vehicle_drives_on_its_own_wheels_and_can_get_a_lost_one_back()
    {
        using Stage stage = Stage.Open(_ => { });
        Object("road").Add(new EdgeCollider2D { Points = [new(-20, 0), new(200, 0)] });
        GameObject template = Object("car", 0, 1);
        template.IsActive = false;
        Object("hull", 0, 0.5f, template).Add(new BoxCollider2D { Size = new(3, 0.6f) });
        template.Add(new Rigidbody2D { Mass = 5 });
        foreach (float x in new[] { -1f, 1f })
        {
            GameObject wheel = Object("wheel", x, 0.5f, template);
            wheel.Add(new CircleCollider2D { Radius = 0.5f });
            wheel.Add<Rigidbody2D>();
            template.Add(new WheelJoint2D
            {
                ConnectedBody = wheel.Get<Rigidbody2D>(),
                Anchor = new(x, -0.5f),
                Frequency = 4,
                UsesMotor = true,
                Motor = new(-1000, 20),
            });
        }
        // The copied joints must point to the copied wheels. If they still held the template's,
        // the car could not drive off while the template stays at 0.
        GameObject car = template.Copy();
        car.IsActive = true;
        stage.Steps(150);
        Assert.InRange(car.Position.X, 10, 30);
        Assert.Equal(0, car.Angle, 5f);
        Assert.Equal(0, template.Position.X);

        WheelJoint2D front = car.GetAll<WheelJoint2D>()[1];
        Rigidbody2D lost = front.ConnectedBody!;
        var spare = lost.GameObject.Add(new WheelJoint2D { Enabled = false });
        // The break destroys the front joint, so its settings are kept on the wheel. They are
        // copied before BreakForce becomes 0, or the new joint would break too.
        spare.CopyFrom(front);
        front.BreakForce = 0;
        stage.Steps();
        Assert.True(front == null);
        lost.Position += new Vector3(-10, 0, 0);
        stage.Steps(50);
        Assert.True(Vector3.Distance(car.Position, lost.Position) > 3, "the wheel is still there");
        (car.Position, car.Angle) = (car.Position + new Vector3(0, 2, 0), 0);
        lost.GameObject.LocalPosition = new(1, -0.5f, 0);
        car.Add<WheelJoint2D>(j => j.CopyFrom(spare));
        stage.Steps(100);
        Assert.Equal(0, car.Angle, 5f);
        Assert.Equal(1, lost.GameObject.LocalPosition.X, 0.1f);
    }

    [Fact]
    public void A_wheel_that_is_held_anew_while_its_spring_is_pressed_stays_in_its_place()
    {
        using Stage stage = Stage.Open(_ => { });
        Object("road").Add(new EdgeCollider2D { Points = [new(-20, 0), new(20, 0)] });
        GameObject car = Object("car", 0, 1.5f);
        car.Add(new Rigidbody2D { Mass = 5, Freeze = Freeze2D.Rotation });
        Rigidbody2D wheel = Ball("wheel", 0, 0.5f);
        var axle = car.Add(new WheelJoint2D { ConnectedBody = wheel, Anchor = new(0, -1), Frequency = 3 });
        stage.Steps(200);
        float height = car.Position.Y;
        Assert.InRange(height, 1, 1.45f);
        // If each new hold took the pressed spring as its rest length, the car would sink a little
        // more every round; five rounds make that add up.
        for (int i = 0; i < 5; i++)
        {
            axle.Enabled = false;
            axle.Enabled = true;
            stage.Steps(100);
        }
        Assert.Equal(height, car.Position.Y, 0.02f);
    }
}
