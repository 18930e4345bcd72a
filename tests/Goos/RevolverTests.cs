using Pao.Goos;

namespace Pao.Tests;

public class RevolverTests
{
    /// <summary>Each letter is a command: to the right or to the left.</summary>
    [Theory]
    [InlineData(true, "R", 270), InlineData(true, "RR", 270), InlineData(true, "RL", 0), InlineData(true, "L", 0)]
    [InlineData(false, "RR", 180), InlineData(false, "RRRR", 0), InlineData(false, "LLL", 270)]
    public void It_turns_by_quarters_and_as_a_pendulum_only_forth_and_back(bool isPendulum, string commands, float angle)
    {
        using var stage = new Stage();
        GameObject wall = new("wall");
        wall.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        var revolver = wall.Add(new RevolverScript { isPendulum = isPendulum, turnSpeed = 300 });
        foreach (char command in commands)
        {
            if (command == 'R') revolver.TurnCW();
            else revolver.TurnCCW();
            stage.Wait(0.5f);
        }
        Assert.Equal(0, MathF.IEEERemainder(wall.LocalAngle - angle, 360), 0.1f);
    }

    [Fact]
    public void Who_was_swept_into_a_doorway_that_leads_nowhere_is_let_out_by_the_next_turn()
    {
        using Stage stage = LevelStage.Open("coastcastle_14");
        RevolverScript ring = World.Scenes.Find("middle")!.Need<RevolverScript>();
        float radius = World.Scenes.Find<LevelPlay>()!.plan.Reach("middle");
        GameObject goo = World.Scenes.Find(GooKind.Bouncy)!;
        goo.Position = ring.Position + new Vector3(0, radius, 0);
        stage.Wait(0.2f);
        ring.TurnCW();
        stage.Wait(2.5f);
        Assert.Equal(270, ring.targetAngle);
        Assert.True(goo.Position.X > ring.Position.X + radius / 2);

        goo.Position = ring.Position + new Vector3(radius, 0, 0); // here others would be squeezed
        stage.Wait(0.2f);
        ring.TurnCW();
        Assert.Equal(270, ring.targetAngle);
    }

    /// <summary>Shut and empty, it would shut out all others for good.</summary>
    [Fact]
    public void The_revolving_door_never_turns_without_the_one_who_stepped_in()
    {
        using Stage stage = LevelStage.Open("coastcastle_02");
        RevolvingDoorScript door = World.Scenes.Find<RevolvingDoorScript>()!;
        GameObject goo = World.Scenes.Find(GooKind.Gooey)!;
        Vector3 start = goo.Position;
        goo.Position = door.Position;
        stage.Wait(0.1f);
        Assert.Equal(90, door.curr);
        goo.Position = start;
        stage.Wait(1);
        Assert.InRange(Vector3.Distance(goo.Position, door.Position), 0, 1);
    }

    /// <summary>Also when one waits at each side.</summary>
    [Theory]
    [InlineData(0, 5.5f, false), InlineData(0, -5.5f, true), InlineData(2, 5.15f, true), InlineData(2, -5.15f, false)]
    public void The_revolving_door_opens_to_whoever_was_left_behind(float x, float y, bool both)
    {
        using Stage stage = LevelStage.Open("coastcastle_02");
        RevolvingDoorScript door = World.Scenes.Find<RevolvingDoorScript>()!;
        GoalScript goal = World.Scenes.Find<GoalScript>()!;
        World.Scenes.Find(GooKind.Gooey)!.Position = both ? door.Position + new Vector3(x, -y, 0) : goal.Position;
        World.Scenes.Find(GooKind.Sticky)!.Position = door.Position + new Vector3(x, y, 0);
        stage.Wait(0.5f);
        Assert.Equal(90, door.curr);
        var child = new PlayingChild(() => stage.Frame(), 1);
        for (int i = 0; i < 60 && !goal.levelFinished; i++) child.Play(1);
        Assert.True(goal.levelFinished);
    }

    [Fact]
    public void The_revolving_door_does_not_sweep_back_who_is_slow_to_leave_it_while_another_waits()
    {
        using Stage stage = LevelStage.Open("coastcastle_02");
        RevolvingDoorScript door = World.Scenes.Find<RevolvingDoorScript>()!;
        GoalScript goal = World.Scenes.Find<GoalScript>()!;
        GameObject slow = World.Scenes.Find(GooKind.Sticky)!;
        slow.Position = door.Position + new Vector3(3.8f, -0.8f, 0);
        World.Scenes.Find(GooKind.Gooey)!.Position = door.Position + new Vector3(0.5f, 5.5f, 0);
        stage.Wait(1);
        Assert.True(slow.Position.X > door.Position.X + 3);
        var child = new PlayingChild(() => stage.Frame(), 1);
        for (int i = 0; i < 60 && !goal.levelFinished; i++) child.Play(1);
        Assert.True(goal.levelFinished);
    }

    /// <summary>It would be swept to another side, where the door shuts it out.</summary>
    [Fact]
    public void The_revolving_door_waits_while_somebody_else_stands_in_a_doorway()
    {
        using Stage stage = LevelStage.Open("coastcastle_02");
        RevolvingDoorScript door = World.Scenes.Find<RevolvingDoorScript>()!;
        World.Scenes.Find(GooKind.Sticky)!.Position = door.Position + new Vector3(3.2f, 0, 0);
        stage.Wait(0.1f);
        World.Scenes.Find(GooKind.Gooey)!.Position = door.Position;
        stage.Wait(0.1f);
        Assert.Equal(0, door.curr);
    }

    [Fact]
    public void Corridors_let_goos_out_when_nobody_is_left_outside_to_press()
    {
        using Stage stage = LevelStage.Open("coastcastle_14");
        LevelPlay play = World.Scenes.Find<LevelPlay>()!;
        Vector2 middle = play.plan.Spot("outer");
        float between = (play.plan.Reach("outer") + play.plan.Reach("middle")) / 2;
        foreach ((int i, GameObject goo) in play.goos.Index())
            goo.Position = new Vector3(middle + new Vector2(i < 2 ? between : -between, i % 2 * 2.5f), 0);
        stage.Wait(1);
        Assert.Null(play.NextMove);
        stage.Wait(6);
        Assert.NotNull(play.NextMove);
    }

    [Fact]
    public void A_wheels_face_stays_upright()
    {
        using Stage stage = LevelStage.Open("autumn_09");
        GameObject mill = World.Scenes.Find("mill")!, face = World.Scenes.Find("mill-face")!;
        mill.Get<RevolverScript>()!.TurnCCW();
        stage.Wait(2);
        Assert.Equal(90, MathF.Abs(mill.LocalAngle), 1f);
        Assert.InRange(MathF.Abs(face.Rotation.Z), 0, 0.01f);
    }
}
