namespace Pao.Racing;

/// <summary>A decoration that sits on a vehicle. Each kind has a behaviour of its own beside this one.</summary>
public sealed class DecorationObjectBehaviour : Component
{
    /// <summary>Among all decorations.</summary>
    public int decorationIndex;

    public int myAttachPointIndex;

    /// <summary>Those by which it hangs on the vehicle. Without any it sits as if glued.</summary>
    public Joint2D[] myJoints = [];

    int? currentTouchID;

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

    /// <summary>A finger in the garage takes it off its place.</summary>
    public void Lift(Gesture gesture)
    {
        if (currentTouchID is not null || World.Scenes.Find<VehiclesController>() is not { } garage) return;
        Log.Info("DECORATION: Lift!");
        currentTouchID = gesture.Finger;
        foreach (Joint2D joint in myJoints) joint.Destroy();
        Get<Rigidbody2D>()?.IsSimulated = false;
        garage.HighlightDecorationDropPoints(true);
    }

    public void Follow(Gesture gesture)
    {
        if (gesture.Finger == currentTouchID) Position = gesture.InWorld();
    }

    public void LetGo(Gesture gesture)
    {
        if (gesture.Finger != currentTouchID) return;
        currentTouchID = null;
        World.Scenes.Find<VehiclesController>()!.DropDecoration(this);
    }
}
