/*
 * Two shared animations, each starting its sound at time 0; the squirt ends upright at 0.5.
 */
namespace Pao.Games.Gears;

static class Tools
{
    public static readonly Animation Nod = new Animation("nod").Sound(0, "wrench").Swing("", 16, 1);

    public static readonly Animation Squirt = new Animation("squirt").Sound(0, "oil").Squash("", 0, 0.16f)
        .Rotate("", (0, 0), (0.15f, -12), (0.3f, 8), (0.5f, 0));
}
