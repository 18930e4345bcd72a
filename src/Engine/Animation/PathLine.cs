namespace Pao.Engine;

/// <summary>A line in a scene that things move along: <c>duck.MoveAlong(pond, 4, Ease.Linear).Loop()</c></summary>
public sealed class PathLine : Component
{
    [Copied] Vector3[] points = [Vector3.Zero, Vector3.UnitX];
    [Copied] bool isSmooth = true, isClosed;
    Spline? spline;

    /// <summary>In the object's own space.</summary>
    public Vector3[] Points { get => points; set => Set(ref points, value); }

    public bool IsSmooth { get => isSmooth; set => Set(ref isSmooth, value); }

    public bool IsClosed { get => isClosed; set => Set(ref isClosed, value); }

    /// <summary>In the object's own space.</summary>
    public Spline Spline => spline ??= new Spline(points, isSmooth, isClosed);

    /// <summary>In the world, by the fraction of the way from 0 to 1.</summary>
    public Vector3 PositionAt(float fraction) => GameObject.ToWorld(Spline.PositionAt(fraction));

    public Vector3 DirectionAt(float fraction) => ToWorldDirection(Spline.DirectionAt(fraction));

    public Vector3 UpAt(float fraction) => ToWorldDirection(Spline.UpAt(fraction));

    /// <inheritdoc cref="Spline.Nearest"/>
    public float Nearest(Vector3 point, float from = 0, float reach = 1) => Spline.Nearest(GameObject.ToLocal(point), from, reach);

    Vector3 ToWorldDirection(Vector3 local) => Vector3.Normalize(Vector3.TransformNormal(local, GameObject.WorldMatrix));

    void Set<T>(ref T field, T value)
    {
        field = value;
        spline = null;
    }
}
