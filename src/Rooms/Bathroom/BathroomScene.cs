using Pao.Games.HandPrints;
using Pao.Games.Memory;
using Pao.Rooms.Props;

namespace Pao.Rooms.Bathroom;

/// <summary>A railway station for everybody who needs a wash.</summary>
public sealed class BathroomScene : HubRoom
{
    protected override string Drawing => "bathroom.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        AddLife(room);
        AddBath(scene, room);
        AddTrain(scene, room);
        AddSign(scene, room);
        AddWindow(scene, room);
        AddGiraffe(scene, room);
        AddMice(scene, room);
        HandPrintProps.Add(scene, room);
        AddCorners(scene, room);
    }

    static void AddLife(Artwork room)
    {
        room.Piece("layer-view").Add(new Ambience { day = "drips", night = "night-drips" });
        room.Alive("cloud", Corners.Cloud);
        room.Alive("snow-flakes", Corners.Snowfall);
        room.Alive("bubbles", Bath.Fizz);
        room.Alive("foam", Bath.Foam);
        foreach (string eyes in (string[])["nupsa-eyes", "clerk-eyes", "pig-eyes", "zebra-eye", "octopus-eyes", "sock-face"])
            room.Piece(eyes).Add<Blinking>();
    }

    static void AddBath(SceneBuilder scene, Artwork room)
    {
        Prop octopus = room.Prop("bath", null, Bath.Scrub, Bath.Stare);
        octopus.startsOver = true;
        foreach (string cover in (string[])["foam", "tub"]) room.Piece(cover).OnTap(octopus, o => o.Tap());

        var way = room.Line(scene.Add("pipe-way", room.GameObject),
            (2240, 108), (1090, 108), (1044, 150), (1040, 380), (1110, 418), (1184, 470));
        var eels = room.Piece("pipe").Add(new LightsAndWiresController { zapList = [.. Enumerable.Range(1, 4).Select(AddEel)] });
        room.Prop("valve", null, Bath.Valve);
        room.Prop("spout", null, Bath.Gurgle);
        foreach (string handle in (string[])["valve", "spout"]) room.Piece(handle).OnTap(eels, e => e.OnTouchStart());

        AddBubbles(scene, room);

        room.Piece("puzzle").AddOnTap(new PalapeliController { clip = scene.Sound("spin") }, p => p.Play());

        ElectricZap AddEel(int number)
        {
            GameObject eel = room.Piece($"eel-{number}");
            eel.AddSound(scene.Sound("eel")).Pitch = 0.8f + 0.15f * number;
            return eel.Add(new ElectricZap { myPath = way });
        }
    }

    /// <summary>The spout blows soap bubbles until it is told to stop.</summary>
    static void AddBubbles(SceneBuilder scene, Artwork room)
    {
        GameObject mouth = scene.Add("bubbles of soap", room.Piece("spout"));
        mouth.Position = room.Place(1184, 480);
        mouth.Add(new ParticleSystem
        {
            Sprite = room.Piece("bubble-1").Need<SpriteRenderer>().Sprite,
            PlaysByItself = false,
            Loops = false,
            Duration = 9,
            SortingOrder = 1,
            Rate = 1.6f,
            Lifetime = (2, 4.5f),
            Size = (0.3f, 0.9f),
            Speed = (0.5f, 1.4f),
            Direction = (-30, 80),
            Gravity = -0.25f,
            Drag = 0.5f,
            Sway = 0.5f,
            SizeOverLife = [0.3f, 1, 1, 1.1f],
        });
        mouth.Add(new ParticleSound { deathSoundAC = scene.Sound("bubble-pops") });
        var soap = mouth.Add<ToggleParticleSystem>();
        room.Piece("spout").OnTap(soap, s => s.ToggleParticles());
    }

    static void AddTrain(SceneBuilder scene, Artwork room)
    {
        Line.TeachCar(room.Piece("engine").Add<Animator>(), Line.Steam, Line.RollEngine);
        Line.TeachCar(room.Piece("wagon-1").Add<Animator>(), Line.Snort, Line.RollPig);
        Line.TeachCar(room.Piece("wagon-2").Add<Animator>(), Line.Nod, Line.RollZebra);
        GameObject piece = room.Piece("train"), chain = room.Piece("chain");
        var train = piece.AddOnTap(new TrainAnimationController { trainSound = AddSound(scene, piece, "train") }, t => t.TouchStart());
        train.trainSound.Loop = true;
        Line.TeachTrain(piece.Need<Animator>());
        piece.Add(new Washer { octopus = room.Piece("bath").Need<Prop>() });
        chain.AddSound(scene.Sound("whistle"));
        chain.AddOnTap(new StartTrainBtn { trainAnimationController = train }, b => b.TouchStart());
        Line.TeachChain(chain.Need<Animator>());
    }

    static void AddSign(SceneBuilder scene, Artwork room)
    {
        GameObject[] letters = Array.ConvertAll(Sign.Letters, room.Piece);
        foreach (GameObject letter in letters)
            letter.AddOnTap(new PAOLetter
            {
                buttonUpGraphic = room.Piece(letter.Name + "-up"),
                letterSound = scene.Sound(letter.Name),
            }, l => l.OnLetterClicked());
        GameObject sign = room.Piece("sign");
        sign.Add(new PAOLetterController { letterOrder = letters, successSound = scene.Sound("letters-bathe") });
        Sign.Teach(sign.Need<Animator>());
        sign.Add<Noises>();
    }

    static void AddWindow(SceneBuilder scene, Artwork room)
    {
        GameObject neighbour = room.Piece("nupsa"), toy = room.Piece("ball");
        var nupsa = neighbour.Add(new NupsaInWindowController
        {
            nupsasHandsOnWindow = room.Piece("nupsa-hands"),
            catchSound = AddSound(scene, neighbour, "gulp"),
            applauseSound = AddSound(scene, neighbour, "applause"),
            reappearSound = AddSound(scene, neighbour, "nupsa"),
        });
        Window.TeachNupsa(neighbour.Need<Animator>());
        toy.AddSound(scene.Sound("ball"));
        var ball = toy.Add(new NupsaBall
        {
            ballSprite = room.Piece("ball-sprite"),
            bounceAnimation = Window.Bounce,
            nupsaInWindow = nupsa,
        });
        Window.TeachBall(toy.Need<Animator>());
        toy.Add<Noises>();
        nupsa.nupsaBall = ball;

        room.Prop("office", Corners.Clack, Corners.Serve);
        var office = room.Piece("office").Add(new Hittegodsbyra_Controller { nupsaBall = ball });
        foreach (GameObject who in (GameObject[])[office.GameObject, neighbour]) who.OnTap(office, o => o.TouchStart());
        neighbour.ShrinkOnPress(0.95f); // While the ball is still on its way, she answers at least so.
    }

    static void AddGiraffe(SceneBuilder scene, Artwork room)
    {
        GameObject giraffe = room.Piece("giraffe"), light = room.Piece("giraffe-light");
        light.Add<GiraffeLightController>();
        giraffe.AddSound(scene.Sound("switch"));
        giraffe.AddOnTap(new GiraffeController
        {
            giraffeLight = light,
            giraffeHeadSound = AddSound(scene, giraffe, "giraffe"),
        }, g => g.OnGiraffeTap());
        Giraffe.Teach(giraffe.Need<Animator>());
    }

    static void AddMice(SceneBuilder scene, Artwork room)
    {
        for (int i = 1; i <= 2; i++)
        {
            GameObject bath = room.Piece($"mouse-bath-{i}");
            bath.AddOnTap(new MouseFlag
            {
                flag = room.Piece($"flag-{i}"),
                mouses = [room.Piece($"mouse-{2 * i - 1}"), room.Piece($"mouse-{2 * i}")],
                _audioSource = bath.Add<AudioSource>(),
                _mouseAudio = scene.Sound("mouse"),
                _emptyAudio = scene.Sound("towel"),
            }, f => f.OnTap());
        }
    }

    static void AddCorners(SceneBuilder scene, Artwork room)
    {
        room.Prop("portrait", null, Corners.Dangle);
        GameObject pig = room.Piece("picture");
        var picture = pig.Add(new TogglePicture
        {
            pic_1 = pig.Need<SpriteRenderer>().Sprite,
            pic_2 = room.Piece("pig-back").Need<SpriteRenderer>().Sprite,
        });
        room.Piece("portrait").OnTap(picture, p => p.TogglePic());

        AddTractor(scene, room);
        room.Prop("mat", Corners.Ripple, Corners.Wake, Corners.Flop).startsOver = true;
        room.Prop("towels", null, Corners.Hiss);
        room.Prop("pairs", null, Corners.Flutter);
        room.Piece("pairs").Opens<MemoryScene>();
        room.Prop("mouse-hole", null, Corners.Rustle);
        room.Piece("hole-eyes").Add<Blinking>();
        room.Piece("mouse-hole").Opens<HandPrintsScene>();
        room.Prop("toilet", null, Corners.Surface);
        AddCistern(scene, room);
        room.Prop("laundry", Corners.Peek, Corners.Lament);
    }

    static void AddTractor(SceneBuilder scene, Artwork room)
    {
        GameObject tractor = room.Piece("tractor");
        tractor.AddSound(scene.Sound("tractor")).Loop = true;
        tractor.Add<TractorSoundHandler>();
        tractor.Add(new RollingToy
        {
            wheels = [room.Piece("tractor-wheel-1"), room.Piece("tractor-wheel-2")],
            left = -12.8f,
            right = 10.4f, // Where the laundry basket stands.
            wheelRadius = 0.4f,
            rumble = "tractor-wheels",
        });
        room.Prop("tractor", null, Corners.Drive);
    }

    /// <summary>The fish on it is in a hurry whenever the water goes.</summary>
    static void AddCistern(SceneBuilder scene, Artwork room)
    {
        GameObject cistern = room.Piece("cistern");
        cistern.AddSound(scene.Sound("flush"));
        cistern.Add<Animator>(a =>
        {
            a.State(Prop.Rest).To(Corners.Empty.Name).When(SingleAnimation.StartAnimation);
            a.State(Corners.Empty.Name, Corners.Empty).To(Prop.Rest);
        });
        cistern.Add(new TriggerSingleAnimation { animClip = Corners.Empty, hasAudio = true });
    }

    static AudioSource AddSound(SceneBuilder scene, GameObject owner, string sound) =>
        scene.Add(sound, owner).AddSound(scene.Sound(sound));
}
