namespace Pao.Platformer;

/// <summary>
/// A soft blob: a heavy middle, which is this object's body, and a ring of light nodes that springs tie to it and to each other.
/// What one sees is a skin over the nodes, made anew every frame.
/// </summary>
/// <remarks>Angles run clockwise from straight up, as the nodes do.</remarks>
public sealed class GooScript : Component
{
    /// <summary>Opposite nodes nearer than this mean that the ring has folded over.</summary>
    const float Folded = 0.9f;

    /// <summary>How much nearer to its new place a point of the skin comes in a frame.</summary>
    const float Follow = 0.35f;

    public int n = 32;
    public GameObject wall = null!;
    public float size = 1, borderSize = 0.1f;
    public bool createWall = true, isIdle = true, smoothOut = true, freeGooFromWall = true;
    public MeshRenderer skin = null!;
    public Collider2D formCollider = null!;

    /// <summary>The round picture on its texture that is stretched over the blob.</summary>
    public RectF picture = RectF.Whole;

    float[] gooForm = [];
    WallScript[] nodes = [], original = [];
    Vector2[] points = [], before = [];
    int frame;

    /// <summary>The ring can only be built when all that hangs below is awake.</summary>
    public GooScript() => Order = 1;

    public int Repairs { get; private set; }

    public IReadOnlyList<WallScript> Nodes => original;

    Vector2 Middle => Position.ToVector2();

    protected override void Awake()
    {
        if (!createWall) return;
        MeasureForm();
        GenerateGooGeometry();
        formCollider.Enabled = false;
    }

    protected override void Update()
    {
        if (!createWall) return;
        frame++;
        SortRing();
        float narrowest = Narrowest();
        if (narrowest < Folded) FixShape();
        if (freeGooFromWall && frame % 20 == 0) FreeGooFromWall();
        if (narrowest > Folded) RecalculatePoints();
    }

    /// <summary>Feels the rest shape from outside, all around.</summary>
    void MeasureForm()
    {
        gooForm = new float[n];
        GameObject form = formCollider.GameObject;
        form.Layer = GooLayers.Characters;
        for (int k = 0; k < n; k++)
            gooForm[k] = Physics2D.Linecast(Middle + Way(k) * size * 4, Middle, 1u << GooLayers.Characters) is { } hit
                ? Vector2.Distance(hit.Point, Middle)
                : 1;
        form.Layer = 0;
    }

    void GenerateGooGeometry()
    {
        Rigidbody2D center = Get<Rigidbody2D>()!;
        borderSize = wall.Get<CircleCollider2D>()!.Radius;
        nodes = new WallScript[n];
        for (int k = 0; k < n; k++)
        {
            GameObject node = wall.Copy(GameObject);
            node.Position = RestPlace(k);
            node.IsActive = true;
            nodes[k] = node.Get<WallScript>()!;
        }
        original = [.. nodes];
        for (int k = 0; k < n; k++) nodes[k].Tie(center, nodes[(k + n - 1) % n]);

        points = new Vector2[4 * n];
        before = [.. Enumerable.Range(0, 4 * n).Select(i => Way(i / 4f) * 1.5f)];
        skin.Mesh = new Mesh
        {
            Vertices = new Vector3[4 * n + 1],
            TexturePoints = new Vector2[4 * n + 1],
            Triangles = [.. Enumerable.Range(0, 4 * n).SelectMany(i => new[] { 0, i + 1, (i + 1) % (4 * n) + 1 })],
        };
        RecalculatePoints();
    }

    Vector2 Way(float k)
    {
        (float sin, float cos) = MathF.SinCos(MathF.Tau * k / n);
        return new(sin, cos);
    }

    Vector3 RestPlace(int k) => Position + new Vector3(Way(k) * gooForm[k] * size, 0);

    /// <summary>The ring hardly changes from frame to frame, so sorting by insertion is nearly free.</summary>
    void SortRing()
    {
        Span<float> angles = stackalloc float[n];
        for (int i = 0; i < n; i++)
        {
            Vector2 out_ = nodes[i].Position.ToVector2() - Middle;
            (float angle, WallScript node) = (MathF.Atan2(out_.Y, out_.X), nodes[i]);
            int to = i;
            for (; to > 0 && angles[to - 1] < angle; to--) (angles[to], nodes[to]) = (angles[to - 1], nodes[to - 1]);
            (angles[to], nodes[to]) = (angle, node);
        }
    }

    float Narrowest()
    {
        float least = float.MaxValue;
        for (int i = 0; i < n / 2; i++) least = MathF.Min(least, Vector3.DistanceSquared(nodes[i].Position, nodes[i + n / 2].Position));
        return MathF.Sqrt(least);
    }

    /// <summary>Puts all nodes back on their rest places, as far as walls let them.</summary>
    public void FixShape()
    {
        Repairs++;
        original.CopyTo(nodes, 0);
        for (int k = 0; k < n; k++) nodes[k].Position = RestPlace(k);
        FreeGooFromWall();
    }

    /// <summary>Pulls nodes that have slipped behind a wall back onto its surface.</summary>
    public void FreeGooFromWall()
    {
        foreach (WallScript node in nodes)
            if (Physics2D.Linecast(Middle, node.Position.ToVector2(), 1u << GooLayers.Wall) is { Collider.IsTrigger: false } hit)
                node.Position = new Vector3(hit.Point, Position.Z);
    }

    /// <summary>Four points of skin from each node to the next, on arcs around the middle, that follow a little late and smooth each other.</summary>
    void RecalculatePoints()
    {
        for (int i = 0; i < n; i++)
        {
            Vector2 a = nodes[(i + n - 1) % n].LocalPosition.ToVector2(), b = nodes[i].LocalPosition.ToVector2();
            Put(4 * i, a);
            Put(4 * i + 1, smoothOut ? Arc(a, b, 0.34f) : Vector2.Lerp(a, b, 0.33f));
            Put(4 * i + 2, smoothOut ? Arc(a, b, 0.67f) : Vector2.Lerp(a, b, 0.66f));
            Put(4 * i + 3, b);
        }
        if (smoothOut)
            for (int i = 0; i < points.Length; i++)
                points[i] = Arc(points[(i + points.Length - 1) % points.Length], points[(i + 1) % points.Length], 0.5f);
        points.CopyTo(before, 0);

        Mesh mesh = skin.Mesh!;
        mesh.Vertices[0] = new(0, 0, -0.7f);
        mesh.TexturePoints[0] = picture.Min + picture.Size / 2;
        for (int i = 0; i < points.Length; i++)
        {
            mesh.Vertices[i + 1] = new(points[i], 0);
            mesh.TexturePoints[i + 1] = picture.Min + picture.Size * (new Vector2(0.5f) + Vector2.Normalize(points[i]) * new Vector2(0.49f, -0.49f));
        }

        void Put(int at, Vector2 point)
        {
            point *= 1 + borderSize;
            points[at] = smoothOut ? Vector2.Lerp(before[at], point, Follow) : point;
        }
    }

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
