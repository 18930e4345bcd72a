// Shows a drawing as the app will show it, lists its pieces, names common mistakes (!) and asks about what may be one (?):
//   dotnet run --project tools/Art -- src/Rooms/Kitchen/kitchen.svg kitchen.png [night]
using SkiaSharp;

if (args.Length < 2)
{
    Console.WriteLine("usage: Art drawing.svg picture.png [day|night|spring|autumn|winter]");
    return 2;
}

// Without a third argument the drawing is shown as by day. Prepare comes before Pages and Pieces
// are read.
Drawing drawing = Drawing.Load(Path.GetFullPath(args[0]), args.ElementAtOrDefault(2) ?? "day");
drawing.Prepare();
SKBitmap[] pages = [.. drawing.Pages.Select(ToBitmap)];

using var picture = new SKBitmap((int)drawing.Width, (int)drawing.Height);
// Pieces are drawn in their listed order, so later ones cover earlier ones. PageNumber is the
// index into the bitmaps made above.
using (var canvas = new SKCanvas(picture))
    foreach (Piece piece in drawing.Pieces.Where(IsVisible))
        canvas.DrawBitmap(pages[piece.PageNumber],
            SKRect.Create(piece.Source.X, piece.Source.Y, piece.Source.Width, piece.Source.Height),
            SKRect.Create(piece.X, piece.Y, piece.Width, piece.Height),
            new SKSamplingOptions(SKFilterMode.Linear));
using (FileStream output = File.Create(args[1]))
    picture.Encode(output, SKEncodedImageFormat.Png, 100);

// Hidden pieces are listed too, though they aren't drawn.
foreach (Piece piece in drawing.Pieces)
{
    string on = piece.Parent is null ? "" : "on " + piece.Parent;
    Console.WriteLine($"{piece.Id,-20} {piece.Width,5:0} x {piece.Height,-5:0} at {piece.X:0},{piece.Y:0}  {on}");
}
string[] mistakes = [.. DrawingCheck.Mistakes(args[0])];
foreach (string mistake in mistakes) Console.WriteLine("! " + mistake);
// Doubts are only printed once no mistakes are left, and don't change the exit code.
if (mistakes.Length == 0)
    foreach (string doubt in DrawingCheck.Doubts(args[0])) Console.WriteLine("? " + doubt);
// The sum is taken before the comparison, so a logged error or a mistake gives 1. The picture is
// written by then; 2 stands for missing arguments.
return Log.ErrorCount + mistakes.Length > 0 ? 1 : 0;

// Climbs from parent to parent, so one hidden ancestor hides a piece, and a piece without a parent
// ends the climb.
bool IsVisible(Piece piece) => !piece.Hidden && (piece.Parent is null || IsVisible(drawing.Piece(piece.Parent)));

static SKBitmap ToBitmap(Picture page)
{
    var bitmap = new SKBitmap(new SKImageInfo(page.Width, page.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
    // Copies the pixels as one block, which needs rows without gaps in the format named above.
    System.Runtime.InteropServices.Marshal.Copy(page.Pixels, 0, bitmap.GetPixels(), page.Pixels.Length);
    return bitmap;
}
