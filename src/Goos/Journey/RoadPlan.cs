using System.Xml.Linq;
using SkiaSharp;

namespace Pao.Goos.Journey;

/// <summary>The way through a drawing, with places equally far apart: the path "road" among its definitions.</summary>
sealed class RoadPlan
{
    /// <summary>How finely a bend is followed from one place to the next.</summary>
    const int Steps = 8;

    readonly Vector3[] points;

    /// <param name="area">That of the drawing, around its middle.</param>
    public RoadPlan(SceneBuilder scene, string drawing, RectF area, int count)
    {
        XElement road = XElement.Load(scene.File(drawing))
            .Descendants().First(e => (string?)e.Attribute("id") == "road");
        using SKPath path = SKPath.ParseSvgPathData((string)road.Attribute("d")!);
        using var measure = new SKPathMeasure(path);
        points = [.. Enumerable.Range(0, (count - 1) * Steps + 1).Select(i =>
        {
            SKPoint place = measure.GetPosition(measure.Length * ((float)i / Steps + 0.5f) / count);
            return new Vector3(area.X + place.X / Screen.UnitsPerWorldUnit, area.Far - place.Y / Screen.UnitsPerWorldUnit, 0);
        })];
    }

    /// <summary>In world units, around the drawing's middle.</summary>
    public IEnumerable<Vector3> Places => points.Where((_, i) => i % Steps == 0);

    /// <summary>All bends between two places that follow each other.</summary>
    public Vector3[] From(int place) => points[(place * Steps)..((place + 1) * Steps + 1)];
}
