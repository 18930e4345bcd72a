namespace Pao.Platformer;

/// <summary>Turns by a step at each command. As a pendulum it turns one way, and next time only back.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class RevolverScript : Component
{
    public float stepAngle = 90, turnSpeed = 60;
    public bool isPendulum = true;

    /// <summary>Seen while it turns or somebody asks it to.</summary>
    public GameObject? machineOn;

    public Clip? turnSound;

    bool isTurning, hasSwungOut;
    int activationCount, direction;

    /// <summary>Where it stands, or will soon.</summary>
    public float TargetAngle { get; private set; }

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
        var body = Get<Rigidbody2D>()!;
        float rest = MathF.IEEERemainder(TargetAngle - GameObject.LocalAngle, 360) * direction;
        if (rest > turnSpeed * Time.FixedStep)
        {
            body.AngularVelocity = turnSpeed * direction;
            return;
        }
        body.AngularVelocity = 0;
        GameObject.LocalAngle = TargetAngle;
        isTurning = false;
        ShowMachine();
    }

    void Turn(int way)
    {
        activationCount++;
        ShowMachine();
        if (isTurning || isPendulum && hasSwungOut != way > 0) return;
        hasSwungOut = !hasSwungOut;
        (isTurning, direction) = (true, way);
        TargetAngle = (TargetAngle + way * stepAngle + 360) % 360;
        Sound.Play(turnSound);
    }

    void ShowMachine()
    {
        if (machineOn is not null) machineOn.IsActive = isTurning || activationCount > 0;
    }
}
