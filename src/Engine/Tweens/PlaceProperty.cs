namespace Pao.Engine;

/// <summary>A part of where an object stands, as three numbers.</summary>
sealed class PlaceProperty(Func<GameObject, Vector3> get, Action<GameObject, Vector3> set, PlaceProperty? local = null)
{
    public static readonly PlaceProperty
        LocalPosition = new(o => o.LocalPosition, (o, value) => o.LocalPosition = value),
        Position = new(o => o.Position, (o, value) => o.Position = value, LocalPosition),
        Scale = new(o => o.LocalScale, (o, value) => o.LocalScale = value),
        LocalRotation = new(o => o.LocalRotation.ToEuler(), (o, value) => o.LocalRotation = Angles.Euler(value.X, value.Y, value.Z)),
        Rotation = new(o => o.Rotation.ToEuler(), (o, value) => o.Rotation = Angles.Euler(value.X, value.Y, value.Z), LocalRotation);

    /// <summary>The same thing as the object keeps it, whatever moves around it.</summary>
    public PlaceProperty Local => local ?? this;

    public bool IsAngle => Local == LocalRotation;

    public static PlaceProperty PositionIn(Space space) => space == Space.Local ? LocalPosition : Position;

    public static PlaceProperty RotationIn(Space space) => space == Space.Local ? LocalRotation : Rotation;

    public Vector3 Get(GameObject o) => get(o);

    public void Set(GameObject o, Vector3 value) => set(o, value);
}
