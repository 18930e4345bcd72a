namespace Pao.Engine;

/// <summary>A component that can be seen.</summary>
public abstract class Renderer : Component
{
    static readonly List<Renderer> enabled = [];

    [Copied] string sortingLayer = "Default";
    [Copied] int layerIndex = SortingLayers.IndexOf("Default");
    Material? own;

    /// <summary>All that may be seen, in no order.</summary>
    internal static List<Renderer> All => enabled;

    public string SortingLayer
    {
        get => sortingLayer;
        set => (sortingLayer, layerIndex) = (value, SortingLayers.IndexOf(value));
    }

    public int SortingOrder { get; set; }

    /// <summary>Shared with all that use it; null paints plainly.</summary>
    public Material? Material { get; set; }

    /// <summary>A copy of the material for this object alone, made when it is first asked for.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (own is null || own != Material) Material = own = Material?.Copy() ?? new Material();
            return own;
        }
    }

    /// <summary>The box around it in the world, also for picking and for leaving out what no camera sees.</summary>
    public abstract BoundingBox Bounds { get; }

    public virtual SortKey SortKey(Camera camera) =>
        new(layerIndex, SortingOrder, camera.DistanceTo(Position), GameObject.HierarchyIndex);

    /// <summary>Whether a finger touches its object there. Masks and steam can't be touched.</summary>
    internal virtual bool IsTangible => true;

    /// <summary>Whether one sees it in place of what is behind it. Light, tints, patterns, lines and what is nearly faded don't count.</summary>
    internal virtual bool IsOpaque => false;

    private protected bool HidesIn(Color color) => color.A >= Ink.Solid && Material is null or { Blend: BlendMode.Normal };

    /// <summary>Whether anything of it is painted there, or right beside: nobody hits an outline.</summary>
    internal virtual bool IsPaintedAt(in Ray sight) => IsBoxAt(sight);

    internal bool IsBoxAt(in Ray sight) => sight.Intersects(Bounds) is not null;

    /// <summary>Whether it belongs into this camera's picture at all, wherever it stands.</summary>
    internal virtual bool IsShownBy(Camera camera) =>
        !camera.ShowsScreenCanvases && (camera.Layers >> GameObject.Layer & 1) != 0;

    /// <summary>Hands its triangles to the painter. Called on the main thread, only where there is a window.</summary>
    internal abstract void Draw(Painter painter);

    protected override void OnEnable() => enabled.Add(this);

    protected override void OnDisable() => enabled.Remove(this);
}
