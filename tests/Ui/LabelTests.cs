/*
 * Checks how a label measures, wraps and shrinks its text, and how colour tags reach the vertices
 * of its letters.
 */
namespace Pao.Tests;

public sealed class LabelTests
{
    [Fact]
    public void Text_wraps_at_blanks_and_shrinks_to_its_rectangle()
    {
        Label label = null!;
        using Stage stage = Stage.Open(scene => label = scene.Add(new Label { Text = "Äpplen åker över ängen" }));
        label.Rect.Size = new(2000, 100);
        Vector2 line = label.TextSize;
        Assert.InRange(line.X, 450, 650);

        // At 70 percent of the full width the text needs a second line, which doubles the height.
        // The wider line must still fit in those 70 percent.
        label.Rect.Size = new(line.X * 0.7f, 100);
        Assert.Equal(line.Y * 2, label.TextSize.Y, 0.1);
        Assert.InRange(label.TextSize.X, line.X * 0.4f, line.X * 0.7f);
        label.Wraps = false;
        Assert.Equal(line, label.TextSize);

        // With wrapping off, the text can only fit by shrinking, and should come close to the full
        // width offered.
        label.FitsRect = true;
        Assert.InRange(label.TextSize.X, line.X * 0.65f, line.X * 0.7f);
    }

    [Theory]
    [InlineData("a<color=\"#E0102080\">b</color>c", "FFFFFFFF E0102080 FFFFFFFF")]
    [InlineData("<color=#102030>b</color>\n c", "102030FF FFFFFFFF")]
    [InlineData("<b<color=x>", "FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF FFFFFFFF")]
    public void Tags_colour_parts_and_anything_else_is_text(string text, string colors)
    {
        using Stage stage = Stage.Open(scene => scene.Add(new Label { Text = text, Wraps = false }));
        GraphicShape shape = World.Scenes.Find<Label>()!.Shape();
        var shown = new List<string>();
        // A letter has four vertices, so every fourth one gives its colour. Blanks and line breaks
        // add none: "b\n c" yields two colours. The malformed tag yields eleven, one for each of
        // its characters.
        for (int i = 0; i < shape.Vertices.Length; i += 4)
        {
            Color c = shape.Vertices[i].Color;
            shown.Add($"{c.R:X2}{c.G:X2}{c.B:X2}{c.A:X2}");
        }
        Assert.Equal(colors, string.Join(' ', shown));
    }
}
