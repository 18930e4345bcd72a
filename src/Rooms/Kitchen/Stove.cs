/*
 * Holds the clips for the oven, the knobs, the kettle and the soup pot, with Spin, Giggle and Puff
 * as the movements they are put together from. Times within a clip depend on one another: the
 * whistle sounds at 1.15, just as the first puff leaves and before the lid is highest at 1.2. The
 * sock is hidden at 2.3, before the lid lands at 2.45. A change of one time therefore has to be
 * carried through the sounds and the other parts.
 */
namespace Pao.Rooms.Kitchen;

/// <summary>Ticklish bread in the oven, a kettle with a temper, and the soup of the day.</summary>
static class Stove
{
    /// <summary>
    /// The giggle runs from 0.6 to 2.8 and is over well before the door begins to close at 5. The
    /// closing sound comes 0.25 later.
    /// </summary>
    public static readonly Animation OpenOven = new Animation("open")
        .Door("oven-door", Axis.Y, opens: 0, closes: 5).Squash("bread", 0.35f, 0.16f).Giggle(0.6f)
        .Sound(0, "oven-open").Sound(5.25f, "oven-close");

    /// <summary>
    /// With no opening time and no opening sound, this suits a door that already stands open. It
    /// closes at 3, after the giggle has ended at 2.2, and the second hop starts where the first
    /// one lands.
    /// </summary>
    public static readonly Animation TickleBread = new Animation("tickle")
        .Door("oven-door", Axis.Y, opens: null, closes: 3).Giggle(0)
        .Hop("bread", 0, 0.3f, 0.22f).Hop("bread", 0.3f, 0.6f, 0.16f)
        .Sound(3.25f, "oven-close");

    public static readonly Animation CloseOven = new Animation("close")
        .Door("oven-door", Axis.Y, opens: null, closes: 0).Sound(0, "oven-close");

    /// <summary>Round and round they go, and who turns them wins a little tune.</summary>
    public static readonly Animation Turn = new Animation("turn")
        .Sound(0, "knobs").Sound(0.6f, "cup-1").Sound(0.8f, "cup-2").Sound(1, "cup-3").Sound(1.2f, "cup-4")
        .Spin("knob-1", 0.6f, 2).Spin("knob-2", 0.8f, 3).Spin("knob-3", 1, 4).Spin("knob-4", 1.2f, 5);

    /// <summary>
    /// The steam is invisible at 2.4 and 2.41, and in that gap it drops from 0.3 to -0.12 unseen.
    /// By 3.6 position, width and opacity are back at their first values, so the loop has no jump.
    /// </summary>
    public static readonly Animation Simmer = new Animation("simmer")
        .Move("steam", Axis.Y, (0, 0), (2.4f, 0.3f), (2.41f, -0.12f), (3.6f, 0))
        .Scale("steam", Axis.X, (0, 1), (1.2f, 0.75f), (2.4f, 1.2f), (2.41f, 0.9f), (3.6f, 1))
        .Fade("steam", (0, 1), (1.2f, 0.9f), (2.4f, 0), (2.41f, 0), (3.6f, 1))
        .Loop();

    /// <summary>The kettle swells, rattles and gets hot under the lid until the whistle helps.</summary>
    public static readonly Animation Whistle = new Animation("whistle")
        .Sound(0, "pot-bubbling").Sound(1.15f, "kettle-whistle")
        .Fade("steam", (0, 0))
        .Scale("kettle-body", Axis.X, (0, 1), (1.1f, 1.08f), (1.2f, 0.92f), (1.4f, 1.03f), (2.5f, 1.02f), (2.9f, 1))
        .Scale("kettle-body", Axis.Y, (0, 1), (0.1f, 0.95f), (0.25f, 1.02f), (1.1f, 0.94f), (1.2f, 1.12f), (1.4f, 1), (2.9f, 1))
        .Rotate("kettle-body", (1.2f, 0), (1.3f, 4), (1.4f, 1), (1.5f, 4), (1.6f, 1), (1.7f, 4), (1.8f, 1), (1.9f, 4), (2, 1), (2.1f, 4),
            (2.5f, 0))
        .Show("kettle-hot", (0, false), (0.12f, true), (2.9f, false)).Fade("kettle-hot", (0, 0), (1.1f, 0.9f), (2.1f, 0.8f), (2.9f, 0))
        .Move("kettle-lid", Axis.Y, (0, 0), (0.2f, 0.03f), (0.3f, 0), (0.45f, 0.06f), (0.55f, 0), (0.68f, 0.09f), (0.78f, 0.01f),
            (0.9f, 0.12f), (1, 0.02f), (1.2f, 0.42f, Ease.OutQuad), (1.5f, 0.2f), (1.7f, 0.26f), (1.9f, 0.2f), (2.1f, 0.25f),
            (2.5f, 0, Ease.InQuad))
        .Rotate("kettle-lid", (0, 0), (0.2f, 4), (0.45f, -6), (0.68f, 7), (0.9f, -9), (1.2f, 14), (1.6f, -8), (2, 8), (2.5f, 0))
        .Puff("puff-1", 1.15f, 1.3f).Puff("puff-2", 1.45f, 0.7f).Puff("puff-3", 1.8f, 1.7f);

