namespace Pao.Games.PresentRunner;

/// <summary>Rassel runs by steam, whistles when he jumps, and has a lid for presents.</summary>
static class Runner
{
    /// <summary>His boots sink in a little: the snow is painted over them.</summary>
    const float Size = 0.6f, Sunk = 0.07f;

    const float Width = 1, Height = 2, Weight = 5, Gravity = 3, JumpSpeed = 13.6f;

    const int Order = 5;

    static readonly Animation stand = new Animation("stand")
        .Scale("", Axis.Y, (0, 1), (0.25f, 0.97f), (0.5f, 1)).Move("tuft", Axis.Y, (0, 0), (0.1f, 0.12f), (0.25f, 0), (0.5f, 0)).Loop();

    static readonly Animation run = new Animation("run")
        .Rotate("leg-near", (0, 48), (0.17f, -52), (0.34f, 48)).Rotate("leg-far", (0, -52), (0.17f, 48), (0.34f, -52))
        .Rotate("arm-near", (0, -58), (0.17f, 50), (0.34f, -58)).Rotate("fore-arm-near", (0, 80))
        .Rotate("arm-far", (0, 50), (0.17f, -50), (0.34f, 50)).Rotate("fore-arm-far", (0, 70))
        .Move("figure", Axis.Y, (0, 0), (0.085f, 0.24f), (0.17f, 0), (0.255f, 0.24f), (0.34f, 0))
        .Rotate("torso", (0, -11), (0.17f, -7), (0.34f, -11))
        .Rotate("tail", (0, 50), (0.17f, 80), (0.34f, 50))
        .Move("tuft", Axis.Y, (0, 0), (0.085f, 0.2f), (0.17f, 0), (0.255f, 0.2f), (0.34f, 0)).Loop();

    static readonly Animation jump = Fly("jump").Rotate("figure", (0, 0), (0.2f, 6));

    static readonly Animation fall = new Animation("fall")
        .Rotate("leg-near", (0, -20), (0.12f, 14), (0.24f, -20)).Rotate("leg-far", (0, 26), (0.12f, -8), (0.24f, 26))
        .Rotate("arm-near", (0, -120), (0.12f, -88), (0.24f, -120)).Rotate("arm-far", (0, 120), (0.12f, 88), (0.24f, 120))
        .Move("tuft", Axis.Y, (0, 0.3f)).Loop();

    /// <summary>A somersault under full steam.</summary>
    static readonly Animation somersault = Fly("somersault").Rotate("", (0, 0), (0.5f, -360)).Show("steam", (0, true));

