/*
 * Checks the places a grid gives its children, and its own height, before and after a child is
 * switched off and the columns are fixed.
 */
namespace Pao.Tests;

public sealed class LayoutTests
{
    [Fact]
    public void A_grid_breaks_into_rows_grows_and_closes_gaps()
    {
        GridLayout grid = null!;
        using Stage stage = Stage.Open(scene =>
        {
            RectTransform frame = scene.AddRect(scene.AddScreen(), "stickers", new(300, 10));
            frame.Pin(0, 1);
            grid = frame.GameObject.Add(new GridLayout
            {
                CellSize = new(100),
                Spacing = new(20),
                Padding = new Edges(10, 0, 5, 0),
                FitsChildren = true,
            });
            for (int i = 0; i < 5; i++) scene.AddRect(frame.GameObject, $"sticker {i}", new(30));
        });
        // Beside the left padding of 10, 290 units hold two cells (220) but not three (340). Child
        // 2 thus opens the second row, 120 lower, and three rows need 5 + 3 x 100 + 2 x 20 = 345.
        AssertCorner(0, 10, 1075);
        AssertCorner(2, 10, 1075 - 120);
        Assert.Equal(new Vector2(300, 345), grid.GameObject.Rect!.Size);

        grid.GameObject.Children[0].IsActive = false;
        grid.Columns = 3;
        stage.Frame();
        // Child 0 takes no cell now, so children 1 to 3 fill the first row and child 4 begins the
        // next.
        AssertCorner(1, 10, 1075);
        AssertCorner(4, 10, 1075 - 120);

        void AssertCorner(int child, float left, float top)
        {
            RectF place = grid.GameObject.Children[child].Rect!.WorldRect;
            Assert.Equal((left, top), (MathF.Round(place.X, 2), MathF.Round(place.Far, 2)));
        }
    }
}
