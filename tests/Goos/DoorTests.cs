using Pao.Goos;

namespace Pao.Tests;

public class DoorTests
{
    /// <summary>"+" is a signal that begins, "-" one that ends.</summary>
    [Theory]
    [InlineData("", false), InlineData("+", true), InlineData("+-", false), InlineData("+", false, 2), InlineData("++", true, 2)]
    [InlineData("", true, 1, "open"), InlineData("+", false, 1, "open"), InlineData("+-", true, 1, "open")]
    [InlineData("+-", true, 1, "once"), InlineData("+-", false, 1, "open once")]
    public void Signals_open_a_door_or_shut_one_that_is_open_by_itself(string signals, bool isOpen, int limit = 1, string kind = "")
    {
        using var stage = new Stage();
        var lamp = new GameObject("lamp").Add<SpriteRenderer>();
        GameObject door = new("door");
        door.Add<DoorScript2>(d =>
        {
            (d.isOpenByDefault, d.isOneUseOnly, d.triggerLimit) = (kind.Contains("open"), kind.Contains("once"), limit);
            (d.solid, d.doorObject, d.indicators) = (door.Add<BoxCollider2D>(), new GameObject("leaf").Add<AnimationPlayer>(), [lamp]);
            d.doorObject.Add(new Animation("open_door"), new Animation("close_door"));
        });
        stage.Frame();
        foreach (char signal in signals) door.SendMessage(signal == '+' ? Messages.Activate : Messages.Deactivate);
        Assert.Equal(isOpen, door.Need<Collider2D>().IsTrigger);
        Assert.Equal(signals.EndsWith('+'), lamp.Color == door.Need<DoorScript2>().onColor);
    }

    [Fact]
    public void A_bush_draws_its_vine_in_for_a_button_and_bars_the_way_again()
    {
        using Stage stage = LevelStage.Open("forest_06");
        stage.Wait(0.5f);
        var vine = World.Scenes.Find<ForestDoorScript2>()!;
        float Reach() => vine.headObject.LocalPosition.X;
        int Seen() => vine.headObject.Children.Count(piece => piece.Children is [var look, ..] && look.Need<SpriteRenderer>().Enabled);
        (float far, int many) = (Reach(), Seen());
        vine.GameObject.SendMessage(Messages.Activate);
        stage.Wait(2);
        Assert.False(vine.isClosed);
        Assert.InRange(Reach(), -0.1f, 0.2f);
        Assert.Equal(0, Seen());
        vine.GameObject.SendMessage(Messages.Deactivate);
        stage.Wait(2);
        Assert.True(vine.isClosed);
        Assert.Equal(far, Reach(), 0.05f);
        Assert.Equal(many, Seen());
    }

    [Theory]
    [InlineData(true, 3, 1), InlineData(true, 8, 1), InlineData(false, 3, 1), InlineData(false, 11, 3)]
    public void A_dial_signals_each_time_it_passes_the_third_picture_or_stays_there(bool staysThere, int presses, int signals)
    {
        using var stage = new Stage();
        var counter = new GameObject("counter").Add<TriggerGateScript>();
        var dial = new GameObject("dial").Add<CasteBossRevoDoorScript>(d =>
            (d.wantedID, d.staysThere, d.target) = (3, staysThere, [counter.GameObject]));
        for (int i = 0; i < presses; i++) dial.GameObject.SendMessage(Messages.Activate);
        Assert.Equal(signals, counter.activationCount);
    }

    [Fact]
    public void A_sand_tower_is_dented_by_a_fast_goo_and_falls_to_the_next_bump()
    {
        using Stage stage = LevelStage.Open("beach_01");
        stage.Wait(0.3f);
        var tower = World.Scenes.Find<WallBreakerScript2>()!;
        Bump(1);
        Assert.True(tower.breakableWallStage1.IsActive);
        Bump(8);
        Assert.True(tower.breakableWallStage2!.IsActive);
        Assert.False(tower.IsBroken);
        Bump(8);
        Assert.True(tower.IsBroken);

        void Bump(float speed)
        {
            GameObject goo = World.Scenes.Find(GooKind.Sturdy)!;
            goo.Position = tower.Position + new Vector3(4, 0, 0);
            goo.Need<GooScript>().FixShape();
            stage.Wait(0.1f);
            goo.Position = tower.Position + new Vector3(2.1f, 0, 0);
            goo.Need<Rigidbody2D>().Velocity = new Vector2(-speed, 0);
            stage.Wait(0.3f);
        }
    }
}
