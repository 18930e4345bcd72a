/*
 * Animations for the sun, the cloud, the bat, the umbrella, the scarf and the hatbox. SunSleep,
 * CloudBob and BatSleep loop and are paired in HallScene with an act that runs once; Bloom,
 * Rainbow and Gust have no such loop beside them. Most acts swap or show parts for a while and
 * scale them small around those moments, so that the change is hardly seen. Gust also reaches
 * beyond its own piece: at 0.35 it calls Breeze.Blow, for which HallScene adds a Breeze to the
 * hatbox.
 */
namespace Pao.Rooms.Hall;

/// <summary>Sun, cloud, rainbow and wind have come in. So has an umbrella that isn't one.</summary>
static class Guests
{
    /// <summary>
    /// The rays turn evenly by 15 in each half and finish at 30, not at 0. The loop is smooth only
    /// as long as the drawn rays look the same after a turn of 30 degrees. The face swells and
    /// returns to 1 in the same time.
    /// </summary>
    public static readonly Animation SunSleep = new Animation("sleep")
        .Rotate("sun-rays", (0, 0), (3, 15, Ease.Linear), (6, 30, Ease.Linear))
        .Scale("sun-face", (0, 1), (3, 1.035f), (6, 1))
        .Loop();

    /// <summary>
    /// The rays draw in to 0.9 before they spread to 1.28, just after the mouth is widest at 0.8.
    /// The mouth is at 0.3 both when it is swapped in at 0.35 and when it goes at 1.65. The rays
    /// end at 30, the angle at which SunSleep also ends its round.
    /// </summary>
    public static readonly Animation SunYawn = new Animation("yawn")
        .Sound(0, "sun-yawn")
        .Swap("sun-eyes", "sun-eyes-shut", 0.45f, 1.7f, 3.1f)
        .Swap("sun-smile", "sun-yawn", 0.35f, 1.65f)
        .Scale("sun-yawn", (0.35f, 0.3f), (0.8f, 1.25f, Ease.OutBack), (1.4f, 1.2f), (1.65f, 0.3f))
        .Scale("sun-rays", (0, 1), (0.3f, 0.9f), (0.9f, 1.28f, Ease.OutBack), (1.5f, 1.26f), (2, 1))
        .Rotate("sun-rays", (0, 0), (0.9f, -20), (2.4f, 30))
        .Scale("sun-glow", (0, 1), (0.9f, 1.5f), (1.6f, 1.45f), (2.6f, 1))
        .Swing("", 5, 3.2f);

    /// <summary>
    /// Leans to 2.5 and then to -2.5, and is upright at both ends, so that the loop does not jerk.
    /// </summary>
    public static readonly Animation CloudBob = new Animation("bob")
        .Rotate("", (0, 0), (1.1f, 2.5f), (3.2f, -2.5f), (4.2f, 0))
        .Loop();

    /// <summary>Wet things are wrung out.</summary>
    public static readonly Animation CloudWring = new Animation("wring")
        .Sound(0, "cloud-wring").Sound(0.35f, "shower")
        .Swap("coat-eyes-tight", "coat-eyes", 1.9f)
        .Scale("", Axis.X, (0, 1), (0.3f, 0.72f), (0.6f, 0.82f), (0.9f, 0.7f), (1.2f, 0.82f), (1.5f, 0.74f), (1.9f, 1.08f, Ease.OutBack),
            (2.2f, 1))
        .Scale("", Axis.Y, (0, 1), (0.3f, 1.16f), (0.9f, 1.14f), (1.5f, 1.16f), (1.9f, 0.94f, Ease.OutBack), (2.2f, 1))
        .Rotate("", (0, 0), (0.3f, 7), (0.6f, -7), (0.9f, 7), (1.2f, -7), (1.5f, 5), (1.9f, 0))
        .Show("shower", (0, false), (0.3f, true), (2, false))
        .Move("shower", Axis.Y, (0.3f, 0.4f), (0.7f, -0.5f, Ease.Linear), (0.71f, 0.4f), (1.1f, -0.5f, Ease.Linear), (1.11f, 0.4f),
            (1.5f, -0.5f, Ease.Linear), (1.51f, 0.4f), (2, -0.7f, Ease.Linear))
        .Fade("shower", (0.3f, 0), (0.4f, 1), (1.6f, 1), (2, 0));

