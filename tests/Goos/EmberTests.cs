using Pao.Goos;

namespace Pao.Tests;

public class EmberTests
{
    [Fact]
    public void A_green_bush_withstands_the_cart_and_burns_once_it_is_dried_beside_it()
    {
        using Stage stage = LevelStage.Open("autumn_36");
        var bush = World.Scenes.Find("shrub-1")!.GetInChildren<ForestBossBushScript>()!;
        var flame = bush.Need<FlameScript2>();
        World.Scenes.Find("cart stone")!.Position = new Vector3(LevelPlan.ToGame(new(610, 920)), 0);
        stage.Wait(0.5f);
        Assert.False(flame.isLit);
        bush.BecomeFlammable();
        stage.Wait(0.3f);
        Assert.True(flame.isLit);
        bush.BecomeInflammable(); // too late
        stage.Wait(3);
        Assert.True(flame.IsBurnt);
    }

    [Fact]
    public void The_pot_throws_bouncy_over_the_cocoa_and_is_full_again()
    {
        using Stage stage = LevelStage.Open("autumn_30");
        GameObject bouncy = World.Scenes.Find(GooKind.Bouncy)!;
        LevelPlan plan = World.Scenes.Find<LevelPlay>()!.plan;
        bouncy.Position = new Vector3(plan.Spot("seat"), 0);
        BarrelScript pot = World.Scenes.Find<BarrelScript>()!;
        pot.Leak();
        stage.Wait(4.5f);
        Assert.True(pot.HasExploded);
        Assert.True(bouncy.Position.X > plan.Line("ditch")[0].X + 1);
        stage.Wait(1.5f);
        Assert.False(pot.HasExploded);
    }
}
