namespace Pao.Rooms.Attic;

/// <summary>The wall of pictures, and the machine beside it that is so fond of them.</summary>
static class PictureWallProps
{
    static readonly string[] family =
        ["hill", "neck", "farmer", "newlyweds", "from-behind", "gone", "bat", "holiday", "captain", "baron", "pear", "teapot"];

    /// <summary>The wide frames come first: that is how children draw.</summary>
    static readonly int[] frames = [2, 6, 7, 1, 3, 5, 8, 4];

    static readonly Animation thanks = new Animation("thanks")
        .Sound(0.4f, "tilkku")
        .Show("tilkku-doll", (0, true), (4.2f, false))
        .Move("tilkku-doll", Axis.Y, (0, -1.9f), (0.4f, 0.75f, Ease.OutBack), (0.9f, 0.55f), (1.3f, 0.85f), (1.7f, 0.55f), (2.1f, 0.85f),
            (2.5f, 0.55f), (3.8f, 0.6f), (4.2f, -1.9f, Ease.InBack))
        .Rotate("tilkku-doll", (0.4f, 0), (0.9f, 9), (1.3f, 0), (1.7f, -9), (2.1f, 0), (2.5f, 7), (2.9f, 0))
        .Rotate("tilkku-arm-1", (0.4f, 0), (0.7f, 24), (1, -20), (1.3f, 24), (1.6f, -20), (1.9f, 24), (2.3f, 0))
        .Rotate("tilkku-arm-2", (0.4f, 0), (0.7f, -24), (1, 20), (1.3f, -24), (1.6f, 20), (1.9f, -24), (2.4f, 0), (2.7f, -30), (2.95f, 20),
            (3.2f, -30), (3.45f, 20), (3.7f, 0))
        .Squash("tilkku-body", 0.4f, 0.12f);

    public static void Add(SceneBuilder scene, Artwork room)
    {
        HeartMachineController machine = AddMachine(scene, room);
        BoxCollider2D mouth = scene.Add("mouth", room.Piece("machine-mouth"))
            .Add(new BoxCollider2D { IsTrigger = true, Size = new Vector2(1.9f, 1.7f) });
        mouth.GameObject.Layer = Picture.Layer;
        mouth.GameObject.Add(new TriggerOnMainCameraViewCollider { _trackMode = ETrackMode.AreaPartiallyInView })
            .OnLeaveView.Add(machine, m => m.OnSequenceLeaveView());

        GameObject floor = scene.Add("picture-floor", room.GameObject);
        floor.Layer = Picture.Layer;
        floor.Add(new EdgeCollider2D { Points = [new(room.Area.X, FloorHeight), new(room.Area.Right, FloorHeight)] });

        var wall = scene.Add("picture-wall", room.GameObject).Add(new PictureController
        {
            defaultImages = [.. family.Select(name => scene.Pattern("PictureWall/pictures.svg", name).Texture)],
        });
        foreach (int frame in frames)
        {
            Picture picture = AddPicture(scene, room, frame, wall, machine, mouth);
            wall.pictureList.Add(picture);
            wall.pictureHomeList.Add(AddHome(scene, room, picture));
        }
    }

    /// <summary>Where pictures land: on the boards, in front of the machine.</summary>
    const float FloorHeight = -4.1f;

    static Picture AddPicture(
        SceneBuilder scene, Artwork room, int number, PictureController wall, HeartMachineController machine, Collider2D mouth)
    {
        GameObject frame = room.Piece($"picture-{number}");
        frame.Layer = Picture.Layer;
        RectF area = frame.Need<SpriteRenderer>().Area;
        frame.Add<TouchArea>();
        frame.Add(new BoxCollider2D { Size = area.Size * 0.9f, Offset = area.Center });
        var picture = frame.Add(new Picture
        {
            pictureController = wall,
            heartMachine = machine,
            heartMachineHit = mouth,
            sheet = room.Piece($"sheet-{number}").Need<SpriteRenderer>(),
            pictureGrabSfx = [scene.Sound($"sitter-{number}")],
            pictureDropSfx = [scene.Sound("frame-1"), scene.Sound("frame-2")],
            pictureShakeSfx = [scene.Sound("frame-sways")],
            pictureSpawnSfx = scene.Sound("picture-grows"),
            minWiggleInterval = 8,
        });
        picture.Need<Rigidbody2D>().AngularDrag = 4;
        picture.sheet.GameObject.Add<DimAtNight>();
        return picture;
    }

