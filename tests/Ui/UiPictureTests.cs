/*
 * Draws a world canvas and a screen canvas into one picture and checks single points for order,
 * clipping and the place of a letter.
 */
namespace Pao.Tests;

public sealed class UiPictureTests
{
    [Fact]
    public void The_screens_canvas_lies_over_the_world_and_its_letters_are_where_they_were_laid()
    {
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera(Color.Blue);
            scene.Add<Canvas>(c => c.SortingOrder = 100).GameObject.Add(new Image { Color = Color.Green });
            RectTransform frame = scene.AddRect(scene.AddScreen(), "frame", new(400, 400));
            frame.GameObject.Add<ClipArea>();
            scene.AddRect(frame.GameObject, "wide", new(800, 200)).GameObject.Add(new Image { Color = Color.Red });
            scene.AddRect(frame.GameObject, "text", new(400)).GameObject.Add(new Label { Text = "I", FontSize = 180 });
        });
        Picture picture = stage.Shoot(960, 540);
        // The frame ends at 1160 and cuts the 800 wide red image, so green shows at 1180. At 700
        // the point is within the frame but above the red, which reaches 100 from the middle.
        Assert.Equal(Color.White, picture.At(960, 540));
        Assert.Equal(Color.Red, picture.At(1100, 540));
        Assert.Equal(Color.Green, picture.At(1180, 540));
        Assert.Equal(Color.Green, picture.At(960, 700));
    }
}
