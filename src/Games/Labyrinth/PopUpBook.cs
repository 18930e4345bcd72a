using Pao.Shell.Bus;

namespace Pao.Games.Labyrinth;

/// <summary>Puts a page together: a painted picture that lies flat, and cut-outs that stand on it.</summary>
sealed class PopUpBook
{
    /// <summary>How far the cut-outs lean back, in degrees, so that one sees them from above.</summary>
    const float LeanBack = 34;

    /// <summary>The layer of walls and traps, which must not catch fingers on their way to the bedroom.</summary>
    public const int Unseen = 8;

    const float HoleRadius = 0.6f, WallHeight = 3, Margin = 0.2f;

    static readonly Color paper = new(247, 231, 201), cover = new(43, 106, 112);

    readonly SceneBuilder scene;
    readonly Page page;
    readonly GameKit kit;
    readonly GameObject root;

    public PopUpBook(SceneBuilder scene, Page page, GameKit kit)
    {
        (this.scene, this.page, this.kit) = (scene, page, kit);
        Ground = new Ground(page.Map[0].Length, page.Map.Length);
        root = scene.Add("book");
        (Holes, Easy, Medium) = (scene.Add("holes", root), scene.Add("level easy", root), scene.Add("level medium", root));
        Easy.IsActive = false;
        SpawnPoint = scene.Add("spawn point", root);
    }

    public Ground Ground { get; }

    public GameObject SpawnPoint { get; }

    public GameObject Holes { get; }

    /// <summary>The mended holes, and the open ones.</summary>
    public GameObject Easy { get; }

    /// <inheritdoc cref="Easy"/>
    public GameObject Medium { get; }

    public void Open(string picture)
    {
        var size = new Vector2(Ground.Width + 2 * Margin, Ground.Height + 2 * Margin);
        GameObject paperRoot = scene.Add("paper", root);
        paperRoot.LocalPosition = new Vector3(0, 4, 0); // leaves room above the page for what stands on it, and for who reads
        Slab(paperRoot, "cover", new Vector3(size.X + 0.7f, 0.2f, size.Y + 0.6f), -0.62f, cover);
        Slab(paperRoot, "pages", new Vector3(size.X + 0.1f, 0.5f, size.Y + 0.1f), -0.27f, paper);
        paperRoot.Add<CameraScale>();
        Lay(scene.Sprite(picture, "page"), Vector3.Zero, -4);

        Solid("floor", new Vector3(0, -0.15f, 0), new Vector3(size.X, 0.3f, size.Y));
        foreach (int side in (int[])[-1, 1])
        {
            Solid("edge", new Vector3(side * (size.X + 1) / 2, 0, 0), new Vector3(1, WallHeight * 2, size.Y + 2));
            Solid("edge", new Vector3(0, 0, side * (size.Y + 1) / 2), new Vector3(size.X + 2, WallHeight * 2, 1));
        }
        Trap(scene.Add("below", root), new Vector3(0, -5, 0), new Vector3(60, 2, 60)).Add<ResetPlayer>();

        for (int y = 0; y < Ground.Height; y++)
            for (int x = 0; x < Ground.Width; x++)
            {
                Vector3 place = Ground.At(new Place(x, y));
                Put(page.Map[y][x], place);
                // From above one would see gaps in a row that leads away.
                if (page.Map[y][x] == 'w' && y > 0 && page.Map[y - 1][x] == 'w') Put('w', place + new Vector3(0, 0, 0.5f));
            }
        foreach ((Vector3 middle, Vector3 extent) in Hedges.Of(page.Map, Ground))
            Solid("hedge", middle, extent with { Y = WallHeight }).Tag = "Bush";
    }

    /// <summary>It has snowed on the page. What rolls there leaves a groove, until more snow has fallen.</summary>
    public DrawTracks LetItSnow(GameObject ball)
    {
        GameObject snow = scene.Add("snow", root);
        snow.Position = new Vector3(0, 0.015f, 0);
        snow.Add(new MeshRenderer
        {
            Mesh = Mesh.Ground(Ground.Width, Ground.Height, Ground.Width),
            Material = new Material(SnowShaders.Hollows),
            SortingOrder = -4,
        });
        snow.Add<SnowNoise>();
        return snow.Add(new DrawTracks { target = ball, brushSize = 0.32f / Ground.Width });
    }

    public void AddGoal(string number, NamedSound asks, MeshRenderer ball, DrawTracks tracks)
    {
        Place place = Find('G');
        GameObject goal = Trap(scene.Add("goal", root), Ground.At(place), new Vector3(2, 2, 2));
        GameObject rotator = scene.Add("rotator", root), pivot = scene.Add("player pivot", rotator);
        pivot.LocalScale = new Vector3(1.6f);
        GameObject whole = Stand($"whole-{number}", goal.Position, root), head = Stand($"head-{number}", goal.Position, root);
        whole.IsActive = false;
        LonelyHead lonely = head.AddOnTap(new LonelyHead
        {
            asks = asks,
            ball = ball.Need<PlayerController>(),
            breath = page.Breath,
            sniff = scene.Sound("sniff"),
        }, h => h.Ask());
        // Without his left arm: it lies over whoever is in the bed behind the book.
        RectF drawn = whole.Need<SpriteRenderer>().Area;
        whole.Add(new TouchArea { Area = drawn with { Width = 0.7f * drawn.Width } });
        whole.OnTap(whole, w => w.PunchPosition(new Vector3(0, 0.8f, 0), 0.8f));
        goal.Add(new GoalController
        {
            rotator = rotator,
            playerPivot = pivot,
            snowmanHead = whole,
            lonelyHead = lonely.GameObject,
            ballRenderer = ball,
            tracks = tracks,
            particles = Snow("burst", 40, 5),
            snowSwirl = Snow("swirl", 25, 3),
        }, g => g.particles.Position = g.snowSwirl.Position = goal.Position + Vector3.UnitY);
    }

