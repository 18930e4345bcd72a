using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;

namespace Pao.Engine;

/// <summary>Turns a collider's outline, given in its object's units, into shapes on a body. What is squeezed to nothing has none.</summary>
sealed class ShapeBuilder(Matrix place, float density)
{
    const float SmallestArea = 1e-5f;

    public List<SolverShape> Shapes { get; } = [];

    public void AddPolygon(ReadOnlySpan<Vector2> corners)
    {
        Vertices vertices = Placed(corners);
        if (MathF.Abs(vertices.GetSignedArea()) > SmallestArea) Shapes.Add(new PolygonShape(vertices, density));
    }

    /// <summary>Stays round when its object is stretched.</summary>
    public void AddCircle(Vector2 center, float radius)
    {
        float scale = MathF.Sqrt(MathF.Max(
            place.M11 * place.M11 + place.M12 * place.M12, place.M21 * place.M21 + place.M22 * place.M22));
        if (radius * radius * scale * scale < SmallestArea) return;
        Shapes.Add(new CircleShape(radius * scale, density) { Position = Vector2.Transform(center, place) });
    }

    public void AddChain(ReadOnlySpan<Vector2> points, bool isClosed, Vector2? before, Vector2? after)
    {
        if (points.Length < 2) return;
        var chain = new ChainShape(Placed(points), isClosed);
        if (before is { } first) chain.PrevVertex = Vector2.Transform(first, place);
        if (after is { } last) chain.NextVertex = Vector2.Transform(last, place);
        Shapes.Add(chain);
    }

    Vertices Placed(ReadOnlySpan<Vector2> points)
    {
        var vertices = new Vertices(points.Length);
        foreach (Vector2 point in points) vertices.Add(Vector2.Transform(point, place));
        return vertices;
    }
}
