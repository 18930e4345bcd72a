/*
 * Checks when components wake, start, update and go, and what happens when a callback changes the
 * scene meanwhile. Apart from the test of required components, the tests hang a Probe on their
 * objects and compare the text of Probe.Take with the expected calls, so order and number both
 * count. Stage.Open already runs one frame. That is why many tests call Probe.Take right after it:
 * they drop what opening noted, and the next Take holds only what the test itself caused.
 */
namespace Pao.Tests;

public sealed class LifeTests
{
    /// <summary>
    /// The notes are static and outlive a test, while xUnit makes a new instance for each one, so
    /// this clears what an earlier test left behind.
    /// </summary>
    public LifeTests() => Probe.Notes.Clear();

    [Fact]
    public void A_scene_wakes_in_order_and_starts_after_all_have_woken()
    {
        GameObject? hidden = null;
        using Stage stage = Stage.Open(scene =>
        {
            GameObject a = scene.Add("a");
            a.Add<Probe>();
            scene.Add("a1", a).Add<Probe>();
            // An object that is off notes nothing at all, not even awake. A disabled component on
            // an active object, like the one on "off" below, does wake, but is neither enabled nor
            // started.
            hidden = scene.Add("hidden");
            hidden.IsActive = false;
            hidden.Add<Probe>();
            scene.Add("off").Add(new Probe { Enabled = false });
            // Added last, yet first in waking, starting and updating, because the lower Order goes
            // before the order of adding.
            scene.Add("first").Add(new Probe { Order = -1 });
        });
        Assert.Equal("first awake, first enable, a awake, a enable, a1 awake, a1 enable, off awake, "
            + "first start, a start, a1 start, first update, a update, a1 update", Probe.Take());

        hidden!.IsActive = true;
        Assert.Equal("hidden awake, hidden enable", Probe.Take());
        // Off and on again before any frame: the notes show a second enable but no second awake,
        // and the one start still waits for the frame.
        hidden.IsActive = false;
        hidden.IsActive = true;
        stage.Frame();
        Assert.Equal("hidden disable, hidden enable, hidden start, first update, a update, a1 update, hidden update", Probe.Take());
    }

    [Fact]
    public void What_is_made_in_play_wakes_at_once_and_starts_before_its_first_frame()
    {
        using Stage stage = Stage.Open(scene => scene.Add("maker").Add(new Probe
        {
            onUpdate = maker =>
            {
                // Cleared at once, or the maker would make another object in each later frame.
                maker.onUpdate = null;
                new GameObject("made").Add<Probe>();
                Probe.Notes.Add("set");
            },
        }));
        // The frame run by opening has made the object already. Dropping its notes leaves the
        // second frame, where the start of "made" comes even before the update of its maker.
        Probe.Take();
        stage.Frame();
        Assert.Equal("made start, maker update, made update", Probe.Take());
    }

    [Fact]
    public void A_component_brings_what_it_requires_whatever_its_adder_knows_of_it()
    {
        using Stage stage = Stage.Open(_ => { });
        // Typed as Component on purpose: Add then infers Component as its type argument, so the
        // need for a Rigidbody2D can only be found from the object's real type.
        Component joint = new SpringJoint2D();
        Assert.NotNull(new GameObject("ball").Add(joint).GameObject.Get<Rigidbody2D>());
    }

    [Fact]
    public void What_a_goodbye_switches_on_is_off_before_it_goes()
    {
        Probe? lamp = null;
        using Stage stage = Stage.Open(scene =>
        {
            GameObject house = scene.Add("house");
            // The house notes its destroy before this runs, so "lamp enable" follows it. The lamp
            // is then enabled and must get its disable before its own destroy. It never starts,
            // since no frame comes between.
            house.Add(new Probe { onDestroy = _ => lamp!.Enabled = true });
            lamp = scene.Add("lamp", house).Add(new Probe { Enabled = false });
        });
        Probe.Take();
        World.Scenes.Find("house")!.DestroyNow();
        stage.Frame();
        Assert.Equal("house disable, house destroy, lamp enable, lamp disable, lamp destroy", Probe.Take());
    }

