/*
 * Holds the clips for the lamp, the ancestor's portrait, the rug and the hamster. In Peek the
 * string is pulled twice, and the eyes are there only while the glow is off; their blink at 1.22
 * falls into the turn from one side to the other. In Scurry the lump and the dust take each
 * other's place, with 0.05 of overlap both times so that the spot isn't empty. The dust isn't
 * moved sideways by the clip, so it has to stand where the lump stops, 5.1 from its start.
 */
namespace Pao.Rooms.LivingRoom;

/// <summary>What stands, hangs and hides around the room.</summary>
static class Corners
{
    /// <summary>
    /// Must stay above Peek: static fields are set in the order they are written, and Peek would
    /// otherwise be built with a default colour in place of this one.
    /// </summary>
    static readonly Color shade = new(110, 96, 130);

    /// <summary>In the dark one sees that somebody looks back.</summary>
    public static readonly Animation Peek = new Animation("peek")
        .Sound(0, "lamp-click").Sound(1.9f, "lamp-click").Sound(0.5f, "lamp-hoo")
        .Move("lamp-string", Axis.Y, (0, 0), (0.08f, -0.25f), (0.3f, 0), (1.8f, 0), (1.9f, -0.25f), (2.1f, 0))
        .Show("lamp-glow", (0, true), (0.06f, false), (1.9f, true))
        .Tint("lamp-bulb", (0, Color.White), (0.06f, shade), (1.85f, shade), (1.9f, Color.White))
        .Tint("lamp-shade", (0, Color.White), (0.06f, shade), (1.85f, shade), (1.9f, Color.White))
        .Show("lamp-eyes", (0, false), (0.45f, true), (1.9f, false))
        .Scale("lamp-eyes", Axis.Y, (0.45f, 0.1f), (0.55f, 1.1f), (0.7f, 1), (1.15f, 1), (1.22f, 0.1f), (1.3f, 1), (1.9f, 1))
        .Move("lamp-eyes", Axis.X, (0.6f, 0), (0.75f, -0.1f), (1.1f, -0.1f), (1.35f, 0.1f), (1.7f, 0.1f), (1.9f, 0))
        .Swing("lamp-shade", 5, 2.3f);

    /// <summary>Great-grandfather was a boot, and boots have tongues.</summary>
    public static readonly Animation Raspberry = new Animation("raspberry")
        .Sound(0, "raspberry")
        .Swing("", 7, 2)
        .Show("ancestor-tongue", (0, true), (1.1f, false))
        .Scale("ancestor-tongue", Axis.Y, (0, 0.1f), (0.1f, 1.25f, Ease.OutBack), (0.2f, 1), (0.3f, 1.2f), (0.4f, 1), (0.5f, 1.2f),
            (0.6f, 1), (0.7f, 1.2f), (0.9f, 1), (1.1f, 0.1f))
        .Scale("ancestor-eyes", Axis.Y, (0, 1), (0.1f, 0.25f), (0.9f, 0.25f), (1.1f, 1))
        .Scale("ancestor", Axis.Y, (0, 1), (0.1f, 0.94f), (0.9f, 0.96f), (1.15f, 1.03f), (1.3f, 1));

    /// <summary>Under the rug lives what was swept there.</summary>
    public static readonly Animation Scurry = new Animation("scurry")
        .Sound(0, "scurry").Sound(1.45f, "dust-sneeze").Sound(2.8f, "scurry")
        .Move("lump", Axis.X, (0, 0), (0.12f, -0.12f), (0.95f, 5.1f, Ease.InOutQuad), (2.8f, 5.1f), (3.7f, 0, Ease.InOutQuad))
        .Scale("lump", Axis.Y, (0, 1), (0.1f, 1.2f), (0.25f, 0.8f), (0.4f, 1), (0.55f, 0.8f), (0.7f, 1), (0.85f, 0.8f), (1, 0.15f),
            (2.7f, 0.15f), (2.85f, 0.9f), (3, 0.8f), (3.2f, 1), (3.4f, 0.8f), (3.6f, 1.1f), (3.8f, 1))
        .Show("lump", (0, true), (1, false), (2.75f, true))
        .Show("dust", (0, false), (0.95f, true), (2.8f, false))
        .Scale("dust", Axis.Y, (0.95f, 0.1f), (1.15f, 1.15f, Ease.OutBack), (1.3f, 1), (1.45f, 1.18f), (1.55f, 0.7f), (1.8f, 1.06f), (2, 1),
            (2.6f, 1), (2.8f, 0.1f, Ease.InBack))
        .Scale("dust", Axis.X, (0.95f, 0.8f), (1.15f, 1), (1.45f, 0.94f), (1.55f, 1.3f), (1.8f, 1), (2.6f, 1), (2.8f, 0.8f))
        .Rotate("dust", (1.45f, 6), (1.55f, -10), (1.9f, 0), (2.2f, 5), (2.5f, -4), (2.7f, 0));

    /// <summary>
    /// The hamster ducks to 0.85, then stretches to 1.2 while leaning back, and tips forward to -6
    /// before it settles. The lace gets the same 1.4 that the hamster needs to come level again.
    /// </summary>
    public static readonly Animation Ride = new Animation("ride")
        .Sound(0, "hamster-whee")
        .Rotate("hamster", (0, 0), (0.15f, 14), (0.7f, 10), (1.1f, -6), (1.4f, 0))
        .Scale("hamster", Axis.Y, (0, 1), (0.12f, 0.85f), (0.35f, 1.2f), (0.9f, 1.12f), (1.3f, 1))
        .Swing("skate-lace", 12, 1.4f);
}
