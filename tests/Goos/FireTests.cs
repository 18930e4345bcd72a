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
        stage.Wait(1.2f);
        Assert.True(flame.isLit);
        fire.Position = new Vector3(0, 9, 0);
        stage.Wait(1.5f);
        Assert.False(flame.isLit);
    }

    sealed class Listener : Component
    {
        public void PlaySound(string sound) => Assert.Equal("PutFireOut", sound);
    }

    static FlameScript2 OlderFlame(SceneBuilder scene)
    {
        GameObject flame = Round(scene, "flame", scene.Add("lantern"));
        Round(scene, IgniterScript2.Point, flame);
        return flame.Add<FlameScript2>(f =>
        {
            (f.isLitByDefault, f.burnTime, f.smoulderTime) = (false, 1, 1);
            (f.burning, f.smoke) = (scene.Add("fire", flame), scene.Add("smoke", flame).Add<ParticleSystem>());
        });
    }

    static GameObject Round(SceneBuilder scene, string name, GameObject on)
    {
        GameObject area = scene.Add(name, on);
        area.Layer = GooLayers.Touchable;
        area.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1, true));
        return area;
    }

    static FlameScript3 Flame(SceneBuilder scene, float x, bool isLit)
    {
        GameObject flame = scene.Add("flame");
        flame.Position = new Vector3(x, 0, 0);
        GameObject point = scene.Add(IgniterScript2.Point, flame), igniter = scene.Add("Igniter", flame), smoke = scene.Add("smoke", flame);
        foreach (GameObject part in (GameObject[])[point, igniter])
        {
            part.Layer = GooLayers.Touchable;
            part.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1, true));
        }
        return flame.Add<FlameScript3>(f =>
        {
            (f.isLitOnStart, f.burning, f.smoke) = (isLit, scene.Add("fire", flame), smoke.Add<ParticleSystem>());
            f.igniter = igniter.Add<IgniterScript2>();
        });
    }
}
