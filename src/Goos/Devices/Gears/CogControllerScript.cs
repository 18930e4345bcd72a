namespace Pao.Goos;

/// <summary>
/// A machine that moves a toothed door. Each press sends it to its other end, and until it has arrived no button answers.
/// It waits for whoever stands in the doorway.
/// </summary>
public sealed class CogControllerScript : Component
{
    static readonly uint goos = GooLayers.Solid & ~(1u << GooLayers.Wall);

    public CogSigilScript targetGear = null!;
    public Rigidbody2D targetDoor = null!;
    public Collider2D doorway = null!;
    public ParticleSystem dust = null!;

    /// <summary>Where the door stands when it is shut, and when it is open.</summary>
    public Vector2 shut, open;

    /// <summary>Of the door.</summary>
    public float speed = 4.5f;

    public int triggerLimit = 1;

    /// <summary>Whether its gear sits on the axle. Without, nothing moves but the gear.</summary>
    public bool gearPlaced = true;

    public Clip? endSound;

    /// <summary>It has come to its other end.</summary>
    public SceneEvent OnArrival { get; } = new();

    readonly List<GameObject> triggerList = [];
    int triggerCount;
    bool isMoving;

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
        if (triggerCount < triggerLimit && !isMoving) targetGear.SigilOff();
    }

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

    public void ChangeGearSpeed(float speed) => this.speed = speed;

    protected override void FixedUpdate()
    {
        if (!isMoving) return;
        Vector2 rest = Goal - targetDoor.Position.ToVector2();
        bool mustWait = !IsOpen && doorway.IsTouching(goos);
        targetDoor.Velocity = mustWait ? Vector2.Zero : Vector2.Normalize(rest) * MathF.Min(speed, rest.Length() / Time.FixedStep);
        if (rest.Length() < 0.02f) DoorLimitHit();
    }

    void StartWorking()
    {
        targetGear.SigilOn();
        if (!gearPlaced || isMoving) return;
        (isMoving, IsOpen) = (true, !IsOpen);
        targetGear.speed = -targetGear.speed;
        triggerList.Send(Messages.Lock);
    }

    void DoorLimitHit()
    {
        isMoving = false;
        targetDoor.Velocity = Vector2.Zero;
        targetGear.SigilOff();
        Sound.Play(endSound);
        dust.Emit(8);
        OnArrival.Invoke();
        triggerList.Send(Messages.Unlock);
    }
}
