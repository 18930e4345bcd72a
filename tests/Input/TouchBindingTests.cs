namespace Pao.Tests;

public sealed class TouchBindingTests
{
    [Fact]
    public void Bindings_follow_a_copy_and_hand_their_constant_over()
    {
        GameObject? stove = null;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            stove = scene.Add("stove");
            Lamp lamp = scene.Add("lamp", stove).Add<Lamp>();
            scene.AddPatch("knob", 300, 300, 200, 200, stove)
                .OnTap(lamp, (l, colour) => l.Notes += colour, "red ")
                .OnPress(lamp, l => l.Notes += "press ")
                .OnRelease(lamp, l => l.Notes += "release ")
                .OnDrag(lamp, (l, gesture) => l.Notes += $"drag {gesture.Delta.X} ");
        });
        GameObject copy = stove!.Copy(at: new Vector3(5, 0, 0));
        stage.Tap(copy.Find("knob")!);
        Assert.Equal("press release red ", copy.GetInChildren<Lamp>()!.Notes);
        Assert.Equal("", stove.GetInChildren<Lamp>()!.Notes);

        stage.Press(400, 400);
        stage.MoveTo(480, 400);
        stage.Release();
        Assert.Equal("press drag 80 release ", stove.GetInChildren<Lamp>()!.Notes);
    }

    /// <summary>How far from the first finger the second one comes down, and how long it stays when that has left.</summary>
    [Theory]
    [InlineData(60, 0, 1)]
    [InlineData(60, 2, 1)]
    [InlineData(600, 0, 2)]
    public void Two_fingers_of_one_hand_switch_once_and_those_of_two_children_each(float way, float stay, int times)
    {
        using Stage stage = OpenLamp(out Lamp lamp);
        stage.Press(400, 400);
        stage.Finger(1).Press(new(400 + way, 400));
        stage.Wait(0.1f);
        stage.Release();
        Assert.Equal(string.Concat(Enumerable.Repeat("press ", times)) + "tap ", lamp.Notes);
        stage.Wait(stay);
        stage.Finger(1).Release();
        Assert.Equal(times, lamp.Notes.Split("tap").Length - 1);
    }

    /// <summary>As something that is found, bitten or opened only once.</summary>
    [Fact]
    public void What_another_childs_tap_has_put_out_of_reach_isnt_tapped_any_more()
    {
        using Stage stage = OpenLamp(out Lamp lamp);
        TouchArea touch = World.Scenes.Find<TouchArea>()!;
        touch.GameObject.OnTap(touch, t => t.Enabled = false);
        stage.Press(400, 400);
        stage.Wait(0.2f);
        stage.Finger(1).Press(new(420, 400));
        stage.Wait(0.1f);
        stage.Release();
        stage.Wait(0.1f);
        stage.Finger(1).Release();
        Assert.Single(lamp.Notes.Split("tap")[1..]);
    }

    [Fact]
    public void However_fast_one_finger_taps_each_tap_counts()
    {
        using Stage stage = OpenLamp(out Lamp lamp);
        for (int tap = 0; tap < 3; tap++) stage.Tap(400, 400);
        Assert.Equal("press tap press tap press tap ", lamp.Notes);
    }

    /// <summary>How long each finger stays, while another one comes every 0.15 s.</summary>
    [Theory, InlineData(0.1f), InlineData(0.25f)]
    public void However_fast_two_hands_drum_each_touch_counts(float stay)
    {
        using Stage stage = OpenLamp(out Lamp lamp);
        for (float now = 0; now < 1.2f; now += Stage.FrameTime)
        {
            for (int beat = 0; beat < 6; beat++)
            {
                (int finger, float came, Vector2 place) = (beat % 2, beat * 0.15f, new(400 + beat % 2 * 100, 400));
                if (IsNow(came)) Input.Push(finger, TouchPhase.Began, place);
                if (IsNow(came + stay)) Input.Push(finger, TouchPhase.Ended, place);
            }
            stage.Frame();

            bool IsNow(float time) => time >= now && time < now + Stage.FrameTime;
        }
        Assert.Equal((6, 6), (lamp.Notes.Split("press").Length - 1, lamp.Notes.Split("tap").Length - 1));
    }

    static Stage OpenLamp(out Lamp lamp)
    {
        Lamp? made = null;
        Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            made = scene.Add<Lamp>();
            scene.AddPatch("wall", 300, 300, 900, 200).OnPress(made, l => l.Notes += "press ").OnTap(made, l => l.Notes += "tap ");
        });
        lamp = made!;
        return stage;
    }

    [Fact]
    public void A_drawn_object_is_touched_where_it_and_its_parts_are_drawn()
    {
        GameObject? cabinet = null;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            Lamp lamp = scene.Add<Lamp>();
            cabinet = scene.Add("cabinet");
            cabinet.Add<Picture>().SortingOrder = 1;
            GameObject door = scene.Add("door", cabinet);
            door.LocalPosition = new Vector3(3, 0, 0);
            door.Add<Picture>().SortingOrder = 5;
            GameObject cup = scene.Add("cup", cabinet);
            cup.Add<Picture>().SortingOrder = 2;
            cabinet.OnTap(lamp, l => l.Notes += "cabinet ");
            cup.OnTap(lamp, l => l.Notes += "cup ");
        });
        stage.Tap(960, 540);
        stage.Tap(1260, 540);
        stage.Tap(1460, 540);
        Assert.Equal("cup cabinet ", World.Scenes.Find<Lamp>()!.Notes);
    }

    [Fact]
    public void A_draggable_keeps_its_grip_and_its_limits_whoever_drags_it()
    {
        GameObject? knob = null;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            knob = scene.AddPatch("knob", 860, 440, 200, 200);
            knob.Add(new Draggable { Limits = new RectF(-1, 0, 3, 0) });
        });
        stage.Press(900, 500);
        stage.MoveTo(1000, 700);
        Assert.Equal(new Vector3(1, 0, 0), Rounded(knob!.Position));

        stage.Finger(1).Press(new(1060, 540));
        stage.Finger(1).MoveTo(new(790, 650));
        stage.Wait(0.8f);
        Assert.Equal(new Vector3(-1, 0, 0), Rounded(knob.Position));

        stage.Finger(1).Release();
        stage.Wait(1.2f);
        Assert.Equal(new Vector3(1, 0, 0), Rounded(knob.Position));
    }

    static Vector3 Rounded(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), MathF.Round(v.Z, 3));

    sealed class Lamp : Component
    {
        public string Notes { get; set; } = "";
    }

    /// <summary>Two units wide and high.</summary>
    sealed class Picture : Renderer
    {
        public override BoundingBox Bounds => new(Position - new Vector3(1, 1, 0), Position + new Vector3(1, 1, 0));

        internal override void Draw(Painter painter) { }
    }
}
