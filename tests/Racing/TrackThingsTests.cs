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
            scene.Add("screen").Add(new TunnelLightingController { glow = new Sprite { Texture = Texture.White, Size = Vector2.One } });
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
        using var stage = Stage.Open(scene => scene.Add(new Counting { isDepletable = true }));
        Counting animal = World.Scenes.Find<Counting>()!;
        animal.Tap();
        animal.Tap();
        Assert.Equal(1, animal.Times);
        animal.Reset();
        animal.Tap();
        Assert.Equal(2, animal.Times);
    }

    [Theory]
    [InlineData(false, 2.9f, true)]
    [InlineData(true, 3.9f, true)]
    [InlineData(true, 4.1f, false)]
    public void Some_things_go_by_themselves_and_all_at_the_last_tap(bool isTimed, float seconds, bool isThere)
    {
        using var stage = Stage.Open(scene => scene
            .Add(new DepletableObjectBehaviour { timedDepletion = isTimed, depletionEffectPrefab = scene.Add("puff") })
            .Learn(null, null));
        var thing = World.Scenes.Find<DepletableObjectBehaviour>()!;
        stage.Wait(seconds);
        Assert.Equal(isThere, thing.GameObject.IsActive);
        thing.Reset();
        for (int tap = 0; tap < 2; tap++) thing.Tap();
        Assert.True(thing.GameObject.IsActive);
        thing.Tap();
        Assert.False(thing.GameObject.IsActive);
    }

    [Fact]
    public void What_was_thrown_and_eaten_up_doesnt_come_back()
    {
        using var stage = Stage.Open(scene =>
        {
            GameObject slice = scene.Add("slice");
            slice.IsActive = false;
            slice.Add(new DepletableObjectBehaviour { tapLimit = 1, depletionEffectPrefab = scene.Add("puff") }, d => d.Learn(null, null));
            scene.Add(new PeriodicSpawnerBehaviour { mySpawnPrefab = slice });
        });
        PeriodicSpawnerBehaviour toaster = World.Scenes.Find<PeriodicSpawnerBehaviour>()!;
        toaster.Throw();
        toaster.GameObject.GetInChildren<DepletableObjectBehaviour>()!.Tap();
        stage.Frame();
        Assert.Empty(toaster.GameObject.GetAllInChildren<IReusable>(includeInactive: true));
    }

    [Fact]
    public void A_long_row_of_candies_climbs_the_scale_again_and_again()
    {
        Clip[] scale = [new(1), new(1), new(1)];
        using var stage = Stage.Open(scene => scene.Add(new CandyChime { notes = scale }));
        var heard = new List<int>();
        World.Current.Mixer.Ordered = (_, order) => heard.Add(Array.IndexOf(scale, order.Clip));
        for (int candy = 0; candy < 5; candy++)
        {
            World.Scenes.Find<CandyChime>()!.Ring();
            stage.Frame();
        }
        Assert.Equal([0, 1, 2, 0, 1], heard);
    }

    [Fact]
    public void A_finger_bursts_a_ball_of_wool()
    {
        using var stage = Stage.Open(scene => scene.Add<Rigidbody2D>().GameObject.Add(
            new TouchableRollableBehaviour { tapAudio = new Clip(1), myDestroyEffect = scene.Add("fluff") }));
        var ball = World.Scenes.Find<TouchableRollableBehaviour>()!;
        ball.Tap();
        Assert.False(ball.GameObject.IsActive);
    }

    [Fact]
    public void What_hangs_comes_down_at_a_tap_and_hangs_again_where_it_stands_next()
    {
        using Stage stage = RoadScene.Open(out _);
        GameObject line = World.Scenes.Find("line")!;
        var sock = line.GetInChildren<TouchableDecorationBehaviour>()!;
        stage.Wait(1);
        Assert.InRange(sock.Position.Y, 2.3f, 2.6f);
        sock.Tap();
        stage.Wait(2);
        Assert.InRange(sock.Position.Y, -1, 2);

        line.Position += new Vector3(50, 0, 0);
        foreach (IReusable part in line.GetAllInChildren<IReusable>()) part.Reset();
        stage.Wait(2);
        Assert.InRange(sock.Position.Y, 2.3f, 2.6f);
    }

    [Fact]
    public void A_trampoline_throws_whoever_falls_on_it_as_often_as_they_do()
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle);
        stage.Wait(0.5f);
        var jelly = new GameObject("jelly").Add<Counting>();
        jelly.GameObject.Add(new BoxCollider2D { Size = new Vector2(20, 2), IsTrigger = true });
        jelly.GameObject.Add<TrampolineBehaviour>();
        foreach (Rigidbody2D body in vehicle.GetAllInChildren<Rigidbody2D>()) body.Velocity = new Vector2(0, 8);
        stage.Wait(6);
        Assert.True(jelly.Times > 1);
    }

    /// <summary>After a repair, or when it was turned over. In the air its wheels find no hold.</summary>
    [Theory]
    [InlineData(1), InlineData(4), InlineData(5)]
    public void A_vehicle_that_is_set_down_on_a_trampoline_gets_off_it(int number)
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle, number: number);
        stage.Wait(1.2f);
        GameObject jelly = new GameObject("jelly") { Position = new Vector3(0, 1.1f, 0) }.Add<Counting>().GameObject;
        jelly.Add(new BoxCollider2D { Size = new Vector2(3.6f, 1.8f), IsTrigger = true });
        jelly.Add<TrampolineBehaviour>();
        vehicle.Position += new Vector3(0, 1.5f, 0);
        vehicle.Need<VehicleEngine>().EnableGas();
        stage.Wait(6);
        Assert.InRange(vehicle.Position.X, 4, 100);
    }

    /// <summary>Against a vehicle that rolls to the right at 5.</summary>
    [Theory]
    [InlineData(-6, true, 0, 1 / 6f, 4)]
    [InlineData(6, true, 0, 1 / 6f, 5)]
    [InlineData(6, false, 0, 1 / 6f, 6)]
    [InlineData(-6, true, 2, 1, 2)]
    public void Air_that_only_slows_never_drives_anybody_and_lets_the_slowest_through(
        float force, bool slowOnly, float slowest, float seconds, float speed)
    {
        using Stage stage = Stage.Open(scene =>
        {
            GameObject vehicle = scene.Add("vehicle");
            vehicle.Tag = "Player";
            vehicle.Add<VehicleForceCameraFollow>();
            vehicle.Add(new Rigidbody2D { GravityScale = 0 });
            vehicle.Add(new CircleCollider2D { Radius = 0.5f });
            GameObject air = scene.Add("air");
            air.Add(new BoxCollider2D { Size = new Vector2(100, 9), IsTrigger = true });
            air.Add(new WindForceAreaBehaviour { force = new Vector2(force, 0), SlowOnly = slowOnly, slowest = slowest });
        });
        Rigidbody2D body = World.Scenes.FindTagged("Player")!.Need<Rigidbody2D>();
        body.Velocity = new Vector2(5, 0);
        stage.Wait(seconds);
        Assert.InRange(body.Velocity.X, speed - 0.2f, speed + 0.2f);
    }

    sealed class Counting : TouchableObjectBehaviour
    {
        public int Times { get; private set; }

        protected override void React() => Times++;
    }
}
