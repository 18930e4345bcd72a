using Microsoft.Xna.Framework.Input;

namespace Pao.Tests;

public sealed class TouchTests
{
    [Fact]
    public void Clicks_shorter_than_a_frame_are_all_seen()
    {
        using Stage stage = Stage.Open(_ => { });
        for (int click = 0; click < 2; click++)
        {
            Input.Push(0, TouchPhase.Began, new(100, 100));
            Input.Push(0, TouchPhase.Moved, new(110, 100));
            Input.Push(0, TouchPhase.Ended, new(110, 100));
        }
        Assert.Equal(["Began 100", "Ended 110", "Began 100", "Ended 110", ""], Play(stage, 5));
    }

    [Fact]
    public void Fingers_are_told_apart_and_a_lost_end_is_made_up()
    {
        using Stage stage = Stage.Open(_ => { });
        Input.Push(0, TouchPhase.Began, new(1, 0));
        Input.Push(3, TouchPhase.Began, new(2, 0));
        Input.Push(5, TouchPhase.Moved, new(9, 0));
        Assert.Equal(["Began 1, Began 2", "Stationary 1, Stationary 2"], Play(stage, 2));

        Input.Push(3, TouchPhase.Began, new(4, 0));
        Input.Push(0, TouchPhase.Moved, new(3, 0));
        Assert.Equal(["Moved 3, Canceled 2", "Stationary 3, Began 4"], Play(stage, 2));
    }

    [Fact]
    public void All_places_where_a_finger_was_since_the_last_frame_are_known()
    {
        using Stage stage = Stage.Open(_ => { });
        Input.Push(0, TouchPhase.Began, new(1, 0));
        stage.Frame();
        for (int x = 2; x < 5; x++) Input.Push(0, TouchPhase.Moved, new(x, 0));
        stage.Frame();
        Assert.Equal([2, 3, 4], Input.Moves.ToArray().Select(move => move.Position.X));
        stage.Frame();
        Assert.Empty(Input.Moves.ToArray());
    }

    [Fact]
    public void A_short_key_press_is_seen_and_the_back_key_answers_once()
    {
        using Stage stage = Stage.Open(_ => { });
        Input.Push(Keys.Escape, true);
        Input.Push(Keys.Escape, true);
        Input.Push(Keys.Escape, false);
        stage.Frame();
        Assert.True(Input.IsHeld(Keys.Escape));
        Assert.True(Input.TakeBack());
        Assert.False(Input.TakeBack());

        Input.Push(Keys.Right, true);
        stage.Wait(1);
        Assert.False(Input.IsHeld(Keys.Escape));
        Assert.Equal(new Vector2(1, 0), Input.Tilt);

        stage.World.Pause(true);
        stage.Wait(1);
        Assert.Equal(Vector2.Zero, Input.Tilt);
    }

    [Fact]
    public void The_newest_press_leads_and_once_it_has_left_or_rests_whoever_moves_next()
    {
        using Stage stage = Stage.Open(_ => { });
        int? heard = null;
        Gestures.TouchHeld += gesture => heard = gesture.Leads ? gesture.Finger : heard;
        ScriptedFinger hand = stage.Finger(0), child = stage.Finger(1);
        hand.Press(new(1880, 620));
        AssertLeader(0);
        child.Press(new(500, 500));
        hand.MoveTo(new(1800, 600), 0.2f);
        AssertLeader(1);
        child.Release();
        for (int i = 0; i < 90; i++) hand.MoveTo(new(1800 + i % 3, 600 - i % 2));
        AssertLeader(null);

        // Who steers on after a brief touch of another finger.
        hand.MoveTo(new(1700, 600), 0.2f);
        AssertLeader(0);
        child.Press(new(500, 500));
        AssertLeader(1);
        stage.Wait(5);
        hand.MoveTo(new(1685, 590), 0.1f);
        AssertLeader(1);
        stage.Wait(1.1f);
        hand.MoveTo(new(1630, 600), 0.2f);
        AssertLeader(0);

        void AssertLeader(int? finger)
        {
            heard = null;
            stage.Frame();
            Assert.Equal((finger, finger), (Input.Leading?.Finger, heard));
        }
    }

    /// <summary>Where a finger came down, how far it went from there, and whether it rests after lying still for five seconds.</summary>
    [Theory]
    [InlineData("ground", 0, true)]
    [InlineData("ground", 200, true)]
    [InlineData("lamp", 0, true)]
    [InlineData("pedal", 0, false)]
    [InlineData("ball", 0, true)]
    [InlineData("ball", 200, false)]
    public void Only_a_hand_that_holds_nothing_rests(string place, float way, bool rests)
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            GameObject ground = scene.AddPatch("ground", 0, 0, 1920, 1080);
            scene.AddPatch("lamp", 300, 500, 200, 200, ground).Add<TouchEvents>();
            scene.AddPatch("pedal", 600, 500, 200, 200, ground).Add<Button>();
            scene.AddPatch("ball", 900, 500, 200, 200, ground).Add<Draggable>();
        });
        bool? heard = null;
        Gestures.TouchHeld += gesture => heard = gesture.Rests;
        Vector2 start = place == "ground" ? new(100, 100) : ScriptedFinger.PlaceOf(World.Scenes.Find(place)!);
        stage.Press(start.X, start.Y);
        stage.MoveTo(start.X, start.Y + way, 0.3f);
        Assert.False(heard);
        stage.Wait(5);
        Assert.Equal(rests, heard);
    }

    sealed class Button : Component, IPointerDown, IPointerUp
    {
        void IPointerDown.OnPointerDown(Gesture gesture) { }

        void IPointerUp.OnPointerUp(Gesture gesture) { }
    }

    static string[] Play(Stage stage, int frames)
    {
        var seen = new string[frames];
        for (int i = 0; i < frames; i++)
        {
            stage.Frame();
            seen[i] = string.Join(", ", Input.Touches.ToArray().Select(touch => $"{touch.Phase} {touch.Position.X}"));
        }
        return seen;
    }
}
