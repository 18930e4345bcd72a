using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>Collects triangles and draws as many as possible in one go. World space; colours are not premultiplied.</summary>
public sealed class Painter
{
    /// <summary>A rectangle in the plane of <paramref name="world"/>, filled with a part of a texture.</summary>
    /// <param name="texture">Null paints plain colour.</param>
    /// <param name="area">In the object's own units, y up.</param>
    /// <param name="source">From 0,0 (upper left of the texture) to 1,1.</param>
    public void Quad(Texture? texture, RectF area, RectF source, in Matrix world, Color color, Material? material = null) =>
        throw new NotImplementedException();

    /// <summary>Any triangles, already in world space.</summary>
    public void Triangles(
        Texture? texture, ReadOnlySpan<VertexPositionColorTexture> vertices, ReadOnlySpan<int> indices, Material? material = null) =>
        throw new NotImplementedException();
}
