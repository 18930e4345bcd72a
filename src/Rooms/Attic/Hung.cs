namespace Pao.Rooms.Attic;

/// <summary>
/// Something that a finger takes from its place. Let go, it hangs at the free place that it touches, is sucked into a machine, or falls.
/// Whatever was eaten or has fallen out of the world grows back in a free place.
/// </summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(TargetJoint2D)), Requires(typeof(AudioSource)), Requires(typeof(TakenAtOnce))]
public abstract class Hung<TPlace> : Component, IBeginDrag, IDrag, IEndDrag where TPlace : HungPlace
{
    /// <summary>What hangs passes by everything that doesn't.</summary>
    public const int Layer = 8;

    protected const float WayIntoMachine = 1.2f;

    const float Underworld = -30;

    /// <summary>Away from its place it is in front of everything.</summary>
    const int InFront = 1;

    TPlace? place;
    bool isHeld, isSucked, hasArrived;

    Collider2D Collider => field ??= Need<Collider2D>();
    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    TargetJoint2D Joint => field ??= Need<TargetJoint2D>();

    /// <summary>Just let go: whether it has come to a place since it was grabbed, not whether it never left one.</summary>
    public bool IsHome => hasArrived && !isHeld;

    protected Vector3 OrigScale { get; private set; }

    protected bool IsInPlace => place?.Holder == this;

    /// <summary>Of the machine.</summary>
    protected abstract Collider2D Mouth { get; }

    protected abstract float RespawnTime { get; }

    /// <summary>Hangs there from now on, or comes back there.</summary>
    public void Take(TPlace free)
    {
        Leave();
        (place, free.Holder, hasArrived) = (free, this, true);
    }

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        if (IsCallPending(nameof(Respawn))) return;
        (isHeld, hasArrived) = (true, false);
        OnGrabbed();
        Vector3 grip = GameObject.ToLocal(gesture.WorldPoint(0));
        (Body.Kind, Collider.Enabled) = (BodyKind.Dynamic, true);
        Joint.Anchor = new Vector2(grip.X, grip.Y);
        Joint.Enabled = true;
        GameObject.PutAt(InFront);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        Vector3 point = gesture.WorldPoint(0);
        Joint.Target = new Vector2(point.X, point.Y);
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (!isHeld) return;
        LetGo();
        OnDropped(isSucked);
    }

    protected override void Awake()
    {
        OrigScale = LocalScale;
        // What has been hung up still owns its place.
        Joint.Enabled = false;
        Collider.Enabled = false;
        Collider.ReportsSwitchingOff = false;
        Body.Kind = BodyKind.Kinematic;
        Physics2D.Layers.Set(0, Layer, false);
    }

    /// <summary>Whoever comes back finds it in its place.</summary>
    protected override void OnDisable()
    {
        if (isHeld) LetGo();
        this.StopTweens();
        CancelCalls();
        LocalScale = OrigScale;
        if (IsInPlace || FindPlace()) SnapToHome();
    }

    protected override void Update()
    {
        if (!isHeld && isSucked) Disappear();
        if (Position.Y < Underworld) Respawn();
    }

    protected override void OnTriggerEnter2D(Collider2D other) => Notice(other);

    protected override void OnTriggerStay2D(Collider2D other) => Notice(other);

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other == Mouth) isSucked = false;
        else if (other.GameObject == place?.GameObject) Leave();
    }

    /// <summary>Takes any free place. False when there is none.</summary>
    protected abstract bool FindPlace();

    protected abstract void OnGrabbed();

    /// <summary>No finger holds it any more, be it that the room was left.</summary>
    protected abstract void OnReleased();

    /// <summary>The finger let go of it, perhaps at the machine's mouth.</summary>
    protected abstract void OnDropped(bool isSucked);

    protected virtual void Disappear()
    {
        Rest();
        this.ScaleTo(0, WayIntoMachine);
        this.MoveTo(Mouth.Position, WayIntoMachine);
        CallLater(nameof(Respawn), RespawnTime);
    }

    protected virtual void OnRespawned() { }

    protected void SnapToHome()
    {
        Rest();
        this.StopTweens();
        Position = place!.Position;
        GameObject.Rotation = place.GameObject.Rotation;
        hasArrived = true;
        GameObject.PutAt(0);
    }

    /// <summary>It owns one place at a time, so there is always one for each.</summary>
    void Notice(Collider2D other)
    {
        if (!Collider.Enabled) return;
        if (other == Mouth) isSucked = true;
        else if (isHeld && !IsInPlace && other.Get<TPlace>() is { Holder: null } free) Take(free);
    }

    void Leave()
    {
        if (!IsInPlace) return;
        (place!.Holder, hasArrived) = (null, false);
    }

    void LetGo()
    {
        isHeld = Joint.Enabled = false;
        OnReleased();
    }

    void Respawn()
    {
        LocalScale = Vector3.Zero;
        if (!IsInPlace && !FindPlace())
        {
            Rest();
            CallLater(nameof(Respawn), RespawnTime);
            return;
        }
        SnapToHome();
        this.ScaleTo(OrigScale, 1);
        OnRespawned();
    }

    void Rest()
    {
        (isSucked, Collider.Enabled, Joint.Enabled) = (false, false, false);
        (Body.Kind, Body.Velocity, Body.AngularVelocity) = (BodyKind.Kinematic, Vector2.Zero, 0);
    }
}
