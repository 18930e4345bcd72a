namespace Pao.Rooms.Attic;

/// <summary>
/// A sock that a finger takes off the line. Let go, it hangs at the free peg that it touches, is sucked into the machine, or falls.
/// What the machine has eaten grows back on the line.
/// </summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(PolygonCollider2D)), Requires(typeof(TargetJoint2D)), Requires(typeof(AudioSource))]
public sealed class Sock : Component, IPointerDown, IDrag, IPointerUp
{
    /// <summary>Socks pass by everything but pictures, which lie about on the same boards.</summary>
    public const int Layer = Picture.Layer;

    const float Underworld = -30, WayIntoPipe = 1.2f, MachineDelay = 0.3f;

    /// <summary>Off the line it is in front of everything.</summary>
    const int InFront = 1;

    public SockController sockController = null!;

    /// <summary>Loops while a finger holds it.</summary>
    public AudioSource dragLoopFX = null!;

    public Clip? grabSound, clickSound;
    public float sockRespawnTime = 10;

    PolygonCollider2D co = null!;
    Rigidbody2D rb = null!;
    TargetJoint2D joint = null!;
    SockHome? mySockHome;
    Vector3 origScale;
    int? finger;
    bool isSucked, isHome = true;

    public bool IsHanging => isHome && finger is null;

    bool OwnsPlace => mySockHome?.SockInPlace == this;

    /// <summary>Hangs there from now on, or comes back there.</summary>
    public void Take(SockHome home)
    {
        Leave();
        mySockHome = home;
        home.SockInPlace = this;
    }

    public void StartMachine() => sockController.sockMachineHolder.StartMachine();

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        if (finger is not null || IsCallPending(nameof(RespawnSock))) return;
        finger = gesture.Finger;
        this.StopTweens();
        (LocalScale, isHome) = (origScale, false);
        Vector3 grip = GameObject.ToLocal(gesture.WorldPoint(0));
        (rb.Kind, co.Enabled) = (BodyKind.Dynamic, true);
        joint.Anchor = new Vector2(grip.X, grip.Y);
        joint.Enabled = true;
        Get<Renderer>()!.SortingOrder = InFront;
        Get<AudioSource>()!.PlayOneShot(grabSound);
        dragLoopFX.Play();
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (gesture.Finger != finger) return;
        Vector3 point = gesture.WorldPoint(0);
        joint.Target = new Vector2(point.X, point.Y);
    }

    void IPointerUp.OnPointerUp(Gesture gesture)
    {
        if (gesture.Finger != finger) return;
        LetGo();
        if (isSucked)
        {
            DisappearIntoPipe();
            CallLater(nameof(StartMachine), MachineDelay);
            sockController.characterSompa.Trigger("Happy");
        }
        else if (isHome)
        {
            SnapToHome();
            Get<AudioSource>()!.PlayOneShot(clickSound);
        }
    }

    protected override void Awake()
    {
        (co, rb, joint) = (Get<PolygonCollider2D>()!, Get<Rigidbody2D>()!, Get<TargetJoint2D>()!);
        origScale = LocalScale;
        // A sock that has been hung up still owns its peg.
        (joint.Enabled, co.Enabled, co.ReportsSwitchingOff, rb.Kind) = (false, false, false, BodyKind.Kinematic);
        Physics2D.Layers.Set(0, Layer, false);
    }

    /// <summary>Whoever comes back finds it on the line.</summary>
    protected override void OnDisable()
    {
        if (finger is not null) LetGo();
        CancelCalls();
        if (OwnsPlace || sockController.RandomizeNewHome(this)) SnapToHome();
        LocalScale = origScale;
    }

    protected override void Update()
    {
        if (finger is null && isSucked) DisappearIntoPipe();
        if (Position.Y < Underworld) RespawnSock();
    }

    protected override void OnTriggerEnter2D(Collider2D other) => CheckSockLocation(other);

    protected override void OnTriggerStay2D(Collider2D other) => CheckSockLocation(other);

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other == sockController.sockMachineHit) isSucked = false;
        else if (OwnsPlace && other.GameObject == mySockHome!.GameObject)
        {
            isHome = false;
            Leave();
        }
    }

    /// <summary>It owns one peg at a time, so there is always one for each.</summary>
    void CheckSockLocation(Collider2D other)
    {
        if (!co.Enabled) return;
        if (other == sockController.sockMachineHit) isSucked = true;
        else if (finger is not null && !OwnsPlace && other.Get<SockHome>() is { SockInPlace: null } home)
        {
            Take(home);
            isHome = true;
        }
    }

    void Leave()
    {
        if (OwnsPlace) mySockHome!.SockInPlace = null;
    }

    void LetGo()
    {
        (finger, joint.Enabled) = (null, false);
        dragLoopFX.Stop();
    }

    void DisappearIntoPipe()
    {
        ResetSock();
        this.RotateBy(480, WayIntoPipe);
        this.ScaleTo(0, WayIntoPipe);
        this.MoveTo(sockController.sockMachineHit.Position, WayIntoPipe);
        CallLater(nameof(RespawnSock), sockRespawnTime);
    }

    void RespawnSock()
    {
        LocalScale = Vector3.Zero;
        if (!OwnsPlace && !sockController.RandomizeNewHome(this))
        {
            ResetSock();
            CallLater(nameof(RespawnSock), sockRespawnTime);
            return;
        }
        SnapToHome();
        this.ScaleTo(origScale, 1);
    }

    void SnapToHome()
    {
        ResetSock();
        this.StopTweens();
        Position = mySockHome!.Position;
        GameObject.Rotation = mySockHome.GameObject.Rotation;
        Get<Renderer>()!.SortingOrder = 0;
    }

    void ResetSock()
    {
        (rb.Kind, rb.Velocity, rb.AngularVelocity) = (BodyKind.Kinematic, Vector2.Zero, 0);
        (co.Enabled, isSucked, isHome) = (false, false, true);
    }
}
