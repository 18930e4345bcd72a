namespace Pao.Tests;

public sealed class OneDragTests
{
    static readonly Vector2 left = new(450, 500), right = new(650, 500), near = new(590, 500), far = new(1500, 500);

    [Fact]
    public void However_many_fingers_come_and_go_a_thing_hears_one_drag_and_never_jumps()
    {
        using Stage stage = Open(out Toy toy);
        Drag(stage, 0, left, new(700, 500));
        Drag(stage, 1, new(750, 450), new(800, 440));
        Assert.Equal("begin", toy.Take());
        Assert.InRange(Vector2.Distance(toy.Place, new(800, 440)), 0, 5);

        stage.Finger(1).Release();
        stage.Wait(1.5f);
        Assert.InRange(Vector2.Distance(toy.Place, new(700, 500)), 0, 5);
        Drag(stage, 1, new(720, 480), new(900, 480));
        stage.Release();
        stage.Wait(1.5f);
        Assert.Equal("", toy.Take());

        stage.Finger(1).Release();
        Assert.Equal("end", toy.Take());
        Drag(stage, 1, toy.Place, far);
        Assert.Equal("begin", toy.Take());
    }

    [Fact]
    public void A_hand_that_rests_leaves_it_to_one_that_moves_and_holds_nothing()
    {
        using Stage stage = Open(out Toy toy);
        stage.Press(450, 500);
        stage.Wait(1.5f);
        Drag(stage, 1, new(550, 500), near);
        stage.MoveTo(480, 500);
        Assert.InRange(Vector2.Distance(toy.Place, near), 0, 5);
        stage.Finger(1).Release();
        stage.Wait(1.5f);
        Assert.Equal("begin, end", toy.Take());

        // However far it shifts little by little, it has nothing in hand.
        for (int shift = 1; shift <= 3; shift++)
        {
            stage.MoveTo(480 + 30 * shift, 500);
            stage.Wait(1.5f);
        }
        Drag(stage, 1, toy.Place, near - new Vector2(100, 0));
        stage.Finger(1).Release();
        Assert.Equal("begin, end", toy.Take());

        stage.MoveTo(700, 500, 0.3f);
        Assert.Equal("begin", toy.Take());
        stage.Finger(1).Press(toy.Place);
        stage.Finger(1).MoveTo(toy.Place + new Vector2(30, 0), 0.1f);
        stage.Wait(1.5f);
        stage.MoveTo(1000, 500, 0.3f);
        stage.Wait(0.5f);
        Assert.InRange(Vector2.Distance(toy.Place, new(1000, 500)), 0, 5);
    }

    [Fact]
    public void Who_only_presses_it_still_holds_it_when_the_other_one_leaves()
    {
        using Stage stage = Open(out Toy toy);
        Drag(stage, 0, left, new(600, 500));
        stage.Finger(1).Press(toy.Place + new Vector2(50, 0));
        stage.Release();
        stage.Wait(3);
        Assert.Equal("begin", toy.Take());
        Assert.InRange(Vector2.Distance(toy.Place, stage.Finger(1).Position), 0, 5);
        stage.Finger(1).Release();
        Assert.Equal("end", toy.Take());
    }

    /// <summary>What the other finger does while the toy is carried away, and whether it then lies there for long.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(0, true)]
    [InlineData(-150, false)]
    [InlineData(-150, true)]
    public void What_is_carried_away_from_a_finger_doesnt_come_back_to_it(float way, bool rests)
    {
        using Stage stage = Open(out Toy toy);
        ScriptedFinger other = stage.Finger(1);
        stage.Press(650, 500);
        other.Press(new(500, 500));
        stage.MoveTo(far.X, far.Y, 0.5f);
        other.MoveTo(new(500 + way, 500), 0.3f);
        if (rests) stage.Wait(6);
        Assert.InRange(Vector2.Distance(toy.Place, far), 0, 5);

        // Past it, and on.
        stage.MoveTo(700, 500, 0.3f);
        other.MoveTo(other.Position + new Vector2(70, 0), 0.2f);
        Assert.InRange(Vector2.Distance(toy.Place, new(700, 500)), 0, 5);
        stage.MoveTo(far.X, far.Y, 0.3f);
        stage.Release();
        Assert.Equal("begin, end", toy.Take());
        other.MoveTo(other.Position + new Vector2(0, 70), 0.1f);
        other.Release();
        stage.Wait(0.5f);
        Assert.Equal("", toy.Take());
        Assert.InRange(Vector2.Distance(toy.Place, far), 0, 5);
    }

