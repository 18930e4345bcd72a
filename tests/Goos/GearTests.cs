using Pao.Goos;

namespace Pao.Tests;

public class GearTests
{
    [Theory]
    [InlineData(10, 100, 1, 70), InlineData(10, 100, -1, 130), InlineData(0, 14, 1, -30), InlineData(0, 16, -1, 60)]
    public void A_loose_gear_parks_one_notch_back_against_its_turn(float start, float current, float speed, float parked)
    {
        using var stage = new Stage();
        GameObject wheel = new("gear") { LocalAngle = start };
        var gear = wheel.Add(new CogSigilScript { speed = speed, aud = wheel.Add<AudioSource>(), psys = wheel.Add<ParticleSystem>() });
        stage.Frame();
        Assert.Equal(parked, gear.GetBestAngle(current), 0.01f);
    }

    [Fact]
    public void A_longer_rack_has_more_teeth_not_larger_ones()
    {
        (int Count, float Apart) shorter = Teeth("castle_02"), longer = Teeth("castle_01");
        Assert.True(longer.Count > shorter.Count);
        Assert.Equal(shorter.Apart, longer.Apart, 0.05f);

        static (int Count, float Apart) Teeth(string level)
        {
            using Stage stage = LevelStage.Open(level);
            GameObject rack = World.Scenes.Find("rack")!.Children[0];
            GameObject[] teeth = [.. rack.Children.Where(piece => piece.Name.StartsWith("door-tooth", StringComparison.Ordinal))];
            return (teeth.Length, Vector3.Distance(teeth[^2].Position, teeth[^1].Position));
        }
    }

    [Fact]
    public void A_gear_door_stops_midway_goes_on_from_there_and_arrives_whichever_way_its_gear_turns()
    {
        using Stage stage = LevelStage.Open("castle_05");
        stage.Wait(1.5f);
        var machine = World.Scenes.Find<CogControllerScript>()!;
        machine.GameObject.Send(Messages.ChangeGearSpeed, -4f);
        machine.GameObject.Send(Messages.Activate);
        stage.Wait(0.3f);
        machine.GameObject.Send(Messages.OverrideDoorStop);
        stage.Wait(0.1f);
        Vector2 midway = Place();
        stage.Wait(0.5f);
        Assert.Equal(midway, Place());
        Assert.InRange(Vector2.Distance(midway, machine.shut), 0.5f, 2);

        machine.GameObject.Send(Messages.OverrideActivation);
        stage.Wait(2);
        Assert.InRange(Vector2.Distance(machine.open, Place()), 0, 0.1f);
        Assert.True(machine.IsOpen);

        Vector2 Place() => machine.targetDoor.Position.ToVector2();
    }

    [Fact]
    public void A_gear_throws_up_crumbs_when_it_finds_its_axle_and_steams_where_it_is()
    {
        using Stage stage = LevelStage.Open("castle_02");
        stage.Wait(0.5f);
        var cog = World.Scenes.Find<CogPlacementScript>()!;
        cog.Position = new Vector3(cog.Need<StoneScript>().end, 0);
        stage.Wait(0.2f);
        Assert.True(cog.HasBeenPlaced);
        Assert.True(cog.particleObject.IsActiveAndEnabled);
        Vector3 steam = cog.GameObject.GetInChildren<CogSigilScript>()!.psys.Position;
        Assert.InRange(Vector3.Distance(cog.Position, steam), 0, 0.2f);
    }

    [Fact]
    public void A_placed_gear_hops_off_its_axle_at_a_poke_and_rolls_back()
    {
        using Stage stage = LevelStage.Open("castle_puzzle");
        stage.Wait(0.5f);
        var cog = World.Scenes.Find<CogPlacementScript>()!;
        var end = cog.Need<StoneScript>().end;
        cog.Position = new Vector3(end, 0);
        stage.Wait(0.5f);
        Assert.True(cog.HasBeenPlaced);
        cog.Jump();
        stage.Wait(0.4f);
        Assert.InRange(Vector2.Distance(end, cog.Position.ToVector2()), 0.4f, 3);
        stage.Wait(3);
        Assert.InRange(Vector2.Distance(end, cog.Position.ToVector2()), 0, 0.16f);
    }

    [Fact]
    public void The_great_gear_brings_its_rider_to_the_way_out_even_when_a_friend_stops_it_too_late()
    {
        using Stage stage = LevelStage.Open("castle_11");
        stage.Wait(1);
        GameObject rider = World.Scenes.Find(GooKind.Bouncy)!, axle = World.Scenes.Find("aboard")!, bath = World.Scenes.Find("bath")!;
        rider.Position = axle.Position + new Vector3(3, 0, 0);
        stage.Wait(2.5f); // he has just passed it
        World.Scenes.Find(GooKind.Sturdy)!.Position = World.Scenes.Find("button-1")!.Position;
        stage.Wait(10);
        LevelStage.Drag(stage, rider, bath.Position);
        Assert.InRange(Vector3.Distance(rider.Position, bath.Position), 0, 3);
    }

    /// <summary>Whatever way it stood just then.</summary>
    [Theory]
    [InlineData(1), InlineData(3.3f)]
    public void Who_boards_the_great_gear_after_a_friend_stopped_it_is_brought_to_the_way_out(float stopped)
    {
        using Stage stage = LevelStage.Open("castle_11");
        GameObject rider = World.Scenes.Find(GooKind.Bouncy)!, axle = World.Scenes.Find("aboard")!, bath = World.Scenes.Find("bath")!;
        stage.Wait(stopped);
        World.Scenes.Find(GooKind.Sturdy)!.Position = World.Scenes.Find("button-1")!.Position;
        stage.Wait(4);
        LevelStage.Drag(stage, rider, axle.Position - new Vector3(3, 0, 0));
        stage.Wait(8);
        LevelStage.Drag(stage, rider, bath.Position);
        Assert.InRange(Vector3.Distance(rider.Position, bath.Position), 0, 3);
    }
}
