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
}
