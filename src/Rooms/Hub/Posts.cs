using Mox.Kaprio.Zuzerovavev;

namespace Pao.Rooms.Hub;

/// <summary>Covers the joints between the rooms. Each post stands at the left edge of its room and goes along with it.</summary>
public sealed class Posts : Component
{
    /// <summary>Over everything that a room may throw or carry to its edge.</summary>
    const int InFront = 100;

    public GameObject strip = null!;

    /// <summary>An inactive one, to be copied.</summary>
    public GameObject post = null!;

    public static void Raise(SceneBuilder scene, GameObject strip)
    {
        Artwork seam = scene.Draw("../Shared/seams.svg", palette: RoomLook.Palette);
        seam.GameObject.IsActive = false;
        seam.Piece("post").Get<SpriteRenderer>()!.SortingOrder = InFront;
        seam.GameObject.Add<RoomLook>(look => look.artwork = seam);
        scene.Add<Posts>(posts => (posts.strip, posts.post) = (strip, seam.GameObject));
    }

    protected override void Awake() => ContentSequenceManager.OnInitialLayoutDone += PlaceAll;

    protected override void OnDestroy() => ContentSequenceManager.OnInitialLayoutDone -= PlaceAll;

    void PlaceAll()
    {
        foreach (GameObject room in strip.Children)
        {
            GameObject copy = post.Copy(room);
            copy.LocalScale = new Vector3(Screen.UnitsPerWorldUnit);
            copy.LocalPosition = new Vector3(room.Rect!.Area.X, 0, 0);
            copy.IsActive = true;
        }
    }
}
