using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Pao.Engine;

/// <summary>
/// The form of an object for 3D physics and fingers. It belongs to the nearest <see cref="Rigidbody3D"/> on its object or above; without
/// one it is fixed in the world, wherever scripts put its object.
/// </summary>
public abstract class Collider3D : ColliderBase
{
    const float Tolerance = 0.001f;

    [Copied] Vector3 center;
    [Copied] float friction = 0.4f, bounce;
    Rigidbody3D? owner;
    RigidBody? body;
    RigidBodyShape? shape;
    (Vector3 Position, Quaternion Rotation, Vector3 Scale) placeOnBody;

    /// <summary>In the object's own units.</summary>
    public Vector3 Center { get => center; set => Set(ref center, value); }

    /// <summary>0 slides like ice. The colliders of one body share that of the last.</summary>
    public float Friction { get => friction; set => Set(ref friction, value); }

    /// <summary>1 loses no speed.</summary>
    public float Bounce { get => bounce; set => Set(ref bounce, value); }

    /// <summary>The body that it is part of; null when it is fixed in the world.</summary>
    public Rigidbody3D? Body => IsInSpace ? owner : GameObject.GetInParents<Rigidbody3D>();

    /// <summary>The box around it in the world. Without extent while it is off.</summary>
    public BoundingBox Bounds
    {
        get
        {
            World.Current.Space3D.Sync();
            return shape is null ? new BoundingBox(Position, Position)
                : new BoundingBox(shape.WorldBoundingBox.Min.ToEngine(), shape.WorldBoundingBox.Max.ToEngine());
        }
    }

    internal override bool IsInSpace => shape is not null;

    internal override GameObject? BodyObject => owner is null || ReferenceEquals(owner.GameObject, GameObject) ? null : owner.GameObject;

    internal RigidBodyShape? Shape => shape;

    internal float SmallestExtent
    {
        get
        {
            JVector size = shape!.WorldBoundingBox.Max - shape.WorldBoundingBox.Min;
            return MathF.Min(size.X, MathF.Min(size.Y, size.Z));
        }
    }

    /// <summary>True when both hang on one body, or stand fixed on one object.</summary>
    internal bool BelongsWith(Collider3D other) =>
        body == other.body || owner is null && other.owner is null && ReferenceEquals(GameObject, other.GameObject);

    public override bool IsHit(Camera camera, Vector2 screen)
    {
        World.Current.Space3D.Sync();
        Ray ray = camera.ScreenRay(screen);
        return shape is not null && shape.RayCast(ray.Position.ToSolver(), ray.Direction.ToSolver(), out _, out _);
    }

    public override RectF? ScreenArea(Camera camera) => ScreenBox.Of(camera, Bounds);

    internal void LeaveSpace()
    {
        if (shape is null) return;
        World.Current.Space3D.Forget(this);
        if (owner is null) World.Current.Space3D.Solver.Remove(body!);
        else
        {
            body!.RemoveShape(shape, MassInertiaUpdateMode.Preserve);
            owner.Detach(this);
        }
        (body, shape) = (null, null);
    }

    private protected abstract RigidBodyShape Make(Vector3 scale);

    private protected override void Announce() => World.Current.Space3D.Note(this);

    private protected override void UpdateShape()
    {
        Vector3 at = GameObject.ToWorld(center), scale = GameObject.LossyScale;
        Quaternion rotation = GameObject.Rotation;
        if (!IsOn || MathF.Abs(scale.X * scale.Y * scale.Z) < 1e-9f)
        {
            LeaveSpace();
            return;
        }

        Rigidbody3D? nearest = FindOwner();
        bool staysOnBody = IsInSpace && ReferenceEquals(owner, nearest);
        if (nearest is not null)
        {
            var back = Quaternion.Conjugate(nearest.SolverBody!.Orientation.ToEngine());
            at = Vector3.Transform(at - nearest.SolverBody.Position.ToEngine(), back);
            rotation = Quaternion.Concatenate(rotation, back);
        }
        if (staysOnBody && !IsOutdated && Vector3.Distance(scale, placeOnBody.Scale) < Tolerance)
        {
            bool isSame = Vector3.Distance(at, placeOnBody.Position) < Tolerance
                && 1 - MathF.Abs(Quaternion.Dot(rotation, placeOnBody.Rotation)) < 1e-6f;
            if (isSame) return;
            if (nearest is null)
            {
                placeOnBody = (at, rotation, scale);
                Place(body!);
                return;
            }
        }

        LeaveSpace();
        (owner, placeOnBody, IsOutdated) = (nearest, (at, rotation, scale), false);
        shape = Make(scale);
        if (nearest is null)
        {
            body = World.Current.Space3D.Solver.CreateRigidBody();
            body.MotionType = MotionType.Static;
            Place(body);
        }
        else
        {
            body = nearest.SolverBody!;
            bool isCentered = at.Length() < Tolerance && MathF.Abs(rotation.W) > 1 - 1e-6f;
            if (!isCentered) shape = new TransformedShape(shape, at.ToSolver(), JMatrix.CreateFromQuaternion(rotation.ToSolver()));
        }
        body.AddShape(shape, MassInertiaUpdateMode.Preserve);
        (body.Friction, body.Restitution) = (friction, bounce);
        owner?.Attach(this);
        World.Current.Space3D.Know(this);
    }

    void Place(RigidBody fixedBody) =>
        (fixedBody.Position, fixedBody.Orientation) =
            (placeOnBody.Position.ToSolver(), Quaternion.Normalize(placeOnBody.Rotation).ToSolver());

    Rigidbody3D? FindOwner()
    {
        for (GameObject? o = GameObject; o is not null; o = o.Parent)
            if (o.Get<Rigidbody3D>() is { IsOn: true } found)
                return found;
        return null;
    }
}

public sealed class BoxCollider3D : Collider3D
{
    [Copied] Vector3 size = Vector3.One;

    public Vector3 Size { get => size; set => Set(ref size, value); }

    private protected override RigidBodyShape Make(Vector3 scale) =>
        new BoxShape(MathF.Abs(size.X * scale.X), MathF.Abs(size.Y * scale.Y), MathF.Abs(size.Z * scale.Z));
}

public sealed class SphereCollider3D : Collider3D
{
    [Copied] float radius = 0.5f;

    public float Radius { get => radius; set => Set(ref radius, value); }

    private protected override RigidBodyShape Make(Vector3 scale) =>
        new SphereShape(radius * MathF.Max(MathF.Abs(scale.X), MathF.Max(MathF.Abs(scale.Y), MathF.Abs(scale.Z))));
}
