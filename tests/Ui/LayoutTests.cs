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
            grid = frame.GameObject.Add<GridLayout>(g =>
                (g.CellSize, g.Spacing, g.Padding, g.FitsChildren) = (new(100), new(20), new Edges(10, 0, 5, 0), true));
            for (int i = 0; i < 5; i++) scene.AddRect(frame.GameObject, $"sticker {i}", new(30));
        });
        AssertCorner(0, 10, 1075);
        AssertCorner(2, 10, 1075 - 120);
        Assert.Equal(new Vector2(300, 345), grid.GameObject.Rect!.Size);

        grid.GameObject.Children[0].IsActive = false;
        grid.Columns = 3;
        stage.Frame();
        AssertCorner(1, 10, 1075);
        AssertCorner(4, 10, 1075 - 120);

        void AssertCorner(int child, float left, float top)
        {
            RectF place = grid.GameObject.Children[child].Rect!.WorldRect;
            Assert.Equal((left, top), (MathF.Round(place.X, 2), MathF.Round(place.Far, 2)));
        }
    }

    [Theory]
    [InlineData(false, "100,465,100,150 220,490,200,100 440,440,100,200")]
    [InlineData(true, "270,635,100,150 220,515,200,100 270,295,100,200")]
    public void A_row_or_column_keeps_its_childrens_sizes(bool isColumn, string expected)
    {
        RowLayout row = null!;
        using Stage stage = Stage.Open(scene =>
        {
            RectTransform frame = scene.AddRect(scene.AddScreen(), "row", new(640, 1080));
            frame.Pin(0, 0.5f);
            row = frame.GameObject.Add<RowLayout>(r => (r.IsColumn, r.Spacing, r.Align) = (isColumn, new(20), new(0.5f)));
            foreach (Vector2 size in new Vector2[] { new(100, 150), new(200, 100), new(100, 200) })
                scene.AddRect(frame.GameObject, "child", size).Pivot = new(0, 0.3f);
        });
        Assert.Equal(expected, string.Join(' ', row.GameObject.Children.Select(child =>
        {
            RectF place = child.Rect!.WorldRect;
            return string.Join(',', new[] { place.X, place.Y, place.Width, place.Height }.Select(v => MathF.Round(v)));
        })));
    }
}