    public static PlayerController Build(SceneBuilder scene, Artwork hills, Slider progress, TrophyController trophy)
    {
        GameObject body = scene.Add("Runner", hills.GameObject);
        body.Tag = "Player";
        body.Position = new Vector3(0, PlatformManager.Height + Height / 2, 0);
        body.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, Mass = Weight, GravityScale = Gravity });
        body.Add(new BoxCollider2D { Size = new Vector2(Width, Height) });
        body.Add(new Raycaster
        {
            _layerMask = 1u << Village.GroundLayer,
            _BottomCastLeft = Origin(-0.4f, -0.3f),
            _BottomCastMiddle = Origin(0, -0.3f),
            _BottomCastRight = Origin(0.4f, -0.3f),
            _sideCastLow = Origin(0.4f, -0.6f),
            _sideCastMiddle = Origin(0.4f, 0),
            _sideCastTop = Origin(0.4f, 0.8f),
        });

        var figure = scene.Character("rassel", body);
        figure.LocalPosition = new Vector3(0, -Height / 2 - Sunk, 0);
        figure.LocalScale = new Vector3(Size, Size, 1);
        figure.GameObject.BringOut(Order);
        figure.Piece("shadow").IsActive = false;
        AddSteam(scene, hills, body);
        GameObject drawing = figure.drawing.GameObject;
        drawing.Add(new PlayerAnimationController { _playerAnimator = Teach(drawing.Add<Animator>()) });

        var player = body.Add(new PlayerController
        {
            _lenghtCounter = trophy._lenghtCounter,
            _trophyController = trophy,
            _lengthSlider = progress,
            _xVelocity = 5.2f,
            _maxVelocity = 8.4f,
            XAcceleration = 0.09f,
            _jumpForce = JumpSpeed * Weight,
            _cameraTarget = Origin(4.2f, 1.2f),
            _cameraTargetEnd = Origin(6.3f, 1.2f),
            _jumpAudioSource = scene.Add("whistle", body).Add<AudioSource>(),
            _doubleJumpAudioSource = scene.Add("steam", body).Add<AudioSource>(),
            _jumpSound = scene.Sound("jump-1"),
            _jumpSoundSecond = scene.Sound("jump-2"),
            _jumpSoundThird = scene.Sound("jump-3"),
            _doubleJumpSound = scene.Sound("steam-1"),
            _doubleJumpSoundSecond = scene.Sound("steam-2"),
            _doubleJumpSoundThird = scene.Sound("steam-3"),
            _bumpSound = scene.Source(body, "bump"),
            _endSound = scene.Source(body, "home"),
            _dieSound = scene.Source(body, "tumble"),
            _bumpParticles = AddSnow(scene, hills, body),
        }, p => p._cameraTarget.Add<CameraTargetOffsetter>());
        body.Add(new SnowBath { player = player, figure = figure, splash = scene.Source(body, "flump") });
        body.Add(new Eagerness { player = player, figure = figure });
        return player;

        GameObject Origin(float x, float y)
        {
            GameObject origin = scene.Add("origin", body);
            origin.LocalPosition = new Vector3(x, y, 0);
            return origin;
        }
    }

    /// <summary>A sound of its own place, so that it never cuts off another.</summary>
    public static AudioSource Source(this SceneBuilder scene, GameObject parent, string sound) =>
        scene.Add(sound, parent).AddSound(scene.Sound(sound));

    static Animator Teach(Animator animator)
    {
        animator.Parameter("Idle", 1);
        animator.Parameter("RunSpeed");
        animator.State("stand", stand).To("run").Unless("Idle").Fade(0.15f);
        // Whoever runs over an edge runs on in the air.
        AnimatorState running = animator.State("run", run).SpeedBy("SpeedMultiplier"), jumping = animator.State("jump", jump),
            falling = animator.State("fall", fall);
        running.To("stand").When("Idle").Fade(0.2f);
        foreach (AnimatorState state in (ReadOnlySpan<AnimatorState>)[running, jumping, falling])
            state.To("somersault").When("DoubleJump").Fade(0.04f);
        running.To("jump").When("Jump").Fade(0.05f);
        jumping.To("fall").WhenBelow("FallSpeed", -1).Fade(0.15f);
        foreach (AnimatorState state in (ReadOnlySpan<AnimatorState>)[jumping, falling, animator.State("somersault", somersault)])
            state.To("run").Unless("Jump").Fade(0.08f);
        return animator;
    }

    static Animation Fly(string name) => new Animation(name)
        .Rotate("leg-near", (0, 0), (0.12f, -58)).Rotate("leg-far", (0, 0), (0.12f, 34))
        .Rotate("arm-near", (0, 0), (0.12f, -130)).Rotate("arm-far", (0, 0), (0.12f, 130))
        .Move("tuft", Axis.Y, (0, 0), (0.08f, 0.7f), (0.5f, 0.4f)).Lasts(0.5f);

    static void AddSteam(SceneBuilder scene, Artwork hills, GameObject body)
    {
        GameObject lid = scene.Add("puffs", body);
        lid.LocalPosition = new Vector3(-0.1f, Height / 2 + 0.1f, 0);
        lid.Add(new ParticleSystem
        {
            Sprite = hills.Piece("puff").Need<SpriteRenderer>().Sprite,
            Rate = 5,
            Lifetime = (0.7f, 1.1f),
            Speed = (0.8f, 1.6f),
            Direction = (80, 120),
            Drag = 1,
            SortingOrder = Order - 1,
            Size = (0.5f, 0.8f),
            SizeOverLife = [0.25f, 0.8f, 1.1f],
            AlphaOverLife = [0.75f, 0.6f, 0],
        });
    }

    static ParticleSystem AddSnow(SceneBuilder scene, Artwork hills, GameObject body)
    {
        GameObject boots = scene.Add("snow", body);
        boots.LocalPosition = new Vector3(0, -Height / 2, 0);
        return boots.Add(new ParticleSystem
        {
            Sprite = hills.Piece("flake").Need<SpriteRenderer>().Sprite,
            SingleBurst = 14,
            Duration = 0.3f,
            PlaysByItself = false,
            SortingOrder = Village.Front,
            Lifetime = (0.3f, 0.7f),
            Speed = (1.5f, 4.5f),
            Direction = (25, 155),
            Gravity = 9,
            Size = (0.12f, 0.3f),
            Area = new Vector2(0.9f, 0),
            AlphaOverLife = [1, 1, 0],
        });
    }
}
