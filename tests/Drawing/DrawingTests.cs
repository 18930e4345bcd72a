namespace Pao.Tests;

public class DrawingTests
{
    const string Kitchen = "Rooms/Kitchen/kitchen.svg", Meadow = "Rooms/Shared/meadow.svg";

    [Fact]
    public void Pieces_stand_where_they_were_drawn()
    {
        Drawing kitchen = Drawing.Load(Kitchen);
        Piece door = kitchen.Piece("fridge-door"), head = kitchen.Piece("cat-head");

        Assert.Equal((1920, 1080), (kitchen.Width, kitchen.Height));
        Assert.Equal(new Vector2(84, 560), door.Pivot);
        Assert.InRange(door.X, 70, 80);
        Assert.InRange(door.Y + door.Height, 836, 850);
        Assert.Equal("cat", head.Parent);
        Assert.Equal(0.9f, kitchen.Piece("layer-view").Depth);
        Assert.True(Drawing.Load("Rooms/Shared/nuli.svg").Piece("mouth-laugh").Hidden);
    }

    [Fact]
    public void Everything_is_listed_in_painting_order()
    {
        string[] order = [.. Drawing.Load(Meadow).Pieces.Select(piece => piece.Id)];
        string[] expected = ["layer-sky", "layer-far", "sheep-cloud", "layer-mid", "teapot", Drawing.Background, "tree", "frog", "layer-near", "flowers-near"];
        Assert.Equal(expected, order.Where(expected.Contains));
    }

    [Fact]
    public void A_group_without_shapes_spans_what_hangs_on_it()
    {
        Drawing kitchen = Drawing.Load(Kitchen);
        Piece cat = kitchen.Piece("cat"), tail = kitchen.Piece("cat-tail");
        Assert.False(cat.HasPicture);
        Assert.Equal(tail.X + tail.Width, cat.X + cat.Width);
        Assert.InRange(cat.Pivot.X, 200, 220);
    }
}
