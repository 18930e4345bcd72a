namespace Pao.Racing;

/// <summary>How often, where and how one kind of thing stands on the track.</summary>
[Copied]
public sealed class PrefabRule
{
    /// <summary>Switched off, somewhere in the scene.</summary>
    public GameObject? PrefabToClone { get; set; }

    /// <summary>From the road, as the thing is turned.</summary>
    public Vector2 Offset { get; set; }

    public float MinRepeatDistance { get; set; }

    public float MaxRepeatDistance { get; set; }

    public int MinGroupSize { get; set; } = 1;

    /// <summary>One more than ever stand together.</summary>
    public int MaxGroupSize { get; set; } = 1;

    /// <summary>From the first of a group to the second. Each further gap grows by as much.</summary>
    public float GroupSpacing { get; set; }

    /// <summary>Degrees; downhill is negative.</summary>
    public float MinSlope { get; set; } = -90;

    public float MaxSlope { get; set; } = 90;

    /// <summary>Whether it leans as the ground does.</summary>
    public bool MatchGroundAngle { get; set; }

    public bool MirrorXRandomly { get; set; }

    public float RandomScaleRangeMin { get; set; } = 1;

    public float RandomScaleRangeMax { get; set; } = 1;

    /// <summary>None stand before.</summary>
    public float MinDistance { get; set; }

    /// <summary>Where the last one stands, or would stand if the ground had suited it.</summary>
    internal float? LastPrefabLocation { get; set; }

    internal float RepeatDistance => Chance.Float(MinRepeatDistance, MaxRepeatDistance);

    internal int GroupSize => MinGroupSize == MaxGroupSize ? MinGroupSize : Chance.Next(MinGroupSize, MaxGroupSize);
}
