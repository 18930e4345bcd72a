/*
 * Holds the garden's animations, built once and shared by the scenes, which hang them on pieces of
 * a drawing or on animator states. Each track is a row of keys with the time first.
 */
namespace Pao.Games.Memory;

static class GardenLife
{
    /// <summary>
    /// Drifts to 7 in 40 seconds, jumps to -11 within a hundredth of a second and comes back to 0
    /// at 100, so it ends where it began.
    /// </summary>
    public static readonly Animation Cloud = new Animation("cloud")
        .Move("", Axis.X, (0, 0), (40, 7, Ease.Linear), (40.01f, -11), (100, 0, Ease.Linear));

    public static readonly Animation Giggle = new Animation("giggle")
        .Sound(0, "giggle")
        .Rotate("", (0, 0), (0.12f, 9), (0.28f, -9), (0.44f, 7), (0.6f, -6), (0.8f, 0))
        .Squash("", 0, 0.12f);

    /// <summary>Out of its hole and in again, with a word about the noise.</summary>
    public static readonly Animation PeepOut = new Animation("peep")
        .Sound(0, "squirrel")
        .Scale("", Axis.Y, (0, 1), (0.12f, 0.7f), (0.3f, 1.35f, Ease.OutBack), (0.9f, 1.3f), (1.1f, 1))
        .Scale("", Axis.X, (0, 1), (0.3f, 1.2f, Ease.OutBack), (0.9f, 1.2f), (1.1f, 1))
        .Rotate("", (0.3f, 0), (0.42f, 8), (0.54f, -8), (0.66f, 8), (0.78f, -6), (0.9f, 0));

    /// <summary>
    /// The squash starts at 0.36, just as the hop ends, and so looks like the landing.
    /// </summary>
    public static readonly Animation Hop = new Animation("hop")
        .Sound(0, "house")
        .Hop("", 0, 0.36f, 0.3f)
        .Squash("", 0.36f, 0.14f);

    public static readonly Animation Rattle = new Animation("rattle").Sound(0, "pegs").Hop("", 0, 0.3f, 0.25f).Squash("", 0.3f, 0.12f);

    /// <summary>Each cloth leans a little with the one below: together they bend.</summary>
    public static readonly Animation Wobble = Sway("wobble", 5, 2.2f);

    /// <summary>
    /// Starts and ends at 0, so the loop has no jerk.
    /// </summary>
    public static readonly Animation Breathe = new Animation("breathe")
        .Rotate("fold-1", (0, 0), (1.2f, 0.5f), (3.6f, -0.5f), (4.8f, 0)).Loop();

    static Animation Sway(string name, float degrees, float seconds)
    {
        var sway = new Animation(name);
        // With 5 degrees, the odd folds swing by 3 and the even ones by 5.
        for (int fold = 1; fold <= 8; fold++) sway.Swing($"fold-{fold}", fold % 2 == 0 ? degrees : degrees * 0.6f, seconds);
        return sway;
    }
}
