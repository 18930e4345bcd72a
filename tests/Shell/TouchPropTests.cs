namespace Pao.Tests;

public sealed class TouchPropTests
{
    /// <summary>A disc around the middle of the screen, without gravity.</summary>
    static Gear AddGear(SceneBuilder scene)
    {
        scene.AddCamera();
        GameObject gear = scene.Add("gear");
        gear.Add(new Rigidbody2D { GravityScale = 0 });
        gear.Add(new CircleCollider2D { Radius = 1 });
        return gear.Add<Gear>();
    }

    [Fact]
    public void One_finger_carries_a_body_and_leaves_it_solid()
    {
        Gear gear = null!;
        using Stage stage = Stage.Open(scene => gear = AddGear(scene));
        Collider2D collider = gear.Need<Collider2D>();
        stage.Press(960, 540);
        stage.MoveTo(1160, 540);
        stage.Frame();
        AssertAt(2, 0, gear);
        Assert.Equal((true, true), (gear.dragging, collider.IsTrigger));

        ScriptedFinger second = stage.Finger(1);
        second.Press(new Vector2(1160, 540));
        second.MoveTo(new Vector2(1160, 900));
        stage.Frame();
        AssertAt(2, 0, gear);
        second.Release();
        Assert.True(gear.dragging);

        stage.Release();
        Assert.Equal((false, false), (gear.dragging, collider.IsTrigger));
    }

    [Fact]
    public void A_drag_that_began_beside_a_body_leaves_it_alone()
    {
        Gear gear = null!;
        using Stage stage = Stage.Open(scene => gear = AddGear(scene));
        stage.Drag(new Vector2(500, 540), new Vector2(1300, 540));
        Assert.Equal(Vector3.Zero, gear.Position);
    }

    [Fact]
    public void A_drag_that_breaks_off_leaves_the_body_solid_too()
    {
        Gear gear = null!;
        using Stage stage = Stage.Open(scene => gear = AddGear(scene));
        stage.Press(960, 540);
        stage.MoveTo(960, 640);
        AssertAt(0, 1, gear);
        stage.World.Pause(true);
        Assert.Equal((false, false), (gear.dragging, gear.Need<Collider2D>().IsTrigger));
    }

    [Fact]
    public void A_held_button_counts_its_frames()
    {
        var calls = new List<string>();
        TouchButton button = null!;
        using Stage stage = Stage.Open(scene => button = AddButton(scene, calls));
        stage.Press(960, 540);
        stage.Frame(4);
        stage.Release();
        Assert.Equal(["start", "down", "down", "down", "down", "down", "up", "click"], calls);

        calls.Clear();
        button.Interactable = false;
        stage.Tap(960, 540);
        Assert.Equal(["click"], calls);
    }

    [Fact]
    public void A_button_is_held_until_its_last_finger_leaves()
    {
        TouchButton button = null!;
        using Stage stage = Stage.Open(scene => button = AddButton(scene, []));
        stage.Finger(0).Press(new Vector2(960, 540));
        stage.Finger(1).Press(new Vector2(900, 540));
        stage.Finger(0).Release();
        stage.Frame();
        Assert.True(button.IsPressed);
        stage.Finger(1).Release();
        Assert.False(button.IsPressed);
    }

    [Fact]
    public void A_button_tints_all_its_pictures_over_their_own_colours()
    {
        TouchButton button = null!;
        using Stage stage = Stage.Open(scene => button = AddButton(scene, []));
        List<Image> pictures = button.GameObject.GetAllInChildren<Image>();
        stage.Press(960, 540);
        stage.Frame();
        Assert.All(pictures, picture => Assert.Equal(button.Colors.Pressed, picture.Tint));
        stage.Release();
        button.Interactable = false;
        stage.Frame(2);
        Assert.All(pictures, picture => Assert.Equal(button.Colors.Disabled, picture.Tint));
        Assert.Equal(Color.Orange, pictures[1].Color);
    }

    static TouchButton AddButton(SceneBuilder scene, List<string> calls)
    {
        GameObject plate = scene.AddRect(scene.AddScreen(), "button", new Vector2(400)).GameObject;
        plate.Add<Image>();
        scene.AddRect(plate, "icon", new Vector2(100)).GameObject.Add(new Image { Color = Color.Orange });
        TouchButton button = plate.Add<TouchButton>();
        button.onTouchStart.AddListener(() => calls.Add("start"));
        button.onTouchDown.AddListener(() => calls.Add("down"));
        button.onTouchUp.AddListener(() => calls.Add("up"));
        button.OnClick.AddListener(() => calls.Add("click"));
        return button;
    }

    [Fact]
    public void A_piece_of_a_canvas_follows_its_finger()
    {
        DragCanvasObject horse = null!;
        var calls = new List<string>();
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            GameObject piece = scene.AddRect(scene.Add<Canvas>().GameObject, "horse", new Vector2(300)).GameObject;
            piece.Add<Image>();
            horse = piece.Add<DragCanvasObject>();
            horse.onBegin.AddListener(() => calls.Add("begin"));
            horse.onEnd.AddListener(() => calls.Add("end"));
        });
        stage.Drag(new Vector2(960, 540), new Vector2(1260, 740));
        AssertAt(3, 2, horse);
        Assert.Equal(["begin", "end"], calls);

        // Of two fingers the newest leads, and the other one takes over when it has left.
        stage.Press(1260, 740);
        stage.MoveTo(1160, 740, 0.2f);
        stage.Finger(1).Press(new Vector2(1060, 640));
        stage.Finger(1).MoveTo(new Vector2(1060, 600), 0.2f);
        stage.Wait(1);
        AssertAt(1, 0.6f, horse);
        stage.Finger(1).Release();
        stage.Wait(1);
        AssertAt(2, 2, horse);
    }

    [Fact]
    public void A_firefly_is_wherever_a_finger_is()
    {
        MoveAlongFinger firefly = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            firefly = scene.Add(new MoveAlongFinger { zOffset = 10 });
        });
        stage.Press(1060, 340);
        AssertAt(1, -2, firefly);
        stage.Release();
        firefly.Enabled = false;
        stage.Tap(960, 540);
        AssertAt(1, -2, firefly);
    }

    [Fact]
    public void A_prop_shrinks_under_a_finger_and_never_for_good()
    {
        GameObject door = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            door = scene.AddPatch("door", 860, 440, 200, 200).ShrinkOnPress();
            door.LocalScale = new Vector3(2, 2, 1);
        });
        stage.Press(960, 540);
        stage.Wait(0.35f);
        Assert.Equal(new Vector3(1.8f, 1.8f, 0.9f), door.LocalScale);
        stage.Release();
        stage.Wait(0.35f);
        Assert.Equal(new Vector3(2, 2, 1), door.LocalScale);

        stage.Press(960, 540);
        stage.Wait(0.1f);
        door.IsActive = false;
        stage.Release();
        door.IsActive = true;
        stage.Tap(door);
        stage.Wait(0.7f);
        Assert.Equal(new Vector3(2, 2, 1), door.LocalScale);
    }

    static void AssertAt(float x, float y, Component thing) =>
        Assert.InRange(Vector3.Distance(new Vector3(x, y, 0), thing.Position), 0, 0.001f);

    sealed class Gear : Physics2dDrag;
}
