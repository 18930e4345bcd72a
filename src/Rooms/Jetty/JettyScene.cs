using Pao.Games.DrawingTool;

namespace Pao.Rooms.Jetty;

/// <summary>A small harbour and its reflection, which has a mind of its own.</summary>
public sealed class JettyScene : HubRoom
{
    /// <summary>The lift closes by itself after so many seconds.</summary>
    const int Patience = 9;

    protected override string Drawing => "jetty.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        Func<string, Clip?> sound = room.Need<SoundShelf>().Find;
        room.GameObject.Add<Invitation>();
        AddLife(room, sound);
        AddMirror(room);
        AddProps(room, sound);
        AddShip(scene, room, sound);
        AddPicture(room, sound);
        AddLift(room);
        Bay.Add(scene, room, sound);
        Fireworks.Light(scene, room);
    }

    static void AddLife(Artwork room, Func<string, Clip?> sound)
    {
        GameObject sky = room.Piece("layer-sky");
        sky.Add(new AmbienceSwap { dayAmbience = sound("harbour-day"), nightAmbience = sound("harbour-night") });
        sky.Add(new NearbySound { playsByItself = false });
        room.Alive("waves-1", Corners.Swell);
        room.Alive("waves-2", Corners.Swell);
        Smoke.From(room.Piece("ship-puff"));
        foreach (string eyes in (string[])["walrus-eyes", "octopus-eyes", "gull-eye"]) room.Piece(eyes).Add<Blinking>();

        var grove = room.Piece("grove").Add(new TreeDayNightColors { darkTrees = [.. Trees(1, 3, 5)], lightTrees = [.. Trees(2, 4)] });
        (grove.dayLightColor, grove.dayDarkColor) = SeasonController.currentSeason switch
        {
            Season.autumn => (new Color(250, 206, 128), new Color(240, 172, 106)),
            Season.winter => (new Color(202, 226, 242), new Color(164, 196, 226)),
            _ => (grove.dayLightColor, grove.dayDarkColor),
        };
        room.Piece("tower").Add<TowerTrumpetDayNightColors>();

        IEnumerable<GameObject> Trees(params int[] numbers) => numbers.Select(number => room.Piece($"tree-{number}"));
    }

    static void AddMirror(Artwork room)
    {
        room.Reflect("sun-and-egg", "sun", "egg", "sizzle");
        room.Reflect("grove", "trees", "lollies", "lollipops");
        room.Reflect("music-tower", "isle", "cake", "birthday");
        room.Reflect("ship", "tug", "duck", "duck");
        room.Reflect("post", "gull-place", "penguin-place", "penguin");
    }

    static void AddProps(Artwork room, Func<string, Clip?> sound)
    {
        var angler = room.Piece("angler").AddOnTap<TilkkuSequenceController>(a => a.PlayAnimation());
        Angler.Teach(angler.Need<Animator>(), sound);
        room.Sequence("post", Neighbours.Watch, Neighbours.Gull(sound));
        room.Sequence("music-tower", Neighbours.Flicker, Neighbours.Tower(sound));

        room.Prop("sun-and-egg", null, Corners.Fry);
        room.Prop("grove", null, Corners.Spin);
        room.Prop("ring", null, Corners.Bite);
        room.Prop("bucket", null, Corners.Spit);
        room.Prop("mast", null, Corners.Signal).GameObject.Add(new CheckInternet { objectToDisable = room.Piece("signal") });
        room.Piece("signal").Add(new PulseSpriteColorChannel
        {
            channel = PulseSpriteColorChannel.Channel.Alpha,
            speed = 0.7f,
            pulseRange = new RangedFloat(0.35f, 1),
        });

        room.Prop("lantern", null, Corners.Light);
        Lamp lamp = room.Piece("lantern").Add(new Lamp
        {
            glow = room.Piece("lantern-glow").Get<SpriteRenderer>(),
            bulb = room.Piece("lantern-bulb").Get<SpriteRenderer>(),
        });
        room.Piece("lantern").OnTap(lamp, l => l.Toggle());
        GameObject air = new("round the lantern", room.GameObject);
        room.Piece("night-moth").Add(new MoveAlongPath
        {
            speed = 0.16f,
            path = room.Line(air, (250, 560), (180, 470), (60, 500), (30, 610), (110, 690), (210, 640), (150, 560), (250, 560)),
        });
    }

    static void AddShip(SceneBuilder scene, Artwork room, Func<string, Clip?> sound)
    {
        GameObject ship = room.Piece("ship");
        ship.AddOnTap(new ShipAnchorController
        {
            anchorDownSound = Source("anchor-down"),
            anchorUpSound = Source("anchor-up"),
            splashSound = Source("splash"),
            animationsCount = Harbour.Hauls,
            effectSounds = [Source("boot"), Source("alarm"), Source("plug")],
        }, a => a.OnAnchorTapped());
        Harbour.TeachShip(ship.Need<Animator>());

        AudioSource Source(string name) => scene.Add($"sound of {name}", ship).AddSound(sound(name));
    }

    static void AddPicture(Artwork room, Func<string, Clip?> sound)
    {
        var picture = room.Piece("easel").AddOnTap(new OrvikPicController
        {
            sleighOut = sound("sleigh-out"),
            sleighIn = sound("sleigh-in"),
            sleighBreak = sound("sleigh-brake"),
        }, p => p.OnClick());
        Picture.Teach(picture.Need<Animator>());
        room.Alive("paints", Picture.Paint);
        room.Piece("paints").Opens<DrawingToolScene>();
    }

    static void AddLift(Artwork room)
    {
        GameObject lift = room.Piece("lift"), button = room.Piece("button");
        room.Piece("lamps").Add<Animator>(Lift.TeachLamps);
        button.Add<Animator>(Lift.TeachButton);
        room.Prop("octopus", Lift.Float, Lift.Greet, Lift.Blub);

        var doors = lift.Add(new ElevatorDoorController
        {
            doorLeft = room.Piece("door-left"),
            doorRight = room.Piece("door-right"),
            doorOffset = 0.86f,
            speed = 1.3f,
            buttons = room.Piece("lamps"),
        });
        // Who left it open finds it closing.
        lift.Add<GameObjectEvents>(events => events.onEnable.Add(doors, d => d.CloseDoors()));
        var close = button.Add(new CloseButtonController { DoorTrigger = lift, ButtonHolder = button });
        Noises noises = lift.Add<Noises>();
        button.OnTap(close, b => b.onClick()).OnTap(noises, n => n.Play("lift"));

        lift.OnTap(noises, n => n.Play("lift")).OnTap(doors, d => d.ClickDoors()).OnTap(doors, d => d.ShowButtons()).OnTap(doors, d =>
        {
            d.StopRoutine(nameof(ElevatorDoorController.DelayedCloseDoors));
            d.StartRoutine(nameof(ElevatorDoorController.DelayedCloseDoors), Patience);
        });
    }
}
