using Pao.Platformer;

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
