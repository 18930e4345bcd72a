using Pao.Racing;

namespace Pao.Tests;

public sealed class RaceTests : PlayedGame
{
    [Fact]
    public void A_finger_that_waits_on_the_pedal_before_the_race_begins_drives_off_until_the_goal()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Race 0");
        stage.Wait(0.5f);
        stage.Press(1500, 120);
        stage.Wait(8);
        GameObject vehicle = World.Scenes.Find<GameController>()!.currentPlayerVehicle;
        Assert.True(vehicle.Need<Rigidbody2D>().Velocity.X > 2);
        for (int second = 0; second < 12; second++, stage.Wait(1)) Assert.False(World.Scenes.Find<GameKit>()!.hand.IsShowing);

        stage.Release();
        Assert.False(vehicle.Need<VehicleEngine>().isAccelerating);

        World.Scenes.Find<GameController>()!.FinishRace();
        stage.Press(1500, 120);
        stage.Frame(2);
        Assert.False(vehicle.Need<VehicleEngine>().isAccelerating);
    }

    [Fact]
    public void An_arrow_points_at_the_pedal_until_a_foot_has_rested_there()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Race 0");
        stage.Wait(3);
        TutorialLureBehaviour lure = World.Scenes.Find<TutorialLureBehaviour>()!;
        foreach ((float time, float left) in (ReadOnlySpan<(float, float)>)[(0.2f, 1), (0.2f, 1), (1, 0)])
        {
            stage.Press(1500, 120);
            stage.Wait(time);
            stage.Release();
            stage.Wait(0.5f);
            Assert.Equal(left, lure.LocalScale.X);
            Assert.Equal(left == 1, Picking.At(new Vector2(1480, 340)) == lure.GameObject);
        }
    }

    [Fact]
    public void A_tunnel_is_dark_and_echoes_for_who_drives_in_and_not_for_who_rolls_out_again()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Race 3");
        stage.Wait(3);
        GameController race = World.Scenes.Find<GameController>()!;
        Vector3 mouth = World.Scenes.FindAll<TunnelHideFrontBehaviour>().MinBy(door => door.Position.X)!.Position;
        TunnelLightingController light = race.Need<TunnelLightingController>();
        foreach ((float from, float way, Color air) in new[] { (-5f, 9f, light.tunnelSceneLight), (4, -9, Color.White) })
        {
            Rigidbody2D body = race.currentPlayerVehicle.Need<Rigidbody2D>();
            for (float share = 0; share <= 1; share += 0.05f)
            {
                race.currentPlayerVehicle.Position = mouth + new Vector3(from + way * share, 1.5f, 0);
                body.Velocity = Vector2.Zero;
                stage.Frame(2);
            }
            Assert.Equal((air, way > 0), (light.Dark!.Air, race.Atmosphere is not null));
        }
    }

    [Fact]
    public void The_start_is_called_when_it_can_be_heard()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Flag");
        float? volume = null;
        for (int frame = 0; frame < 240; frame++, stage.Frame())
            if (World.Scenes.Find<Starter>() is { nuli.IsTalking: true }) volume ??= Sound.Volume;
        Assert.InRange(volume!.Value, 0.4f, 1);
    }

    [Fact]
    public void Who_loses_the_lamp_in_a_tunnel_sits_in_the_dark()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Race 3");
        stage.Wait(3);
        GameController race = World.Scenes.Find<GameController>()!;
        GameObject part = race.currentPlayerVehicle.GetInChildren<BreakableVehiclePartBehaviour>()!.GameObject;
        part.Add<PlayerLampBehaviour>();
        TunnelLightingController light = race.Need<TunnelLightingController>();
        light.SetTunnelLightPercent(1);
        Assert.Equal(light.tunnelSceneLightWithLamp, light.Dark!.Air);
        part.Get<Joint2D>()!.BreakForce = 0;
        stage.Wait(0.1f);
        Assert.Equal(light.tunnelSceneLight, light.Dark.Air);
    }

    [Fact]
    public void Closing_the_window_in_a_race_keeps_its_candies()
    {
        OpenGarage(experience: 10, afterRace: false);
        GoTo("Race 0");
        stage.Wait(2);
        GeneralSettings.playerExperience = 60;
        stage.World.Quit();
        PersistentStatsController.LoadPlayerStats();
        Assert.Equal(60, GeneralSettings.playerExperience);
    }

    [Fact]
    public void Who_stands_for_long_is_offered_help_and_the_pedals_sleep_while_it_works()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Race 0");
        stage.Wait(5);
        Assert.False(World.Scenes.Find<RepairButtonAutoDisable>()!.myRepairButton.IsActive);
        stage.Wait(5);
        stage.Tap(World.Scenes.Find<RepairButtonAutoDisable>()!.myRepairButton);
        stage.Wait(0.5f);
        Assert.All(World.Scenes.FindAll<Dozing>(), control => Assert.True(control.isDisabled));
        Assert.False(World.Scenes.Find<RepairButtonAutoDisable>()!.myRepairButton.IsActive);
        stage.Wait(5);
        Assert.All(World.Scenes.FindAll<Dozing>(), control => Assert.False(control.isDisabled));
    }

    [Fact]
    public void A_reduced_build_has_no_candies_on_the_road()
    {
        GeneralSettings.disableExtras = true;
        OpenGarage(experience: 300, afterRace: false);
        Assert.Null(World.Scenes.Find<ProgressSceneButton>());
        GoTo("Race 0");
        stage.Wait(3);
        Assert.NotNull(World.Scenes.Find<TouchableCharacterBehaviour>());
        Assert.Null(World.Scenes.Find<CollectibleItemBehaviour>());
        Assert.Null(World.Scenes.Find<CandyJar>());
    }

    [Fact]
    public void Fingers_on_the_vehicle_take_nothing_off_that_another_one_holds_and_those_on_chicks_dont_jump()
    {
        GameObject vehicle = Start();
        var (engine, jumper) = (vehicle.Need<VehicleEngine>(), vehicle.GetInChildren<VehicleJumperBehaviour>()!);
        stage.Press(1500, 120);
        Assert.True(engine.isAccelerating);

        stage.Finger(1).Tap(OnScreen(vehicle.GetInChildren<DroppablePassengerBehaviour>()!.Position + new Vector3(0, 0.3f, 0)));
        Assert.Equal((true, false), (engine.isAccelerating, jumper.hasJustJumped));

        Vector2 side = OnScreen(vehicle.Position + new Vector3(0, 0.1f, 0));
        stage.Finger(1).Tap(side);
        Assert.Equal((true, true), (engine.isAccelerating, jumper.hasJustJumped));

        stage.Finger(1).Drag(side, side + new Vector2(200, 0), 0.3f);
        Assert.True(engine.isAccelerating);
        stage.Release();
        Assert.False(engine.isAccelerating);
    }

    /// <summary>Small fingers slide a little as they tap.</summary>
    [Fact]
    public void Who_drives_with_a_finger_on_the_vehicle_goes_on_when_another_one_has_tapped_it()
    {
        GameObject vehicle = Start();
        Vector2 side = OnScreen(vehicle.Position + new Vector3(0, 0.1f, 0));
        stage.Press(side.X, side.Y);
        stage.MoveTo(side.X + 300, side.Y, 0.3f);
        stage.Wait(1.5f);
        Vector2 chick = OnScreen(vehicle.GetInChildren<DroppablePassengerBehaviour>()!.Position + new Vector3(0, 0.3f, 0));
        stage.Finger(1).Drag(chick, chick + new Vector2(30, 0), 0.1f);
        stage.Wait(0.5f);
        Assert.True(vehicle.Need<VehicleEngine>().isAccelerating);
        stage.Release();
        Assert.False(vehicle.Need<VehicleEngine>().isAccelerating);
    }

    /// <summary>Its face is the first that is touched, and the vehicle's own shape ends below it.</summary>
    [Fact]
    public void Who_pushes_the_driver_drives_and_who_taps_it_jumps()
    {
        GameObject vehicle = Start();
        Vector2 face = OnScreen(vehicle.FindAnywhere("driver")!.Position + new Vector3(0, 0.5f, 0));
        stage.Press(face.X, face.Y);
        stage.MoveTo(face.X + 300, face.Y, 0.3f);
        Assert.True(vehicle.Need<VehicleEngine>().isAccelerating);
        stage.Release();
        stage.Wait(3);
        stage.Finger().Tap(OnScreen(vehicle.FindAnywhere("driver")!.Position + new Vector3(0, 0.5f, 0)));
        Assert.True(vehicle.GetInChildren<VehicleJumperBehaviour>()!.hasJustJumped);
    }

    /// <summary>What answers taps hears of the finger that leaves it, in place of the vehicle.</summary>
    [Fact]
    public void A_drag_that_begins_on_a_worn_decoration_ends_with_the_finger()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        stage.Tap(Button<DecorationSelectButtonBehaviour>(1).GameObject);
        GoTo("Race 0");
        stage.Wait(3);
        GameObject vehicle = World.Scenes.Find<GameController>()!.currentPlayerVehicle;
        (bool Gas, bool Brakes) Pedals() => (vehicle.Need<VehicleEngine>().isAccelerating, vehicle.Need<VehicleBrakes>().isDecelerating);
        foreach (float way in (float[])[200, -200])
        {
            Vector2 duck = ScriptedFinger.PlaceOf(vehicle.GetInChildren<Duck>()!.GameObject);
            stage.Press(duck.X, duck.Y);
            stage.MoveTo(duck.X + way, duck.Y, 0.3f);
            Assert.Equal((way > 0, way < 0), Pedals());
            stage.Release();
            Assert.Equal((false, false), Pedals());
        }
    }

    [Fact]
    public void A_mended_vehicle_stands_also_when_a_finger_has_dragged_it_all_the_while()
    {
        GameObject vehicle = Start();
        stage.Press(OnScreen(vehicle.Position + new Vector3(0, 0.1f, 0)).X, OnScreen(vehicle.Position + new Vector3(0, 0.1f, 0)).Y);
        stage.MoveTo(1700, 500, 0.2f);
        World.Scenes.Find<PlayerInputController>()!.RepairFlip();
        stage.Wait(4);
        Assert.Equal(0, vehicle.Need<VehicleEngine>().currentPower);
        stage.Release();
    }

    [Fact]
    public void A_chick_pedals_each_time_a_race_opens()
    {
        OpenGarage(experience: 0, afterRace: false);
        for (int i = 0; i < 2; i++)
        {
            GoTo("Flag");
            stage.Wait(4.7f);
            GameObject indicator = Template("Garage").Need<SceneBehaviour>().loadingIndicator;
            Assert.Equal((true, 1), (indicator.IsActive, indicator.LocalScale.X));
            stage.Wait(4);
            Assert.False(indicator.IsActive);
        }
    }

    [Fact]
    public void A_chick_pedals_while_a_screen_is_still_being_painted()
    {
        OpenGarage(experience: 0, afterRace: false);
        GameObject indicator = Template("Garage").Need<SceneBehaviour>().loadingIndicator;
        var painting = new TaskCompletionSource();
        Template("Track choice").Need<SceneBehaviour>().painting = painting.Task;
        GoTo("Track choice");
        stage.Wait(6);
        Assert.Equal(("Garage(Clone)", true), (ScreenChain.Current!.Name, indicator.IsActive));
        painting.SetResult();
        stage.Wait(0.2f);
        Assert.Equal("Track choice(Clone)", ScreenChain.Current!.Name);
        stage.Wait(3);
        Assert.False(indicator.IsActive);
    }

    [Fact]
    public void A_high_and_long_jump_shows_both_measures()
    {
        Start();
        TrickInfoController info = World.Scenes.Find<TrickInfoController>()!;
        info.ShowJumpHeight("1.7");
        info.ShowJumpDistance("3");
        stage.Wait(1);
        Assert.Equal(["1.7 m", "3 m"], info.plates.Where(plate => plate.LocalScale.X > 0.5f).Select(plate => plate.label.Text));
    }

    [Fact]
    public void A_trick_counts_again_after_a_while_and_says_how_far_or_long_it_was()
    {
        var tricks = Start().Need<VehicleTricksController>();
        World.Scenes.Find<RaceClockController>()!.StartRaceClock();
        TrickInfoController info = World.Scenes.Find<TrickInfoController>()!;
        GeneralSettings.collectedTricks.Clear();
        foreach (float pause in (float[])[0.5f, tricks.flyLongRecoverDelay, 0])
        {
            tricks.CheckFlyLongTrick(8);
            stage.Wait(pause);
        }
        Assert.Equal(2, GeneralSettings.collectedTricks.Count);
        tricks.wheelieTimeMinimum = -1; // Standing still is enough.
        stage.Wait(0.1f);
        Assert.Equal(["4 m", "0 s"], info.plates.Select(plate => plate.label.Text).Where(text => text != ""));
    }

    GameObject Start()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Race 0");
        stage.Wait(3);
        return World.Scenes.Find<GameController>()!.currentPlayerVehicle;
    }
}
