using Microsoft.Xna.Framework.Input;
using Mox.Kaprio.App;
using Mox.Kaprio.TemplateProject;
using Pao.Games.MakeAFace;
using Pao.Rooms.Snowfield;

namespace Pao.Tests;

/// <summary>The ways into activities and back out of them.</summary>
public class WayOutTests
{
    [Fact]
    public void The_hub_remembers_the_room_whose_door_was_taken()
    {
        using var app = AppStage.AtHub();
        GameObject room = MakeRoom("Cellar"), door = room.Find("door")!;
        AppFlowState hub = AppStage.Flow.CurrentState!;

        for (int i = 0; i < 3; i++) app.Stage.Tap(door);
        app.Stage.Wait(0.3f);
        Assert.True(AppStage.Flow.IsLoading);
        app.Settle();

        Assert.Equal("Game Hub", AppStage.Stack);
        Assert.Equal("Cellar", hub.Parameters[FrameworkParameter.CALLING_OBJECT]);
    }

    [Fact]
    public void The_snowman_outside_says_who_he_is_while_the_child_is_already_on_the_way_to_him()
    {
        using var app = new AppStage("Snowfield", new SceneList().Add<SnowfieldScene>().Add<MakeAFaceScene>());
        GameObject snowman = World.Scenes.Find("built snowman")!;
        AudioSource hello = snowman.Need<AudioSource>();
        app.Stage.Tap(snowman);
        while (snowman != null) app.Stage.Frame();
        Assert.True(hello.IsPlaying);
    }

    [Fact]
    public void A_door_that_is_switched_off_in_the_middle_of_a_press_opens_nothing_and_keeps_its_size()
    {
        using var app = AppStage.AtHub();
        GameObject door = MakeRoom("Cellar").Find("door")!;
        Vector2 place = ScriptedFinger.PlaceOf(door);
        app.Stage.Press(place.X, place.Y);
        app.Stage.Wait(0.1f);
        door.Need<OpenSceneOnButtonPress>().OnClick();
        door.IsActive = false;
        app.Stage.Release();
        app.Stage.Wait(1);
        door.IsActive = true;
        app.Stage.Wait(1);
        Assert.Equal(("Hub", Vector3.One), (AppStage.Stack, door.LocalScale));
    }

    [Fact]
    public void Games_move_on_by_the_names_of_their_scenes()
    {
        using var app = AppStage.AtHub();
        StateManagementWrapper.LoadChangeSceneInGame("Game");
        app.Settle();
        Assert.Equal(("Boot Game", "Hub"), (AppStage.Loaded, AppStage.Stack));

        Scene tried = World.Scenes.Get("Game")!;
        StateManagementWrapper.LoadChangeSceneInGame("Game");
        app.Settle();
        Assert.Equal(("Boot Game", "Hub"), (AppStage.Loaded, AppStage.Stack));
        Assert.NotSame(tried, World.Scenes.Get("Game"));
    }

    [Fact]
    public void The_curtain_falls_once_and_the_app_goes_back_behind_it()
    {
        using var app = AppStage.AtHub();
        app.OpenGame(typeof(DefaultLoadingScreen));
        app.Settle();
        (CurtainController curtain, PAOBackToMain back) = HangCurtain();
        back.OnClick();
        back.OnClick();
        app.Stage.Wait(0.3f);
        Assert.False(curtain.curtainIsDown);
        app.Stage.Wait(0.3f);
        app.Settle();
        Assert.Equal("Hub", AppStage.Stack);
    }

    [Fact]
    public void Whoever_goes_home_while_the_curtain_falls_is_not_called_away_again()
    {
        using var app = AppStage.AtHub();
        app.OpenGame(typeof(DefaultLoadingScreen));
        app.Settle();
        (_, PAOBackToMain back) = HangCurtain();
        back.OnClick();
        app.Stage.Wait(0.45f);
        AppStage.Flow.Back();
        app.Stage.Wait(0.2f);
        app.Settle();
        Assert.Equal("Hub", AppStage.Stack);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(100, false)]
    public void A_prop_lets_it_fall_for_a_tap_but_not_for_a_drag(float way, bool falls)
    {
        using var app = AppStage.AtHub();
        (CurtainController curtain, _) = HangCurtain();
        var prop = new GameObject("prop");
        prop.Add<BoxCollider2D>();
        prop.Add(new Transition_PAO { loadingScene = "Game", transitionScene = "Hub" });
        app.Stage.Frame();
        Vector2 place = ScriptedFinger.PlaceOf(prop);
        app.Stage.Drag(place, place + new Vector2(way, 0), 0.2f);
        app.Stage.Wait(0.2f);
        Assert.Equal(falls, curtain.loadingScene == "Game");
    }

