using Mox.Kaprio.Permissions;
using Pao.Games.PhotoBooth;
using Pao.Shell.Pictures;
using Feeling = Pao.Shell.Characters.Feeling;

namespace Pao.Tests;

public sealed class PhotoBoothTests : IDisposable
{
    static readonly Vector2 nose = new(960, 540), shoulder = new(600, 700);

    readonly IPlatform usual = Platform.Device;
    readonly ScriptedPlatform platform = new();
    readonly PictureHost host = new(480, 270);
    readonly Stage stage;
    readonly WebcamCapture2 booth;

    public PhotoBoothTests()
    {
        Platform.Device = platform;
        stage = Stage.Open<PhotoBoothScene>();
        booth = World.Scenes.Find<WebcamCapture2>()!;
    }

    static GameObject[] Stickers => World.Scenes.FindAllTagged("Floor");

    static KoristeetController Tray => World.Scenes.Find<KoristeetController>()!;

    public void Dispose()
    {
        stage.Dispose();
        host.Dispose();
        Platform.Device = usual;
    }

    [Fact]
    public void The_child_in_the_camera_is_kept_with_all_stickers()
    {
        Enter(Permission.Camera);
        Assert.False(booth.placeholderSprite.IsActive);
        Decorate();
        Pull(0, nose);
        stage.Tap(booth.buttons2.Children[0]);
        ShowFrame();

        Texture photo = SavedPhotos.Load(SavedPhotos.Booth)!;
        Assert.Equal((1200, 750), (photo.Width, photo.Height));
        Picture taken = photo.Take();
        Assert.InRange(taken.Pixel(400, 700).R, 190, 210);
        Assert.True(taken.Pixel(540, 400).R < 170);
        Assert.True(booth.polaroid.IsActive);

        stage.Wait(6);
        Assert.False(booth.polaroid.IsActive);
        Assert.True(booth.koristeet.IsActive);
    }

    [Fact]
    public void Somebody_else_sits_there_until_there_is_a_camera()
    {
        Enter();
        Assert.True(booth.IsOpen && booth.placeholderSprite.IsActive);
        Decorate();
        platform.Answer(Permission.Camera, true);
        stage.Wait(2);
        Assert.True(booth.placeholderSprite.IsActive);
        stage.Tap(booth.buttons2.Children[1]);
        stage.Wait(4);
        Assert.False(booth.placeholderSprite.IsActive);
    }

    [Fact]
    public void Who_is_in_the_picture_keeps_his_face_until_it_is_thrown_away()
    {
        Enter();
        Decorate();
        for (int i = 0; i < 3; i++) stage.Tap(nose.X, nose.Y);
        Assert.Equal(Feeling.Calm, booth.guest.Feeling);

        stage.Tap(booth.buttons2.Children[1]);
        stage.Wait(4);
        stage.Tap(nose.X, nose.Y);
        stage.Tap(nose.X, nose.Y);
        Assert.Equal(Feeling.Silliness, booth.guest.Feeling);
    }

    [Theory]
    [InlineData("knob")]
    [InlineData("feeler")]
    [InlineData("listener")]
    public void Whoever_sits_there_instead_covers_nothing_of_the_chest(string thing)
    {
        Enter();
        var piece = World.Scenes.Find(thing)!.Need<Prop>();
        stage.Tap(piece.GameObject);
        Assert.False(piece.IsResting);
    }

    [Fact]
    public void Who_taps_between_two_arms_of_the_chest_doesnt_mean_whom_the_frame_hides_there()
    {
        Enter();
        var feeler = World.Scenes.Find("feeler")!.Need<Prop>();
        stage.Tap(726, 114);
        Assert.False(feeler.IsResting);
    }

    [Fact]
    public void A_camera_that_shows_nothing_can_be_left_for_the_other_one()
    {
        platform.Cameras = new SleepyFront();
        Enter(Permission.Camera);
        Assert.True(booth.placeholderSprite.IsActive);
        stage.Tap(booth.buttons1.Children[1]);
        stage.Wait(2);
        Assert.False(booth.placeholderSprite.IsActive);
    }

