namespace Pao.Racing;

/// <summary>How often, where and how one kind of thing stands on the track.</summary>
/// <param name="prefabToClone">Switched off, somewhere in the scene.</param>
[Copied]
public sealed class PrefabRule(GameObject? prefabToClone, float minRepeatDistance, float maxRepeatDistance)
{
    public GameObject? PrefabToClone { get; } = prefabToClone;

    /// <summary>Above the road, as the thing is turned.</summary>
    public float Height { get; init; }

    public int MinGroupSize { get; init; } = 1;

    /// <summary>One more than ever stand together.</summary>
    public int MaxGroupSize { get; init; } = 2;

    /// <summary>From the first of a group to the second. Each further gap grows by as much.</summary>
    public float GroupSpacing { get; init; }

    /// <summary>Degrees; downhill is negative.</summary>
    public float MinSlope { get; init; } = -90;

    public float MaxSlope { get; init; } = 90;

    /// <summary>Whether it leans as the ground does.</summary>
    public bool MatchGroundAngle { get; init; }

    public bool MirrorXRandomly { get; init; }

    public float RandomScaleRangeMin { get; init; } = 1;

    public float RandomScaleRangeMax { get; init; } = 1;

    /// <summary>None stand before.</summary>
    public float MinDistance { get; init; }

    /// <summary>How much later its distances begin to count, so that two kinds don't go in pairs.</summary>
    public float Delay { get; init; }

    /// <summary>How far it reaches to the right. All of that must allow it.</summary>
    public float Length { get; init; }

    /// <summary>Where the last one stands, or would stand if the ground had suited it.</summary>
    internal float? LastPrefabLocation { get; set; }

    internal float RepeatDistance => Chance.Float(minRepeatDistance, maxRepeatDistance);

    internal int GroupSize => Chance.Next(MinGroupSize, MaxGroupSize);
}
