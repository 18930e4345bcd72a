namespace Pao.Goos;

/// <summary>A wheel with paddles. It turns for as long as more of its buttons ask for one direction than for the other.</summary>
[Requires(typeof(HingeJoint2D))]
public class FreeTurningRevolverScript : Component
{
    public float turnSpeed = 30;

    /// <summary>A weak one gives way to goos that push against it.</summary>
    public float strength = 400;

    /// <summary>Seen while it turns; lies on the wheel's middle, and is mirrored when it turns against the clock.</summary>
    public GameObject? turnSymbol;

    /// <summary>Seen while it rests.</summary>
    public GameObject? machineOff;

    public ParticleSystem steam = null!;
    public AudioSource aud = null!;
    public Clip? startupSound, shutdownSound, runningLoopSound;

    int CwCount, CcwCount;
    Routine? startup;

    public bool IsMachineOn { get; private set; }

    public void ActivateCW() => Count(1, 0);

    public void DeactivateCW() => Count(-1, 0);

    public void ActivateCCW() => Count(0, 1);

    public void DeactivateCCW() => Count(0, -1);

    public void TurnCW() => Turn(1);

    public void TurnCCW() => Turn(-1);

    protected override void Awake() => Turn(0);

    /// <param name="way">1 is clockwise, -1 the other way round, 0 is rest.</param>
    protected void Turn(int way)
    {
        bool wasOn = IsMachineOn;
        IsMachineOn = way != 0;
        if (IsMachineOn != wasOn) Switch();
        if (machineOff is not null) machineOff.IsActive = !IsMachineOn;
        Rigidbody2D body = Need<Rigidbody2D>();
        body.Kind = IsMachineOn ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (IsMachineOn) body.WakeUp();
        else (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        HingeJoint2D axis = Need<HingeJoint2D>();
        (axis.UsesMotor, axis.Motor) = (true, new JointMotor2D(way * turnSpeed, strength));
        if (turnSymbol is null) return;
        turnSymbol.IsActive = IsMachineOn;
        if (IsMachineOn) turnSymbol.LocalScale = new Vector3(way * MathF.Abs(turnSymbol.LocalScale.X), turnSymbol.LocalScale.Y, 1);
    }

    protected void ForgetButtons() => (CwCount, CcwCount) = (0, 0);

    void Switch()
    {
        startup?.Stop();
        if (IsMachineOn)
        {
            startup = StartRoutine(StartUp());
            steam.Play();
            return;
        }
        aud.Stop();
        aud.PlayOneShot(shutdownSound);
        steam.Stop();
    }

    IEnumerator<Wait> StartUp()
    {
        aud.PlayOneShot(startupSound);
        yield return Wait.Seconds(startupSound?.Length ?? 0);
        (aud.Clip, aud.Loop) = (runningLoopSound, true);
        aud.Play();
    }

    void Count(int clockwise, int counterClockwise)
    {
        (CwCount, CcwCount) = (CwCount + clockwise, CcwCount + counterClockwise);
        Turn(Math.Sign(CwCount - CcwCount));
    }
}
