namespace Pao.Racing;

/// <summary>
/// All tracks. Their ground goes in even waves, or in hills as luck has it, from the garage to behind the finish.
/// </summary>
public static class Tracks
{
    static readonly int[] everything = [.. Enumerable.Range(0, 12)], inTunnels = [0, 4, 5, 6, 11], atFinish = [9];

    /// <summary>In the order of their rugs.</summary>
    public static IReadOnlyList<Land> All { get; } =
    [
        new("quilt")
        {
            Candies = 0,
            Goal = 363,
            AverageTime = 47,
            Things = QuiltThings.Make,
            Animals = (CharacterType.Sheep, CharacterType.Hedgehog),
            Weather = Weather.Feathers,
            Fluff = "thread",
            Dust = "thread",
            Ground = () =>
            [
                Waves(0.2f, 5, 29, 30, -6),
                Waves(0.8f, 8, 95, 48, -4),
                Hills(1.2f, 7, 10, 130, 65, -4),
                Waves(1.3f, 9, 107, 54, -4),
                Waves(0.3f, 5, 59, 30, -3),
                Finish(),
            ],
        },
        new("toast")
        {
            Candies = 120,
            Goal = 450,
            AverageTime = 61,
            Things = ToastThings.Make,
            Animals = (CharacterType.Pig, CharacterType.Goose),
            Weather = Weather.Crumbs,
            Fluff = "steam",
            Dust = "crumb",
            Ground = () =>
            [
                Waves(0.2f, 5, 29, 30, -3),
                Waves(1.4f, 7, 97, 49, 1),
                Waves(0.4f, 6, 47, 48, -9),
                Hills(1.7f, 7, 10, 130, 65, 0),
                Waves(0.4f, 6, 47, 48, -9),
                Waves(1.5f, 7, 111, 56, 0),
                Waves(0.3f, 5, 39, 40, -3),
                Finish(),
            ],
        },
        new("laundry")
        {
            Candies = 360,
            Goal = 499,
            AverageTime = 64,
            Things = LaundryThings.Make,
            Animals = (CharacterType.Goose, CharacterType.Hedgehog),
            Weather = Weather.Bubbles,
            Fluff = "fluff",
            Dust = "bubble",
            Ground = () =>
            [
                Waves(0.2f, 5, 29, 30, -4),
                Waves(2.4f, 11, 153, 77, -8),
                Hills(2.6f, 9, 13, 170, 85, -7),
                Waves(2.6f, 12, 167, 84, -8),
                Waves(0.3f, 5, 49, 50, 0),
                Finish(),
            ],
        },
        new("cheese")
        {
            Candies = 650,
            Goal = 520,
            AverageTime = 67,
            Things = CheeseThings.Make,
            Animals = (CharacterType.Mouse, CharacterType.Owl),
            Weather = Weather.Drips,
            Fluff = "gnat",
            Dust = "crumb",
            Ground = () =>
            [
                Waves(0.4f, 5, 39, 40, 0),
                Waves(1.3f, 7, 62, 63, 2),
                Entrance(Waves(0.3f, 4, 23, 24, 0)),
                Tunnel(Hills(0.7f, 4, 5, 90, 45, -5)),
                Exit(Waves(0.3f, 5, 39, 40, 0)),
                Hills(2.2f, 8, 11, 130, 65, 0),
                Entrance(Waves(0.3f, 4, 23, 24, 0)),
                Tunnel(Waves(1.3f, 8, 111, 56, -6)),
                Exit(Waves(0.3f, 5, 49, 50, 0)),
                Finish(),
            ],
        },
        new("pillows")
        {
            Candies = 1280,
            Goal = 589,
            AverageTime = 75,
            Things = PillowThings.Make,
            Animals = (CharacterType.Owl, CharacterType.Sheep),
            Weather = Weather.Comets,
            Fluff = "star",
            Dust = "feather",
            IsNight = true,
            Ground = () =>
            [
                Waves(0.4f, 5, 29, 30, -3),
                Waves(2.4f, 11, 131, 66, -5),
                Hills(3.8f, 12, 16, 160, 80, -4),
                Waves(3.2f, 13, 155, 78, -7),
                Hills(4, 12, 15, 150, 75, -4),
                Waves(0.3f, 5, 49, 50, 0),
                Finish(),
            ],
        },
    ];

    static TerrainRule Waves(float height, float spacing, float length, float piece, float angle) => new()
    {
        MaximumKeyVertexHeight = height,
        MinimumKeyVertexSpacing = spacing,
        MaximumKeyVertexSpacing = spacing,
        RuleLength = length,
        MeshLength = piece,
        Angle = angle,
        AllowedPrefabs = everything,
    };

    static TerrainRule Hills(float height, float least, float most, float length, float piece, float angle)
    {
        TerrainRule rule = Waves(height, least, length, piece, angle);
        (rule.SelectedTerrainStyle, rule.MaximumKeyVertexSpacing) = (TerrainRule.TerrainStyle.Random, most);
        return rule;
    }

    static TerrainRule Entrance(TerrainRule rule)
    {
        rule.IsTunnelStart = true;
        return Tunnel(rule);
    }

    static TerrainRule Tunnel(TerrainRule rule)
    {
        (rule.IsTunnel, rule.AllowedPrefabs) = (true, inTunnels);
        return rule;
    }

    static TerrainRule Exit(TerrainRule rule)
    {
        rule.IsTunnelEnd = true;
        return rule;
    }

    static TerrainRule Finish()
    {
        TerrainRule rule = Waves(0.3f, 5, 299, 50, 0);
        (rule.IsRaceFinish, rule.AllowedPrefabs) = (true, atFinish);
        return rule;
    }
}
