namespace Pao.Goos;

/// <summary>
/// A machine that moves a toothed door. Each press sends it to its other end, and until it has arrived no button answers.
/// It waits for whoever stands in the doorway.
/// </summary>
public sealed class CogControllerScript : Component
{
    public required CogSigilScript targetGear;
    public required Rigidbody2D targetDoor;
    public required Collider2D doorway;
    public required GearDoorEffectScript effects;

    /// <summary>A second doorway, which the open door bars.</summary>
    public Collider2D? elsewhere;

    /// <summary>Run ahead of the door, and shove goos out of its way.</summary>
    public required GameObject gooColliders;

    /// <summary>Where the door stands when it is shut, and when it is open.</summary>
    public Vector2 shut, open;

    /// <summary>Of the door.</summary>
    public float speed = 4.5f;

    /// <summary>Otherwise the door stops where it is as soon as nobody presses any more.</summary>
    public bool lockTriggersOnActivation = true;

    /// <summary>Whether its gear sits on the axle. Without, nothing moves but the gear.</summary>
    public bool gearPlaced = true;

    readonly List<GameObject> triggerList = [];
    int triggerCount, lastLimitHitSenderID;
    bool isMoving, isMidway;

    /// <summary>It has come to its other end.</summary>
    public SceneEvent OnArrival { get; } = new();

    /// <summary>Or is about to be.</summary>
    public bool IsOpen { get; set; }

    Vector2 Goal => IsOpen ? open : shut;

    public void RegisterTrigger(GameObject button) => triggerList.Add(button);

    public void Activate()
    {
        triggerCount++;
        if (triggerCount >= triggerLimit) StartWorking();
    }

    public void Deactivate()
    {
        triggerCount--;
        if (triggerCount > 0) return;
        if (!gearPlaced) targetGear.ComeToStop();
        else if (!isMoving) targetGear.SigilOff();
        else if (!lockTriggersOnActivation) OverrideDoorStop();
    }

    /// <summary>It drives the door at once if somebody is just pressing.</summary>
    public void GearPlaced()
    {
        gearPlaced = true;
        if (triggerCount >= triggerLimit) StartWorking();
    }

    /// <summary>Off to its other end at once, whatever it is doing.</summary>
    public void OverrideActivation()
    {
        isMoving = false;
        StartWorking();
    }

    /// <summary>Stops where it is. It goes on from there next time.</summary>
    public void OverrideDoorStop()
    {
        if (isMoving) isMidway = true;
        MotorsOff();
    }

    /// <param name="speed">Of the door. Below 0 its gear is one that turns the other way round.</param>
    public void ChangeGearSpeed(float speed)
    {
        this.speed = MathF.Abs(speed);
        targetGear.speed = MathF.CopySign(targetGear.speed, speed);
    }

    /// <summary>The door has met something that ends its way.</summary>
    public void DoorLimitHit(int sender)
    {
        if (!isMoving || sender == lastLimitHitSenderID) return;
        lastLimitHitSenderID = sender;
        Arrive();
    }

    /// <summary>It stands at this end, or somewhere on the way there.</summary>
    internal void StandAjar(bool isOpen, Vector2 place)
    {
        (IsOpen, isMidway) = (isOpen, true);
        targetDoor.Position = new Vector3(place, 0);
    }

    protected override void FixedUpdate()
    {
        if (!isMoving) return;
        Vector2 rest = Goal - targetDoor.Position.ToVector2();
        bool mustWait = (IsOpen ? elsewhere : doorway)?.IsTouching(GooLayers.Goos) ?? false;
        targetDoor.Velocity = mustWait ? Vector2.Zero : Vector2.Normalize(rest) * MathF.Min(speed, rest.Length() / Time.FixedStep);
        if (rest.Length() < 0.02f) Arrive();
    }

    void StartWorking()
    {
        targetGear.SigilOn();
        if (!gearPlaced || isMoving) return;
        if (!isMidway)
        {
            IsOpen = !IsOpen;
            targetGear.speed = -targetGear.speed;
        }
        (isMoving, isMidway) = (true, false);
        effects.MoveStarted();
        if (lockTriggersOnActivation) triggerList.Send(Messages.Lock);
        TranslateGooCollider(0.5f);
    }

    void Arrive()
    {
        MotorsOff();
        OnArrival.Invoke();
        if (lockTriggersOnActivation) triggerList.Send(Messages.Unlock);
    }

    void MotorsOff()
    {
        if (isMoving) effects.MoveEnded();
        isMoving = false;
        targetDoor.Velocity = Vector2.Zero;
        targetGear.SigilOff();
        targetGear.StopGearSound();
        TranslateGooCollider(0);
    }

    /// <param name="far">Units before the edge that goes first.</param>
    void TranslateGooCollider(float far) =>
        gooColliders.MoveTo(Axis.X, IsOpen ? -far : far, seconds: 1, Ease.Linear, Space.Local);

    // No scene sets this.
    public int triggerLimit = 1;
}
