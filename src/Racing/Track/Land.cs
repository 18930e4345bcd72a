namespace Pao.Racing;

/// <summary>
/// A country to drive through. Its drawings have these pieces:
/// <code>
/// Track/NAME.svg            sky, far and near: the distance; road and hem: the ground; for tunnels also wall and ceiling
/// TrackChoice/rugs.svg      rug-NAME, to choose it by
/// </code>
/// </summary>
public sealed record Land(string Name)
{
    /// <summary>How many open it.</summary>
    public required int Candies { get; init; }

    /// <summary>Gives new rules for each race, since they remember it.</summary>
    public required Func<List<TerrainRule>> Ground { get; init; }

    /// <summary>About where the goal stands, which follows from the ground.</summary>
    public required float Goal { get; init; }

    /// <summary>In seconds, of a child who neither hurries nor dawdles.</summary>
    public required float AverageTime { get; init; }

    /// <summary>What stands beside the road only here.</summary>
    public required Func<ThingBuilder, LandThings> Things { get; init; }

    public required (CharacterType, CharacterType) Animals { get; init; }

    public required Weather Weather { get; init; }

    /// <summary>What floats in the air half way: a piece of "Track/air.svg".</summary>
    public required string Fluff { get; init; }

    /// <summary>What vehicles throw up from its ground: another such piece.</summary>
    public required string Dust { get; init; }

    /// <summary>Always.</summary>
    public bool IsNight { get; init; }
}
