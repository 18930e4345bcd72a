using Mox.Kaprio.App;
using Pao.Play;
using Pao.Shell.Boot;
using Pao.Shell.Content;
using Pao.Shell.Splash;

namespace Pao.Tests;

/// <summary>The app with its real beginning, a hub of one empty room, and a game.</summary>
sealed class AppStage : IDisposable
{
    public static readonly Color RoomColor = Color.Magenta;

    sealed class Room(string path) : Scene
    {
        public override string Path => path;

        protected override void Build(SceneBuilder scene)
        {
            scene.Add(new Camera { Background = RoomColor }).Position = new Vector3(0, 0, -10);
            scene.Add<TapCounter>();
        }
    }

    /// <summary>Covers the whole room, and knows how often it was tapped.</summary>
    public sealed class TapCounter : Component, IPointerClick
    {
        public int Taps;

        public void OnPointerClick(Gesture gesture) => Taps++;

        protected override void Awake() => GameObject.Add(new TouchArea { Area = new RectF(-10, -6, 20, 12) });
    }

    /// <param name="scene">Where it starts, if not at the beginning.</param>
    /// <param name="games">What else can be opened.</param>
    public AppStage(string? scene = null, SceneList? games = null)
    {
        AppAssets.Register();
        Stage = new Stage(new SceneList().Add(AllScenes.Boot).Add<SplashScene>()
            .Add(() => new Room("Assets/Hub/Hub.scena")).Add(() => new Room("Assets/Games/Game.scena")).Add(games ?? new()));
        AppStart.Open(scene);
        Stage.Frame(3);
    }

    public Stage Stage { get; }

    public static AppFlowManager Flow => AppFlowManager.Instance!;

    public static string Loaded => string.Join(' ', World.Scenes.All.Select(scene => scene.Name));

    public static string Stack => string.Join(' ', Flow.StateHistory.Select(state => state.Name));

    /// <summary>Straight to the hub, where the splash leads.</summary>
    public static AppStage AtHub(SceneList? games = null)
    {
        var app = new AppStage(games: games);
        app.Settle();
        PAOAppFlowUtils.LoadZuzerovavev();
        Flow.ResetStack();
        app.Settle();
        return app;
    }

    public void OpenGame(Type loadingScreen, string name = "Game") => Flow.LoadStateExtended(
        name, [$"Assets/Games/{name}.scena"],
        new Parameters { [FrameworkParameter.DYNAMIC_TRANSITION_TYPE] = loadingScreen }, storeToStack: true);

    public void Settle()
    {
        Stage.Frame(2);
        for (int i = 0; i < 600 && Flow.IsLoading; i++) Stage.Frame();
        Assert.False(Flow.IsLoading);
    }

    public void PressEscape() => Stage.PressEscape();

    public void Dispose()
    {
        Stage.Dispose();
        Resources.Clear();
    }
}
