/*
 * Animations for a whale and for the toy that swings below it. Sleep and Dangle loop; Bounce,
 * Spout, Yawn and Slap run once, with sounds set to the same times as the movements they belong
 * to. The last three go through Wake, which opens the eye for a given stretch of time.
 */
namespace Pao.Rooms.Garden;

/// <summary>A hedge that dreams of being watered.</summary>
static class Whale
{
    /// <summary>
    /// Body and tail both take 5.2 and end on the values they began with, so the loop closes
    /// without a jump.
    /// </summary>
    public static readonly Animation Sleep = new Animation("sleep")
        .Scale("", Axis.Y, (0, 1), (2.6f, 1.02f), (5.2f, 1))
        .Rotate("whale-tail", (0, 0), (1.3f, 2), (3.9f, -2), (5.2f, 0))
        .Loop();

    /// <summary>A little swing under its tail, with far too much spring.</summary>
    public static readonly Animation Dangle = new Animation("dangle")
        .Scale("", Axis.Y, (0, 1), (0.7f, 1.06f), (1.4f, 1)).Rotate("toy-rider", (0, 0), (0.35f, 5), (1.05f, -5), (1.4f, 0)).Loop();

    /// <summary>
    /// Each stretch is weaker than the one before: 1.4, 0.7, 1.25, 0.85, 1.1. The rider's swings
    /// shrink likewise, and both come to rest at 1.2.
    /// </summary>
    public static readonly Animation Bounce = new Animation("bounce")
        .Sound(0, "spring")
        .Scale("", Axis.Y, (0, 1), (0.12f, 1.4f), (0.35f, 0.7f), (0.55f, 1.25f), (0.75f, 0.85f), (0.95f, 1.1f), (1.2f, 1))
        .Rotate("toy-rider", (0, 0), (0.2f, 18), (0.45f, -16), (0.7f, 10), (0.95f, -5), (1.2f, 0));

    /// <summary>
    /// The body sinks to 0.95 before the water appears at 0.5. Height and width of the spout then
    /// pulse against each other: at 1.4 it is 1.08 high and 0.95 wide. The rainbow fades in from 1
    /// and outlasts the water, until 4.4.
    /// </summary>
    public static readonly Animation Spout = new Animation("spout").Wake(0.1f, 3.4f)
        .Sound(0, "whale-hum").Sound(0.5f, "whale-spout")
        .Scale("", Axis.Y, (0, 1), (0.4f, 0.95f), (0.6f, 1.04f), (1, 1), (3.2f, 1), (3.5f, 0.98f), (3.8f, 1))
        .Rotate("whale-tail", (0, 0), (0.4f, 6), (0.7f, -7), (1.2f, 4), (1.8f, -3), (2.6f, 0))
        .Show("spout", (0, false), (0.5f, true), (3.3f, false))
        .Scale("spout", Axis.Y, (0.5f, 0.1f), (0.85f, 1.15f, Ease.OutQuad), (1.1f, 0.95f), (1.4f, 1.08f), (1.7f, 0.95f), (2, 1.08f),
            (2.3f, 0.95f), (2.6f, 1.05f), (3.3f, 0.05f, Ease.InQuad))
        .Scale("spout", Axis.X, (0.5f, 0.5f), (0.85f, 0.9f), (1.1f, 1.08f), (1.4f, 0.95f), (1.7f, 1.08f), (2, 0.95f), (2.6f, 1.05f),
            (3.3f, 0.6f))
        .Show("rainbow", (0, false), (1, true), (4.4f, false))
        .Fade("rainbow", (1, 0), (1.8f, 1), (3.4f, 1), (4.4f, 0));

    /// <summary>Somebody small sleeps inside.</summary>
    public static readonly Animation Yawn = new Animation("yawn").Wake(3.2f, 4.1f)
        .Sound(0, "whale-yawn").Sound(1.3f, "calf").Sound(2.2f, "calf")
        .Swap("whale-mouth", "whale-yawn", 0.1f, 3.3f)
        .Scale("whale-yawn", Axis.Y, (0.1f, 0.1f), (0.8f, 1.1f, Ease.OutBack), (2.8f, 1), (3.3f, 0.1f, Ease.InQuad))
        .Scale("", Axis.Y, (0, 1), (0.8f, 1.04f), (2.8f, 1.03f), (3.3f, 0.98f), (3.6f, 1))
        .Scale("calf", (0, 0.05f), (0.9f, 0.05f), (1.25f, 1.1f, Ease.OutBack), (1.4f, 1), (2.5f, 1), (2.8f, 0.05f, Ease.InBack))
        .Rotate("calf", (1.2f, 0), (1.5f, 8), (1.9f, -8), (2.3f, 8), (2.6f, 0));

    /// <summary>
    /// The tail strikes at 0.45 and 0.95, exactly when the sounds start, and the body dips just
    /// after. Move a strike and its sound has to move too.
    /// </summary>
    public static readonly Animation Slap = new Animation("slap").Wake(0, 1.8f)
        .Sound(0.45f, "whale-slap").Sound(0.95f, "whale-slap")
        .Rotate("whale-tail", (0, 0), (0.3f, -9), (0.45f, 13, Ease.InQuad), (0.8f, -9), (0.95f, 13, Ease.InQuad), (1.3f, -3), (1.7f, 0))
        .Scale("", Axis.Y, (0.4f, 1), (0.5f, 0.96f), (0.7f, 1.02f), (0.95f, 1), (1.02f, 0.96f), (1.3f, 1.01f), (1.6f, 1));

    /// <summary>
    /// The eye springs open within 0.3 and narrows during the last 0.1, so the stretch must be
    /// longer than 0.4 to keep the keys in order. Slap, from 0 to 1.8, has them at 0, 0.15, 0.3,
    /// 1.7 and 1.8.
    /// </summary>
    static Animation Wake(this Animation animation, float from, float to) => animation
        .Swap("whale-eye-shut", "whale-eye", from, to)
        .Scale("whale-eye", Axis.Y, (from, 0.3f), (from + 0.15f, 1.1f), (from + 0.3f, 1), (to - 0.1f, 1), (to, 0.2f));
}
