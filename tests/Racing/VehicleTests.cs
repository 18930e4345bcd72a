using Pao.Racing;

namespace Pao.Tests.Racing;

public class VehicleTests
{
    [Fact]
    public void It_pulls_away_rolls_on_stands_on_the_brakes_and_backs_up_only_so_far()
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle);
        var (engine, brakes, body) = (vehicle.Need<VehicleEngine>(), vehicle.Need<VehicleBrakes>(), vehicle.Need<Rigidbody2D>());
        stage.Wait(1.2f);
        Assert.InRange(vehicle.Position.X, -0.1f, 0.1f);

        engine.EnableGas();
        stage.Wait(4);
        float speed = body.Velocity.X;
        Assert.InRange(speed, 6, 9);

        engine.DisableGas();
        stage.Wait(0.5f);
        Assert.InRange(body.Velocity.X, speed * 0.6f, speed);

        brakes.EnableBrakes();
        stage.Wait(3);
        Assert.InRange(body.Velocity.X, -9, 0.5f);
        float farthest = vehicle.Position.X;
        stage.Wait(12);
        Assert.InRange(farthest - vehicle.Position.X, 18, 26);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Whoever_holds_both_pedals_drives_on_and_stands_once_the_gas_is_lifted(int number)
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle, number: number);
        var (engine, body) = (vehicle.Need<VehicleEngine>(), vehicle.Need<Rigidbody2D>());
        stage.Wait(1.2f);
        engine.EnableGas();
        stage.Wait(5);
        vehicle.Need<VehicleBrakes>().EnableBrakes();
        stage.Wait(10);
        Assert.InRange(body.Velocity.X, 2, 12);
        engine.DisableGas();
        stage.Wait(3);
        Assert.InRange(body.Velocity.X, -9, 0.5f);
    }

    [Fact]
    public void Who_rests_and_rocks_in_a_dip_stays_on_the_ground_and_who_holds_the_gas_in_vain_is_lifted()
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle, x => 1.3f * (1 - MathF.Cos(x * 0.7f)));
        VehicleEngine engine = vehicle.Need<VehicleEngine>();
        stage.Wait(8);
        float rest = vehicle.Position.Y, highest = rest;
        for (int tap = 0; tap < 12; tap++)
        {
            engine.EnableGas();
            Play(0.2f);
            engine.DisableGas();
            Play(0.8f);
        }
        Assert.InRange(highest - rest, 0, 0.3f);

        engine.EnableGas();
        Play(8);
        Assert.InRange(highest - rest, 1, 2);

        void Play(float seconds)
        {
            for (float time = 0; time < seconds; time += 0.1f, highest = Math.Max(highest, vehicle.Position.Y)) stage.Wait(0.1f);
        }
    }

    public static TheoryData<string> Vehicles => [.. Rig.All.Select(rig => rig.Name)];

    /// <summary>Half-way up the steepest even waves of all tracks.</summary>
    [Theory]
    [MemberData(nameof(Vehicles))]
    public void Whoever_has_stopped_on_a_slope_gets_over_it_by_holding_the_gas(string name)
    {
        TerrainRule steepest = Tracks.All.SelectMany(land => land.Ground())
            .Where(rule => rule.SelectedTerrainStyle == TerrainRule.TerrainStyle.Repeated).MaxBy(rule => Climb(rule, 0.01f))!;
        int number = Rig.All.Index().First(rig => rig.Item.Name == name).Index;
        using Stage stage = RoadScene.Open(out GameObject vehicle, x => Climb(steepest, x), number);
        stage.Wait(1.2f);
        vehicle.Need<VehicleEngine>().EnableGas();
        stage.Wait(6);
        Assert.InRange(vehicle.Position.X, steepest.MaximumKeyVertexSpacing, 100);

        static float Climb(TerrainRule rule, float x) => x * MathF.Tan(MathHelper.ToRadians(rule.Angle))
            + rule.MaximumKeyVertexHeight / 2 * MathF.Sin(MathF.PI * x / rule.MaximumKeyVertexSpacing);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void It_jumps_only_from_the_ground_and_lands_on_its_wheels(int number)
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle, number: number);
        var jumper = vehicle.GetInChildren<VehicleJumperBehaviour>()!;
        stage.Wait(1.2f);
        float rest = vehicle.Position.Y;
        jumper.Jump();
        stage.Wait(0.4f);
        float top = vehicle.Position.Y;
        jumper.Jump();
        stage.Wait(3);
        Assert.InRange(top - rest, 0.4f, 4);
        Assert.InRange(vehicle.Position.Y - rest, -0.1f, 0.1f);
        Assert.InRange(vehicle.Angle, -5, 5);
    }

    [Theory]
    [InlineData(180)]
    [InlineData(90)]
    [InlineData(-90)]
    public void Whoever_lies_on_the_roof_the_tail_or_the_nose_is_soon_on_the_wheels_again(float angle)
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle);
        vehicle.Angle = angle;
        stage.Wait(5);
        Assert.InRange(vehicle.Angle, -5, 5);
    }

    [Fact]
    public void A_lost_wheel_comes_back_by_itself_and_a_lost_and_vanished_one_does_no_harm()
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle);
        var wheels = vehicle.GetAllInChildren<VehicleTire>();
        Vector3 place = wheels[0].LocalPosition;
        stage.Wait(0.5f);
        wheels[0].BreakWheel();
        stage.Wait(0.3f);
        Assert.False(wheels[0].GameObject.IsWithin(vehicle));
        stage.Wait(8);
        Assert.False(wheels[0].IsWheelBroken());
        Assert.InRange(Vector3.Distance(wheels[0].LocalPosition, place), 0, 0.2f);

        wheels[0].BreakWheel();
        wheels[1].BreakWheel();
        stage.Wait(0.3f);
        wheels[1].GameObject.Destroy();
        stage.Wait(8);
        Assert.False(wheels[0].IsWheelBroken());
        Assert.Equal(Freeze2D.None, vehicle.Need<Rigidbody2D>().Freeze);
    }

    /// <summary>It hops on for as long as the race lasts.</summary>
    [Theory]
    [InlineData(5, 1)]
    [InlineData(30, 0)]
    public void A_lost_part_is_heard_while_it_is_seen(float x, int times)
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add<Camera>();
            GameObject part = scene.Add("part");
            part.Position = new Vector3(x, 0, 0);
            part.Add<Rigidbody2D>();
            part.Add(new LoosePart { hop = 3, noise = new Clip(1) });
        });
        int sounds = 0;
        stage.World.Mixer.Ordered = (_, order) => sounds += order.Kind is OrderKind.Start or OrderKind.OneShot ? 1 : 0;
        World.Scenes.Find<LoosePart>()!.Begin();
        stage.Wait(1);
        Assert.Equal(times, sounds);
    }

    [Theory]
    [InlineData(4, 0.2f)]
    [InlineData(6, 0.5f)]
    public void Pedals_turn_more_slowly_than_a_drum(int number, float share)
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle, number: number);
        var spinning = vehicle.GetInChildren<WhirlsBehaviour>()!;
        float angle = spinning.GameObject.LocalAngle;
        vehicle.Need<VehicleEngine>().currentPower = 600;
        stage.Frame();
        Assert.InRange(angle - spinning.GameObject.LocalAngle, 9.9f * share, 10 * share);
    }

    [Fact]
    public void One_that_was_only_looked_at_can_drive_again()
    {
        using Stage stage = RoadScene.Open(out GameObject vehicle);
        var settings = vehicle.Need<VehicleGarageSettings>();
        Assert.InRange(Drive(settings.EnableGarageSettings), -0.1f, 0.1f);
        Assert.InRange(Drive(settings.DisableGarageSettings), 3, 30);

        float Drive(Action change)
        {
            change();
            float start = vehicle.Position.X;
            vehicle.Need<VehicleEngine>().EnableGas();
            stage.Wait(3);
            return vehicle.Position.X - start;
        }
    }
}
