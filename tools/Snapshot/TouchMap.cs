using System.Text;
using Pao.Rooms.Props;
using SkiaSharp;

namespace Pao.Tools;

/// <summary>Which thing a finger reaches at each place: a picture tinted by it, and beside it a list of all places to compare with another.</summary>
static class TouchMap
{
    const int Step = 12;

    public static void Save(Player player, string file)
    {
        Picture picture = player.Take();
        float scale = picture.Width / (float)Screen.Width;
        using SKImage image = SKImage.FromPixelCopy(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888), picture.Pixels);
        using SKBitmap bitmap = SKBitmap.FromImage(image);
        using var canvas = new SKCanvas(bitmap);
        using var tint = new SKPaint();
        var list = new StringBuilder();
        var things = new List<GameObject>();
        for (int y = Step / 2; y < Screen.Height; y += Step)
            for (int x = Step / 2; x < Screen.Width; x += Step)
            {
                if (WhoAnswers(new Vector2(x, Screen.Height - y)) is not { } thing) continue;
                list.AppendLine($"{x} {y} {thing}");
                if (!things.Contains(thing)) things.Add(thing);
                tint.Color = SKColor.FromHsv(things.IndexOf(thing) * 137 % 360, 90, 90, 130);
                canvas.DrawRect(SKRect.Create((x - Step / 2) * scale, (y - Step / 2) * scale, Step * scale, Step * scale), tint);
            }
        using SKData data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
        File.WriteAllText(Path.ChangeExtension(file, ".txt"), list.ToString());
        Console.WriteLine($"Wrote {file}");
    }

    /// <summary>Null for the room itself, which only lets itself be pushed.</summary>
    static GameObject? WhoAnswers(Vector2 place)
    {
        GameObject? thing = (Picking.At(place)?.GetInParents<IPointerHandler>() as Component)?.GameObject;
        return thing?.Get<RoomView>() is null ? thing : null;
    }
}
