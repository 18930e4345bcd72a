namespace Pao.Racing;

/// <summary>
/// A chick on a seat of its own, held by a hinge and a spring:
/// <code>
/// seated     sways with the vehicle; the second tap drops it, and so does a hard bump
/// dropped    flies laughing, lands, sits down and turns upright
/// put back   by a tap or by the vehicle's repair
/// </code>
/// </summary>
public sealed class DroppablePassengerBehaviour : ScreenPart, IPointerDown
{
    const float Sideways = 1.5f, Upright = 5, TurnPause = 0.01f, TurnShare = 0.1f, SafeTime = 2;

    /// <summary>It is drawn before the vehicle while it lies on the road.</summary>
    const int InFront = 70;

    const int TapsToDrop = 2;

    /// <summary>What throws it out and turns it over.</summary>
    public float ejectForce = 50, ejectTorque;

    /// <summary>Sits well, once it has landed.</summary>
    public PhysicsMaterial2D sittingPassengerMaterial = new(Friction: 1);

    public GameObject? collisionEffectPrefab;

    /// <summary>A landing faster than this bounces, and is cheered.</summary>
    public float effectMinimumForce = 7;

    public bool hasDropped, isSitting;

    /// <summary>However often it is tapped.</summary>
    public bool staysSeated;

    GameObject myOriginalParent = null!, myJointBackupObject = null!;
    Vector3 originalPosition;
    Quaternion originalRotation;
    SpringJoint2D mySpringJointBackup = null!;
    HingeJoint2D myHingeJointBackup = null!;
    int myTapCount;

    Rigidbody2D Body => Need<Rigidbody2D>();

    PassengerReactionsBehaviour myReactions => Need<PassengerReactionsBehaviour>();

    /// <summary>Its seat has gone.</summary>
    bool IsPassengerHostBroken => myOriginalParent == null || myOriginalParent.GetInParents<BreakableVehicleController>() is null;

    public bool IsPassengerBroken() => Get<HingeJoint2D>() is null;

    public void DropPassenger()
    {
        if (!hasDropped)
        {
            Log.Info("PASSENGER: Drop " + Name + "!");
            GameObject.SetParent(screen?.GameObject);
            foreach (Joint2D joint in GameObject.GetAll<Joint2D>()) joint.Destroy();
            GameObject.MoveInFront(InFront);
        }
        hasDropped = true;
        Body.AddForce(new Vector2(Chance.Float(-Sideways, Sideways), Sideways) * ejectForce);
        Body.AddTorque(ejectTorque);
        myReactions.PassengerLaugh();
    }

    /// <summary>Puts it back, and lets no bump throw it out again at once.</summary>
    public void RepairPassenger()
    {
        if (!IsPassengerBroken() || IsPassengerHostBroken) return;
        Log.Info("REPAIR: passenger " + Name);
        LiftBack();
        GameObject.Add<HingeJoint2D>(joint => Hold(joint, myHingeJointBackup));
        GameObject.Add<SpringJoint2D>(joint => Hold(joint, mySpringJointBackup));
        ShowEffect(myOriginalParent.GetInParents<BreakableVehicleController>()!.passengerRepairEffect, Position, GameObject);
        CallLater(nameof(EndSafety), SafeTime);

        static void Hold(Joint2D joint, Joint2D backup)
        {
            joint.CopyFrom(backup);
            joint.BreakForce = float.PositiveInfinity;
        }
    }

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        Log.Info("PASSENGER: Tap!");
        if (hasDropped) RepairPassenger();
        else if (++myTapCount >= TapsToDrop && !staysSeated)
        {
            DropPassenger();
            return;
        }
        myReactions.PassengerTap();
    }

    protected override void Start()
    {
        (myOriginalParent, originalPosition, originalRotation) = (GameObject.Parent!, LocalPosition, GameObject.LocalRotation);
        myJointBackupObject = new GameObject("JointBackup", GameObject);
        myJointBackupObject.Add<Rigidbody2D>(body => body.IsSimulated = false);
        myHingeJointBackup = BackUp(Need<HingeJoint2D>());
        mySpringJointBackup = BackUp(Need<SpringJoint2D>());
        myOriginalParent.GetInParents<BreakableVehicleController>()?.AddDroppablePassenger(this);
    }

    protected override void OnJointBreak2D(Joint2D joint)
    {
        if (!hasDropped) DropPassenger();
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (!IsPassengerBroken() || isSitting || !hasDropped) return;
        if (collision.RelativeVelocity.Length() > effectMinimumForce)
        {
            foreach (Vector2 point in collision.Points) ShowEffect(collisionEffectPrefab, new Vector3(point, 0));
            myReactions.PassengerCheer();
            return;
        }
        Log.Info("PASSENGER: Sit.");
        isSitting = true;
        myReactions.PassengerSit();
        Need<Collider2D>().Material = sittingPassengerMaterial;
        Body.Freeze = Freeze2D.Rotation;
        StartRoutine(TurnUpright());
    }

    T BackUp<T>(T joint) where T : Joint2D, new()
    {
        T backup = myJointBackupObject.Add(new T { Enabled = false });
        backup.CopyFrom(joint);
        return backup;
    }

    void LiftBack()
    {
        if (!hasDropped) return;
        StopAllRoutines();
        hasDropped = isSitting = false;
        Body.Freeze = Freeze2D.None;
        myReactions.PassengerReset();
        GameObject.SetParent(myOriginalParent);
        (LocalPosition, GameObject.LocalRotation) = (originalPosition, originalRotation);
        (Body.Velocity, Body.AngularVelocity) = (myOriginalParent.GetInParents<Rigidbody2D>()!.Velocity, 0);
        GameObject.MoveInFront(-InFront);
    }

    void EndSafety()
    {
        if (Get<HingeJoint2D>() is { } hinge) hinge.BreakForce = myHingeJointBackup.BreakForce;
        if (Get<SpringJoint2D>() is { } spring) spring.BreakForce = mySpringJointBackup.BreakForce;
    }

    IEnumerator<Wait> TurnUpright()
    {
        while (MathF.Abs(MathHelper.WrapAngle(MathHelper.ToRadians(GameObject.Angle))) > MathHelper.ToRadians(Upright))
        {
            GameObject.Rotation = Quaternion.Lerp(GameObject.Rotation, Quaternion.Identity, TurnShare);
            yield return Wait.Seconds(TurnPause);
        }
    }
}
