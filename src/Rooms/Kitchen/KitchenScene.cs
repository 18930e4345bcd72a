namespace Pao.Rooms.Kitchen;

public sealed class KitchenScene : Scene
{
    /// <summary>How much of the room's height is in view: a little less than all, so that there is something to discover.</summary>
    const float View = 9.6f;

    public override string Path => "Assets/Hub/Kitchen.scena";

    protected override void Build(SceneBuilder scene)
    {
        new Ledges(scene.Add("ledges")).Floor(1000, 20, 1900)
            .Top(292, 80, 340).Top(402, 1470, 1880).Top(466, 1060, 1430).Top(560, 366, 894).Top(728, 1480, 1880);

        Artwork room = scene.Draw("kitchen.svg");
        SoundShelf.Fill(scene, room.GameObject);
        room.GameObject.Add<Invitation>();
        AddView(scene, room);
        AddMusic(scene);
        AddLife(room);
        AddProps(room);
        AddLamp(room);
        AddToys(room);
    }

    static void AddView(SceneBuilder scene, Artwork room)
    {
        GameObject eye = scene.Add("camera");
        eye.LocalPosition = new Vector3(-0.6f, -0.2f, -10);
        Camera camera = eye.Add<Camera>(c => c.OrthographicSize = View / 2);
        room.GameObject.Add<RoomView>(view => (view.camera, view.reach) = (camera, room.Area.Width / 2));
    }

    static void AddMusic(SceneBuilder scene) => scene.Add("music").Add<AudioSource>(music =>
    {
        music.Clip = scene.Music("waltz");
        (music.Loop, music.PlayOnAwake, music.Volume) = (true, true, 0.5f);
    });

    /// <summary>What goes on whether or not anybody looks.</summary>
    static void AddLife(Artwork room)
    {
        room.Alive("cloud", Corners.Cloud);
        room.Alive("swallow", Corners.Swallow);
        room.Alive("fire", Corners.Fire);
        room.Alive("oven-glow", Corners.Glow);
        room.Piece("pendulum").Add<Noises>().Get<AudioSource>()!.Volume = 0.15f;
        room.Alive("pendulum", Corners.Pendulum);
        foreach (string eyes in (string[])["goose-eye", "toaster-eyes", "bread-eyes", "lodger-eyes", "mouse-eyes", "snowman-eyes"])
            room.Piece(eyes).Add<Blinking>();
    }

    static void AddProps(Artwork room)
    {
        room.Prop("sun", null, Corners.Sun);
        room.Prop("fridge", null, Fridge.Open, Fridge.Dance, Fridge.Close).startsOver = true;
        room.Prop("cat", Cat.Sleep, Cat.Wake, Cat.Purr).startsOver = true;
        room.Prop("tap", null, Counter.Water);
        room.Prop("bath", Bath.Bathe, Bath.Honk, Bath.Splash);
        room.Prop("cupboard", null, Counter.Peekaboo);
        room.Prop("toaster", null, Counter.Toast);
        room.Prop("plates", null, Counter.Clatter);
        room.Prop("clock", null, Corners.Cuckoo);
        room.Piece("clock").Add<CuckooClock>(c => (c.hourHand, c.minuteHand) = (room.Piece("clock-hour"), room.Piece("clock-minute")));
        room.Prop("mouse-flat", null, Counter.Knock, Counter.Fright).startsOver = true;
        room.Prop("oven", null, Stove.OpenOven, Stove.TickleBread, Stove.CloseOven).startsOver = true;
        room.Prop("kettle", Stove.Simmer, Stove.Whistle);
        room.Prop("pot", null, Stove.Soup);
        room.Prop("cookie-jar", null, Shelf.Cookie);
        room.Prop("jam", null, Shelf.Jam);
        room.Prop("honey", null, Shelf.Honey);
        for (int cup = 1; cup <= 4; cup++) room.Prop($"cup-{cup}", null, Shelf.Cup(cup));
        room.Prop("cake", null, Table.Birthday, Table.Blow).startsOver = true;
        room.Prop("crate", null, Corners.Vegetables);
        room.Prop("herbs", null, Corners.Herbs);
        room.Prop("garlic", null, Corners.Garlic);
    }

    static void AddLamp(Artwork room)
    {
        Ambience outside = room.Piece("layer-view").Add<Ambience>(a => (a.day, a.night) = ("birds", "crickets"));
        Lamp lamp = room.Piece("lamp").Add<Lamp>(l =>
        {
            l.room = room;
            l.glow = room.Piece("lamp-glow").Get<SpriteRenderer>();
            l.bulb = room.Piece("lamp-bulb").Get<SpriteRenderer>();
            l.nightlife = [room.Piece("stars")];
            l.OnSwitch.Add(outside, (o, isOn) => o.Change(isOn));
        });
        room.Prop("lamp", null, Corners.LampSwing);
        room.Piece("lamp").OnTap(lamp, l => l.Toggle());
    }

    static void AddToys(Artwork room)
    {
        foreach (string fruit in (string[])["apple", "lime", "orange"])
            Throwable.Make(room.Piece(fruit), hit: "fruit-boing", landing: "pop");

        room.Prop("snail", null, Toys.SnailRide);
        RollingToy snail = room.Piece("snail").Add<RollingToy>(toy =>
        {
            toy.wheels = [room.Piece("wheel-1"), room.Piece("wheel-2")];
            (toy.left, toy.right) = (-8.2f, 7.4f);
            toy.rumble = "snail-wheels";
        });
        room.Piece("snail").OnTap(snail, s => s.Push(3));
    }
}
