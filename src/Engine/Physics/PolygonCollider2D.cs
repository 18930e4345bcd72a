using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;

namespace Pao.Engine;

/// <summary>Any closed outline without crossings: <see cref="Points"/>, or that of a picture.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    [Copied] Vector2[] points = [new(0, 0.5f), new(-0.5f, -0.5f), new(0.5f, -0.5f)];
    [Copied] Vector2[][]? pieces;

    public Vector2[] Points
    {
        get => points;
        set
        {
            pieces = null;
            Set(ref points, value);
        }
    }

    /// <summary>
    /// Takes the outline from the opaque parts of a sprite, or of the one that its object shows. Reads pixels: do it while the scene is
    /// built.
    /// </summary>
    public void Trace(Sprite? sprite = null)
    {
        if ((sprite ?? GameObject.Get<IPictured>()?.Sprite) is { } picture) Set(ref pieces, Silhouette.Trace(picture));
        else Log.Error($"{this} has no picture to take its outline from.", this);
    }

    private protected override void AddTo(ShapeBuilder shapes)
    {
        foreach (Vector2[] piece in pieces ??= Cut(points))
            shapes.AddPolygon([.. piece.Select(point => point + Offset)]);
    }

    /// <summary>The solver takes only shapes without dents.</summary>
    static Vector2[][] Cut(Vector2[] outline)
    {
        var vertices = new Vertices(outline);
        vertices.ForceCounterClockWise();
        if (vertices.IsConvex()) return [outline];
        return [.. Triangulate.ConvexPartition(vertices, TriangulationAlgorithm.Bayazit).Select(piece => piece.ToArray())];
    }
}
