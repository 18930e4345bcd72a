using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Pao.Engine;

public sealed partial class Rigidbody2D
{
    Pose2D before;
    Vector2? destination;

    /// <summary>
    /// Moves a kinematic body there within the next physics step, and takes along what rests on it. Placing the object jumps instead.
    /// </summary>
    public void MoveTo(Vector2 position)
    {
        if (this.Refuses(position, "place")) return;
        destination = position;
        WakeUp();
    }

    /// <summary>Puts a solver's body somewhere else. What touched it must learn that it is gone.</summary>
    internal static void Teleport(Body body, Vector2 position, float angle)
    {
        for (ContactEdge? edge = body.ContactList; edge is not null; edge = edge.Next) edge.Other.Awake = true;
        body.SetTransform(position, angle);
        body.Awake = true;
    }

    /// <summary>Follows the object if a script has moved it.</summary>
    internal void TakePlace()
    {
        isShifted = false;
        Pose2D now = Pose2D.Of(GameObject, seen.Angle);
        if (now == seen || !IsInSpace) return;
        Teleport(body, now.Position, body.Rotation + MathHelper.WrapAngle(now.Angle - seen.Angle));
        seen = now;
        before = new Pose2D(body.Position, body.Rotation);
        if ((freeze & Freeze2D.Position) != 0) NoteMass();
    }

    internal void Prepare(Vector2 gravity, float seconds)
    {
        before = new Pose2D(body.Position, body.Rotation);
        if (!body.Awake) return;
        if (destination is { } there && kind == BodyKind.Kinematic) body.LinearVelocity = (there - body.Position) / seconds;
        if (gravityScale != 1) body.ApplyForce(gravity * (gravityScale * mass), body.WorldCenter);
        // Only what could jump over something within a step is worth the careful search for its first contact.
        body.IsBullet = FindsFirstContact && body.LinearVelocity.LengthSquared() * seconds * seconds > reach * reach;
        body.IgnoreCCD = !body.IsBullet;
    }

    /// <summary>Puts the object where the solver has moved its body.</summary>
    internal void WritePlace()
    {
        if (!body.Awake && !isShifted) return;
        // What does not move by itself goes where its parent takes it.
        if (kind != BodyKind.Dynamic && body.LinearVelocity == Vector2.Zero && body.AngularVelocity == 0) return;
        if (destination is not null)
        {
            destination = null;
            body.LinearVelocity = Vector2.Zero;
        }

        Write(body.Position, body.Rotation);
    }

    /// <summary>Puts the object on the way from the body's last place to its present one.</summary>
    internal void Show(float part)
    {
        float turn = MathHelper.WrapAngle(body.Rotation - before.Angle);
        Write(Vector2.Lerp(before.Position, body.Position, part), before.Angle + turn * part);
    }

    void Write(Vector2 position, float angle)
    {
        Pose2D now = Pose2D.Of(GameObject, seen.Angle);
        float turn = MathHelper.WrapAngle(angle - now.Angle);
        if (turn != 0)
        {
            Quaternion rotation = Angles.AroundZ(MathHelper.ToDegrees(IsMirrored(GameObject.Parent) ? -turn : turn));
            GameObject.LocalRotation = Quaternion.Normalize(Quaternion.Concatenate(GameObject.LocalRotation, rotation));
        }
        if (now.Position != position) GameObject.Position = new Vector3(position, GameObject.Position.Z);
        seen = Pose2D.Of(GameObject, seen.Angle);
    }

    static bool IsMirrored(GameObject? o) => o is not null && o.WorldMatrix.M11 * o.WorldMatrix.M22 < o.WorldMatrix.M12 * o.WorldMatrix.M21;

    void Note()
    {
        if (isShifted) return;
        isShifted = true;
        World.Current.Space2D.Note(this);
    }
}
