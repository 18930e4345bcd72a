using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

public enum LineTexture
{
    /// <summary>Once over the whole length.</summary>
    Stretched,

    /// <summary>Again and again in its own proportions. The texture must repeat.</summary>
    Tiled,
}

/// <summary>A line through points, with soft edges: a rope, a spark, a drawn stroke.</summary>
public sealed class LineRenderer : Renderer, IColored
{
    /// <summary>How wide the soft edge is, in world units: about a pixel.</summary>
    const float Softness = 0.012f;

    const int CapSteps = 6;

    static readonly List<VertexPositionColorTexture> vertices = [];
    static readonly List<int> indices = [];

    public List<Vector3> Points { get; } = [];

    public float Width { get; set; } = 0.1f;

    /// <summary>Factors for the width, spread evenly from the first point to the last; empty for an even line.</summary>
    public float[] Widths { get; set; } = [];

    public Color Color { get; set; } = Color.White;

    public Texture? Texture { get; set; }

    public LineTexture TextureMode { get; set; }

    /// <summary>Whether the points stand in the world, and not in the object's own space.</summary>
    public bool UsesWorldSpace { get; set; }

    /// <summary>Joins the last point with the first.</summary>
    public bool IsClosed { get; set; }

    public bool HasRoundEnds { get; set; }

    public override BoundingBox Bounds
    {
        get
        {
            if (Points.Count == 0) return new BoundingBox(GameObject.Position, GameObject.Position);
            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            foreach (Vector3 point in Points)
            {
                Vector3 placed = UsesWorldSpace ? point : GameObject.ToWorld(point);
                (min, max) = (Vector3.Min(min, placed), Vector3.Max(max, placed));
            }
            var reach = new Vector3(Width * Math.Max(1, Widths.Length == 0 ? 1 : Widths.Max()));
            return new BoundingBox(min - reach, max + reach);
        }
    }

    internal override bool IsPaintedAt(in Ray sight)
    {
        if (!IsBoxAt(sight)) return false;
        Ray local = UsesWorldSpace ? sight : GameObject.ToLocal(sight);
        for (int i = IsClosed ? 0 : 1; i < Points.Count; i++)
        {
            Vector3 from = Points[(i + Points.Count - 1) % Points.Count], way = Points[i] - from;
            Vector3 place = local.Position + local.Direction * ((from.Z - local.Position.Z) / local.Direction.Z) - from;
            float along = Math.Clamp(Vector3.Dot(place, way) / Math.Max(way.LengthSquared(), float.Epsilon), 0, 1);
            if (Vector3.Distance(place, way * along) <= Width) return true;
        }
        return false;
    }

    internal override void Draw(Painter painter)
    {
        if (Points.Count < 2) return;
        vertices.Clear();
        indices.Clear();
        AddSections();
        for (int i = 4; i < vertices.Count; i += 4)
            for (int side = 0; side < 3; side++)
            {
                AddTriangle(i + side - 4, i + side - 3, i + side);
                AddTriangle(i + side - 3, i + side + 1, i + side);
            }
        Span<VertexPositionColorTexture> placed = CollectionsMarshal.AsSpan(vertices);
        if (!UsesWorldSpace)
            foreach (ref VertexPositionColorTexture vertex in placed) vertex.Position = GameObject.ToWorld(vertex.Position);
        painter.Triangles(Texture, placed, CollectionsMarshal.AsSpan(indices), Material);
    }

    static void AddTriangle(int a, int b, int c)
    {
        indices.Add(a);
        indices.Add(b);
        indices.Add(c);
    }

    void AddSections()
    {
        int count = Points.Count, last = IsClosed ? count : count - 1;
        float length = 0, passed = 0;
        for (int i = 0; i < last; i++) length += Vector3.Distance(Points[i], Points[(i + 1) % count]);

        for (int i = 0; i <= last; i++)
        {
            Vector3 here = Points[i % count];
            Vector2 before = Direction(IsClosed ? (i + last - 1) % last : i - 1), after = Direction(IsClosed ? i % last : i);
            if (i == 0 && !IsClosed) before = after;
            if (i == last && !IsClosed) after = before;
            // In a bend the section is slanted, and longer so that the line keeps its width; not endlessly in a sharp one.
            Vector2 along = Normalize(before + after);
            float stretch = 1 / Math.Max(0.35f, Vector2.Dot(along, after));
            float share = length > 0 ? passed / length : 0, half = Width / 2 * FactorAt(share);

            if (i == 0 && HasRoundEnds && !IsClosed) AddCap(here, along, half, 0, isStart: true);
            AddSection(here, along, half * stretch, TextureAt(passed, share));
            if (i == last && HasRoundEnds && !IsClosed) AddCap(here, along, half, TextureAt(passed, share), isStart: false);
            if (i < last) passed += Vector3.Distance(here, Points[(i + 1) % count]);
        }
    }

    /// <summary>Sections that grow or shrink along a half circle.</summary>
    void AddCap(Vector3 end, Vector2 along, float radius, float texture, bool isStart)
    {
        for (int step = 0; step < CapSteps; step++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI / 2 * (isStart ? step : CapSteps - 1 - step) / CapSteps);
            AddSection(end + new Vector3(along * (isStart ? -cos : cos) * radius, 0), along, sin * radius, texture);
        }
    }

    /// <summary>Four vertices across the line: transparent, full, full, transparent.</summary>
    void AddSection(Vector3 at, Vector2 along, float half, float texture)
    {
        var across = new Vector3(-along.Y, along.X, 0);
        Color clear = Color with { A = 0 };
        float inner = Math.Max(0, half - Softness / 2), outer = half + Softness / 2;
        vertices.Add(new(at + across * outer, clear, new(texture, 0)));
        vertices.Add(new(at + across * inner, Color, new(texture, 0)));
        vertices.Add(new(at - across * inner, Color, new(texture, 1)));
        vertices.Add(new(at - across * outer, clear, new(texture, 1)));
    }

    float TextureAt(float passed, float share) => TextureMode == LineTexture.Stretched || Texture is null
        ? share
        : passed / (Width * Texture.Width / Texture.Height);

    float FactorAt(float share)
    {
        if (Widths.Length == 0) return 1;
        float place = share * (Widths.Length - 1);
        int left = Math.Min((int)place, Widths.Length - 1);
        return float.Lerp(Widths[left], Widths[Math.Min(left + 1, Widths.Length - 1)], place - left);
    }

    /// <summary>Of the stretch that begins at a point.</summary>
    Vector2 Direction(int from)
    {
        if (from < 0 || !IsClosed && from >= Points.Count - 1) return Vector2.Zero;
        Vector3 way = Points[(from + 1) % Points.Count] - Points[from];
        return Normalize(new Vector2(way.X, way.Y));
    }

    static Vector2 Normalize(Vector2 v) => v == Vector2.Zero ? Vector2.UnitX : Vector2.Normalize(v);
}
