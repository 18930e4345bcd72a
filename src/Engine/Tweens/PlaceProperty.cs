/*
 * Reads and writes an object's position, scale or rotation, either relative to its parent, as it
 * is kept, or in world space through the two conversions. Without a parent both are the same.
 * Where there is a Pose, its Rest is used, so that tweens and animation don't overwrite each
 * other.
 */
namespace Pao.Engine;

/// <summary>A part of where an object stands, as three numbers, without what an animation adds to it.</summary>
sealed class PlaceProperty(
    PlacePart part, Func<GameObject, Vector3, Vector3>? toWorld = null, Func<GameObject, Vector3, Vector3?>? toLocal = null)
{
    /// <summary>
    /// PlaceTween compares properties by reference, so these shared ones must be used, not equal
    /// copies.
    /// </summary>
    public static readonly PlaceProperty
        LocalPosition = new(PlacePart.Position),
        Position = new(PlacePart.Position, (parent, value) => parent.ToWorld(value), (parent, value) => parent.FindLocal(value)),
        Scale = new(PlacePart.Scale),
        LocalRotation = new(PlacePart.Rotation),
        Rotation = new(PlacePart.Rotation,
            (parent, value) => Quaternion.Concatenate(Angles.Euler(value), parent.Rotation).ToEuler(),
            (parent, value) => Quaternion.Concatenate(Angles.Euler(value), Quaternion.Inverse(parent.Rotation)).ToEuler());

    public PlacePart Part => part;

    public static PlaceProperty PositionIn(Space space) => space == Space.Local ? LocalPosition : Position;

    public static PlaceProperty RotationIn(Space space) => space == Space.Local ? LocalRotation : Rotation;

    public Vector3 Get(GameObject o)
    {
        Vector3 value = GetLocal(o);
        return toWorld is null || o.Parent is null ? value : toWorld(o.Parent, value);
    }

    /// <summary>
    /// With a parent turned by 30 about z, a world angle of 90 is kept as 60.
    /// </summary>
    public void Set(GameObject o, Vector3 value)
    {
        if (toLocal is not null && o.Parent is not null)
        {
            // A refused value, or one without a counterpart in the parent's space, leaves the
            // object as it is.
            if (o.Refuses(value, "place") || toLocal(o.Parent, value) is not { } local) return;
            value = local;
        }
        if (o.Pose is { } pose) pose[part].Rest = value;
        else part.Set(o, value);
    }

    /// <summary>As the object keeps it, whatever moves around it.</summary>
    public Vector3 GetLocal(GameObject o) => o.Pose is { } pose ? pose[part].Rest : part.Get(o);
}
