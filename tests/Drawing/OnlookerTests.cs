using Pao.Play;
using Pao.Rooms;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class OnlookerTests : IDisposable
{
    /// <summary>Each under snow and without it, when other things are alive.</summary>
    public static IEnumerable<object[]> Rooms =>
        from room in AllScenes.Rooms().Paths
        from day in (string[])["2026-12-01", "2027-07-01"]
        select (object[])[Path.GetFileNameWithoutExtension(room), day];

    public void Dispose() => Calendar.TravelTo(null);

    /// <summary>A child taps everything twice: some things answer otherwise then, and others have come in their place.</summary>
    [Theory]
    [MemberData(nameof(Rooms))]
    public void What_moves_is_seen_before_all_that_it_passes(string room, string day)
    {
        Calendar.TravelTo(DateTime.Parse(day));
        Preferences.DeleteAll(); // another test may have left it night
        using var stage = new Stage(AllScenes.List());
        var lostSounds = new LostSounds();
        World.Scenes.Load(room);
        stage.Wait(2);
        Onlooker onlooker = RoomLook.ByDay == "winter" ? new("winter", "winter-night") : new("day", "night", "spring", "autumn");
        var unseen = new UnseenParticles(stage);
        RoomView view = World.Scenes.Find<RoomView>()!;
        view.Enabled = false;
        for (int round = 1; round <= 2; round++)
            foreach (TouchEvents toy in World.Scenes.FindAll<TouchEvents>())
            {
                if (toy == null || !toy.IsActiveAndEnabled || !BringIntoView(toy.GameObject)) continue;
                string name = toy.GameObject.Name;
                stage.Tap(toy.GameObject);
                for (int i = 1; i <= 8; i++)
                {
                    stage.Wait(0.25f);
                    onlooker.Look($"{i * 0.25f} s after a tap on {name}");
                }
            }
        Assert.True(!onlooker.Lost.Any(), string.Join('\n', onlooker.Lost));
        lostSounds.AssertNone();
        unseen.AssertNone();

        bool BringIntoView(GameObject toy)
        {
            float end = Math.Max(0, view.reach - view.camera.OrthographicSize * view.camera.Aspect);
            // What lies far behind moves along.
            for (int i = 0; i < 3; i++)
            {
                view.camera.Position = view.camera.Position with { X = Math.Clamp(toy.Position.X, -end, end) };
                stage.Frame();
            }
            return ScriptedFinger.FindPlace(toy, out _) is { } place && Screen.Bounds.Contains(place);
        }
    }

    /// <summary>A gull with a white head and a blue body flies from a brown wall before a white one.</summary>
    [Theory]
    [InlineData("#FFF7E6", "#FFF7E6", 0, null)]
    [InlineData("#FFF7E6", "#FFF7E6", 8, "head before wall in autumn, day, night")]
    [InlineData("#DE5B47", "#FFF7E6", 8, null)]
    [InlineData("#D4873A", "#86AE5B", 8, "head before wall in autumn")]
    public void A_head_before_its_own_colour_is_named(string head, string wall, float flight, string? expected)
    {
        Artwork drawing = null!;
        using Stage stage = Stage.Open(scene =>
        {
            scene.AddCamera();
            drawing = scene.Draw(Pictures.Svg($"""
                <path d="M0 0H1920V1080H0Z" fill="#5F3B39"/><g id="wall"><path d="M960 0H1920V1080H960Z" fill="{wall}"/></g>
                <g id="gull"><path d="M400 500H600V700H400Z" fill="#2C4870"/>
                    <g id="head"><circle cx="500" cy="440" r="70" fill="{head}"/><circle cx="520" cy="430" r="9" fill="#3A2A44"/></g></g>
                """));
        });
        drawing.Piece("gull").Position += new Vector3(flight, 0, 0);
        var onlooker = new Onlooker("day", "night", "autumn");
        onlooker.Look("now");

        if (expected is null) Assert.Empty(onlooker.Lost);
        else Assert.StartsWith(expected, Assert.Single(onlooker.Lost));
    }
}
