using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>
/// Collects triangles, and draws in one go what follows each other with the same texture and material. Places are in the world's space;
/// colours are not multiplied by alpha.
/// </summary>
public sealed class Painter
{
    VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[4096];
    int[] indices = new int[6144];
    int vertexCount, indexCount;

    GraphicsDevice device = null!;
    Matrix viewProjection;
    bool hasDepth;
    Texture texture = Texture.White;
    Material material = Material.Default;
    MaskMode mask;

    internal Painter() { }

    /// <summary>How masks affect what comes next.</summary>
    public MaskMode Mask { get; set; }

    /// <summary>How often the card was told to draw, since it was last set to 0.</summary>
    internal int DrawCalls { get; set; }

    /// <summary>A rectangle in the plane of <paramref name="world"/>, filled with a part of a texture.</summary>
    /// <param name="texture">Null paints plain colour.</param>
    /// <param name="area">In the object's own units, y up.</param>
    /// <param name="source">From 0,0 (upper left of the texture) to 1,1.</param>
    public void Quad(Texture? texture, RectF area, RectF source, in Matrix world, Color color, Material? material = null)
    {
        Span<VertexPositionColorTexture> corners = Reserve(texture, material, 4, [0, 1, 2, 0, 2, 3]);
        Color painted = Premultiply(color);
        Vector3 right = new Vector3(world.M11, world.M12, world.M13) * area.Width,
            up = new Vector3(world.M21, world.M22, world.M23) * area.Height;
        Vector3 corner = Vector3.Transform(new Vector3(area.X, area.Y, 0), world);
        corners[0] = new(corner, painted, new(source.X, source.Far));
        corners[1] = new(corner + up, painted, new(source.X, source.Y));
        corners[2] = new(corner + up + right, painted, new(source.Right, source.Y));
        corners[3] = new(corner + right, painted, new(source.Right, source.Far));
        PlaceTexture(corners);
    }

    /// <summary>Any triangles, already in world space.</summary>
    public void Triangles(
        Texture? texture, ReadOnlySpan<VertexPositionColorTexture> vertices, ReadOnlySpan<int> indices, Material? material = null)
    {
        Span<VertexPositionColorTexture> place = Reserve(texture, material, vertices.Length, indices);
        vertices.CopyTo(place);
        foreach (ref VertexPositionColorTexture vertex in place) vertex.Color = Premultiply(vertex.Color);
        PlaceTexture(place);
    }

    /// <param name="hasDepth">Whether solid things hide what lies behind them.</param>
    internal void Begin(GraphicsDevice device, in Matrix viewProjection, bool hasDepth)
    {
        (this.device, this.viewProjection, this.hasDepth) = (device, viewProjection, hasDepth);
        Mask = MaskMode.Ignored;
    }

    internal void End() => Flush();

    /// <summary>Room for more vertices, in the present run or in a new one.</summary>
    Span<VertexPositionColorTexture> Reserve(Texture? newTexture, Material? newMaterial, int count, ReadOnlySpan<int> newIndices)
    {
        newTexture = newTexture is null ? Texture.White : newTexture.Shown;
        newMaterial ??= Material.Default;
        if (newTexture != texture || newMaterial != material || Mask != mask)
        {
            Flush();
            (texture, material, mask) = (newTexture, newMaterial, Mask);
        }

        if (vertexCount + count > vertices.Length) Array.Resize(ref vertices, Math.Max(vertices.Length * 2, vertexCount + count));
        if (indexCount + newIndices.Length > indices.Length)
            Array.Resize(ref indices, Math.Max(indices.Length * 2, indexCount + newIndices.Length));
        foreach (int index in newIndices) indices[indexCount++] = vertexCount + index;
        vertexCount += count;
        return vertices.AsSpan(vertexCount - count, count);
    }

    void PlaceTexture(Span<VertexPositionColorTexture> placed)
    {
        if (material.TextureScale == Vector2.One && material.TextureOffset == Vector2.Zero) return;
        foreach (ref VertexPositionColorTexture vertex in placed)
            vertex.TextureCoordinate = vertex.TextureCoordinate * material.TextureScale + material.TextureOffset;
    }

    void Flush()
    {
        if (indexCount == 0) return;

        device.BlendState = PaintStates.For(material.Blend, mask);
        device.DepthStencilState = PaintStates.For(mask, hasDepth, material.IsSolid);
        device.RasterizerState = RasterizerState.CullNone;
        ShaderProgram.For(device, material.Shader, texture is PageTexture).Apply(device, viewProjection, texture, material);
        device.SamplerStates[0] = texture.Repeats ? SamplerState.LinearWrap : SamplerState.LinearClamp;
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, vertexCount, indices, 0, indexCount / 3);
        DrawCalls++;
        vertexCount = indexCount = 0;
    }

    static Color Premultiply(Color color) => color.A == 255 ? color : Color.FromNonPremultiplied(color.R, color.G, color.B, color.A);
}
