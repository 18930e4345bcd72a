namespace Pao.Racing;

/// <summary>A decoration that sits on a vehicle. Each kind has a behaviour of its own beside this one.</summary>
public sealed class DecorationObjectBehaviour : Component
{
    /// <summary>In a hand it is before the vehicle.</summary>
    const int Lifted = 100;

    public int myAttachPointIndex;

    /// <summary>Those by which it hangs on the vehicle. Without any it sits as if glued.</summary>
    public Joint2D[] myJoints = [];

    public void AttachSelf(DecorationAttachPoint point)
    {
        (myAttachPointIndex, point.isInUse) = (point.attachPointIndex, true);
        Rigidbody2D body = point.GameObject.GetInParents<Rigidbody2D>()!;
        // Not on the place itself, which wobbles.
        GameObject.SetParent(myJoints.Length > 0 ? body.GameObject : point.GameObject);
        (Position, GameObject.Rotation) = (point.Position, point.GameObject.Rotation);
        Vector3 place = body.GameObject.ToLocal(point.Position);
        foreach (Joint2D joint in myJoints) (joint.ConnectedBody, joint.ConnectedAnchor) = (body, new Vector2(place.X, place.Y));
    }

    /// <summary>A finger has it from now on.</summary>
    public void Detach()
    {
        foreach (Joint2D joint in myJoints) joint.Destroy();
        Get<Rigidbody2D>()?.IsSimulated = false;
        GameObject.MoveInFront(Lifted);
    }
}
