/*
 * Checks buttons, sliders, toggles and text fields through simulated taps, drags and keys, as a
 * player would use them. Scenes put the widgets on a screen canvas whose middle is (960, 540), and
 * the touch points are worked out from there. Listeners are added after the stage has opened, so
 * what they collect comes from the input alone. Probe records the states that a Selectable shows.
 */
using Microsoft.Xna.Framework.Input;

namespace Pao.Tests;

public sealed class WidgetTests
{
    [Fact]
    public void A_button_answers_taps_only_while_it_and_its_groups_allow_it()
    {
        int clicks = 0;
        Button button = null!;
        CanvasGroup group = null!;
        using Stage stage = Stage.Open(scene =>
        {
            group = scene.AddScreen().Add<CanvasGroup>();
            RectTransform pebble = scene.AddRect(group.GameObject, "play", new(200));
            pebble.GameObject.Add<Image>();
            button = pebble.GameObject.Add<Button>();
            // The icon covers the middle of the button, so the taps land on the child and must
            // reach its parent.
            scene.Add("icon", pebble.GameObject).Add<Image>();
        });
        button.OnClick.AddListener(() => clicks++);

        stage.Tap(960, 540);
        Assert.Equal(1, clicks);
        button.Interactable = false;
        stage.Tap(960, 540);
        button.Interactable = true;
        group.Interactable = false;
        stage.Tap(960, 540);
        // The button itself is interactable again, so the state comes from its group.
        Assert.Equal((1, SelectableState.Disabled), (clicks, button.State));
    }

    [Fact]
    public void States_follow_the_finger_and_show_in_the_picture_alone()
    {
        Probe button = null!;
        using Stage stage = Stage.Open(scene =>
        {
            RectTransform pebble = scene.AddRect(scene.AddScreen(), "play", new(200));
            pebble.GameObject.Add<Image>();
            button = pebble.GameObject.Add<Probe>();
        });
        Vector3 place = button.Position;
        float top = Top();

        stage.Press(960, 540);
        stage.Wait(0.2f);
        // The pressed look lowers the upper edge by 14 units, while the next line finds the button
        // itself unmoved.
        Assert.Equal(top - 10 - 4, Top(), 0.01);
        Assert.Equal(place, button.Position);
        stage.MoveTo(1500, 540);
        stage.MoveTo(960, 540);
        stage.Release();
        stage.Wait(0.2f);
        Assert.Equal(top, Top(), 0.01);
        Selectable.Deselect();
        stage.Frame();

        // First shown, pressed, dragged off, dragged back, released, deselected. Leaving with the
        // finger down already gives Selected, and releasing gives it again.
        SelectableState[] expected =
        [
            SelectableState.Normal, SelectableState.Pressed, SelectableState.Selected, SelectableState.Pressed, SelectableState.Selected,
            SelectableState.Normal,
        ];
        Assert.Equal(expected, button.Shown);

        float Top() => button.Need<Image>().Shape().Vertices[1].Position.Y;
    }

    [Fact]
    public void A_slider_takes_the_knob_where_it_was_grabbed_and_keeps_to_whole_numbers()
    {
        Slider slider = null!;
        using Stage stage = Stage.Open(scene =>
        {
            RectTransform line = scene.AddRect(scene.AddScreen(), "volume", new(1000, 60));
            line.GameObject.Add<TouchPane>();
            RectTransform knob = scene.AddRect(line.GameObject, "knob", new(150));
            knob.GameObject.Add<Image>();
            // The tuple assigns from left to right, so maximum, rounding and knob are in place
            // before the value arrives.
            slider = line.GameObject.Add<Slider>(s => (s.Max, s.WholeNumbers, s.Handle, s.Value) = (10, true, knob, 5));
        });
        var heard = new List<float>();
        slider.OnChanged.AddListener(heard.Add);

        // Value 5 puts the knob's middle at 960, so it is grabbed 50 to the right. The offset is
        // kept: 200 units are two steps, to 7 at 460 + 700 = 1160.
        stage.Drag(new(1010, 540), new(1210, 540));
        Assert.Equal(7, slider.Value);
        Assert.Equal(1160, slider.Handle!.Position.X, 0.1);
        // This point is beside the knob, so the slider jumps straight to 0, which is heard once.
        stage.Tap(470, 540);
        stage.Drag(new(470, 540), new(1900, 540));
        // The last drag ends far beyond the line and stops at 10. Moves within one step aren't
        // heard.
        Assert.Equal([6, 7, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10], heard);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on_and_shows_its_mark()
    {
        Toggle[] toggles = [];
        using Stage stage = Stage.Open(scene =>
        {
            GameObject screen = scene.AddScreen();
            ToggleGroup group = screen.Add<ToggleGroup>();
            toggles = [.. Enumerable.Range(0, 3).Select(i =>
            {
                RectTransform box = scene.AddRect(screen, $"players {i + 1}", new(150), i * 200);
                box.GameObject.Add<Image>();
                return box.GameObject.Add<Toggle>(t => (t.Group, t.Mark, t.IsOn) = (group, scene.Add("mark", box.GameObject), i == 0));
            })];
        });
        stage.Tap(toggles[2].GameObject);
        // A second tap on the toggle that is on must not leave the group without one.
        stage.Tap(toggles[2].GameObject);
        Assert.Equal([false, false, true], toggles.Select(t => t.IsOn));
        Assert.Equal([false, false, true], toggles.Select(t => t.Mark!.IsActive));
    }

    [Fact]
    public void A_numeric_field_takes_so_many_digits_until_enter()
    {
        TextField field = null!;
        string? done = null;
        using Stage stage = Stage.Open(scene =>
        {
            RectTransform box = scene.AddRect(scene.AddScreen(), "year", new(300, 150));
            Label label = box.GameObject.Add<Label>();
            field = box.GameObject.Add(new TextField { Label = label, IsNumeric = true, CharacterLimit = 4 });
        });
        field.OnDone.AddListener(text => done = text);

        // Nothing has the focus yet, so this digit must be lost; otherwise the text would begin
        // with 7.
        Type("7");
        stage.Tap(field.GameObject);
        // The letter is refused and the backspace takes the first 9 away, leaving 1, then 1984.
        // The 5 that follows exceeds the limit of four.
        Type("1a9\b984");
        Type("5");
        Assert.Equal("1984", field.Text);
        Assert.StartsWith("1984", field.Label!.Text);

        Input.Push(Keys.Enter, true);
        stage.Frame(2);
        // Enter has ended the input, so a backspace no longer reaches the text. Tapping elsewhere
        // does the same below.
        Type("\b");
        Assert.Equal(("1984", "1984"), (done, field.Text));

        stage.Tap(field.GameObject);
        stage.Tap(100, 100);
        Type("\b");
        Assert.Equal("1984", field.Text);

        void Type(string text)
        {
            // The letters are queued first and handled in one frame, so their order within it
            // matters.
            foreach (char letter in text) Input.Push(letter);
            stage.Frame();
        }
    }

    sealed class Probe : Selectable
    {
        /// <summary>
        /// Field initialisers run before the base constructor, so the list exists however early a
        /// state is shown.
        /// </summary>
        public readonly List<SelectableState> Shown = [];

        protected override void ShowState(SelectableState state, bool instant)
        {
            // The base call keeps the real look working, which the test measures besides the
            // recorded states.
            base.ShowState(state, instant);
            Shown.Add(state);
        }
    }
}
