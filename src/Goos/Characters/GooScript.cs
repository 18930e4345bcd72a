namespace Pao.Goos;

/// <summary>
/// A soft blob: a heavy middle, which is this object's body, and a ring of light nodes that springs tie to it and to each other.
/// What one sees is a skin over the nodes, made anew every frame.
/// </summary>
/// <remarks>Angles run clockwise from straight up, as the nodes do.</remarks>
public sealed class GooScript : Component
{
    /// <summary>Opposite nodes nearer than this mean that the ring has folded over.</summary>
    const float Folded = 0.9f;

    public required GameObject wall;
    public required GooSkin skin;
    public required Collider2D formCollider;

    float[] gooForm = [];
    WallScript[] borderTransforms = [];
    int frame;

    /// <summary>The ring can only be built when all that hangs below is awake.</summary>
    public GooScript() => Order = 1;

    public int Repairs { get; private set; }

    /// <summary>The ring's nodes, in the order of their rest places.</summary>
    public WallScript[] originalBorderTransforms { get; private set; } = [];

    Vector2 Middle => Position.ToVector2();

    protected override void Awake()
    {
        CreateForm();
        skin.borderSize = wall.Need<CircleCollider2D>().Radius;
        skin.GenerateMesh([.. Enumerable.Range(0, n).Select(k => Way(k) * gooForm[k] * size)]);
        if (createWall) GenerateGooGeometry();
        formCollider.Enabled = false;
    }

    protected override void Update()
    {
        if (!createWall) return;
        frame++;
        float widestGap = SortByPhi();
        // Beyond half a turn all nodes lie on one side of the middle.
        float narrowest = widestGap > MathF.PI ? 0 : Narrowest();
        if (narrowest < Folded) FixShape();
        if (reconnectJoints && frame % 2 == 0) ReconnectJoints();
        if (freeGooFromWall && frame % 20 == 0) FreeGooFromWall();
        if (narrowest > Folded) skin.RecalculatePoints(borderTransforms);
    }

    /// <summary>Feels the rest shape from outside, all around.</summary>
    void CreateForm()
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
        Rigidbody2D center = Need<Rigidbody2D>();
        borderTransforms = new WallScript[n];
        for (int k = 0; k < n; k++)
        {
            GameObject node = wall.Copy(GameObject);
            node.Position = RestPlace(k);
            node.IsActive = true;
            borderTransforms[k] = node.Need<WallScript>();
        }
        originalBorderTransforms = [.. borderTransforms];
        for (int k = 0; k < n; k++) borderTransforms[k].Tie(center, borderTransforms[(k + n - 1) % n]);
        skin.RecalculatePoints(borderTransforms);
    }

    Vector2 Way(float k)
    {
        (float sin, float cos) = MathF.SinCos(MathF.Tau * k / n);
        return new(sin, cos);
    }

    Vector3 RestPlace(int k) => Position + new Vector3(Way(k) * gooForm[k] * size, 0);

    /// <summary>The ring hardly changes from frame to frame, so sorting by insertion is nearly free.</summary>
    /// <returns>The widest angle from a node to the next.</returns>
    float SortByPhi()
    {
        Span<float> angles = stackalloc float[n];
        for (int i = 0; i < n; i++)
        {
            Vector2 away = borderTransforms[i].Position.ToVector2() - Middle;
            (float angle, WallScript node) = (MathF.Atan2(away.Y, away.X), borderTransforms[i]);
            int to = i;
            for (; to > 0 && angles[to - 1] < angle; to--)
                (angles[to], borderTransforms[to]) = (angles[to - 1], borderTransforms[to - 1]);
            (angles[to], borderTransforms[to]) = (angle, node);
        }
        float widest = angles[^1] + MathF.Tau - angles[0];
        for (int i = 1; i < n; i++) widest = MathF.Max(widest, angles[i - 1] - angles[i]);
        return widest;
    }

    float Narrowest()
    {
        float least = float.MaxValue;
        for (int i = 0; i < n / 2; i++)
            least = MathF.Min(least, Vector3.DistanceSquared(borderTransforms[i].Position, borderTransforms[i + n / 2].Position));
        return MathF.Sqrt(least);
    }

    public void ReconnectJoints()
    {
        for (int i = 0; i < n; i++) borderTransforms[i].HoldOnTo(borderTransforms[(i + 1) % n]);
    }

    /// <summary>Puts all nodes back on their rest places, as far as walls let them.</summary>
    public void FixShape()
    {
        Repairs++;
        originalBorderTransforms.CopyTo(borderTransforms, 0);
        for (int k = 0; k < n; k++) borderTransforms[k].Position = RestPlace(k);
        FreeGooFromWall();
    }

    /// <summary>Pulls nodes that have slipped behind a wall back onto its surface.</summary>
    public void FreeGooFromWall()
    {
        foreach (WallScript node in borderTransforms)
            if (Physics2D.Linecast(Middle, node.Position.ToVector2(), 1u << GooLayers.Wall) is { Collider.IsTrigger: false } hit)
                node.Position = new Vector3(hit.Point, Position.Z);
    }

    // No scene sets these.
    public int n = 32;
    public float size = 1;

    /// <summary>Without a ring it is stiff.</summary>
    public bool createWall = true;

    /// <summary>Nodes hold on to whoever is beside them now, not to whoever was so at first.</summary>
    public bool reconnectJoints;

    /// <summary>Nodes that have slipped behind a wall come back.</summary>
    public bool freeGooFromWall = true;

    /// <summary>Gets bored when nothing happens.</summary>
    public bool isIdle = true;
}
