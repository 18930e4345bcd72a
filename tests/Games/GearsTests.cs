using Pao.Games.Gears;
using Pao.Play;

namespace Pao.Tests;

public sealed class GearsTests : IDisposable
{
    readonly Stage stage = new(AllScenes.Games());

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(3, 1, 3)]
    [InlineData(3, 2, 3)]
    [InlineData(3, 3, 3)]
    [InlineData(3, 5, 5)]
    public void A_machine_that_runs_raises_what_was_reached_and_never_lowers_it(int level, int before, int after)
    {
        Preferences.SetInt("Gears_LevelsUnlocked", before);
        Open(level);
        Solve();
        Assert.Equal(after, Preferences.GetInt("Gears_LevelsUnlocked"));
        stage.Wait(6);
        Assert.Equal(level + 1, GameFlow.Level);
    }

    [Fact]
    public void Whoever_comes_back_finds_the_machines_that_ran_and_the_next_one()
    {
        Preferences.SetInt("Gears_LevelsUnlocked", 2);
        Open(0);
        var shelf = World.Scenes.Find<MachineShelf>()!;
        Assert.Equal(3, shelf.machines.Count);
        stage.Tap(shelf.machines[1]);
        stage.Wait(1);
        Assert.Equal(2, GameFlow.Level);
        Assert.NotNull(Train);
    }

    [Fact]
    public void A_grown_up_can_put_everything_back_to_the_first_machine()
    {
        Preferences.SetInt("Gears_LevelsUnlocked", 2);
        Open(0);
        stage.Tap(World.Scenes.Find("grown-ups")!);
        stage.Wait(1);
        Assert.Equal(2, Preferences.GetInt("Gears_LevelsUnlocked"));
        World.Scenes.Find<ParentsGate>()!.AnswerRightly();
        stage.Wait(2);
        Assert.Equal(0, Preferences.GetInt("Gears_LevelsUnlocked", -1));
        Assert.NotNull(Train);
    }

    [Fact]
    public void Wheels_on_the_wall_turn_for_as_long_as_a_chain_leads_to_the_mouse()
    {
        Preferences.SetInt("Gears_LevelsUnlocked", 1);
        Open(0);
        GP_Gear mouse = World.Scenes.FindAll<GP_Gear>().First(gear => gear.type == GP_Gear.GearType.Driver);
        GP_Gear[] loose = [.. World.Scenes.FindAll<GP_Gear>().Where(gear => gear != mouse)];
        Carry(loose[0], mouse.Position + new Vector3(1, 0, 0));
        Carry(loose[2], loose[0].Position + new Vector3(0, -0.8f, 0));
        Assert.Equal((1, -1, 1, false), (mouse.rotatingDir, loose[0].rotatingDir, loose[2].rotatingDir, loose[1].IsTurning));
        Carry(loose[0], new Vector3(-2, -4, 0));
        Carry(loose[1], loose[0].Position + new Vector3(1, 0, 0));
        Assert.All(loose, gear => Assert.False(gear.IsTurning));

        void Carry(GP_Gear gear, Vector3 place)
        {
            Vector3 to = Camera.Main!.WorldToScreen(place);
            stage.Drag(On(gear.GameObject), new Vector2(to.X, to.Y));
            stage.Wait(0.5f);
        }
    }

    [Fact]
    public void A_wheel_from_the_wall_that_no_finger_could_find_again_flies_back()
    {
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        Preferences.SetInt("Gears_LevelsUnlocked", 1);
        app.OpenGame(typeof(DefaultLoadingScreen), "Gears");
        app.Settle();
        GP_Gear gear = World.Scenes.FindAll<GP_Gear>().First(gear => gear.type == GP_Gear.GearType.Normal);
        Vector3 home = gear.Position;
        foreach (GameObject cover in (GameObject[])[BackButtonVerification.Instance!.GameObject, World.Scenes.Find("rassel")!])
        {
            app.Stage.Drag(On(gear.GameObject), ScriptedFinger.PlaceOf(cover));
            Assert.True(Vector3.Distance(home, gear.Position) > 1);
            app.Stage.Wait(1);
            Assert.Equal(home, gear.Position);
        }
    }

    [Fact]
    public void Teeth_carry_the_turn_through_every_machine()
    {
        for (int level = 1; level <= Level.All.Length; level++)
        {
            Open(level);
            Assert.False(Goal.won);
            Solve();
        }
    }

    [Fact]
    public void A_voice_that_comes_late_from_a_slow_disk_falls_into_step()
    {
        Open(1);
        AudioSource[] voices = [.. Enumerable.Range(1, 2).Select(number => World.Scenes.Find($"voice-{number}")!.Need<AudioSource>())];
        byte[] file = File.ReadAllBytes(AppFiles.PathOf("Audio/tone.mp3"));
        var disk = new DownloadBuffer();
        foreach (AudioSource voice in voices) voice.Clip = Clip.Load(new MemoryStream(file), "tone.mp3");
        voices[1].Clip = Clip.LoadWhilePlaying(new DownloadStream(disk), "tone.mp3");
        foreach (AudioSource voice in voices) voice.Play();
        Train.GameObject.Add(new BarrelOrgan { train = Train, groan = voices[0].Clip! });
        stage.Wait(0.5f);

        disk.Append(file);
        disk.Complete();
        SpinWait.SpinUntil(() => voices[1].Clip!.IsComplete, 5000);
        stage.Wait(0.5f);
        Assert.Equal(voices[0].SamplePosition, voices[1].SamplePosition);
    }

    [Fact]
    public void Whatever_has_a_face_giggles_and_no_tap_stops_the_work()
    {
        Open(1);
        GameObject machine = World.Scenes.Find<SillyMachine>()!.GameObject, mouse = Train.driver.GameObject;
        foreach (GameObject face in (GameObject[])[mouse, Goal.GameObject, machine])
        {
            stage.Tap(face);
            stage.Wait(0.1f);
            Assert.NotEqual(Vector3.One, face.LocalScale);
        }
        while (Train.NextMove() is { } hint) Drag(hint.What, hint.To!);
        for (int taps = 0; taps < 40 && !Goal.won; taps++)
        {
            stage.Tap(taps % 2 == 0 ? mouse : Goal.GameObject);
            stage.Wait(0.3f);
        }
        Assert.True(Goal.won);
    }

    [Fact]
    public void The_one_way_machine_stands_still_when_it_is_turned_the_wrong_way()
    {
        Open(7);
        GP_AttachPoint astray = Train.points[2];
        Drag(Train.loose[0].GameObject, astray.GameObject);
        stage.Wait(6);
        Assert.NotNull(astray.gearAttached);
        Assert.False(Goal.won);
        Assert.False(Train.goal.IsTurning);

        Solve();
        Assert.Null(astray.gearAttached);
    }

    [Fact]
    public void A_wheel_that_fits_nowhere_stays_loose_and_leaves_the_pegs_to_others()
    {
        Open(4);
        GP_Dragable small = Train.loose[0], big = Train.loose[2];
        GP_AttachPoint forSmall = Train.points[1];
        Drag(big.GameObject, forSmall.GameObject);
        Assert.False(big.isActive);
        Drag(small.GameObject, forSmall.GameObject);
        Drag(big.GameObject, forSmall.GameObject);
        stage.Wait(1);
        Assert.True(big.Wheel.Gap(small.Wheel) > -0.6f, "The small wheel should be seen.");
        Drag(big.GameObject, big.tray);
        Assert.Equal(small, forSmall.gearAttached);
        Drag(small.GameObject, small.tray);
        Assert.Null(forSmall.gearAttached);
        Assert.False(small.isActive);
    }

    /// <summary>Small hands miss. A wheel that lies over a free peg, or between two wheels that it fits, turns.</summary>
    [Theory]
    [InlineData(1, 1240, 500)]
    [InlineData(3, 1020, 520)]
    [InlineData(4, 980, 540)]
    [InlineData(5, 1010, 416)]
    [InlineData(5, 1250, 476)]
    public void No_wheel_only_looks_as_if_it_were_on_its_axle(int level, float x, float y)
    {
        Open(level);
        GP_Dragable wheel = Train.NextMove()!.Value.What.Need<GP_Dragable>();
        stage.Drag(On(wheel.GameObject), new Vector2(x, Screen.Height - y));
        stage.Wait(0.6f);
        Assert.True(wheel.isActive);
    }

    /// <summary>It shows how one plays, not what is right. But each move that it shows can be made, and leads on.</summary>
    [Fact]
    public void Who_only_copies_the_hand_gets_every_machine_to_run()
    {
        for (int level = 1; level <= Level.All.Length; level++)
        {
            Chance.Seed(level);
            Open(level);
            GuidingHand hand = World.Scenes.Find<GameKit>()!.hand;
            for (int moves = 0; Train.NextMove() is not null; moves++)
            {
                Assert.True(moves < 60, $"machine {level}");
                Hint hint = Assert.NotNull(hand.Shown);
                GP_Dragable wheel = hint.What.Need<GP_Dragable>();
                Drag(wheel.GameObject, hint.To!);
                Assert.True(wheel.isActive == (hint.To != wheel.tray), $"machine {level}: {hint}");
            }
            for (int i = 0; i < 400 && !Goal.won; i++) stage.Frame();
            Assert.True(Goal.won);
        }
    }

    static GearTrain Train => World.Scenes.Find<GearTrain>()!;

    static GP_GearEnd Goal => World.Scenes.Find<GP_GearEnd>()!;

    void Open(int level)
    {
        GameFlow.GoTo<GearsScene>(level);
        stage.Frame(2);
    }

    void Drag(GameObject wheel, GameObject to)
    {
        stage.Drag(On(wheel), On(to));
        stage.Frame(2);
    }

    static Vector2 On(GameObject thing)
    {
        Vector3 place = Camera.Main!.WorldToScreen(thing.Position);
        return new Vector2(place.X, place.Y);
    }

    /// <summary>As the hand shows.</summary>
    void Solve()
    {
        while (Train.NextMove() is { } hint) Drag(hint.What, hint.To!);
        for (int i = 0; i < 400 && !Goal.won; i++) stage.Frame();
        Assert.True(Goal.won, $"level {GameFlow.Level}: the goal turns at {Train.goal.Speed}");
    }
}
