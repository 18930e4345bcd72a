/*
 * Animations for the doors, the mill, the cogs and the calendar, which HallScene hands out to the
 * pieces of the room. MillTurn, Cogs and CalendarWaits loop, and the others run once. MillTurn
 * with MillRace, and CalendarWaits with CalendarOpens, share a piece and therefore move the same
 * parts. What should be seen only for a while, such as the letter or the peeper, is hidden at 0,
 * shown later and hidden again at the end.
 */
namespace Pao.Rooms.Hall;

/// <summary>What happens in and behind doors.</summary>
static class Doors
{
    /// <summary>The front door sticks out a letter. Letters are birds.</summary>
    public static readonly Animation Letter = new Animation("letter")
        .Sound(0, "slot").Sound(0.3f, "letter-tongue").Sound(1.15f, "letter-flap").Sound(1.2f, "slot")
        .Scale("slot", Axis.Y, (0, 1), (0.2f, 0.3f, Ease.OutBack), (1.15f, 0.3f), (1.3f, 1, Ease.OutBack))
        .Show("letter", (0, false), (0.1f, true), (3.4f, false))
        .Scale("letter", Axis.Y, (0.1f, 0.2f), (0.4f, 1, Ease.OutBack), (1.2f, 0.9f), (1.35f, 0.3f), (1.5f, 0.9f), (1.65f, 0.3f),
            (1.8f, 0.8f), (1.95f, 0.25f), (2.1f, 0.6f), (2.25f, 0.2f), (2.4f, 0.5f), (2.55f, 0.15f), (2.7f, 0.4f), (2.85f, 0.12f),
            (3, 0.3f), (3.4f, 0.1f))
        .Scale("letter", Axis.X, (1.1f, 1), (1.8f, 0.8f), (3.4f, 0.14f))
        .Move("letter", (0.1f, 0, 0), (0.4f, 0, -0.4f), (0.6f, -0.08f, -0.42f), (0.8f, 0.08f, -0.42f), (1.1f, 0, -0.36f),
            (1.7f, 0.5f, 1.2f), (2.4f, -0.6f, 2.6f), (3.4f, 0.4f, 3.5f))
        .Rotate("letter", (0.4f, 0), (0.6f, -6), (0.8f, 6), (1.1f, 0), (1.7f, -14), (2.4f, 12), (3.4f, -8))
        .Move("door-eyes", Axis.Y, (0, 0), (0.3f, -0.05f), (1.1f, -0.05f), (1.5f, 0.08f), (3, 0.08f), (3.4f, 0))
        .Rotate("", (0, 0), (0.08f, 0.8f), (0.18f, -0.6f), (0.3f, 0));

    /// <summary>Somebody upstairs would like to know who is downstairs.</summary>
    public static readonly Animation Peep = new Animation("peep")
        .Sound(0, "knock").Sound(2.5f, "giggle")
        .Move("", Axis.X, (0, 0), (0.04f, 0.03f), (0.12f, 0), (0.2f, 0.03f), (0.28f, 0))
        .Show("peeper", (0, false), (0.6f, true), (3.3f, false))
        .Scale("peeper", Axis.Y, (0.6f, 0.1f), (0.75f, 1), (1.9f, 1), (1.98f, 0.1f), (2.06f, 1), (3.1f, 1), (3.3f, 0.1f))
        .Move("peeper-pupil", (0.8f, 0, 0), (1, -0.08f, -0.03f), (1.35f, -0.08f, -0.03f), (1.5f, 0.08f, -0.03f), (1.85f, 0.08f, 0),
            (2.2f, 0, -0.05f), (3.1f, 0, -0.05f), (3.3f, 0, 0));

    /// <summary>
    /// A whole turn at an even pace, so the end of one round looks like the start of the next.
    /// Another easing would make the sails falter once a round.
    /// </summary>
    public static readonly Animation MillTurn = new Animation("turn").Rotate("mill-sails", (0, 0), (16, -360, Ease.Linear)).Loop();

    /// <summary>
    /// Three whole turns in 3.6, slowing down towards the end. As 1080 is a multiple of 360, the
    /// sails stop where MillTurn begins; any other angle would make them jump.
    /// </summary>
    public static readonly Animation MillRace = new Animation("race").Sound(0, "mill")
        .Rotate("mill-sails", (0, 0), (3.6f, -1080, Ease.OutQuad));

    /// <summary>Two cogs turn against each other, with a pause to think.</summary>
    public static readonly Animation Cogs = new Animation("cogs")
        .Rotate("cog-big", (0, 0), (2.4f, 72, Ease.InOutQuad), (3.4f, 72), (5.8f, 144, Ease.InOutQuad), (6.8f, 144))
        .Rotate("cog-small", (0, 0), (2.4f, -90, Ease.InOutQuad), (3.4f, -90), (5.8f, -180, Ease.InOutQuad), (6.8f, -180)).Loop();

    /// <summary>Now and then somebody looks whether it is Christmas yet.</summary>
    public static readonly Animation CalendarWaits = new Animation("wait")
        .Scale("calendar-door", Axis.X, (0, 1), (3, 1), (3.4f, 0.3f, Ease.InOutSine), (4.8f, 0.3f), (5, 1, Ease.InQuad), (7, 1))
        .Rotate("calendar-bear", (0, 0), (3.5f, 0), (3.9f, 10), (4.4f, -10), (4.8f, 0), (7, 0)).Loop();

    /// <summary>
    /// The door is open from 0.2 to 1.5 and shut again at 1.7, the width at which CalendarWaits
    /// starts its round. Meanwhile the calendar swings by 5, -4 and 2 and hangs still from 0.7.
    /// </summary>
    public static readonly Animation CalendarOpens = new Animation("open").Sound(0, "knock")
        .Scale("calendar-door", Axis.X, (0, 1), (0.2f, 0.15f, Ease.OutBack), (1.5f, 0.15f), (1.7f, 1))
        .Rotate("", (0, 0), (0.1f, 5), (0.3f, -4), (0.5f, 2), (0.7f, 0));
}
