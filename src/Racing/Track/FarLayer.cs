namespace Pao.Racing;

/// <summary>
/// A band of the distance that goes on for ever. It hangs on the camera, since roads fall far, and only its picture goes by, the slower
/// the farther away it is.
/// </summary>
public sealed class FarLayer : Component
{
    /// <summary>How soon it follows when the view goes up or down, and how far it may stay behind, in world units.</summary>
    const float FollowTime = 0.8f, MostBehind = 2;

    const int AfterCamera = 100;

    /// <summary>How much of the road's speed it goes by with.</summary>
    public float nearness;

    /// <summary>Above the middle of the view.</summary>
    public float top;

    /// <summary>How long its picture is until it begins again.</summary>
    public float length = 1;

    float height, speed;

    /// <summary>The quiet ground of the picture, which stays where it is.</summary>
    public static void AddSky(GameObject screen, Sprite picture) =>
        AddFollower(screen, "sky").Add(new SpriteRenderer { Sprite = picture, SortingOrder = PaintOrders.Sky });

    /// <summary>Something empty that stays in the middle of the view.</summary>
    public static GameObject AddFollower(GameObject screen, string name)
    {
        var follower = new GameObject(name, screen);
        follower.Add(new FarLayer { Order = AfterCamera });
        return follower;
    }

    /// <summary>As wide as the widest view, and closed below with the picture's lowest row.</summary>
    public static void Add(GameObject screen, Sprite picture, float top, float nearness, int order)
    {
        var layer = new GameObject(picture.Name, screen);
        layer.Add(new MeshRenderer { Mesh = Sheet(picture.Size), Texture = picture.Texture, SortingOrder = order });
        layer.Add(new FarLayer
        {
            top = top,
            nearness = nearness,
            length = picture.Size.X,
            Order = AfterCamera,
        });
    }

    protected override void OnEnable()
    {
        if (Camera.Main is { } camera) height = camera.Position.Y;
    }

    protected override void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        Vector3 eye = camera.Position;
        height = Math.Clamp(Damping.Towards(eye.Y, height, ref speed, FollowTime, Time.Delta), eye.Y - MostBehind, eye.Y + MostBehind);
        Position = new Vector3(eye.X, eye.Y + top + (height - eye.Y) * nearness, 0);
        if (nearness > 0) Need<MeshRenderer>().OwnMaterial.TextureOffset = new Vector2(eye.X * nearness / length % 1, 0);
    }

    static Mesh Sheet(Vector2 tile)
    {
        const float half = 12, depth = 14, inset = 0.01f;
        float[] rows = [0, -tile.Y, -depth], places = [inset, 1 - inset, 1 - inset];
        return new Mesh
        {
            Vertices = [.. rows.SelectMany(y => new Vector3[] { new(-half, y, 0), new(half, y, 0) })],
            TexturePoints = [.. places.SelectMany(v => new Vector2[] { new(-half / tile.X, v), new(half / tile.X, v) })],
            Triangles = Mesh.GridTriangles(1, 2),
        };
    }
}
