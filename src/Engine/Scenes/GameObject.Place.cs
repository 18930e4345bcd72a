namespace Pao.Engine;

/// <summary>Where it stands: in world units (100 design units), y up, z away from the viewer.</summary>
public sealed partial class GameObject
{
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix worldMatrix = Matrix.Identity;
    bool hasMoved = true;

    /// <summary>Its place in the world or its layer has changed. Comes once until the place is read again.</summary>
    internal event Action? Shifted;

    /// <summary>Set on objects of a canvas: their place then follows from its anchors.</summary>
    public RectTransform? Rect { get; private set; }

    /// <summary>Set while animations add to its place.</summary>
    internal Pose? Pose { get; set; }

    public Vector3 LocalPosition
    {
        get => Rect is null ? localPosition : new Vector3(Rect.LocalPlace, localPosition.Z);
        set
        {
            if (this.Refuses(value, "place")) return;
            localPosition = value;
            if (Rect is not null) Rect.LocalPlace = new Vector2(value.X, value.Y);
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (this.Refuses(value, "rotation")) return;
            localRotation = value;
            MarkMoved();
        }
    }

    /// <summary>Degrees counter-clockwise in the picture's plane.</summary>
    public float LocalAngle
    {
        get => localRotation.AngleZ();
        set => LocalRotation = Angles.AroundZ(value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (this.Refuses(value, "scale")) return;
            localScale = value;
            MarkMoved();
        }
    }

    /// <summary>From the object's own space to the world's.</summary>
    public ref readonly Matrix WorldMatrix
    {
        get
        {
            if (hasMoved)
            {
                worldMatrix = Matrix.CreateScale(localScale) * Matrix.CreateFromQuaternion(localRotation);
                worldMatrix.Translation = LocalPosition;
                if (parent is not null) worldMatrix *= parent.WorldMatrix;
                hasMoved = false;
            }
            return ref worldMatrix;
        }
    }

    /// <summary>Stays as it is under a parent that is squeezed to nothing: no place can be told from another there.</summary>
    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set
        {
            if (parent is null) LocalPosition = value;
            else if (!this.Refuses(value, "place") && parent.FindLocal(value) is { } local) LocalPosition = local;
        }
    }

    public Quaternion Rotation
    {
        get => parent is null ? localRotation : Quaternion.Concatenate(localRotation, parent.Rotation);
        set => LocalRotation = parent is null ? value : Quaternion.Concatenate(value, Quaternion.Inverse(parent.Rotation));
    }

    public float Angle
    {
        get => Rotation.AngleZ();
        set => Rotation = Angles.AroundZ(value);
    }

    /// <summary>Its scale in the world, as far as one can tell when turned ancestors are stretched unevenly.</summary>
    public Vector3 LossyScale
    {
        get => parent is null ? localScale : localScale * parent.LossyScale;
        set
        {
            Vector3 around = parent?.LossyScale ?? Vector3.One;
            LocalScale = new Vector3(Ratio(value.X, around.X), Ratio(value.Y, around.Y), Ratio(value.Z, around.Z));

            static float Ratio(float own, float outer) => outer == 0 ? own : own / outer;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    /// <summary>No number in what is squeezed to nothing.</summary>
    public Vector3 ToLocal(Vector3 world) => Vector3.Transform(world, Matrix.Invert(WorldMatrix));

    internal Ray ToLocal(in Ray ray)
    {
        Matrix toLocal = Matrix.Invert(WorldMatrix);
        return new Ray(Vector3.Transform(ray.Position, toLocal), Vector3.TransformNormal(ray.Direction, toLocal));
    }

    /// <summary>The same as a point; null in what is squeezed to nothing.</summary>
    public Vector3? FindLocal(Vector3 world) => ToLocal(world) is var local && float.IsFinite(local.LengthSquared()) ? local : null;

    /// <summary>Turns it by degrees around its own axes.</summary>
    public void Rotate(float x, float y, float z) =>
        LocalRotation = Quaternion.Concatenate(Angles.Euler(x, y, z), localRotation);

    /// <summary>Turns its z axis towards a point.</summary>
    /// <param name="up">Where its y axis leans to; null is the sky.</param>
    public void LookAt(Vector3 target, Vector3? up = null) => Rotation = Angles.Facing(target - Position, up ?? Vector3.UnitY);

    internal void MarkMoved()
    {
        // A moved ancestor implies moved descendants, so there is nothing below that still needs telling.
        if (hasMoved) return;
        hasMoved = true;
        Shifted?.Invoke();
        foreach (GameObject child in children)
            child.MarkMoved();
    }

    void PlaceInWorld(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        LossyScale = scale;
        Rotation = rotation;
        Position = position;
    }
}
