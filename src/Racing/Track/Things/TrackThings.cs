namespace Pao.Racing;

/// <summary>What stands on the tracks, and how often. Terrain rules name a kind by its place in this list.</summary>
static class TrackThings
{
    public static List<PrefabRule> Rules(ThingBuilder things, CommonThings common, Land land)
    {
        LandThings own = land.Things(things);
        return
        [
            new(common.Candy, 15, 21)
                { Offset = new(0, 1.2f, 0), MinGroupSize = 2, MaxGroupSize = 3, MinGroupSpacing = 1.4f, MaxGroupSpacing = 1.4f },
            new(common.Candy, 45, 60) { Offset = new(0, 3.6f, 0) },
            new(common.Crystal, 110, 150) { Offset = new(0, 3.2f, 0) },
            new(common.Ramp, 24, 32) { MinSlope = -11, MaxSlope = 1, MinDistance = 45, MatchGroundAngle = true, Length = 5 },
            new(Animal(land.Animals.Item1), 50, 70) { Room = 1.4f, MinSlope = -12, MaxSlope = 12 },
            new(Animal(land.Animals.Item2), 50, 70) { Room = 1.4f, MinSlope = -12, MaxSlope = 12, Delay = 28 },
            new(own.Small, 14, 22) { Room = 0.4f, MaxGroupSize = 4, MinGroupSpacing = 0.9f, MaxGroupSpacing = 1.2f, MatchGroundAngle = true,
                mirrorXRandomly = true },
            new(own.Middle, 30, 45) { Room = 1.3f, Delay = 7, MinSlope = -15, MaxSlope = 15 },
            new(own.Large, 80, 120) { Room = 3, Delay = -40, Length = 8, MinSlope = -10, MaxSlope = 4, MatchGroundAngle = true },
            new(own.Backdrop, 18, 30) { scaleUniform = false, randomScaleRangeMin = new(0.85f, 0.8f), randomScaleRangeMax = new(1.2f, 1.3f),
                randomOffsetRangeMin = new(-2, -0.45f, 0), randomOffsetRangeMax = new(2, -0.15f, 0.5f), autoAdjustSortingOrder = true },
            new(Wayside.MakeStand(things), 120, 170) { Room = 2, Delay = -60, MaxDistance = land.Goal - 12, MinSlope = -12, MaxSlope = 12 },
            new(own.Extra, 45, 70) { Room = 1.6f, Delay = -15, MinSlope = -14, MaxSlope = 14 },
        ];

        GameObject Animal(CharacterType type) => Animals.Make(type, things, common.AnimalCandy);
    }
}
