namespace Pao.Rooms.Attic;

/// <summary>
/// A framed picture. A finger takes it off the wall; let go, it falls, unless it is held at a free nail or the heart machine's mouth.
/// Whatever was eaten or has fallen out of the world grows back in its place, with another image.
/// </summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(BoxCollider2D)), Requires(typeof(TargetJoint2D)), Requires(typeof(AudioSource))]
public sealed class Picture : Component, IPointerDown, IDrag, IPointerUp
{
    /// <summary>Pictures pass by everything that isn't theirs.</summary>
    public const int Layer = 8;

    const float Underworld = -30;

    /// <summary>Off the wall it is in front of everything.</summary>
    const int InFront = 1;

    public PictureController pictureController = null!;
    public HeartMachineController heartMachine = null!;
    public Collider2D heartMachineHit = null!;

    /// <summary>Shows the image.</summary>
    public SpriteRenderer sheet = null!;

    public Clip[] pictureGrabSfx = [], pictureDropSfx = [], pictureShakeSfx = [];
    public Clip? pictureSpawnSfx;
    public float pictureRespawnTime = 2, minWiggleInterval = 3;

    BoxCollider2D co = null!;
    Rigidbody2D rb = null!;
    TargetJoint2D joint = null!;
    AudioSource audioSource = null!;
    PictureHome? myPictureHome;
    Texture? image;
    Vector3 origScale;
    RectF sheetArea;
    int? finger;
    bool isSucked, isHome = true;
    float timer;

    public bool IsHome => isHome;

    /// <summary>Hangs there from now on, or comes back there.</summary>
    public void Take(PictureHome home)
    {
        Leave();
        myPictureHome = home;
        home.PictureInPlace = this;
    }

    /// <summary>Keeps what it shows when there is nothing else.</summary>
    public void AssignNewTexture(bool prio)
    {
        if (pictureController.AssignTextureToImage(prio) is not { } fresh) return;
        pictureController.DeleteTextureFromList(image);
        image = fresh;
        sheet.Sprite = Passepartout.Fill(image, sheetArea);
    }

    void IPointerDown.OnPointerDown(Gesture gesture)
    {
        if (finger is not null || IsCallPending(nameof(RespawnPicture))) return;
        finger = gesture.Finger;
        this.StopTweens("shake");
        isHome = false;
        Vector3 point = gesture.WorldPoint(0);
        Vector3 grip = GameObject.ToLocal(point);
        (rb.Kind, co.Enabled) = (BodyKind.Dynamic, true);
        joint.Anchor = new Vector2(grip.X, grip.Y);
        joint.Enabled = true;
        SetOrder(InFront);
        PlayAny(pictureGrabSfx);
        heartMachine.SetIndicatorLightGreen();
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
        PlayAny(pictureDropSfx);
        if (isSucked) DisappearIntoMachine();
        else if (IsInPlace)
        {
            SnapToHome();
            DoWiggle();
        }
    }

    protected override void Awake()
    {
        (co, rb, joint, audioSource) = (Get<BoxCollider2D>()!, Get<Rigidbody2D>()!, Get<TargetJoint2D>()!, Get<AudioSource>()!);
        (origScale, sheetArea) = (LocalScale, sheet.Area);
        (joint.Enabled, co.Enabled, co.ReportsSwitchingOff, rb.Kind) = (false, false, false, BodyKind.Kinematic);
        Physics2D.Layers.Set(0, Layer, false);
    }

    /// <summary>Whoever comes back finds it on the wall.</summary>
    protected override void OnDisable()
    {
        if (finger is not null) LetGo();
        this.StopTweens();
        CancelCalls();
        LocalScale = origScale;
        if (IsInPlace || pictureController.RandomizeNewHome(this)) SnapToHome();
    }

    protected override void Update()
    {
        if (finger is null && isSucked) DisappearIntoMachine();
        if (Position.Y < Underworld) RespawnPicture();
        timer += Time.Delta;
        if (!isHome || timer <= minWiggleInterval) return;
        timer += Chance.Next(-1, 2) - minWiggleInterval;
        if (Chance.Next(5) == 0)
        {
            PlayAny(pictureShakeSfx);
            DoWiggle();
        }
    }

    protected override void OnTriggerEnter2D(Collider2D other) => Notice(other);

    protected override void OnTriggerStay2D(Collider2D other) => Notice(other);

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other == heartMachineHit) isSucked = false;
        else if (other.Get<PictureHome>() is { } home && home == myPictureHome) Leave();
    }

    bool IsInPlace => myPictureHome?.PictureInPlace == this;

    void Notice(Collider2D other)
    {
        if (!co.Enabled) return;
        if (other == heartMachineHit) isSucked = true;
        else if (!IsInPlace && other.Get<PictureHome>() is { PictureInPlace: null } home) Take(home);
    }

    void Leave()
    {
        if (IsInPlace) myPictureHome!.PictureInPlace = null;
    }

    void LetGo()
    {
        (finger, joint.Enabled) = (null, false);
        heartMachine.SetIndicatorLightRed();
    }

    void DisappearIntoMachine()
    {
        Rest();
        this.RotateTo(0, 0.3f);
        this.ScaleTo(0, 1.2f);
        this.MoveTo(heartMachineHit.Position, 1.2f);
        CallLater(nameof(RespawnPicture), pictureRespawnTime);
        heartMachine.IncreaseEnergylevel();
    }

    void RespawnPicture()
    {
        LocalScale = Vector3.Zero;
        if (!IsInPlace && !pictureController.RandomizeNewHome(this))
        {
            Rest();
            CallLater(nameof(RespawnPicture), pictureRespawnTime);
            return;
        }
        SnapToHome();
        AssignNewTexture(prio: false);
        this.ScaleTo(origScale, 1);
        audioSource.PlayOneShot(pictureSpawnSfx);
    }

    void SnapToHome()
    {
        Rest();
        this.StopTweens();
        Position = myPictureHome!.Position;
        GameObject.Rotation = myPictureHome.GameObject.Rotation;
        isHome = true;
        SetOrder(0);
    }

    void Rest()
    {
        (isSucked, co.Enabled, joint.Enabled) = (false, false, false);
        (rb.Kind, rb.Velocity, rb.AngularVelocity) = (BodyKind.Kinematic, Vector2.Zero, 0);
    }

    void DoWiggle() => this.ShakeRotation(5, 2).Named("shake");

    void SetOrder(int order)
    {
        foreach (Renderer renderer in GameObject.GetAllInChildren<Renderer>()) renderer.SortingOrder = order;
    }

    void PlayAny(Clip[] clips)
    {
        if (clips.Length > 0) audioSource.PlayOneShot(Chance.Pick(clips));
    }
}
