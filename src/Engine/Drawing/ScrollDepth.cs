namespace Pao.Engine;

/// <summary>A layer that scrolls slower (below 1, farther away) or faster than the scene, and shows only within it.</summary>
public sealed class ScrollDepth : Component
{
    static readonly List<ScrollDepth> enabled = [];

    [Copied] float shift;

    public float Depth { get; set; } = 1;

    /// <summary>The drawing it belongs to. It lies as drawn when the camera looks at the drawing's middle.</summary>
    public Artwork Artwork { get; set; } = null!;

    /// <summary>Brings all layers to where the main camera sees them now.</summary>
    internal static void PlaceAll()
    {
        if (enabled.Count == 0 || Camera.Main is not { } camera) return;
        foreach (ScrollDepth layer in enabled) layer.Place(camera);
    }

    /// <summary>False when something may reach beyond the drawing's edges.</summary>
    internal bool Holds(BoundingBox box)
    {
        BoundingBox scene = Artwork.Bounds;
        return box.Min.X >= scene.Min.X && box.Max.X <= scene.Max.X && box.Min.Y >= scene.Min.Y && box.Max.Y <= scene.Max.Y;
    }

    /// <summary>False beyond the drawing's edges, where a neighbouring scene lies.</summary>
    internal bool Shows(in Ray sight) => sight.Intersects(Artwork.Bounds) is not null;

    protected override void OnEnable() => enabled.Add(this);

    protected override void OnDisable() => enabled.Remove(this);

    void Place(Camera camera)
    {
        if (Artwork.GameObject.FindLocal(camera.Position) is not { } view) return;
        float wanted = view.X * (1 - Depth);
        if (wanted == shift) return;
        // Only the difference is added: scenes may move layers too.
        LocalPosition += new Vector3(wanted - shift, 0, 0);
        shift = wanted;
    }
}
