/*
 * Holds the clips for the birthday cake and for the worm in the fruit bowl. Birthday lights a
 * candle that goes out by itself at 6.1, and Blow starts with candle and flame already there and
 * puts the flame out at 0.15. Both hand the moment of going out to Smoke, so the flame's last key
 * and that argument must stay equal.
 */
namespace Pao.Rooms.Kitchen;

/// <summary>How the things on the kitchen's table move. It is always somebody's birthday.</summary>
static class Table
{
    /// <summary>
    /// The cherries start 0.12 apart and hop for 0.52, so their hops overlap like a wave. The
    /// candle leaves at 7.1, just when the smoke has gone.
    /// </summary>
    public static readonly Animation Birthday = new Animation("birthday")
        .Sound(0, "cake-tadaa").Sound(0.75f, "candle-sparkle").Sound(6, "curtain-swish")
        .Squash("cake-body", 0, 0.14f).Hop("cherry-1", 0.12f).Hop("cherry-2", 0.24f).Hop("cherry-3", 0.36f)
        .Show("candle", (0, false), (0.5f, true), (7.1f, false)).Show("flame", (0, false), (0.8f, true), (6.1f, false))
        .Scale("candle", Axis.Y, (0.5f, 0.1f), (0.8f, 1, Ease.OutBack), (6.9f, 1), (7.1f, 0.1f, Ease.InBack))
        .Scale("flame", (0.8f, 0.1f), (1, 1.3f), (1.2f, 0.9f), (1.5f, 1.12f), (1.9f, 0.9f), (2.2f, 1.1f),
            (2.6f, 0.92f), (2.9f, 1.1f), (3.4f, 0.9f), (3.8f, 1.12f), (4.3f, 0.92f), (4.7f, 1.1f), (5.2f, 0.9f), (5.6f, 1.1f), (5.9f, 1),
            (6.1f, 0.3f))
        .Rotate("flame", (1, 0), (1.6f, 5), (2.4f, -4), (3.2f, 5), (4, -4), (5, 4), (5.9f, 0), (6.1f, 50))
        .Smoke(6.1f);

    /// <summary>The child blows it out.</summary>
    public static readonly Animation Blow = new Animation("blow")
        .Sound(0, "curtain-swish").Sound(0.2f, "pop")
        .Show("candle", (0, true), (1.2f, false)).Show("flame", (0, true), (0.15f, false))
        .Rotate("flame", (0, 0), (0.15f, 60))
        .Scale("candle", Axis.Y, (0, 1), (1, 1), (1.2f, 0.1f, Ease.InBack))
        .Rotate("candle", (0, 0), (0.12f, 7), (0.3f, -3), (0.45f, 0))
        .Smoke(0.15f);

    /// <summary>The worm in the fruit bowl looks who is there.</summary>
    public static readonly Animation Peep = new Animation("peep")
        .Move("", Axis.Y, (0, 0), (3, 0), (3.3f, -0.35f), (4.2f, -0.35f), (4.5f, 0, Ease.OutBack), (7, 0))
        .Rotate("", (0, 0), (1.2f, 5), (2.6f, -5), (3, 0), (5, 0), (6, 5), (7, 0));

    /// <summary>
    /// Worm and hat share the times 0.2, 0.9 and 1.2, which keeps the greeting together.
    /// </summary>
    public static readonly Animation LiftHat = new Animation("lift hat")
        .Sound(0, "worm-hello").Rotate("", (0, 0), (0.2f, -8), (0.9f, -8), (1.2f, 0))
        .Move("bowl-worm-hat", (0, 0, 0), (0.2f, 0.2f, 0.3f, Ease.OutBack), (0.9f, 0.2f, 0.3f), (1.2f, 0, 0))
        .Rotate("bowl-worm-hat", (0, 0), (0.2f, -25), (0.9f, -25), (1.2f, 0));

    /// <summary>
    /// The easing slows the cherry towards the top and speeds up its fall, and a small bounce
    /// follows. Started at 0.36, it peaks at 0.54, lands at 0.72 and rests at 0.88.
    /// </summary>
    static Animation Hop(this Animation animation, string cherry, float time) => animation
        .Move(cherry, Axis.Y, (time, 0), (time + 0.18f, 0.42f, Ease.OutQuad), (time + 0.36f, 0, Ease.InQuad), (time + 0.44f, 0.08f),
            (time + 0.52f, 0));

    /// <summary>
    /// It lasts one second, so a clip that uses it should keep the candle standing at least that
    /// long.
    /// </summary>
    static Animation Smoke(this Animation animation, float time) => animation
        .Show("smoke", (0, false), (time, true), (time + 1, false))
        .Move("smoke", Axis.Y, (time, -0.1f), (time + 1, 0.45f))
        .Fade("smoke", (time, 1), (time + 0.4f, 0.8f), (time + 1, 0));
}
