using Pao.Racing;

namespace Pao.Tests.Racing;

public class TrackThingsTests
{
    [Fact]
    public void The_light_of_a_tunnel_ends_with_its_screen()
    {
        using var stage = Stage.Open(scene =>
        {
            var view = scene.Add<Camera>();
            Darkness.Build(scene, view, Color.White);
            scene.Add("screen").Add<TunnelLightingController>(t => t.glow = new Sprite { Texture = Texture.White, Size = Vector2.One });
        });
        stage.Frame();
        Darkness dark = World.Scenes.Find<Darkness>()!;
        World.Scenes.Find<TunnelLightingController>()!.SetTunnelLightPercent(1);
        Assert.NotEqual(Color.White, dark.Air);
        World.Scenes.Find("screen")!.DestroyNow();
        Assert.Equal(Color.White, dark.Air);
    }

    [Fact]
    public void A_tapped_animal_counts_once_until_it_stands_elsewhere()
    {
        using var stage = Stage.Open(scene => scene.Add<Counting>(c => c.isDepletable = true));
        Counting animal = World.Scenes.Find<Counting>()!;
        animal.Tap();
        animal.Tap();
        Assert.Equal(1, animal.Times);
        animal.Reset();
        animal.Tap();
        Assert.Equal(2, animal.Times);
    }

    sealed class Counting : TouchableObjectBehaviour
    {
        public int Times { get; private set; }

        protected override void React() => Times++;
    }
}
