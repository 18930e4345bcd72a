/*
 * Holds the movements as data: each key is a time in seconds and a value, for a piece found by its
 * name, so names here and in the drawings must agree. Some also carry the story on, since At calls
 * a method of Bird or HiiriAnimReveiver by name at its moment. The methods below build movements
 * that depend on who is touched.
 */
namespace Pao.Games.Flight;

/// <summary>How the bird, the mouse and the sleepers move.</summary>
static class FlightActs
{
    public const string Woken = "woken";

    /// <summary>
    /// The last keys repeat the first, so the loop closes without a jump every 0.7 seconds.
    /// </summary>
    public static readonly Animation Glide = new Animation("glide").Loop()
        .Scale("wing", Axis.Y, (0, 1), (0.35f, 0.55f), (0.7f, 1)).Rotate("wing", (0, 0), (0.35f, -16), (0.7f, 0))
        .Rotate("tail", (0, 0), (0.35f, 7), (0.7f, 0)).Move("bullfinch", Axis.Y, (0, 0), (0.35f, 0.07f), (0.7f, 0))
        .Rotate("envelope", (0, 3), (0.35f, -3), (0.7f, 3));

    /// <summary>
    /// The scale goes through zero to -0.9, which turns the wing over to the other side of the body
    /// and back within 0.2 seconds.
    /// </summary>
    public static readonly Animation Flap = new Animation("flap")
        .Scale("wing", Axis.Y, (0, 1), (0.08f, -0.9f), (0.2f, 1)).Rotate("wing", (0, 0), (0.08f, -24), (0.2f, 0))
        .Rotate("tail", (0, 0), (0.1f, -10), (0.2f, 0)).Scale("bullfinch", Axis.Y, (0, 1), (0.1f, 1.06f), (0.2f, 1));

    /// <summary>
    /// He leans back to 34, then whips forward to -24 at 0.48; the letter leaves at 0.45, just
    /// before the end of that swing.
    /// </summary>
    public static readonly Animation Throw = new Animation("throw")
        .Rotate("bullfinch", (0, 0), (0.3f, 34, Ease.OutQuad), (0.48f, -24, Ease.InQuad), (0.9f, 0, Ease.OutBack))
        .At(0.45f, nameof(Bird.HiiriGetsEnvelope)).Lasts(0.9f);

    /// <summary>The bullfinch is proud, and so much lighter without the letter.</summary>
    public static readonly Animation Proud = new Animation("proud").Loop()
        .Scale("wing", Axis.Y, (0, 1), (0.1f, -0.8f), (0.2f, 1), (0.3f, -0.8f), (0.4f, 1), (2, 1))
        .Move("bullfinch", Axis.Y, (0, 0), (0.5f, 0.5f), (1.2f, 0), (2, 0)).Rotate("hat", (0, 0), (0.4f, 14), (1.1f, 0), (2, 0))
        .Move("hat", Axis.Y, (0, 0), (0.4f, 0.4f), (0.8f, 0), (2, 0));

    /// <summary>On the roof, with his cap over his ears.</summary>
    public static readonly Animation Roost = new Animation("roost").Loop()
        .Swap("eye-open", "eye-shut", 0).Rotate("hat", (0, 10)).Rotate("tail", (0, -12))
        .Scale("bullfinch", Axis.Y, (0, 1), (1.4f, 1.05f), (2.8f, 1));

    /// <summary>
    /// The legs are shown only here. They kick for 0.48 seconds and then rest, as the key at 1.5
    /// repeats the last value.
    /// </summary>
    public static readonly Animation Upended = new Animation("upended").Loop()
        .Swap("eye-open", "eye-dizzy", 0).Show("legs", (0, true)).Rotate("bullfinch", (0, -145))
        .Rotate("legs", (0, -14), (0.12f, 14), (0.24f, -14), (0.36f, 14), (0.48f, -14), (1.5f, -14))
        .Scale("wing", Axis.Y, (0, 1), (0.12f, -0.6f), (0.24f, 1), (0.36f, -0.6f), (0.48f, 1), (1.5f, 1));

