namespace Pao.Racing;

/// <summary>How the ground of each track goes: even waves or hills as luck has it, from the garage to behind the finish.</summary>
public static class Tracks
{
    /// <summary>In seconds, of a child who neither hurries nor dawdles.</summary>
    public static readonly float[] AverageTimes = [47, 61, 64, 67, 75];

    /// <summary>About where their goals stand.</summary>
    public static readonly float[] Goals = [363, 450, 499, 520, 589];

    /// <summary>The track on which it is always night.</summary>
    public const int Night = 4;

    static readonly int[] everything = [.. Enumerable.Range(0, 10)], inTunnels = [0, 4, 5, 6], atFinish = [9];

    /// <summary>By the number of the track; new ones for each race, since they remember it.</summary>
    public static List<TerrainRule> Rules(int track) => track switch
    {
        0 =>
        [
            Waves(0.2f, 5, 29, 30, -6),
            Waves(0.8f, 8, 95, 48, -4),
            Hills(1.2f, 7, 10, 130, 65, -4),
            Waves(1.3f, 9, 107, 54, -4),
            Waves(0.3f, 5, 59, 30, -3),
            Finish(),
        ],
        1 =>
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
        2 =>
        [
            Waves(0.2f, 5, 29, 30, -4),
            Waves(2.4f, 11, 153, 77, -8),
            Hills(2.6f, 9, 13, 170, 85, -7),
            Waves(2.6f, 12, 167, 84, -8),
            Waves(0.3f, 5, 49, 50, 0),
            Finish(),
        ],
        3 =>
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
        _ =>
        [
            Waves(0.4f, 5, 29, 30, -3),
            Waves(2.4f, 11, 131, 66, -5),
            Hills(3.8f, 12, 16, 160, 80, -4),
            Waves(3.2f, 13, 155, 78, -7),
            Hills(4, 12, 15, 150, 75, -4),
            Waves(0.3f, 5, 49, 50, 0),
            Finish(),
        ],
    };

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
