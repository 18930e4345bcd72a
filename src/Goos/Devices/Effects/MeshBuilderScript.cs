namespace Pao.Goos;

/// <summary>A picture on a cloth with eight corners, each of which can be moved by itself.</summary>
[Requires(typeof(MeshRenderer))]
public sealed class MeshBuilderScript : Component
{
    const int Corners = 8;

    static readonly int[] triangles = [0, 1, 7, 1, 2, 3, 3, 4, 5, 5, 6, 7, 1, 3, 5, 5, 7, 1];

    /// <summary>From the upper right with the clock.</summary>
    static readonly Vector2[] places = [new(1, 1), new(1, 0.5f), new(1, 0), new(0.5f, 0), new(0, 0), new(0, 0.5f), new(0, 1), new(0.5f, 1)];

    /// <summary>Its part of the texture.</summary>
    public RectF picture = RectF.Whole;

    /// <summary>The children "point0" to "point7".</summary>
    GameObject[] points = [];

    Mesh mesh = null!;

    /// <summary>Points in a square of this size.</summary>
    public static GameObject[] AddPoints(SceneBuilder scene, GameObject cloth, float size) => [.. places.Select((place, i) =>
    {
        GameObject point = scene.Add($"point{i}", cloth);
        point.LocalPosition = new Vector3((place - new Vector2(0.5f)) * size, 0);
        return point;
    })];

    protected override void Awake()
    {
        points = [.. Enumerable.Range(0, Corners).Select(i => GameObject.Find($"point{i}")!)];
        mesh = new Mesh
        {
            Vertices = new Vector3[Corners],
            Triangles = triangles,
            TexturePoints = [.. places.Select(place => picture.Min + picture.Size * new Vector2(place.X, 1 - place.Y))],
        };
        Need<MeshRenderer>().Mesh = mesh;
    }

    protected override void LateUpdate()
    {
        for (int i = 0; i < Corners; i++) mesh.Vertices[i] = points[i].LocalPosition;
    }
}
