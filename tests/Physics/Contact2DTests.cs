/*
 * Steps small 2D scenes and checks what contacts do to bodies and what they report. Each test
 * opens its own Stage, places things with the shared helpers, steps, and then reads positions,
 * speeds or the log that ContactProbe keeps. That log is static and emptied by Take, so each check
 * sees only what came since the last one.
 */
using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class Contact2DTests
{
    [Fact]
    public void A_hit_tells_both_sides_how_it_came()
    {
        using Stage stage = Stage.Open(_ => { });
        Physics2D.Gravity = Vector2.Zero;
        ContactProbe wall = Box("wall", 5, 0, 1, 10).GameObject.Add<ContactProbe>();
        // Two colliders under the body make one hit each; the body's object hears both.
        Rigidbody2D cart = Object("cart").Add(new Rigidbody2D { Mass = 2 });
        var rider = cart.GameObject.Add<ContactProbe>();
        // Only the bumper reaches the wall: the tail sits 3 units further back, and the cart is
        // stopped before it can arrive.
        Object("bumper", 0, 2, cart.GameObject).Add<BoxCollider2D>();
        Object("tail", -3, 0, cart.GameObject).Add<BoxCollider2D>();
        cart.Velocity = new(10, 0);
        cart.Freeze = Freeze2D.Rotation;

        stage.Steps(30);
        Assert.Equal("wall hits bumper, cart hits wall", ContactProbe.Take());
        Assert.Equal(1, rider.LastHit!.Normal.X * -1, 0.001);
        Assert.Equal(-10, rider.LastHit.RelativeVelocity.X, 0.01);
        Assert.Equal(10, wall.LastHit!.RelativeVelocity.X, 0.01);
        // The mass of 2 loses its whole speed of 10, which makes 20. The touching point below is
        // on the wall's left face, 5 - 1 / 2 = 4.5.
        Assert.Equal(20, wall.LastHit.Impulse, 0.5);
        Assert.Equal(4.5, wall.LastHit.Points[0].X, 0.1);
        Assert.Null(rider.LastHit.OtherBody);
        Assert.Equal(cart, wall.LastHit.OtherBody);

        cart.Velocity = new(-5, 0);
        stage.Steps(5);
        Assert.Equal("wall leaves bumper, cart leaves wall", ContactProbe.Take());
    }

    [Fact]
    public void Layers_and_pairs_can_pass_through_each_other()
    {
        using Stage stage = Stage.Open(_ => { });
        Collider2D floor = Box("floor", 0, -1, 20);
        floor.GameObject.Layer = 31;
        Rigidbody2D ball = Ball("ball", 0, 0.1f);
        ball.GameObject.Layer = 8;
        stage.Steps(100);
        Assert.False(ball.IsAwake);

        Physics2D.Layers.Set(8, 31, false);
        // The ball was asleep, so it falls only if the change of layers also wakes it.
        stage.Steps(50);
        Assert.True(ball.Position.Y < -3, "still on the floor");

        Physics2D.Layers[8] = uint.MaxValue;
        ball.Position = new(0, 0.1f, 0);
        ball.Velocity = Vector2.Zero;
        stage.Steps(50);
        Assert.Equal(0, ball.Position.Y, 0.03);
        ball.Need<CircleCollider2D>().Ignore(floor);
        stage.Steps(50);
        Assert.True(ball.Position.Y < -3, "still on the floor");
    }

    [Fact]
    public void A_one_way_platform_lets_through_from_below_and_holds_from_above()
    {
        using Stage stage = Stage.Open(_ => { });
        Box("floor", 0, -1, 20);
        Box("platform", 0, 2, 4, 0.5f).IsOneWay = true;
        Rigidbody2D jumper = Ball("jumper", 0, 0, 0.4f);
        jumper.Velocity = new(0, 6);
        stage.Steps(100);
        // Resting heights are the top of the box plus the radius: -0.5 + 0.4 here, and 2.25 + 0.4
        // = 2.65 on the platform.
        Assert.Equal(-0.1, jumper.Position.Y, 0.03);
        jumper.Velocity = new(0, 10);
        stage.Steps(150);
        Assert.Equal(2.65, jumper.Position.Y, 0.03);
    }

    [Fact]
    public void A_belt_carries_what_lies_on_it_to_the_right()
    {
        using Stage stage = Stage.Open(_ => { });
        Box("belt", 0, -1, 40).SurfaceSpeed = 2;
        var crate = Box("crate", 0, 0).GameObject.Add<Rigidbody2D>();
        stage.Steps(150);
        Assert.Equal(2, crate.Velocity.X, 0.05);
    }
}
