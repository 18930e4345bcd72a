namespace Pao.Goos;

/// <summary>Makes somebody of a bare blob: its looks, face, voice and what fingers and levels can do with it.</summary>
static class GooSoul
{
    static readonly string folder = AppFiles.PathOf("Goos", "Characters");

    /// <summary>Stars, bubbles and lights.</summary>
    public static readonly string Effects = Path.Combine(folder, "effects.svg");

    public static GameObject Give(SceneBuilder scene, GooKind kind, GameObject goo)
    {
        Artwork looks = scene.Draw(Path.Combine(folder, kind.Name + ".svg"));
        GameObject eyes = looks.Piece("Eyes"), hat = looks.Piece("Hat");
        var body = goo.Need<Rigidbody2D>();
        var skin = goo.Find("Mesh")!.Need<GooSkin>();
        Sprite picture = looks.Piece("Skin").Need<SpriteRenderer>().Sprite!;
        skin.picture = picture.Source;
        skin.Need<MeshRenderer>().Texture = picture.Texture;
        looks.Piece("Skin").IsActive = false;
        foreach (GameObject part in (GameObject[])[hat, eyes])
        {
            part.SetParent(goo, keepWorldPlace: false);
            part.LocalPosition = Vector3.Zero;
        }

        if (kind.Name == GooKind.Sticky) goo.Add(new StickyWallScript { skin = skin });
        goo.Add<MoveToScript>();
        goo.Add<AudioSource>();
        var player = goo.Add<AnimationPlayer>(p => p.Add(GooActs.All).PlaysByItself = false);
        var emotions = goo.Add(new EmotionController
        {
            defaultEyes = looks.Piece("default"),
            happyEyes = looks.Piece("happy"),
            blinkEyes = looks.Piece("blink"),
            spiderEyes = looks.Piece("spider"),
            boredEyes = looks.Piece("bored"),
            fireEyes = looks.Piece("fire"),
        });
        GooAudioScript voice = AddVoice(scene, kind, goo);
        var mind = goo.Add(new GooMind
        {
            audioScript = voice,
            emotions = emotions,
            skin = skin,
            player = player,
            snores = Puff(scene, goo, "snore", p =>
            {
                p.Rate = 0.9f;
                p.Lifetime = 2.4f;
                p.Speed = 0.6f;
                p.Direction = (50, 75);
                p.Size = (0.3f, 0.55f);
            }),
            bubbles = Puff(scene, goo, "bubble", p =>
            {
                p.Speed = (0.8f, 2.4f);
                p.Direction = (40, 140);
                p.Gravity = -0.6f;
                p.Lifetime = (1, 2);
                p.Size = (0.2f, 0.6f);
                p.Sway = 2;
            }),
        });
        TouchHandleScript handle = AddHandle(scene, goo, new TouchHandleScript
        {
            parentBody = body,
            skin = skin,
            eyes = eyes,
            mind = mind,
            emotions = emotions,
            audioScript = voice,
            moveEffectObject = AddHints(scene, goo),
        });
        GameObject dizzy = scene.Add("StunEffects", goo);
        dizzy.IsActive = false;
        dizzy.Add(new DizzyStars { star = scene.Sprite(Effects, "dizzy") });
        var reactions = goo.Add(new GooReactionScript
        {
            touchScript = handle,
            audioScript = voice,
            skin = skin,
            stundSound = voice.clips["stunned"].FirstOrDefault(),
            levelClearSounds = [.. voice.clips["clear"]],
            hopSounds = [.. voice.clips["hop"]],
            stunEffects = dizzy,
            stunParticles = Puff(scene, goo, "star", p =>
            {
                p.Speed = (3, 6);
                p.Drag = 4;
                p.Lifetime = (0.5f, 0.8f);
                p.Size = (0.3f, 0.6f);
            }),
            jumpPoofPsys = Puff(scene, goo, "poof", p =>
            {
                p.Speed = (1.5f, 3);
                p.Drag = 3;
                p.Lifetime = (0.4f, 0.7f);
                p.Size = (0.5f, 0.9f);
            }),
        });
        var face = eyes.Add(new GooFace
        {
            body = body,
            hat = hat,
            skin = skin,
            emotions = emotions,
            reactionScript = reactions,
            mind = mind,
            touchScript = handle,
            audioScript = voice,
        });
        reactions.face = face;
        return goo;
    }

    static GooAudioScript AddVoice(SceneBuilder scene, GooKind kind, GameObject goo)
    {
        GameObject module = scene.Add("AudioModule", goo);
        module.Layer = GooLayers.Touchable;
        module.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
        AudioSource voice = module.Add<AudioSource>(), effects = module.Add<AudioSource>();
        return module.Add(new GooAudioScript { voice = voice, effects = effects, clips = Clips(kind.SoundName) });
    }

    /// <summary>"bouncy-touch-2.ogg" belongs to the set "touch" of the bouncy one.</summary>
    static ILookup<string, Clip> Clips(string who) => Directory.EnumerateFiles(Path.Combine(folder, "sounds"), who + "-*.ogg")
        .Order().ToLookup(file => Path.GetFileNameWithoutExtension(file).Split('-')[1], Clip.Load);

    static TouchHandleScript AddHandle(SceneBuilder scene, GameObject goo, TouchHandleScript script)
    {
        GameObject handle = scene.Add("Handle", goo);
        (handle.Tag, handle.Layer) = ("Player", GooLayers.Handle);
        handle.Add(new CircleCollider2D { Radius = 1.4f, IsTrigger = true });
        return handle.Add(script);
    }

    static MoveStartScript AddHints(SceneBuilder scene, GameObject goo)
    {
        GameObject start = scene.Add("MoveStart", goo);
        start.SiblingIndex = 0; // behind the blob
        return start.Add(new MoveStartScript
        {
            halo = Show("halo"),
            moveHalo = Show("halo"),
            sun = Show("sun"),
            sparks = Puff(scene, goo, "star", p =>
            {
                p.Speed = (2, 4);
                p.Drag = 3;
                p.Lifetime = (0.4f, 0.7f);
                p.Size = (0.15f, 0.35f);
            }),
        });

        GameObject Show(string piece)
        {
            GameObject shown = scene.Add(piece, start);
            shown.LocalScale = new Vector3(1.25f, 1.25f, 1);
            shown.Add(new SpriteRenderer { Sprite = scene.Sprite(Effects, piece) });
            return shown;
        }
    }

    static ParticleSystem Puff(SceneBuilder scene, GameObject goo, string piece, Action<ParticleSystem> setUp) =>
        scene.Add(piece + "s", goo).Add<ParticleSystem>(p =>
        {
            p.Sprite = scene.Sprite(Effects, piece);
            p.Direction = (0, 360);
            p.Angle = (-20, 20);
            p.PlaysByItself = false;
            p.AlphaOverLife = [1, 1, 0];
            setUp(p);
        });
}
