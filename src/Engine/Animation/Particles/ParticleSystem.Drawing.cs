using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

public sealed partial class ParticleSystem
{
    static int[] indices = [];

    VertexPositionColorTexture[] vertices = [];
    BoundingBox bounds;

    public override BoundingBox Bounds => bounds;

    internal override bool IsTangible => false;

    internal override void Draw(Painter painter)
    {
        if (count == 0) return;
        if (vertices.Length < count * 4) vertices = new VertexPositionColorTexture[particles.Length * 4];
        if (indices.Length < count * 6) indices = MakeIndices(particles.Length);
        for (int i = 0; i < count; i++) Place(particles[i], vertices.AsSpan(i * 4, 4));
        painter.Triangles(Sprite?.Texture, vertices.AsSpan(0, count * 4), indices.AsSpan(0, count * 6), Material);
    }

    internal void Place(in Particle particle, Span<VertexPositionColorTexture> corners)
    {
        float life = particle.Age / particle.Lifetime;
        Vector2 shape = Sprite?.Size ?? Vector2.One;
        Vector2 half = shape * (particle.Size * At(SizeOverLife, life) / Math.Max(shape.X, shape.Y) / 2);
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(particle.Angle));
        Vector3 middle = particle.Position, right = new Vector3(cos, sin, 0) * half.X, up = new Vector3(-sin, cos, 0) * half.Y;
        if (Space == Space.Local)
        {
            middle = GameObject.ToWorld(middle);
            right = Vector3.TransformNormal(right, GameObject.WorldMatrix);
            up = Vector3.TransformNormal(up, GameObject.WorldMatrix);
        }

        Color color = ColorAt(particle.Color, life);
        RectF source = Sprite?.Source ?? RectF.Whole;
        corners[0] = new(middle - right - up, color, new(source.X, source.Far));
        corners[1] = new(middle - right + up, color, new(source.X, source.Y));
        corners[2] = new(middle + right + up, color, new(source.Right, source.Y));
        corners[3] = new(middle + right - up, color, new(source.Right, source.Far));
    }

    Color ColorAt(Color color, float life)
    {
        Vector4 result = color.ToVector4();
        if (ColorOverLife is not null) result *= ColorOverLife.At(life).ToVector4();
        result.W *= At(AlphaOverLife, life);
        return new Color(result);
    }

    void MeasureBounds()
    {
        var box = new BoundingBox(new Vector3(float.MaxValue), new Vector3(float.MinValue));
        float largest = 0;
        foreach (ref Particle particle in Particles)
        {
            box.Min = Vector3.Min(box.Min, particle.Position);
            box.Max = Vector3.Max(box.Max, particle.Position);
            largest = Math.Max(largest, particle.Size);
        }
        if (count == 0) box = default;
        // Half a diagonal, and room for those that grow.
        var margin = new Vector3(largest * Largest(SizeOverLife) * 0.71f);
        (Vector3 min, Vector3 size) = (box.Min - margin, box.Max - box.Min + margin * 2);
        bounds = Space == Space.Local
            ? new RectF(min.X, min.Y, size.X, size.Y).Around(GameObject.WorldMatrix)
            : new BoundingBox(min, min + size);
    }

    static float At(float[]? values, float life)
    {
        if (values is not { Length: > 0 }) return 1;
        (int from, int to, float share) = Find(values.Length, life);
        return MathHelper.Lerp(values[from], values[to], share);
    }

    static float Largest(float[]? values)
    {
        float largest = values is null ? 1 : 0;
        foreach (float value in values ?? []) largest = Math.Max(largest, value);
        return largest;
    }

    static (int From, int To, float Share) Find(int length, float life)
    {
        float at = Math.Clamp(life, 0, 1) * (length - 1);
        int from = (int)at;
        return (from, Math.Min(from + 1, length - 1), at - from);
    }

    static int[] MakeIndices(int quads)
    {
        var made = new int[quads * 6];
        for (int i = 0; i < quads; i++)
            ((ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]).CopyTo(made.AsSpan(i * 6));
        for (int i = 0; i < made.Length; i++) made[i] += i / 6 * 4;
        return made;
    }
}
