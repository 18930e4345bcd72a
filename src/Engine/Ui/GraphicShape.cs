using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>The triangles of one graphic, gathered anew whenever it is drawn.</summary>
public sealed class GraphicShape
{
    VertexPositionColorTexture[] vertices = new VertexPositionColorTexture[256];
    int[] indices = new int[512];
    int vertexCount, indexCount;

    internal ReadOnlySpan<VertexPositionColorTexture> Vertices => vertices.AsSpan(0, vertexCount);

    internal ReadOnlySpan<int> Indices => indices.AsSpan(0, indexCount);

    /// <summary>Adds a corner and returns its number.</summary>
    /// <param name="source">The point of the texture that lies there, from 0,0 (upper left) to 1,1.</param>
    public int Corner(Vector2 at, Vector2 source, Color color)
    {
        if (vertexCount == vertices.Length) Array.Resize(ref vertices, vertexCount * 2);
        vertices[vertexCount] = new VertexPositionColorTexture(new Vector3(at, 0), color, source);
        return vertexCount++;
    }

    public void Triangle(int a, int b, int c)
    {
        if (indexCount + 3 > indices.Length) Array.Resize(ref indices, indices.Length * 2);
        (indices[indexCount], indices[indexCount + 1], indices[indexCount + 2]) = (a, b, c);
        indexCount += 3;
    }

    public void Quad(RectF area, RectF source, Color color)
    {
        int first = Corner(area.Min, new Vector2(source.X, source.Far), color);
        Corner(new Vector2(area.X, area.Far), source.Min, color);
        Corner(area.Max, new Vector2(source.Right, source.Y), color);
        Corner(new Vector2(area.Right, area.Y), source.Max, color);
        Triangle(first, first + 1, first + 2);
        Triangle(first, first + 2, first + 3);
    }

    internal void Clear() => vertexCount = indexCount = 0;

    /// <summary>Brings it from the object's units into the world.</summary>
    internal void Place(in Matrix world, Color tint, float alpha)
    {
        Vector4 factor = tint.ToVector4() * new Vector4(1, 1, 1, alpha);
        bool isTinted = factor != Vector4.One;
        for (int i = 0; i < vertexCount; i++)
        {
            ref VertexPositionColorTexture vertex = ref vertices[i];
            vertex.Position = Vector3.Transform(vertex.Position, world);
            if (isTinted) vertex.Color = new Color(vertex.Color.ToVector4() * factor);
        }
    }

    /// <summary>Cuts off what lies outside a rectangle that stands somewhere in the world.</summary>
    internal void Clip(in Matrix place, RectF area)
    {
        var inverse = Matrix.Invert(place);
        Cut(inverse, new Vector3(1, 0, -area.X));
        Cut(inverse, new Vector3(-1, 0, area.Right));
        Cut(inverse, new Vector3(0, 1, -area.Y));
        Cut(inverse, new Vector3(0, -1, area.Far));
    }

    internal void Draw(Painter painter, Texture? texture, Material? material)
    {
        if (indexCount > 0) painter.Triangles(texture, Vertices, Indices, material);
    }

    /// <summary>Keeps the side of an edge where x * edge.X + y * edge.Y + edge.Z is positive.</summary>
    void Cut(in Matrix toLocal, Vector3 edge)
    {
        bool isWhole = true;
        for (int i = 0; i < vertexCount; i++) isWhole &= Height(i, toLocal, edge) >= 0;
        if (isWhole) return;

        int oldCount = indexCount;
        Span<int> kept = stackalloc int[4];
        for (int t = 0; t < oldCount; t += 3)
        {
            int count = 0;
            for (int side = 0; side < 3; side++)
            {
                int from = indices[t + side], to = indices[t + (side + 1) % 3];
                float a = Height(from, toLocal, edge), b = Height(to, toLocal, edge);
                if (a >= 0) kept[count++] = from;
                if (a >= 0 != b >= 0) kept[count++] = Between(from, to, a / (a - b));
            }
            for (int i = 2; i < count; i++) Triangle(kept[0], kept[i - 1], kept[i]);
        }
        Array.Copy(indices, oldCount, indices, 0, indexCount - oldCount);
        indexCount -= oldCount;
    }

    float Height(int vertex, in Matrix toLocal, Vector3 edge)
    {
        Vector3 local = Vector3.Transform(vertices[vertex].Position, toLocal);
        return local.X * edge.X + local.Y * edge.Y + edge.Z;
    }

    int Between(int from, int to, float share)
    {
        VertexPositionColorTexture a = vertices[from], b = vertices[to];
        int added = Corner(default, Vector2.Lerp(a.TextureCoordinate, b.TextureCoordinate, share), Color.Lerp(a.Color, b.Color, share));
        vertices[added].Position = Vector3.Lerp(a.Position, b.Position, share);
        return added;
    }
}
