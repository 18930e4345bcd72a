namespace Pao.Tests;

public sealed class PointerTests
{
    [Fact]
    public void Up_goes_to_what_was_pressed_while_the_finger_visits_others()
    {
        using Stage stage = Keys(out GameObject c, out GameObject d);
        stage.Press(400, 500);
        stage.MoveTo(600, 500);
        stage.Release();
        Assert.Equal("c enter, c down, c exit, d enter, c up, d exit", Note.Take());

        stage.Press(400, 500);
        c.IsActive = false;
        stage.Frame();
        Assert.Equal("c enter, c down, c up, c exit", Note.Take());
        stage.Release();
        Assert.Equal("", Note.Take());
        Assert.NotNull(d);
    }

    [Fact]
    public void A_click_needs_down_and_up_on_one_handler_and_goes_to_the_ancestors()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            GameObject box = scene.AddPatch("box", 300, 300, 400, 400);
            box.Add<Clicked>();
            scene.AddPatch("lid", 350, 350, 200, 200, box);
            scene.AddPatch("ball", 1000, 300, 200, 200).Add<Clicked>();
        });
        stage.Tap(450, 450);
        Assert.Equal("box click", Note.Take());
        stage.Drag(new(450, 450), new(650, 650));
        Assert.Equal("box click", Note.Take());
        stage.Drag(new(450, 450), new(1100, 400));
        Assert.Equal("", Note.Take());
    }

    [Fact]
    public void A_drag_cancels_the_click_and_ends_before_the_up()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            GameObject strip = scene.AddPatch("strip", 0, 0, 1920, 1080);
            strip.Add<Dragged>();
            GameObject lamp = scene.AddPatch("lamp", 300, 300, 400, 400, strip);
            lamp.Add<Clicked>();
            lamp.Add<Pressed>();
        });
        stage.Tap(500, 500);
        Assert.Equal("lamp enter, lamp down, lamp up, lamp click, lamp exit", Note.Take());
        // A small finger slides.
        stage.Drag(new(500, 500), new(550, 525), 0.1f);
        Assert.Equal("lamp enter, lamp down, lamp up, lamp click, lamp exit", Note.Take());
        stage.Press(500, 500);
        stage.MoveTo(570, 500);
        stage.Release();
        Assert.Equal("lamp enter, lamp down, strip begin, strip drag, strip end, lamp up, lamp exit", Note.Take());
    }

    [Theory]
    [InlineData(15, 1, false, true)]
    [InlineData(50, 0.1f, true, true)]
    [InlineData(50, 1, true, false)]
    [InlineData(70, 0.1f, true, false)]
    public void A_thing_follows_the_finger_early_and_a_short_quick_drag_taps_it_too(float way, float seconds, bool drags, bool clicks)
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            GameObject ball = scene.AddPatch("ball", 300, 300, 400, 400);
            ball.Add<Dragged>();
            ball.Add<Clicked>();
        });
        stage.Drag(new(500, 500), new(500 + way, 500), seconds);
        string heard = Note.Take();
        Assert.Equal((drags, clicks), (heard.Contains("ball end"), heard.EndsWith("ball click")));
    }

    [Theory]
    [InlineData("component")]
    [InlineData("object")]
    [InlineData("event system")]
    [InlineData("app")]
    public void What_is_switched_off_in_mid_drag_hears_the_end_once(string what)
    {
        EventSystem? events = null;
        GameObject? strip = null;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            events = scene.Add<EventSystem>();
            strip = scene.AddPatch("strip", 0, 0, 1920, 1080);
            strip.Add<Dragged>();
        });
        stage.Press(500, 500);
        stage.MoveTo(800, 500);
        Note.Take();

        if (what == "component") strip!.Need<Dragged>().Enabled = false;
        if (what == "object") strip!.IsActive = false;
        if (what == "event system") events!.Enabled = false;
        if (what == "app") stage.World.Pause(true);
        stage.Frame();
        Assert.EndsWith("strip end", Note.Take());

        events!.Enabled = true;
        stage.MoveTo(900, 500);
        stage.Release();
        Assert.Equal("", Note.Take());
    }

    [Fact]
    public void Without_a_running_event_system_nothing_is_pressed()
    {
        EventSystem? events = null;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            events = scene.Add<EventSystem>();
            scene.AddPatch("lamp", 300, 300, 400, 400).Add<Clicked>();
        });
        events!.Enabled = false;
        stage.Tap(500, 500);
        Assert.Equal("", Note.Take());
        events.Enabled = true;
        stage.Tap(500, 500);
        Assert.Equal("lamp click", Note.Take());
    }

    static Stage Keys(out GameObject c, out GameObject d)
    {
        GameObject? first = null, second = null;
        Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            first = scene.AddPatch("c", 300, 300, 200, 400);
            first.Add<Pressed>();
            second = scene.AddPatch("d", 500, 300, 200, 400);
            second.Add<Pressed>();
        });
        (c, d) = (first!, second!);
        return stage;
    }

    abstract class Note : Component
    {
        static readonly List<string> notes = [];

        public static string Take()
        {
            string all = string.Join(", ", notes);
            notes.Clear();
            return all;
        }

        protected void Write(string what) => notes.Add($"{Name} {what}");
    }

    sealed class Clicked : Note, IPointerClick
    {
        public void OnPointerClick(Gesture gesture) => Write("click");
    }

    sealed class Pressed : Note, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
    {
        public void OnPointerDown(Gesture gesture) => Write("down");

        public void OnPointerUp(Gesture gesture) => Write("up");

        public void OnPointerEnter(Gesture gesture) => Write("enter");

        public void OnPointerExit(Gesture gesture) => Write("exit");
    }

    sealed class Dragged : Note, IBeginDrag, IDrag, IEndDrag
    {
        public void OnBeginDrag(Gesture gesture) => Write("begin");

        public void OnDrag(Gesture gesture) => Write("drag");

        public void OnEndDrag(Gesture gesture) => Write("end");
    }
}
