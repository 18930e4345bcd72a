namespace Pao.Engine;

/// <summary>
/// The outline of an object for physics and fingers. It belongs to the nearest <see cref="Rigidbody2D"/> on its object or above; without
/// one it is fixed in the world, wherever scripts put its object.
/// </summary>
public abstract partial class Collider2D : ColliderBase
{
    [Copied] float density = 1;
    [Copied] Vector2 offset;
    [Copied] PhysicsMaterial2D? material;

    /// <summary>Moves the outline away from the object's position.</summary>
    public Vector2 Offset { get => offset; set => Set(ref offset, value); }

    /// <summary>How heavy it is beside the other colliders of its body.</summary>
    public float Density { get => density; set => Set(ref density, value); }

    /// <summary>Null is a common material, neither smooth nor bouncy.</summary>
    public PhysicsMaterial2D? Material
    {
        get => material;
        set
        {
            material = value;
            TakeMaterial();
        }
    }

    /// <summary>Solid only for what comes from above, as the object is turned.</summary>
    public bool IsOneWay { get; set; }

    /// <summary>How fast its surface runs, like a belt: to the right along its upper side.</summary>
    public float SurfaceSpeed { get; set; }

    /// <summary>The body that it is part of; null when it is fixed in the world.</summary>
    public Rigidbody2D? Body => IsInSpace ? owner : GameObject.GetInParents<Rigidbody2D>();

    /// <summary>The box around it in the world, also while it is off.</summary>
    public RectF Bounds
    {
        get
        {
            World.Current.Space2D.Sync();
            return SolverBounds;
        }
    }

    /// <summary>True when a point of the world lies in it. Never while it is off.</summary>
    public bool Contains(Vector2 point) => World.Current.Space2D.Queries.IsIn(this, point);

    /// <summary>True while they touch or overlap.</summary>
    public bool IsTouching(Collider2D other) => Find(Physics2D.AllLayers, true).Contains(other);

    /// <summary>True while it touches anything on these layers, one bit each.</summary>
    public bool IsTouching(uint layers) => Find(layers, true).Count > 0;

    /// <summary>Fills the list with what touches it, its own body and what it ignores left out.</summary>
    public void OverlapAll(List<Collider2D> found, uint layers = Physics2D.AllLayers, bool triggers = true)
    {
        found.Clear();
        AddTouching(found, layers, triggers);
    }

    /// <summary>Lets two colliders pass through each other, and no longer report each other, or ends that.</summary>
    public void Ignore(Collider2D other, bool ignore = true)
    {
        if (ignore) (ignored ??= []).Add(other);
        else ignored?.Remove(other);
        if (ignore) (other.ignored ??= []).Add(this);
        else other.ignored?.Remove(this);
        Refilter();
    }

    public override bool IsHit(Camera camera, Vector2 screen)
    {
        Vector3 point = camera.ScreenToWorld(screen, camera.DistanceTo(Position));
        return Contains(new Vector2(point.X, point.Y));
    }

    public override RectF? ScreenArea(Camera camera)
    {
        (RectF box, float z) = (Bounds, Position.Z);
        return ScreenBox.Of(camera, new BoundingBox(new Vector3(box.Min, z), new Vector3(box.Right, box.Far, z)));
    }

    /// <summary>Hands over the outline in the object's own units, <see cref="Offset"/> included.</summary>
    private protected abstract void AddTo(ShapeBuilder shapes);

    internal void AddTouching(List<Collider2D> found, uint layers, bool triggers)
    {
        foreach (Collider2D other in Find(layers, triggers))
            if (!found.Contains(other))
                found.Add(other);
    }

    List<Collider2D> Find(uint layers, bool triggers) =>
        World.Current.Space2D.Queries.FindTouching(this,
            new QueryFilter2D(layers, triggers) { Asking = this, Gap = QueryFilter2D.RestingGap });
}
