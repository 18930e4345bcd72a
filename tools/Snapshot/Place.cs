using Mox.Kaprio.App;
using Mox.Kaprio.Zuzerovavev;
using Pao.Goos;
using Pao.Play;
using Pao.Racing;

namespace Pao.Tools;

/// <summary>Where one can be in the app: a scene, or a room of the hub.</summary>
/// <param name="Arrival">Seconds until what opens it is over.</param>
sealed record Place(string Name, string Scene, int Level = 0, float Arrival = 4)
{
    const string Hub = "Hub", Race = "Drive";

    /// <summary>All rooms, games and tracks, and the first level of each world of the soft ones.</summary>
    public static IReadOnlyList<Place> All { get; } =
    [
        .. NamesOf(AllScenes.Rooms()).Select(room => new Place(room, Hub)),
        .. NamesOf(AllScenes.Games()).Select(game => new Place(game, game, Arrival: game == "Racing" ? 8 : 4)),
        .. Tracks.All.Select((track, i) => new Place($"Race {track.Name}", Race, i * 11)),
        .. ((string[])["goo_meadow", "map_levelselect", .. GooWorld.All.Select(world => world.Levels[0].Scene)])
            .Select(scene => new Place(scene, scene)),
    ];

    /// <summary>All levels of the soft ones.</summary>
    public static IEnumerable<Place> Levels =>
        GooWorld.All.SelectMany(world => world.Levels).Select(level => level.Scene).Distinct().Select(scene => new Place(scene, scene));

    public bool IsRace => Scene == Race;

    public bool IsLeft => World.Scenes.Get(Scene) is null || AppFlowManager.Instance is { IsLoading: true };

    GameObject? Room => Scene == Hub ? World.Scenes.Find("strip")!.FindAnywhere(Name) : null;

    public static Place Find(string name) => All.FirstOrDefault(place => place.Name == name) ?? new Place(name, name);

    public void Open(Action<float> wait)
    {
        Misspelling.CheckScene(Scene);
        AppStart.Open(Scene, Level);
        wait(1);
        if (Room is { } room)
        {
            GameObject eye = ContentSequenceManagerCamera.Instance!.GameObject;
            eye.Position = eye.Position with { X = room.Position.X };
        }
        wait(Arrival);
    }

    /// <summary>Whether a finger there touches something of the place, and not of what lies over all rooms.</summary>
    public bool IsToy(Vector2 spot) => Picking.At(spot) is { } hit && (Room is not { } room || hit.IsWithin(room));

    static IEnumerable<string> NamesOf(SceneList scenes) => scenes.Paths.Select(path => System.IO.Path.GetFileNameWithoutExtension(path));
}
