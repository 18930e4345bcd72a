using System.Text.Json.Nodes;
using Mox.Kaprio.Analytics;
using Mox.Kaprio.App;
using Mox.Kaprio.App.Analytics;
using Mox.Kaprio.Timers;

namespace Pao.Tests;

/// <summary>Plays the app with consent and reads what the analytics file says.</summary>
public sealed class AnalyticsTests : IDisposable
{
    readonly TemporaryFolder folder = new();
    readonly string dataFolderBefore = DataFolder.Path;

    public AnalyticsTests()
    {
        DataFolder.Path = folder.Path;
        Agree(true);
    }

    [Fact]
    public void Playing_reports_time_in_each_state_and_a_page_view_for_each_entered()
    {
        using AppPlay app = Play();
        app.Load("Hub");
        app.Stage.Wait(5);
        app.Load("Game", new Parameters
        {
            [StateParameter.LEVEL_NUMBER] = 3, [FrameworkParameter.ADOBE_PAGE_TRACK_POSTFIX] = "Räven",
        });
        app.Stage.Wait(3);
        AppPlay.Flow.ReloadState();
        app.Settle();
        app.Back();

        Assert.Equal(
            ["kaprio.pao.app.hub", "zuzerovavevPlaytime", "kaprio.pao.app.räven", "minigamePlaytime", "kaprio.pao.app.hub"],
            Lines().Select(line => (string?)(line["event"] ?? line["page"])).OfType<string>());
        Assert.Equal("Hub", (string?)Event("zuzerovavevPlaytime")["contentName"]);
        Assert.InRange((double)Event("zuzerovavevPlaytime")["durationSeconds"]!, 5, 5.2);
        Assert.Equal(3, (int)Event("minigamePlaytime")["levelNumber"]!);
        // The reload belongs to the same stay.
        Assert.InRange((double)Event("minigamePlaytime")["durationSeconds"]!, 3.1, 3.5);
        JsonNode context = Lines().Last(line => line["page"] is not null)["context"]!;
        Assert.Equal(("kaprio:pao", "sv"), ((string?)context["mox.vrsProduct"], (string?)context["mox.language"]));
    }

    [Fact]
    public void A_rest_of_the_app_is_no_play_time()
    {
        using AppPlay app = Play(("Game", scene => scene.Add(new StatePlaytimeAnalyticsBase { _eventPrefix = "drawing" })));
        app.Load("Hub");
        app.Load("Game");
        app.Stage.Wait(2);
        app.Stage.World.Pause(true);
        app.Stage.Wait(60);
        app.Stage.World.Pause(false);
        app.Stage.Wait(1);
        app.Back();

        Assert.InRange((double)Event("minigamePlaytime")["durationSeconds"]!, 3, 3.2);
        JsonNode[] spans = [.. Lines().Where(line => (string?)line["event"] == "drawingPlaytime").Select(line => line["parameters"]!)];
        Assert.Equal([2, 1], spans.Select(span => Math.Floor((double)span["durationSeconds"]!)));
        Assert.Equal([false, true], spans.Select(span => (bool)span["isAbandoned"]!));
    }

    [Theory]
    [InlineData(null)]
    [InlineData(false)]
    public void Without_consent_nothing_is_written(bool? answer)
    {
        Agree(answer);
        using AppPlay app = Play();
        app.Load("Hub");
        app.Load("Game");
        Analytics.Event("minigameCompleted");
        Assert.False(File.Exists(folder.File(AnalyticsFile.FileName)));
    }

    [Fact]
    public void Events_keep_page_entries_to_themselves_and_no_payload_stops_a_game()
    {
        using AppPlay app = Play();
        int heard = 0;
        void Hear(string name, IDictionary<string, object?> payload) => heard = payload.Count;
        Analytics.OnAnalyticsEvent += Hear;
        Analytics.Event("won", ("adbPost", "x"), ("adb", 1), ("ADBlock", true), ("level", "Åtta \"8\""));
        Analytics.OnAnalyticsEvent -= Hear;

        Assert.Equal(4, heard);
        Assert.Equal(["ADBlock", "level"], Event("won").AsObject().Select(entry => entry.Key));
        Assert.Equal("Åtta \"8\"", (string?)Event("won")["level"]);
        Assert.Throws<ArgumentException>(() => Analytics.Event("won", ("level", 1), ("level", 2)));

        Analytics.Event("odd", ("size", double.NaN));
        Assert.Contains(AnalyticsFile.FileName, Assert.Single(app.Stage.TakeErrors()));
        Analytics.Event("even");
        Assert.Equal("{}", Event("even").ToJsonString());
    }

    [Theory]
    [InlineData("pipl", "other pipl")]
    [InlineData(null, "other")]
    [InlineData(null, "")]
    public void The_service_is_refused_the_one_consent_that_a_child_cannot_give(string? refused, string required)
    {
        var service = new AskingService(required.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        IUsageAnalytics before = AppWideScenaServiceAnalytics.Service;
        AppWideScenaServiceAnalytics.Service = service;
        using (AppPlay app = Play())
        {
            Assert.Empty(service.Refused);
            service.Ready.SetResult();
            app.Stage.Frame(3);
            Assert.Equal(refused, service.Refused.SingleOrDefault());
        }
        AppWideScenaServiceAnalytics.Service = before;
    }

    [Fact]
    public void A_tracker_sums_up_only_the_time_it_is_on()
    {
        Tracker tracker = null!;
        using Stage stage = Stage.Open(scene => tracker = scene.Add<Tracker>());
        stage.Wait(5);
        tracker.Enabled = false;
        stage.World.Pause(true);
        stage.World.Pause(false);
        stage.Wait(10);
        tracker.Enabled = true;
        stage.Wait(5);
        Assert.Equal(10, tracker.GetActiveDuration(), 0.1);
        tracker.Reset();
        stage.Wait(1);
        Assert.Equal(1, tracker.GetActiveDuration(), 0.1);
    }

    public void Dispose()
    {
        DataFolder.Path = dataFolderBefore;
        folder.Dispose();
    }

    static AppPlay Play(params (string, Action<SceneBuilder>)[] contents) => new(contents: contents, setUp: config =>
    {
        config._adobeProductName = "pao";
        config.language = Mox.Kaprio.LocalizationUtils.ELanguage.SWEDISH;
    });

    void Agree(bool? answer)
    {
        JsonObject settings = [];
        if (answer is not null) settings[AnalyticsFile.ConsentSetting] = answer;
        File.WriteAllText(folder.File("settings.json"), settings.ToJsonString());
        DataFolder.Path = folder.Path;
    }

    JsonNode[] Lines() => [.. File.ReadLines(folder.File(AnalyticsFile.FileName)).Select(line => JsonNode.Parse(line)!)];

    JsonNode Event(string name) => Lines().Single(line => (string?)line["event"] == name)["parameters"]!;

    sealed class Tracker : DurationTrackerBase
    {
        public override bool DebugThisClass => false;
    }

    sealed class AskingService(string[] required) : IUsageAnalytics
    {
        public TaskCompletionSource Ready { get; } = new();
        public List<string> Refused { get; } = [];

        public Task Initialize(string environment) => Ready.Task;

        public Task<IReadOnlyList<string>> FindRequiredConsents() => Task.FromResult<IReadOnlyList<string>>(required);

        public void AnswerConsent(string identifier, bool agreed)
        {
            if (!agreed) Refused.Add(identifier);
        }

        public void Record(string eventName, IReadOnlyDictionary<string, object?> parameters) { }
    }
}
