using System.Xml.Linq;
using SkiaSharp;

namespace Pao.Goos.Journey;

/// <summary>The way through a world's drawing: the path "road" among its definitions.</summary>
static class RoadPlan
{
    /// <summary>Places equally far apart along it, in world units around the drawing's middle.</summary>
    public static Vector2[] Places(string file, int count)
    {
        XElement road = XElement.Load(file).Descendants().First(e => (string?)e.Attribute("id") == "road");
        using SKPath path = SKPath.ParseSvgPathData((string)road.Attribute("d")!);
        using var measure = new SKPathMeasure(path);
        return [.. Enumerable.Range(0, count).Select(i =>
        {
            SKPoint place = measure.GetPosition(measure.Length * (i + 0.5f) / count);
            return Screen.FromDrawing(place.X, place.Y).ToVector2();
        })];
    }
}
