using Mox.Kaprio.Analytics;
using Pao.Games.PresentRunner;
using Pao.Play;
using Pao.Shell.Characters;
using Platform = Pao.Games.PresentRunner.Platform;

namespace Pao.Tests;

public sealed class PresentRunnerTests : IDisposable
{
    readonly Stage stage;
    readonly Dictionary<string, IDictionary<string, object?>> reports = [];

    public PresentRunnerTests()
    {
        Preferences.DeleteAll();
        Analytics.OnAnalyticsEvent += Note;
        stage = Stage.Open<PresentRunnerScene>();
    }

    static PlayerController Runner => World.Scenes.Find<PlayerController>()!;

    static float Feet => Runner.Position.Y - 1;

    static GameKit Kit => World.Scenes.Find<GameKit>()!;

    public void Dispose()
    {
        stage.Dispose();
        Analytics.OnAnalyticsEvent -= Note;
    }

    [Fact]
    public void He_jumps_once_for_each_touch_and_only_twice_before_he_lands()
    {
        stage.Wait(3);
        stage.Tap(900, 500);
        Assert.Equal((0, false), (Runner.Position.X, UpdateManager.Started));
        Assert.Null(Kit.hand.Next);
        StartToRun();
        Assert.Equal(Runner.GameObject, Kit.hand.Next?.What);

        stage.Press(900, 500);
        float highest = 0;
        for (int i = 0; i < 90; i++)
        {
            stage.Frame();
            highest = MathF.Max(highest, Feet);
        }
        Assert.True(Runner.IsGrounded);
        stage.Release();

        stage.Tap(900, 500);
        stage.Wait(0.35f);
        stage.Tap(900, 500);
        stage.Wait(0.35f);
        Assert.True(Feet > highest + 1, $"{Feet} is hardly higher than {highest}");
        float before = Feet;
        stage.Wait(0.2f);
        stage.Tap(900, 500);
        stage.Wait(0.1f);
        Assert.True(Feet < before);
    }

    [Fact]
    public void He_moves_his_mouth_when_he_explains_the_run()
    {
        stage.Wait(2);
        Assert.Equal("rassel-birds", Runner.GameObject.GetInChildren<Character>()!.face.Speech?.Clip?.Name);
    }

    [Fact]
    public void He_jumps_although_a_hand_rests_on_the_screen()
    {
        StartToRun();
        stage.Press(200, 900);
        stage.Wait(1.5f);
        Assert.True(Runner.IsGrounded);
        stage.Finger(1).Tap(new Vector2(900, 500));
        stage.Wait(0.1f);
        Assert.False(Runner.IsGrounded);
    }

    [Fact]
    public void The_track_has_no_seams_and_becomes_harder_by_and_by()
    {
        StartToRun();
        Assert.All(Pieces(), piece => Assert.Equal(0, piece.Index));
        var laid = new Dictionary<int, int>();
        while (!laid.ContainsValue(10))
        {
            // He flies over everything.
            Runner.Position = Runner.Position with { X = Runner.Position.X + 1, Y = 5 };
            stage.Frame(2);
            foreach (Platform piece in Pieces()) laid[(int)MathF.Round(piece.Position.X / 20)] = piece.Index;
            float ahead = Runner.Position.X + 30;
            Assert.NotNull(Physics2D.Raycast(new Vector2(ahead, 5), -Vector2.UnitY, layers: 1u << 8));
        }
        int end = laid.Keys.Max();
        Assert.Equal(Enumerable.Range(0, end + 1), laid.Keys.Order());
        Assert.All(Enumerable.Range(5, 4), place => Assert.InRange(laid[place], 0, 3));
        Assert.All(Enumerable.Range(9, 5), place => Assert.InRange(laid[place], 0, 5));
        Assert.Equal((0, 0), (laid[end - 2], laid[end - 1]));
        Assert.False(World.Scenes.Find<PresentManager>()!.Enabled);
    }

    [Fact]
    public void A_caught_present_rings_out()
    {
        StartToRun();
        var presents = World.Scenes.Find<PresentManager>()!;
        while (presents.GreenAmount + presents.RedAmount + presents.YellowAmount == 0) stage.Frame();
        AudioSource chime = World.Scenes.FindAll<AudioSource>().Single(source => source.IsPlaying && source.Clip?.Name == "catch");
        stage.Wait(0.6f);
        Assert.True(chime.IsPlaying);
    }

    [Fact]
    public void Whoever_stumbles_counts_what_was_caught_and_runs_again_without_waiting()
    {
        StartToRun();
        stage.Wait(5);
        GameObject wall = new("wall") { Layer = 8 };
        wall.Position = Runner.Position + new Vector3(4, 0, 0);
        wall.Add<BoxCollider2D>();
        stage.Wait(1.5f);
        Assert.True(Runner.IsHit);
        stage.Wait(9);
        IDictionary<string, object?> report = reports["PresentRunner_Completed"];
        Assert.Equal((false, 1), (report["completedToTheEnd"], report["presentsCollected"]));
        Assert.Equal("1", World.Scenes.Find<PresentCounter>()!.Need<Label>().Text);

        stage.Tap(Kit.again);
        stage.Wait(3.5f);
        Assert.True(reports.ContainsKey("PresentRunner_Restart"));
        Assert.True(UpdateManager.Started && !Runner.IsHit);
        Assert.False(Preferences.Has(UpdateManager.FirstStart));
    }

    [Fact]
    public void A_child_reaches_the_goal_and_the_presents_go_to_bed()
    {
        var child = new PlayingChild(() => stage.Frame());
        Assert.True(child.PlayToTheEnd(), child.Report);
        IDictionary<string, object?> report = reports["PresentRunner_Completed"];
        Assert.Equal(true, report["completedToTheEnd"]);
        Assert.InRange((float)report["distance"]!, 365, 380);
        Assert.Equal(report["presentsCollected"], World.Scenes.Find<PresentCounter>()!.TotalPoints);
        Assert.True(GameFlow.IsFinished<PresentRunnerScene>(0));
    }

    static IEnumerable<Platform> Pieces() => World.Scenes.FindAll<Platform>().Where(piece => piece.GameObject.IsActiveInHierarchy);

    void StartToRun()
    {
        for (int i = 0; i < 900 && !UpdateManager.Started; i++) stage.Frame();
        stage.Wait(0.1f);
    }

    void Note(string name, IDictionary<string, object?> data) => reports[name] = data;
}

public class PresentRunnerRestartTests
{
    [Fact]
    public void After_many_tries_the_way_home_still_leads_to_the_hub()
    {
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        app.OpenGame(typeof(DefaultLoadingScreen), "PresentRunner");
        app.Settle();
        for (int i = 0; i < 3; i++)
        {
            var before = World.Scenes.Find<PlayerController>();
            World.Scenes.Find<ResetScene>()!.OnReset();
            app.Settle();
            Assert.NotSame(before, World.Scenes.Find<PlayerController>());
        }
        app.PressEscape();
        app.Settle();
        Assert.Equal(("Boot Hub", "Hub"), (AppStage.Loaded, AppStage.Stack));
    }
}
