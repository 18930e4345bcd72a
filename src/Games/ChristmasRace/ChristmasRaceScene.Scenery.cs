namespace Pao.Games.ChristmasRace;

public sealed partial class ChristmasRaceScene
{
    /// <summary>How far the ground reaches, and where things begin their way.</summary>
    const float Near = -9, Horizon = 190, Start = 150;

    /// <summary>From the middle of the road to that of the scenery beside it.</summary>
    const float Beside = 6;

    static readonly string[] decorations = ["pine-1", "pine-2", "lantern", "pine-1", "house", "lantern", "pine-2", "moose"];

    static readonly (string Name, string Hat, Vector2 Place)[] obstacles =
        [("snowman", "bucket", new(0, 2.36f)), ("walrus", "cap", new(0, 2.32f)), ("penguin", "cup", new(0.56f, 0.64f)),
            ("bear", "nightcap", new(0, 1.86f))];

    /// <summary>Low enough to see some sky, and high enough to see what comes.</summary>
    void LookAhead(Artwork sky)
    {
        GameObject eye = View.GameObject;
        (eye.Position, eye.Rotation) = (new Vector3(0, 5.6f, -9), Angles.Euler(12, 0, 0));
        View.IsOrthographic = false;
        View.FieldOfView = 55;
        View.Far = 400;
        View.Background = new Color(0x1F, 0x4A, 0x58);
        sky.GameObject.Add(new Background { card = sky.Piece(Pao.Engine.Drawing.Background).Need<SpriteRenderer>() });
        sky.GameObject.PutInOrder(Sky);
        sky.Alive("aurora-1", new Animation("aurora").Scale("", Axis.Y, (0, 1), (4, 1.2f), (9, 0.85f), (12, 1))
            .Fade("", (0, 1), (5, 0.5f), (12, 1)));
        sky.Alive("aurora-2", new Animation("aurora").Scale("", Axis.Y, (0, 1), (5, 0.85f), (10, 1.2f), (14, 1))
            .Fade("", (0, 0.6f), (6, 1), (14, 0.6f)));
    }

    static void LayRoad(SceneBuilder scene, Game game)
    {
        float edge = game.roadWidth;
        EnvironmentTexture road = game.gamePackage.roadTexture;
        Lay("road", [new(-edge, 0), new(edge, 0)], road.texture, road.tiling);
        foreach (int side in (int[])[-1, 1])
        {
            Lay("bank", Side([new(edge, 0), new(edge + 0.3f, 0.45f), new(edge + 1, 0.75f), new(edge + 1.9f, 0.5f), new(edge + 2.8f, 0)]),
                Pattern(scene, "bank"), 4).Tag = "RoadBank";
            Lay("snow", Side([new(edge + 2.8f, 0), new(150, 0)]), Pattern(scene, "snow"), 9).Add<Ground>();

            Vector2[] Side(Vector2[] right) => side > 0 ? right : [.. right.Reverse().Select(point => point with { X = -point.X })];
        }

        GameObject Lay(string name, Vector2[] profile, Texture texture, float tile)
        {
            GameObject ground = scene.Add(name);
            ground.Add(new MeshRenderer
            {
                Mesh = Ribbon.Lay(profile, Near, Horizon, tile),
                Texture = texture,
                Material = new Material { IsSolid = true },
            });
            ground.Add(new Road { tile = tile });
            return ground;
        }
    }

