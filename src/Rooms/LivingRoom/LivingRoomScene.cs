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
        foreach ((string dancer, Animation dance) in Dances.All) room.Piece(dancer).Add<Dancing>(d => d.Learn(dance, music));
    }

    static void AddLife(Artwork room)
    {
        room.Alive("stroll", Outside.Stroll);
        room.Alive("moth", Outside.Moth);
        room.Piece("moth-wings").Add<Sway>(s => (s.Stretch, s.Seconds) = (0.6f, 0.2f));
        room.Piece("sofa-back").Add<Sway>(s => (s.Stretch, s.Seconds) = (0.015f, 4));
        room.Piece("lump").Add<Sway>(s => (s.Stretch, s.Seconds) = (0.06f, 2.5f));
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
        var family = room.Piece("ancestor").Add<ChangeSVG>(f => f.sprites =
            [.. ((string[])["ancestor", "ancestor-aunt", "ancestor-uncle"]).Select(who => room.Piece(who).Need<SpriteRenderer>().Sprite!)]);
        room.Piece("portrait").OnTap(family, f => f.SwitchToNext());
        room.Prop("rug", null, Corners.Scurry);

        room.Prop("skate", null, Corners.Ride);
        RollingToy skate = room.Piece("skate").Add<RollingToy>(toy =>
        {
            toy.wheels = [room.Piece("skate-wheel-1"), room.Piece("skate-wheel-2")];
            (toy.left, toy.right, toy.wheelRadius) = (-7.6f, 7.3f, 0.16f);
            toy.rumble = "skate-wheels";
        });
        room.Piece("skate").OnTap(skate, s => s.Push(3));
    }
}
