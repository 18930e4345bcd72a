using Mox.Kaprio;
using Mox.Kaprio.App;

namespace Pao.Tests;

/// <summary>Plays an app of small scenes from its boot scene on, with its app-wide systems.</summary>
sealed class AppPlay : IDisposable
{
    sealed class Room(string name, Action<SceneBuilder>? build) : Scene
    {
        public override string Path => $"Assets/{name}.scena";

        protected override void Build(SceneBuilder scene) => build?.Invoke(scene);
    }

    readonly SceneList scenes = new();

    /// <summary>Begins with the scenes Boot, Splash, Hub and Game.</summary>
    public AppPlay(EAppWideServices services = (EAppWideServices)int.MaxValue, Action<AppConfig>? setUp = null,
        params (string Name, Action<SceneBuilder> Build)[] contents)
    {
        Resources.Add("Preconfigured/AppConfig", () =>
        {
            var config = new AppConfig
            {
                _mainScene = new SceneReference("Assets/Hub.scena"),
                _keptScenes = [new SceneReference("Assets/Boot.scena")],
                AppWideServices = services,
            };
            setUp?.Invoke(config);
            return config;
        });
        Add("Boot", scene => scene.Add<AppFlowManager>());
        foreach (string name in (string[])["Splash", "Hub", "Game"]) Add(name, Array.Find(contents, c => c.Name == name).Build);
        Stage = new Stage(scenes);
        World.Scenes.Load("Boot").Completed += _ => AppWideLoader.Init();
        Settle();
    }

    public Stage Stage { get; }

    public static AppFlowManager Flow => AppFlowManager.Instance!;

    public void Load(string state, Parameters? parameters = null)
    {
        Flow.LoadStateExtended(state, [$"Assets/{state}.scena"], parameters ?? [], storeToStack: true);
        Settle();
    }

    public void Back()
    {
        Flow.Back();
        Settle();
    }

    public void Settle()
    {
        Stage.Frame(2);
        for (int i = 0; i < 100 && Flow.IsLoading; i++) Stage.Frame();
        Assert.False(Flow.IsLoading);
    }

    public void Dispose()
    {
        Stage.Dispose();
        Resources.Remove("Preconfigured/AppConfig");
    }

    void Add(string name, Action<SceneBuilder>? build) => scenes.Add(() => new Room(name, build));
}
