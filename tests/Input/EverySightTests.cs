using Pao.Goos;
using Pao.Play;
using Pao.Rooms;
using Pao.Rooms.Props;
using Pao.Shell.Content;

namespace Pao.Tests;

/// <summary>The box around a thing may lie over what one sees behind it.</summary>
public sealed class EverySightTests : IDisposable
{
    /// <summary>Moves of a playing child, and from one look to the next.</summary>
    const int Moves = 60, BetweenLooks = 6;

    /// <summary>Seconds until everybody has come who is glad at a game's end, and the buttons.</summary>
    const float TimeToGather = 5;

    /// <summary>Seconds after which whoever only passed by has gone on.</summary>
    const float Moment = 1.5f;

    /// <summary>What lies over them answers in their place, and that is as well.</summary>
    static readonly HashSet<string> covered =
    [
        "Climbing/Grab(Clone)", // is held by a hand
        "ConnectTheDots/Dot", // is joined already, and belongs to the picture that comes
        "FindTheDifferenceGame/baking-plain", "FindTheDifferenceGame/cat-body", "FindTheDifferenceGame/door-plain",
        "FindTheDifferenceGame/lamp-plain", "FindTheDifferenceGame/moon-plain", "FindTheDifferenceGame/pin-plain", // show a difference
        "HandPrints/big-mouth", "HandPrints/long-neck", "HandPrints/mammoth", // are painted on the wall that takes the hands
        "mg_Math_1/sun", "mg_Math_1/tree", "mg_Math_1/worm", // play in a film, and a tap ends it

        "Birthday/bulbs", "Birthday/silke", "GuessTheCharacter/gris(Clone)", "GuessTheCharacter/groda(Clone)", "GuessTheCharacter/ko(Clone)",
        "GuessTheCharacter/katt(Clone)", "mg_Math_3/duck",
        "ISpy/UI", "JuiceBarGame/sun", "JuiceBarGame/glasses-small", "Labyrinth/mouse", "Main/elephant-head", "MatchThree/tile(Clone)",
        "PhotoBooth/dovre", "PhotoBooth/sticker(Clone)", "Torch/sheep-3", "goo_garden/dish ball 3", "goo_meadow/hill", "goo_shed/burrow apple",
        "goo_shed/hole", "map_levelselect/way to the puzzle",
    ];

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
        for (int moves = 1; moves <= Moves && World.Scenes.Find<GameKit>() is not { IsOver: true }; moves++)
        {
            child.Play(1);
            if (moves % BetweenLooks == 0) Look(stage, $"after {moves} moves");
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
        Dictionary<GameObject, string> now = Sights.FindMissed();
        string scene = World.Scenes.Active.Name;
        foreach (GameObject thing in now.Keys.Where(thing => covered.Contains($"{scene}/{thing.Name}")).ToArray()) now.Remove(thing);
        if (now.Count == 0) return;
        stage.Wait(Moment);
        foreach ((GameObject thing, string how) in Sights.FindMissed())
            if (now.ContainsKey(thing)) missed.Add($"{scene} {when}: {how}");
    }

    static void TurnDayIntoNight()
    {
        var daySwitch = new GameObject("switch").Add(
            new DayNightEventManager { click = new Clip(1), switchToDayEffect = new Clip(1), switchToNightEffect = new Clip(1) });
        daySwitch.OnPointerDown(default);
        daySwitch.GameObject.Destroy();
    }
}
