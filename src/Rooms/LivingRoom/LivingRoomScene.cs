using Pao.Games.SlidingPuzzle;

namespace Pao.Rooms.LivingRoom;

/// <summary>All furniture wears shoes here. When the gramophone plays, it becomes clear why.</summary>
public sealed class LivingRoomScene : HubRoom
{
    protected override string Drawing => "living-room.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        AddLife(room);
        AddProps(room);
        room.Piece("mixed-picture").Opens<SlidingPuzzleScene>();
        Flamingo.Add(scene, room);
        Television.Add(scene, room, StoryBook.Add(scene, room));
        AudioSource music = Gramophone.Add(scene, room, scene.Sprite(Drawing, "note"));
        foreach ((string dancer, Animation dance) in Dances.All) room.Piece(dancer).Add(new Dancing { music = music }).Learn(dance);
    }

    static void AddLife(Artwork room)
    {
        room.Alive("stroll", Outside.Stroll);
        room.Alive("moth", Outside.Moth);
        room.Piece("moth-wings").Add(new Sway { Stretch = 0.6f, Seconds = 0.2f });
        room.Piece("sofa-back").Add(new Sway { Stretch = 0.015f, Seconds = 4 });
        room.Piece("lump").Add(new Sway { Stretch = 0.06f, Seconds = 2.5f });
        foreach (string eyes in (string[])["tv-eyes", "ancestor-eyes", "dragon-eyes", "hamster-eyes", "bird-eyes"])
            room.Piece(eyes).Add<Blinking>();
    }

    static void AddProps(Artwork room)
    {
        room.Prop("house", null, Outside.Greet);
        room.Prop("stove", Stove.Burn, Stove.Open, Stove.Sneeze, Stove.Close).startsOver = true;
        room.Prop("sofa", null, Sofa.Duck, Sofa.Trumpet, Sofa.Sock);
        room.Prop("lamp", null, Corners.Peek);
        room.Prop("portrait", null, Corners.Raspberry);
        // The whole family has that tongue.
        string[] relatives = ["ancestor", "ancestor-aunt", "ancestor-uncle"];
        var family = room.Piece("ancestor").Add(new ChangeSVG
        {
            sprites = [.. relatives.Select(who => room.Piece(who).Need<SpriteRenderer>().Sprite!)],
        });
        room.Piece("portrait").OnTap(family, f => f.SwitchToNext());
        room.Prop("rug", null, Corners.Scurry);

        room.Prop("skate", null, Corners.Ride);
        RollingToy skate = room.Piece("skate").Add(new RollingToy
        {
            wheels = [room.Piece("skate-wheel-1"), room.Piece("skate-wheel-2")],
            left = -7.6f,
            right = 7.3f,
            wheelRadius = 0.16f,
            rumble = "skate-wheels",
        });
        room.Piece("skate").OnTap(skate, s => s.Push(3));
    }
}
