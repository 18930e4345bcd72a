using Microsoft.Xna.Framework.Input;
using Mox.Kaprio;
using Mox.Kaprio.App;

namespace Pao.Tests;

/// <summary>Starts an app of four small scenes and walks about in it.</summary>
public sealed class AppFlowTests : IDisposable
{
    sealed class Room(string name, Action<SceneBuilder>? build = null) : Scene
    {
        public override string Path => $"Assets/{name}.scena";

        protected override void Build(SceneBuilder scene)
        {
            scene.Add(name + " root");
            build?.Invoke(scene);
        }
    }

    readonly List<string> events = [];
    readonly Stage stage;

    public AppFlowTests()
    {
        Resources.Add("Preconfigured/AppConfig", () => new AppConfig
        {
            _mainScene = new SceneReference("Assets/Hub.scena"),
            _keptScenes = [new SceneReference("Assets/Boot.scena")],
        });
        stage = new Stage(new SceneList()
            .Add(() => new Room("Boot", scene => scene.Add<AppFlowManager>()))
            .Add(() => new Room("Splash")).Add(() => new Room("Hub")).Add(() => new Room("Extra")).Add(() => new Room("Game"))
            .Add(() => new Room("Messy game", scene => scene.Add<Litter>())));
        AppFlowManager.OnLoadingTransitionStart += NoteStart;
        AppFlowManager.OnMidLoading += NoteMiddle;
        AppFlowManager.OnLoadingTransitionEnd += NoteEnd;
        World.Scenes.Load("Boot");
        Settle();
    }

    static AppFlowManager Flow => AppFlowManager.Instance!;

    static string Loaded => string.Join(' ', World.Scenes.All.Select(scene => scene.Name));

    [Fact]
    public void It_starts_with_the_splash_and_goes_forth_and_back()
    {
        Assert.Equal(("Splash", "Boot Splash"), (Flow.CurrentStateIdentifier, Loaded));

        Load("Hub", "Hub", "Extra");
        Assert.Equal("Boot Extra Hub", Loaded);
        Assert.Equal("Hub", World.Scenes.Active.Name);
        Assert.False(World.Scenes.Get("Extra")!.Roots[0].IsActive);
        Flow.ResetStack();
        Load("Game", "Game");
        Assert.Single(Flow.StateHistory);
        Load("Hub", "Hub");
        events.Clear();
        Flow.Back();
        Settle();
        Assert.Equal(("Game", "Boot Game"), (Flow.CurrentStateIdentifier, Loaded));
        Assert.Equal(["start Hub>Game", "middle Hub>Game", "end Hub>Game"], events);
        Assert.False(Flow.CanGoBack);
    }

    [Fact]
    public void The_back_key_goes_back_once_and_quits_at_the_bottom()
    {
        Load("Hub", "Hub");
        PressEscape();
        while (Flow.IsLoading) // lost, in the load's last frame, too
        {
            Input.Push(Keys.Escape, isDown: true);
            Input.Push(Keys.Escape, isDown: false);
            stage.Frame();
        }
        Assert.Equal("Splash", Flow.CurrentStateIdentifier);
        Assert.False(stage.World.IsQuitRequested);
        PressEscape();
        Assert.True(stage.World.IsQuitRequested);
    }

    [Theory]
    [InlineData("Given parameter Hub is not scene path!", "Hub")]
    [InlineData("Nothing to load!")]
    [InlineData("There is no scene Assets/Nowhere.scena!", "Hub", "Nowhere")]
    public void A_wrong_request_is_refused_and_the_next_one_works(string error, params string[] scenes)
    {
        if (scenes.Length > 1) scenes = [.. scenes.Select(scene => $"Assets/{scene}.scena")];
        Flow.LoadStateExtended("Wrong", scenes, [], storeToStack: true);
        Assert.StartsWith(error, Assert.Single(stage.TakeErrors()));
        Load("Hub", "Hub");
        Assert.Equal("Hub", Flow.CurrentStateIdentifier);
    }

