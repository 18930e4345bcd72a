/*
 * Collects captioned pictures and writes them as image files, one for each full grid. Add stores a
 * picture and calls Save once the grid is full; Dispose saves the remainder, so a last, partly
 * filled sheet is lost unless the object is disposed. Save then empties the list and raises the
 * sheet number, from which fileOf makes the next file name.
 */
using SkiaSharp;

namespace Pao.Tools;

/// <summary>Small pictures in rows, each under its caption, on as many sheets as they fill.</summary>
/// <param name="fileOf">Of the first sheet, number 1, and those after it.</param>
sealed class Sheet(int columns, int rows, Func<int, string> fileOf) : IDisposable
{
    const int Width = 1440, Gap = 4, Caption = 18;

    readonly List<(Picture Picture, string Caption)> pictures = [];
    int number;

    public void Add(Picture picture, string caption)
    {
        pictures.Add((picture, caption));
        if (pictures.Count == columns * rows) Save();
    }

    public void Dispose()
    {
        if (pictures.Count > 0) Save();
    }

    void Save()
    {
        // The first picture's proportions set the cell for the whole sheet, so one of another
        // shape is stretched to fit. With 4 columns, a picture of 1280 by 720 gets a cell 360 wide
        // and 202 + 18 = 220 high.
        int width = Width / columns, height = width * pictures[0].Picture.Height / pictures[0].Picture.Width + Caption;
        // Rounds the rows up: 7 pictures in 3 columns need (7 + 2) / 3 = 3 rows.
        using var bitmap = new SKBitmap(Width, height * ((pictures.Count + columns - 1) / columns));
        using var canvas = new SKCanvas(bitmap);
        using var font = new SKFont(SKTypeface.FromFile(AppFiles.PathOf("Fonts", "Roboto-Bold.ttf")), Caption - 4);
        using var ink = new SKPaint { IsAntialias = true };
        canvas.Clear(SKColors.White);
        for (int i = 0; i < pictures.Count; i++)
        {
            (Picture picture, string caption) = pictures[i];
            int x = i % columns * width, y = i / columns * height;
            canvas.DrawText(caption, x, y + Caption - 4, SKTextAlign.Left, font, ink);
            var format = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888);
            using SKImage image = SKImage.FromPixelCopy(format, picture.Pixels);
            canvas.DrawImage(image, SKRect.Create(x, y + Caption, width - Gap, height - Caption - Gap),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        pictures.Clear();

        string file = fileOf(++number);
        SKEncodedImageFormat kind = Path.GetExtension(file) == ".png" ? SKEncodedImageFormat.Png : SKEncodedImageFormat.Jpeg;
        using SKData data = bitmap.Encode(kind, 85);
        File.WriteAllBytes(file, data.ToArray());
        Console.WriteLine($"Wrote {file}");
    }
}
