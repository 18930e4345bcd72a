using Mox.Kaprio;
using Mox.Kaprio.Easings;
using Mox.Kaprio.Touches;
using Mox.Kaprio.TweenIT;
using Animation = Pao.Engine.Animation;

namespace Pao.Tests;

public sealed class TouchToolTests : IDisposable
{
    readonly Stage stage = Stage.Open(scene => scene.Add("camera").Add<Camera>().LocalPosition = new Vector3(0, 0, -10));

    public void Dispose() => stage.Dispose();

    static GameObject Box(string name, Vector3 at = default)
    {
        var box = new GameObject(name) { LocalPosition = at };
        box.Add(new BoxCollider2D { Size = new Vector2(2) });
        return box;
    }

    [Fact]
    public void Parents_are_found_by_object_and_by_exact_name()
    {
        var top = new GameObject("Tools");
        GameObject leaf = new("leaf", new GameObject("middle", top));
        Assert.True(TouchHelpers.hasParent(leaf, leaf) && TouchHelpers.hasChild(top, leaf) && TouchHelpers.hasParent(leaf, "Tools"));
        Assert.False(TouchHelpers.hasParent(top, leaf) || TouchHelpers.hasParent(leaf, "tools") || TouchHelpers.hasParent(null, "Tools"));
        Assert.False(TouchHelpers.hasParent(leaf, (GameObject?)null));
    }

    [Fact]
    public void The_front_canvas_piece_is_found_before_things_of_the_world()
    {
        Box("ball", new Vector3(0, 0, -5));
        Canvas canvas = new GameObject("canvas").Add<Canvas>();
        canvas.SortingOrder = 3;
        foreach (string name in new[] { "behind", "front" }) new GameObject(name, canvas.GameObject).Add<Image>();
        GameObject? found = null;
        Gestures.TouchStart += gesture => found = TouchHelpers.GetForegroundUIElement(gesture);
        stage.Tap(960, 540);
        Assert.Equal("front", found?.Name);
        stage.Tap(100, 100);
        Assert.Null(found);
    }

    [Fact]
    public void A_finger_on_the_camera_drags_through_the_world_and_taps_what_it_leaves()
    {
        GameObject camera = World.Scenes.Find("camera")!;
        camera.Add<TouchRaycastHandler>();
        Box("target", new Vector3(3, 0, 2));
        var way = Vector3.Zero;
        var taps = new List<Vector3>();
        TouchRaycastHandler.OnTouchDrag += Drag;
        TouchRaycastHandler.OnTouchTap += taps.Add;

        stage.Drag(new Vector2(960, 540), new Vector2(1260, 540));
        Assert.Equal(3, way.X, 0.001f);
        Assert.Equal(3, Assert.Single(taps).X, 0.001f);
        stage.Drag(new Vector2(960, 540), new Vector2(960, 140));
        Assert.Equal(-4, way.Y, 0.001f);
        Assert.Single(taps);

        way = Vector3.Zero;
        stage.Finger(0).Press(new Vector2(100, 100));
        stage.Finger(1).Press(new Vector2(1800, 100));
        stage.Finger(0).Release();
        stage.Frame(2);
        Assert.Equal(0, way.X, 0.001f);
        TouchRaycastHandler.OnTouchDrag -= Drag;
        TouchRaycastHandler.OnTouchTap -= taps.Add;

        void Drag(Vector3 delta) => way += delta;
    }

    [Fact]
    public void One_tap_on_anything_starts_every_waiting_tween()
    {
        World.Scenes.Find("camera")!.Add<TouchRaycastHandler>();
        Box("target");
        ScalerTween[] tweens = [.. Enumerable.Range(0, 2).Select(_ =>
        {
            var prop = new GameObject("prop");
            ScalerTween tween = prop.Add(new ScalerTween
            {
                _easing = new(EEasingType.Linear),
                _endScale = new Vector3(2),
                _startWhenActivated = false,
            });
            prop.Add<StartTweenOnTouch>();
            return tween;
        })];
        stage.Frame();
        stage.Tap(50, 50);
        Assert.DoesNotContain(tweens, tween => tween.IsRunning);
        stage.Tap(960, 540);
        Assert.All(tweens, tween => Assert.True(tween.IsRunning));
    }

    [Fact]
    public void Touches_set_triggers_by_turns_on_the_touched_object_only()
    {
        GameObject bird = Box("bird");
        bird.Add<Animator>(a =>
        {
            a.State("Idle");
            a.Parameter("Sing");
            a.Parameter("Hop");
        });
        bird.Add(new GenericTouchController { triggers = ["Sing", "Hop"], preventTwiceInARow = true });
        var animator = bird.Need<Animator>();
        var heard = new List<string>();
        for (int i = 0; i < 8; i++)
        {
            stage.Press(960, 540);
            Assert.False(animator.IsSet("Sing") || animator.IsSet("Hop"));
            stage.Release();
            heard.Add(animator.IsSet("Sing") ? "Sing" : "Hop");
            (string on, string off) = (heard[^1], heard[^1] == "Sing" ? "Hop" : "Sing");
            Assert.False(animator.IsSet(off));
            animator.Set(on, false);
        }
        Assert.DoesNotContain(heard.Zip(heard.Skip(1)), pair => pair.First == pair.Second);
        stage.Tap(100, 100);
        bird.Need<GenericTouchController>().Enabled = false;
        stage.Tap(960, 540);
        Assert.False(animator.IsSet("Sing") || animator.IsSet("Hop"));
    }

    [Fact]
    public void A_touch_prop_without_animator_or_triggers_says_so()
    {
        new GameObject("mute").Add<GenericTouchStartController>();
        GameObject idle = Box("idle");
        idle.Add<Animator>(a => a.State("Idle"));
        idle.Add<GenericTouchStartController>();
        stage.Tap(960, 540);
        Assert.Equal(["mute: Animator Not Found!", "idle: Zero Triggers Set!"], stage.TakeErrors().Select(error => error.Split('\n')[0]));
    }

    [Fact]
    public void A_drag_turns_in_steps_of_twelve_degrees()
    {
        DragRotate dial = new GameObject("dial").Add<DragRotate>();
        stage.Press(100, 100);
        stage.MoveTo(1000, 577);
        stage.Frame(2);
        Assert.Equal(36, dial.GameObject.Angle, 0.01f);
        dial.Enabled = false;
        stage.MoveTo(1000, 100);
        stage.Frame(2);
        Assert.Equal(36, dial.GameObject.Angle, 0.01f);
        stage.Release();
    }

    [Fact]
    public void A_gaze_leans_to_what_must_be_seen()
    {
        var eye = new GameObject("eye");
        eye.Add(new LookAtAndTrackObject
        {
            _gameObjectToTrack = new GameObject("near") { LocalPosition = new Vector3(0, 0, 7) },
            _mustSeeObject = new GameObject("far") { LocalPosition = new Vector3(7, 0, 7) },
        });
        stage.Frame();
        Vector3 ahead = Vector3.Transform(Vector3.UnitZ, eye.Rotation);
        Assert.Equal(6f / 7, ahead.X / ahead.Z, 0.001f);
    }
}
