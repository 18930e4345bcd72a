namespace Pao.Racing;

/// <summary>Hangs behind a vehicle or another trailer on a hinge of its own. When it goes, all behind it go too.</summary>
public sealed class VehicleTrailer : Component
{
    public VehicleTrailer? myFollowingTrailer;
    public bool isDisconnected;

    Vector3 originPosition;

    public void DropTrailer()
    {
        if (isDisconnected) return;
        isDisconnected = true;
        if (myFollowingTrailer != null) myFollowingTrailer.DropTrailer();
        if (Get<HingeJoint2D>() is { } hinge) hinge.BreakForce = 0;
        foreach (VehicleTire wheel in GameObject.GetAllInChildren<VehicleTire>()) wheel.BreakWheel();
    }

    /// <summary>Back into line, after its vehicle was turned.</summary>
    public void Straighten() => (LocalPosition, GameObject.LocalAngle) = (originPosition, 0);

    protected override void Awake() => originPosition = LocalPosition;
}