    [Fact]
    public void A_scene_that_takes_the_place_of_all_can_still_be_left()
    {
        Load("Hub", "Hub");
        World.Scenes.Load("Game");
        stage.Frame();
        Assert.Equal("Boot Game", Loaded);
        PressEscape();
        Settle();
        Assert.Equal("Boot Splash", Loaded);
    }

    [Fact]
    public void A_second_request_during_a_load_changes_nothing()
    {
        Flow.LoadStateExtended("Hub", ["Assets/Hub.scena"], [], storeToStack: true);
        Flow.LoadStateExtended("Game", ["Assets/Game.scena"], [], storeToStack: true);
        Settle();
        Assert.Equal("Hub", Flow.CurrentStateIdentifier);
        Assert.StartsWith("Scene loading called even loading is still on going!", Assert.Single(stage.TakeErrors()));
    }

    [Fact]
    public void A_scene_that_is_to_stay_comes_once_and_goes_with_its_state()
    {
        Flow.LoadStateExtended("Game", ["Assets/Game.scena", "Assets/Extra.scena"],
            new Parameters { [FrameworkParameter.PERSISTENT_SCENES_ALS] = (string[])["Assets/Extra.scena"] }, storeToStack: true);
        Settle();
        Assert.Equal("Boot Extra Game", Loaded);
        Flow.ReloadState();
        Settle();
        Assert.Equal("Boot Extra Game", Loaded);
        Load("Hub", "Hub");
        Assert.Equal("Boot Extra Hub", Loaded);
        Flow.Back();
        Settle();
        Flow.Back();
        Settle();
        Assert.Equal("Boot Splash", Loaded);
    }

    [Fact]
    public void A_reload_wakes_the_scenes_afresh_and_keeps_the_stack()
    {
        Load("Hub", "Hub", "Extra");
        Scene before = World.Scenes.Get("Hub")!;
        Flow.ReloadState();
        Settle();
        Assert.NotSame(before, World.Scenes.Get("Hub"));
        Assert.Equal("Boot Extra Hub", Loaded);
        Assert.Equal(["Hub", "Splash"], Flow.StateHistory.Select(state => state.Name));
    }

    /// <summary>Strews objects that hang nowhere.</summary>
    sealed class Litter : Component
    {
        protected override void Start() => _ = new GameObject("litter");
        protected override void Update() => _ = new GameObject("litter");
    }

    [Fact]
    public void Whatever_a_scene_makes_until_its_last_moment_goes_with_it()
    {
        Load("Messy game", "Messy game");
        Assert.NotNull(World.Scenes.Find("litter"));
        Load("Hub", "Hub");
        Assert.Null(World.Scenes.Find("litter"));
    }

    public void Dispose()
    {
        AppFlowManager.OnLoadingTransitionStart -= NoteStart;
        AppFlowManager.OnMidLoading -= NoteMiddle;
        AppFlowManager.OnLoadingTransitionEnd -= NoteEnd;
        stage.Dispose();
        Resources.Remove("Preconfigured/AppConfig");
    }

    void Load(string state, params string[] scenes)
    {
        Flow.LoadStateExtended(state, [.. scenes.Select(scene => $"Assets/{scene}.scena")], [], storeToStack: true);
        Settle();
    }

    void Settle()
    {
        stage.Frame(2);
        for (int i = 0; i < 100 && Flow.IsLoading; i++) stage.Frame();
        Assert.False(Flow.IsLoading);
    }

    void PressEscape() => stage.PressEscape();

    void NoteStart(AppFlowState? from, AppFlowState to) => events.Add($"start {from?.Name}>{to.Name}");
    void NoteMiddle(AppFlowState? from, AppFlowState to) => events.Add($"middle {from?.Name}>{to.Name}");
    void NoteEnd(AppFlowState? from, AppFlowState to) => events.Add($"end {from?.Name}>{to.Name}");
}
