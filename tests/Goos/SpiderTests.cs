using Pao.Goos;

namespace Pao.Tests;

public class SpiderTests
{
    [Fact]
    public void She_mends_her_net_until_a_stone_lies_on_her_hole()
    {
        using Stage stage = LevelStage.Open("beach_07");
        WebScript net = World.Scenes.Find<WebScript>()!;
        StoneScript stone = World.Scenes.Find<StoneScript>()!;

        net.Explode();
        Assert.True(net.IsTorn);
        SpiderScript spider = World.Scenes.Find<SpiderScript>()!;
        for (int frame = 0; frame < 5 * 60; frame++)
        {
            Vector3 before = spider.Position;
            stage.Frame();
            Assert.Equal(spider.Position != before, spider.Need<AudioSource>().IsPlaying); // she patters as long as she walks
        }
        Assert.False(net.IsTorn);

        stone.Position = new Vector3(stone.end, 0);
        stage.Wait(0.5f);
        net.Explode();
        stage.Wait(5);
        Assert.True(net.IsTorn);
    }

    [Fact]
    public void Any_spider_mends_a_net_while_bouncy_is_away_and_chases_him_off_when_he_hangs_about()
    {
        using Stage stage = LevelStage.Open("beach_03");
        WebScript net = World.Scenes.Find<WebScript>()!;
        GameObject bouncy = World.Scenes.Find(GooKind.Bouncy)!;
        var remains = new GameObject("remains") { Layer = GooLayers.Touchable, Position = net.Position };
        remains.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
        remains.Add(new WebRestoreScript { targetWeb = net, effectPsys = remains.Add<ParticleSystem>() });
        net.webRestoreObject = remains;
        net.Explode();
        stage.Wait(0.3f);
        Assert.True(net.IsTorn);
        var visitor = new GameObject("visitor") { Tag = "Spider", Layer = GooLayers.Touchable, Position = net.Position };
        visitor.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
        stage.Wait(0.3f);
        Assert.False(net.IsTorn);

        bouncy.Position = net.Position + new Vector3(2, 0, 0);
        net.Explode();
        stage.Wait(2.5f);
        Assert.True(bouncy.Need<GooReactionScript>().isStunned);
    }
}
