namespace Pao.Games.Climbing;

/// <summary>Pytt as he hangs on the tree.</summary>
static class Climber
{
    const int Arms = 4, Body = 5, Hands = 7;

    const float Weight = 4, HandReach = 0.75f, ArmLength = 2.1f, ArmWidth = 0.27f;

    /// <summary>Where the hands hang at first.</summary>
    public const float Holds = 1.4f;

    static readonly Color fur = new(190, 128, 80);

    public static StretchyCharacterController Build(SceneBuilder scene, Artwork parts)
    {
        GameObject player = scene.Add("Player"), body = parts.Piece("pytt").PutAt(Body);
        body.SetParent(player);
        body.LocalPosition = new Vector3(0, -0.7f, 0);
        body.IsActive = true;
        body.Add(new Rigidbody2D { Mass = Weight, Freeze = Freeze2D.Rotation, Drag = 0.6f });
        body.Add(new Dangling { legs = [parts.Piece("leg-near"), parts.Piece("leg-far")] });

        GameObject left = AddHand(scene, parts, player, body, "Left hand", -0.85f),
            right = AddHand(scene, parts, player, body, "Right hand", 0.85f);
        var pytt = body.Add(new StretchyCharacterController
        {
            leftHandGo = left,
            rightHandGo = right,
            head = parts.Piece("head").Need<SpriteRenderer>(),
            headSprites = [.. new[] { "head", "head-stretching", "head-glad" }.Select(face => Trunk.Picture(parts, face))],
            stretchAudioSource = scene.Add("sound of stretching", player).Add<AudioSource>(),
            collectAudio = new SimpleAudio(scene.Sound("crunch-1"), scene.Sound("crunch-2")),
            grabAudio = new SimpleAudio(scene.Sound("creak-1"), scene.Sound("creak-2"), scene.Sound("creak-3")),
            giggleAudio = new SimpleAudio(scene.Sound("giggle")),
            stretchAudio = new SimpleAudio(scene.Sound("stretch")) { looping = true, volume = new(0.35f, 0.35f) },
        });
        (pytt.LeftHand.otherHand, pytt.RightHand.otherHand) = (pytt.RightHand, pytt.LeftHand);
        body.OnDrag(pytt, (p, gesture) => p.PullUp(gesture));
        body.OnPress(pytt, p => p.HeadChanger(2)).OnRelease(pytt, p => p.HeadChanger(0)).OnTap(pytt, p => p.Giggle());
        scene.Add("lookout", player).Add(new Lookout { climber = body });
        return pytt;
    }

    /// <summary>What the camera follows.</summary>
    public static Lookout LookoutOf(StretchyCharacterController pytt) => pytt.GameObject.Parent!.GetInChildren<Lookout>()!;

    static GameObject AddHand(SceneBuilder scene, Artwork parts, GameObject player, GameObject body, string name, float x)
    {
        GameObject hand = scene.Add(name, player);
        hand.LocalPosition = new Vector3(x, Holds, 0);
        hand.Add(new SpriteRenderer { SortingOrder = Hands });
        hand.Add(new Rigidbody2D { Kind = BodyKind.Kinematic });
        hand.Add(new CircleCollider2D { Radius = HandReach, IsTrigger = true });
        hand.Add(new SpringJoint2D
        {
            ConnectedBody = body.Get<Rigidbody2D>(),
            Distance = ArmLength,
            Frequency = 0.9f,
            Damping = 0.3f,
        });
        var limb = hand.Add(new StretchyLimb
        {
            hand = Trunk.Picture(parts, "hand-open"),
            handGrabbing = Trunk.Picture(parts, "hand-grabbing"),
            gravityScale = 1.5f,
        });
        hand.Add<TakenAtOnce>();
        hand.OnDragStart(limb, (l, _) => l.OnTouchStart()).OnDrag(limb, (l, gesture) => l.OnDrag(gesture))
            .OnDragEnd(limb, (l, _) => l.OnTouchUp());
        scene.Add("arm", hand).Add(new LineRenderer
        {
            Color = fur,
            Width = ArmWidth,
            UsesWorldSpace = true,
            HasRoundEnds = true,
            SortingOrder = Arms,
        });
        return hand;
    }
}

/// <summary>Legs that swing behind whatever the body does.</summary>
public sealed class Dangling : Component
{
    const float Most = 40, DegreesPerSpeed = 7, Softness = 0.35f;

    public required GameObject[] legs;

    float angle, speed;

    protected override void Update()
    {
        float wanted = Math.Clamp(-Need<Rigidbody2D>().Velocity.X * DegreesPerSpeed, -Most, Most);
        angle = Damping.Towards(wanted, angle, ref speed, Softness, Time.Delta);
        for (int i = 0; i < legs.Length; i++) legs[i].LocalAngle = angle * (1 - 0.3f * i);
    }
}

/// <summary>An open mouth before his smile, as wide as his voice is loud. His other faces show their teeth.</summary>
public sealed class Lips : Component
{
    /// <summary>Softer than this he just smiles: the teeth of his smile would show below a narrower mouth.</summary>
    const float Soft = 0.15f;

    public required StretchyCharacterController climber;
    public required AudioSource voice;

    protected override void Update()
    {
        float loudness = climber.head.Sprite == climber.headSprites[0] ? voice.GetPeak(512) : 0;
        GameObject.LocalScale = new Vector3(1, loudness < Soft ? 0 : 1 + loudness / 2, 1);
    }
}

/// <summary>A place a little above the climber, never below the meadow, and less far to the side.</summary>
public sealed class Lookout : Component
{
    const float Ahead = 1.4f, Lowest = 0.4f, Sideways = 0.5f;

    public required GameObject climber;

    public void Look() =>
        Position = new Vector3(climber.Position.X * Sideways, MathF.Max(Lowest, climber.Position.Y + Ahead), 0);

    protected override void Update() => Look();
}
