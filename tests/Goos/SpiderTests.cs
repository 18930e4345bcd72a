using Pao.Goos;

namespace Pao.Tests;

public class SpiderTests
{
    [Fact]
    public void She_mends_her_net_until_a_stone_lies_on_her_hole()
    {
        using var stage = new Stage();
        World.Scenes.Load(new LevelScene("beach_07"));
        stage.Frame();
        WebScript net = World.Scenes.Find<WebScript>()!;
        StoneScript stone = World.Scenes.Find<StoneScript>()!;

        net.Explode();
        Assert.True(net.IsTorn);
        stage.Wait(5);
        Assert.False(net.IsTorn);

        stone.Position = new Vector3(stone.end, 0);
        stage.Wait(0.5f);
        net.Explode();
        stage.Wait(5);
        Assert.True(net.IsTorn);
    }
}
