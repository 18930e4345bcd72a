using Pao.Goos;

namespace Pao.Tests;

public class HourglassTests
{
    [Fact]
    public void The_slit_is_open_while_the_sand_runs_and_a_second_step_does_not_prolong_it()
    {
        using Stage stage = LevelStage.Open("temple_11");
        HourglassScript hourglass = World.Scenes.Find<HourglassScript>()!;
        Collider2D slit = World.Scenes.Find("slit")!.Need<BoxCollider2D>();
        hourglass.Activate();
        stage.Wait(hourglass.sandTime / 2);
        hourglass.Activate();
        Assert.True(slit.IsTrigger);
        stage.Wait(hourglass.sandTime / 2 + 0.5f);
        Assert.False(slit.IsTrigger);
        Assert.False(hourglass.IsRunning);
        hourglass.Activate();
        stage.Wait(0.5f);
        Assert.True(slit.IsTrigger);
    }

    [Fact]
    public void Whoever_lies_on_the_plate_must_step_off_before_the_glass_turns_again()
    {
        using Stage stage = LevelStage.Open("temple_11");
        Riddle riddle = World.Scenes.Find<LevelPlay>()!.riddle;
        int bouncy = GooKind.IndexOf(GooKind.Bouncy), gooey = GooKind.IndexOf(GooKind.Gooey);
        Situation sandIsOut = riddle.Start.Move(gooey, "plate");
        Assert.DoesNotContain(LevelBuilder.Bath, riddle.WaysFor(riddle.Go(sandIsOut, bouncy, "plate"), bouncy));
        Situation isFree = riddle.Go(sandIsOut, gooey, "beside plate");
        Assert.Contains(LevelBuilder.Bath, riddle.WaysFor(riddle.Go(isFree, bouncy, "plate"), bouncy));
    }
}