    /// <summary>The mouse counts the stars, and gets no further than before.</summary>
    public static readonly Animation Awake = new Animation("awake").Loop()
        .Rotate("mouse-head", (0, 0), (1, 8), (2.2f, 8), (3, -7), (4.2f, -7), (5, 0))
        .Rotate("mouse-tail", (0, 0), (1.2f, 14), (2.5f, -8), (3.8f, 14), (5, 0))
        .Scale("mouse-awake", Axis.Y, (1.6f, 1), (1.7f, 0.1f), (1.8f, 1), (3.6f, 1), (3.7f, 0.1f), (3.8f, 1));

    /// <summary>
    /// Timed to Throw when both start together: the letter leaves at 0.45 and flies for 0.55, so it
    /// is in the hand at 1, when the catch sounds. The happy face comes just before.
    /// </summary>
    public static readonly Animation Catch = new Animation("catch")
        .Rotate("mouse-hand-left", (0, 0), (0.4f, -40), (1, -30), (2.4f, 10))
        .Move("mouse", Axis.Y, (0.3f, 0), (0.6f, 0.3f), (1, 0), (1.2f, 0.25f), (1.5f, 0), (1.7f, 0.2f), (1.9f, 0))
        .Swap("mouse-awake", "mouse-happy", 0.95f)
        .At(1, nameof(HiiriAnimReveiver.PlayCatchAudio)).At(1.2f, nameof(HiiriAnimReveiver.ShowRestartGameButton)).Lasts(3);

    /// <summary>
    /// Plays once. The letter unfolds at the start, and the end sound waits until the bounce has
    /// settled at 0.6.
    /// </summary>
    public static readonly Animation TuckedIn = new Animation("tucked in")
        .Swap("mouse", "tucked", 0)
        .Scale("tucked", Axis.Y, (0, 0.6f), (0.3f, 1.15f), (0.6f, 1), (1.8f, 1.04f), (3, 1), (4.2f, 1.04f), (5.4f, 1), (6.6f, 1.04f),
            (7.8f, 1))
        .At(0, nameof(HiiriAnimReveiver.UnfoldLetter)).At(0.8f, nameof(HiiriAnimReveiver.PlayEndSound));

    /// <summary>
    /// She gets a little narrower as she gets taller, and is back at 1 in both after 2.6 seconds.
    /// </summary>
    public static readonly Animation Breathe = new Animation("breathe").Scale("", Axis.Y, (0, 1), (1.3f, 1.035f), (2.6f, 1))
        .Scale("", Axis.X, (0, 1), (1.3f, 0.985f), (2.6f, 1));

    /// <summary>
    /// A whole turn looks like none, so the loop shows no seam.
    /// </summary>
    public static readonly Animation Turn = new Animation("turn").Loop().Rotate("", (0, 0), (14, -360));

    /// <summary>Hops under a finger. The snow rings to it, unless the bird flies.</summary>
    public static GameObject HopOnPress(this GameObject thing) =>
        thing.OnPress(thing, t => t.PunchScale(new Vector3(0.06f, -0.09f, 0), 0.6f));

    /// <summary>A tap only makes them turn over.</summary>
    public static Animation Mumble(string who) => new Animation("mumble").Sound(0, "mumble-" + who).Swing("", 7, 1.2f)
        .Swing(who + "-cap", -14, 1.2f);

    /// <summary>
    /// The name picks sound and pieces: "who" needs "-wide", "-shut" and "-cap" pieces and a
    /// "woken-" sound. The cap has landed at 0.9, but the eyes stay wide until 2.2.
    /// </summary>
    public static Animation WakeUp(string who) => new Animation(Woken).Sound(0, "woken-" + who)
        .Swap(who + "-wide", who + "-shut", 2.2f)
        .Squash("", 0, 0.12f)
        .Move(who + "-cap", Axis.Y, (0, 0), (0.25f, 1.1f, Ease.OutQuad), (0.6f, 0, Ease.InQuad), (0.75f, 0.15f), (0.9f, 0))
        .Rotate(who + "-cap", (0, 0), (0.3f, 30), (0.6f, 0));
}
