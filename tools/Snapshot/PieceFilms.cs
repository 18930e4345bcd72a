using Pao.Rooms.Props;

namespace Pao.Tools;

/// <summary>Films each piece of a room, or of whatever else is open, as it is tapped and as it is dragged: four films on a sheet.</summary>
/// <param name="taps">Films only the last of so many.</param>
sealed class PieceFilms(Player player, ScriptedFinger finger, string folder, int taps)
{
    const float Seconds = 2.4f, TimeToEnd = 3;

    /// <summary>Of things that are many, such as keys of a piano.</summary>
    const int MostOfAKind = 3;

    readonly Place room = new(player.Scene, player.Scene);
    readonly HashSet<string> done = [], covered = [];
    readonly Dictionary<string, int> kinds = [];

    public void Shoot()
    {
        Directory.CreateDirectory(folder);
        using var sheet = new Sheet(Film.Length, 4, number => $"{folder}/{number:00}.jpg");
        while ((FindNext() ?? FindCovered()) is { } piece)
        {
            for (int i = 1; i < taps && FindPlace(piece) is { } place; i++)
            {
                finger.Tap(place);
                player.Wait(Seconds + TimeToEnd);
                if (room.IsLeft) break;
            }
            Shoot("tap", piece, sheet, finger.Tap);
            if (piece != null && TakesDrags(piece)) Shoot("drag", piece, sheet, from => finger.Drag(from, Aside(from), 0.5f));
        }
    }

    static Vector2 Aside(Vector2 place) =>
        place + new Vector2(place.X > Screen.Width / 2 ? -260 : 260, place.Y > Screen.Height / 2 ? -160 : 200);

    static bool TakesFingers(GameObject piece) => piece.IsActiveInHierarchy
        && piece.Components.Any(c => c is IPointerClick or IPointerDown or IDragHandler and not RoomView && c.IsActiveAndEnabled);

    static bool TakesDrags(GameObject piece) => piece.Components.Any(c => c is IDragHandler && c.IsActiveAndEnabled);

    void Shoot(string how, GameObject piece, Sheet sheet, Action<Vector2> touch)
    {
        if (!room.IsLeft && FindPlace(piece) is { } place)
        {
            string name = $"{how} {piece.Name}";
            var film = new Film(player, place);
            touch(place);
            film.Follow(Seconds, sheet, name);
            player.Wait(TimeToEnd);
        }
        if (room.IsLeft) OpenAnew();
    }

    void OpenAnew()
    {
        player.Open(player.Scene, player.Level);
        player.Wait(1);
    }

    GameObject? FindNext()
    {
        IEnumerable<GameObject> all = World.Scenes.All.SelectMany(scene => scene.Roots).SelectMany(root => root.SelfAndDescendants());
        foreach (GameObject piece in all.Where(TakesFingers).ToList())
        {
            if (!done.Add(piece.Name)) continue;
            if (FindPlace(piece) is null)
            {
                covered.Add(piece.Name);
                continue;
            }
            string kind = piece.Name.Replace("(Clone)", "").TrimEnd([.. "-0123456789 "]);
            kinds[kind] = kinds.GetValueOrDefault(kind) + 1;
            if (kinds[kind] <= MostOfAKind) return piece;
        }
        return null;
    }

    /// <summary>A touch may have opened something that lies over the rest of the room, such as a film.</summary>
    GameObject? FindCovered()
    {
        if (covered.Count == 0) return null;
        OpenAnew();
        done.ExceptWith(covered);
        covered.Clear();
        return FindNext();
    }

    /// <summary>Where a finger hits it, once the view has gone there.</summary>
    Vector2? FindPlace(GameObject piece)
    {
        if (piece == null || !piece.IsActiveInHierarchy) return null;
        if (World.Scenes.Find<RoomView>() is { } view)
        {
            view.Enabled = false;
            Camera camera = view.camera;
            float end = Math.Max(0, view.reach - camera.OrthographicSize * camera.Aspect);
            // What lies far behind moves along.
            for (int i = 0; i < 3; i++)
            {
                camera.Position = camera.Position with { X = Math.Clamp(piece.Position.X, -end, end) };
                player.Frame();
            }
        }
        return ScriptedFinger.FindPlace(piece, out _) is { } place && Screen.Bounds.Contains(place) ? place : null;
    }
}
