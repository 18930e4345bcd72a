/*
 * Holds the clips for the cookie jar, the jam, the honey pot and the cups. The first three are
 * fixed and built once, while Cup makes a new clip for the number it is given. Sounds are set by
 * hand to the moments of the movement, so shifting one means shifting the other.
 */
namespace Pao.Rooms.Kitchen;

/// <summary>Sweets on top, a small carillon of cups below.</summary>
static class Shelf
{
    /// <summary>
    /// The swaps to bitten at 0.98 and to crumb at 1.22 sit just before the swellings at 1 and
    /// 1.25, which hide them.
    /// </summary>
    public static readonly Animation Cookie = new Animation("cookie")
        .Sound(0, "cookie-lid").Sound(0.95f, "cookie-crunch").Sound(1.95f, "cookie-lid")
        .Rotate("cookie-lid", (0, 0), (0.25f, -130, Ease.OutBack), (1.75f, -125), (1.95f, 0, Ease.InQuad), (2.03f, -8), (2.1f, 0))
        .Show("cookie", (0, false), (0.15f, true), (1.72f, false))
        .Move("cookie", Axis.Y, (0.15f, -0.75f), (0.5f, 0.1f, Ease.OutBack), (0.7f, 0))
        .Scale("cookie", (0.15f, 0.35f), (0.5f, 1), (0.92f, 1), (1, 1.15f), (1.1f, 1), (1.18f, 1), (1.25f, 1.15f), (1.35f, 1),
            (1.45f, 1.1f), (1.7f, 0.1f, Ease.InBack))
        .Rotate("cookie", (0.5f, 0), (0.7f, 10), (0.9f, -8), (1, 12), (1.15f, 0), (1.25f, -12), (1.4f, 0))
        .Show("cookie-whole", (0, true), (0.98f, false)).Show("cookie-bitten", (0, false), (0.98f, true), (1.22f, false))
        .Show("cookie-crumb", (0, false), (1.22f, true))
        .Squash("", 1.95f, 0.06f);

    public static readonly Animation Jam = new Animation("jam")
        .Sound(0, "pop").Sound(0.62f, "cookie-lid")
        .Move("jam-lid", Axis.Y, (0, 0), (0.3f, 0.75f, Ease.OutQuad), (0.62f, 0, Ease.InQuad), (0.7f, 0.06f), (0.78f, 0))
        .Rotate("jam-lid", (0, 0), (0.62f, -360, Ease.Linear))
        .Squash("", 0, 0.1f);

    public static readonly Animation Honey = new Animation("honey")
        .Sound(0, "pot-bubbling")
        .Rotate("dipper", (0, 0), (0.25f, 42), (0.55f, -14), (0.85f, 42), (1.15f, -14), (1.5f, 0))
        .Move("dipper", Axis.Y, (0, 0), (0.25f, 0.04f), (0.55f, -0.04f), (0.85f, 0.04f), (1.15f, -0.04f), (1.5f, 0))
        .Rotate("honey-pot", (0, 0), (0.25f, -3), (0.55f, 3), (0.85f, -3), (1.15f, 3), (1.5f, 0));

    /// <summary>
    /// The number names the sound and lessens the swing: cup 1 gets 22, cup 4 gets 16.
    /// </summary>
    public static Animation Cup(int number) => new Animation("cup").Sound(0, $"cup-{number}").Swing("", 24 - 2 * number, 1.5f);
}
