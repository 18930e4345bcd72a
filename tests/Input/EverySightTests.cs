using Pao.Goos;
using Pao.Play;
using Pao.Rooms;
using Pao.Rooms.Props;
using Pao.Shell.Content;

namespace Pao.Tests;

public sealed class EverySightTests : IDisposable
{
    /// <summary>Screen points from one look to the next.</summary>
    const int Step = 15;

    /// <summary>Looks that hit a thing. Fewer are too little of it to aim at.</summary>
    const int Noticed = 10;

    /// <summary>The part of them where a finger must reach it.</summary>
    const float Enough = 0.6f;

    /// <summary>What lies over them answers in their place.</summary>
    static readonly Dictionary<string, string[]> covered = new()
    {
        ["Birthday"] = ["bulbs"],
        ["Climbing"] = ["Grab(Clone)"],
        ["FindTheDifferenceGame"] = ["baking-plain", "door-plain", "pin-plain", "lamp-plain", "moon-plain", "cat-body"],
        ["HandPrints"] = ["long-neck", "mammoth", "big-mouth"],
        ["JuiceBarGame"] = ["sun"],
        ["Main"] = ["elephant-head"],
        ["goo_shed"] = ["hole", "burrow apple"],
        ["map_levelselect"] = ["way to the puzzle"],
        ["mg_Math_1"] = ["tree", "sun"],
    };

    /// <summary>The levels of the soft ones hear all touches themselves.</summary>
    public static TheoryData<string> Paths =>
        [.. AllScenes.List().Paths.Where(path => AllScenes.List().Make(path) is HubRoom or GameScene and not LevelScene)];

    /// <summary>The box around a thing may lie over what one sees behind it.</summary>
    [Theory]
    [MemberData(nameof(Paths))]
    public void A_finger_reaches_what_one_sees_under_it(string path)
    {
        Preferences.DeleteAll();
        AppAssets.Register(AllScenes.Rooms().Paths);
        using var stage = new Stage(AllScenes.List());
        AppStart.Open(path);
        stage.Wait(5);
        var missed = new HashSet<string>();
        if (World.Scenes.Find<RoomView>() is { } view)
        {
            view.Enabled = false;
            float half = view.camera.OrthographicSize * view.camera.Aspect, end = Math.Max(0, view.reach - half);
            for (float x = -end; x <= end; x += half)
            {
                view.camera.Position = view.camera.Position with { X = x };
                stage.Frame();
                Look(missed);
            }
        }
        else Look(missed);
        string[] meant = covered.GetValueOrDefault(Path.GetFileNameWithoutExtension(path), []);
        missed.RemoveWhere(fault => meant.Any(thing => fault.Contains($"/{thing}:")));
        Assert.True(missed.Count == 0, string.Join('\n', missed));
    }

    public void Dispose() => Resources.Clear();

    static void Look(HashSet<string> missed)
    {
        var seen = new Dictionary<GameObject, (int All, int Own, string Other)>();
        for (int y = Step; y < Screen.Height; y += Step)
            for (int x = Step; x < Screen.Width; x += Step)
            {
                var place = new Vector2(x, y);
                if (WhoAnswers(InFront(place)) is not { } thing || WhoAnswers(Picking.At(place)) is not { } touched) continue;
                (int all, int own, string other) = seen.GetValueOrDefault(thing);
                bool isOwn = touched.IsWithin(thing) || thing.IsWithin(touched);
                seen[thing] = (all + 1, own + (isOwn ? 1 : 0), isOwn ? other : $"{touched.Name} at {x} {Screen.Height - y}");
            }
        foreach ((GameObject thing, (int all, int own, string other)) in seen)
            if (all >= Noticed && own < all * Enough)
                missed.Add($"{thing}: {own} of {all}, else {other}");
    }

    static GameObject? InFront(Vector2 place) => Camera.All.Reverse().Select(camera => Renderer.All
        .Where(r => r is SpriteRenderer { Color.A: >= 128, IsTangible: true } && r.IsShownBy(camera) && r.IsPaintedAt(camera.ScreenRay(place)))
        .MaxBy(r => r.SortKey(camera))?.GameObject).FirstOrDefault(front => front is not null);

    /// <summary>Null for the room itself, which only lets itself be pushed.</summary>
    static GameObject? WhoAnswers(GameObject? thing)
    {
        while (thing is not null && thing.Get<IPointerHandler>() is null) thing = thing.Parent;
        return thing?.Get<RoomView>() is null ? thing : null;
    }
}
