using Pao.Racing;
using Settings = Pao.Racing.Settings;

namespace Pao.Tests.Racing;

public class TrackTests
{
    public static TheoryData<string> Lands => [.. Tracks.All.Select(land => land.Name)];

    [Theory]
    [MemberData(nameof(Lands))]
    public void A_track_is_one_line_without_gaps_from_start_to_goal(string name)
    {
        using var stage = Stage.Open(_ => { });
        Land land = Tracks.All.First(land => land.Name == name);
        int tunnels = land.Ground().Count(rule => rule.IsTunnelStart);
        TerrainManager terrain = Lay(new Settings
        {
            Rules = land.Ground(),
            Front = { Height = 12 },
            RaceFinishPrefab = new GameObject("finish"),
            TunnelEntryPrefab = new GameObject("entrance"),
            TunnelExitPrefab = new GameObject("exit"),
        });
        terrain.Generate(10_000);

        GameObject[] specials =
            [.. terrain.TerrainPieces.SelectMany(piece => piece.TerrainObject.Children).Where(o => o.Name.EndsWith("(Clone)"))];
        Assert.InRange(specials.Single(o => o.Name.StartsWith("finish")).Position.X, land.Goal - 12, land.Goal + 12);
        Assert.Equal(tunnels, specials.Count(o => o.Name.StartsWith("entrance")));
        Assert.Equal(tunnels, specials.Count(o => o.Name.StartsWith("exit")));
        Assert.True(terrain.GetFarthestX > land.Goal + 200);
        Vector2[] road = [.. terrain.AllFrontTopVerticies];
        for (int i = 1; i < road.Length; i++) Assert.InRange(road[i].X - road[i - 1].X, 0.1f, 4.5f);
    }

    [Fact]
    public void A_rule_that_can_make_no_piece_ends_the_track_and_says_so()
    {
        using var stage = Stage.Open(_ => { });
        TerrainManager terrain = Lay(new Settings { Rules = [Flat(length: 1000, piece: 3)] });
        terrain.Generate(100);
        Assert.Single(stage.TakeErrors());
    }

    /// <summary>A piece of four steps covers three. Of the last rule, the piece that uses it up isn't laid.</summary>
    [Fact]
    public void A_track_ends_with_its_last_rule_or_never()
    {
        using var stage = Stage.Open(_ => { });
        TerrainRule endless = Flat(length: 50, piece: 20);
        endless.SelectedTerrainLength = TerrainRule.TerrainLength.Infinite;
        Assert.Equal([60, 10_005], new[] { Flat(length: 99, piece: 20), endless }.Select(rule =>
        {
            TerrainManager terrain = Lay(new Settings { Rules = [rule] });
            terrain.Generate(10_000);
            return terrain.GetFarthestX;
        }));
    }

    /// <summary>Things every ten units, alone or in groups, on 150 units of flat road.</summary>
    [Theory]
    [InlineData(1, 2, true, 14, 15)]
    [InlineData(2, 3, true, 26, 26)]
    [InlineData(1, 2, false, 0, 0)]
    public void Things_stand_as_often_as_their_rule_says(int smallest, int largest, bool isAllowed, int least, int most)
    {
        using var stage = Stage.Open(_ => { });
        Settings settings = new() { Rules = [Flat(length: 219, piece: 20, isAllowed ? [1] : [0])] };
        settings.PrefabRules.Add(new PrefabRule(null, 1, 1));
        settings.PrefabRules.Add(Often(smallest, largest));
        TerrainManager terrain = Lay(settings);
        terrain.Generate(200);
        var manager = new PrefabManager(settings, new GameObject("things"));
        manager.PlacePrefabs(terrain);
        manager.PlacePrefabs(terrain);
        Assert.InRange(World.Scenes.Find("Prefab Manager")!.Children.Count, least, most);
    }

    [Fact]
    public void What_is_put_a_little_aside_stands_on_the_slope_there()
    {
        using var stage = Stage.Open(_ => { });
        TerrainRule hill = Flat(length: 99, piece: 20, [0]);
        hill.Angle = -15;
        var aside = new PrefabRule(Thing("thing"), 5, 5) { randomOffsetRangeMin = new(1, 0, 0), randomOffsetRangeMax = new(2, 0, 0) };
        Settings settings = new() { Rules = [hill], PrefabRules = [aside] };
        TerrainManager terrain = Lay(settings);
        terrain.Generate(90);
        new PrefabManager(settings, new GameObject("things")).PlacePrefabs(terrain);
        Vector2[] road = [.. terrain.AllFrontTopVerticies];
        Assert.All(World.Scenes.Find("Prefab Manager")!.Children.SkipLast(1), thing =>
        {
            int next = Array.FindIndex(road, point => point.X >= thing.Position.X);
            float share = (thing.Position.X - road[next - 1].X) / (road[next].X - road[next - 1].X);
            Assert.Equal(float.Lerp(road[next - 1].Y, road[next].Y, share), thing.Position.Y, 0.01f);
        });
    }

