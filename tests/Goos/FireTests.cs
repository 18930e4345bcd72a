using Pao.Goos;

namespace Pao.Tests;

public class FireTests
{
    [Fact]
    public void Fire_wanders_from_one_to_the_next_and_whoever_was_put_out_wakes_again()
    {
        FlameScript3 first = null!, second = null!, far = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<PhysicsSettingsAdapter>();
            first = Flame(scene, 0, isLit: true);
            second = Flame(scene, 1.5f, isLit: false);
            far = Flame(scene, 9, isLit: false);
        });
        stage.Wait(0.3f);
        Assert.Equal([true, true, false], new[] { first.isLit, second.isLit, far.isLit });
        second.GameObject.SendMessage(Messages.LightOff);
        Assert.False(second.isLit);
        stage.Wait(1.7f);
        Assert.True(second.isLit); // its neighbour still burns
        first.canBeExtinguished = false;
        first.LightOff();
        Assert.True(first.isLit);
    }

    [Fact]
    public void An_older_flame_burns_as_long_as_fire_touches_it_and_never_wakes_under_somebody()
    {
        FlameScript2 flame = null!;
        GameObject fire = null!, goo = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<PhysicsSettingsAdapter>();
            flame = OlderFlame(scene);
            (fire, goo) = (Round(scene, "Igniter", scene.Add("fire")), Round(scene, GooKind.Gooey, scene.Add("far")));
            goo.Tag = "Goo";
            goo.Position = new Vector3(9, 0, 0);
            fire.Add<IgniterScript>();
            goo.Add<Listener>();
        });
        stage.Wait(2);
        Assert.True(flame.isLit);
        goo.Position = Vector3.Zero;
        stage.Wait(0.2f);
        Assert.False(flame.isLit);
        flame.Activate();
        Assert.False(flame.isLit);
        goo.Position = new Vector3(9, 0, 0);
        stage.Wait(2);
        Assert.True(flame.isLit);
        fire.Position = new Vector3(0, 9, 0);
        stage.Wait(1.5f);
        Assert.False(flame.isLit);
    }

    [Fact]
    public void A_campfire_never_wakes_under_somebody_and_steam_puts_it_out_until_fire_comes()
    {
        FlameBonfireScript fire = null!;
        GameObject gooey = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<PhysicsSettingsAdapter>();
            fire = Flame<FlameBonfireScript>(scene, 0, isLit: true);
            fire.GameObject.Layer = GooLayers.Touchable;
            fire.GameObject.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
            fire.smoulderTime = 1;
            gooey = Round(scene, GooKind.Gooey, scene.Add("far"));
            (gooey.Tag, gooey.Position) = ("Goo", new Vector3(9, 0, 0));
            gooey.Add<Listener>();
        });
        stage.Wait(0.2f);
        gooey.Position = Vector3.Zero;
        stage.Wait(2);
        Assert.False(fire.isLit);
        gooey.Position = new Vector3(9, 0, 0);
        stage.Wait(0.2f);
        Assert.True(fire.isLit);
        fire.TurnLightFullyOff();
        stage.Wait(3);
        Assert.False(fire.isLit);
        fire.EnteredFire(7);
        Assert.True(fire.isLit);
    }

    /// <summary>He is proud of those that he has put out, not of those that nobody can put out.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void Gooey_tells_what_he_has_done_and_no_more(bool canBeExtinguished)
    {
        Ear gooey = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<PhysicsSettingsAdapter>();
            FlameScript3 fire = Flame(scene, 0, isLit: true);
            fire.canBeExtinguished = canBeExtinguished;
            fire.GameObject.Layer = GooLayers.Touchable;
            fire.GameObject.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
            gooey = Round(scene, GooKind.Gooey, scene.Add("far")).Add<Ear>();
            (gooey.GameObject.Tag, gooey.Position) = ("Goo", new Vector3(9, 0, 0));
        });
        stage.Wait(0.2f);
        gooey.Position = Vector3.Zero;
        stage.Wait(0.2f);
        Assert.Equal(canBeExtinguished ? ["PutFireOut"] : [], gooey.Heard);
    }

    [Fact]
    public void What_was_put_out_and_lit_again_still_burns_down()
    {
        FlameScript2 bush = null!;
        using Stage stage = Stage.Open(scene => bush = OlderFlame(scene));
        bush.isDestroyedAfterBurntime = true;
        bush.Activate();
        bush.StartBurntimer();
        stage.Wait(0.5f);
        bush.LightOff();
        bush.Activate();
        bush.StartBurntimer();
        stage.Wait(1.2f);
        Assert.True(bush.IsBurnt);
    }

    [Fact]
    public void Nobody_squeezes_through_a_door_that_roots_jam()
    {
        using Stage stage = LevelStage.Open("darkforest_11");
        stage.Wait(1);
        GameObject sticky = World.Scenes.Find(GooKind.Sticky)!, door = World.Scenes.Find<FreeTurningRevolverRoots>()!.GameObject;
        LevelStage.Drag(stage, sticky, door.Position + new Vector3(1, 1.5f, 0));
        LevelStage.Drag(stage, sticky, World.Scenes.Find("bath")!.Position);
        Assert.True(sticky.Position.X < door.Position.X);
    }

    [Fact]
    public void A_jammed_door_that_was_poked_while_it_rattled_stands_straight_again()
    {
        using Stage stage = LevelStage.Open("darkforest_11");
        stage.Wait(0.5f);
        var door = World.Scenes.Find<FreeTurningRevolverRoots>()!;
        door.JammDoor();
        stage.Tap(door.paddles[0]);
        stage.Wait(0.3f);
        door.ShutDoor();
        stage.Wait(2);
        Assert.All(door.paddles, paddle => Assert.Equal(0, paddle.LocalAngle, 0.01f));
    }

    [Fact]
    public void A_candle_counts_each_fire_once_and_shrinks_only_without_any()
    {
        FlameStickyScript candle = null!;
        using Stage stage = Stage.Open(scene =>
        {
            candle = Flame<FlameStickyScript>(scene, 0, isLit: false);
            candle.GameObject.SetParent(scene.Add("sticky").Add<Ear>().GameObject);
            candle.burnTime = 2;
        });
        stage.Frame();
        candle.EnteredFire(1);
        candle.EnteredFire(1);
        candle.EnteredFire(2);
        candle.LeftFire(1);
        stage.Wait(3);
        Assert.True(candle.isLit);
        candle.LeftFire(2);
        stage.Wait(1.2f);
        Assert.InRange(candle.flameObject.LocalScale.X, 0.6f, 0.9f);
        candle.EnteredFire(3);
        Assert.Equal(1, candle.flameObject.LocalScale.X);
        candle.LeftFire(3);
        stage.Wait(2.2f);
        Assert.False(candle.isLit);
        candle.burnTime = 0;
        candle.EnteredFire(4);
        candle.LeftFire(4);
        stage.Wait(2);
        Assert.True(candle.isLit);
    }

    [Fact]
    public void What_grows_over_a_button_comes_back_once_fire_and_goos_have_gone()
    {
        BlockingGrowthScript ivy = null!;
        TriggerScript2 button = null!;
        GameObject goo = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<PhysicsSettingsAdapter>();
            goo = Round(scene, GooKind.Bouncy, scene.Add("walker"));
            goo.Tag = "Goo";
            button = Round(scene, "button", scene.Add("plate")).Add<TriggerScript2>();
            ivy = Round(scene, "ivy", scene.Add("wall")).Add(new BlockingGrowthScript
            {
                look = scene.Add("leaves").Add<SpriteRenderer>().GameObject,
                leaves = scene.Add("leaf").Add<ParticleSystem>(),
                regrowTime = 1,
                objectToBlock = button.GameObject,
                disappearSound = new Clip(1),
                collisionSound = new Clip(1),
            });
        });
        stage.Wait(0.2f);
        Assert.False(button.isActivated);
        ivy.GameObject.SendMessage(Messages.EnteredFire, 1);
        stage.Wait(0.1f);
        Assert.True(button.isActivated);
        ivy.GameObject.SendMessage(Messages.LeftFire, 1);
        stage.Wait(4);
        Assert.False(ivy.isActive);
        goo.Position = new Vector3(9, 0, 0);
        stage.Wait(1);
        Assert.True(ivy.isActive);
        goo.Position = Vector3.Zero;
        stage.Wait(0.2f);
        Assert.False(button.isActivated);
    }

    sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];

        public void PlaySound(string sound) => Heard.Add(sound);
    }

    sealed class Listener : Component
    {
        public void PlaySound(string sound) => Assert.Equal("PutFireOut", sound);
    }

    static FlameScript2 OlderFlame(SceneBuilder scene)
    {
        GameObject flame = Round(scene, "flame", scene.Add("lantern"));
        Round(scene, IgniterScript2.Point, flame);
        return flame.Add(new FlameScript2
        {
            isLitByDefault = false,
            burnTime = 1,
            smoulderTime = 1,
            flame = scene.Add("fire", flame),
            smokeEffect = scene.Add("smoke", flame).Add<ParticleSystem>(),
        });
    }

    static GameObject Round(SceneBuilder scene, string name, GameObject on)
    {
        GameObject area = scene.Add(name, on);
        area.Layer = GooLayers.Touchable;
        area.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
        return area;
    }

    static FlameScript3 Flame(SceneBuilder scene, float x, bool isLit) => Flame<FlameScript3>(scene, x, isLit);

    static T Flame<T>(SceneBuilder scene, float x, bool isLit) where T : KindledFlame, new()
    {
        GameObject flame = scene.Add("flame");
        flame.Position = new Vector3(x, 0, 0);
        GameObject point = scene.Add(IgniterScript2.Point, flame), igniter = scene.Add("Igniter", flame), smoke = scene.Add("smoke", flame);
        foreach (GameObject part in (GameObject[])[point, igniter])
        {
            part.Layer = GooLayers.Touchable;
            part.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
        }
        return flame.Add(new T
        {
            isLitOnStart = isLit,
            flameObject = scene.Add("fire", flame),
            smokePsys = smoke.Add<ParticleSystem>(),
            igniterScript = igniter.Add<IgniterScript2>(),
        });
    }
}
