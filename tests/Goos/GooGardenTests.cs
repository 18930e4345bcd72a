using Pao.Goos;
using Pao.Goos.Meadow;

namespace Pao.Tests;

public class GooGardenTests
{
    [Fact]
    public void The_can_puts_the_campfire_out_and_a_spark_from_the_embers_lights_it_again()
    {
        using Stage stage = Stage.Open<GooGardenScene>();
        var fire = World.Scenes.Find<FlameBonfireScript>()!;
        stage.Wait(0.5f);
        Assert.True(fire.isLit);
        Lay(GooKind.Sturdy, "spout");
        stage.Wait(2);
        Assert.True(fire.isLit); // ivy covers the button
        World.Scenes.Find("ivy")!.SendMessage(Messages.EnteredFire, 1);
        stage.Wait(2);
        Assert.False(fire.isLit);
        stage.Tap(World.Scenes.Find("embers")!);
        stage.Wait(3);
        Assert.True(fire.isLit);
    }

    [Fact]
    public void The_tied_up_hare_shivers_under_a_finger_with_its_roots_and_without_them()
    {
        using Stage stage = Stage.Open<GooGardenScene>();
        GameObject captive = World.Scenes.Find("captive")!, look = captive.Need<PokedScript>().look;
        Vector3 place = Camera.Main!.WorldToScreen(captive.Position);
        stage.Wait(0.5f);
        AssertShivers();
        captive.GetInChildren<FlameRoots>()!.GameObject.SendMessage(Messages.EnteredFire, 1);
        stage.Wait(2);
        AssertShivers();

        void AssertShivers()
        {
            Assert.Equal(0, look.LocalAngle, 0.01f);
            stage.Tap(place.X, place.Y);
            stage.Wait(0.1f);
            Assert.NotEqual(0, look.LocalAngle, 0.01f);
        }
    }

    [Fact]
    public void The_ivy_lets_a_goo_go_again()
    {
        using Stage stage = Stage.Open<GooGardenScene>();
        stage.Wait(0.5f);
        Lay(GooKind.Sturdy, "spout");
        stage.Wait(1);
        GameObject goo = World.Scenes.Find(GooKind.Sturdy)!, spout = World.Scenes.Find("spout")!;
        for (int pull = 0; pull < 3; pull++) LevelStage.Drag(stage, goo, goo.Position + new Vector3(4, 0, 0));
        Assert.InRange(Vector3.Distance(goo.Position, spout.Position), 2.5f, 15);
    }

    [Fact]
    public void A_rooted_door_rattles_while_anybody_pulls_and_turns_for_its_buttons_until_the_roots_are_back()
    {
        using Stage stage = Stage.Open<GooGardenScene>();
        var door = World.Scenes.Find<FreeTurningRevolverRoots>()!;
        stage.Wait(0.3f);
        Lay(GooKind.Sturdy, "button-1");
        Lay(GooKind.Gooey, "button-2");
        stage.Wait(0.5f);
        Lay(GooKind.Gooey, "pit", 3);
        stage.Wait(0.5f);
        Assert.True(door.IsMachineOn);
        Assert.InRange(door.GameObject.LocalAngle, -20, 20);
        door.roots.GameObject.SendMessage(Messages.EnteredFire, 1);
        stage.Wait(5);
        Assert.True(door.IsMachineOn);
        Assert.False(MathF.Abs(door.GameObject.LocalAngle) < 30);
        Lay(GooKind.Sturdy, "pit", -3);
        stage.Wait(3);
        Assert.False(door.IsMachineOn);
        Assert.True(door.roots.purged); // there is time for the other button
        stage.Wait(3);
        Assert.False(door.roots.purged);
    }

    [Fact]
    public void The_boxer_naps_while_somebody_lies_on_its_button()
    {
        using Stage stage = Stage.Open<GooGardenScene>();
        var boxer = World.Scenes.Find<PunchScript>()!;
        Lay(GooKind.Gooey, "nap");
        Assert.Equal(0, Punches(8));
        Lay(GooKind.Gooey, "mat");
        Assert.InRange(Punches(8), 1, 4);

        int Punches(int seconds)
        {
            int punches = 0;
            for (int frame = 0; frame < seconds * 60; frame++)
            {
                bool wasPunching = boxer.punching.IsActive;
                stage.Frame();
                if (boxer.punching.IsActive && !wasPunching) punches++;
            }
            return punches;
        }
    }

    [Fact]
    public void The_pan_glows_over_stickys_candle_and_cools_down_again()
    {
        using Stage stage = Stage.Open<GooGardenScene>();
        stage.Wait(0.5f);
        var pan = World.Scenes.Find<HeaterScript>()!;
        Lay(GooKind.Sticky, "embers");
        stage.Wait(0.5f);
        Lay(GooKind.Sticky, "pan");
        stage.Wait(3);
        Assert.Equal(255, pan.sprite.Color.A);
        Lay(GooKind.Sticky, "mat");
        stage.Wait(5);
        Assert.InRange(pan.sprite.Color.A, 100, 230);
        Assert.Equal(Color.White with { A = pan.sprite.Color.A }, pan.sprite.Color); // paler, not darker
    }

    static void Lay(string goo, string on, float beside = 0)
    {
        World.Scenes.Find(goo)!.Position = World.Scenes.Find(on)!.Position + new Vector3(beside, 0, 0);
    }
}
