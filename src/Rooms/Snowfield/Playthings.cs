namespace Pao.Rooms.Snowfield;

/// <summary>What was left out in the snow: a gramophone, a parcel that can't wait, and a friend on the back.</summary>
static class Playthings
{
    static readonly Animation reshape = new Animation("reshape").Squash("", 0, 0.22f);

    static readonly Animation peep = new Animation("peep").Sound(0, "lid").Sound(0.5f, "whisper").Sound(2.1f, "lid")
        .Show("parcel-inside", (0, false), (0.1f, true), (2.3f, false))
        .Move("parcel-inside", Axis.Y, (0.1f, -0.5f), (0.5f, 0.1f, Ease.OutBack), (2, 0.1f), (2.3f, -0.5f))
        .Rotate("parcel-lid", (0, 0), (0.3f, -38, Ease.OutBack), (2.1f, -34), (2.3f, 0, Ease.InQuad))
        .Move("parcel-lid", Axis.Y, (0, 0), (0.3f, 0.2f), (2.1f, 0.2f), (2.3f, 0))
        .Scale("parcel-inside", Axis.X, (0.9f, 1), (1, -1), (1.5f, -1), (1.6f, 1)).Swing("parcel-tag", 16, 2);

    /// <summary>Christmas may be far away, but it is on its way.</summary>
    static readonly Animation walk = Steps(new Animation("walk").Sound(0, "steps").Sound(1.9f, "steps")
        .Show("parcel-feet", (0, false), (0.1f, true), (3.8f, false))
        .Move("", Axis.X, (0.1f, 0), (0.8f, -0.4f), (2, 0.4f), (3, -0.4f), (3.6f, 0))
        .Hop("", 1.6f, 2, 0.7f).Swing("parcel-tag", 20, 3.6f));

    static readonly Animation lie = new Animation("lie").At(0, nameof(VipsuAnimationController.OnFirstFrame))
        .Rotate("vipsu-head", (0, 0), (1.5f, 5), (3, 0)).Loop();

    static readonly Animation wave = new Animation("wave").At(0, nameof(VipsuAnimationController.OnFirstFrame))
        .Rotate("vipsu-arm-1", (0, 0), (0.4f, -62), (0.8f, 0)).Rotate("vipsu-arm-2", (0, 0), (0.4f, 62), (0.8f, 0))
        .Rotate("vipsu-leg-1", (0, 0), (0.4f, -28), (0.8f, 0)).Rotate("vipsu-leg-2", (0, 0), (0.4f, 28), (0.8f, 0))
        .Scale("vipsu-eyes", Axis.Y, (0, 0.3f)).Rotate("vipsu-head", (0, -4), (0.4f, 4), (0.8f, -4)).Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        AddSnowChild(scene, room);
        AddGramophone(scene, room);
        AddParcel(scene, room);
        AddVipsu(scene, room);
    }

    static void AddSnowChild(SceneBuilder scene, Artwork room)
    {
        GameObject child = room.Prop("snow-child", null, reshape).GameObject;
        child.Need<AudioSource>().Clip = scene.Sound("snowman");
        child.AddOnTap(new SnowmanShowHideSprites
        {
            sprites = [.. Enumerable.Range(1, 4).Select(i => room.Piece($"snowman-{i}"))],
        }, s => s.OnClick());
    }

    static void AddGramophone(SceneBuilder scene, Artwork room)
    {
        GameObject gramophone = room.Piece("gramophone"), mouth = scene.Add("flakes", room.Piece("gramophone-horn"));
        AudioSource music = scene.AddSource(gramophone, "ice-polka");
        mouth.LocalPosition = new Vector3(-1.1f, 1.4f, 0);
        ParticleSystem flakes = mouth.Add(new ParticleSystem
        {
            Sprite = room.Piece("flake").Need<SpriteRenderer>().Sprite,
            PlaysByItself = false,
            Rate = 3,
            Lifetime = (2.5f, 3.5f),
            Speed = (0.8f, 1.4f),
            Size = (0.35f, 0.7f),
            Direction = (95, 160),
            Spin = (-60, 60),
            Sway = 0.5f,
            SizeOverLife = [0.2f, 1, 1, 1],
            AlphaOverLife = [1, 1, 1, 0],
        });
        Animator animator = gramophone.Add<Animator>(a =>
        {
            a.State("Still").To("Playing").When("Gramophone_startPlay").Fade(0.1f);
            a.State("Playing", Dance(music.Clip!.Length)).To("Still").When("Gramophone_stopPlay").Fade(0.3f);
        });
        gramophone.Add(new GramophonePlayEvents { animationController = animator, ps = flakes });
        MusicPlayerController player =
            gramophone.AddOnTap(new MusicPlayerController { music = music, ps = flakes, gramophone = gramophone }, m => m.toggleMusic());
        music.GameObject.Add(new NearbySound { volume = 0.7f, playsByItself = false, leads = true, loops = false })
            .OnMakeWay.Add(player, p => p.MakeWay());
    }

    static Animation Dance(float seconds)
    {
        const float Beat = 60 / 132f;
        var horn = new List<Key<float>>();
        var disc = new List<Key<float>>();
        for (int beat = 0; beat * Beat < seconds; beat++)
        {
            horn.Add((beat * Beat, beat % 2 == 0 ? 5 : -5));
            disc.Add((beat * Beat, beat % 2 == 0 ? 1 : 0.94f));
        }
        return new Animation("dance").Rotate("gramophone-horn", [.. horn]).Scale("gramophone-disc", Axis.X, [.. disc])
            .At(seconds, nameof(GramophonePlayEvents.AnimationEnd)).Lasts(seconds + 0.1f);
    }

    static void AddParcel(SceneBuilder scene, Artwork room)
    {
        room.Prop("parcel", null, peep, walk);
        Label number = scene.Number(room.Piece("parcel-tag"), new Vector3(0.01f, -0.32f, 0), 50);
        number.GameObject.Add(new DimAtNight { day = new(0xDE, 0x5B, 0x47), night = new(0x60, 0x3B, 0x53) });
        number.GameObject.LocalAngle = 5;
        number.GameObject.Add(new XmasNumberController { numberOfDay = number });
    }

    static void AddVipsu(SceneBuilder scene, Artwork room)
    {
        room.Piece("vipsu-eyes").Add<Blinking>();
        SpriteRenderer angel = room.Piece("snow-angel").Need<SpriteRenderer>();
        angel.Color = angel.Color with { A = 0 };
        GameObject vipsu = room.Piece("vipsu-place");
        vipsu.AddOnTap(new VipsuAnimationController
        {
            audiosource = vipsu.Add<AudioSource>(),
            snowAngel = angel,
            vipsuSound = scene.Sound("vipsu"),
            snowSound = scene.Sound("angel"),
        }, v => v.OnVipsuClick());
        Animator animator = vipsu.Need<Animator>();
        animator.State("Lies", lie).To("Waves").When("OnVipsuClick").Fade(0.1f);
        animator.State("Waves", wave).To("Lies").When("OnVipsuClick").Fade(0.2f);
    }

    static Animation Steps(Animation animation)
    {
        var tilt = new List<Key<float>> { (0, 0) };
        for (float time = 0.2f; time < 3.6f; time += 0.2f) tilt.Add((time, tilt.Count % 2 == 0 ? 5 : -5));
        return animation.Rotate("", [.. tilt, (3.8f, 0)]);
    }

    public static AudioSource AddSource(this SceneBuilder scene, GameObject parent, string name) =>
        scene.Add($"sound of {name}", parent).AddSound(scene.Sound(name));
}
