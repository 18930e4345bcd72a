namespace Pao.Goos;

/// <summary>What one sees of a blob: dough over its nodes, made anew every frame.</summary>
public sealed class GooSkin : Component
{
    /// <summary>How much nearer to its new place a point comes in a frame.</summary>
    const float Follow = 0.35f;

    /// <summary>Points from each node to the next.</summary>
    const int Fineness = 4;

    public required Rigidbody2D body;
    public required GameObject shadow;
    public float borderSize = 0.1f;

    /// <summary>Off, it lies as its nodes do, with every wrinkle.</summary>
    public bool smoothOut = true;

    /// <summary>The round picture on its texture that is stretched over the blob.</summary>
    public RectF picture = RectF.Whole;

    Mesh mesh = new();
    Vector2[] points = [], before = [];
    Vector2 rest;

    public required Dough Dough { get; set; }

    /// <summary>How high it hops, how flat it makes itself and how much larger it is, for animations.</summary>
    public float Hop { get; set; }

    /// <inheritdoc cref="Hop"/>
    public float Squash { get; set; }

    /// <inheritdoc cref="Hop"/>
    public float Size { get; set; } = 1;

    public Vector2 Extent { get; private set; }

    /// <summary>Where it has most of its dough, seen from the body.</summary>
    public Vector2 Middle { get; private set; }

    /// <summary>Its width and height beside those it has at rest.</summary>
    public Vector2 Stretch => Extent / (rest * Size);

    /// <summary>The top of its head.</summary>
    public Vector2 Crown { get; private set; }

    /// <param name="form">Where the nodes are at rest.</param>
    public void GenerateMesh(Vector2[] form)
    {
        int count = Fineness * form.Length;
        rest = (1 + borderSize) * new Vector2(form.Max(p => p.X) - form.Min(p => p.X), form.Max(p => p.Y) - form.Min(p => p.Y));
        points = new Vector2[count];
        for (int i = 0; i < form.Length; i++) Lay(i, form[(i + form.Length - 1) % form.Length], form[i]);
        before = [.. Enumerable.Range(0, count).Select(i => Way(MathF.Tau * i / count))];
        mesh = new Mesh
        {
            Vertices = new Vector3[count + 1],
            TexturePoints = new Vector2[count + 1],
            Triangles = [.. Enumerable.Range(0, count).SelectMany(i => new[] { 0, i + 1, (i + 1) % count + 1 })],
        };
        foreach (MeshRenderer renderer in (MeshRenderer[])[Need<MeshRenderer>(), shadow.Need<MeshRenderer>()]) renderer.Mesh = mesh;
    }

    /// <summary>Goes around the nodes on arcs.</summary>
    public void RecalculatePoints(WallScript[] nodes)
    {
        for (int i = 0; i < nodes.Length; i++)
        {
            WallScript before = nodes[(i + nodes.Length - 1) % nodes.Length];
            Lay(i, before.LocalPosition.ToVector2(), nodes[i].LocalPosition.ToVector2());
        }
        if (smoothOut) Smooth();
    }

    /// <summary>From a node to the next.</summary>
    void Lay(int number, Vector2 from, Vector2 to)
    {
        for (int part = 0; part < Fineness; part++)
            points[Fineness * number + part] = Arc(from, to, (float)part / Fineness) * (1 + borderSize);
    }

    /// <summary>Comes a little late, and takes out what is uneven.</summary>
    void Smooth()
    {
        for (int i = 0; i < points.Length; i++) points[i] = Vector2.Lerp(before[i], points[i], Follow);
        for (int i = 0; i < points.Length; i++)
            points[i] = Arc(points[(i + points.Length - 1) % points.Length], points[(i + 1) % points.Length], 0.5f);
        points.CopyTo(before, 0);
        Iron(1);
        Iron(3);
        Iron(2);
    }

    /// <summary>Takes out the wrinkles where nodes are crowded.</summary>
    void Iron(int reach)
    {
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 between = (points[(i + points.Length - reach) % points.Length] + points[(i + reach) % points.Length]) / 2;
            points[i] = Vector2.Lerp(points[i], between, 0.5f);
        }
    }

    protected override void LateUpdate()
    {
        Dough.Move(body.Velocity, Time.Delta);
        Vector2 least = new(float.MaxValue), most = new(float.MinValue), crown = new(float.MaxValue, 0), form = new(1 + Squash, 1 - Squash);
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 way = Vector2.Normalize(points[i]);
            (float factor, float reach) = Dough.At(way);
            Vector2 point = (points[i] * factor + way * reach) * form * Size;
            (least, most) = (Vector2.Min(least, point), Vector2.Max(most, point));
            if (point.Y > 0 && MathF.Abs(point.X) < MathF.Abs(crown.X)) crown = point;
            mesh.Vertices[i + 1] = new(point, 0);
            mesh.TexturePoints[i + 1] = picture.Min + picture.Size * (new Vector2(0.5f) + way * new Vector2(0.49f, -0.49f));
        }
        mesh.TexturePoints[0] = picture.Min + picture.Size / 2;
        (Extent, Middle, Crown) = (most - least, (least + most) / 2, crown);
        LocalPosition = new Vector3(0, Hop, 0);
        float height = Hop + Size - 1;
        shadow.LocalPosition = new Vector3(0.12f + 0.3f * height, -0.17f - 0.5f * height, 0);
    }

    static Vector2 Way(float angle) => new(MathF.Sin(angle), MathF.Cos(angle));

    /// <summary>Between two points around the middle: turns from one to the other while the distance changes evenly.</summary>
    static Vector2 Arc(Vector2 from, Vector2 to, float share)
    {
        float length = MathHelper.Lerp(from.Length(), to.Length(), share);
        float turn = MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to)) * share;
        (float sin, float cos) = MathF.SinCos(turn);
        Vector2 way = from / MathF.Max(from.Length(), 1e-5f);
        return new Vector2(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos) * length;
    }
}
