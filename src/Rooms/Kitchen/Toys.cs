/*
 * Holds the snail's ride: the shell first winds back to 18 degrees, then rolls to -360, which
 * looks like its resting pose.
 */
namespace Pao.Rooms.Kitchen;

static class Toys
{
    public static readonly Animation SnailRide = new Animation("ride")
        .Sound(0, "snail-squeak")
        .Squash("snail-body", 0, 0.1f)
        .Rotate("snail-shell", (0, 0), (0.15f, 18), (1.2f, -360, Ease.OutQuad))
        .Scale("snail-eyes", Axis.Y, (0, 1), (0.1f, 0.4f), (0.3f, 1.5f, Ease.OutBack), (0.5f, 0.9f), (0.7f, 1.1f), (0.9f, 1))
        .Swing("snail-string", 12, 1.4f);
}
