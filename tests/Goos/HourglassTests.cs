using Pao.Goos;

namespace Pao.Tests;

public class HourglassTests
{
    [Fact]
    public void The_slit_is_open_while_the_sand_runs_and_a_second_step_does_not_prolong_it()
    {
        using var stage = new Stage();
        World.Scenes.Load(new LevelScene("temple_11"));
        stage.Frame();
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
}
