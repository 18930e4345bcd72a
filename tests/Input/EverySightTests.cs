using Pao.Goos;
using Pao.Play;
using Pao.Rooms;
using Pao.Rooms.Props;
using Pao.Shell.Content;

namespace Pao.Tests;

/// <summary>The box around a thing may lie over what one sees behind it.</summary>
public sealed class EverySightTests : IDisposable
{
    /// <summary>Moves until most games are won, and until one has seen what a toy does.</summary>
    const int InGame = 200, WithToy = 40;

    /// <summary>Moves before the first look. Each later one comes after twice as many.</summary>
    const int FirstMoves = 4;

    /// <summary>Seconds until everybody has come who is glad at a game's end, and the buttons.</summary>
    const float TimeToGather = 5;

    /// <summary>Seconds after which whoever only passed by has gone on.</summary>
    const float Moment = 1.5f;

    readonly SortedSet<string> missed = [];

    /// <summary>Each under snow and without it, when other things are alive.</summary>
    public static IEnumerable<object[]> Rooms =>
        from path in AllScenes.Rooms().Paths
        from day in (string[])["2026-12-01", "2027-07-01"]
        select (object[])[path, day];

    /// <summary>The levels of the soft ones hear all touches themselves.</summary>
    public static TheoryData<string> Games =>
        [.. AllScenes.List().Paths.Where(path => AllScenes.List().Make(path) is GameScene and not LevelScene)];

    [Theory]
    [MemberData(nameof(Rooms))]
    public void A_finger_reaches_what_one_sees_in_a_room(string path, string day)
    {
        Calendar.TravelTo(DateTime.Parse(day));
        using Stage stage = Open(path);
        RoomView view = World.Scenes.Find<RoomView>()!;
        view.Enabled = false;
        LookAround("by day");
        TurnDayIntoNight();
        stage.Wait(2);
        LookAround("by night");
        Assert.True(missed.Count == 0, string.Join('\n', missed));

        void LookAround(string when)
        {
            float half = view.camera.OrthographicSize * view.camera.Aspect, end = Math.Max(0, view.reach - half);
            for (float x = -end; x <= end; x += half)
            {
                view.camera.Position = view.camera.Position with { X = x };
                stage.Frame();
                Look(stage, when);
            }
        }
    }

    [Theory]
    [MemberData(nameof(Games))]
    public void A_finger_reaches_what_one_sees_in_a_game(string path)
    {
        using Stage stage = Open(path);
        Look(stage, "at first");
        var child = new PlayingChild(() => stage.Frame());
        for (int moves = 1, next = FirstMoves; moves <= InGame; moves++)
        {
            if (World.Scenes.Find<GameKit>() is { } kit && (kit.IsOver || kit.isToy && moves > WithToy)) break;
            child.Play(1);
            if (moves != next) continue;
            Look(stage, $"after {moves} moves");
            next *= 2;
        }
        stage.Wait(TimeToGather);
        Look(stage, "at the end");
        Assert.True(missed.Count == 0, string.Join('\n', missed));
    }

    public void Dispose()
    {
        Calendar.TravelTo(null);
        Resources.Clear();
    }

    static Stage Open(string path)
    {
        Preferences.DeleteAll();
        AppAssets.Register(AllScenes.Rooms().Paths);
        var stage = new Stage(AllScenes.List());
        AppStart.Open(path);
        stage.Frame(); // as Snapshot does, which shows what is found here
        stage.Wait(5);
        return stage;
    }

    void Look(Stage stage, string when)
    {
        Dictionary<GameObject, string> before = CoveredThings.Find();
        if (before.Count == 0) return;
        string scene = World.Scenes.Active.Name;
        stage.Wait(Moment);
        foreach ((GameObject thing, string how) in CoveredThings.Find())
            if (before.ContainsKey(thing)) missed.Add($"{scene} {when}: {how}");
    }

    static void TurnDayIntoNight()
    {
        var daySwitch = new GameObject("switch").Add(
            new DayNightEventManager { click = new Clip(1), switchToDayEffect = new Clip(1), switchToNightEffect = new Clip(1) });
        daySwitch.OnPointerDown(default);
        daySwitch.GameObject.Destroy();
    }
}
