using Pao.Games.ISpy;
using Pao.Games.PhotoBooth;
using Pao.Rooms.Props;

namespace Pao.Rooms.Attic;

/// <summary>What was put away has gone on living.</summary>
public sealed class AtticScene : HubRoom
{
    protected override string Drawing => "attic.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        room.Piece("layer-view").Add(new Ambience { day = "pigeons", night = "creaks" });
        room.Alive("cloud", Things.Drift);
        foreach (string eyes in (string[])["machine-eyes", "horse-eye", "jelly-eyes", "night-eyes", "night-eyes-2"])
            room.Piece(eyes).Add<Blinking>();

        AddPhotos(scene, room);
        AddToys(scene, room);
        AddWardrobe(scene, room);
        AddShelf(room);
        TinToys.Add(scene, room);
        AddPassers(room);
    }

    /// <summary>Now and then somebody who lives on the wind looks in at the window.</summary>
    static void AddPassers(Artwork room)
    {
        Animation[] all = [Things.FlyPast("passer-umbrella", 8), Things.FlyPast("passer-kite", -14), Things.FlyPast("passer-plane", 5)];
        TriggerRandomAnimation passers = room.Piece("passers").Answers(null, all)
            .Add(new TriggerRandomAnimation { triggers = [.. all.Select(passer => passer.Name)] });
        passers.GameObject.Add(new PeriodicalEvent { Frequency = 16 }).Event.Add(passers, p => p.TriggerAnimation());
    }

    static void AddPhotos(SceneBuilder scene, Artwork room)
    {
        room.Prop("booth", null, Photos.Pose, Photos.Dance).GameObject.Opens<PhotoBoothScene>();
        room.Prop("heart-machine", Photos.Beat, Photos.Chew, Photos.Burp);
        PictureWallProps.Add(scene, room);
    }

    static void AddToys(SceneBuilder scene, Artwork room)
    {
        room.Prop("horse", Toys.Breeze, Toys.Gallop, Toys.Graze);
        room.Prop("trunk", null, Toys.Peep, Toys.Whisper).GameObject.Opens<ISpyScene>();
        room.Prop("sucker", Toys.Snore, Toys.Sneeze);
        PillowProps.Add(scene, room);
    }

    static void AddWardrobe(SceneBuilder scene, Artwork room)
    {
        room.Prop("moths", Wardrobe.Flutter, Wardrobe.Dine);
        SockProps.Add(scene, room);
    }

    static void AddShelf(Artwork room)
    {
        room.Prop("stork", null, Things.Clatter);
        room.Prop("globe", null, Things.Turn, Things.Whale);
        room.Prop("ship-in-a-bottle", Things.Sail, Things.Storm);
        room.Prop("winter-glass", null, Things.Snow);

        room.Prop("jelly", Things.Swim, Things.Dart);
        Lamp lamp = room.Piece("jelly").Add(new Lamp
        {
            glow = room.Piece("jelly-glow").Get<SpriteRenderer>(),
            shade = room.Piece("jelly-lit").Get<SpriteRenderer>(),
        });
        room.Piece("jelly").OnTap(lamp, l => l.Toggle());
    }
}
