namespace Pao.Racing;

public sealed partial class VehicleTire
{
    const float BackupDelay = 0.1f;

    WheelJoint2D? myWheelJointBackup;
    GameObject origin = null!;
    Vector3 originPosition;

    public bool IsWheelBroken() => myWheelJoint == null;

    /// <summary>Lets the physics tear it off in its next step.</summary>
    public void BreakWheel()
    {
        if (!IsWheelBroken()) myWheelJoint!.BreakForce = 0;
    }

    /// <summary>Keeps a switched-off copy of its joint, to make a new one from.</summary>
    public void BackupMyWheelJoint()
    {
        if (myWheelJointBackup != null || IsWheelBroken()) return;
        myWheelJointBackup = GameObject.Add(new WheelJoint2D { Enabled = false });
        myWheelJointBackup.CopyFrom(myWheelJoint!);
        origin.GetInParents<BreakableVehicleController>()?.AddBreakableTire(this);
    }

    public void RepairWheel()
    {
        if (!IsWheelBroken() || origin == null || origin.Get<VehicleTrailer>() is { isDisconnected: true }) return;
        Log.Info("REPAIR: wheel " + Name);
        GameObject.SetParent(origin);
        (LocalPosition, GameObject.LocalAngle) = (originPosition, 0);
        (Body.Velocity, Body.AngularVelocity) = (myVehicleBody.Velocity, 0);
        myWheelJoint = origin.Add<WheelJoint2D>(joint => joint.CopyFrom(myWheelJointBackup!));
        GameObject.PunchScale(0.3f, 0.6f);
    }

    void RememberPlace()
    {
        (origin, originPosition) = (myWheelJoint!.GameObject, LocalPosition);
        CallLater(nameof(BackupMyWheelJoint), BackupDelay);
    }
}
