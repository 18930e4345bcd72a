namespace Pao.Tests;

public sealed class GameFlowTests : IDisposable
{
    sealed class Well : GameScene
    {
        public int LevelWhileBuilt { get; private set; } = -1;

        protected override string Drawing => AppFiles.PathOf("Shell", "Games", "kit.svg");

        protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
        {
            LevelWhileBuilt = GameFlow.Level;
            kit.OnSeen.Add(scene.Add<Viewer>(), v => v.See());
        }
    }

    sealed class Viewer : Component
    {
        public bool HasSeen { get; private set; }

        public void See() => HasSeen = !AppStage.Flow.IsLoading;
    }

    readonly AppStage app = AppStage.AtHub(new SceneList().Add<Well>());

    static Well Running => World.Scenes.All.OfType<Well>().Single();

    public void Dispose() => app.Dispose();

    [Fact]
    public void A_running_scene_can_be_opened_again_for_another_level()
    {
        app.OpenGame(typeof(DefaultLoadingScreen), "Well");
        app.Settle();
        Well first = Running;
        GameFlow.GoTo<Well>(40);
        GameFlow.GoTo<Well>(7);
        Assert.Equal(0, GameFlow.Level);
        app.Settle();
        Assert.NotSame(first, Running);
        Assert.Equal((40, 40), (GameFlow.Level, Running.LevelWhileBuilt));

        app.PressEscape();
        app.Settle();
        Assert.Equal("Hub", AppStage.Stack);
        app.OpenGame(typeof(DefaultLoadingScreen), "Well");
        app.Settle();
        Assert.Equal((0, 0), (GameFlow.Level, Running.LevelWhileBuilt));
    }

    [Fact]
    public void A_game_begins_when_the_loading_screen_has_gone()
    {
        app.OpenGame(typeof(DefaultLoadingScreen), "Well");
        while (AppStage.Flow.IsLoading)
        {
            Assert.False(World.Scenes.Find<Viewer>()?.HasSeen ?? false);
            app.Stage.Frame();
        }
        app.Stage.Frame();
        Assert.True(World.Scenes.Find<Viewer>()!.HasSeen);
    }
}
