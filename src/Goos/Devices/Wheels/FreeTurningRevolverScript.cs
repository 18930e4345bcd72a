namespace Pao.Goos;

/// <summary>A wheel with paddles. It turns for as long as more of its buttons ask for one direction than for the other.</summary>
[Requires(typeof(HingeJoint2D))]
public class FreeTurningRevolverScript : Component
{
    /// <summary>A weak one gives way to goos that push against it.</summary>
    public float strength = 400;

    /// <summary>Seen while it turns; lies on the wheel's middle, and is mirrored when it turns against the clock.</summary>
    public GameObject? turnSymbol;

    /// <summary>How far that turns over with each step of physics: 1 is at once.</summary>
    public float symbolRotationSpeed = 1;

    /// <summary>Seen while it rests.</summary>
    public GameObject? machineOff;

    public ParticleSystem psys = null!;

    /// <summary>Hums while it turns.</summary>
    public AudioSource aud = null!;

    public Clip? startupSound, shutdownSound, runningLoopSound;

    int CwCount, CcwCount;
    bool isCw = true;
    float symbolWidth;
    Routine? startup;

    public bool IsMachineOn { get; private set; }

    /// <summary>Whether it moves while its machine is on.</summary>
    protected virtual bool GivesWay => true;

    public void ActivateCW() => Count(1, 0);

    public void DeactivateCW() => Count(-1, 0);

    public void ActivateCCW() => Count(0, 1);

    public void DeactivateCCW() => Count(0, -1);

    public void TurnCW() => Turn(1);

    public void TurnCCW() => Turn(-1);

    protected override void Awake()
    {
        symbolWidth = turnSymbol?.LocalScale.X ?? 0;
        Turn(0);
    }

    protected override void FixedUpdate()
    {
        if (turnSymbol is null) return;
        Vector3 size = turnSymbol.LocalScale;
        size.X = MathHelper.Lerp(size.X, isCw ? symbolWidth : -symbolWidth, symbolRotationSpeed);
        turnSymbol.LocalScale = size;
    }

    /// <param name="way">1 is clockwise, -1 the other way round, 0 is rest.</param>
    protected void Turn(int way)
    {
        bool wasOn = IsMachineOn;
        IsMachineOn = way != 0;
        if (IsMachineOn != wasOn) Switch();
        if (machineOff is not null) machineOff.IsActive = !IsMachineOn;
        Rigidbody2D body = Need<Rigidbody2D>();
        body.Kind = IsMachineOn && GivesWay ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (body.Kind == BodyKind.Dynamic) body.WakeUp();
        else (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        HingeJoint2D axis = Need<HingeJoint2D>();
        (axis.UsesMotor, axis.Motor) = (true, new JointMotor2D(way * turnSpeed, strength));
        if (IsMachineOn) isCw = way > 0;
        if (turnSymbol is not null) turnSymbol.IsActive = IsMachineOn;
    }

    protected void ForgetButtons() => (CwCount, CcwCount) = (0, 0);

    void Switch()
    {
        startup?.Stop();
        if (IsMachineOn)
        {
            startup = StartRoutine(StartUp());
            psys.Play();
            return;
        }
        aud.Stop();
        Sound.Play(shutdownSound);
        psys.Stop();
    }

    IEnumerator<Wait> StartUp()
    {
        Sound.Play(startupSound);
        yield return Wait.Seconds(startupSound?.Length ?? 0);
        (aud.Clip, aud.Loop) = (runningLoopSound, true);
        aud.Play();
    }

    void Count(int clockwise, int counterClockwise)
    {
        (CwCount, CcwCount) = (CwCount + clockwise, CcwCount + counterClockwise);
        Turn(Math.Sign(CwCount - CcwCount));
    }

    // No scene sets this.
    public float turnSpeed = 30;
}
