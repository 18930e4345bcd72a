namespace Pao.Racing;

/// <summary>One stretch of a track: how its ground goes up and down, and what may stand on it.</summary>
[Copied]
public sealed class TerrainRule
{
    public enum TerrainStyle
    {
        /// <summary>Between the lowest and the highest height by turns: even waves.</summary>
        Repeated,

        /// <summary>Each crest and dip as high as luck has it.</summary>
        Random,
    }

    public enum TerrainLength { Infinite, Fixed }

    public TerrainStyle SelectedTerrainStyle { get; set; }

    public TerrainLength SelectedTerrainLength { get; set; } = TerrainLength.Fixed;

    public float MinimumKeyVertexHeight { get; set; }

    public float MaximumKeyVertexHeight { get; set; }

    /// <summary>How far it is from a crest to the next dip.</summary>
    public float MinimumKeyVertexSpacing { get; set; }

    public float MaximumKeyVertexSpacing { get; set; }

    /// <summary>About how far apart the points of the curve between them are.</summary>
    public float CalculatedVertexSpacing { get; set; } = 0.8f;

    public float RuleLength { get; set; }

    /// <summary>How long one piece of ground is. Longer than the widest spacing.</summary>
    public float MeshLength { get; set; }

    /// <summary>Degrees; downhill is negative.</summary>
    public float Angle { get; set; }

    public bool IsTunnel { get; set; }

    public bool IsTunnelStart { get; set; }

    public bool IsTunnelEnd { get; set; }

    public bool IsRaceFinish { get; set; }

    /// <summary>Numbers of the <see cref="PrefabRule"/>s whose things may stand here.</summary>
    public int[] AllowedPrefabs { get; set; } = [];
}
