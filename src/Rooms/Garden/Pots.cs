/*
 * Animations for potted plants and for a fish. Sway and Swim loop, while Snap, Buzz and Dance are
 * built on Act, which ties them to PlantController. Hop and Peep are building blocks that shift
 * one small movement to a given start time.
 */
namespace Pao.Rooms.Garden;

/// <summary>What grows in pots and lives in vases.</summary>
static class Pots
{
    public static readonly Animation Sway = new Animation("sway").Rotate("", (0, 0), (0.9f, 2), (2.7f, -2), (3.6f, 0)).Loop();

    /// <summary>Twice at nothing, then it licks its lips.</summary>
    public static readonly Animation Snap = Act()
        .Rotate("snapper-head", (0, 0), (0.25f, -28), (0.35f, 4, Ease.InQuad), (0.6f, -28), (0.7f, 4, Ease.InQuad), (0.85f, 0), (1.2f, -6),
            (1.4f, 0))
        .Rotate("snapper-jaw", (0, 0), (0.25f, 18), (0.35f, 0, Ease.InQuad), (0.6f, 18), (0.7f, 0, Ease.InQuad))
        .Scale("", Axis.Y, (0, 1), (0.25f, 1.12f), (0.35f, 0.95f), (0.6f, 1.12f), (0.7f, 0.92f), (1, 1));

    /// <summary>
    /// The bee circles by way of -0.6, the top at 1.2 and 0.6, leaning 20 and then -20 on the
    /// sides. The cup swells at 0.15 before it leaves and at 2.2 after it has landed at 2.1.
    /// </summary>
    public static readonly Animation Buzz = Act()
        .Move("bee", (0, 0, 0), (0.3f, 0, 0.5f, Ease.OutBack), (0.6f, -0.6f, 0.8f), (1, 0, 1.2f), (1.4f, 0.6f, 0.8f), (1.8f, 0, 0.4f),
            (2.1f, 0, 0, Ease.InQuad))
        .Rotate("bee", (0.3f, 0), (0.6f, 20), (1, 0), (1.4f, -20), (1.8f, 0))
        .Scale("tulip-cup", Axis.X, (0, 1), (0.15f, 1.15f), (0.35f, 0.95f), (2.1f, 1), (2.2f, 1.12f), (2.4f, 1));

    public static readonly Animation Dance = Act()
        .Hop("pea-1", 0).Hop("pea-2", 0.2f).Hop("pea-3", 0.4f)
        .Rotate("", (0, 0), (0.3f, 5), (0.6f, -5), (0.9f, 5), (1.2f, -5), (1.6f, 0));

    public static readonly Animation Swim = new Animation("swim")
        .Move("", (0, 0, 0), (1.5f, -0.12f, 0.04f), (3, 0, 0.08f), (4.5f, 0.12f, 0), (6, 0, 0))
        .Rotate("", (0, 0), (1.5f, 5), (4.5f, -5), (6, 0))
        .Loop();

    /// <summary>Out, a somersault, and in again.</summary>
    public static readonly Animation Jump = new Animation("Jump")
        .Sound(0, "fish-jump").Sound(1.05f, "splash")
        .Move("", Axis.Y, (0, 0), (0.12f, -0.12f), (0.6f, 2.3f, Ease.OutQuad), (1.1f, -0.1f, Ease.InQuad), (1.4f, 0))
        .Rotate("", (0, 0), (0.15f, -70), (0.9f, -430, Ease.Linear), (1.1f, -360), (1.4f, -360))
        .Scale("", (0.12f, 1), (0.6f, 1.25f), (1.1f, 1));

    /// <summary>One, two, three.</summary>
    public static readonly Animation Count = new Animation("count")
        .Sound(0, "berry").Sound(0.3f, "berry").Sound(0.6f, "berry")
        .Peep("seeds-1", 0).Peep("seeds-2", 0.3f).Peep("seeds-3", 0.6f);

    static Animation Peep(this Animation animation, string seeds, float time) => animation
        .Move(seeds, Axis.Y, (time, 0), (time + 0.15f, 0.3f, Ease.OutQuad), (time + 0.4f, 0, Ease.OutBounce));

    /// <summary>
    /// PlantController ignores touches from the start of an act until ResetPlant, which is called
    /// here at 2.4. An act has to be over by then: Buzz uses all of it, Dance ends at 1.6.
    /// </summary>
    static Animation Act() => new Animation("Animate").At(2.4f, nameof(PlantController.ResetPlant));

    /// <summary>
    /// Two hops, the second shorter and weaker, with one full turn during the first. For "pea-3",
    /// starting at 0.4, they meet at 0.84 and end at 1.18.
    /// </summary>
    static Animation Hop(this Animation animation, string pea, float time) => animation
        .Hop(pea, time, time + 0.44f, 0.7f).Hop(pea, time + 0.44f, time + 0.78f, 0.4f)
        .Rotate(pea, (time, 0), (time + 0.44f, 360, Ease.Linear));
}
