using Pao.Goos;

namespace Pao.Tests;

public class BeachTests
{
    [Fact]
    public void Each_goo_carries_one_pearl_and_the_oyster_opens_for_the_fourth()
    {
        using Stage stage = LevelStage.Open("beach_11");
        KeyScript2[] pearls = [.. World.Scenes.FindAll<KeyScript2>()];
        KeyMasterScript master = World.Scenes.Find<KeyMasterScript>()!;
        DoorScript2 mouth = World.Scenes.Find("mouth")!.Need<DoorScript2>();

        Put(GooKind.Bouncy, pearls[0].Position);
        stage.Wait(0.2f);
        Put(GooKind.Bouncy, pearls[1].Position);
        stage.Wait(0.2f);
        Assert.Equal(1, master.KeysCarried);

        string[] others = [GooKind.Gooey, GooKind.Sticky, GooKind.Sturdy];
        for (int i = 0; i < others.Length; i++)
        {
            Assert.False(mouth.solid.IsTrigger);
            Put(others[i], pearls.First(pearl => pearl.Host is null).Position);
            stage.Wait(0.2f);
        }
        Assert.True(mouth.solid.IsTrigger);
    }

    [Fact]
    public void A_pearl_that_the_magnet_has_snatched_lies_in_its_nook_again_and_can_be_taken()
    {
        using Stage stage = LevelStage.Open("beach_12");
        KeyScript2 pearl = World.Scenes.Find<KeyScript2>()!;
        Vector3 nook = pearl.Position;
        Put(GooKind.Gooey, nook);
        stage.Wait(0.5f);
        Assert.Equal(GooKind.Gooey, pearl.Host?.Name);

        Put(GooKind.Gooey, World.Scenes.Find("magnet")!.Position);
        stage.Wait(3);
        Assert.Null(pearl.Host);
        Assert.InRange(Vector3.Distance(nook, pearl.Position), 0, 0.1f);

        Put(GooKind.Sticky, nook);
        stage.Wait(0.5f);
        Assert.Equal(GooKind.Sticky, pearl.Host?.Name);
    }

    [Fact]
    public void Barrels_come_back_until_the_whole_row_has_popped_the_castle()
    {
        using Stage stage = LevelStage.Open("beach_10");
        WallBreakerScript2 castle = World.Scenes.Find<WallBreakerScript2>()!;
        BarrelScript first = World.Scenes.Find("barrel-a")!.GetInChildren<BarrelScript>()!;
        first.Leak();
        stage.Wait(10);
        Assert.False(castle.IsBroken);
        stage.Wait(2);
        Assert.False(first.HasExploded);

        StoneScript rolling = World.Scenes.Find<StoneScript>()!;
        rolling.Position = new Vector3(rolling.end, 0);
        first.Leak();
        stage.Wait(10);
        Assert.True(castle.IsBroken);
    }

    [Fact]
    public void A_wave_takes_along_who_lies_on_the_sand_but_nobody_out_of_the_bath()
    {
        using Stage stage = LevelStage.Open("beach_14");
        GoalScript bath = World.Scenes.Find<GoalScript>()!;
        Vector3 edge = bath.Position - new Vector3(2.5f, 0, 0);
        Put(GooKind.Bouncy, edge);
        Put(GooKind.Gooey, edge - new Vector3(3, 1, 0));
        stage.Wait(9);
        Assert.Equal(3, bath.GetGooCount());
        Assert.True(World.Scenes.Find(GooKind.Gooey)!.Position.X < edge.X - 3);
    }

    static void Put(string goo, Vector3 place) => World.Scenes.Find(goo)!.Position = place;

    [Fact]
    public void A_padlock_hangs_open_once_its_key_has_come()
    {
        using Stage stage = LevelStage.Open("beach_13");
        stage.Wait(0.5f);
        KeyLock padlock = World.Scenes.Find<KeyLock>()!;
        foreach (Vector3 place in (Vector3[])[World.Scenes.Find<KeyScript>()!.Position, padlock.Position])
        {
            Assert.Equal(0, padlock.shackle!.LocalAngle, 0.1f);
            Put(GooKind.Sticky, place);
            stage.Wait(0.5f);
        }
        Assert.InRange(padlock.shackle!.LocalAngle, -60, -30);
    }
}
