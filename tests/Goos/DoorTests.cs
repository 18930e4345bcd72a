using Pao.Goos;

namespace Pao.Tests;

public class DoorTests
{
    /// <summary>Whoever else touches the funnel meanwhile.</summary>
    [Fact]
    public void A_funnel_holds_gooey_only_when_he_has_come_through()
    {
        Slipping gooey = null!;
        GameObject bouncy = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<PhysicsSettingsAdapter>();
            GameObject neck = scene.Add("neck");
            neck.Layer = GooLayers.Touchable;
            neck.Add(new BoxCollider2D { Size = new Vector2(3, 2), IsTrigger = true });
            neck.Add(new FunnelScript
            {
                look = neck,
                pSys = scene.Add<ParticleSystem>(),
                secondCollider = scene.Add<BoxCollider2D>(),
                plop = new Clip(1),
                clink = new Clip(1),
            });
            (gooey, bouncy) = (Goo(GooKind.Gooey).Add<Slipping>(), Goo(GooKind.Bouncy));

            GameObject Goo(string name)
            {
                GameObject goo = scene.Add(name);
                (goo.Tag, goo.Layer, goo.Position) = ("Goo", GooLayers.Touchable, new Vector3(-9, 0, 0));
                goo.Add(new CircleCollider2D { Radius = 0.3f, IsTrigger = true });
                return goo;
            }
        });
        Put(gooey.GameObject, -1);
        Put(bouncy, 1);
        Put(gooey.GameObject, -9);
        Assert.Equal(0, gooey.Times);
        foreach (float x in (float[])[-1, 1, 9]) Put(gooey.GameObject, x);
        Assert.Equal(1, gooey.Times);

        void Put(GameObject goo, float x)
        {
            goo.Position = new Vector3(x, 0, 0);
            stage.Wait(0.1f);
        }
    }

    sealed class Slipping : Component
    {
        public int Times { get; private set; }

        public void GooeyEnterFunnel(float seconds) => Times++;
    }

    [Fact]
    public void Who_was_shut_in_behind_a_shutter_lets_himself_out()
    {
        using Stage stage = LevelStage.Open("hybrid_06");
        stage.Wait(0.5f);
        LevelPlan plan = World.Scenes.Find<LevelPlay>()!.plan;
        GameObject sturdy = World.Scenes.Find(GooKind.Sturdy)!;
        sturdy.Position = new Vector3(plan.Spot("gale"), 0);
        stage.Wait(1);
        LevelStage.Drag(stage, sturdy, new Vector3(plan.Line("lane")[0], 0));
        Assert.True(sturdy.Position.X > plan.Line("shutter")[0].X + 1);
    }

    [Fact]
    public void Who_sits_on_a_kettle_is_not_shut_in_by_its_steam()
    {
        using Stage stage = LevelStage.Open("castle_14");
        stage.Wait(0.5f);
        GameObject sturdy = World.Scenes.Find(GooKind.Sturdy)!;
        sturdy.Position = new Vector3(-7, 7.7f, 0);
        World.Scenes.Find(GooKind.Sticky)!.Position = new Vector3(World.Scenes.Find<LevelPlay>()!.plan.Spot("button-1"), 0);
        stage.Wait(1);
        LevelStage.Drag(stage, sturdy, new Vector3(-6, -1, 0));
        Assert.True(sturdy.Position.Y < 1);
    }

    [Fact]
    public void A_rock_bars_the_way_until_it_breaks()
    {
        using Stage stage = LevelStage.Open("castle_14");
        stage.Wait(0.5f);
        BreakableWallScript rock = World.Scenes.Find<BreakableWallScript>()!;
        GameObject sturdy = World.Scenes.Find(GooKind.Sturdy)!;
        Vector3 home = sturdy.Position;
        for (int bump = 0; bump < 2; bump++)
        {
            sturdy.Position = home;
            stage.Wait(1.1f); // no crumb flies any more
            sturdy.Position = new Vector3(rock.solid.Bounds.Center, 0);
            stage.Wait(0.1f);
        }
        Assert.True(rock.IsBroken);
        Assert.False(rock.solid.IsTrigger);
        Assert.True(rock.crumbs.Count > 0);
        stage.Wait(0.4f);
        Assert.True(rock.solid.IsTrigger);
    }

    /// <summary>"+" is a signal that begins, "-" one that ends.</summary>
    [Theory]
    [InlineData("", false), InlineData("+", true), InlineData("+-", false), InlineData("+", false, 2), InlineData("++", true, 2)]
    [InlineData("", true, 1, "open"), InlineData("+", false, 1, "open"), InlineData("+-", true, 1, "open")]
    [InlineData("+-", true, 1, "once"), InlineData("+-", false, 1, "open once")]
    [InlineData("++-", true), InlineData("+++-", true, 2), InlineData("++-", false, 2)]
    public void Signals_open_a_door_or_shut_one_that_is_open_by_itself(string signals, bool isOpen, int limit = 1, string kind = "")
    {
        using var stage = new Stage();
        var lamp = new GameObject("lamp").Add<SpriteRenderer>();
        GameObject door = new("door");
        door.Add(new DoorScript2
        {
            isOpenByDefault = kind.Contains("open"),
            isOneUseOnly = kind.Contains("once"),
            triggerLimit = limit,
            solid = door.Add<BoxCollider2D>(),
            doorObject = new GameObject("leaf").Add<AnimationPlayer>().Add(new Animation("open_door"), new Animation("close_door")),
            indicators = [lamp],
            openSound = new Clip(1),
            closeSound = new Clip(1),
        });
        GameObject curtain = new("curtain");
        curtain.Add(new DoorScript
        {
            activationLimit = limit,
            solid = curtain.Add<BoxCollider2D>(),
            look = new GameObject("folds"),
            sound = new Clip(1),
        });
        stage.Frame();
        foreach (char signal in signals)
            foreach (GameObject way in (GameObject[])[door, curtain])
                way.SendMessage(signal == '+' ? Messages.Activate : Messages.Deactivate);
        Assert.Equal(isOpen, door.Need<Collider2D>().IsTrigger);
        if (kind == "") Assert.Equal(isOpen, curtain.Need<DoorScript>().IsOpen);
        Assert.Equal(signals.Count(s => s == '+') > signals.Count(s => s == '-'), lamp.Color == door.Need<DoorScript2>().onColor);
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
        vine.GameObject.SendMessage(Messages.Activate);
        vine.GameObject.SendMessage(Messages.Deactivate);
        stage.Wait(1);
        Assert.False(vine.isClosed);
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
        var counter = new GameObject("counter").Add(new TriggerGateScript { targets = [] });
        var dial = new GameObject("dial").Add(new CasteBossRevoDoorScript
        {
            wantedID = 3,
            staysThere = staysThere,
            target = [counter.GameObject],
            turnSound = new Clip(1),
            rightSound = new Clip(1),
        });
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
        Assert.True(Key(World.Scenes.Find(GooKind.Sturdy)!).CompareTo(Key(World.Scenes.Find("crab-awake(Clone)")!)) > 0);

        static SortKey Key(GameObject seen) => seen.GetInChildren<Renderer>()!.SortKey(Camera.Main!);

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
