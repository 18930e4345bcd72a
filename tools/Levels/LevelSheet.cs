/*
 * Draws one sheet with a quarter for each kind of goo. DrawMap asks the riddle for that goo's map
 * at the start, colours it cell by cell, and lays the walls, the marks and the goo's name over it.
 */
using SkiaSharp;

namespace Pao.Tools;

/// <summary>Shows what each goo can reach at first: a picture for each, a colour for each region.</summary>
static class LevelSheet
{
    const int Cell = 10;

    static readonly SKColor[] colors = [SKColors.LightGreen, SKColors.LightSkyBlue, SKColors.Khaki, SKColors.Plum, SKColors.LightSalmon];

    public static void Draw(LevelPlay play, string file)
    {
        using var bitmap = new SKBitmap(1920, 1080);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        for (int goo = 0; goo < GooKind.All.Length; goo++)
        {
            canvas.Save();
            // Goo 0 is at the top left, 1 to its right, and 3 at (960, 540). The sheet has room
            // for four.
            canvas.Translate(goo % 2 * 960, goo / 2 * 540);
            // Keeps whatever lies beyond the visible width out of the neighbouring quarter.
            canvas.ClipRect(new SKRect(0, 0, 960, 540));
            canvas.Scale(960 / play.plan.Seen.X);
            DrawMap(canvas, play, goo);
            canvas.Restore();
        }
        using SKData png = bitmap.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, png.ToArray());
    }

    static void DrawMap(SKCanvas canvas, LevelPlay play, int goo)
    {
        using var pen = new SKPaint { IsAntialias = true, StrokeWidth = 14 };
        using var font = new SKFont(SKTypeface.Default, 40);
        LevelMap map = play.riddle.MapFor(play.riddle.Start, goo);
        for (int y = 0; y < 1080; y += Cell)
            for (int x = 0; x < 1920; x += Cell)
            {
                // Each cell is judged by its middle alone: the one at x = 20 asks at 25. Anything
                // narrower than a cell can be missed.
                int region = map.RegionAt(LevelPlan.ToGame(new(x + Cell / 2, y + Cell / 2)));
                // A negative region is ground the goo can't reach. The five colours repeat, so
                // regions 0 and 5 look alike without being joined.
                pen.Color = region < 0 ? SKColors.WhiteSmoke : colors[region % colors.Length];
                canvas.DrawRect(x, y, Cell, Cell, pen);
            }
        pen.Color = SKColors.DarkSlateGray;
        canvas.DrawPath(play.plan.Walls, pen);
        pen.Color = SKColors.Crimson;
        foreach (string mark in play.plan.Marks)
        {
            Vector2[] line = play.plan.Line(mark);
            SKPoint at = LevelPlan.ToDrawing(line[0]);
            // A mark of several points is shown as a straight line from its first to its last;
            // those between are left out.
            if (line.Length > 1) canvas.DrawLine(at, LevelPlan.ToDrawing(line[^1]), pen);
            else canvas.DrawCircle(at, 12, pen);
            canvas.DrawText(mark, at.X + 16, at.Y - 8, SKTextAlign.Left, font, pen);
        }
        canvas.DrawText(GooKind.All[goo].Name, 960, 70, SKTextAlign.Center, font, pen);
    }
}
