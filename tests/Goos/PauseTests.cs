using Pao.Goos;

namespace Pao.Tests;

public class PauseTests
{
    [Fact]
    public void The_moon_wants_to_be_held_and_a_tap_brings_the_day()
    {
        using Stage stage = LevelStage.Open("forest_05");
        PauseMenuButtonScript pause = World.Scenes.Find<PauseMenuButtonScript>()!;
        stage.Tap(pause.GameObject);
        stage.Wait(0.5f);
        Assert.False(pause.IsPaused);
        Assert.True(pause.hand.IsShowing);

        Vector2 moon = ScriptedFinger.PlaceOf(pause.GameObject);
        stage.Press(moon.X, moon.Y);
        stage.Wait(0.6f);
        Assert.True(pause.Need<AudioSource>().IsPlaying);
        Assert.False(pause.IsPaused);
        stage.Wait(0.3f);
        stage.Release();
        Assert.True(pause.IsPaused);
        Assert.False(pause.hand.IsShowing);
        stage.Wait(0.5f);
        stage.Tap(pause.GameObject);
        Assert.False(pause.IsPaused);
    }

    [Fact]
    public void The_buttons_of_the_night_stay_as_large_as_they_are_whoever_slides_off_or_taps_them()
    {
        using Stage stage = LevelStage.Open("forest_05");
        PauseMenuButtonScript pause = World.Scenes.Find<PauseMenuButtonScript>()!;
        for (int night = 0; night < 3; night++)
        {
            pause.ActivateEvent();
            stage.Wait(1);
            foreach (float x in (float[])[660, 960, 1260]) stage.Drag(new Vector2(x, 440), new Vector2(x, 800));
            stage.Wait(1);
            PopupEffect[] buttons = [.. World.Scenes.FindAll<PopupEffect>()];
            Assert.Equal(3, buttons.Length);
            Assert.All(buttons, button => Assert.Equal(1, button.LocalScale.X, 0.02f));
            stage.Tap(World.Scenes.Find("resume")!);
            Assert.False(pause.IsPaused);
        }
    }

    /// <summary>One child holds the moon, and the other one still reaches for a goo.</summary>
    [Theory]
    [InlineData(660), InlineData(960)]
    public void Who_taps_where_the_buttons_of_the_falling_night_come_stays_in_the_level(float x)
    {
        using var stage = new Stage(new SceneList().Add<Pao.Goos.Journey.MapScene>().Add(LevelScene.All()));
        World.Scenes.Load("forest_05");
        stage.Wait(1);
        PauseMenuButtonScript pause = World.Scenes.Find<PauseMenuButtonScript>()!;
        pause.ActivateEvent();
        for (int i = 0; i < 3; i++) stage.Tap(x, 440);
        stage.Wait(0.5f);
        Assert.Same(pause, World.Scenes.Find<PauseMenuButtonScript>());
        stage.Tap(x, 440);
        stage.Wait(0.5f);
        Assert.NotSame(pause, World.Scenes.Find<PauseMenuButtonScript>());
    }

    /// <summary>Whatever else ends meanwhile.</summary>
    [Fact]
    public void By_night_nobody_can_be_moved_nor_is_anything_shown_and_the_dizzy_stay_dizzy_in_the_morning()
    {
        using Stage stage = LevelStage.Open("forest_06");
        stage.Wait(1);
        LevelPlay play = World.Scenes.Find<LevelPlay>()!;
        GameObject goo = World.Scenes.Find(GooKind.Bouncy)!;
        TouchHandleScript handle = goo.Find("Handle")!.Need<TouchHandleScript>();

        goo.SendMessage(Messages.Stun, Vector2.Zero);
        play.pause.ActivateEvent();
        stage.Wait(3);
        Assert.False(Takes());
        Assert.Null(play.kit.hand.Next);
        play.pause.Resume();
        Assert.True(Takes());

        play.pause.ActivateEvent();
        goo.SendMessage(Messages.Stun, Vector2.Zero);
        play.pause.Resume();
        Assert.False(Takes());

        bool Takes()
        {
            stage.Finger().Press(Camera.Main!.WorldToScreen(goo.Position).ToVector2());
            stage.Frame(2);
            bool isHeld = handle.TouchActive;
            stage.Finger().Release();
            return isHeld;
        }
    }

    [Fact]
    public void Who_slides_into_the_bath_by_night_brings_the_day_and_the_ways_on_once()
    {
        using Stage stage = LevelStage.Open("forest_05");
        stage.Wait(0.5f);
        LevelPlay play = World.Scenes.Find<LevelPlay>()!;
        play.pause.ActivateEvent();
        stage.Wait(0.5f);
        foreach (GameObject goo in play.goos) goo.Position = play.goal.Position;
        stage.Wait(0.3f);
        Assert.False(play.pause.IsPaused);
        Assert.All(play.goos, goo => Assert.False(goo.Find("AudioModule")!.IsActive));
        stage.Wait(6);
        Assert.True(play.kit.again.IsActive && play.kit.next.IsActive);
        play.kit.HideButtons();
        play.pause.ActivateEvent();
        stage.Wait(6);
        Assert.False(play.pause.IsPaused || play.kit.again.IsActive);
    }

    [Fact]
    public void By_night_the_moth_rests_too()
    {
        using Stage stage = LevelStage.Open("darkforest_13");
        stage.Wait(0.5f);
        PauseMenuButtonScript pause = World.Scenes.Find<PauseMenuButtonScript>()!;
        GameObject moth = World.Scenes.Find("Silke")!;
        Vector3 before = moth.Position;
        pause.ActivateEvent();
        stage.Wait(0.5f);
        stage.Press(1500, 700);
        stage.Wait(0.5f);
        Assert.Equal(before, moth.Position);
        pause.Resume();
        stage.Wait(0.5f);
        Assert.NotEqual(before, moth.Position);
    }

    [Fact]
    public void The_view_glides_on_to_the_next_screen_while_something_heavy_breaks()
    {
        using Stage stage = LevelStage.Open("beach_chase");
        stage.Wait(0.5f);
        GoalTransitionScript way = World.Scenes.FindAll<GoalTransitionScript>()[0];
        float next = way.nextPart.Position.X;
        way.goos[0].Position = way.Position;
        stage.Wait(0.5f);
        Assert.InRange(Camera.Main!.Position.X, 0.1f, next - 1);
        ShakeParentScript.ShakeAll();
        stage.Wait(3);
        Assert.Equal(next, Camera.Main.Position.X, 0.01f);
    }

    [Fact]
    public void A_film_stays_close_while_something_heavy_breaks()
    {
        using Stage stage = LevelStage.Open("forest_00");
        float size = Camera.Main!.OrthographicSize;
        Assert.InRange(size, 1, 6);
        ShakeParentScript.ShakeAll();
        stage.Wait(0.1f);
        Assert.Equal(size, Camera.Main.OrthographicSize, 0.01f);
    }
}
