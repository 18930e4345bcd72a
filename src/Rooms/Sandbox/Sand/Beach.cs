namespace Pao.Rooms.Sandbox;

/// <summary>A suitcase full of sand, with the forms in its lid. Beside it a horse and a duck.</summary>
static class Beach
{
    const float Bottom = 838;

    /// <summary>The outline of each form, in the drawing's units around its middle.</summary>
    static readonly Vector2[][] forms =
    [
        [new(-48, -46), new(48, -46), new(54, 44), new(-54, 44)],
        [new(-76, -30), new(76, -30), new(80, 28), new(-80, 28)],
        [new(-62, -46), new(62, -46), new(0, 56)],
        [new(-66, -36), new(66, -36), new(60, 4), new(36, 28), new(0, 36), new(-36, 28), new(-60, 4)],
    ];

    /// <summary>Nothing gets stuck in the air between the lid's edge and what stands there.</summary>
    static readonly PhysicsMaterial2D sand = new(Friction: 0.9f), slippery = new(Friction: 0);

    public static void Unpack(SceneBuilder scene, Artwork room)
    {
        GameObject place = room.Piece("sandbox");
        place.Add<RectTransform>();
        // Behind everything, where they take no touches from what is drawn.
        var bounds = new GameObject("bounds", room.GameObject) { SiblingIndex = 0 };
        room.Block(bounds, "Ground", 600, Bottom, 1256, Bottom + 90).Material = sand;
        room.Block(bounds, "Wall", 620, -1000, 666, Bottom).Material = slippery;
        room.Block(bounds, "Wall", 1196, -1000, 1242, Bottom).Material = slippery;

        GameObject birth = AddPuff(scene, room, "birth", grains: 10, speed: 1.6f),
            death = AddPuff(scene, room, "death", grains: 26, speed: 2.6f);
        var controller = place.Add<Sandbox_Controller>();
        for (int i = 0; i < forms.Length; i++)
        {
            TouchButton button = AddTool(room, i + 1);
            controller._tools.Add(new SandboxTool(button, AddForm(room, i, birth, death), button.GameObject.Add(new AudioSource
            {
                Clip = room.Sound($"form-{i + 1}"),
                PlayOnAwake = false,
            })));
            button.onTouchStart.Add(controller, (c, tool) => c.SelectTool(tool), i);
        }
        place.Add(new TouchArea { Area = new RectF(-2.6f, -0.5f, 5.2f, 3) });
    }

    static TouchButton AddTool(Artwork room, int number)
    {
        GameObject tool = room.Piece($"tool-{number}");
        string glow = $"tool-{number}-glow", form = $"tool-{number}-form";
        tool.Add<Animator>(a =>
        {
            a.State("Off", new Animation("off").Show(glow, (0, false))).To("On").When(Sandbox_Controller.Selected);
            a.State("On", new Animation("on").Show(glow, (0, true)).Scale(form, (0, 1), (0.15f, 1.25f), (0.35f, 1.1f, Ease.OutBack))
                .Lasts(9))
                .To("Off").Unless(Sandbox_Controller.Selected).Fade(0.1f);
        });
        return tool.Button();
    }

    static GameObject AddForm(Artwork room, int number, GameObject birth, GameObject death)
    {
        GameObject block = room.Piece($"block-{number + 1}");
        block.Add<RectTransform>();
        block.Add(new Rigidbody2D { Mass = 0.8f, AngularDrag = 1 });
        block.Add(new PolygonCollider2D { Points = Array.ConvertAll(forms[number], p => p / Screen.UnitsPerWorldUnit), Material = sand });
        block.Add(new Sandbox_Block
        {
            birthParticlePrefab = birth,
            deathParticlePrefab = death,
            birthSound = new SimpleAudio(room.Sound("sand-falls-out")) { pitch = new(0.9f, 1.15f) },
            deathSound = new SimpleAudio(room.Sound("sand-crumbles")) { pitch = new(0.9f, 1.1f) },
        });
        return block;
    }

    static GameObject AddPuff(SceneBuilder scene, Artwork room, string name, int grains, float speed)
    {
        GameObject puff = scene.Add(name, room.GameObject);
        puff.IsActive = false;
        puff.Add(new ParticleSystem
        {
            Sprite = room.Piece("grain").Need<SpriteRenderer>().Sprite,
            SingleBurst = grains,
            Lifetime = (0.4f, 0.9f),
            Speed = (speed / 2, speed),
            Direction = (0, 180),
            Gravity = 6,
            Size = (0.08f, 0.22f),
            Area = new Vector2(0.8f, 0.5f),
            SizeOverLife = [1, 1, 0.3f],
        });
        return puff;
    }

    public static void AddHorse(SceneBuilder scene, Artwork room)
    {
        GameObject horse = room.Piece("horse"), home = scene.Add("horse's place", room.GameObject);
        home.Position = horse.Position;
        home.Add(new Rigidbody2D { Kind = BodyKind.Static });
        horse.Add(new Rigidbody2D { GravityScale = 0, Freeze = Freeze2D.Rotation, Drag = 0.8f });
        horse.Add(new SpringJoint2D
        {
            ConnectedBody = home.Get<Rigidbody2D>(),
            Distance = 0,
            Frequency = 2.2f,
            Damping = 0.1f,
        });
        horse.Add<AudioSource>();
        SpringHorseDrag drag = horse.AddOnTap(new SpringHorseDrag
        {
            home = home,
            neigh = room.Sound("horse-neighs"),
            boing = room.Sound("horse-boings"),
        }, h => h.Pat());
        room.Piece("coil").Add(new Coil { load = horse }).GameObject.OnTap(drag, h => h.Pat());
    }

    public static void AddRushes(Artwork room)
    {
        GameObject rushes = room.Piece("rushes");
        rushes.Add<Animator>(a =>
        {
            a.State("Sways", new Animation("sway").Rotate("stalks", (0, 0), (1.6f, 2), (3.2f, 0))
                .Move("duck", Axis.Y, (0, 0), (1.6f, 0.06f), (3.2f, 0)).Loop());
            a.State("Quacks", new Animation("quack")
                .At(0, nameof(SandboxRushesDuck.PlayRushesSound)).At(0.5f, nameof(SandboxRushesDuck.PlayDuckSound))
                .Rotate("stalks", (0, 0), (0.12f, 6), (0.28f, -6), (0.45f, 4), (0.65f, 0))
                .Move("duck", Axis.Y, (0, 0), (0.25f, -0.4f), (0.55f, 0.9f, Ease.OutBack), (1.7f, 0.9f), (2.1f, 0))
                .Rotate("duck", (0.5f, 0), (0.7f, 10), (0.95f, -10), (1.2f, 10), (1.6f, 0))).To("Sways").Fade(0.1f);
        });
        rushes.AddOnTap(new SandboxRushesDuck
        {
            animName = "Quacks",
            rushesSound = room.Sound("rushes"),
            duckSound = room.Sound("duck"),
        }, r => r.PlayAnim());
    }
}