    /// <summary>After rain, umbrellas open like tulips. Somebody has been waiting for that.</summary>
    public static readonly Animation Bloom = new Animation("bloom")
        .Sound(0, "pop").Sound(0.6f, "umbrella-open").Sound(1.3f, "duck").Sound(4.6f, "umbrella-close")
        .Rotate("umbrella", (0, 0), (0.3f, 5), (0.55f, -3), (0.8f, 0))
        .Swap("umbrella-shut", "umbrella-open", 0.6f, 4.85f)
        .Scale("umbrella-open", Axis.X, (0.6f, 0.2f), (0.95f, 1, Ease.OutBack), (4.5f, 1), (4.85f, 0.2f, Ease.InQuad))
        .Scale("umbrella-open", Axis.Y, (0.6f, 1.15f), (0.95f, 1, Ease.OutBack), (4.5f, 1), (4.85f, 1.15f))
        .Show("duck", (0, false), (0.95f, true), (4.55f, false))
        .Scale("duck", Axis.Y, (0.95f, 0.1f), (1.25f, 1.12f, Ease.OutBack), (1.45f, 1), (4.3f, 1), (4.55f, 0.1f))
        .Move("duck", Axis.X, (1.4f, 0), (2.3f, -0.95f), (2.5f, -0.95f), (3.5f, 0.2f), (4.4f, 0))
        .Scale("duck", Axis.X, (1.4f, 1), (1.5f, -1), (2.3f, -1), (2.45f, 1))
        .Rotate("duck", (1.4f, 0), (1.7f, 5), (2, -5), (2.3f, 4), (2.7f, -5), (3.1f, 5), (3.5f, 0));

    /// <summary>
    /// The head twitches once a round, between 2.4 and 2.8. The key that repeats 0 at 2.4 keeps it
    /// still until then; without it the head would creep towards 9 from the very start.
    /// </summary>
    public static readonly Animation BatSleep = new Animation("sleep")
        .Scale("bat-shut", Axis.X, (0, 1), (1.6f, 1.08f), (3.4f, 1))
        .Rotate("bat-head", (0, 0), (2.4f, 0), (2.5f, 9), (2.65f, -5), (2.8f, 0), (3.4f, 0))
        .Loop();

    /// <summary>
    /// Three beats, with the wings widest at 0.25, 0.7 and 1.15. Height goes against width, and the
    /// head dips at the first two beats and rises in between. Only when the wings are almost still
    /// does the head look to both sides. They fold to 0.2 by 2.1, the moment at which "bat-shut"
    /// takes over, and the eyes stay until 2.3.
    /// </summary>
    public static readonly Animation BatFlap = new Animation("flap")
        .Sound(0, "bat-flap").Sound(0.45f, "bat-squeak").Sound(1.9f, "bat-flap")
        .Show("bat-eyes", (0, true), (2.3f, false))
        .Swap("bat-open", "bat-shut", 2.1f)
        .Scale("bat-open", Axis.X, (0, 0.2f), (0.25f, 1.08f, Ease.OutBack), (0.5f, 0.6f), (0.7f, 1.05f), (0.95f, 0.6f), (1.15f, 1.05f),
            (1.8f, 1), (2.1f, 0.2f))
        .Scale("bat-open", Axis.Y, (0, 1.1f), (0.25f, 1), (0.5f, 1.12f), (0.7f, 0.96f), (0.95f, 1.12f), (1.15f, 0.98f), (2.1f, 1.1f))
        .Move("bat-head", Axis.Y, (0, 0), (0.25f, -0.08f), (0.5f, 0.05f), (0.7f, -0.08f), (0.95f, 0.05f), (1.2f, 0))
        .Rotate("bat-head", (1.1f, 0), (1.35f, 14), (1.75f, -14), (2, 0))
        .Swing("", 6, 2.4f);

    /// <summary>The scarf reaches for the sun: that is how rainbows are made.</summary>
    public static readonly Animation Rainbow = new Animation("rainbow")
        .Sound(0, "rainbow").Sound(3.2f, "scarf-zip")
        .Scale("", Axis.X, (0, 1), (0.15f, 1.15f), (0.4f, 0.94f), (0.7f, 1))
        .Show("rainbow", (0, false), (0.1f, true), (3.5f, false))
        .Scale("rainbow", (0.1f, 0.1f), (0.7f, 1, Ease.OutBack), (3.1f, 1), (3.5f, 0.05f, Ease.InQuad))
        .Rotate("rainbow", (0.1f, 70), (0.7f, 0, Ease.OutBack), (3.1f, 0), (3.5f, 70, Ease.InQuad));

    /// <summary>Whoever lifts the lid lets the wind out.</summary>
    public static readonly Animation Gust = new Animation("gust")
        .Sound(0, "pop").Sound(0.15f, "gust").Sound(2.55f, "hatbox-shut")
        .At(0.35f, nameof(Breeze.Blow))
        .Rotate("hatbox-lid", (0, 0), (0.25f, 68, Ease.OutBack), (0.6f, 60), (0.9f, 70), (1.2f, 60), (2.3f, 62), (2.55f, 0, Ease.InQuad),
            (2.65f, 8), (2.75f, 0))
        .Show("wind", (0, false), (0.1f, true), (1.7f, false))
        .Move("wind", (0.1f, -0.3f, -0.3f), (0.6f, 0.6f, 0.3f), (1.7f, 6, 0.1f, Ease.InQuad))
        .Scale("wind", (0.1f, 0.2f), (0.6f, 1, Ease.OutBack), (1.7f, 1.5f))
        .Fade("wind", (0.1f, 0), (0.4f, 1), (1.2f, 0.8f), (1.7f, 0))
        .Squash("hatbox-body", 0, 0.12f);
}
