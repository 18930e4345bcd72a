namespace Pao.Racing;

/// <summary>What stands on the tracks, and how often. Terrain rules name a kind by its place in this list.</summary>
static class TrackThings
{
    public static List<PrefabRule> Rules(ThingBuilder things, CommonThings common, Land land)
    {
        LandThings own = land.Things(things);
        return
        [
            new(common.Candy, 15, 21) { Height = 1.2f, MinGroupSize = 2, MaxGroupSize = 3, GroupSpacing = 1.4f },
            new(common.Candy, 45, 60) { Height = 3.6f },
            new(common.Crystal, 110, 150) { Height = 3.2f },
            new(common.Ramp, 24, 32) { MinSlope = -11, MaxSlope = 1, MinDistance = 45, MatchGroundAngle = true, Length = 5 },
            new(Animal(land.Animals.Item1), 50, 70) { MinSlope = -12, MaxSlope = 12 },
            new(Animal(land.Animals.Item2), 50, 70) { MinSlope = -12, MaxSlope = 12, Delay = 28 },
            new(own.Small, 14, 22) { MaxGroupSize = 4, GroupSpacing = 1, MatchGroundAngle = true, MirrorXRandomly = true },
            new(own.Middle, 30, 45) { Delay = 7, MinSlope = -15, MaxSlope = 15 },
            new(own.Large, 80, 120) { Delay = -40, Length = 8, MinSlope = -10, MaxSlope = 4, MatchGroundAngle = true },
            new(own.Backdrop, 18, 30) { RandomScaleRangeMin = 0.8f, RandomScaleRangeMax = 1.3f },
        ];

        GameObject Animal(CharacterType type) => Animals.Make(type, things, common.AnimalCandy);
    }
}