    /// <summary>Sock.</summary>
    public static readonly Animation Soup = new Animation("soup")
        .Sound(0, "pot-lid").Sound(0.45f, "pot-bubbling").Sound(2.45f, "pot-lid")
        .Rotate("pot-lid", (0, 0), (0.08f, 4), (0.35f, -74, Ease.OutBack), (2.2f, -70), (2.45f, 0, Ease.InQuad), (2.55f, -7), (2.65f, 0))
        .Show("sock", (0, false), (0.2f, true), (2.3f, false))
        .Scale("sock", Axis.Y, (0.2f, 0.1f), (0.55f, 1.12f, Ease.OutBack), (0.75f, 1), (2, 1), (2.3f, 0.1f, Ease.InBack))
        .Rotate("sock", (0.5f, 0), (0.8f, 12), (1.1f, -10), (1.4f, 11), (1.7f, -7), (2, 0))
        .Scale("pot-body", Axis.Y, (0, 1), (0.15f, 0.92f), (0.35f, 1.05f), (0.5f, 1), (2.45f, 1), (2.52f, 0.92f), (2.7f, 1));

    /// <summary>
    /// The knob stops at a whole number of turns, which looks the same as 0, so the reset 0.01
    /// later can't be seen. That is why rounds is an int: half a turn would snap back. In Turn the
    /// ends 0.6, 0.8, 1 and 1.2 are also the times of the four cup notes.
    /// </summary>
    static Animation Spin(this Animation animation, string knob, float end, int rounds) => animation
        .Rotate(knob, (0, 0), (end, -360 * rounds, Ease.OutSine), (end + 0.01f, 0))
        .Scale(knob, (end, 1), (end + 0.08f, 1.35f), (end + 0.3f, 1));

    /// <summary>
    /// The laugh goes back to a smile after 1.5, while the happy eyes stay until 2.2. The bread's
    /// own rocking ends at zero after 1.
    /// </summary>
    static Animation Giggle(this Animation animation, float time) => animation
        .Sound(time, "bread-giggle")
        .Swap("bread-eyes", "bread-eyes-happy", time, time + 2.2f)
        .Swap("bread-smile", "bread-laugh", time, time + 1.5f)
        .Scale("bread-laugh", Axis.Y, (time, 0.6f), (time + 0.14f, 1.2f), (time + 0.28f, 0.7f), (time + 0.43f, 1.2f), (time + 0.57f, 0.7f),
            (time + 0.72f, 1.2f), (time + 0.9f, 0.9f), (time + 1.1f, 1.3f), (time + 1.5f, 0.6f))
        .Rotate("bread", (time, 0), (time + 0.15f, 3), (time + 0.3f, -3), (time + 0.45f, 3), (time + 0.6f, -3), (time + 0.8f, 2),
            (time + 1, 0));

    /// <summary>
    /// Higher puffs also drift further left: a height of 1.7 ends at -1.01, one of 0.7 at -0.71.
    /// The puff is hidden at the moment its opacity reaches 0.
    /// </summary>
    static Animation Puff(this Animation animation, string puff, float time, float height) => animation
        .Show(puff, (0, false), (time, true), (time + 1.3f, false))
        .Scale(puff, (time, 0.15f), (time + 0.5f, 1.1f, Ease.OutSine), (time + 1.3f, 1.9f))
        .Move(puff, (time, 0, 0), (time + 1.3f, -0.5f - height * 0.3f, height, Ease.OutSine))
        .Fade(puff, (time, 1), (time + 0.6f, 0.9f), (time + 1.3f, 0));
}