    static void FillRoad(SceneBuilder scene, Game game)
    {
        GamePackage package = game.gamePackage;
        GameObject templates = scene.Add("SpawnContainer", game.GameObject);
        game._itemSpawner = scene.Add(new ItemSpawner
        {
            game = game,
            _collectibles = [.. package.collectibleSprites.Select(one => AddShine(CreateSingle<Collectible>(one, one.collisionSound)))],
            _obstacles = [.. package.obstacleSprites.Select(one => AddHat(CreateSingle<Obstacle>(one, one.collisionSound), one))],
            _finishLine = CreateSingle<Finish>(new ItemSprite(package.finishLine), package.soundCollection.endFanfare),
            minSpawnTime = 1.2f,
            maxSpawnTime = 2,
            collectibleBias = 0.4f,
            ensureCollectibleEvery = 4,
            obstaclesAfterCollectible = 1,
        });
        game._itemSpawner.Position = new Vector3(0, 0, Start);
        Decoration[] beside = [.. package.decorationSprites.Select(entry => CreateSingle<Decoration>(entry, null))];
        foreach (int side in (int[])[-1, 1])
            scene.Add(new DecorationSpawner { _decorations = beside }).Position =
                new Vector3(side * (game.roadWidth + Beside + 1), 0, Start);

        T CreateSingle<T>(ItemSprite entry, Sound? sound) where T : Item, new()
        {
            GameObject single = scene.Add(entry.sprite.Name, templates);
            single.IsActive = false;
            single.Add(new SpriteRenderer { Sprite = entry.sprite });
            if (typeof(T) == typeof(Finish)) single.Add(new BoxCollider3D { Size = new Vector3(10), IsTrigger = true });
            else single.Add(new Billboard { _isItem = typeof(T) != typeof(Decoration) });
            if (typeof(T) == typeof(Collectible) || typeof(T) == typeof(Obstacle))
                single.Add(new SphereCollider3D { Center = new Vector3(0, 1, 0), Radius = 1, IsTrigger = true });
            return single.Add(new T { Mirror = entry.randomMirroring, Sound = sound });
        }

        Collectible AddShine(Collectible present)
        {
            GameObject shine = scene.Add("shine", present.GameObject);
            shine.LocalPosition = new Vector3(0, 0.9f, 0.1f);
            shine.Add(new SpriteRenderer { Sprite = package.collectibleAccentEffect });
            return present;
        }

        Obstacle AddHat(Obstacle somebody, RoadItemSprite entry)
        {
            GameObject hat = scene.Add("hat", somebody.GameObject);
            hat.LocalPosition = new Vector3(entry.Hat!.Value.Place, -0.1f);
            somebody.hat = hat.Add(new SpriteRenderer { Sprite = entry.Hat.Value.Sprite });
            return somebody;
        }
    }

    static GamePackage Pack(SceneBuilder scene, Artwork sky, GameKit kit) => new()
    {
        playButton = new UIButton(scene.Sprite("larva.svg", "chili"), scene.Sprite("larva.svg", "chili-hot")),
        replayButton = new UIButton(PictureOf(kit.again), PictureOf(kit.again)),
        backgroundCard = PictureOf(sky.Piece(Pao.Engine.Drawing.Background)),
        roadTexture = new EnvironmentTexture(Pattern(scene, "road"), tiling: 12),
        groundMaterial = new GroundMaterial(Color.White),
        collisionEffects = Impact.Build(scene, kit),
        finishLine = Thing(scene, "finish"),
        collectibleAccentEffect = Thing(scene, "shine"),
        collectibleSprites =
            [.. Enumerable.Range(1, 3).Select(i => new RoadItemSprite(Thing(scene, $"present-{i}"), Effect(scene, "present")))],
        obstacleSprites =
            [.. obstacles.Select(one =>
                new RoadItemSprite(Thing(scene, one.Name), Effect(scene, one.Name)) { Hat = (Thing(scene, one.Hat), one.Place) })],
        decorationSprites = [.. decorations.Select(name => new ItemSprite(Thing(scene, name), randomMirroring: true))],
        weatherEffects = Weather.Fall(scene),
        soundCollection = new SoundCollection
        {
            forwardMovement = new Sound(scene.Sound("forward"), SoundType.Moving),
            sidewaysMovement = new Sound(scene.Sound("sideways"), SoundType.Moving),
            endFanfare = Effect(scene, "finish"),
            startVoice = [Voice(scene, "race-start-1", isMotor: true), Voice(scene, "race-start-2", isMotor: true)],
            collectVoice = [Voice(scene, "race-collect-1"), Voice(scene, "race-collect-2", isMotor: true)],
            collisionVoice = [Voice(scene, "race-crash-1", isMotor: true), Voice(scene, "race-crash-2")],
            endVoice = [Voice(scene, "race-end")],
        },
    };

    static Sprite PictureOf(GameObject piece) => piece.Need<SpriteRenderer>().Sprite!;

    static Texture Pattern(SceneBuilder scene, string name) => scene.Pattern("things.svg", name).Texture;

    static Sprite Thing(SceneBuilder scene, string name) => scene.Sprite("things.svg", name);

    static Sound Effect(SceneBuilder scene, string name) => new(scene.Sound(name), SoundType.Effect);

    static Sound Voice(SceneBuilder scene, string name, bool isMotor = false) => new(scene.Sound(name), SoundType.Voice, isMotor);
}