    static PictureHome AddHome(SceneBuilder scene, Artwork room, Picture picture)
    {
        GameObject nail = scene.Add($"home of {picture.GameObject.Name}", room.GameObject);
        // Behind the pictures, or it would take the finger's touches.
        nail.SiblingIndex = 0;
        nail.LocalPosition = picture.LocalPosition;
        nail.Layer = Picture.Layer;
        nail.Add(new BoxCollider2D { IsTrigger = true, Size = new Vector2(0.6f), Offset = picture.Need<BoxCollider2D>().Offset });
        return nail.Add<PictureHome>();
    }

    static HeartMachineController AddMachine(SceneBuilder scene, Artwork room)
    {
        GameObject body = room.Piece("heart-machine");
        var heart = room.Piece("heart-fill").Need<SpriteRenderer>().Sprite!;
        return body.Add(new HeartMachineController
        {
            heartFillLevel = AddLevel(scene, room.Piece("heart-fill")),
            indicatorLightHolder = room.Piece("heart-lamp-lit"),
            face = body.Need<Prop>(),
            heartFillSfx = [.. Enumerable.Range(1, 5).Select(level => scene.Sound($"heart-{level}"))],
            heartFullFanfare = scene.Sound("heart-full"),
            heartMachineHum = scene.Add("hum", body).Add(new AudioSource { Clip = scene.Sound("heart-hums"), Loop = true }),
            heartMachineSfx = scene.Add("sounds", body).Add<AudioSource>(),
            heartFillEffect = Hearts("puff", 7, (1, 2.5f)),
            heartFullEffects = [Hearts("fountain", 45, (4, 9)), Hearts("cloud", 60, (1, 5))],
            tilkku = room.Piece("tilkku").Add<Animator>(a =>
            {
                a.State("Waiting");
                a.State("Tilkku_heart_full", thanks).To("Waiting");
            }),
        }, m => m.tilkku.GameObject.Add<Noises>());

        ParticleSystem Hearts(string name, int count, Spread speed)
        {
            GameObject place = scene.Add(name, body);
            place.LocalPosition = new Vector3(0, 2.6f, 0);
            return place.Add(new ParticleSystem
            {
                Sprite = heart,
                PlaysByItself = false,
                SortingOrder = 2,
                SingleBurst = count,
                Speed = speed,
                Direction = (40, 140),
                Gravity = 3,
                Lifetime = (1.2f, 2.8f),
                Size = (0.25f, 0.6f),
                Angle = (-30, 30),
                Sway = 0.5f,
                AlphaOverLife = [1, 1, 0],
            });
        }
    }

    /// <summary>The red of the heart as something that rises in it.</summary>
    static GameObject AddLevel(SceneBuilder scene, GameObject fill)
    {
        var whole = fill.Need<SpriteRenderer>();
        whole.Enabled = false;
        scene.Add("heart-shape", fill).Add(new SpriteMask { Sprite = whole.Sprite });
        RectF source = whole.Sprite!.Source;
        SpriteRenderer level = scene.Add("heart-level", fill).Add(new SpriteRenderer
        {
            Mask = MaskMode.VisibleInside,
            Sprite = new Sprite
            {
                Texture = whole.Sprite.Texture,
                Source = new RectF(source.Center.X, source.Center.Y, source.Width / 10, source.Height / 10),
                Size = whole.Area.Size,
                Pivot = new Vector2(0.5f, 0),
            },
        });
        level.LocalPosition = new Vector3(whole.Area.Center.X, whole.Area.Y, 0);
        return level.GameObject;
    }
}
