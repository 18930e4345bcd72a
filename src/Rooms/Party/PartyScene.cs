using Pao.Games.Band;
using Pao.Games.Birthday;
using Pao.Games.GuessTheCharacter;
using Pao.Games.TalkBack;
using Pao.Games.TrickyCups;

namespace Pao.Rooms.Party;

/// <summary>The party never ends: guests still come, and those who were to tidy up are dancing.</summary>
public sealed class PartyScene : HubRoom
{
    protected override string Drawing => "party.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        room.Piece("layer-view").Add(new Ambience { day = "sparrows", night = "crickets" });
        foreach (string eyes in (string[])["broom-eyes", "mop-eyes", "mirror-eyes", "octopus-eyes", "horn-eyes", "drum-eyes",
            "tuba-eyes", "bass-eyes"])
            room.Piece(eyes).Add<Blinking>();

        Guests.Invite(scene, room);
        Lights.Hang(scene, room);
        Dancers.Add(scene, room);
        Cakes.Serve(scene, room);
        AddTricks(room);
        foreach (Prop instrument in (Prop[])[room.Prop("drum", null, Band.Drum, Band.Cymbal), room.Prop("tuba", null, Band.Tuba, Band.Duck),
            room.Prop("bass", null, Band.Bass, Band.Twirl)])
            instrument.GameObject.Opens<BandScene>();
    }

    static void AddTricks(Artwork room)
    {
        room.Prop("octopus", Tricks.Wait, Tricks.Shuffle, Tricks.Reveal).GameObject.Opens<TrickyCupsScene>();
        room.Prop("mirror", Tricks.Shine, Tricks.TryHat, Tricks.TryWig).GameObject.Opens<BirthdayScene>();
        room.Prop("sheet", Tricks.Breathe, Tricks.Giggle, Tricks.Wave).GameObject.Opens<GuessTheCharacterScene>();
        room.Prop("horn", null, Tricks.Hello, Tricks.Ask).GameObject.Opens<TalkBackScene>();
        room.Prop("neighbour", null, Tricks.Hush, Tricks.JoinIn);
    }
}
