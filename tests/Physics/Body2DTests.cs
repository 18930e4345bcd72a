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
        var child = inner.Add<Rigidbody2D>(b => b.Drag = 0);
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
}