    [Fact]
    public void A_sticker_comes_to_the_front_when_touched_and_falls_off_beside_the_picture()
    {
        Enter();
        Decorate();
        Pull(0, nose);
        GameObject first = Stickers.Single();
        Pull(1, nose);
        GameObject second = Stickers.Single(sticker => sticker != first);
        Assert.True(Order(second) > Order(first));

        stage.Drag(nose, shoulder);
        Assert.True(Vector3.Distance(first.Position, second.Position) > 3);
        stage.Tap(nose.X, nose.Y);
        Assert.True(Order(first) > Order(second));

        stage.Drag(nose, new Vector2(nose.X, 60));
        stage.Wait(1);
        Assert.Equal([second], Stickers);

        static int Order(GameObject sticker) => sticker.Need<SpriteRenderer>().SortingOrder;
    }

    [Fact]
    public void Two_fingers_around_a_sticker_turn_it_and_change_its_size_though_another_lies_between()
    {
        Enter();
        Decorate();
        Pull(0, nose);
        GameObject between = Stickers.Single();
        Pull(2, shoulder);
        GameObject held = Stickers.Single(sticker => sticker != between);
        (float size, float other) = (held.LocalScale.X, between.LocalScale.X);

        ScriptedFinger thumb = stage.Finger(), finger = stage.Finger(1);
        thumb.Press(shoulder);
        finger.Press(2 * nose - shoulder);
        finger.MoveTo(2 * nose - shoulder + new Vector2(150, 250), 0.3f);
        finger.Release();
        thumb.Release();
        Assert.True(held.LocalScale.X > size + 0.2f);
        Assert.True(held.LocalAngle > 10);
        Assert.Equal(other, between.LocalScale.X);

        Input.PushWheel(-50, shoulder);
        stage.Frame(2);
        Assert.Equal(0.5f, held.LocalScale.X, 0.001f);
        Assert.Same(held, Picking.At(OnScreen(held) + new Vector2(60, 0)));
    }

    [Fact]
    public void A_nose_is_taken_where_it_looks_out_between_glasses_and_moustache()
    {
        Enter();
        Decorate();
        Pull(4, nose);
        GameObject red = Stickers.Single();
        Pull(2, nose + new Vector2(0, 110));
        Pull(0, nose - new Vector2(0, 110));
        stage.Drag(nose, shoulder);
        Assert.Equal(0, Vector2.Distance(shoulder, OnScreen(red)), Gestures.Slack);
    }

