using Pao.Rooms;
using Pao.Rooms.Kitchen;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class KitchenTests : IDisposable
{
    readonly Stage stage;
    readonly Artwork room;

    public KitchenTests()
    {
        Calendar.TravelTo(new DateTime(2026, 5, 4, 15, 0, 10));
        stage = Stage.Open<KitchenScene>();
        room = World.Scenes.Find<Artwork>()!;
    }

    public void Dispose()
    {
        stage.Dispose();
        Calendar.TravelTo(null);
    }

    [Fact]
    public void The_cookie_jar_s_lid_is_the_jar_s()
    {
        stage.Finger().Tap(TouchArea.ScreenAreaOf(room.Piece("cookie-lid"), Camera.Main!)!.Value.Center);
        Assert.False(room.Piece("cookie-jar").Need<Prop>().IsResting);
        Assert.True(room.Piece("lamp").Need<Prop>().IsResting);
    }

    [Fact]
    public void Everything_answers_a_tap_at_once_with_a_sound_and_comes_to_rest()
    {
        List<Prop> props = room.GameObject.GetAllInChildren<Prop>();
        Assert.True(props.Count >= 20);
        string[] visible = Visible();
        foreach (Prop prop in props)
        {
            stage.Tap(prop.GameObject);
            Assert.True(!prop.IsResting && prop.IsSounding, $"{prop} should answer");
        }
        stage.Tap(room.Piece("lamp"));
        stage.Wait(10);
        Assert.All(props, prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.Equal(visible, Visible());
    }

    [Fact]
    public void A_hundred_wild_taps_leave_nothing_open_or_lost()
    {
        string[] visible = Visible();
        var random = new Random(5);
        for (int i = 0; i < 100; i++)
        {
            stage.Tap(random.Next(Screen.Width), random.Next(Screen.Height));
            stage.Frame(random.Next(20));
        }
        if (DayNightEventManager.IsNight) stage.Tap(World.Scenes.Find<DayNightEventManager>()!.GameObject);
        stage.Wait(18);
        Assert.All(room.GameObject.GetAllInChildren<Prop>(), prop => Assert.True(prop.IsResting, $"{prop} should rest"));
        Assert.All(room.GameObject.GetAllInChildren<Throwable>(), fruit => Assert.True(fruit.IsHome, $"{fruit} should be home"));
        Assert.Equal(visible, Visible());
    }

    [Fact]
    public void What_a_child_carries_stays_in_its_hand_though_another_one_taps_it()
    {
        GameObject fruit = room.GameObject.GetInChildren<Throwable>()!.GameObject;
        stage.Finger().Press(ScriptedFinger.PlaceOf(fruit));
        stage.Finger().MoveTo(new(960, 600), 0.3f);
        stage.Finger(1).Tap(fruit);
        for (int frame = 0; frame < 9 * 60; frame++)
        {
            stage.Frame();
            Vector3 place = Camera.Main!.WorldToScreen(fruit.Position);
            Assert.InRange(Vector2.Distance(stage.Finger().Position, new(place.X, place.Y)), 0, 20);
        }
    }

    [Fact]
    public void The_pipe_holds_a_surprise_and_can_be_knocked_at_again()
    {
        Animator pipe = room.Piece("pipe").Need<Animator>();
        var surprises = new HashSet<string>();
        for (int knock = 0; knock < 15; knock++)
        {
            stage.Tap(pipe.GameObject);
            stage.Wait(1.2f);
            surprises.Add(pipe.CurrentState);
            stage.Wait(5);
            Assert.Equal(Prop.Rest, pipe.CurrentState);
        }
        Assert.Equal(3, surprises.Count);
    }

    [Fact]
    public void Somebody_lives_in_the_fridge()
    {
        GameObject fridge = room.Piece("fridge"), door = room.Piece("fridge-door"), nose = room.Piece("snowman-nose");
        stage.Tap(fridge);
        stage.Wait(1);
        Assert.False(door.IsActive);
        float face = nose.Position.Y;
        stage.Tap(fridge);
        stage.Wait(1);
        Assert.True(nose.Position.Y < face - 0.5f, "A second tap costs him his nose.");
        stage.Wait(4);
        Assert.True(door.IsActive);
        Assert.Equal(face, nose.Position.Y, 0.1f);
        Assert.Equal(1, door.LocalScale.X, 0.01f);
    }

    [Fact]
    public void The_cuckoo_calls_the_hour()
    {
        GameObject cuckoo = room.Piece("cuckoo");
        int calls = 0;
        stage.Tap(room.Piece("clock"));
        for (bool before = false; stage.World.Clock.Now < 8; before = cuckoo.IsActive)
        {
            stage.Frame();
            if (cuckoo.IsActive && !before) calls++;
        }
        Assert.Equal(3, calls);
        Assert.Equal(-90, room.Piece("clock-hour").LocalAngle, 0.5f);
    }

    [Fact]
    public void A_finger_pushes_the_view_but_never_beyond_the_room()
    {
        Camera camera = Camera.Main!;
        float reach = room.Area.Width / 2 - camera.OrthographicSize * camera.Aspect, start = camera.Position.X;
        Vector2 goose = ScriptedFinger.PlaceOf(room.Piece("bath"));

        stage.Drag(goose, goose - new Vector2(110, 0));
        Assert.True(room.Piece("bath").Need<Prop>().IsResting, "Pushing the view is no tap.");
        Assert.InRange(camera.Position.X, start + 0.2f, start + 0.7f);
        for (int i = 0; i < 4; i++) stage.Drag(new(1800, 900), new(100, 900), 0.15f);
        for (int i = 0; i < 60; i++)
        {
            Assert.InRange(camera.Position.X, reach / 2, reach);
            stage.Frame();
        }
    }

    [Fact]
    public void Toys_can_be_pulled_and_thrown()
    {
        GameObject snail = room.Piece("snail"), orange = room.Piece("orange");
        Vector3 bowl = orange.Position;
        float turn = room.Piece("wheel-1").LocalAngle, start = snail.Position.X;
        Vector2 shell = ScriptedFinger.PlaceOf(snail);
        stage.Drag(shell, shell - new Vector2(400, 0));
        stage.Wait(6);
        Assert.InRange(snail.Position.X, -8.2f, start - 3);
        Assert.NotEqual(turn, room.Piece("wheel-1").LocalAngle);
        Assert.False(snail.Need<RollingToy>().IsRolling);

        Vector2 hand = ScriptedFinger.PlaceOf(orange);
        stage.Drag(hand, hand + new Vector2(-500, 300));
        stage.Wait(3);
        Assert.InRange(orange.Position.Y, -5, 2.6f);
        Assert.True(Vector3.Distance(orange.Position, bowl) > 2);
        stage.Wait(7);
        Assert.Equal(0, Vector3.Distance(orange.Position, bowl), 0.01f);
    }

    [Fact]
    public void Two_fingers_of_one_hand_switch_lamp_and_night_on()
    {
        foreach (GameObject thing in (GameObject[])[room.Piece("lamp"), World.Scenes.Find<DayNightEventManager>()!.GameObject])
        {
            Vector2 place = ScriptedFinger.PlaceOf(thing);
            stage.Press(place.X, place.Y);
            stage.Finger(1).Press(place + new Vector2(20, 10));
            stage.Release();
            stage.Finger(1).Release();
            Assert.Equal((true, thing.Name == "disc"), (room.Piece("lamp").Need<Lamp>().IsOn, DayNightEventManager.IsNight));
        }
        stage.Tap(World.Scenes.Find<DayNightEventManager>()!.GameObject);
        Assert.False(DayNightEventManager.IsNight);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-20)]
    [InlineData(32)]
    public void Who_taps_a_fruit_again_and_again_doesn_t_open_what_it_hid(float aside)
    {
        Vector2 place = ScriptedFinger.PlaceOf(room.Piece("orange")) + new Vector2(0, aside);
        for (int tap = 0; tap < 5; tap++)
        {
            stage.Finger().Tap(place);
            for (int frame = 0; frame < 12; frame++)
            {
                Assert.Null(Picking.At(place)?.GetInParents<SceneOpener>());
                stage.Frame();
            }
        }
    }

    [Fact]
    public void A_fruit_that_hops_out_of_the_bowl_never_gets_stuck_on_the_others()
    {
        GameObject orange = room.Piece("orange");
        float bowl = orange.Position.Y;
        for (int hop = 0; hop < 12; hop++)
        {
            stage.Tap(orange);
            stage.Wait(4);
            Assert.InRange(orange.Position.Y, -5, bowl - 0.3f);
            stage.Wait(8);
        }
    }

    [Fact]
    public void Carrying_a_toy_to_the_side_takes_the_view_along()
    {
        Vector2 shell = ScriptedFinger.PlaceOf(room.Piece("snail"));
        float start = Camera.Main!.Position.X;
        stage.Press(shell.X, shell.Y);
        stage.Wait(0.1f);
        stage.MoveTo(1850, shell.Y, 0.5f);
        stage.MoveTo(1850, shell.Y, 1);
        Assert.True(Camera.Main!.Position.X > start + 0.5f);
        stage.Release();
    }

    /// <summary>The pieces that are switched on; bubbles come and go by themselves.</summary>
    string[] Visible() =>
        [.. room.GameObject.SelfAndDescendants().Where(o => o.IsActive && !o.Name.StartsWith("bubble")).Select(o => o.Name)];
}
