using Pao.Racing;

namespace Pao.Tests;

public sealed class GarageTests : PlayedGame
{
    [Fact]
    public void What_was_earned_comes_back_also_from_a_save_that_knows_fewer_tracks()
    {
        GeneralSettings.playerExperience = 321;
        GeneralSettings.unlockedDifficulties = [true, true, false, true];
        bool[] vehicles = GeneralSettings.unlockedVehicles = [true, true, true, false, false, false, false],
            helmets = GeneralSettings.unlockedHelmets = [true, true, false, false, true, false, false, true, false, false],
            decorations = GeneralSettings.unlockedDecorations = [true, true, false, true, false, false, false, false, false, false, true];
        PersistentStatsController.SavePlayerStats();
        GeneralSettings.playerExperience = 0;
        GeneralSettings.unlockedDifficulties = GeneralSettings.unlockedVehicles = [];
        GeneralSettings.unlockedHelmets = GeneralSettings.unlockedDecorations = [];

        PersistentStatsController.LoadPlayerStats();
        VersionChangesController.UpdateSaveDataForVersionChanges();
        Assert.Equal(321, GeneralSettings.playerExperience);
        Assert.Equal([true, true, false, true, false], GeneralSettings.unlockedDifficulties[..5]);
        Assert.Equal<bool[]>([vehicles, helmets, decorations],
            [GeneralSettings.unlockedVehicles[..7], GeneralSettings.unlockedHelmets, GeneralSettings.unlockedDecorations]);
    }

    [Fact]
    public void A_vehicle_may_come_back_as_it_was_and_any_choice_mends_it()
    {
        OpenGarage(experience: 0, afterRace: false);
        Template("Garage").Need<VehiclesController>().usePersistentVehicleDamage = true;
        GoTo("Race 0");
        stage.Wait(3);
        GameController race = World.Scenes.Find<GameController>()!;
        race.currentPlayerVehicle.GetInChildren<VehicleTire>()!.BreakWheel();
        stage.Wait(0.3f);
        race.FinishRace();
        GoTo("Garage");
        stage.Wait(2.5f);
        VehiclesController garage = World.Scenes.Find<VehiclesController>()!;
        Assert.Single(garage.currentVehicle!.GetAllInChildren<VehicleTire>());
        Assert.True(GeneralSettings.playerVehicleIsOld);

        garage.SelectVehicle(0);
        Assert.Equal(2, garage.currentVehicle!.GetAllInChildren<VehicleTire>().Count);
        Assert.False(GeneralSettings.playerVehicleIsOld);
    }

