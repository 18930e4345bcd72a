namespace Pao.Games.Climbing;

/// <summary>Somebody who hangs by two rubber arms.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(AudioSource))]
public sealed class StretchyCharacterController : Component
{
    public static StretchyCharacterController instance = null!;

    const float ArmDepth = 10, GiggleImpulse = 20, HeadHeight = 1.2f;

    public required GameObject leftHandGo, rightHandGo;
    public Vector3 leftHandStartPos, rightHandStartPos;
    public LineRenderer? leftHandLr, rightHandLr;

    /// <summary>Whether the body turns with the arms.</summary>
    public bool rotateBody;

    public required SpriteRenderer head;

    /// <summary>Calm, stretching, glad.</summary>
    public required List<Sprite> headSprites;

    public required SimpleAudio collectAudio, grabAudio, giggleAudio, stretchAudio;
    public required AudioSource stretchAudioSource;

    Vector3 startPos;

    public AudioSource audioSource => field ??= Need<AudioSource>();

    public StretchyLimb LeftHand => leftHandGo.Need<StretchyLimb>();

    public StretchyLimb RightHand => rightHandGo.Need<StretchyLimb>();

    public void InitCharController()
    {
        SetTouchable(true);
        // All of it: a body left behind at the top would be slung down by its own arms.
        LocalPosition = startPos;
        Need<Rigidbody2D>().Velocity = Vector2.Zero;
        (leftHandGo.LocalPosition, rightHandGo.LocalPosition) = (leftHandStartPos, rightHandStartPos);
        (leftHandLr, rightHandLr) = (leftHandGo.GetInChildren<LineRenderer>(true), rightHandGo.GetInChildren<LineRenderer>(true));
        LeftHand.HoldHere();
        RightHand.HoldHere();
    }

    public void EnableJoints() => leftHandGo.Need<SpringJoint2D>().Enabled = rightHandGo.Need<SpringJoint2D>().Enabled = true;

    public void Giggle()
    {
        Need<Rigidbody2D>().AddImpulse(new Vector2(0, GiggleImpulse));
        audioSource.Play(giggleAudio);
    }

    /// <summary>
    /// The one that is behind on its way up, or hangs free: the other one holds him. Where both hold on to one thing, the right hand covers
    /// the left one: a finger can take only that.
    /// </summary>
    public StretchyLimb HandBehind
    {
        get
        {
            if (!LeftHand.IsGrabbing || !RightHand.IsGrabbing) return LeftHand.IsGrabbing ? RightHand : LeftHand;
            return Along(RightHand) > Along(LeftHand) ? LeftHand : RightHand;
        }
    }

    /// <summary>Whoever pulls him up by his belly soon has one of his hands, but takes it from no other child.</summary>
    public void PullUp(Gesture gesture)
    {
        if (gesture.WorldPoint(ArmDepth).Y >= Position.Y + HeadHeight && !LeftHand.IsLed && !RightHand.IsLed)
            gesture.Take(HandBehind.GameObject);
    }

    public void LinerenderersActive(bool areShown) => leftHandLr!.Enabled = rightHandLr!.Enabled = areShown;

    public void HeadChanger(int id) => head.Sprite = headSprites[id is 1 or 2 ? id : 0];

    public float BodyAngle(StretchyLimb left, StretchyLimb right) => AngleOf(left.GameObject) + AngleOf(right.GameObject);

    protected override void Awake()
    {
        if (instance == null) instance = this;
        (startPos, leftHandStartPos, rightHandStartPos) = (LocalPosition, leftHandGo.LocalPosition, rightHandGo.LocalPosition);
    }

    /// <summary>The hands wait until the game lets them go.</summary>
    protected override void Start()
    {
        InitCharController();
        SetTouchable(false);
    }

    protected override void Update()
    {
        ShowArm(leftHandGo, leftHandLr);
        ShowArm(rightHandGo, rightHandLr);
    }

    protected override void FixedUpdate()
    {
        if (rotateBody) GameObject.Angle = BodyAngle(LeftHand, RightHand) + 180;
    }

    void ShowArm(GameObject hand, LineRenderer? arm)
    {
        if (arm == null) return;
        Vector3 wrist = arm.Position;
        arm.Points.Clear();
        arm.Points.AddRange([Position, new Vector3(wrist.X, wrist.Y, ArmDepth)]);
        hand.Need<SpriteRenderer>().FlipX = hand.LocalPosition.X < LocalPosition.X;
        hand.Angle = AngleOf(hand) - 90;
    }

    void SetTouchable(bool isTouchable)
    {
        foreach (GameObject hand in (GameObject[])[leftHandGo, rightHandGo, GameObject]) hand.Need<DragEvents>().Enabled = isTouchable;
    }

    static float Along(StretchyLimb hand) => StretchyTreeGenerator.instance.Along(hand.Position);

    /// <summary>In degrees, as seen from the body.</summary>
    float AngleOf(GameObject hand) => MathHelper.ToDegrees(MathF.Atan2(hand.Position.Y - Position.Y, hand.Position.X - Position.X));
}
