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
        Assert.False(arm.isConnected);
        arm.fruityEnd.Position = new Vector3(2, 2, 0);
        stage.Wait(9);
        Assert.True(arm.isConnected);
        Assert.InRange(Vector3.Distance(home, arm.fruityEnd.Position), 0, 2);
    }

    [Fact]
    public void Two_on_the_mat_take_all_up_to_the_loft_where_a_pedal_frees_the_wagon_and_two_strings_open_the_box()
    {
        using Stage stage = Stage.Open<GooShedScene>();
        stage.Wait(0.5f);
        GoalTransitionScript way = World.Scenes.Find<GoalTransitionScript>()!;
        Lay(GooKind.Sturdy, "exit-2", 0.5f);
        Assert.False(way.nextPart.IsActive);
        Lay(GooKind.Sticky, "exit-2", 6);
        Assert.All(way.goos, goo => Assert.InRange(goo.Position.X, way.doorway.X, way.doorway.X + 10));

        Rigidbody2D wagon = World.Scenes.Find<KinematicToggleScript>()!.target;
        Assert.Equal(BodyKind.Static, wagon.Kind);
        Lay(GooKind.Sturdy, "pedal", 0.5f);
        Assert.Equal(BodyKind.Dynamic, wagon.Kind);

        PlayAnimationOnEnter box = World.Scenes.Find<PlayAnimationOnEnter>()!;
        Lay(GooKind.Sturdy, "string-1", 0.5f);
        Assert.Equal(BodyKind.Static, wagon.Kind);
        Assert.False(box.hasPlayed);
        Lay(GooKind.Gooey, "string-2", 0.5f);
        Assert.True(World.Scenes.Find("jack")!.LocalScale.Y > 0.7f);

        void Lay(string goo, string on, float wait)
        {
            World.Scenes.Find(goo)!.Position = World.Scenes.Find(on)!.Position;
            stage.Wait(wait);
        }
    }
}