    [Fact]
    public void Who_taps_between_two_stickers_of_the_tray_wakes_the_nearer_one()
    {
        Enter();
        Decorate();
        GameObject[] items = [.. Tray.Items.Take(2).Select(item => item.GameObject)];
        stage.Finger().Tap(Vector2.Lerp(ScriptedFinger.PlaceOf(items[0]), ScriptedFinger.PlaceOf(items[1]), 0.48f));
        Assert.Equal([true, false], items.Select(item => item.LocalAngle != 0));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void However_long_a_sticker_was_held_a_second_finger_enlarges_it(float seconds)
    {
        Enter();
        Decorate();
        stage.Finger().Press(ScriptedFinger.PlaceOf(Tray.Items[3].GameObject));
        stage.Finger().MoveTo(nose, 0.5f);
        for (int round = 0; round < 2; round++)
        {
            float size = Stickers.Single().LocalScale.X;
            stage.Wait(seconds);
            stage.Finger(1).Press(nose + new Vector2(70, 0));
            stage.Finger(1).MoveTo(nose + new Vector2(270, 0), 0.3f);
            stage.Finger(1).Release();
            Assert.Equal(size + 0.67f, Stickers.Single().LocalScale.X, 0.1f);
            Assert.Equal(nose, OnScreen(Stickers.Single()));

            // The second time, it has been put down before.
            stage.Release();
            stage.Finger().Press(nose);
        }
    }

    [Fact]
    public void A_sticker_that_is_enlarged_beyond_the_picture_stays_on_it()
    {
        Enter();
        Decorate();
        Pull(1, nose);
        ScriptedFinger thumb = stage.Finger(), finger = stage.Finger(1);
        thumb.Press(nose + new Vector2(0, -60));
        finger.Press(nose + new Vector2(0, 60));
        thumb.MoveTo(new Vector2(nose.X, 90), 0.3f);
        finger.Release();
        thumb.Release();
        stage.Wait(1);
        Assert.True(Stickers.Single().LocalScale.X > 2);
    }

    [Fact]
    public void A_hand_pulls_one_sticker_out()
    {
        Enter();
        Decorate();
        Vector2 place = ScriptedFinger.PlaceOf(Tray.Items[3].GameObject);
        ScriptedFinger[] hand = [.. Enumerable.Range(0, 3).Select(stage.Finger)];
        for (int i = 0; i < 3; i++) hand[i].Press(place + new Vector2(40 * i - 40, 0));
        for (int step = 0; step < 20; step++)
            foreach (ScriptedFinger finger in hand) finger.MoveTo(finger.Position + (nose - place) / 20);
        Assert.InRange(Vector2.Distance(nose, OnScreen(Stickers.Single())), 0, 60);
        foreach (ScriptedFinger finger in hand) finger.Release();
        stage.Wait(1);
        Assert.Single(Stickers);
    }

    [Fact]
    public void Two_children_take_and_move_stickers_at_once()
    {
        Enter();
        Decorate();
        ScriptedFinger one = stage.Finger(), other = stage.Finger(1);
        one.Press(ScriptedFinger.PlaceOf(Tray.Items[1].GameObject));
        other.Press(ScriptedFinger.PlaceOf(Tray.Items[5].GameObject));
        one.MoveTo(shoulder, 0.4f);
        other.MoveTo(nose, 0.4f);
        Assert.Equal([shoulder, nose], Stickers.Select(OnScreen));
        one.Release();
        other.Release();
        float[] sizes = [.. Stickers.Select(sticker => sticker.LocalScale.X)];

        // One of them carries on while the other one fetches a third, and a hand comes down beside.
        one.Press(shoulder);
        one.MoveTo(shoulder + new Vector2(100, 0), 0.2f);
        other.Press(ScriptedFinger.PlaceOf(Tray.Items[3].GameObject));
        other.MoveTo(nose + new Vector2(250, 0), 0.4f);
        stage.Finger(2).Press(new Vector2(1400, 800));
        one.MoveTo(shoulder + new Vector2(-50, 0), 0.4f);
        Assert.Equal([nose, nose + new Vector2(250, 0)], Stickers[1..].Select(OnScreen));
        Assert.Equal(0, Vector2.Distance(one.Position, OnScreen(Stickers[0])), Gestures.Slack);
        Assert.Equal(sizes, Stickers[..2].Select(sticker => sticker.LocalScale.X));
    }

    [Fact]
    public void Two_children_who_reach_beside_the_same_sticker_both_pull_one_out()
    {
        Enter();
        Decorate();
        Vector2 left = ScriptedFinger.PlaceOf(Tray.Items[1].GameObject), right = left;
        while (Picking.At(left) != Tray.GameObject) left.X--;
        while (Picking.At(right) != Tray.GameObject) right.X++;
        stage.Finger().Press(left);
        stage.Finger(1).Press(right);
        stage.Finger(1).MoveTo(nose, 0.4f);
        stage.Finger().MoveTo(shoulder, 0.4f);
        Assert.Equal([nose, shoulder], Stickers.Select(OnScreen));
    }

    [Fact]
    public void A_hand_on_the_tray_leaves_each_finger_the_sticker_that_it_pulls()
    {
        Enter();
        Decorate();
        stage.Press(150, 20);
        stage.MoveTo(190, 20, 0.2f);
        stage.Wait(1.5f);
        stage.Finger(1).Press(ScriptedFinger.PlaceOf(Tray.Items[5].GameObject) with { Y = 20 });
        stage.Finger(1).MoveTo(nose, 0.4f);
        Assert.Equal(0, Vector2.Distance(nose, OnScreen(Stickers.Single())), 2);
        Assert.Same(Tray.koristeet[5], Stickers.Single().Need<SpriteRenderer>().Sprite);
    }

    [Fact]
    public void A_whole_hand_moves_a_sticker_no_further_than_one_finger()
    {
        Enter();
        Decorate();
        Pull(1, nose);
        ScriptedFinger[] hand = [.. Enumerable.Range(0, 5).Select(stage.Finger)];
        for (int i = 0; i < 5; i++) hand[i].Press(nose + new Vector2(20 * i, 0));
        for (int step = 0; step < 20; step++)
            foreach (ScriptedFinger finger in hand) finger.MoveTo(finger.Position + (shoulder - nose) / 20);
        Assert.Equal(0, Vector2.Distance(shoulder, OnScreen(Stickers.Single())), Gestures.Slack);
    }

    [Fact]
    public void A_sticker_falls_off_beside_the_picture_also_when_two_fingers_leave_it_at_once()
    {
        Enter();
        Decorate();
        Pull(1, nose);
        var beside = new Vector2(150, 500);
        stage.Press(nose.X, nose.Y);
        stage.MoveTo(beside.X, beside.Y, 0.3f);
        stage.Finger(1).Press(beside + new Vector2(50, 0));
        stage.Finger(1).MoveTo(beside + new Vector2(90, 0), 0.2f);
        Assert.True(Stickers.Single().LocalScale.X > 1.25f);
        for (int finger = 0; finger < 2; finger++) Input.Push(finger, TouchPhase.Ended, stage.Finger(finger).Position);
        stage.Wait(1);
        Assert.Empty(Stickers);
    }

    [Fact]
    public void Fingers_that_hold_a_sticker_keep_it_as_it_is_whatever_one_elsewhere_does()
    {
        Enter();
        Decorate();
        Pull(1, shoulder);
        GameObject sticker = Stickers.Single();
        (Vector3 size, float angle) = (sticker.LocalScale, sticker.LocalAngle);
        ScriptedFinger elsewhere = stage.Finger(2);
        stage.Press(shoulder.X, shoulder.Y);
        stage.Finger(1).Press(shoulder + new Vector2(60, 0));
        stage.Wait(1.5f);
        elsewhere.Press(new(1300, 400));
        elsewhere.MoveTo(new(1200, 700), 0.3f);
        stage.Finger(1).Release();
        elsewhere.MoveTo(new(1300, 300), 0.3f);
        Assert.Equal((size, angle), (sticker.LocalScale, sticker.LocalAngle));
    }

    [Fact]
    public void Two_fingers_enlarge_a_sticker_though_a_hand_lies_elsewhere()
    {
        Enter();
        Decorate();
        Pull(1, nose);
        float size = Stickers.Single().LocalScale.X;
        stage.Finger(2).Press(new(1400, 800));
        stage.Finger(3).Press(new(1480, 780));
        stage.Wait(1.2f);
        stage.Finger().Press(nose);
        stage.Finger(1).Press(nose + new Vector2(70, 0));
        stage.Finger(1).MoveTo(nose + new Vector2(270, 0), 0.3f);
        Assert.Equal(size + 0.67f, Stickers.Single().LocalScale.X, 0.1f);
    }

    [Fact]
    public void A_hand_that_comes_with_the_finger_holds_no_sticker_for_long()
    {
        Enter();
        Decorate();
        Pull(1, nose);
        stage.Finger().Press(nose);
        stage.Finger(1).Press(new Vector2(1400, 800));
        stage.Wait(1.2f);
        stage.Finger().MoveTo(shoulder, 0.3f);
        Assert.Equal(shoulder, OnScreen(Stickers.Single()));
    }

    [Fact]
    public void Sideways_the_tray_moves_as_far_as_there_are_stickers()
    {
        Enter();
        Decorate();
        Vector2 place = ScriptedFinger.PlaceOf(Tray.Items[1].GameObject);
        stage.Drag(place, place + new Vector2(300, 30));
        Assert.Equal(0, Tray.scroller.LocalPosition.X);
        for (int i = 0; i < 4; i++) stage.Drag(new Vector2(1700, place.Y), new Vector2(200, place.Y + 30));
        Assert.Empty(Stickers);
        Assert.InRange(Tray.Items[^1].Position.X, 5, 9);
    }

    [Fact]
    public void The_tray_follows_a_finger_while_others_are_busy_elsewhere_and_two_push_it_no_faster()
    {
        Enter();
        Decorate();
        float height = ScriptedFinger.PlaceOf(Tray.Items[1].GameObject).Y;
        stage.Press(1500, height);
        stage.Finger(1).Press(shoulder);
        stage.MoveTo(1300, height, 0.2f);
        Assert.Equal(-2, Tray.scroller.LocalPosition.X, 0.25f);
        stage.Finger(1).Release();

        stage.Finger(1).Press(new(700, height));
        for (int step = 1; step <= 20; step++)
        {
            Input.Push(0, TouchPhase.Moved, new(1300 - 20 * step, height));
            Input.Push(1, TouchPhase.Moved, new(700 - 20 * step, height));
            stage.Frame();
        }
        Assert.Equal(-6, Tray.scroller.LocalPosition.X, 0.5f);
    }

    [Fact]
    public void Who_reaches_between_two_stickers_pulls_out_the_nearer_one()
    {
        Enter();
        Decorate();
        Vector2 beside = ScriptedFinger.PlaceOf(Tray.Items[1].GameObject);
        while (Picking.At(beside) != Tray.GameObject) beside.X++;
        stage.Drag(beside, nose);
        Assert.Equal(Tray.Items[1].Need<SpriteRenderer>().Sprite, Stickers.Single().Need<SpriteRenderer>().Sprite);
        Assert.Equal(0, Vector2.Distance(nose, OnScreen(Stickers.Single())), 2);

        // On the frame it still belongs to the picture.
        stage.Drag(nose, new Vector2(1590, nose.Y));
        stage.Wait(1);
        Assert.Single(Stickers);

        // Who slides off the bin has thought better of it, and who slides off the heart missed a sticker.
        foreach (GameObject button in booth.buttons2.Children) stage.Drag(ScriptedFinger.PlaceOf(button), shoulder);
        stage.Wait(1);
        Assert.Single(Stickers);
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(1.4f)]
    [InlineData(2.5f)]
    [InlineData(5)]
    public void Whoever_leaves_switches_the_camera_off_and_is_not_called_again(float moment)
    {
        Enter(Permission.Camera);
        stage.Tap(booth.buttons1.Children[0]);
        stage.Wait(moment);
        booth.SavePicture();
        stage.Load(scene => scene.AddCamera(), "Assets/Next.scena");
        platform.Answer(Permission.Camera, true);
        stage.Wait(6);
        Assert.Null(WebCamHandler.Instance);
        Assert.Empty(stage.Errors);
    }

    /// <summary>Its front camera never gets beyond the tiny pictures with which cameras begin.</summary>
    sealed class SleepyFront : ICameras
    {
        readonly FakeCameras cameras = new();

        public IReadOnlyList<CameraDevice> List() => cameras.List();

        public ICamera Open(CameraDevice device, int width, int height, int rate) =>
            device.IsFront ? cameras.Open(device, 8, 8, rate) : cameras.Open(device, width, height, rate);
    }

    static Vector2 OnScreen(GameObject thing)
    {
        Vector3 place = Camera.Main!.WorldToScreen(thing.Position);
        return new Vector2(MathF.Round(place.X), MathF.Round(place.Y));
    }

    /// <summary>Waits until the curtain is open.</summary>
    void Enter(params Permission[] allowed)
    {
        foreach (Permission permission in allowed) platform.Answer(permission, true);
        Permissions.AWInit();
        stage.Wait(9);
    }

    void Decorate()
    {
        stage.Tap(booth.buttons1.Children[0]);
        stage.Wait(3);
    }

    void Pull(int item, Vector2 to)
    {
        stage.Drag(ScriptedFinger.PlaceOf(Tray.Items[item].GameObject), to);
        stage.Wait(0.5f);
    }

    void ShowFrame()
    {
        host.Draw();
        stage.Frame(2);
    }
}