    /// <summary>Also while the road grows piece by piece.</summary>
    [Fact]
    public void Nothing_stands_in_the_mouth_of_a_tunnel_but_candies()
    {
        using var stage = Stage.Open(_ => { });
        TerrainRule tunnel = Flat(length: 99, piece: 20, [0, 1]);
        tunnel.IsTunnelStart = true;
        var mouth = new GameObject("mouth");
        mouth.Add(new TunnelRampDisableArea { left = -5, right = 3 });
        Settings settings = new() { Rules = [Flat(length: 99, piece: 20, [0, 1]), tunnel, Flat(99, 20)], TunnelEntryPrefab = mouth };
        settings.PrefabRules.AddRange([new PrefabRule(Thing("ramp"), 1, 1) { Length = 4 }, new PrefabRule(Thing("candy"), 1, 1)]);
        TerrainManager terrain = Lay(settings);
        var manager = new PrefabManager(settings, new GameObject("things"));
        for (int x = 15; x <= 150; x += 15)
        {
            terrain.Generate(x);
            manager.PlacePrefabs(terrain);
        }

        float place = World.Scenes.Find("mouth(Clone)")!.Position.X;
        int Near(string name) => World.Scenes.Find("Prefab Manager")!.Children
            .Count(thing => thing.Name == name && thing.Position.X - place is > -9 and < 3);
        Assert.Equal((0, true), (Near("ramp"), Near("candy") > 5));
    }

    /// <summary>A bridge reaches farther to the right than to the left.</summary>
    [Fact]
    public void No_animal_stands_behind_something_large()
    {
        using var stage = Stage.Open(_ => { });
        Settings settings = new() { Rules = [Flat(length: 1000, piece: 20, [0, 1])] };
        settings.PrefabRules.AddRange(
            [new PrefabRule(Thing("animal"), 5, 9) { Room = 1 }, new PrefabRule(Thing("bridge"), 20, 40) { Room = 3, Length = 8 }]);
        TerrainManager terrain = Lay(settings);
        var manager = new PrefabManager(settings, new GameObject("things"));
        for (int x = 100; x <= 900; x += 50)
        {
            terrain.Generate(x);
            manager.PlacePrefabs(terrain);
        }
        ILookup<string, float> places = World.Scenes.Find("Prefab Manager")!.Children
            .ToLookup(thing => thing.Name, thing => thing.Position.X);
        Assert.True(places["bridge"].Count() > 10 && places["animal"].Count() > 50);
        Assert.All(places["bridge"], bridge => Assert.DoesNotContain(places["animal"], animal => animal - bridge is > -3.99f and < 8.99f));
    }

    [Fact]
    public void What_was_left_behind_stands_ahead_again_as_new()
    {
        using var stage = Stage.Open(_ => { });
        Settings settings = new() { Rules = [Flat(length: 100_000, piece: 20, [0])], PrefabRules = [Often(1, 2)] };
        TerrainManager terrain = Lay(settings);
        var manager = new PrefabManager(settings, new GameObject("things"));
        for (int x = 100; x < 2000; x += 50)
        {
            terrain.Generate(x);
            manager.PlacePrefabs(terrain);
            foreach (GameObject thing in World.Scenes.Find("Prefab Manager")!.Children)
                (thing.LocalAngle, thing.LocalScale) = (30, new Vector3(5));
            terrain.Cleanup(x - 100);
            manager.Cleanup(x - 100);
            stage.Frame();
        }
        manager.PlacePrefabs(terrain);
        terrain.Generate(2000);
        manager.PlacePrefabs(terrain);
        IReadOnlyList<GameObject> things = World.Scenes.Find("Prefab Manager")!.Children;
        Assert.InRange(things.Count, 8, 20);
        GameObject newest = things.MaxBy(thing => thing.Position.X)!;
        Assert.Equal((0, Vector3.One, true), (newest.LocalAngle, newest.LocalScale, newest.IsActive));
        Assert.InRange(World.Scenes.Find("Terrain Manager")!.Children.Count, 5, 15);
    }

    static TerrainManager Lay(Settings settings) => new(settings, new GameObject("track"));

    static TerrainRule Flat(float length, float piece, int[]? allowed = null) => new()
    {
        MinimumKeyVertexSpacing = 5,
        MaximumKeyVertexSpacing = 5,
        RuleLength = length,
        MeshLength = piece,
        AllowedPrefabs = allowed ?? [],
    };

    static GameObject Thing(string name) => new(name) { IsActive = false };

    static PrefabRule Often(int smallest, int largest) => new(Thing("thing"), 10, 10)
    {
        MinGroupSize = smallest,
        MaxGroupSize = largest,
        MinGroupSpacing = 1,
        MaxGroupSpacing = 1,
    };
}
