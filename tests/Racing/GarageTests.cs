using Pao.Racing;
using Pao.Shell.Content;

namespace Pao.Tests;

public sealed class GarageTests : IDisposable
{
    readonly Stage stage;

    public GarageTests()
    {
        AppAssets.Register();
        Preferences.DeleteAll();
        PersistentStatsController.ClearAndResetPlayerStats();
        stage = new Stage(new SceneList().Add<RacingScene>());
    }

    public void Dispose()
    {
        stage.Dispose();
        GeneralSettings.hasVersionChanged = GeneralSettings.disableExtras = false;
        PersistentStatsController.ClearAndResetPlayerStats();
        Preferences.DeleteAll();
    }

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
    public void A_finger_that_waits_on_the_pedal_before_the_race_begins_drives_off_until_the_goal()
    {
        OpenGarage(experience: 0, afterRace: false);
        GoTo("Race 0");
        stage.Wait(0.5f);
        stage.Press(1500, 120);
        stage.Wait(8);
        GameObject vehicle = World.Scenes.Find<GameController>()!.currentPlayerVehicle;
        Assert.True(vehicle.Need<Rigidbody2D>().Velocity.X > 2);

        stage.Release();
        Assert.False(vehicle.Need<VehicleEngine>().isAccelerating);

        World.Scenes.Find<GameController>()!.FinishRace();
        stage.Press(1500, 120);
        stage.Frame(2);
        Assert.False(vehicle.Need<VehicleEngine>().isAccelerating);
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
        stage.Drag(OnScreen(balloon.Position + new Vector3(0, 0.4f, 0)), OnScreen(nose.Position));
        Assert.Equal([0], GeneralSettings.decorationAttachPointIndex);

        World.Scenes.Find<SceneBehaviour>()!.PressButton();
        stage.Wait(2);
        Assert.Single(World.Scenes.FindAll<DecorationObjectBehaviour>());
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
        Vector2[] places = [.. World.Scenes.FindAll<DecorationObjectBehaviour>().OrderBy(decoration => decoration.decorationIndex)
            .Select(decoration =>
                OnScreen(decoration.GameObject.ToWorld(new Vector3(0, decoration.decorationIndex == 0 ? 0.8f : 0.4f, 0))))];
        stage.Finger(0).Press(places[0]);
        stage.Finger(1).Press(places[1]);
        stage.Finger(0).MoveTo(new Vector2(200, 900), 0.3f);
        stage.Finger(1).MoveTo(places[1] + new Vector2(30, 30), 0.3f);
        stage.Finger(0).Release();
        stage.Frame(2);
        stage.Finger(1).Release();
        stage.Wait(0.5f);
        Assert.Equal([1], World.Scenes.FindAll<DecorationObjectBehaviour>().Select(decoration => decoration.decorationIndex));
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
        World.Scenes.FindAll<SelectButtonBehaviour>().ForEach(button => button.OpenForFree());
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
        Assert.Equal([0, 1, 2], World.Scenes.FindAll<DecorationObjectBehaviour>().Select(decoration => decoration.decorationIndex).Order());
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
        reset.Press();
        stage.Wait(4);
        Assert.Equal(0, GeneralSettings.playerExperience);
        Assert.False(gate.IsOpen);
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
    public void Who_leaves_while_the_shutter_closes_hears_the_next_scene()
    {
        OpenGarage(experience: 0, afterRace: false);
        World.Scenes.Find<SceneBehaviour>()!.PressButton();
        stage.Wait(0.9f);
        Assert.True(Sound.Volume < 0.5f);
        stage.Load(_ => { });
        Assert.Equal(1, Sound.Volume);
    }

    static GameObject Template(string screen) => World.Scenes.Active.Roots.First(template => template.Name == screen);

    static void GoTo(string screen) => World.Scenes.Find<SceneBehaviour>()!.StartSceneTransition(Template(screen));

    static Vector2 OnScreen(Vector3 place)
    {
        Vector3 point = Camera.Main!.WorldToScreen(place);
        return new Vector2(point.X, point.Y);
    }

    static T Button<T>(int index) where T : SelectButtonBehaviour => World.Scenes.FindAll<T>().First(button => button.index == index);

    void OpenGarage(int experience, bool afterRace, string lostKey = "")
    {
        GeneralSettings.playerExperience = experience;
        PersistentStatsController.SavePlayerStats();
        Preferences.Delete(lostKey);
        World.Scenes.Load(new RacingScene());
        stage.Frame(2);
        if (afterRace)
            GeneralSettings.canUnlockNewHelmet = GeneralSettings.canUnlockNewDecoration = GeneralSettings.canUnlockNewVehicle = true;
        stage.Wait(4.6f);
        Assert.Equal("Garage(Clone)", World.Scenes.Find<SceneBehaviour>()!.Name);
    }
}