    [Fact]
    public void A_fade_covers_the_screen_and_opens_the_next_scene_within_the_state()
    {
        using var app = AppStage.AtHub();
        var canvas = new GameObject("fade").Add<Canvas>(c => c.Kind = CanvasKind.Screen);
        var image = new GameObject("image", canvas.GameObject).Add<Image>();
        var fade = canvas.GameObject.Add(new SceneFadeInOut { fadeOutUIImage = image, direction = SceneFadeInOut.FadeDirection.Out });
        app.Stage.Wait(0.4f);
        Assert.InRange(image.Color.A, 100, 160);
        app.Stage.Wait(0.5f);
        Assert.False(image.Enabled);
        fade.StartRoutine(fade.FadeAndLoadScene(SceneFadeInOut.FadeDirection.In, "Game"));
        app.Stage.Wait(0.9f);
        app.Settle();
        Assert.Equal("Boot Game", AppStage.Loaded);
    }

    [Fact]
    public void The_app_calls_a_child_that_has_gone_away()
    {
        using Stage stage = Stage.Open(_ => { });
        Clip knock = Clip.FromSamples(new float[4800]);
        IdleNotifier first = new GameObject("idle").Add(new IdleNotifier { notificationSounds = [knock] });
        new GameObject("second").Add(new IdleNotifier { notificationSounds = [knock] });
        stage.Frame();
        Assert.Single(World.Scenes.FindAll<IdleNotifier>());

        stage.Wait(150);
        stage.Tap(500, 500);
        stage.Wait(100);
        Assert.False(first.Need<AudioSource>().IsPlaying);
        Assert.Equal(2, CallsWithin(300));

        // Left open overnight, it falls silent until somebody is back.
        Assert.Equal((3, 0), (CallsWithin(600), CallsWithin(600)));
        stage.Tap(500, 500);
        Assert.Equal(1, CallsWithin(200));

        // Whoever listens to a story touches nothing either.
        Platform.StayAwake(this);
        int callsIntoStory = CallsWithin(300);
        Platform.LetSleep(this);
        Assert.Equal((0, 1), (callsIntoStory, CallsWithin(200)));

        // Keys steer games, too.
        Input.Push(Keys.Right, isDown: true);
        int callsIntoSteering = CallsWithin(300);
        Input.Push(Keys.Right, isDown: false);
        Assert.Equal((0, 1), (callsIntoSteering, CallsWithin(200)));

        int CallsWithin(int seconds)
        {
            int calls = 0;
            for (int i = 0; i < seconds * 60; i++)
            {
                bool before = first.Need<AudioSource>().IsPlaying;
                stage.Frame();
                if (!before && first.Need<AudioSource>().IsPlaying) calls++;
            }
            return calls;
        }
    }

    static GameObject MakeRoom(string name) => GameObject.Assemble(() =>
    {
        var room = new GameObject(name);
        room.Add<ContentSequence>();
        var door = new GameObject("door", room);
        door.Add(new TouchArea { Area = new RectF(-2, -2, 4, 4) });
        door.LocalPosition = new Vector3(0, 0, -1);
        door.Opens("Assets/Games/Game.scena");
        return room;
    });

    static (CurtainController, PAOBackToMain) HangCurtain()
    {
        var canvas = new GameObject("canvas").Add<Canvas>(c => c.Kind = CanvasKind.Screen);
        var curtain = new GameObject("curtain", canvas.GameObject) { Tag = "TransitionCurtain" };
        curtain.Add<RectTransform>().AnchoredPosition = new Vector2(0, 1200);
        var controller = curtain.Add(new CurtainController { loadingAnim = new GameObject("spinner", curtain).Add<Image>().GameObject });
        return (controller, new GameObject("back").Add(new PAOBackToMain { transitionCurtain = curtain }));
    }
}
