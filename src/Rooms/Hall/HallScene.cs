/*
 * Furnishes the hall by giving the pieces of its drawing their animations, taps and ways into
 * other scenes. Furnish is the one entry: it adds guests, doors and calendar through its own
 * helpers, and leaves the rest to classes such as Stairs and Boots.
 */
using Pao.Games.AdventCalendar;
using Pao.Games.Gears;

namespace Pao.Rooms.Hall;

/// <summary>Where the weather hangs up its coat when it comes home.</summary>
public sealed class HallScene : HubRoom
{
    protected override string Drawing => "hall.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        AddGuests(room);
        AddDoors(room);
        Outdoors.Add(scene, room);
        Cupboard.Add(scene, room);
        Weekday.Add(scene, room);
        room.Alive("cogs", Doors.Cogs);
        room.Piece("cogs").Opens<GearsScene>();
        AddCalendar(room);
        Stairs.Add(scene, room);
        Boots.Add(scene, room);
        Phone.Add(scene, room);
    }

    static void AddGuests(Artwork room)
    {
        room.Prop("sun", Guests.SunSleep, Guests.SunYawn);
        room.Prop("bat", Guests.BatSleep, Guests.BatFlap);
        room.Prop("scarf", null, Guests.Rainbow);
        // Kept so that a tap on the cloud can be passed on: wringing it out also makes the
        // umbrella bloom.
        Prop umbrella = room.Prop("stand", null, Guests.Bloom);
        room.Prop("coat-cloud", Guests.CloudBob, Guests.CloudWring);
        room.Piece("coat-cloud").OnTap(umbrella, u => u.Tap());
        room.Prop("hatbox", null, Guests.Gust);
        // The order is the path of the gust. Breeze rocks each piece 0.14 later and by 2 less than
        // the one before, from 16 for the cloud down to 8 for the sails.
        room.Piece("hatbox").Add(new Breeze
        {
            hanging = [room.Piece("coat-cloud"), room.Piece("bat"), room.Piece("scarf"), room.Piece("sun"), room.Piece("mill-sails")],
        });
        foreach (string eyes in (string[])["coat-eyes", "door-eyes", "phone-eyes", "weekday-eyes"]) room.Piece(eyes).Add<Blinking>();
    }

    static void AddDoors(Artwork room)
    {
        room.Prop("door", null, Doors.Letter);
        room.Prop("attic-door", null, Doors.Peep);
        room.Prop("mill", Doors.MillTurn, Doors.MillRace);
    }

    /// <summary>The Advent calendar hangs there from the first of December to Epiphany.</summary>
    static void AddCalendar(Artwork room)
    {
        room.Prop("calendar", Doors.CalendarWaits, Doors.CalendarOpens);
        room.Piece("calendar").Opens<CalendarScene>().IsActive = Calendar.Now is { Month: 12 } or { Month: 1, Day: <= 6 };
    }
}
