using Pao.Games.ChristmasRace;
using Pao.Games.FindTheDifference;
using Pao.Games.MusicTiles;
using Pao.Games.UpsideDown;
using Pao.Games.XmasSorting;

namespace Pao.Rooms.Snowfield;

/// <summary>A field that is only there in winter, and everybody who was asleep under it.</summary>
public sealed class SnowfieldScene : HubRoom
{
    protected override string Drawing => "snowfield.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        room.Piece("layer-sky").Add(new Ambience { day = "frost", night = "frosty-night" });
        room.Alive("night-aurora", new Animation("aurora")
            .Scale("", Axis.Y, (0, 1), (5, 1.14f), (11, 0.94f), (16, 1)).Move("", Axis.X, (0, 0), (7, 0.5f), (16, 0))
            .Fade("", (0, 1), (4, 0.65f), (9, 1), (16, 1)));
        SnowPiles.Add(scene, room);
        Sledging.Add(scene, room);
        GingerbreadTree.Add(scene, room);
        Woods.Add(scene, room);
        BuiltSnowman.Add(scene, room);
        Playthings.Add(scene, room);
        room.Alive("lucia", new Animation("hum").Rotate("lucia-head", (0, -4), (1.2f, 4), (2.4f, -4)));
        room.Piece("lucia").Opens<MusicTilesScene>();
        room.Alive("cold-fir", new Animation("shiver")
            .Move("", Axis.X, (0, 0), (0.05f, 0.04f), (0.1f, 0), (0.15f, 0.04f), (0.2f, 0), (0.25f, 0.04f), (0.3f, 0), (1.7f, 0)));
        room.Piece("cold-fir").Opens<XmasSortingScene>();
        AddTheatre(room);
        FlyingPresent.Add(room);
        Snowballs.Add(scene, room);
        AddStar(scene, room);
        AddArmchair(room);
        AddHouseInTheSky(room);
        SnowDust.Fall(scene, room);
    }

    /// <summary>Who looks up at night may wish for something, again and again.</summary>
    static void AddStar(SceneBuilder scene, Artwork room)
    {
        const float pause = 12, fall = 1.3f;
        GameObject star = room.Piece("night-star");
        star.Position = room.Place(1500, -60); // What is drawn up there, outside the picture, isn't painted.
        star.Add(new PathTweener
        {
            delay = pause,
            time = fall,
            loop = true,
            easeType = Ease.InSine,
            path = room.Line(scene.Add("way down", room.Piece("layer-sky")), (1500, -60), (1150, 190), (700, 560)),
        });
        AudioSource chime = star.AddSound(scene.Sound("star-falls"));
        star.Add(new DelayedSound { delayTime = pause, audioSource = chime });
    }

    /// <summary>Two bears look out, and only one of them is as he should be.</summary>
    static void AddTheatre(Artwork room)
    {
        room.Alive("theatre-bear-1", new Animation("nod").Rotate("", (0, 0), (0.3f, 9), (0.6f, 0), (3, 0)));
        room.Alive("theatre-bear-2", new Animation("shake")
            .Rotate("", (0, 0), (1.6f, 0), (1.75f, 9), (1.9f, -9), (2.05f, 9), (2.2f, 0), (3, 0)));
        room.Piece("theatre").ShrinkOnPress().Opens<FindTheDifferenceScene>();
    }

    /// <summary>Whoever lives there finds that the others hang head down.</summary>
    static void AddHouseInTheSky(Artwork room)
    {
        room.Piece("upside-house").Add(new Sway { Degrees = 3, Seconds = 5 });
        room.Alive("upside-lodger", new Animation("peep").Move("", Axis.Y, (0, 0), (0.5f, 0.3f), (1.4f, 0.3f), (1.8f, 0), (4, 0)));
        room.Piece("upside-house").ShrinkOnPress().Opens<JouluRunnerScene>();
    }

    /// <summary>The armchair has runners, and a motor that snores fire.</summary>
    static void AddArmchair(Artwork room)
    {
        room.Alive("armchair-eldur", new Animation("sleep").Scale("", Axis.Y, (0, 1), (1.3f, 1.07f), (2.6f, 1)));
        room.Alive("armchair-flame", new Animation("snore")
            .Scale("", (0, 0), (1.2f, 0), (1.45f, 1.2f, Ease.OutBack), (1.9f, 0.8f), (2.2f, 0), (2.6f, 0))
            .Move("", Axis.Y, (1.2f, 0), (2.2f, 0.5f), (2.6f, 0)));
        room.Piece("armchair").ShrinkOnPress().Opens<ChristmasRaceScene>();
    }
}