    [Fact]
    public void An_object_may_switch_itself_off_while_it_wakes()
    {
        using Stage stage = Stage.Open(scene =>
        {
            GameObject shy = scene.Add("shy");
            // The child wakes after its parent. By then the parent is off, so the child notes
            // nothing, and the parent itself gets no start in the frames that follow.
            shy.Add(new Probe { onEnable = me => me.GameObject.IsActive = false });
            scene.Add("child", shy).Add<Probe>();
        });
        stage.Frame();
        Assert.Equal("shy awake, shy enable, shy disable", Probe.Take());
    }

    [Fact]
    public void Destruction_waits_for_the_end_of_the_frame_and_then_equals_null()
    {
        GameObject? parent = null;
        Probe? child = null, sleeper = null;
        using Stage stage = Stage.Open(scene =>
        {
            parent = scene.Add("parent");
            // Reads the parent during the goodbye, so a child must still hang in its place while
            // its onDestroy runs.
            child = scene.Add("child", parent).Add(new Probe { onDestroy = me => Probe.Notes.Add("under " + me.GameObject.Parent!.Name) });
            GameObject off = scene.Add("sleeper", parent);
            off.IsActive = false;
            sleeper = off.Add<Probe>();
        });
        Probe.Take();
        // Only marks the child: until the frame ends it is still counted among the children,
        // differs from null and gets one more update.
        child!.GameObject.Destroy();
        Assert.Equal(2, parent!.Children.Count);
        Assert.True(child != null);
        stage.Frame();
        Assert.Equal("child update, child disable, child destroy, under parent", Probe.Take());
        Assert.Single(parent.Children);
        Assert.True(child == null && child!.GameObject == null);
        // The cast to object goes past the component's own == and shows that the reference itself
        // is still there.
        Assert.NotNull((object?)child);

        // The sleeper never woke, so it has no goodbye to note, but it equals null afterwards like
        // the others.
        parent.DestroyNow();
        Assert.Equal("", Probe.Take());
        Assert.True(sleeper == null);
    }

    [Fact]
    public void Each_goes_once_whatever_it_does_when_it_goes()
    {
        GameObject? cart = null, horse = null, room = null;
        using Stage stage = Stage.Open(scene =>
        {
            room = scene.Add("room");
            cart = scene.Add("cart");
            horse = scene.Add("horse", cart);
            // While the cart is being destroyed, its horse moves to another parent, adds a new
            // child to the cart and destroys the cart again. The horse must still go, and only
            // once, and the dust must go too, after waking as usual.
            horse.Add(new Probe
            {
                onDestroy = _ =>
                {
                    horse.Parent = room;
                    new GameObject("dust", cart).Add<Probe>();
                    cart.DestroyNow();
                },
            });
        });
        Probe.Take();
        cart!.DestroyNow();
        Assert.Equal("horse disable, horse destroy, dust awake, dust enable, dust disable, dust destroy", Probe.Take());
        Assert.Empty(room!.Children);

        // A destroyed object takes nothing more: the added Probe never wakes, and the room keeps
        // its null parent.
        cart.Add<Probe>();
        room.Parent = cart;
        stage.Frame();
        Assert.Equal(("", null), (Probe.Take(), room.Parent));
    }

    [Fact]
    public void An_exception_ends_only_its_own_callback()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.Add("bad").Add(new Probe { onUpdate = _ => throw new InvalidOperationException("oops") });
            scene.Add("good").Add<Probe>();
        });
        Probe.Take();
        stage.Frame(20);
        // "bad" stands before "good" and throws in each frame, yet none of the 20 updates of
        // "good" is lost.
        Assert.Equal(20, Probe.Notes.Count(note => note == "good update"));
        string[] errors = stage.TakeErrors();
        // Repeated errors are gathered: more than twenty throws give two entries, the second of
        // which carries a count.
        Assert.Equal(2, errors.Length);
        Assert.Contains("Test/bad", errors[0]);
        Assert.EndsWith("(10 times)", errors[1]);
    }
}
