namespace Pao.Tests;

public sealed class CopyTests
{
    sealed class Lamp : Component
    {
        public bool isOn;

        public void Toggle() => isOn = !isOn;
    }

    sealed class Switch : Component
    {
        public record struct Slot(Lamp Lamp, int Number);

        public readonly SceneEvent onPress = new();
        public Lamp? outside;
        public Lamp[] lamps = [];
        public List<Slot> slots = [];
        public int presses;
        int secret;

        public int Press()
        {
            presses++;
            onPress.Invoke();
            return ++secret;
        }
    }

    [Fact]
    public void A_copy_works_its_own_parts()
    {
        Lamp? outside = null;
        Switch? original = null;
        using Stage stage = Stage.Open(scene =>
        {
            outside = scene.Add("outside").Add<Lamp>();
            GameObject board = scene.Add("board");
            Lamp inside = scene.Add("inside", board).Add<Lamp>();
            original = board.Add<Switch>(s =>
            {
                s.outside = outside;
                s.lamps = [inside, outside];
                s.slots = [new(inside, 3)];
                s.onPress.Add(inside, l => l.Toggle());
                s.onPress.Add(outside, l => l.Toggle());
            });
        });
        original!.Press();
        original.onPress.AddListener(() => Assert.Fail("listeners are not copied"));
        Switch copy = original.GameObject.Copy(at: new Vector3(3, 4, 0)).Need<Switch>();
        Lamp lamp = copy.GameObject.Children[0].Need<Lamp>();

        Assert.Equal("board(Clone)", copy.Name);
        Assert.Equal(new Vector3(3, 4, 0), copy.Position);
        Assert.Equal([lamp, outside!], copy.lamps);
        Assert.Equal(new Switch.Slot(lamp, 3), copy.slots[0]);
        Assert.Same(outside, copy.outside);
        Assert.Equal(1, copy.presses);
        Assert.Equal(1, copy.Press());
        Assert.False(lamp.isOn);
        Assert.True(original.lamps[0].isOn);
        Assert.False(outside!.isOn);
    }

    sealed class Wire : Component
    {
        public Lamp Lamp => field ??= Need<Lamp>();

        Lamp Hidden => field ??= Need<Lamp>();

        public bool IsOwn => Lamp.GameObject == GameObject && Hidden.GameObject == GameObject;
    }

    [Fact]
    public void A_copy_finds_its_own_partner_though_its_original_has_found_one()
    {
        using Stage stage = Stage.Open(scene => scene.Add<Lamp>().GameObject.Add<Wire>());
        Wire original = World.Scenes.Find<Wire>()!;
        Assert.True(original.IsOwn);
        Assert.True(original.GameObject.Copy().Need<Wire>().IsOwn);
    }

    [Fact]
    public void A_binding_that_captures_an_object_is_refused()
    {
        using Stage stage = Stage.Open(scene =>
        {
            Lamp lamp = scene.Add("lamp").Add<Lamp>();
            var pressed = new SceneEvent();
            pressed.Add(lamp, (l, on) => l.isOn = on, true);
            pressed.Invoke();
            Assert.True(lamp.isOn);
            Assert.Throws<ArgumentException>(() => pressed.Add(scene.Add("other").Add<Lamp>(), _ => lamp.Toggle()));
        });
    }
}
