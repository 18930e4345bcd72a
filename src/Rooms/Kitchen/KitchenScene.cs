using Mox.Kaprio.Zuzerovavev;
using Pao.Games.FruitCatch;
using Pao.Games.JuiceBar;
using Pao.Games.MatchThree;

namespace Pao.Rooms.Kitchen;

public sealed class KitchenScene : HubRoom
{
    protected override string Drawing => "kitchen.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        new Ledges(scene.Add("ledges", room.GameObject)).Floor(1000, 20, 1900)
            .Top(292, 80, 340).Top(402, 1470, 1880).Top(466, 1060, 1430).Top(560, 366, 894).Top(728, 1480, 1880);

        room.GameObject.Add<Invitation>();
        AddLife(room);
        AddProps(room);
        DayNightSwitch.Hang(scene, room, new Vector2(1492, 10), 0.76f);
        AddLamp(room);
        AddToys(room);
        Feasts.Add(room);
        Pipe.Add(room);
        AddDrawing(room);

        // The hub opens with the cat clear of the button in its corner, and she looks who is there.
        GameObject view = scene.Add("first view", room.GameObject);
        view.Add<RectTransform>();
        view.LocalPosition = new Vector3(-2.3f, 0, 0);
        view.Add<ContentSequenceFocus>();
        room.Piece("cat").Add<Greeting>();
    }

    /// <summary>What goes on whether or not anybody looks.</summary>
    static void AddLife(Artwork room)
    {
        room.Alive("cloud", Corners.Cloud);
        room.Alive("swallow", Corners.Swallow);
        room.Alive("fire", Corners.Fire);
        room.Alive("oven-glow", Corners.Glow);
        room.Piece("pendulum").Add<Noises>().Need<AudioSource>().Volume = 0.15f;
        room.Alive("pendulum", Corners.Pendulum);
        foreach (string eyes in (string[])["goose-eye", "toaster-eyes", "bread-eyes", "lodger-eyes", "mouse-eyes", "snowman-eyes",
            "juicer-eyes"])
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
        room.Prop("door-of-hands", null, Counter.Wave);
        room.Prop("door-of-feet", null, Counter.Wiggle);
        room.Prop("toaster", null, Counter.Toast);
        room.Prop("plates", null, Counter.Clatter);
        room.Prop("clock", null, Corners.Cuckoo);
        room.Piece("clock").Add(new CuckooClock { hourHand = room.Piece("clock-hour"), minuteHand = room.Piece("clock-minute") });
        room.Prop("mouse-flat", null, Counter.Knock, Counter.Fright).startsOver = true;
        room.Prop("oven", null, Stove.OpenOven, Stove.TickleBread, Stove.CloseOven).startsOver = true;
        room.Prop("knobs", null, Stove.Turn);
        room.Prop("kettle", Stove.Simmer, Stove.Whistle);
        room.Prop("pot", null, Stove.Soup);
        room.Prop("cookie-jar", null, Shelf.Cookie);
        room.Prop("jam", null, Shelf.Jam);
        room.Prop("honey", null, Shelf.Honey);
        for (int cup = 1; cup <= 4; cup++) room.Prop($"cup-{cup}", null, Shelf.Cup(cup));
        room.Prop("cake", null, Table.Birthday, Table.Blow).startsOver = true;
        room.Prop("crate", null, Corners.Vegetables);
        room.Piece("crate").Opens<MatchThreeScene>();
        AddSupper(room);
        room.Prop("juicer", null, Corners.Juicer);
        room.Piece("juicer").Opens<JuiceBarScene>();
        room.Prop("herbs", null, Corners.Herbs);
        room.Prop("garlic", null, Corners.Garlic);
    }

    /// <summary>A worm in the fruit bowl, who asks to his table.</summary>
    static void AddSupper(Artwork room)
    {
        room.Piece("bowl-worm-eyes").Add<Blinking>();
        Prop worm = room.Prop("bowl-worm", Table.Peep, Table.LiftHat);
        // Who taps a fruit again and again doesn't mean what it hid: there he only greets.
        worm.GameObject.Add(new TouchArea { Area = new RectF(-0.5f, 0, 1, 0.9f) });
        // The door is his face, at its place even when he ducks.
        GameObject face = new("bowl-worm-face", room.Piece("fruit"));
        (face.SiblingIndex, face.Position) = (worm.GameObject.SiblingIndex + 1, worm.Position);
        face.Add(new TouchArea { Area = new RectF(-0.7f, 0.8f, 1.4f, 1.02f) });
        face.OnTap(worm, w => w.Tap());
        foreach (GameObject door in (GameObject[])[face, room.Piece("bowl")]) door.Opens<FruitCatchScene>();
    }

    /// <summary>It hangs by a single magnet, and each time the fridge is touched another one hangs there.</summary>
    static void AddDrawing(Artwork room)
    {
        var drawings = room.Piece("drawing").Add(new RandomSprite
        {
            sprites = [.. ((string[])["drawing", "drawing-summer",
            "drawing-autumn", "drawing-winter", "drawing-easter"]).Select(name => room.Piece(name).Need<SpriteRenderer>().Sprite!)],
        });
        var hanging = room.Piece("drawing").Add<TouchRotate>();
        room.Piece("fridge").OnTap(drawings, d => d.ChangeSprite())
            .OnPress(hanging, h => h.Rotate(12)).OnRelease(hanging, h => h.Rotate(0));
    }

    static void AddLamp(Artwork room)
    {
        room.Piece("layer-view").Add(new Ambience { day = "birds", night = "crickets" });
        Lamp lamp = room.Piece("lamp").Add(new Lamp { glow = Light("lamp-glow"), shade = Light("lamp-lit"), bulb = Light("lamp-bulb") });
        room.Prop("lamp", null, Corners.LampSwing);
        room.Piece("lamp").OnTap(lamp, l => l.Toggle());

        SpriteRenderer? Light(string piece) => room.Piece(piece).Get<SpriteRenderer>();
    }

    static void AddToys(Artwork room)
    {
        foreach (string fruit in (string[])["apple", "lime", "orange"])
            Throwable.Make(room.Piece(fruit), hit: "fruit-boing", landing: "pop");

        room.Prop("snail", null, Toys.SnailRide);
        RollingToy snail = room.Piece("snail").Add(new RollingToy
        {
            wheels = [room.Piece("wheel-1"), room.Piece("wheel-2")],
            left = -8.2f,
            right = 7.4f,
            rumble = "snail-wheels",
        });
        room.Piece("snail").OnTap(snail, s => s.Push(3));
    }
}