    [Fact]
    public void Dust_flies_up_when_a_chosen_vehicle_lands_on_the_cake()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        VehiclesController garage = World.Scenes.Find<VehiclesController>()!;
        garage.SelectVehicle(1);
        float? height = null;
        for (int frame = 0; frame < 90; frame++, stage.Frame())
            if (garage.GameObject.GetInChildren<SuicidalBehaviour>() is not null) height ??= garage.currentVehicle!.Position.Y;
        Assert.Equal(garage.currentVehicle!.Position.Y, height!.Value, 0.2f);
    }

    [Fact]
    public void Who_has_an_older_save_keeps_what_was_open_and_sees_later_things_open()
    {
        OpenGarage(experience: 5000, afterRace: false, lostKey: "TokkeliKurvasti_UnlockedDecorations_DLC");
        stage.Wait(1);
        Assert.False(Button<DecorationSelectButtonBehaviour>(7).isLocked);
        Assert.True(Button<DecorationSelectButtonBehaviour>(8).isLocked);
    }

    /// <summary>Enough candies for two helmets and three decorations: one of each kind opens, the cheapest.</summary>
    [Fact]
    public void After_a_race_the_next_thing_of_each_kind_opens_and_the_rest_waits()
    {
        OpenGarage(experience: 330, afterRace: true);
        stage.Wait(5);
        Assert.Equal([true, true, true, false, false], GeneralSettings.unlockedHelmets[..5]);
        Assert.Equal([true, true, true, false, false], GeneralSettings.unlockedDecorations[..5]);
        Assert.False(Button<HelmetSelectButtonBehaviour>(2).isLocked);
        Assert.True(Button<HelmetSelectButtonBehaviour>(3).isLocked);
    }

    [Fact]
    public void The_way_to_begin_anew_opens_before_everybody_once_a_race_has_earned_it()
    {
        OpenGarage(experience: 60, afterRace: false);
        GeneralSettings.playerExperience = 100;
        Assert.Equal((true, false), Visit());
        Assert.Equal((false, false), Visit());

        (bool AtFirst, bool Later) Visit()
        {
            GoTo("Garage");
            stage.Wait(1.5f);
            ProgressSceneButton anew = World.Scenes.Find<ProgressSceneButton>()!;
            bool wasLocked = anew.isLocked;
            stage.Wait(2.5f);
            return (wasLocked, anew.isLocked);
        }
    }

    [Fact]
    public void Without_a_race_nothing_new_opens()
    {
        OpenGarage(experience: 5000, afterRace: false);
        stage.Wait(5);
        Assert.True(Button<VehicleSelectButtonBehaviour>(2).isLocked);
        Assert.False(Button<VehicleSelectButtonBehaviour>(1).isLocked);
    }

    /// <summary>At one and a half times the price, the last vehicle needs 2175.</summary>
    [Fact]
    public void Without_a_limit_all_that_was_earned_opens_together_and_uses_up_nothing()
    {
        OpenGarage(experience: 2174, afterRace: false);
        UnlockController unlocks = Template("Garage").Need<UnlockController>();
        (unlocks.limitUnlockToOne, unlocks.unlockValueMultiplier) = (false, 1.5f);
        GeneralSettings.canUnlockNewVehicle = true;
        GoTo("Garage");
        stage.Wait(6);
        Assert.Equal([true, true, true, true, true, true, false], GeneralSettings.unlockedVehicles);
        Assert.True(GeneralSettings.canUnlockNewVehicle);
    }

    [Fact]
    public void Decorations_can_be_tapped_or_dragged_on_and_dragged_off_and_come_along()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        var balloon = Button<DecorationSelectButtonBehaviour>(0);
        stage.Tap(balloon.GameObject);
        stage.Wait(0.5f);
        Assert.Single(World.Scenes.FindAll<DecorationObjectBehaviour>());

        GameObject worn = World.Scenes.FindAll<DecorationObjectBehaviour>().Single().GameObject;
        stage.Drag(OnScreen(worn.ToWorld(new Vector3(0, 0.8f, 0))), new Vector2(200, 900));
        stage.Wait(0.5f);
        Assert.Empty(World.Scenes.FindAll<DecorationObjectBehaviour>());
        Assert.True(balloon.picture.IsActive);

        DecorationAttachPoint nose = World.Scenes.FindAll<DecorationAttachPoint>().First(point => point.attachPointIndex == 0);
        Vector2 shelf = OnScreen(balloon.Position + new Vector3(0, 0.4f, 0));
        stage.Finger().Press(shelf);
        stage.Finger().MoveTo(OnScreen(nose.Position), 0.5f);
        stage.Finger(1).Tap(shelf);
        Assert.True(balloon.picture.IsActive, "A tap on its shelf takes it out of the hand.");
        stage.Release();
        Assert.Equal([0], GeneralSettings.decorationAttachPointIndex);

        World.Scenes.Find<SceneBehaviour>()!.PressButton();
        stage.Wait(2);
        Assert.Single(World.Scenes.FindAll<DecorationObjectBehaviour>());

        World.Scenes.Load(new RacingScene());
        stage.Wait(5);
        Assert.Single(World.Scenes.FindAll<DecorationObjectBehaviour>());
    }

    [Fact]
    public void Whoever_touches_its_empty_place_on_the_shelf_doesnt_hold_what_another_one_puts_on()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        DecorationAttachPoint nose = World.Scenes.FindAll<DecorationAttachPoint>().First(point => point.attachPointIndex == 0);
        Vector2 shelf = OnScreen(Button<DecorationSelectButtonBehaviour>(0).Position + new Vector3(0, 0.4f, 0));
        stage.Finger().Press(shelf);
        stage.Finger(1).Press(shelf);
        stage.Finger().MoveTo(OnScreen(nose.Position), 0.3f);
        stage.Finger(1).MoveTo(shelf + new Vector2(30, 0), 0.1f);
        stage.Finger().Release();
        Assert.Equal([0], GeneralSettings.decorationAttachPointIndex);
    }

    /// <summary>The mug. Half a melon still costs something.</summary>
    [Fact]
    public void A_helmet_let_go_over_a_head_is_worn_another_flies_home_and_a_locked_one_stays()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        HelmetsController garage = World.Scenes.Find<HelmetsController>()!;
        Vector3 chick = garage.Heads.First(head => !head.isDriver).Position, nowhere = new(0, 3, 0);
        Assert.Equal([0, 0, 1, 1, 0], new[] { (1, nowhere), (2, chick), (1, chick), (0, nowhere), (0, garage.mannequinHelmet.Position) }
            .Select(drag =>
            {
                var button = Button<HelmetSelectButtonBehaviour>(drag.Item1);
                Vector3 home = button.picture.LocalPosition;
                stage.Drag(OnScreen(button.Position + new Vector3(0, 0.4f, 0)), OnScreen(drag.Item2));
                stage.Wait(0.6f);
                Assert.InRange(Vector3.Distance(home, button.picture.LocalPosition), 0, 0.01f);
                Assert.All(garage.helmetButtons, helmet =>
                    Assert.Equal(helmet.index != GeneralSettings.helmet!.helmetIndex, helmet.picture.IsActive));
                return GeneralSettings.helmet!.helmetIndex;
            }));
    }

    /// <summary>Each finger has its own, and what is let go near the vehicle stays on it.</summary>
    [Fact]
    public void Two_fingers_move_two_decorations()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        for (int i = 0; i < 2; i++)
        {
            stage.Tap(Button<DecorationSelectButtonBehaviour>(i).GameObject);
            stage.Wait(0.5f);
        }
        Vector2[] places = PlacesOfDecorations();
        stage.Finger(0).Press(places[0]);
        stage.Finger(1).Press(places[1]);
        stage.Finger(0).MoveTo(new Vector2(200, 900), 0.3f);
        stage.Finger(1).MoveTo(places[1] + new Vector2(30, 30), 0.3f);
        stage.Finger(0).Release();
        stage.Frame(2);
        stage.Finger(1).Release();
        stage.Wait(0.5f);
        Assert.Equal([1], World.Scenes.FindAll<DecorationRemoveButtonBehaviour>().Select(decoration => decoration.decorationIndex));
    }

    [Fact]
    public void Each_finger_takes_its_own_decoration_off_also_after_a_helmet_was_chosen()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        SelectButtonBehaviour[] things =
            [Button<DecorationSelectButtonBehaviour>(0), Button<DecorationSelectButtonBehaviour>(1),
                Button<HelmetSelectButtonBehaviour>(1)];
        foreach (SelectButtonBehaviour thing in things)
        {
            stage.Tap(thing.GameObject);
            stage.Wait(0.5f);
        }
        Vector2[] places = PlacesOfDecorations();
        for (int i = 0; i < 2; i++)
        {
            stage.Finger(i).Press(places[i]);
            stage.Finger(i).MoveTo(new Vector2(200 + 100 * i, 900), 0.3f);
        }
        stage.Finger(0).Release();
        Assert.All(World.Scenes.FindAll<GarageDecorationDropPoint>(), place => Assert.True(place.myHighlight.IsActive));
        stage.Finger(1).Release();
        stage.Wait(0.5f);
        Assert.Empty(World.Scenes.FindAll<DecorationObjectBehaviour>());
        Assert.All(World.Scenes.FindAll<GarageDecorationDropPoint>(), place => Assert.False(place.myHighlight.IsActive));
        Assert.Empty(GeneralSettings.decorationAttachment);
    }

    [Fact]
    public void Who_backs_into_the_garage_with_a_kept_vehicle_finds_one_of_its_kind()
    {
        OpenGarage(experience: 0, afterRace: false);
        Template("Garage").Need<VehiclesController>().usePersistentVehicleDamage = true;
        stage.Wait(1);
        World.Scenes.Find<VehiclesController>()!.SelectVehicle(1);
        GoTo("Race 0");
        stage.Wait(3);
        World.Scenes.Find<GameController>()!.FinishRace();
        GoTo("Garage");
        stage.Wait(2.5f);
        GoTo("Race 0");
        stage.Wait(3);
        World.Scenes.Find<GameController>()!.AbortRace();
        stage.Wait(2.5f);
        Assert.StartsWith("slipper", World.Scenes.Find<VehiclesController>()!.currentVehicle!.Name);
    }

    [Fact]
    public void Chicks_stay_in_a_vehicle_that_is_only_looked_at()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        DroppablePassengerBehaviour[] chicks = [.. World.Scenes.FindAll<DroppablePassengerBehaviour>()];
        foreach (IPointerDown chick in chicks)
            for (int i = 0; i < 3; i++)
                chick.OnPointerDown(default);
        Assert.All(chicks, chick => Assert.False(chick.hasDropped));
    }

    [Fact]
    public void Places_on_the_vehicle_light_up_while_a_decoration_is_held_and_a_full_one_takes_no_more()
    {
        OpenGarage(experience: 5000, afterRace: false);
        GeneralSettings.unlockedDecorations = [.. GeneralSettings.unlockedDecorations.Select(_ => true)];
        stage.Wait(1);
        new GameObject("developer").Add<UnlockAllButtonBehaviour>().PressButton();
        GarageDecorationDropPoint place = World.Scenes.Find<GarageDecorationDropPoint>()!;
        stage.Finger().Press(OnScreen(Button<DecorationSelectButtonBehaviour>(1).Position + new Vector3(0, 0.4f, 0)));
        stage.Finger().MoveTo(new Vector2(1300, 900), 0.3f);
        Assert.True(place.myHighlight.IsActive);
        stage.Release();
        stage.Wait(0.6f);
        Assert.False(place.myHighlight.IsActive);

        for (int i = 0; i < 4; i++)
        {
            stage.Tap(Button<DecorationSelectButtonBehaviour>(i).GameObject);
            stage.Wait(0.3f);
        }
        Assert.Equal([0, 1, 2],
            World.Scenes.FindAll<DecorationRemoveButtonBehaviour>().Select(decoration => decoration.decorationIndex).Order());

        // One that flies home arrives, also when its shelf is tapped meanwhile.
        var left = Button<DecorationSelectButtonBehaviour>(3);
        Vector3 home = left.picture.LocalPosition;
        stage.Drag(OnScreen(left.Position + new Vector3(0, 0.4f, 0)), new Vector2(1300, 900), 0.3f);
        left.PressButton();
        stage.Wait(1);
        Assert.InRange(Vector3.Distance(home, left.picture.LocalPosition), 0, 0.01f);
    }

    [Fact]
    public void Only_the_right_answer_wakes_the_button_that_begins_all_anew()
    {
        OpenGarage(experience: 300, afterRace: false);
        GoTo("Reset");
        stage.Wait(3);
        var reset = World.Scenes.Find<ResetProgressButton>()!;
        reset.Press();
        stage.Wait(4);
        Assert.Equal(300, GeneralSettings.playerExperience);

        ParentsGate gate = World.Scenes.Find<ParentsGate>()!;
        int[] factors = [.. gate.Question.Replace("=", "").Split('*').Select(int.Parse)];
        foreach (char digit in (factors[0] * factors[1]).ToString()) gate.Type(digit - '0');
        stage.Frame(3);
        Assert.Equal(300, GeneralSettings.playerExperience);
        Vector2 place = ScriptedFinger.PlaceOf(reset.GameObject);
        stage.Drag(place, place + new Vector2(0, 400));
        stage.Wait(4);
        Assert.Equal(300, GeneralSettings.playerExperience); // Who slides off it has thought better of it.
        stage.Tap(reset.GameObject);
        stage.Wait(4);
        Assert.Equal(0, GeneralSettings.playerExperience);
        Assert.False(gate.IsOpen);
    }

    [Fact]
    public void A_way_that_two_presses_chose_is_gone_once()
    {
        OpenGarage(experience: 0, afterRace: false);
        GameObject screen = World.Scenes.Find<SceneBehaviour>()!.GameObject;
        var way = screen.Add(new CountedWay { targetScene = screen, pressAudio = new Clip(1), pressEffectPrefab = new GameObject("puff") });
        way.PressButton();
        stage.Wait(1);
        way.PressButton();
        stage.Wait(3);
        Assert.Equal(1, way.Times);
    }

    [Fact]
    public void A_screen_left_twice_leads_to_one_next_screen()
    {
        OpenGarage(experience: 0, afterRace: false);
        for (int press = 0; press < 2; press++) World.Scenes.Find<SceneBehaviour>()!.PressButton();
        stage.Wait(2);
        Assert.Single(World.Scenes.FindAll<SceneBehaviour>());
    }

    [Fact]
    public void Once_a_track_is_chosen_no_other_rug_answers()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Track choice");
        stage.Wait(2.5f);
        stage.Tap(Button<DifficultyButtonBehaviour>(0).GameObject);
        Assert.All(World.Scenes.FindAll<DifficultyButtonBehaviour>(), rug => Assert.False(rug.Need<TouchEvents>().Enabled));
    }

    /// <summary>All else in the garage is dragged there, and a half rolled rug wants to be pulled.</summary>
    [Fact]
    public void A_vehicle_pulled_to_the_cake_and_a_rug_pulled_down_are_chosen_and_a_beetle_sleeps_on()
    {
        OpenGarage(experience: 0, afterRace: false);
        stage.Wait(1);
        foreach (int vehicle in (int[])[1, 2])
        {
            Vector2 place = OnScreen(Button<VehicleSelectButtonBehaviour>(vehicle).Position + new Vector3(0, 0.4f, 0));
            stage.Drag(place, new Vector2(960, 500));
            Assert.Equal(1, GeneralSettings.playerVehicleIndex);
            stage.Wait(0.3f);
        }
        Vector2 pedal = ScriptedFinger.PlaceOf(World.Scenes.Find("pedal")!);
        stage.Drag(pedal, pedal + new Vector2(0, 400)); // Meant for the shelf above it.
        Assert.False(World.Scenes.Find<SceneBehaviour>()!.isHidden);
        GoTo("Track choice");
        stage.Wait(2.5f);
        GameObject rug = Button<DifficultyButtonBehaviour>(0).GameObject;
        Vector2 hem = OnScreen(rug.Position + new Vector3(0, 0.6f, 0));
        stage.Drag(hem, hem - new Vector2(0, 300));
        Assert.False(rug.Need<TouchEvents>().Enabled);
    }

    [Fact]
    public void The_time_of_a_race_is_shown_also_when_it_gives_no_candies()
    {
        OpenGarage(experience: 20, afterRace: false);
        (GeneralSettings.collectedCandies, GeneralSettings.timeCandies, GeneralSettings.completedRaceTime) = (0, 0, 100);
        GoTo("Finish");
        stage.Wait(3);
        Assert.Equal("01:40:00", World.Scenes.Find<FinishLabel>()!.places[0].Number.Text);
    }

    [Fact]
    public void The_slowest_of_all_gets_the_snails_shell()
    {
        OpenGarage(experience: 20, afterRace: false);
        (GeneralSettings.collectedCandies, GeneralSettings.timeCandies) = (3, -1);
        GoTo("Finish");
        stage.Wait(12);
        Assert.Equal(30, GeneralSettings.playerExperience);
        Assert.Equal("+13", World.Scenes.Find<FinishCandyController>()!.thisRaceCumulativeLabel.Text);
        Assert.Equal(4, World.Scenes.FindAll<ScoreCandyTapPhysicsBehaviour>().Count());
    }

    [Fact]
    public void What_a_vehicle_wears_covers_nobodys_face()
    {
        OpenGarage(experience: 0, afterRace: false);
        VehiclesController garage = World.Scenes.Find<VehiclesController>()!;
        for (int i = 0; i < Rig.All.Count; i++)
        {
            stage.Wait(0.5f);
            garage.SetCurrentVehicle(i, spawnEffect: false, clearDecorations: true);
            const int Rocket = 10;
            garage.SetDecoration(Rocket, garage.currentVehicle!.GetInChildren<DecorationAttachPoint>()!);
            Assert.True(OrdersOf<DecorationObjectBehaviour>().Max() < OrdersOf<PassengerReactionsBehaviour>().Min(), Rig.All[i].Name);
        }

        IEnumerable<int> OrdersOf<T>() where T : Component => garage.currentVehicle.GetAllInChildren<T>()
            .SelectMany(part => part.GameObject.GetAllInChildren<SpriteRenderer>()).Select(part => part.SortingOrder);
    }

    [Fact]
    public void Who_leaves_while_the_shutter_closes_hears_the_next_scene()
    {
        OpenGarage(experience: 0, afterRace: false);
        World.Scenes.Find<SceneBehaviour>()!.PressButton();
        stage.Wait(0.9f);
        Assert.True(Sound.Volume < 0.5f);
        stage.Load(_ => { });
        Assert.Equal(1, Sound.Volume);
    }

    /// <summary>On the screen, where a finger can take them.</summary>
    static Vector2[] PlacesOfDecorations() =>
        [.. World.Scenes.FindAll<DecorationRemoveButtonBehaviour>().OrderBy(decoration => decoration.decorationIndex).Select(decoration =>
            OnScreen(decoration.GameObject.ToWorld(new Vector3(0, decoration.decorationIndex == 0 ? 0.8f : 0.4f, 0))))];

    sealed class CountedWay : ScreenButton
    {
        public int Times { get; private set; }

        protected override void Leave() => Times++;
    }
}
