/*
 * Keeps the numbered poses and a spell of exhaustion, and adds them to the animator that
 * Moves.Teach prepares. The number in "Pose" picks the state: Moves adds the ways in from rest and
 * the bearings, while Teach here adds the states and their ways back. Both count over All, so a
 * new entry there is wired on both sides.
 */
namespace Pao.Shell.Characters;

/// <summary>Ways to stand for a photograph.</summary>
static class Poses
{
    /// <summary>
    /// The order is part of the contract: the entry at index 0 is pose 1, so moving one changes
    /// what a given number shows.
    /// </summary>
    public static readonly Animation[] All =
    [
        // The strongest in the world.
        new Animation("strong").Rotate("torso", (0, 3)).Rotate("leg-near", (0, -14)).Rotate("leg-far", (0, 14))
            .Rotate("arm-near", (0, -78)).Rotate("fore-arm-near", (0, -98)).Rotate("arm-far", (0, 78)).Rotate("fore-arm-far", (0, 98)),
        // A star.
        new Animation("star").Move("figure", Axis.Y, (0, 0.1f)).Rotate("leg-near", (0, -26)).Rotate("leg-far", (0, 26))
            .Rotate("arm-near", (0, -104)).Rotate("arm-far", (0, 104)).Rotate("fore-arm-near", (0, 0)).Rotate("fore-arm-far", (0, 0)),
        // On one leg.
        new Animation("balance").Rotate("figure", (0, -7), (0.5f, -3), (1, -7)).Rotate("leg-far", (0, 62)).Rotate("head", (0, 8))
            .Rotate("arm-near", (0, -82), (0.5f, -96), (1, -82)).Rotate("arm-far", (0, 82), (0.5f, 70), (1, 82)).Loop(),
        // Hands on hips.
        new Animation("proud").Rotate("torso", (0, 5)).Rotate("head", (0, 6)).Rotate("arm-near", (0, -44)).Rotate("fore-arm-near", (0, 104))
            .Rotate("arm-far", (0, 44)).Rotate("fore-arm-far", (0, -104)),
        // Look there!
        new Animation("sailor").Rotate("torso", (0, -6)).Rotate("leg-near", (0, -16)).Rotate("leg-far", (0, 20))
            .Rotate("arm-near", (0, 76)).Rotate("fore-arm-near", (0, 96)).Rotate("arm-far", (0, 92)).Rotate("fore-arm-far", (0, -4)),
    ];

    /// <summary>
    /// Each track starts and ends at its neutral value, 1 for scale and 0 for turns, so the figure
    /// is upright again when it goes back to rest.
    /// </summary>
    static readonly Animation exhausted = new Animation("exhausted")
        .Scale("figure", Axis.Y, (0, 1), (0.4f, 0.9f), (0.8f, 0.94f), (1.2f, 0.9f), (1.7f, 1))
        .Rotate("torso", (0, 0), (0.4f, -14), (1.2f, -14), (1.7f, 0)).Rotate("head", (0, 0), (0.4f, -10), (1.2f, -8), (1.7f, 0))
        .Rotate("arm-near", (0, 0), (0.4f, 22), (1.2f, 18), (1.7f, 0)).Rotate("arm-far", (0, 0), (0.4f, 8), (1.2f, 14), (1.7f, 0));

    public static void Teach(Animator animator, Func<Animation, Animation> own)
    {
        animator.Parameter("NumOfPoses", All.Length);
        for (int pose = 1; pose <= All.Length; pose++)
        {
            AnimatorState state = animator.State($"pose-{pose}", own(All[pose - 1]));
            // Any other number ends the pose. From 2 to 4, pose-2 leaves because 4 is above 2, and
            // rest then leads to pose-4.
            state.To("rest").WhenAbove("Pose", pose).Fade(0.12f);
            state.To("rest").WhenBelow("Pose", pose).Fade(0.12f);
        }
        animator.State("exhausted", own(exhausted)).To("rest").Fade(0.2f);
        animator.FromAnyTo("exhausted").When("PoseExhaustion").Fade(0.2f);
    }
}
