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
        room.Prop("cloud", Sea.Drift, Sea.Rain);
        room.Piece("layer-sky").Add<Ambience>(air => (air.day, air.night, air.volume) = ("birds", "crickets", 0.4f));
    }

    static void AddWhale(Artwork room)
    {
        // Not the whole box around it: there is much to touch between its back and its tail.
        room.Piece("whale").Add<TouchArea>(back => back.Area = new RectF(-4.9f, 0, 8.4f, 4));
        room.Piece("whale-tail").Add<TouchArea>(fluke => fluke.Area = new RectF(-2, 4.1f, 4, 1.8f));
        Prop whale = room.Prop("whale", Whale.Sleep, Whale.Spout, Whale.Yawn, Whale.Slap);
        room.Piece("whale-tail").OnTap(whale, w => w.Tap());

        room.Prop("toy-swing", Whale.Dangle, Whale.Bounce).GameObject.Opens<MainScene>();

        room.Prop("crab", Crab.Clip, Crab.Snip, Crab.Cheer);
        room.Piece("crab-eyes").Add<Blinking>();
    }

    static void AddBoat(Artwork room)
    {
        foreach (int number in (int[])[1, 2, 3])
            room.Piece($"berry-{number}").Answers(Boat.Hang, Boat.Grow).AddOnTap<BlueberryController>(b => b.OnBlueberryClicked(),
                b => (b.berrySound, b.berryAnimation) = (room.Sound("berry"), Boat.Hang));

        GameObject carrot = room.Piece("carrot");
        carrot.Add<AudioSource>();
        carrot.Add<Animator>(Boat.GrowCarrot);
        carrot.AddOnTap<CarrotController>(c => c.OnCarrotTapped(),
            c => c.carrotSounds = new SimpleAudio(room.Sound("carrot-pull"), room.Sound("carrot-grow")));
    }

    static void AddCorner(Artwork room)
    {
        foreach (int number in (int[])[1, 2, 3])
            room.Piece($"nettle-{number}").Answers(Corner.Sway, Corner.Stir).AddOnTap<NettleLeafController>(n => n.OnLeafClicked(),
                n => (n.myLeafSound, n.idleClip) = (room.Sound($"nettle-{number}"), Corner.Sway));

        GameObject black = room.Piece("mushroom-black"), white = room.Piece("mushroom-white");
        black.AddSound(room.Sound("mushroom-flap"));
        black.Add<Animator>(Corner.FoldMushroom);
        black.AddOnTap<MushroomBlackController>(m => m.OnTouchStart());

        white.Add<AudioSource>();
        white.Add<TouchArea>(cap => cap.Area = new RectF(-0.6f, 0, 1.25f, 1.3f));
        white.AddOnTap<MushroomWhiteController>(m => m.OnTouchStart(), m =>
        {
            (m.mushroomLight, m.open, m.close) = (room.Piece("mushroom-light"), room.Sound("mushroom-on"), room.Sound("mushroom-off"));
            m.particles = room.Sparkles(room.Piece("mushroom-dust"), rate: 5, new Color(255, 241, 194));
        });
        room.Piece("mushroom-eyes").Add<Blinking>();

        GameObject flower = room.Piece("red-flower");
        flower.Add<AudioSource>();
        flower.Add<Animator>(Corner.GrowFlower);
        flower.AddOnTap<RedFlowerController>(f => f.OnFlowerClicked(),
            f => (f.awakeShakeSound, f.sleepShakeSound) = (room.Sound("flower-awake"), room.Sound("flower-asleep")));
    }

    static void AddPots(Artwork room)
    {
        FlowerPot first = room.Piece("garden-pot-1").Add<FlowerPot>();
        Fill(first, "worm", "cactus", "ice-flower", "bulb-flower");

        GameObject pot = room.Piece("garden-pot-2");
        FlowerPot_canvas second = pot.AddOnTap<FlowerPot_canvas>(p => p.OnPotTouched());
        Fill(second, "snail", "snapper", "tulip", "peas");
        room.Prop("seed-pots", null, Pots.Count).GameObject.Opens<MathSortingScene>();
        AddPlant("snapper", Pots.Snap);
        AddPlant("tulip", Pots.Buzz);
        AddPlant("peas", Pots.Dance);

        void Fill(GrowingPot into, params string[] plants)
        {
            into.plants = [.. plants.Select(room.Piece)];
            into.growSound = into.GameObject.AddSound(room.Sound("pot-grow"));
            into.emptySound = into.GameObject.AddSound(room.Sound("pot-empty"));
        }

        void AddPlant(string name, Animation act)
        {
            GameObject plant = room.Piece(name).Answers(Pots.Sway, act);
            plant.Need<AudioSource>().Clip = room.Sound(name);
            plant.AddOnTap<PlantController>(p => p.OnPlantTouchStart(), p => p.flowerPot = second);
        }
    }

    static void AddBirds(Artwork room)
    {
        room.Piece("lighthouse").Answers(null, Birds.Chick, Birds.Tit, Birds.Pelican)
            .AddOnTap<BirdHouseController>(b => b.StartBirdAnimation(), b =>
        {
            b.birdTriggers = [Birds.Chick.Name, Birds.Tit.Name, Birds.Pelican.Name];
            b.birdSounds = [room.Sound("chick"), room.Sound("tit"), room.Sound("pelican")];
        });

        GameObject bird = room.Piece("bluebird");
        bird.Add<AudioSource>();
        bird.Add<Animator>(Birds.Singer);
        bird.AddOnTap<BlueBirdController>(b => b.OnBirdClicked(),
            b => b.audioList = [room.Sound("song-1"), room.Sound("song-2"), room.Sound("song-3")]);
        room.Piece("bluebird-eye").Add<Blinking>();

        GameObject fish = room.Piece("fish").Answers(Pots.Swim, Pots.Jump);
        fish.Add<Noises>();
        room.Piece("fish-vase").AddOnTap<FishVaseController>(v => v.OnFishTap(), v => v.fish = fish);
    }

    /// <summary>The first one finds its way home by itself.</summary>
    static void AddButterfly(Artwork room, int number)
    {
        GameObject butterfly = room.Piece($"butterfly-{number}");
        butterfly.Add<AudioSource>(s => (s.Clip, s.Loop) = (room.Sound("butterfly"), true));
        butterfly.Add<ButterflyHum>();
        room.Sparkles(butterfly, rate: 22, Color.White);
        GameObject sprites = room.Piece($"butterfly-{number}-sprites");
        if (number == 1)
        {
            butterfly.Add<Animator>(a => Butterflies.Flap(a, number, "IsFlying"));
            var controller = butterfly.Add<ButterflyController>(b => b.sprites = sprites);
            butterfly.OnDragStart(controller, (b, g) => b.OnDragStart(g)).OnDrag(controller, (b, g) => b.OnDrag(g))
                .OnDragEnd(controller, (b, g) => b.OnDragEnd(g));
        }
        else
        {
            butterfly.Add<Animator>(a => Butterflies.Flap(a, number, "isFlying"));
            butterfly.Add<ButterflyControllerCanvas>(b => b.sprites = sprites);
        }
    }

    static void AddSpider(Artwork room)
    {
        GameObject hook = room.Piece("spider-hook"), spider = room.Piece("spider");
        hook.Add<RectTransform>();
        hook.Add<Rigidbody2D>(body => body.Kind = BodyKind.Static);
        spider.Add<RectTransform>();
        spider.Add<Rigidbody2D>(body => (body.Freeze, body.Drag) = (Freeze2D.Rotation, 1));
        spider.Add<SpringJoint2D>(thread =>
            (thread.ConnectedBody, thread.Frequency, thread.Damping) = (hook.Get<Rigidbody2D>(), 1.6f, 0.15f));
        spider.Add<TargetJoint2D>();
        spider.AddSound(room.Sound("spider"));
        spider.Add<SpiderDrag>();
        room.Piece("spider-eyes").Add<Blinking>();

        GameObject web = room.Piece("spider-web");
        web.Add<LineRenderer>(thread => (thread.Width, thread.Color) = (0.035f, new Color(100, 80, 111)));
        web.Add<SpiderDrawLine>(thread => (thread.lineFrom, thread.lineTo) = (hook.Rect!, spider.Rect!));
    }
}
