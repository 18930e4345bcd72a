using Mox.Kaprio.Seasons;
using Mox.Kaprio.Zuzerovavev;
using static Mox.Kaprio.Seasons.ETimedEvents;

namespace Pao.Rooms.Hub;

/// <summary>Covers the joints between the rooms. Each post stands at the left edge of its room and goes along with it.</summary>
public sealed class Posts : Component
{
    /// <summary>Over everything that a room may throw or carry to its edge.</summary>
    const int InFront = 100;

    static readonly Color[] hearts =
        [new(245, 142, 108), new(246, 184, 75), new(166, 199, 107), new(106, 166, 196), new(174, 148, 194), new(238, 157, 152),
            new(169, 214, 196)];

    public required GameObject strip;

    /// <summary>An inactive one, to be copied.</summary>
    public required GameObject post;

    public static void Raise(SceneBuilder scene, GameObject strip)
    {
        Artwork seam = scene.Draw("../Shared/seams.svg", palette: RoomLook.Palette);
        seam.GameObject.IsActive = false;
        foreach (string piece in (string[])["post", "heart"]) seam.Piece(piece).Need<SpriteRenderer>().SortingOrder = InFront;
        seam.Piece("ornaments").PutAt(InFront);
        seam.Piece("ornament").Add(new TimedEventReplacePrefab
        {
            variations = new()
            {
                [Easter] = seam.Piece("ornament-egg"),
                [MayDay] = seam.Piece("ornament-balloon"),
                [Midsummer] = seam.Piece("ornament-wreath"),
                [AllSaintsDay] = seam.Piece("ornament-pumpkin"),
                [Christmas] = seam.Piece("ornament-star"),
            },
        });
        seam.GameObject.Add(new RoomLook { artwork = seam });
        scene.Add(new Posts { strip = strip, post = seam.GameObject });
    }

    protected override void Awake() => ContentSequenceManager.OnInitialLayoutDone += PlaceAll;

    protected override void OnDestroy() => ContentSequenceManager.OnInitialLayoutDone -= PlaceAll;

    void PlaceAll()
    {
        foreach ((int i, GameObject room) in strip.Children.Index())
        {
            GameObject copy = post.Copy(room);
            copy.LocalScale = new Vector3(Screen.UnitsPerWorldUnit);
            copy.LocalPosition = new Vector3(room.Rect!.Area.X, 0, 0);
            copy.Need<Artwork>().Piece("heart").Need<SpriteRenderer>().Color = hearts[i % hearts.Length];
            copy.IsActive = true;
        }
    }
}
