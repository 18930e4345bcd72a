namespace Pao.Goos;

/// <summary>Turns by a step at each command. As a pendulum it turns one way, and next time only back.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class RevolverScript : Component
{
    public float turnSpeed = 60;
    public bool isPendulum = true;

    /// <summary>Seen while it turns or somebody asks it to.</summary>
    public GameObject? machineOn;

    /// <summary>Seen while it rests.</summary>
    public GameObject? machineOff;

    public Clip? turnSound, stuckSound;

    /// <summary>It doesn't turn while a goo stands in one of these.</summary>
    public Collider2D[] doorways = [];

    /// <summary>
    /// At multiples of so many degrees its doorways lead nowhere: whoever was swept into one is let out by the next turn. 0 is nowhere.
    /// </summary>
    public float deadEnds;

    readonly List<Collider2D> inTheWay = [];
    bool isTurning, hasSwungOut;
    int activationCount, direction;

    /// <summary>Where it stands, or will soon.</summary>
    public float targetAngle { get; private set; }

    public void TurnCW() => Turn(-1);

    public void TurnCCW() => Turn(1);

    public void Deactivate()
    {
        activationCount--;
        ShowMachine();
    }

    protected override void FixedUpdate()
    {
        if (!isTurning) return;
        var body = Need<Rigidbody2D>();
        float rest = MathF.IEEERemainder(targetAngle - GameObject.LocalAngle, 360) * direction;
        if (rest > turnSpeed * Time.FixedStep)
        {
            body.AngularVelocity = turnSpeed * direction;
            return;
        }
        body.AngularVelocity = 0;
        GameObject.LocalAngle = targetAngle;
        isTurning = false;
        ShowMachine();
    }

    void Turn(int way)
    {
        activationCount++;
        ShowMachine();
        if (isTurning || isPendulum && hasSwungOut != way > 0) return;
        if ((deadEnds == 0 || targetAngle % deadEnds != 0) && Array.Exists(doorways, IsTaken))
        {
            Sound.Play(stuckSound);
            GameObject.ShakeRotation(1.5f, 0.3f);
            return;
        }
        hasSwungOut = !hasSwungOut;
        (isTurning, direction) = (true, way);
        targetAngle = (targetAngle + way * stepAngle + 360) % 360;
        Sound.Play(turnSound);
    }

    bool IsTaken(Collider2D doorway)
    {
        doorway.OverlapAll(inTheWay, GooLayers.Goos);
        return inTheWay.Count > 0;
    }

    void ShowMachine()
    {
        bool isOn = isTurning || activationCount > 0;
        if (machineOn is not null) machineOn.IsActive = isOn;
        if (machineOff is not null) machineOff.IsActive = !isOn;
    }

    // No scene sets this.
    public float stepAngle = 90;
}
