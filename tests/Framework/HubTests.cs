using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Seasons;
using Mox.Kaprio.Zuzerovavev;

namespace Pao.Tests;

/// <summary>A hub of five empty rooms, each as wide as the screen and twice that, so that the strip can wrap.</summary>
public sealed class HubTests : IDisposable
{
    const float RoomWidth = 38.4f;

    sealed class Part(string path, Action<SceneBuilder> build) : Scene
    {
        public override string Path => path;

        protected override void Build(SceneBuilder scene) => build(scene);
    }

    readonly Stage stage;

    public HubTests()
    {
        string[] rooms = ["A", "B", "C", "D", "E"];
        Resources.Add("Preconfigured/AppConfig", () => new AppConfig
        {
            _mainScene = new SceneReference("Assets/Hub.scena"),
            _keptScenes = [new SceneReference("Assets/Boot.scena")],
            _csmConfig = new ContentSequenceManagerConfigDefinition
            {
                _sequences =
                    [.. rooms.Select(room => new SequenceDefinition(new ConditionedSceneDefinition { _content = new(PathOf(room)) }))],
            },
        });
        Resources.Add("Preconfigured/Sequences", () => new ContentSequenceManagerData());
        var scenes = new SceneList()
            .Add(() => new Part("Assets/Boot.scena", scene => scene.Add<AppFlowManager>()))
            .Add(() => new Part("Assets/Splash.scena", _ => { }))
            .Add(() => new Part("Assets/Hub.scena", BuildHub));
        foreach (string room in rooms) scenes.Add(() => new Part(PathOf(room), BuildRoom));
        stage = new Stage(scenes);
        World.Scenes.Load("Boot");
        Settle();
        Open(from: null);
    }

    static AppFlowManager Flow => AppFlowManager.Instance!;

    static GameObject Strip => World.Scenes.Find("strip")!;

    static string Order => string.Concat(Strip.Children.Select(canvas => canvas.Name));

    static GameObject Camera => ContentSequenceManagerCamera.Instance!.GameObject;

    [Fact]
    public void The_first_room_stands_in_the_middle_and_only_near_ones_are_on()
    {
        Assert.Equal("DEABC", Order);
        Assert.Equal("Boot Hub", string.Join(' ', World.Scenes.All.Select(scene => scene.Name)));
        Assert.Equal(Strip.Find("A")!.Position.X, Camera.Position.X, 0.01);
        Assert.Equal("A", string.Concat(Strip.Children.Where(canvas => canvas.IsActive).Select(canvas => canvas.Name)));
    }

    [Fact]
    public void The_hub_says_what_it_leaves_behind()
    {
        World.Scenes.List.Add(() => new Part(PathOf("Untidy"), scene =>
        {
            BuildRoom(scene);
            scene.Add("own camera").Add<OnlyAlone>();
            scene.Add("forgotten frog");
        }));
        AppConfig.Instance.CSMConfig!.Sequences[0] =
            new SequenceDefinition(new ConditionedSceneDefinition { _content = new(PathOf("Untidy")) });
        Open(from: "A");
        Assert.Contains("forgotten frog", Assert.Single(stage.TakeErrors()));
    }

    [Fact]
    public void The_strip_never_ends_in_either_direction()
    {
        foreach (float step in new[] { 5f, -5f })
            for (float way = 0; way < RoomWidth * 12; way += 5)
            {
                Camera.Position += new Vector3(step, 0, 0);
                stage.Frame();
                float x = Camera.Position.X;
                Assert.Contains(Strip.Children,
                    canvas => canvas.IsActive && canvas.Rect!.WorldRect.X <= x && canvas.Rect.WorldRect.Right >= x);
            }
    }

    [Fact]
    public void A_layer_that_follows_the_view_half_the_way_goes_by_half_as_fast()
    {
        GameObject room = Strip.Find("A")!, hills = new("hills", room);
        hills.Add(new ContentSequenceParallaxLayer { _parallaxXMovement = 0.5f });
        Camera.Position = room.Position + new Vector3(-10, 0, 0);
        stage.Frame();
        Assert.Equal(room.Position.X - 5, hills.Position.X, 0.01);
    }

    [Fact]
    public void The_child_comes_back_to_the_room_it_left_from()
    {
        Open(from: "C");
        Assert.Equal(Strip.Find("C")!.Position.X, Camera.Position.X, 0.01);
    }

    [Fact]
    public void A_finger_drags_the_strip_at_twice_its_speed()
    {
        float before = Camera.Position.X;
        stage.Drag(new(1200, 500), new(1000, 500), 0.3f);
        float moved = Camera.Position.X - before;
        Assert.InRange(moved, 2.5f, 4.01f);
        stage.Frame(30);
        Assert.Equal(moved, Camera.Position.X - before, 0.01);
    }

    [Fact]
    public void A_hand_that_rests_on_the_screen_does_not_hold_the_strip()
    {
        float before = Camera.Position.X;
        stage.Finger(0).Press(new(300, 100));
        stage.Finger(0).MoveTo(new(330, 110), 0.1f); // It slid a little as it came.
        stage.Finger(1).Drag(new(1400, 600), new(1000, 600), 0.3f);
        Assert.True(Camera.Position.X > before + 5);
        stage.Finger(0).Release();
    }

    public void Dispose()
    {
        stage.Dispose();
        Resources.Remove("Preconfigured/AppConfig");
        Resources.Remove("Preconfigured/Sequences");
    }

    static string PathOf(string room) => $"Assets/Hub/{room}.scena";

    static void BuildHub(SceneBuilder scene)
    {
        GameObject backdrop = scene.Add<Canvas>().GameObject;
        backdrop.Rect!.SizeDelta = new(1920, 1080);
        RectTransform strip = scene.Add("strip", backdrop).Add<RectTransform>();
        strip.GameObject.Add<TouchPane>();
        DragTracker tracker = strip.GameObject.Add<DragTracker>();
        scene.Add(new ContentSequenceManager { contentHolder = strip });
        GameObject camera = scene.Add("camera");
        camera.Tag = "MainCamera";
        camera.Add<Camera>();
        camera.Add(new ContentSequenceManagerCamera { dragTracker = tracker });
    }

    static void BuildRoom(SceneBuilder scene) =>
        scene.Add("MainCanvas").Add<Canvas>().GameObject.Rect!.SizeDelta = new(RoomWidth * 100, 1080);

    void Open(string? from)
    {
        string[] scenes = ["Assets/Hub.scena", .. "ABCDE".Select(room => PathOf(room.ToString()))];
        var parameters = new Parameters
            { [FrameworkParameter.CALLING_OBJECT] = from, [FrameworkParameter.IS_RELOAD_ACTION] = from is not null };
        Flow.LoadStateExtended("Hub", scenes, parameters, storeToStack: true);
        Settle();
    }

    void Settle()
    {
        stage.Frame(2);
        for (int i = 0; i < 100 && Flow.IsLoading; i++) stage.Frame();
        stage.Frame(2);
    }
}
