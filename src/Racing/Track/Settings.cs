namespace Pao.Racing;

/// <summary>All that a track is made from.</summary>
[Copied]
public sealed class Settings
{
    public List<TerrainRule> Rules { get; set; } = [];

    /// <summary>What stands on the track. Terrain rules name them by their number here.</summary>
    public List<PrefabRule> PrefabRules { get; set; } = [];

    /// <summary>The ground that everybody drives on.</summary>
    public TrackPlane Front { get; set; } = new();

    /// <summary>Its edge, which lies over wheels and feet.</summary>
    public TrackPlane Detail { get; set; } = new();

    /// <summary>Behind the road in tunnels.</summary>
    public TrackPlane Wall { get; set; } = new();

    /// <summary>Above the road in tunnels.</summary>
    public TrackPlane Ceiling { get; set; } = new();

    /// <summary>How high anybody can jump in there.</summary>
    public float CeilingHeadroom { get; set; }

    public PhysicsMaterial2D FrontColliderMaterial { get; set; } = new(0.9f);

    public PhysicsMaterial2D CeilingColliderMaterial { get; set; } = new();

    /// <summary>How much flat road joins two stretches of different angles.</summary>
    public float CornerMeshWidth { get; set; } = 1;

    public GameObject? RaceFinishPrefab { get; set; }

    public GameObject? TunnelEntryPrefab { get; set; }

    public GameObject? TunnelExitPrefab { get; set; }
}

/// <summary>A band along the road.</summary>
[Copied]
public sealed class TrackPlane
{
    /// <summary>Repeats along the road; null where the track has no such band.</summary>
    public Sprite? Picture { get; set; }

    public float Height { get; set; }

    /// <summary>How far its upper edge lies above the road.</summary>
    public float Raised { get; set; }

    public int SortingOrder { get; set; }

    /// <summary>How often its picture fits where it would fit once.</summary>
    public Vector2 Tiling { get; set; } = Vector2.One;

    /// <summary>Of its picture, in degrees.</summary>
    public float Rotation { get; set; }

    /// <summary>Its picture hangs from the road's edge, however that climbs. Off, it lies level.</summary>
    public bool FollowsCurve { get; set; } = true;

    public bool IsDrawn { get; set; } = true;

    /// <summary>Of the ground and of ceilings: whether anybody can touch it.</summary>
    public bool HasCollider { get; set; } = true;
}
