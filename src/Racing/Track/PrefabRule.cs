namespace Pao.Racing;

/// <summary>How often, where and how one kind of thing stands on the track.</summary>
/// <param name="PrefabToClone">Switched off, somewhere in the scene.</param>
[Copied]
public sealed record PrefabRule(GameObject? PrefabToClone, float MinRepeatDistance, float MaxRepeatDistance)
{
    /// <summary>From the road, as the thing is turned.</summary>
    public Vector3 Offset { get; init; }

    /// <summary>Besides, as luck has it, between these two.</summary>
    public Vector3 randomOffsetRangeMin { get; init; }

    public Vector3 randomOffsetRangeMax { get; init; }

    /// <summary>For backdrops: what stands farther away is painted first.</summary>
    public bool autoAdjustSortingOrder { get; init; }

    public int MinGroupSize { get; init; } = 1;

    /// <summary>One more than ever stand together.</summary>
    public int MaxGroupSize { get; init; } = 2;

    /// <summary>From the first of a group to the second. Each further gap grows by as much.</summary>
    public float MinGroupSpacing { get; init; }

    public float MaxGroupSpacing { get; init; }

    /// <summary>Degrees; downhill is negative.</summary>
    public float MinSlope { get; init; } = -90;

    public float MaxSlope { get; init; } = 90;

    /// <summary>Whether it leans as the ground does.</summary>
    public bool MatchGroundAngle { get; init; }

    public bool mirrorXRandomly { get; init; }

    /// <summary>Its height goes with its width.</summary>
    public bool scaleUniform { get; init; } = true;

    public Vector2 randomScaleRangeMin { get; init; } = Vector2.One;

    public Vector2 randomScaleRangeMax { get; init; } = Vector2.One;

    /// <summary>None stand before.</summary>
    public float MinDistance { get; init; }

    /// <summary>None stand behind.</summary>
    public float MaxDistance { get; init; } = float.PositiveInfinity;

    /// <summary>How much later its distances begin to count, so that two kinds don't go in pairs.</summary>
    public float Delay { get; init; }

    /// <summary>How far it reaches to the right. All of that must allow it.</summary>
    public float Length { get; init; }

    /// <summary>To each side. Things that need some move on to where there is.</summary>
    public float Room { get; init; }

    /// <summary>What it takes to the right.</summary>
    internal float Reach => MathF.Max(Room, Length);

    /// <summary>Candies and what is far away stand in nobody's way.</summary>
    internal bool IsInTheAir => Length == 0 && Room == 0;

    /// <summary>Where the last one stands, or would stand if the ground had suited it.</summary>
    internal float? LastPrefabLocation { get; set; }

    internal float RepeatDistance => Chance.Float(MinRepeatDistance, MaxRepeatDistance);

    internal float GroupSpacing => Chance.Float(MinGroupSpacing, MaxGroupSpacing);

    internal Vector2 Scale
    {
        get
        {
            float x = Chance.Float(randomScaleRangeMin.X, randomScaleRangeMax.X);
            return new Vector2(x, scaleUniform ? x : Chance.Float(randomScaleRangeMin.Y, randomScaleRangeMax.Y));
        }
    }

    internal Vector3 Jitter => new(Chance.Float(randomOffsetRangeMin.X, randomOffsetRangeMax.X),
        Chance.Float(randomOffsetRangeMin.Y, randomOffsetRangeMax.Y), Chance.Float(randomOffsetRangeMin.Z, randomOffsetRangeMax.Z));

    internal int GroupSize => Chance.Next(MinGroupSize, MaxGroupSize);
}
