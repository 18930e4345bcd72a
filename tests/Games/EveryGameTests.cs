using Pao.Play;
using Pao.Shell.Characters;

namespace Pao.Tests;

public class EveryGameTests
{
    public static TheoryData<string> Names => [.. AllScenes.Games().Paths.Select(path => Path.GetFileNameWithoutExtension(path)!)];

    /// <summary>A child taps about, and goes home in the middle of whatever that led to.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void It_opens_from_the_hub_bears_wild_taps_and_can_be_left_at_any_moment(string name)
    {
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        var random = new Random(7);
        for (int visit = 0; visit < 4; visit++)
        {
            app.OpenGame(typeof(DefaultLoadingScreen), name);
            app.Settle();
            for (int touch = 0; touch < 15 * visit; touch++)
            {
                // Not in the corner of the way home.
                app.Stage.Tap(random.Next(300, Screen.Width), random.Next(Screen.Height));
                app.Stage.Frame(random.Next(20));
            }
            app.Settle();
            GoHome(app);
            Assert.Equal(("Boot Hub", "Hub"), (AppStage.Loaded, AppStage.Stack));
        }
    }

    /// <summary>
    /// By someone who does what it shows, roughly, leaves in the middle and comes back. At the end no button hides a face, and all the
    /// while nothing loses itself before its own colour.
    /// </summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void It_is_played_to_its_end_by_the_hand(string name)
    {
        Preferences.DeleteAll(); // whoever has finished everything before reaches no end again
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        using var hiddenFaces = new HiddenFaces();
        var lostSounds = new LostSounds();
        var onlooker = new Onlooker("day");
        var unseen = new UnseenParticles(app.Stage);
        var missed = new HashSet<string>();
        var child = new PlayingChild(() =>
        {
            app.Stage.Frame();
            hiddenFaces.Look();
            if (Time.Frame % 30 != 0 || World.Scenes.Find<GameKit>() is not { } kit) return;
            missed.UnionWith(FindMissed(kit));
            if (Camera.Main is { IsOrthographic: true }) onlooker.Look($"{World.Scenes.Active.Name} after {Time.UnscaledNow:0.0} s");
        });
        app.OpenGame(typeof(DefaultLoadingScreen), name);
        app.Settle();
        child.Play(moves: 5);
        app.Settle();
        GoHome(app);
        app.OpenGame(typeof(DefaultLoadingScreen), name);
        app.Settle();
        Assert.True(child.PlayToTheEnd(), child.Report);
        Assert.Empty(missed);
        child.Wait(HiddenFaces.TimeToGather);
        Assert.Empty(hiddenFaces.Faults);
        Assert.True(!onlooker.Lost.Any(), string.Join('\n', onlooker.Lost));
        lostSounds.AssertNone();
        unseen.AssertNone();
    }

    /// <summary>Children tap whoever talks.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Friends_who_explain_it_say_nothing_over_that_when_they_are_tapped(string name)
    {
        Preferences.DeleteAll();
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        var lostSounds = new LostSounds();
        app.OpenGame(typeof(DefaultLoadingScreen), name);
        for (int i = 0; i < 15; i++)
        {
            app.Stage.Wait(0.6f);
            foreach (Friend friend in World.Scenes.FindAll<Friend>())
                if (friend != null && ScriptedFinger.FindPlace(friend.GameObject, out _) is { } place && Screen.Bounds.Contains(place))
                    app.Stage.Finger().Tap(place);
        }
        lostSounds.AssertNone();
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void A_hand_that_rests_on_the_edge_of_the_screen_keeps_nobody_from_the_end(string name)
    {
        Preferences.DeleteAll();
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        app.OpenGame(typeof(DefaultLoadingScreen), name);
        app.Settle();
        var edge = new Vector2(1880, 620);
        app.Stage.Finger(0).Press(edge);
        var child = new PlayingChild(finger: 1, playFrame: () =>
        {
            Input.Push(0, TouchPhase.Moved, edge + new Vector2(Time.Frame % 3, Time.Frame % 2)); // It trembles.
            app.Stage.Frame();
        });
        Assert.True(child.PlayToTheEnd(), child.Report);
    }

    /// <summary>What the hand would show now by pointing at its edge or beside it.</summary>
    static IEnumerable<string> FindMissed(GameKit kit)
    {
        if (kit.hand.Next is not { } hint) yield break;
        foreach (GameObject? thing in (GameObject?[])[hint.What, hint.To])
        {
            if (thing == null) continue;
            if (GameKit.ScreenAreaOf(thing) is not { Width: > 1 } area) continue;
            Vector2 quarter = area.Size / 4;
            if (!RectF.Between(area.Min + quarter, area.Max - quarter).Contains(kit.ScreenPlaceOf(thing))) yield return thing.ToString();
        }
    }

    /// <summary>One step back for each that led here: some games have doors to others, and a letter leads to its tray first.</summary>
    static void GoHome(AppStage app)
    {
        int withinGame = World.Scenes.Find<Games.Letters.EscapeEvent>() is null ? 0 : 1;
        for (int steps = AppStage.Flow.StateHistory.Count() - 1 + withinGame; steps > 0; steps--)
        {
            app.PressEscape();
            app.Settle();
        }
    }
}
