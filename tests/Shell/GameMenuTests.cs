using Mox.Kaprio.App;
using Pao.Rooms.Hub;
using Pao.Shell.Menu;

namespace Pao.Tests;

/// <summary>A menu of a few games that are nothing but their pictures.</summary>
public sealed class GameMenuTests : IDisposable
{
    const int Games = 12;

    sealed class Game(string name, string folder) : Scene
    {
        public override string Path => $"Assets/Games/{name}.scena";

        public override string Folder => folder;

        protected override void Build(SceneBuilder scene) { }
    }

    readonly TemporaryFolder folder = new();
    readonly Stage stage;

    public GameMenuTests()
    {
        Preferences.DeleteAll();
        var scenes = new SceneList();
        for (int i = 0; i < Games; i++)
        {
            string own = Directory.CreateDirectory(Path.Combine(folder.Path, $"{i}")).FullName;
            File.WriteAllText(Path.Combine(own, "menu.svg"),
                """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 290 270"><path d="M0 0H290V270H0Z" fill="#6AA6C4"/></svg>""");
            string name = $"Game{i}";
            scenes.Add(() => new Game(name, own));
        }
        stage = new Stage(scenes);
        Open();
    }

    static MinigamePanelToggle Toggle => World.Scenes.Find<MinigamePanelToggle>()!;

    static Scrollbar Bar => Toggle.scrollBar;

    static bool IsInView(string game) => Math.Abs(World.Scenes.Find($"{game}(Clone)")!.Position.X - 960) < 900;

    [Fact]
    public void The_train_runs_past_once_and_then_waits_where_the_child_left_it()
    {
        Assert.False(IsInView("Game0"));
        stage.Tap(Toggle.GameObject);
        stage.Wait(1);
        Assert.True(IsInView("Game11"), "It begins with its far end.");
        stage.Wait(8);
        Assert.True(IsInView("Game0"));
        Assert.Equal((0, true), (Bar.Value, Bar.Interactable));

        stage.Drag(new(1500, 500), new(600, 500), 0.4f);
        stage.Wait(3);
        float place = Bar.Value;
        Assert.True(place > 0.1f);
        stage.Tap(Toggle.GameObject);
        stage.Wait(1);
        Assert.False(IsInView("Game0"));

        Open();
        stage.Tap(Toggle.GameObject);
        stage.Wait(1.5f);
        Assert.Equal(place, Bar.Value, 0.01f);
    }

    [Fact]
    public void A_touch_stops_the_train_for_the_child_to_get_on()
    {
        stage.Tap(Toggle.GameObject);
        stage.Wait(3);
        stage.Tap(960, 500);
        stage.Frame(2);
        float place = Bar.Value;
        stage.Wait(1);
        Assert.Equal(place, Bar.Value);
        Assert.InRange(place, 0.1f, 0.99f);
    }

    [Fact]
    public void The_smiling_engine_toots_and_stays()
    {
        MinigamePanelToggle.FirstTimeAnimPlayed = true;
        stage.Tap(Toggle.GameObject);
        stage.Wait(1);
        Locomotive engine = World.Scenes.Find<Locomotive>()!;
        stage.Tap(engine.GameObject);
        Assert.True(engine.Need<AudioSource>().IsPlaying && Toggle.IsOpen);
        stage.Tap(960, 40);
        Assert.False(Toggle.IsOpen, "A tap beside the train closes the menu.");
    }

    [Fact]
    public void A_push_beside_the_train_and_a_tap_on_its_bar_move_it_along()
    {
        MinigamePanelToggle.FirstTimeAnimPlayed = true;
        stage.Tap(Toggle.GameObject);
        stage.Wait(1);
        stage.Drag(new(1700, 80), new(900, 120), 0.4f); // There lies the thumb.
        stage.Wait(3);
        Assert.True(Toggle.IsOpen && Bar.Value > 0.1f);
        stage.Tap(450, 272);
        stage.Wait(1);
        Assert.True(Toggle.IsOpen && Bar.Value < 0.1f);
        stage.Tap(1200, 230); // Small fingers miss it by that much.
        stage.Wait(1);
        Assert.True(Toggle.IsOpen && Bar.Value > 0.3f);
    }

    [Fact]
    public void Fast_taps_on_its_button_leave_it_in_order()
    {
        for (int i = 0; i < 9; i++) stage.Tap(Toggle.GameObject);
        stage.Wait(1);
        Assert.True(Toggle is { IsOpen: true, closeIcon.IsActive: true, infoIcon.IsActive: false });
    }

    [Fact]
    public void The_back_key_sends_the_train_away_before_it_asks_whether_to_leave()
    {
        stage.Load(scene =>
        {
            scene.AddCamera();
            WayOut.Build(scene, GameMenu.Build(scene));
        });
        ParentsGate gate = World.Scenes.Find<ParentsGate>(includeInactive: true)!;
        Vector2 button = ScriptedFinger.PlaceOf(Toggle.GameObject);
        stage.Tap(button.X, button.Y);
        stage.PressEscape();
        stage.Wait(1);
        Assert.Equal((true, false), (Toggle.IsOpen, gate.IsOpen));
        stage.PressEscape();
        stage.Wait(1);
        Assert.Equal((false, false), (Toggle.IsOpen, gate.IsOpen));

        stage.PressEscape();
        stage.Wait(1);
        Assert.True(gate.IsOpen);
        stage.Tap(button.X, button.Y);
        stage.Wait(1);
        Assert.Equal((false, false), (Toggle.IsOpen, gate.IsOpen));
        stage.Tap(button.X, button.Y);
        Assert.True(Toggle.IsOpen);
    }

    [Fact]
    public void Without_games_there_is_no_menu()
    {
        using var empty = new Stage();
        empty.Load(scene => GameMenu.Build(scene));
        Assert.Null(World.Scenes.Find<MinigamePanelToggle>());
    }

    public void Dispose()
    {
        stage.Dispose();
        folder.Dispose();
        Preferences.DeleteAll();
    }

    void Open() => stage.Load(scene =>
    {
        scene.AddCamera();
        GameMenu.Build(scene);
    });
}
