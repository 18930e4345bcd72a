using Pao.Goos;
using Pao.Goos.Meadow;

namespace Pao.Tests;

public class GooShedTests
{
    [Fact]
    public void The_arm_drops_its_apple_at_a_tap_and_fetches_it_from_wherever_it_is()
    {
        using Stage stage = Stage.Open<GooShedScene>();
        stage.Wait(1);
        var arm = World.Scenes.Find<ForestSliderDoorScript>()!;
        Vector3 home = arm.fruityEnd.Position;
        stage.Tap(arm.grabberHeadpiece.Children[0]);
        Assert.False(arm.IsHolding);
        arm.fruityEnd.Position = new Vector3(2, 2, 0);
        stage.Wait(9);
        Assert.True(arm.IsHolding);
        Assert.InRange(Vector3.Distance(home, arm.fruityEnd.Position), 0, 2);
    }
}
