using Pao.Games.HandPrints;

namespace Pao.Tests;

public sealed class HandPrintsTests
{
    [Fact]
    public void The_chosen_bowl_colours_the_hands_and_the_herd_wakes_up()
    {
        using Stage stage = Stage.Open<HandPrintsScene>();
        var wall = World.Scenes.Find<DrawHandprints>()!;
        SetHandPrintColor green = wall.paintBuckets[3];
        stage.Tap(green.GameObject);
        Assert.Equal(green.color, wall.color);
        Assert.Equal([green], wall.paintBuckets.Where(bowl => bowl.myHandle.IsActive));

        Prop[] beasts = World.Scenes.Find<PaintedHerd>()!.beasts;
        for (int i = 0; i < 4; i++)
        {
            Assert.All(beasts, beast => Assert.True(beast.IsResting));
            stage.Tap(700 + 100 * i, 300);
        }
        stage.Frame(3);
        Assert.Single(beasts, beast => !beast.IsResting);
    }

    [Fact]
    public void Paint_that_is_pulled_out_of_its_bowl_is_a_hand_on_the_wall()
    {
        using Stage stage = Stage.Open<HandPrintsScene>();
        var wall = World.Scenes.Find<DrawHandprints>()!;
        Vector2 bowl = ScriptedFinger.PlaceOf(wall.paintBuckets[3].GameObject);
        stage.Drag(bowl, bowl - new Vector2(0, 70));
        Assert.False(wall.Need<AudioSource>().IsPlaying);
        stage.Drag(bowl, bowl + new Vector2(0, 400));
        Assert.True(wall.Need<AudioSource>().IsPlaying);
        Assert.Equal(wall.paintBuckets[3].color, wall.color);
    }

    /// <summary>The ground hides the wall there: a hand on that would be seen by nobody.</summary>
    [Fact]
    public void Who_taps_right_beside_a_bowl_chooses_its_paint()
    {
        using var host = new PictureHost(192, 108);
        using Stage stage = Stage.Open<HandPrintsScene>();
        var wall = World.Scenes.Find<DrawHandprints>()!;
        RectF bowl = wall.paintBuckets[3].Need<TouchArea>().ScreenArea(Camera.Main!)!.Value;
        stage.Tap(bowl.X + 10, bowl.Y + 20);
        Assert.Equal(wall.paintBuckets[3].color, wall.color);
    }

    [Fact]
    public void A_finger_keeps_the_paint_that_it_was_dipped_in()
    {
        using var host = new PictureHost(192, 108);
        using Stage stage = Stage.Open<HandPrintsScene>();
        var wall = World.Scenes.Find<DrawHandprints>()!;
        var place = new Vector2(500, 400);
        stage.Finger().Press(ScriptedFinger.PlaceOf(wall.paintBuckets[3].GameObject));
        stage.Finger().MoveTo(place, 0.3f);
        stage.Finger(1).Tap(wall.paintBuckets[1].GameObject);
        stage.Release();
        stage.Frame();

        Vector2 spot = wall.drawing.Rect.FromScreen(place, Camera.Main!) - wall.drawing.Rect.Min;
        Picture painted = wall.drawing.Picture!.Take();
        Color colour = painted.Pixel((int)spot.X, (int)(painted.Height - spot.Y));
        Assert.True(colour.G > colour.R + 20, "Green, not pink.");
    }
}
