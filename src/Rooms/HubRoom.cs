using Mox.Kaprio.Zuzerovavev;
using Pao.Rooms.Props;

namespace Pao.Rooms;

/// <summary>
/// A place of the hub: a drawing whose pieces come alive. In the hub's strip it stands between its neighbours; opened on its own, it
/// brings a camera that a finger can push.
/// </summary>
/// <remarks>
/// Pieces of the drawing named "night-…", "snow-…" and "flowers-…" show at their time only. What lies in the folder "music" beside
/// the class plays for ever while the room is near.
/// </remarks>
public abstract class HubRoom : Scene
{
    /// <summary>How much of a room's height is in view: a little less than all, so that there is something to discover.</summary>
    public const float View = 9.6f;

    public override string Path => $"Assets/Hub/{GetType().Name.Replace("Scene", "")}.scena";

    /// <summary>The file beside the class.</summary>
    protected abstract string Drawing { get; }

    /// <summary>Says what its pieces do.</summary>
    protected abstract void Furnish(SceneBuilder scene, Artwork room);

    protected sealed override void Build(SceneBuilder scene)
    {
        SeasonController.Build(scene);
        GameObject canvas = scene.Add<Canvas>().GameObject;
        canvas.Name = "MainCanvas";
        Artwork room = scene.Draw(Drawing, canvas, RoomLook.Palette, isSeenLater: true);
        // The canvas counts in design units, drawings in world units.
        room.GameObject.LocalScale = new Vector3(Screen.UnitsPerWorldUnit);
        canvas.Rect!.SizeDelta = room.Area.Size * Screen.UnitsPerWorldUnit;

        SoundShelf.Fill(scene, room.GameObject);
        canvas.Add(new RoomLook
        {
            artwork = room,
            nightlife = Named(room, "night-"),
            snow = Named(room, "snow-"),
            flowers = Named(room, "flowers-"),
        });
        room.GameObject.Add<Earshot>();
        AddMusic(scene, room);
        AddOwnCamera(scene, room);
        foreach (GameObject root in scene.Scene.Roots)
            if (root != canvas) root.Add<OnlyAlone>();
        scene.Ground = room.GameObject;
        Furnish(scene, room);
    }

    static GameObject[] Named(Artwork room, string prefix) =>
        [.. room.GameObject.SelfAndDescendants().Where(piece => piece.Name.StartsWith(prefix, StringComparison.Ordinal))];

    static void AddMusic(SceneBuilder scene, Artwork room)
    {
        var folder = new DirectoryInfo(scene.File("music"));
        if (!folder.Exists) return;
        foreach (FileInfo file in folder.EnumerateFiles("*.ogg"))
            scene.Add(System.IO.Path.GetFileNameWithoutExtension(file.Name), room.GameObject)
                .Add(new NearbySound { file = file.FullName });
    }

    static void AddOwnCamera(SceneBuilder scene, Artwork room)
    {
        GameObject eye = scene.Add("camera");
        eye.LocalPosition = new Vector3(0, 0, -10);
        Camera camera = eye.Add(new Camera { OrthographicSize = View / 2 });
        room.GameObject.Add(new RoomView { camera = camera, reach = room.Area.Width / 2 });
    }
}
