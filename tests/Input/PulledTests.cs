using Pao.Rooms.Bathroom;
using Pao.Rooms.Kitchen;

namespace Pao.Tests;

public sealed class PulledTests
{
    sealed class Counter : Component
    {
        public int Taps { get; set; }
    }

    public enum Kind { Plain, TakesDrags, IsButton, IsOff }

    /// <summary>Small children pull at what they want.</summary>
    [Theory]
    [InlineData(Kind.Plain, 1)]
    [InlineData(Kind.TakesDrags, 0)]
    [InlineData(Kind.IsButton, 0)]
    [InlineData(Kind.IsOff, 0)]
    public void A_pull_taps_what_takes_no_drags_and_is_no_button(Kind kind, int taps)
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            GameObject thing = scene.AddPatch("thing", 900, 500, 200, 200);
            thing.AddOnTap<Counter>(c => c.Taps++);
            if (kind == Kind.TakesDrags) thing.Add<Draggable>();
            if (kind == Kind.IsButton) thing.Add<OnlyTapped>();
        });
        Counter counter = World.Scenes.Find<Counter>()!;
        stage.Press(1000, 600);
        stage.MoveTo(700, 400, 0.3f);
        if (kind == Kind.IsOff) counter.Need<TouchEvents>().Enabled = false;
        stage.Release();
        Assert.Equal(taps, counter.Taps);
    }

    /// <summary>Also when the finger leaves on it, or comes back. To the side it pushes the view.</summary>
    [Theory]
    [InlineData(1, 0, 85)]
    [InlineData(1, 40, 400)]
    [InlineData(1, 0, -400)]
    [InlineData(1, 0, -300, 0f, 0f)]
    [InlineData(0, 400, 100)]
    [InlineData(0, 200, 220)]
    [InlineData(0, 170, -400)]
    [InlineData(0, -80, 0)]
    [InlineData(0, 300, 0, 0f, 150f)]
    public void In_a_room_things_are_pulled_up_or_down(int taps, float x, float y, float? thenX = null, float thenY = 0)
    {
        using Stage stage = Stage.Open<KitchenScene>();
        GameObject oven = World.Scenes.Find<Artwork>()!.Piece("oven");
        oven.AddOnTap<Counter>(c => c.Taps++);
        Vector2 place = ScriptedFinger.PlaceOf(oven);
        stage.Press(place.X, place.Y);
        stage.MoveTo(place.X + x, place.Y + y, 0.3f);
        if (thenX is { } back) stage.MoveTo(place.X + back, place.Y + thenY, 0.3f);
        stage.Release();
        Assert.Equal(taps, World.Scenes.Find<Counter>()!.Taps);
    }

    /// <summary>As of the hand that holds the screen, also when it slides off.</summary>
    [Theory]
    [InlineData(0, 600)]
    [InlineData(0, 600, 100)]
    [InlineData(1, 0)]
    [InlineData(1, 0, 100)]
    public void A_thumb_taps_nothing_when_the_view_was_pushed_on_under_it(int taps, float push, float slide = 0)
    {
        using Stage stage = Stage.Open<BathroomScene>();
        GameObject towels = World.Scenes.Find<Artwork>()!.Piece("towels");
        towels.AddOnTap<Counter>(c => c.Taps++);
        stage.Finger(1).Press(ScriptedFinger.PlaceOf(towels));
        stage.Wait(0.3f);
        if (push > 0) stage.Drag(new(1500, 250), new(1500 - push, 250));
        stage.Wait(0.6f);
        if (slide > 0) stage.Finger(1).MoveTo(stage.Finger(1).Position + new Vector2(0, slide), 0.2f);
        stage.Finger(1).Release();
        Assert.Equal(taps, World.Scenes.Find<Counter>()!.Taps);
    }

    [Fact]
    public void Who_pulls_at_something_while_the_view_still_glides_gets_it()
    {
        using Stage stage = Stage.Open<BathroomScene>();
        GameObject towels = World.Scenes.Find<Artwork>()!.Piece("towels");
        towels.AddOnTap<Counter>(c => c.Taps++);
        stage.Drag(new(700, 250), new(1300, 250));
        stage.Wait(1.5f);
        stage.Drag(new(1300, 250), new(900, 250), 0.12f);
        Vector2 place = ScriptedFinger.PlaceOf(towels);
        stage.Drag(place, place - new Vector2(0, 120), 0.15f);
        Assert.Equal(1, World.Scenes.Find<Counter>()!.Taps);
    }

    /// <summary>They count as a pair of fingers, but nothing there can be pinched.</summary>
    [Fact]
    public void Two_children_pull_at_two_things_at_once()
    {
        using Stage stage = Stage.Open<KitchenScene>();
        GameObject[] things = [.. new[] { "oven", "pot" }.Select(World.Scenes.Find<Artwork>()!.Piece)];
        ScriptedFinger[] fingers = [new(() => { }), new(() => stage.Frame(), 1)];
        Vector2[] places = [.. things.Select(ScriptedFinger.PlaceOf)];
        foreach (GameObject thing in things) thing.AddOnTap<Counter>(c => c.Taps++);
        for (int i = 0; i < 2; i++) fingers[i].Press(places[i]);
        for (int way = 0; way < 200; way += 10)
            for (int i = 0; i < 2; i++) fingers[i].MoveTo(places[i] + new Vector2(0, way));
        foreach (ScriptedFinger finger in fingers) finger.Release();
        Assert.All(things, thing => Assert.Equal(1, thing.Need<Counter>().Taps));
    }

    /// <summary>Wherever each finger leaves.</summary>
    [Fact]
    public void A_hand_that_pulls_with_two_fingers_taps_once()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            scene.AddPatch("thing", 900, 500, 200, 200).AddOnTap<Counter>(c => c.Taps++);
        });
        var second = new ScriptedFinger(() => stage.Frame(), 1);
        stage.Press(950, 600);
        second.Press(new Vector2(1050, 600));
        stage.MoveTo(500, 600, 0.3f);
        stage.Release();
        second.Release();
        Assert.Equal(1, World.Scenes.Find<Counter>()!.Taps);
    }
}
