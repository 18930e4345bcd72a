/*
 * Guards two properties of 2D physics with a pile of 200 bodies in a bowl: that a repeated run
 * ends in exactly equal positions, and that stepping a resting pile allocates little.
 */
using static Pao.Tests.Things;

namespace Pao.Tests;

public sealed class PhysicsCostTests
{
    [Fact]
    public void The_same_play_gives_exactly_the_same_result() => Assert.Equal(Play(200), Play(200));

    [Fact]
    public void Bodies_at_rest_leave_no_garbage()
    {
        using Stage stage = Stage.Open(_ => { });
        MakePile();
        // Lets the pile settle, so that the measured steps see bodies at rest.
        stage.Steps(400);
        long garbage = Garbage.Of(() =>
        {
            // Steps the space directly, so the rest of the stage does not count towards the
            // garbage.
            for (int i = 0; i < 100; i++) stage.World.Space2D.Step(Step);
        });
        // The solver itself makes a few small objects in every step.
        Assert.InRange(garbage, 0, 100 * 500);
    }

    static Vector3[] Play(int steps)
    {
        using Stage stage = Stage.Open(_ => { });
        List<Rigidbody2D> pile = MakePile();
        for (int i = 0; i < steps; i++)
        {
            // Pushes every 50th body, 4 a step, so that each gets one push in 50 steps.
            for (int b = i % 50; b < pile.Count; b += 50) pile[b].AddImpulse(new(0, 5));
            stage.Steps();
        }
        return [.. pile.Select(body => body.Position)];
    }

    static List<Rigidbody2D> MakePile()
    {
        Object("bowl").Add(new EdgeCollider2D { Points = [new(-12, 20), new(-10, 0), new(10, 0), new(12, 20)] });
        for (int i = 0; i < 20; i++) Area($"area{i}", i % 10 * 2 - 9, i / 10, 0.4f);
        List<Rigidbody2D> pile = [];
        for (int i = 0; i < 200; i++)
        {
            (float x, float y) = (i % 20 - 9.6f, i / 20 * 1.1f + 1);
            pile.Add(i % 2 == 0 ? Ball($"ball{i}", x, y, 0.3f) : Box($"box{i}", x, y, 0.5f, 0.5f).GameObject.Add<Rigidbody2D>());
        }
        return pile;
    }
}
