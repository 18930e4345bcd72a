using Pao.Games.Counting;
using Pao.Games.SpringToy;
using Pao.Goos.Journey;

namespace Pao.Rooms.Garden;

/// <summary>A sea of clipped hedges, with a whale.</summary>
public sealed class GardenScene : HubRoom
{
    protected override string Drawing => "garden.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        AddSea(room);
        AddWhale(room);
        AddBoat(room);
        AddCorner(room);
        AddPots(room);
        AddBirds(room);
        room.Prop("burrow", Burrow.Peep, Burrow.Giggle).GameObject.Opens<LogoScene>();
        foreach (int number in (int[])[1, 2]) AddButterfly(room, number);
        AddSpider(room);
        Ferns.Add(room);
        Ladybird.Add(scene, room);
        room.Piece("vane").Add<DragRotate>();
    }

    static void AddSea(Artwork room)
    {
        room.Alive("waves-far", Sea.FarWaves);
        room.Alive("waves-mid", Sea.Waves);
        room.Alive("night-beam", Sea.Beam);
        room.Prop("ship", Sea.Ride, Sea.Voyage);
        room.Prop("sun", null, Sea.Sunset);
        room.Alive("cloud-way", Sea.Drift);
        room.Prop("cloud", null, Sea.Rain);
        room.Piece("layer-sky").Add(new Ambience { day = "birds", night = "crickets", volume = 0.4f });
    }

    static void AddWhale(Artwork room)
    {
        Prop whale = room.Prop("whale", Whale.Sleep, Whale.Spout, Whale.Yawn, Whale.Slap);
        room.Piece("whale-tail").OnTap(whale, w => w.Tap());

        room.Prop("toy-swing", Whale.Dangle, Whale.Bounce).GameObject.Opens<MainScene>();

        room.Prop("crab", Crab.Clip, Crab.Snip, Crab.Cheer);
        room.Piece("crab-eyes").Add<Blinking>();
    }

    static void AddBoat(Artwork room)
    {
        foreach (int number in (int[])[1, 2, 3])
            room.Piece($"berry-{number}").Answers(Boat.Hang, Boat.Grow).AddOnTap(new BlueberryController
            {
                berrySound = room.Sound("berry"),
                berryAnimation = Boat.Hang,
            }, b => b.OnBlueberryClicked());

        GameObject carrot = room.Piece("carrot");
        carrot.Add<AudioSource>();
        carrot.Add<Animator>(Boat.GrowCarrot);
        carrot.AddOnTap(new CarrotController
        {
            carrotSounds = new SimpleAudio(room.Sound("carrot-pull"), room.Sound("carrot-grow")),
        }, c => c.OnCarrotTapped());
    }

    static void AddCorner(Artwork room)
    {
        foreach (int number in (int[])[1, 2, 3])
            room.Piece($"nettle-{number}").Answers(Corner.Sway, Corner.Stir).AddOnTap(new NettleLeafController
            {
                myLeafSound = room.Sound($"nettle-{number}"),
                idleClip = Corner.Sway,
            }, n => n.OnLeafClicked());

        GameObject black = room.Piece("mushroom-black"), white = room.Piece("mushroom-white");
        black.AddSound(room.Sound("mushroom-flap"));
        black.Add<Animator>(Corner.FoldMushroom);
        black.AddOnTap<MushroomBlackController>(m => m.OnTouchStart());

        white.Add<AudioSource>();
        white.AddOnTap(new MushroomWhiteController
        {
            mushroomLight = room.Piece("mushroom-light"),
            open = room.Sound("mushroom-on"),
            close = room.Sound("mushroom-off"),
            particles = room.Sparkles(room.Piece("mushroom-dust"), rate: 5, new Color(255, 241, 194)),
        }, m => m.OnTouchStart());
        room.Piece("mushroom-eyes").Add<Blinking>();

        GameObject flower = room.Piece("red-flower");
        flower.Add<AudioSource>();
        flower.Add<Animator>(Corner.GrowFlower);
        flower.AddOnTap(new RedFlowerController
        {
            awakeShakeSound = room.Sound("flower-awake"),
            sleepShakeSound = room.Sound("flower-asleep"),
        }, f => f.OnFlowerClicked());
    }

    static void AddPots(Artwork room)
    {
        GameObject first = room.Piece("garden-pot-1"), second = room.Piece("garden-pot-2");
        first.Add(new FlowerPot
        {
            plants = Plants("worm", "cactus", "ice-flower", "bulb-flower"),
            growSound = first.AddSound(room.Sound("pot-grow")),
            emptySound = first.AddSound(room.Sound("pot-empty")),
        });
        var pot = second.AddOnTap(new FlowerPot_canvas
        {
            plants = Plants("snail", "snapper", "tulip", "peas"),
            growSound = second.AddSound(room.Sound("pot-grow")),
            emptySound = second.AddSound(room.Sound("pot-empty")),
        }, p => p.OnPotTouched());
        room.Prop("seed-pots", null, Pots.Count).GameObject.Opens<MathSortingScene>();
        AddPlant("snapper", Pots.Snap);
        AddPlant("tulip", Pots.Buzz);
        AddPlant("peas", Pots.Dance);

        List<GameObject> Plants(params string[] names) => [.. names.Select(room.Piece)];

        void AddPlant(string name, Animation act)
        {
            GameObject plant = room.Piece(name).Answers(Pots.Sway, act);
            plant.Need<AudioSource>().Clip = room.Sound(name);
            plant.AddOnTap(new PlantController { flowerPot = pot }, p => p.OnPlantTouchStart());
        }
    }

    static void AddBirds(Artwork room)
    {
        room.Piece("lighthouse").Answers(null, Birds.Chick, Birds.Tit, Birds.Pelican).AddOnTap(new BirdHouseController
        {
            birdTriggers = [Birds.Chick.Name, Birds.Tit.Name, Birds.Pelican.Name],
            birdSounds = [room.Sound("chick"), room.Sound("tit"), room.Sound("pelican")],
        }, b => b.StartBirdAnimation());

        GameObject bird = room.Piece("bluebird");
        bird.Add<AudioSource>();
        bird.Add<Animator>(Birds.Singer);
        bird.AddOnTap(new BlueBirdController
        {
            audioList = [room.Sound("song-1"), room.Sound("song-2"), room.Sound("song-3")],
        }, b => b.OnBirdClicked());
        room.Piece("bluebird-eye").Add<Blinking>();

        GameObject fish = room.Piece("fish").Answers(Pots.Swim, Pots.Jump);
        fish.Add<Noises>();
        room.Piece("fish-vase").AddOnTap(new FishVaseController { fish = fish }, v => v.OnFishTap());
    }

    /// <summary>The first one finds its way home by itself.</summary>
    static void AddButterfly(Artwork room, int number)
    {
        GameObject butterfly = room.Piece($"butterfly-{number}");
        butterfly.Add(new AudioSource { Clip = room.Sound("butterfly"), Loop = true });
        butterfly.Add<ButterflyHum>();
        room.Sparkles(butterfly, rate: 22, Color.White);
        GameObject sprites = room.Piece($"butterfly-{number}-sprites");
        if (number == 1)
        {
            butterfly.Add<Animator>(a => Butterflies.Flap(a, number, "IsFlying"));
            var controller = butterfly.Add(new ButterflyController { sprites = sprites });
            butterfly.OnDragStart(controller, (b, g) => b.OnDragStart(g)).OnDrag(controller, (b, g) => b.OnDrag(g))
                .OnDragEnd(controller, (b, g) => b.OnDragEnd(g));
        }
        else
        {
            butterfly.Add<Animator>(a => Butterflies.Flap(a, number, "isFlying"));
            butterfly.Add(new ButterflyControllerCanvas { sprites = sprites });
        }
    }

    static void AddSpider(Artwork room)
    {
        GameObject hook = room.Piece("spider-hook"), spider = room.Piece("spider");
        hook.Add<RectTransform>();
        hook.Add(new Rigidbody2D { Kind = BodyKind.Static });
        spider.Add<RectTransform>();
        spider.Add(new Rigidbody2D { Freeze = Freeze2D.Rotation, Drag = 1 });
        spider.Add(new SpringJoint2D { ConnectedBody = hook.Get<Rigidbody2D>(), Frequency = 1.6f, Damping = 0.15f });
        spider.Add<TargetJoint2D>();
        spider.AddSound(room.Sound("spider"));
        spider.Add<SpiderDrag>();
        room.Piece("spider-eyes").Add<Blinking>();

        GameObject web = room.Piece("spider-web");
        web.Add(new LineRenderer { Width = 0.035f, Color = new Color(100, 80, 111) });
        web.Add(new SpiderDrawLine { lineFrom = hook.Rect!, lineTo = spider.Rect! });
    }
}
