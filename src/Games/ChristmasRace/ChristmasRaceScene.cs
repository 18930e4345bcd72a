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
        var audio = scene.Add<AudioPlayer>(a =>
        {
            (a._moving, a._effect, a._voice) =
                (scene.Add<AudioSource>(s => s.Loop = true), scene.Add<AudioSource>(), scene.Add<AudioSource>());
            a.vehicle = vehicle;
        });
        var game = scene.Add<Game>(g =>
        {
            g.gamePackage = package;
            g.kit = kit;
            g.Player = vehicle;
            g._audioPlayer = audio;
            g._collectibleDisplay = display;
            g.forwardSpeedIncrease = 8;
            g.crashProtectionTime = 2.5f;
        });
        LayRoad(scene, game);
        FillRoad(scene, game);

        GameObject chili = display.GameObject.Need<Artwork>().Piece("chili");
        chili.Tag = "RacingStartScreen";
        var screen = scene.Add<CanvasController>(c =>
        {
            c.game = game;
            c.button = chili;
            c.mouth = vehicle.motor.Piece("mouth");
            c.aside = scene.Add("beside the vehicle");
            c.gulp = scene.Add<AudioSource>(s => s.Clip = scene.Sound("gulp"));
        });
        chili.ShrinkOnPress().OnTap(screen, s => s.StartGame());
        chili.Add<ButtonGraphic>();
        kit.again.Add<ButtonGraphic>(b => b.buttonType = ButtonGraphic.Type.Replay);
        DeveloperCorner.Build<SledgeCheats>(scene, c => c.game = game);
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
        var larva = drawing.Piece("larva").AddOnTap<Larva>(l => l.Shiver(), l =>
        {
            (l.head, l.cold, l.warm) = (drawing.Piece("head"), drawing.Piece("cold"), drawing.Piece("warm"));
            l.legs = [.. Pieces("leg")];
            l.rings = [.. Pieces("ring")];
            (l.shiver, l.shoe, l.tapDance) = (scene.Sound("shiver"), scene.Sound("shoe"), scene.Sound("tap-dance"));
        });
        foreach (GameObject shoe in Pieces("shoe")) shoe.IsActive = false;
        return drawing.GameObject.Add<CollectibleDisplay>(d =>
        {
            (d.kit, d.larva) = (kit, larva);
            foreach ((GameObject slot, GameObject shoe) in Pieces("slot").Zip(Pieces("shoe")))
            {
                SpriteRenderer worn = slot.GetOrAdd<SpriteRenderer>();
                worn.Sprite = shoe.Need<SpriteRenderer>().Sprite;
                d._allItems.Add(worn);
            }
        });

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

        vehicle.Add<Billboard>(b => b._isItem = true);
        vehicle.Add<Rigidbody3D>(b => b.IsKinematic = true);
        vehicle.Add<SphereCollider3D>(s => (s.Center, s.Radius, s.IsTrigger) = (new Vector3(0, 1.4f, 0), 1.5f, true));
        vehicle.Add<Animator>(Ride.Teach);
        return vehicle.Add<Character>(c =>
        {
            (c.motor, c._soundCollection, c.puff) = (eldur, package.soundCollection, Effect(scene, "puff"));
            c._particles = AddFire(scene, vehicle);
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
        snow.Add<ParticleSystem>(p =>
        {
            (p.Sprite, p.SortingOrder, p.PlaysByItself) = (scene.Sprite("things.svg", "flake"), Vehicle - 1, false);
            p.Rate = 26;
            p.Lifetime = (0.3f, 0.6f);
            p.Speed = (2, 4.5f);
            p.Direction = (20, 160);
            p.Gravity = 9;
            (p.Size, p.SizeOverLife, p.Area) = ((0.12f, 0.34f), [0.5f, 1.4f], new Vector2(2.4f, 0.1f));
        });
        return fire.Add<ParticleSystem>(p =>
        {
            (p.Sprite, p.SortingOrder, p.PlaysByItself) = (scene.Sprite("things.svg", "flame"), Fire, false);
            p.Rate = 18;
            p.Lifetime = (0.35f, 0.5f);
            p.Speed = (1.8f, 2.8f);
            p.Direction = (255, 285);
            p.Angle = (-20, 20);
            p.Spin = 0;
            (p.Size, p.SizeOverLife, p.AlphaOverLife) = ((0.6f, 0.95f), [0.3f, 1, 1.2f, 0.6f], [1, 1, 1, 0]);
        });
    }
}
