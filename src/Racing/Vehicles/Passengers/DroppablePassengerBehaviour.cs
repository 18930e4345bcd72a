namespace Pao.Racing;

/// <summary>
/// A chick on a seat of its own, held by a hinge and a spring:
/// <code>
/// seated     sways with the vehicle; the second tap drops it, and so does a hard bump
/// dropped    flies laughing, lands, sits down and turns upright
/// put back   by a tap or by the vehicle's repair
/// </code>
/// </summary>
public sealed class DroppablePassengerBehaviour : Component, IPointerDown
{
    const float EjectForce = 50, Sideways = 1.5f, Upright = 5, TurnPause = 0.01f, TurnShare = 0.1f, SafeTime = 2;

    /// <summary>It is drawn before the vehicle while it lies on the road.</summary>
    const int InFront = 70;

    const int TapsToDrop = 2;

    /// <summary>Sits well, once it has landed.</summary>
    static readonly PhysicsMaterial2D sitting = new(Friction: 1);

    public GameObject? collisionEffectPrefab;

    /// <summary>A landing faster than this bounces, and is cheered.</summary>
    public float effectMinimumForce = 7;

    public bool hasDropped, isSitting;

    /// <summary>However often it is tapped.</summary>
    public bool staysSeated;

    GameObject seat = null!, backups = null!;
    Vector3 originalPosition;
    Quaternion originalRotation;
    SpringJoint2D springBackup = null!;
    HingeJoint2D hingeBackup = null!;
    int taps;

    Rigidbody2D Body => Need<Rigidbody2D>();

    PassengerReactionsBehaviour Reactions => Need<PassengerReactionsBehaviour>();

    /// <summary>Its seat has gone.</summary>
    bool IsPassengerHostBroken => seat == null || seat.GetInParents<BreakableVehicleController>() is null;

    public bool IsPassengerBroken() => Get<HingeJoint2D>() is null;

    public void DropPassenger()
    {
        if (!hasDropped)
        {
            Log.Info("PASSENGER: Drop " + Name + "!");
            GameObject.SetParent(World.Scenes.Find<SceneBehaviour>()?.GameObject);
            foreach (Joint2D joint in GameObject.GetAll<Joint2D>()) joint.Destroy();
            MoveInFront(InFront);
        }
        hasDropped = true;
        Body.AddForce(new Vector2(Chance.Float(-Sideways, Sideways), Sideways) * EjectForce);
        Reactions.PassengerLaugh();
    }

    /// <summary>Puts it back, and lets no bump throw it out again at once.</summary>
    public void RepairPassenger()
    {
        if (!IsPassengerBroken() || IsPassengerHostBroken) return;
        Log.Info("REPAIR: passenger " + Name);
        LiftBack();
        GameObject.Add<HingeJoint2D>(joint => Hold(joint, hingeBackup));
        GameObject.Add<SpringJoint2D>(joint => Hold(joint, springBackup));
        seat.GetInParents<BreakableVehicleController>()!.passengerRepairEffect.ShowEffect(Position, GameObject);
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
        else if (++taps >= TapsToDrop && !staysSeated)
        {
            DropPassenger();
            return;
        }
        Reactions.PassengerTap();
    }

    protected override void Start()
    {
        (seat, originalPosition, originalRotation) = (GameObject.Parent!, LocalPosition, GameObject.LocalRotation);
        backups = new GameObject("JointBackup", GameObject);
        backups.Add<Rigidbody2D>(body => body.IsSimulated = false);
        hingeBackup = BackUp(Need<HingeJoint2D>());
        springBackup = BackUp(Need<SpringJoint2D>());
        seat.GetInParents<BreakableVehicleController>()?.AddDroppablePassenger(this);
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
            foreach (Vector2 point in collision.Points) collisionEffectPrefab.ShowEffect(new Vector3(point, 0));
            Reactions.PassengerCheer();
            return;
        }
        Log.Info("PASSENGER: Sit.");
        isSitting = true;
        Reactions.PassengerSit();
        Need<Collider2D>().Material = sitting;
        Body.Freeze = Freeze2D.Rotation;
        StartRoutine(TurnUpright());
    }

    T BackUp<T>(T joint) where T : Joint2D, new()
    {
        T backup = backups.Add<T>(copy => copy.Enabled = false);
        backup.CopyFrom(joint);
        return backup;
    }

    void LiftBack()
    {
        if (!hasDropped) return;
        StopAllRoutines();
        hasDropped = isSitting = false;
        Body.Freeze = Freeze2D.None;
        Reactions.PassengerReset();
        GameObject.SetParent(seat);
        (LocalPosition, GameObject.LocalRotation) = (originalPosition, originalRotation);
        (Body.Velocity, Body.AngularVelocity) = (seat.GetInParents<Rigidbody2D>()!.Velocity, 0);
        MoveInFront(-InFront);
    }

    void EndSafety()
    {
        if (Get<HingeJoint2D>() is { } hinge) hinge.BreakForce = hingeBackup.BreakForce;
        if (Get<SpringJoint2D>() is { } spring) spring.BreakForce = springBackup.BreakForce;
    }

    IEnumerator<Wait> TurnUpright()
    {
        while (MathF.Abs(MathHelper.WrapAngle(MathHelper.ToRadians(GameObject.Angle))) > MathHelper.ToRadians(Upright))
        {
            GameObject.Rotation = Quaternion.Lerp(GameObject.Rotation, Quaternion.Identity, TurnShare);
            yield return Wait.Seconds(TurnPause);
        }
    }

    void MoveInFront(int steps)
    {
        foreach (Renderer renderer in GameObject.GetAllInChildren<Renderer>(includeInactive: true)) renderer.SortingOrder += steps;
    }
}