    [Fact]
    public void What_was_put_down_beside_a_finger_that_lies_still_stays_there()
    {
        using Stage stage = Open(out Toy toy);
        Drag(stage, 1, new(500, 500), new(400, 500));
        Drag(stage, 0, new(500, 500), new(600, 500));
        stage.Wait(1);
        stage.Release();
        Assert.Equal("begin, end", toy.Take());
    }

    [Fact]
    public void What_was_quickly_put_down_near_a_finger_that_only_touched_it_stays_there()
    {
        using Stage stage = Open(out Toy toy);
        stage.Finger(1).Press(new(420, 500));
        stage.Press(500, 500);
        stage.MoveTo(660, 500, 0.3f);
        stage.Release();
        stage.Finger(1).MoveTo(new(420, 560), 0.5f);
        Assert.Equal("begin, end", toy.Take());
        Assert.InRange(Vector2.Distance(toy.Place, new(660, 500)), 0, 5);
    }

    /// <summary>Two fingers have no room on it, so the other one touches it at its side.</summary>
    [Fact]
    public void A_small_thing_can_be_given_from_hand_to_hand()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("pea", 470, 470, 60, 60).Add<Toy>();
        });
        Toy pea = World.Scenes.Find<Toy>()!;
        stage.Press(500, 500);
        stage.MoveTo(700, 500, 0.2f);
        stage.Finger(1).Press(new(700, 550));
        stage.Wait(0.3f);
        stage.Release();
        stage.Finger(1).MoveTo(new(900, 550), 0.2f);
        stage.Wait(0.5f);
        Assert.Equal("begin", pea.Take());
        Assert.InRange(Vector2.Distance(pea.Place, new(900, 550)), 0, 5);
        stage.Finger(1).Release();
        Assert.Equal("end", pea.Take());
    }

    [Fact]
    public void A_finger_taps_nothing_when_what_it_touched_was_carried_away()
    {
        using Stage stage = Open(out Toy toy);
        int taps = 0;
        Gestures.Tap += _ => taps++;
        toy.GameObject.Add<TouchEvents>().OnTap.AddListener(() => taps++);
        stage.Press(650, 500);
        stage.Finger(1).Press(new(500, 500));
        stage.MoveTo(far.X, far.Y, 0.5f);
        stage.Finger(1).Release();
        Assert.Equal(0, taps);
    }

    [Fact]
    public void What_has_rolled_away_from_under_a_finger_isnt_fetched_back()
    {
        using Stage stage = Open(out Toy toy);
        stage.Press(550, 500);
        stage.Wait(1.2f);
        toy.Position += new Vector3(8, 0, 0);
        stage.MoveTo(700, 500, 0.3f);
        Assert.Equal("", toy.Take());
    }

    /// <summary>A finger that sets out slowly has left the thing before it drags.</summary>
    [Fact]
    public void However_long_a_finger_rested_at_the_edge_of_a_thing_it_can_pull_it_outwards()
    {
        using Stage stage = Open(out Toy toy);
        stage.Press(695, 500);
        stage.Wait(1.2f);
        stage.MoveTo(800, 500, 0.5f);
        Assert.Equal("begin", toy.Take());
    }

    [Theory]
    [InlineData(0, 1, 2)]
    [InlineData(0, 2, 1)]
    [InlineData(1, 0, 2)]
    [InlineData(1, 2, 0)]
    [InlineData(2, 0, 1)]
    [InlineData(2, 1, 0)]
    public void A_whole_hand_carries_one_thing_until_its_last_finger_leaves(params int[] order)
    {
        using Stage stage = Open(out Toy toy);
        Vector2[] places = [left, new(550, 550), right];
        for (int i = 0; i < 3; i++) stage.Finger(i).Press(places[i]);
        var way = new Vector2(5, 2);
        for (int step = 0; step < 100; step++)
        {
            for (int i = 0; i < 3; i++) Input.Push(i, TouchPhase.Moved, places[i] += way);
            stage.Frame();
        }
        foreach (int finger in order)
        {
            Assert.Equal(finger == order[0] ? "begin" : "", toy.Take());
            Input.Push(finger, TouchPhase.Ended, places[finger]);
            stage.Wait(0.5f);
        }
        Assert.Equal("end", toy.Take());
        Assert.InRange(Vector2.Distance(toy.Place, places[order[2]]), 0, 5);
    }

    [Fact]
    public void A_hand_that_comes_down_on_a_view_doesnt_hold_what_another_one_has_pushed()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("view", 0, 0, 1920, 1080).Add<Toy>();
        });
        Toy view = World.Scenes.Find<Toy>()!;
        stage.Press(300, 500);
        stage.MoveTo(500, 500, 0.2f);
        stage.Finger(1).Press(new(1200, 200));
        stage.MoveTo(700, 500, 0.2f);
        stage.Release();
        Assert.Equal("begin, end", view.Take());
    }

    [Fact]
    public void Another_finger_on_a_view_doesnt_move_it_by_coming_or_going_on()
    {
        float way = 0;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("view", 0, 0, 1920, 1080).Add<Stepping>().OnStep = step => way += step.X;
        });
        Drag(stage, 0, new(300, 500), new(400, 500));
        float first = way;
        Drag(stage, 1, new(1500, 500), new(1700, 500));
        Assert.InRange(way - first, 180, 200);
        first = way;
        stage.Finger(1).Release();
        stage.Wait(1);
        Assert.Equal(first, way);
        stage.MoveTo(300, 500);
        Assert.Equal(first - 100, way);
    }

    /// <summary>The last step tells how fast it was thrown.</summary>
    [Fact]
    public void The_last_step_comes_with_the_end()
    {
        using Stage stage = Open(out Toy toy);
        Drag(stage, 0, left, right);
        Input.Push(0, TouchPhase.Ended, right + new Vector2(70, 0));
        stage.Frame();
        Assert.Equal(70, toy.Last.Delta.X);
        Assert.Equal(right.X + 70, toy.Last.Position.X);
    }

    [Theory]
    [InlineData("component")]
    [InlineData("object")]
    [InlineData("event system")]
    [InlineData("app")]
    public void What_is_switched_off_hears_one_end_for_all_fingers_and_begins_anew_with_the_next_press(string what)
    {
        using Stage stage = Open(out Toy toy);
        EventSystem events = new GameObject("events").Add<EventSystem>();
        Drag(stage, 0, left, new(700, 500));
        Drag(stage, 1, new(750, 450), new(900, 500));
        stage.Finger(2).Press(toy.Place);
        Assert.Equal("begin", toy.Take());

        if (what == "component") toy.Enabled = false;
        if (what == "object") toy.GameObject.IsActive = false;
        if (what == "event system") events.Enabled = false;
        if (what == "app") stage.World.Pause(true);
        stage.Frame(2);
        Assert.Equal("end", toy.Take());

        toy.Enabled = toy.GameObject.IsActive = events.Enabled = true;
        for (int finger = 0; finger < 3; finger++)
        {
            stage.Finger(finger).MoveTo(new(300, 300), 0.2f);
            stage.Finger(finger).Release();
        }
        Assert.Equal("", toy.Take());
        Drag(stage, 1, toy.Place, far);
        Assert.Equal("begin", toy.Take());
    }

    [Fact]
    public void A_thing_that_is_destroyed_or_handed_on_leaves_the_fingers_free()
    {
        using Stage stage = Open(out Toy toy);
        Drag(stage, 0, left, new(700, 500));
        Drag(stage, 1, new(750, 450), new(820, 500));
        Toy copy = toy.GameObject.Copy().Need<Toy>();
        toy.DoesTake = copy.GameObject;
        stage.Frame();
        Assert.Equal(("begin, end", "begin"), (toy.Take(), copy.Take()));
        stage.Finger(1).MoveTo(new(800, 450), 0.2f);
        stage.Finger(1).Release();
        stage.Wait(0.5f);
        Assert.InRange(Vector2.Distance(copy.Place, new(700, 500)), 0, 5);

        copy.GameObject.Destroy();
        stage.Frame(2);
        stage.Release();
        Drag(stage, 0, toy.Place, far);
        Assert.Equal("begin", toy.Take());
    }

    [Fact]
    public void Some_things_stay_with_the_first_take_each_finger_or_are_taken_at_once()
    {
        using Stage stage = Open(out Toy toy);
        toy.GameObject.Add<Staying>();
        Drag(stage, 0, left, new(600, 500));
        Drag(stage, 1, new(620, 450), new(800, 450));
        Assert.InRange(Vector2.Distance(toy.Place, new(600, 500)), 0, 5);
        stage.Release();
        stage.Wait(0.5f);
        Assert.InRange(Vector2.Distance(toy.Place, new(800, 450)), 0, 5);
        stage.Finger(1).Release();
        Assert.Equal("begin, end", toy.Take());

        Drag(stage, 0, toy.Place, toy.Place + new Vector2(30, 0));
        stage.Wait(1);
        Drag(stage, 1, toy.Place, right);
        Assert.InRange(Vector2.Distance(toy.Place, right), 0, 5);
        stage.Finger(1).Release();
        stage.Release();
        Drag(stage, 0, toy.Place, far);
        stage.Release();
        toy.Take();

        toy.Need<Staying>().DestroyNow();
        Each each = toy.GameObject.Add<Each>();
        Drag(stage, 0, far, right);
        Drag(stage, 1, toy.Place, left);
        stage.Release();
        stage.Finger(1).Release();
        Assert.Equal("begin, begin, end, end", toy.Take());

        each.DestroyNow();
        toy.GameObject.Add<TakenAtOnce>();
        stage.Finger().Press(toy.Place);
        Assert.Equal("begin", toy.Take());
        stage.Wait(2);
        Drag(stage, 1, toy.Place, toy.Place + new Vector2(100, 0));
        stage.Finger(1).Release();
        Assert.Equal("", toy.Take());
        stage.Release();
        Assert.Equal("end", toy.Take());
    }

    static Stage Open(out Toy toy)
    {
        Toy? made = null;
        Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            made = scene.AddPatch("toy", 400, 400, 300, 200).Add<Toy>();
        });
        toy = made!;
        return stage;
    }

    static void Drag(Stage stage, int finger, Vector2 from, Vector2 to)
    {
        stage.Finger(finger).Press(from);
        stage.Finger(finger).MoveTo(to, 0.3f);
        stage.Wait(0.5f);
    }

    /// <summary>Follows the drag with its middle.</summary>
    sealed class Toy : Component, IBeginDrag, IDrag, IEndDrag
    {
        readonly List<string> heard = [];
        int finger;

        public GameObject? DoesTake { get; set; }

        public Gesture Last { get; private set; }

        public Vector2 Place => Camera.Main!.WorldToScreen(Position).ToVector2();

        public string Take()
        {
            string all = string.Join(", ", heard);
            heard.Clear();
            return all;
        }

        public void OnBeginDrag(Gesture gesture)
        {
            heard.Add("begin");
            (Last, finger) = (gesture, gesture.Finger);
        }

        public void OnDrag(Gesture gesture)
        {
            if (DoesTake is { } other)
            {
                DoesTake = null;
                gesture.Take(other);
                return;
            }
            if (Get<Each>() is null) Assert.Equal(finger, gesture.Finger);
            Last = gesture;
            Vector2 way = (gesture.Position - Place) / Screen.UnitsPerWorldUnit;
            Position += new Vector3(way, 0);
        }

        public void OnEndDrag(Gesture gesture)
        {
            heard.Add("end");
            Last = gesture;
        }
    }

    sealed class Stepping : Component, IDrag
    {
        public Action<Vector2>? OnStep { get; set; }

        public void OnDrag(Gesture gesture) => OnStep!(gesture.Delta);
    }

    sealed class Staying : Component, IStaysWithFirst;

    sealed class Each : Component, ITakesEachFinger;
}
