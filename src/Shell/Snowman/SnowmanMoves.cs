/*
 * Holds the snowman's moves as tracks of keys, each a time in seconds and a value. SnowmanFigure
 * hands them to the Prop on the place that carries him: Breathe first, the others as a list. The
 * tracks start and end at scale 1 and turn 0, so one move can follow another without a jump.
 */
namespace Pao.Shell.Snowman;

/// <summary>How a snowman moves. He has no legs, so everything comes from the belly.</summary>
public static class SnowmanMoves
{
    /// <summary>
    /// Width shrinks while height grows. One sway lasts as long as four breaths, 4 × 2.8 = 11.2
    /// seconds.
    /// </summary>
    public static readonly Animation Breathe = new Animation("breathe")
        .Scale("", Axis.Y, (0, 1), (1.4f, 1.018f), (2.8f, 1)).Scale("", Axis.X, (0, 1), (1.4f, 0.992f), (2.8f, 1))
        .Rotate("", (0, 0), (2.8f, 0.8f), (5.6f, 0), (8.4f, -0.8f), (11.2f, 0)).Loop();

    /// <summary>Something was put on him.</summary>
    public static readonly Animation Hop = new Animation("hop").Squash("", 0, 0.13f)
        .Hop("", 0.12f, 0.48f, 0.42f).Rotate("", (0.1f, 0), (0.3f, 3), (0.6f, -2), (0.8f, 0));

    /// <summary>He is ticklish.</summary>
    public static readonly Animation Giggle = new Animation("giggle")
        .Rotate("", (0, 0), (0.1f, 5), (0.25f, -5), (0.4f, 5), (0.55f, -5), (0.7f, 4), (0.9f, 0))
        .Scale("", Axis.Y, (0, 1), (0.1f, 0.95f), (0.25f, 1.03f), (0.4f, 0.95f), (0.55f, 1.03f), (0.9f, 1));

    /// <summary>
    /// He draws breath for 0.85 seconds and bursts within 0.1: height drops from 1.13 to 0.78 while
    /// width jumps from 0.94 to 1.14.
    /// </summary>
    public static readonly Animation Sneeze = new Animation("sneeze")
        .Scale("", Axis.Y, (0, 1), (0.5f, 1.1f), (0.85f, 1.13f), (0.95f, 0.78f), (1.2f, 1.06f), (1.5f, 1))
        .Scale("", Axis.X, (0, 1), (0.5f, 0.95f), (0.85f, 0.94f), (0.95f, 1.14f), (1.2f, 0.97f), (1.5f, 1))
        .Rotate("", (0, 0), (0.5f, 5), (0.85f, 7), (0.95f, -8), (1.3f, 2), (1.5f, 0));

    /// <summary>Somebody from head to belly.</summary>
    public static readonly Animation Dance = new Animation("dance")
        .Hop("", 0, 0.4f, 0.6f).Hop("", 0.4f, 0.8f, 0.6f).Hop("", 0.8f, 1.2f, 0.6f)
        .Rotate("", (0, 0), (0.2f, 7), (0.6f, -7), (1, 7), (1.4f, 0)).Scale("", Axis.X, (0.4f, 1), (0.6f, -1), (0.8f, -1), (1, 1));
}
