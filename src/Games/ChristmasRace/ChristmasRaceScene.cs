namespace Pao.Games.ChristmasRace;

/// <summary>
/// A larva has six cold feet, and the presents along the road hold shoes. An armchair on runners fetches them: Nuli steers, and Eldur has
/// eaten something so hot that he is the motor. In the end the larva tap-dances.
/// </summary>
public sealed partial class ChristmasRaceScene : GameScene
{
    const int Feet = 6;

    /// <summary>The whole vehicle, and its motor within, of the size that they are drawn in.</summary>
    const float VehicleSize = 0.72f, MotorSize = 0.72f;

    /// <summary>Orders of drawing; what has gone by lies over the vehicle.</summary>
    const int Sky = -40, Vehicle = 10, Motor = 30, Fire = 95;

    protected override string Drawing => "sky.svg";

    protected override void SetUp(SceneBuilder scene, Artwork sky, GameKit kit)
    {
        LookAhead(sky);
        GamePackage package = Pack(scene, sky, kit);
        Character vehicle = AddVehicle(scene, package);
        CollectibleDisplay display = AddDisplay(scene, kit);
        var audio = scene.Add(new AudioPlayer
        {
            _moving = scene.Add(new AudioSource { Loop = true }),
            _effect = scene.Add<AudioSource>(),
            _voice = scene.Add<AudioSource>(),
            vehicle = vehicle,
        });
        var game = scene.Add(new Game
        {
            gamePackage = package,
            kit = kit,
            Player = vehicle,
            _audioPlayer = audio,
            _collectibleDisplay = display,
            forwardSpeedIncrease = 8,
            crashProtectionTime = 2.5f,
        });
        LayRoad(scene, game);
        FillRoad(scene, game);

        GameObject chili = display.GameObject.Need<Artwork>().Piece("chili");
        chili.Tag = "RacingStartScreen";
        var screen = scene.Add(new CanvasController
        {
            game = game,
            button = chili,
            mouth = vehicle.motor.Piece("mouth"),
            aside = scene.Add("beside the vehicle"),
            gulp = scene.Add(new AudioSource { Clip = scene.Sound("gulp") }),
        });
        chili.ShrinkOnPress().OnTap(screen, s => s.StartGame());
        chili.Add<ButtonGraphic>();
        kit.again.Add(new ButtonGraphic { buttonType = ButtonGraphic.Type.Replay });
        DeveloperCorner.Build(scene, new SledgeCheats { game = game });
        kit.again.OnTap(screen, s => s.RestartGame());
        kit.OnSeen.Add(audio, (a, sound) => a.PlayAudio(sound), Voice(scene, "race-feet"));

        kit.hand.Shows(() => new Hint(chili));
        kit.ownPlayer = child => ChildAtTheWheel.Play(child, game, chili);
    }

    static CollectibleDisplay AddDisplay(SceneBuilder scene, GameKit kit)
    {
        Artwork drawing = scene.Draw("larva.svg", kit.GameObject);
        // Behind the hand, the stars and the way on.
        drawing.GameObject.SiblingIndex = 0;
        drawing.GameObject.LocalPosition = new Vector3(0, -0.16f, 0);
        var larva = drawing.Piece("larva").AddOnTap(new Larva
        {
            head = drawing.Piece("head"),
            cold = drawing.Piece("cold"),
            warm = drawing.Piece("warm"),
            legs = [.. Pieces("leg")],
            rings = [.. Pieces("ring")],
            shiver = scene.Sound("shiver"),
            shoe = scene.Sound("shoe"),
            tapDance = scene.Sound("tap-dance"),
        }, l => l.Shiver());
        foreach (GameObject shoe in Pieces("shoe")) shoe.IsActive = false;
        return drawing.GameObject.Add(new CollectibleDisplay
        {
            kit = kit,
            larva = larva,
            _allItems = [.. Pieces("slot").Zip(Pieces("shoe"), PutOn)],
        });

        static SpriteRenderer PutOn(GameObject slot, GameObject shoe)
        {
            SpriteRenderer worn = slot.GetOrAdd<SpriteRenderer>();
            worn.Sprite = shoe.Need<SpriteRenderer>().Sprite;
            return worn;
        }

        IEnumerable<GameObject> Pieces(string name) => Enumerable.Range(1, Feet).Select(i => drawing.Piece($"{name}-{i}"));
    }

    static Character AddVehicle(SceneBuilder scene, GamePackage package)
    {
        GameObject vehicle = scene.Add("vehicle");
        vehicle.LocalScale = new Vector3(VehicleSize);
        Artwork sledge = scene.Draw("sledge.svg", vehicle);
        sledge.GameObject.LocalPosition = -sledge.Piece("shadow").LocalPosition;
        var eldur = scene.Character("eldur", sledge.Piece("motor-seat"));
        eldur.LocalScale = new Vector3(MotorSize);
        eldur.Piece("shadow").IsActive = false;
        sledge.GameObject.PutInOrder(Vehicle);
        eldur.GameObject.PutInOrder(Motor);

        vehicle.Add(new Billboard { _isItem = true });
        vehicle.Add(new Rigidbody3D { IsKinematic = true });
        vehicle.Add(new SphereCollider3D { Center = new Vector3(0, 1.4f, 0), Radius = 1.5f, IsTrigger = true });
        vehicle.Add<Animator>(Ride.Teach);
        return vehicle.Add(new Character
        {
            motor = eldur,
            _soundCollection = package.soundCollection,
            puff = scene.Sound("puff"),
            _particles = AddFire(scene, vehicle),
        });
    }

    /// <summary>He breathes it towards the viewer, who gets some snow as well.</summary>
    static ParticleSystem AddFire(SceneBuilder scene, GameObject vehicle)
    {
        GameObject fire = scene.Add("fire", vehicle), snow = scene.Add("snow", fire);
        // As large as in the world, wherever it comes from.
        fire.LocalScale = new Vector3(1 / VehicleSize);
        fire.LocalPosition = new Vector3(0.05f, 1.75f, -0.2f);
        snow.LocalPosition = new Vector3(0, -1.2f, 0);
        snow.Add(new ParticleSystem
        {
            Sprite = scene.Sprite("things.svg", "flake"),
            SortingOrder = Vehicle - 1,
            PlaysByItself = false,
            Rate = 26,
            Lifetime = (0.3f, 0.6f),
            Speed = (2, 4.5f),
            Direction = (20, 160),
            Gravity = 9,
            Size = (0.12f, 0.34f),
            SizeOverLife = [0.5f, 1.4f],
            Area = new Vector2(2.4f, 0.1f),
        });
        return fire.Add(new ParticleSystem
        {
            Sprite = scene.Sprite("things.svg", "flame"),
            SortingOrder = Fire,
            PlaysByItself = false,
            Rate = 18,
            Lifetime = (0.35f, 0.5f),
            Speed = (1.8f, 2.8f),
            Direction = (255, 285),
            Angle = (-20, 20),
            Spin = 0,
            Size = (0.6f, 0.95f),
            SizeOverLife = [0.3f, 1, 1.2f, 0.6f],
            AlphaOverLife = [1, 1, 1, 0],
        });
    }
}
