using Pao.Rooms.Props;

namespace Pao.Rooms.Attic;

/// <summary>What was put away has gone on living.</summary>
public sealed class AtticScene : HubRoom
{
    protected override string Drawing => "attic.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        room.Piece("layer-view").Add<Ambience>(a => (a.day, a.night) = ("pigeons", "creaks"));
        room.Alive("cloud", Things.Drift);
        foreach (string eyes in (string[])["machine-eyes", "horse-eye", "jelly-eyes", "night-eyes"]) room.Piece(eyes).Add<Blinking>();

        AddPhotos(scene, room);
        AddToys(room);
        AddWardrobe(room);
        AddShelf(room);
    }

    static void AddPhotos(SceneBuilder scene, Artwork room)
    {
        room.Prop("booth", null, Photos.Pose, Photos.Dance).GameObject.Opens("Assets/Games/PhotoBooth.scena");
        room.Prop("heart-machine", Photos.Beat, Photos.Chew, Photos.Burp);
        PictureWallProps.Add(scene, room);
    }

    static void AddToys(Artwork room)
    {
        room.Prop("horse", Toys.Breeze, Toys.Gallop, Toys.Graze);
        room.Prop("trunk", null, Toys.Peep, Toys.Whisper);
        room.Prop("sucker", Toys.Snore, Toys.Sneeze);
        for (int pillow = 1; pillow <= Toys.Pillows; pillow++) room.Prop($"pillow-{pillow}", null, Toys.Puff(pillow));
    }

    static void AddWardrobe(Artwork room)
    {
        room.Prop("moths", Wardrobe.Flutter, Wardrobe.Dine);
        for (int sock = 1; sock <= Wardrobe.Socks; sock++) room.Prop($"sock-{sock}", Wardrobe.Dangle(sock), Wardrobe.Kick(sock));
        room.Prop("sock-machine", Wardrobe.Wash, Wardrobe.Spin, Wardrobe.Spit);
        room.Prop("sock-drawer", null, Wardrobe.Open);
    }

    static void AddShelf(Artwork room)
    {
        room.Prop("stork", null, Things.Clatter);
        room.Prop("globe", null, Things.Turn, Things.Whale);
        room.Prop("ship-in-a-bottle", Things.Sail, Things.Storm);
        room.Prop("winter-glass", null, Things.Snow);

        room.Prop("jelly", Things.Swim, Things.Dart);
        Lamp lamp = room.Piece("jelly").Add<Lamp>(l =>
            (l.glow, l.shade) = (room.Piece("jelly-glow").Get<SpriteRenderer>(), room.Piece("jelly-lit").Get<SpriteRenderer>()));
        room.Piece("jelly").OnTap(lamp, l => l.Toggle());
    }
}
