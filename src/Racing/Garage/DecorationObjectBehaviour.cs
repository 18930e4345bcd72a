namespace Pao.Racing;

/// <summary>A decoration that sits on a vehicle. Each kind has a behaviour of its own beside this one.</summary>
public sealed class DecorationObjectBehaviour : Component, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>Among all decorations.</summary>
    public int decorationIndex;

    public int myAttachPointIndex;

    /// <summary>Those by which it hangs on the vehicle. Without any it sits as if glued.</summary>
    public Joint2D[] myJoints = [];

    VehiclesController? myGarage;
    int? currentTouchID;

    public bool IsHeld => currentTouchID is not null;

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

    /// <summary>Only the garage lets it be taken off. On the road, whoever drags it drives the vehicle.</summary>
    protected override void Awake()
    {
        myGarage = GameObject.GetInParents<VehiclesController>();
        Enabled = myGarage is not null;
        if (Enabled) TouchArea.Ensure(GameObject);
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        if (IsHeld) return;
        Log.Info("DECORATION: Lift!");
        currentTouchID = gesture.Finger;
        foreach (Joint2D joint in myJoints) joint.Destroy();
        Get<Rigidbody2D>()?.IsSimulated = false;
        myGarage!.LiftDecoration(this);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (gesture.Finger == currentTouchID) Position = gesture.InWorld();
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (gesture.Finger != currentTouchID) return;
        currentTouchID = null;
        myGarage!.DropDecoration(this);
    }
}
