using Microsoft.Xna.Framework.Input;

namespace Pao.Tests;

public sealed class GestureTests
{
    readonly List<string> heard = [];

    [Fact]
    public void A_wobble_is_a_tap_though_it_drags_and_a_longer_way_only_a_drag()
    {
        using Stage stage = Listen();
        stage.Press(500, 500);
        stage.MoveTo(550, 525);
        stage.Release();
        Assert.Equal("start, held, drag start, held, drag, drag end, up, tap", Take());

        stage.Press(500, 500);
        stage.MoveTo(600, 500);
        stage.Frame();
        stage.Release();
        Assert.Equal("start, held, drag start, held, drag, held, drag, drag end, up, swipe", Take());

        stage.Drag(new(500, 500), new(700, 500), seconds: 1);
        Assert.EndsWith("drag, drag end, up", Take());
    }

    [Fact]
    public void A_drag_that_is_over_within_a_frame_has_all_its_parts()
    {
        using Stage stage = Listen();
        Input.Push(0, TouchPhase.Began, new(100, 100));
        Input.Push(0, TouchPhase.Moved, new(300, 100));
        Input.Push(0, TouchPhase.Ended, new(400, 100));
        stage.Frame(2);
        Assert.Equal("start, held, drag start, drag, drag end, up, swipe", Take());
    }

    [Fact]
    public void A_gesture_knows_its_object_its_way_and_its_place_in_the_world()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("cat", 400, 400, 200, 200);
            scene.AddPatch("dog", 800, 400, 200, 200);
        });
        Gesture last = default;
        Gestures.Drag += gesture => last = gesture;
        stage.Press(500, 500);
        stage.MoveTo(700, 500);
        stage.MoveTo(960, 540);

        Assert.Equal("cat", last.Picked?.Name);
        Assert.Equal("dog", last.UnderFinger?.Name);
        Assert.Equal((new Vector2(260, 40), new Vector2(460, 40)), (last.Delta, last.Swipe));
        Assert.Equal(Vector3.Zero, last.WorldPoint(10));
        Assert.Equal("dog", (last with { Picked = last.UnderFinger }).Picked?.Name);
        Assert.Equal("cat", last.Picked?.Name);
    }

    [Fact]
    public void Every_listener_hears_once_whatever_the_others_do()
    {
        using Stage stage = Stage.Open(_ => { });
        int calls = 0;
        var listener = new GameObject("listener").Add<Listener>();
        Gestures.TouchStart += listener.Hear;
        Gestures.TouchStart += _ => throw new InvalidOperationException("broken");
        Gestures.TouchStart += Count;
        Gestures.TouchStart += Count;
        stage.Tap(1, 1);
        Assert.Equal((1, 1), (calls, listener.Heard));
        Assert.Contains("broken", Assert.Single(stage.TakeErrors()));

        Gestures.TouchStart -= Count;
        listener.DestroyNow();
        stage.Tap(1, 1);
        Assert.Equal((1, 1), (calls, listener.Heard));
        stage.TakeErrors();

        void Count(Gesture gesture) => calls++;
    }

    [Fact]
    public void A_component_hears_the_whole_screen_for_as_long_as_it_is_on()
    {
        using Stage stage = Stage.Open(_ => { });
        var ear = new GameObject("ear").Add<Ear>();
        stage.Tap(1, 1);
        Assert.Equal("start, tap", string.Join(", ", ear.Heard));

        ear.Enabled = false;
        stage.Press(1, 1);
        ear.Enabled = true;
        stage.Release();
        Assert.Equal("start, tap, tap", string.Join(", ", ear.Heard));

        ear.GameObject.IsActive = false;
        stage.Tap(1, 1);
        Assert.Equal(3, ear.Heard.Count);
    }

    [Fact]
    public void More_fingers_leave_the_first_alone()
    {
        using Stage stage = Listen();
        stage.Press(500, 500);
        stage.MoveTo(600, 500);
        stage.Finger(1).Press(new(900, 900));
        Take();
        stage.MoveTo(650, 500);
        stage.Finger(1).Release();
        Assert.Contains("drag", Take());
        stage.Release();
        Assert.StartsWith("drag end, up", Take());
    }

    [Fact]
    public void Two_fingers_pinch_and_twist_what_lies_between_them_and_so_does_the_wheel()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("sticker", 450, 450, 100, 100);
        });
        float pinch = 0, twist = 0;
        Gestures.Pinch += gesture => pinch += gesture.Picked?.Name == "sticker" ? gesture.Pinch : 0;
        Gestures.Twist += gesture => twist += gesture.Picked?.Name == "sticker" ? gesture.Twist : 0;
        stage.Press(400, 500);
        stage.Finger(1).Press(new(600, 500));
        stage.Finger(1).MoveTo(new(400, 800), 0.5f);
        Assert.Equal((100, 90), (MathF.Round(pinch), MathF.Round(twist)));

        stage.Release();
        stage.Finger(1).Release();
        (pinch, twist) = (0, 0);
        Input.PushWheel(-1, new(500, 500));
        stage.Frame();
        Input.Push(Keys.LeftShift, true);
        Input.PushWheel(1, new(500, 500));
        stage.Frame();
        Assert.True(pinch < 0 && twist > 0);
    }

    [Fact]
    public void Leaving_the_app_ends_a_drag_and_never_taps()
    {
        using Stage stage = Listen();
        stage.Press(500, 500);
        stage.MoveTo(900, 500);
        Take();
        stage.World.Pause(true);
        Assert.Equal("drag, drag end, up", Take());
        stage.Frame();
        Assert.Equal(TouchPhase.Canceled, Input.Touches[0].Phase);
        stage.Release();
        Assert.Equal("", Take());

        stage.Press(500, 500);
        Input.Push(0, TouchPhase.Canceled, new(500, 500));
        stage.Frame();
        Assert.Equal("start, held, up", Take());
    }

    Stage Listen()
    {
        Stage stage = Stage.Open(_ => { });
        Gestures.TouchStart += _ => heard.Add("start");
        Gestures.TouchHeld += _ => heard.Add("held");
        Gestures.TouchUp += _ => heard.Add("up");
        Gestures.Tap += _ => heard.Add("tap");
        Gestures.DragStart += _ => heard.Add("drag start");
        Gestures.Drag += _ => heard.Add("drag");
        Gestures.DragEnd += _ => heard.Add("drag end");
        Gestures.Swipe += _ => heard.Add("swipe");
        return stage;
    }

    string Take()
    {
        string all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    sealed class Listener : Component
    {
        public int Heard { get; private set; }

        public void Hear(Gesture gesture) => Heard++;
    }

    sealed class Ear : Component, IHearsTouches
    {
        public List<string> Heard { get; } = [];

        void IHearsTouches.OnTouchStart(Gesture gesture) => Heard.Add("start");

        void IHearsTouches.OnTap(Gesture gesture) => Heard.Add("tap");
    }
}