    /// <summary>A piece that lies on the page.</summary>
    public GameObject Lay(string piece, Vector3 place, int order) => Lay(scene.Sprite("cutouts.svg", piece), place, order);

    /// <summary>Flies in the picture's plane, as the eye sees it.</summary>
    public ParticleSystem Snow(string name, int count, float speed)
    {
        GameObject place = scene.Add(name, root);
        place.LocalRotation = Angles.Euler(LabyrinthScene.LooksDown, 0, 0);
        return place.Add(new ParticleSystem
        {
            Sprite = scene.Sprite("cutouts.svg", "puff"),
            Space = Space.Local,
            PlaysByItself = false,
            SingleBurst = count,
            SortingOrder = 2,
            Speed = (speed / 2, speed),
            Direction = (20, 160),
            Gravity = speed * 1.6f,
            Lifetime = (0.7f, 1.2f),
            Size = (0.12f, 0.4f),
            SizeOverLife = [1, 1, 0],
        });
    }

    void Put(char sign, Vector3 place)
    {
        switch (sign)
        {
            case 'w': Stand("bush", place + new Vector3(0, 0, -0.3f), root).LocalScale = new Vector3(0.82f); break;
            case 't': Stand("pine", place + new Vector3(0, 0, -0.2f), root); break;
            case 'o': Dig(place); break;
            case 'c': AddLantern(place); break;
            case 'S': SpawnPoint.LocalPosition = place + new Vector3(0, 0.45f, 0); break;
        }
    }

    void Dig(Vector3 place)
    {
        var round = new Vector3(0.76f, 1.2f, 1);
        Lay("hole", place, -3).LocalScale = round;
        GameObject patch = Lay("patch", place, -2);
        patch.LocalScale = round;
        patch.SetParent(Easy);

        GameObject hole = Trap(scene.Add("hole", Holes), place + new Vector3(0, -0.2f, 0), new Vector3(0.8f, 0.8f, 0.8f));
        hole.Add(new Hole3D { Radius = HoleRadius });
        hole.Add(new Hole { _force = 25 });
        GameObject bottom = Trap(scene.Add("bottom", hole), place + new Vector3(0, -1.8f, 0), new Vector3(2, 0.8f, 2));
        GameObject mole = Stand("mole", place + new Vector3(0, 0, 0.1f), scene.Add("burrow", Medium));
        mole.IsActive = false;
        bottom.Add(new Mole { body = mole });
        bottom.Add<ResetPlayer>();
    }

    void AddLantern(Vector3 place)
    {
        GameObject area = Trap(scene.Add("checkpoint", root), place, new Vector3(2.4f, 2, 2.4f)), reset = scene.Add("reset position", area);
        reset.LocalPosition = new Vector3(0, 0.45f, 0);
        Vector3 beside = place + new Vector3(0, 0, 0.9f);
        GameObject dark = Stand("lantern", beside, root), lit = Stand("lantern-lit", beside, root);
        lit.IsActive = false;
        area.Add(new Checkpoint
        {
            resetPosition = reset,
            dark = dark,
            lit = lit,
            kit = kit,
        });
    }

    Place Find(char sign)
    {
        int row = Array.FindIndex(page.Map, line => line.Contains(sign));
        return new Place(page.Map[row].IndexOf(sign), row);
    }

    GameObject Stand(string piece, Vector3 place, GameObject parent)
    {
        GameObject card = scene.Add(piece, parent);
        (card.Position, card.LocalRotation) = (place, Angles.Euler(LeanBack, 0, 0));
        card.Add(new SpriteRenderer { Sprite = scene.Sprite("cutouts.svg", piece) });
        return card;
    }

    GameObject Lay(Sprite sprite, Vector3 place, int order)
    {
        GameObject card = scene.Add(sprite.Name, root);
        (card.Position, card.LocalRotation) = (place + new Vector3(0, 0.01f * (5 + order), 0), Angles.Euler(90, 0, 0));
        card.Add(new SpriteRenderer { Sprite = sprite, SortingOrder = order });
        return card;
    }

    void Slab(GameObject parent, string name, Vector3 size, float height, Color color)
    {
        GameObject slab = scene.Add(name, parent);
        slab.Position = new Vector3(0, height, 0);
        slab.Add(new MeshRenderer
        {
            Mesh = Mesh.Box(size),
            Color = color,
            IsLit = true,
            SortingOrder = -5,
            Material = new Material { IsSolid = true },
        });
    }

    GameObject Solid(string name, Vector3 place, Vector3 size)
    {
        GameObject solid = scene.Add(name, root);
        (solid.Position, solid.Layer) = (place, Unseen);
        solid.Add(new BoxCollider3D { Size = size });
        return solid;
    }

    static GameObject Trap(GameObject area, Vector3 place, Vector3 size)
    {
        (area.Position, area.Layer) = (place, Unseen);
        area.Add(new BoxCollider3D { Size = size, IsTrigger = true });
        return area;
    }
}
