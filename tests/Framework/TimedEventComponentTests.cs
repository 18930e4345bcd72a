using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Seasons;

namespace Pao.Tests;

/// <summary>Lets days pass in a room that changes with them.</summary>
public sealed class TimedEventComponentTests : IDisposable
{
    static readonly string[] paths = ["Preconfigured/AppConfig", "TimedEvents/Seasons/Winter", "TimedEvents/Seasons/Summer",
        "TimedEvents/Events/Christmas", "TimedEvents/Events/ChristmasDay5"];

    public TimedEventComponentTests()
    {
        Resources.Add(paths[0], () => new AppConfig { _mainScene = new("Assets/Hub.scena"), _keptScenes = [] });
        Resources.Add(paths[1], () => new SeasonDefinition { TimedEventID = ETimedEvents.Winter, EventTime = Yearly(10, 1, 4, 1) });
        Resources.Add(paths[2], () => new SeasonDefinition { TimedEventID = ETimedEvents.Summer, EventTime = Yearly(4, 1, 10, 1) });
        Resources.Add(paths[3], () => new EventDefinition(1) { TimedEventID = ETimedEvents.Christmas, EventTime = Yearly(12, 20, 1, 7) });
        Resources.Add(paths[4],
            () => new EventDefinition { TimedEventID = ETimedEvents.ChristmasDay5, EventTime = Yearly(12, 28, 12, 29) });
    }

    [Fact]
    public void Things_follow_the_highest_event_that_they_know()
    {
        GameObject holder = null!, tree = null!, flower = null!, plain = null!;
        Image leaf = null!;
        using Stage stage = Open("2025-12-24", scene =>
        {
            GameObject star = scene.Add("star"), snow = scene.Add("snow");
            scene.Add("light", star);
            holder = scene.Add(new TimedEventReplacePrefab
            {
                variations = { [ETimedEvents.Winter] = snow, [ETimedEvents.Christmas] = star },
            }).GameObject;
            (tree, flower, plain) = (scene.Add("tree"), scene.Add("flower"), scene.Add("plain"));
            scene.Add(new TimedEventReplaceVisibleObject
            {
                defaultObject = plain,
                variantObjects = { [ETimedEvents.Christmas] = tree, [ETimedEvents.Summer] = flower },
            });
            leaf = scene.Add<Image>();
            leaf.GameObject.Add(new TimedEventReplaceSVGColor { variantColors = { [ETimedEvents.Summer] = Color.Green } });
        });
        Assert.NotNull(Assert.Single(holder.Children).Find("light"));
        Assert.Equal((true, false, false), (tree.IsActive, flower.IsActive, plain.IsActive));
        Assert.Equal(Color.White, leaf.Color);

        GameObject christmas = holder.Children[0];
        GoTo("2026-02-01", stage);
        Assert.True(christmas == null);
        Assert.Null(Assert.Single(holder.Children).Find("light"));
        Assert.Equal((false, false, true), (tree.IsActive, flower.IsActive, plain.IsActive));

        GoTo("2026-06-01", stage);
        Assert.Empty(holder.Children);
        Assert.Equal((false, true, false), (tree.IsActive, flower.IsActive, plain.IsActive));
        Assert.Equal(Color.Green, leaf.Color);
    }

    [Theory]
    [InlineData("2025-12-24", false)]
    [InlineData("2025-12-28", true)]
    [InlineData("2026-01-05", true)]
    [InlineData("2026-01-08", false)]
    public void An_object_can_wait_for_a_later_event_within_its_own(string day, bool shown)
    {
        TimedEventDisplayObjectDuring gift = null!, never = null!;
        using Stage stage = Open(day, scene =>
        {
            gift = scene.Add(new TimedEventDisplayObjectDuring
            {
                _activeDuring = ETimedEvents.Christmas,
                OpenOn = ETimedEvents.ChristmasDay5,
            });
            never =
                scene.Add(new TimedEventDisplayObjectDuring { _activeDuring = ETimedEvents.Christmas, OpenOn = ETimedEvents.Easter });
        });
        stage.Frame();
        Assert.Equal((shown, false), (gift.GameObject.IsActive, never.GameObject.IsActive));
    }

    [Fact]
    public void Calls_come_at_the_start_and_with_every_change()
    {
        var calls = new List<string>();
        using Stage stage = Open("2026-02-01", scene => scene.Add<TimedEventCallDuringEvent>(t =>
        {
            t._activeDuring = ETimedEvents.Winter;
            t.OnEventDate.AddListener(() => calls.Add("winter"));
            t.OnNotEventDate.AddListener(() => calls.Add("other"));
        }));
        int atStart = calls.Count;
        Assert.All(calls, call => Assert.Equal("winter", call));
        GoTo("2026-06-01", stage);
        Assert.Equal(["other"], calls.Skip(atStart));
    }

    public void Dispose()
    {
        Calendar.TravelTo(null);
        foreach (string path in paths) Resources.Remove(path);
    }

    static Stage Open(string day, Action<SceneBuilder> build)
    {
        Calendar.TravelTo(DateTime.Parse(day));
        return Stage.Open(scene =>
        {
            scene.Add<TimedEventsManager>();
            build(scene);
        });
    }

    /// <summary>The app rests over night and is taken up again.</summary>
    static void GoTo(string day, Stage stage)
    {
        stage.World.Pause(true);
        Calendar.TravelTo(DateTime.Parse(day));
        stage.World.Pause(false);
        stage.Frame();
    }

    static DateRange Yearly(int month, int day, int endMonth, int endDay) =>
        new(new FlexibleDate(-1, month, day, 0, 0), new FlexibleDate(-1, endMonth, endDay, 0, 0));
}
