using Mox.Kaprio.Easings;
using Mox.Kaprio.TweenIT;
using Pao.Rooms.Props;

namespace Pao.Rooms.Attic;

/// <summary>A shelf of toys that were wound up for the last time long ago, and a spider who feels whatever is touched.</summary>
static class TinToys
{
    static readonly EasingDefinition steady = new(EEasingType.Linear);

    static readonly Color[] paints = [new(245, 142, 108), new(255, 224, 143), new(169, 214, 196), new(166, 211, 220), new(238, 157, 152)];

    /// <summary>The one in front looks larger, and both look where they ride.</summary>
    static readonly Animation ride = Rider(Rider(new Animation("ride"), "merry-pig", 1), "merry-hare", -1)
        .Rotate("merry-roof", (0, -2), (1, 2), (2, -2)).Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        AddJack(scene, room);
        AddPinwheel(scene, room);

        GameObject merry = room.Piece("merry");
        merry.AddSound(scene.Sound("merry-go-round")).Loop = true;
        merry.Add<Animator>(a => a.State("ride", ride));
        merry.AddOnTap<ToggleLoopingAnimation>(m => m.ToggleAnimation());

        GameObject dolls = room.Piece("dolls");
        dolls.AddSound(scene.Sound("dolls"));
        // Who taps the largest on its head finds the smallest there, too.
        dolls.Add(new TouchArea { Area = new RectF(-0.55f, 0, 1.1f, 1.5f) });
        dolls.AddOnTap(new GameObjectSwitcher
        {
            gos = [.. Enumerable.Range(1, 4).Select(i => room.Piece($"doll-{i}"))],
        }, d => d.ChangeGo());

        GameObject spider = room.Piece("web-spider");
        spider.Add(new ShakeTween
        {
            _shakeAmplitude = new Vector3(0.07f, 0.05f, 0),
            _varyingDuration = 0.5f,
            _startWhenActivated = false,
            _easing = steady,
        });
        spider.Add<StartTweenOnTouch>();
        spider.AddSound(scene.Sound("web-spider"));
        spider.AddOnTap<PlayAttachedAudio>(s => s.PlayAudio());
    }

    /// <summary>Head and spring: pull it, and let go.</summary>
    static void AddJack(SceneBuilder scene, Artwork room)
    {
        GameObject head = room.Piece("jack-head"), spring = room.Piece("jack-spring"), hand = scene.Add("jack-hand", room.Piece("jack"));
        hand.Position = head.Position;
        head.Add(new SmoothFollowTarget { target = hand, smoothTime = 0.07f });
        spring.Add(new RotateRelativeTo { other = head, offsetDegrees = -90 });
        spring.Add(new ScaleRelativeTo { other = head, offset = -1.46f });
        spring.Need<SpriteRenderer>().Enabled = false;
        GameObject wire = scene.Add("jack-wire", spring);
        wire.Add(new LineRenderer { Width = 0.06f, UsesWorldSpace = true });
        wire.Add(new Windings { spring = spring, length = 0.54f });
        wire.Add(new DimAtNight { day = new(0xFF, 0xE0, 0x8F), night = new(0x77, 0x78, 0x87) });

        AudioSource creak = spring.AddSound(scene.Sound("jack-stretches"));
        creak.Loop = true;
        var pitch = spring.Add(new ChangePitchOnDrag
        {
            audioSource = creak,
            baseTransform = spring,
            movingTransform = head,
            pitchDampFactor = 2,
        });
        var jack = head.Add(new JackInTheBox { hand = hand, creak = creak, pitch = pitch, boing = scene.Sound("jack-boings") });
        room.Piece("jack-box").Add<TouchArea>();
        room.Piece("jack-box").OnTap(jack, j => j.Nod());
    }

    /// <summary>Each spin mixes another colour.</summary>
    static void AddPinwheel(SceneBuilder scene, Artwork room)
    {
        GameObject sails = room.Piece("pinwheel-sails"), wheel = room.Piece("pinwheel");
        var spin = sails.Add(new RotateTween
        {
            _randomRotationStep = true,
            _varyingRandomStep = new VaryingFloat(-1300, 700),
            _varyingDuration = 2.4f,
            _startWhenActivated = false,
            _easing = new EasingDefinition(EEasingType.CubicOut),
        });
        var paint = sails.Add(new SpriteColorTween
        {
            _targetColors = [.. paints],
            _varyingDuration = 1.2f,
            _startWhenActivated = false,
            _easing = steady,
        });
        wheel.AddSound(scene.Sound("pinwheel"));
        wheel.AddOnTap<PlayAttachedAudio>(w => w.PlayAudio());
        wheel.OnTap(spin, s => s.Run(false, 0)).OnTap(paint, p => p.Run(false, 0));
    }

    /// <param name="side">1 for who begins in front, -1 for who begins behind.</param>
    static Animation Rider(Animation round, string who, int side)
    {
        const float wide = 0.32f, near = 1, far = 0.72f;
        (float first, float second) = side > 0 ? (near, far) : (far, near);
        return round
            .Move(who, Axis.X, (0, -0.6f * wide * side), (0.7f, wide * side, Ease.InOutSine), (1.7f, -wide * side, Ease.InOutSine),
                (2, -0.6f * wide * side, Ease.InSine))
            .Scale(who, Axis.X, (0, first * side), (0.67f, first * side), (0.73f, -second * side), (1.67f, -second * side),
                (1.73f, first * side), (2, first * side))
            .Scale(who, Axis.Y, (0, first), (0.7f, 0.85f), (1.2f, second), (1.7f, 0.85f), (2, first));
    }
}
