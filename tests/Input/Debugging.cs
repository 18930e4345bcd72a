
using SkiaSharp;
namespace Pao.Tests;
static class Debugging
{
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Small() { if (Environment.GetEnvironmentVariable("SIGHT_LOG") is not null) Drawing.Scale = 0.5f; }
    public static double Play; public static int Moves;
    static double last;
    public static void Time(string what)
    {
        double now = Environment.CpuUsage.TotalTime.TotalMilliseconds;
        if (Environment.GetEnvironmentVariable("SIGHT_LOG") is { } file) File.AppendAllText(file + ".time", $"{now - last:0} {Play:0} {Moves} {what}\n");
        (last, Play, Moves) = (now, 0, 0);
    }
    public static void Note(string scene, string when, IEnumerable<string> first, IEnumerable<string> still)
    {
        if (Environment.GetEnvironmentVariable("SIGHT_LOG") is not { } file) return;
        File.AppendAllText(file, string.Concat(first.Select(how => $"{scene}|{when}|{how}\n")));
        File.AppendAllText(file, string.Concat(still.Select(how => $"{scene}|{when}|STILL {how}\n")));
        if (!still.Any()) return;
        string name = $"{file}-{scene}-{when.Replace(' ', '-')}.png";
        if (File.Exists(name)) return;
        using var host = new PictureHost(960, 540);
        host.Draw();
        Picture picture = host.Take();
        using SKImage image = SKImage.FromPixelCopy(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888), picture.Pixels);
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(name, data.ToArray());
    }
}
