namespace Pao.Tests;

/// <summary>
/// Looks on while a game is played, and notes which buttons at its end cover a face, whoever or whatever it belongs to, or the way home.
/// </summary>
/// <remarks>
/// It searches the picture behind them for small shapes of ink: that is for eyes and mouths, though a dark claw or hole is named, too. As
/// figures still come, hop and dance while the buttons wait, it looks again and again.
/// </remarks>
sealed class HiddenFaces : IDisposable
{
    /// <summary>In seconds, from a game's end on: until all who are glad have come.</summary>
    public const float TimeToGather = 6;

    /// <summary>So often it looks for buttons, and at every third time behind those that stand there: pictures take long.</summary>
    const int FramesBetweenLooks = 60, Patience = 3;

    /// <summary>Of the picture, in pixels, as all sizes here.</summary>
    const int Width = Screen.Width / 2, Height = Screen.Height / 2;

    /// <summary>Of an eye or a mouth: less is a freckle, and more is a hole, or the night.</summary>
    const int Smallest = 16, Largest = 800;

    /// <summary>So far below the eyes a button still covers the face.</summary>
    const int Snout = 30;

    /// <summary>How far colours may be from ink, in the midst of an eye and up to its edge: paper grain breaks a dark ground up.</summary>
    const float Alike = 24, Similar = 42;

    /// <summary>So much of a button's width its pebble fills.</summary>
    const float Pebble = 0.85f;

    /// <summary>Those of all games, those of the goos, and those that games have drawn themselves.</summary>
    static readonly string[] names = ["again", "next", "to-map", "play-again", "disco-again"];

    static readonly RectF wayHome = new(0, Screen.Height - 210, 210, 210);
    static readonly Vector3 ink = new(0x3A, 0x2A, 0x44), away = new(0, 5000, 0);

    readonly float usualScale = Drawing.Scale;
    Dictionary<GameObject, RectF> before = [];
    int looks;

    public HiddenFaces() => Drawing.Scale = Width / (float)Screen.Width;

    public SortedSet<string> Faults { get; } = [];

    public void Dispose() => Drawing.Scale = usualScale;

    /// <summary>To be called after each frame.</summary>
    public void Look()
    {
        if (Time.Frame % FramesBetweenLooks != 0) return;
        Dictionary<GameObject, RectF> now = names.Select(World.Scenes.Find).OfType<GameObject>()
            .ToDictionary(button => button, button => GameKit.ScreenAreaOf(button) ?? default);
        GameObject[] standing = [.. now.Keys.Where(button => before.TryGetValue(button, out RectF area) && area == now[button])];
        before = now;
        looks = standing.Length == 0 ? 0 : looks + 1;
        if (looks % Patience != 1) return;
        Faults.UnionWith(FindFacesBehind(standing));
        Faults.UnionWith(standing.Where(button => now[button].Overlaps(wayHome)).Select(button => $"{button.Name} lies on the way home"));
    }

    /// <summary>Says which of these things cover a face, and where in the drawing: briefly, as a failed test cuts long lines off.</summary>
    public IEnumerable<string> FindFacesBehind(GameObject[] things)
    {
        Picture picture = TakeWithout(things);
        foreach (GameObject thing in things)
            if (FindFace(picture, GameKit.ScreenAreaOf(thing)!.Value) is { } face)
                yield return $"{thing.Name} covers a face at {face.X}, {face.Y}";
    }

    /// <summary>Nor with the guiding hand, nor the confetti.</summary>
    static Picture TakeWithout(GameObject[] things)
    {
        GameKit kit = World.Scenes.Find<GameKit>()!;
        Vector3[] places = [.. things.Select(thing => thing.LocalPosition)];
        kit.view.Enabled = false;
        foreach (GameObject thing in things) thing.LocalPosition = away;
        using var host = new PictureHost(Width, Height);
        host.Draw();
        foreach ((GameObject thing, Vector3 place) in things.Zip(places)) thing.LocalPosition = place;
        kit.view.Enabled = true;
        return host.Take();
    }

    static Vector2? FindFace(Picture picture, RectF button)
    {
        const float scale = Width / (float)Screen.Width;
        Vector2 middle = new Vector2(button.Center.X, Screen.Height - button.Center.Y) * scale;
        float radius = button.Width / 2 * Pebble * scale;
        var seen = new HashSet<(int X, int Y)>();
        for (int y = (int)(middle.Y - radius - Snout); y < middle.Y + radius; y++)
            for (int x = (int)(middle.X - radius); x < middle.X + radius; x++)
            {
                if (!IsCovered((x, y)) || !IsInk((x, y), Alike)) continue;
                List<(int X, int Y)> shape = Follow((x, y));
                if (shape.Count is >= Smallest and <= Largest && shape.Count(IsCovered) > shape.Count / 3) return new Vector2(x, y) / scale;
            }
        return null;

        List<(int X, int Y)> Follow((int X, int Y) start)
        {
            var shape = new List<(int X, int Y)>();
            var waiting = new Stack<(int X, int Y)>([start]);
            while (waiting.TryPop(out (int X, int Y) at))
            {
                if (!IsInk(at, Similar) || !seen.Add(at)) continue;
                shape.Add(at);
                foreach ((int x, int y) in ((int, int)[])[(1, 0), (-1, 0), (0, 1), (0, -1)]) waiting.Push((at.X + x, at.Y + y));
            }
            return shape;
        }

        bool IsCovered((int X, int Y) at) =>
            Vector2.Distance(new(at.X, Math.Clamp(middle.Y, at.Y, at.Y + Snout)), middle) < radius;

        bool IsInk((int X, int Y) at, float difference)
        {
            if (at.X is < 0 or >= Width || at.Y is < 0 or >= Height) return false;
            Color color = picture.Pixel(at.X, at.Y);
            return Vector3.Distance(new(color.R, color.G, color.B), ink) < difference;
        }
    }
}
